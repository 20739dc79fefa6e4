namespace Vantors.Game.Modes.Cover.Runners;

/// <summary>Slows the chaser on its object for a while. A second stun adds its time to the first.</summary>
public sealed class StunController : Behaviour
{
    private EnemyRunnerController? _stunned;
    private float _defaultSpeed;
    private float _secondsLeft;

    /// <param name="speed">The factor on its speed.</param>
    public void Activate(EnemyRunnerController runner, float interval, float speed)
    {
        _secondsLeft += interval;
        if (_stunned is not null)
            return;

        _stunned = runner;
        _defaultSpeed = runner.NavMeshAgent.Speed;
        runner.NavMeshAgent.Speed *= speed;
        runner.Enemy.StunEnable(speed);
    }

    protected override void OnUpdate()
    {
        if (_stunned is null || (_secondsLeft -= Time.Delta) > 0)
            return;

        _stunned.NavMeshAgent.Speed = _stunned.SpeedAfterStun(_defaultSpeed);
        _stunned.Enemy.StunDisable();
        _stunned = null;
        _secondsLeft = 0;
    }
}
