namespace Vantors.Game.Characters.Enemies.States;

/// <summary>The enemy walks one of its prepared steps.</summary>
internal sealed class MoveBehaviour(Enemy enemy) : EnemyBehavior(enemy)
{
    private readonly EnemyMovement.MovementStep _step = enemy.MovementConfig!.CurrentStep;
    private readonly Vector3 _initialPos = enemy.Object.Position;
    private float _timeSinceStart;
    private bool _isFinished;

    private Vector3 DestinationPos => _step.DestinationPoint with { Y = _initialPos.Y };

    public override void Enter() => Enemy.Object.LookAt(DestinationPos);

    public override void Update()
    {
        if (_isFinished)
            return;

        _timeSinceStart += Time.Delta;
        _isFinished = _timeSinceStart >= _step.Time;
        if (!_isFinished)
        {
            Enemy.Object.Position = Vector3.Lerp(_initialPos, DestinationPos, _timeSinceStart / _step.Time);
            return;
        }

        Enemy.Object.SetPose(DestinationPos, Quaternion.Yaw(-360 * _step.EndPointDirection));
        Enemy.MovementConfig!.NextStep();
        Enemy.GoToNextState();
    }
}
