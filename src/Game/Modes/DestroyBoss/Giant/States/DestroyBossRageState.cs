/*
 * Gains speed at a constant rate up to the rage speed, then sheds it at the same rate once the gap
 * is shorter than the braking distance, and goes on to the prepare-hit state.
 */
namespace Vantors.Game.Modes.DestroyBoss.Giant.States;

/// <summary>It rushes at the hostage, and brakes so as to come within reach at the hostage's own speed.</summary>
public sealed class DestroyBossRageState : BaseDestroyBossState
{
    private float _agentSpeed;
    private float _currentSpeed;
    private bool _isBraking;

    /// <summary>
    /// The ground gained while the closing speed is shed: at 10 against the hostage's 4, with an
    /// acceleration of 3, it is 36 / 6 = 6.
    /// </summary>
    private float BrakingDistance => MathF.Pow(_currentSpeed - _agentSpeed, 2) / (2 * Config.BossRageAcceleration);

    protected override void Init()
    {
        Animator?.Rage();
        _agentSpeed = Boss.Chunk.Agent.NavMeshAgent.Speed;
        _currentSpeed = Boss.PathController.CurrentSpeed;
        RequestSpeed(_currentSpeed);
    }

    protected override void Update()
    {
        var (remaining, change) = (Boss.DistanceToReach, Config.BossRageAcceleration * Time.Delta);
        // Latched, or the first slower frame would fall below the rage speed and speed up again.
        _isBraking |= _currentSpeed >= Config.BossRageSpeed && remaining < BrakingDistance;
        _currentSpeed = _isBraking ? _currentSpeed - change : MathF.Min(_currentSpeed + change, Config.BossRageSpeed);

        if (remaining <= 0 || (_isBraking && _currentSpeed <= _agentSpeed))
            Context.SwitchState(new DestroyBossPrepareHitState());
        else
            RequestSpeed(_currentSpeed);
    }
}
