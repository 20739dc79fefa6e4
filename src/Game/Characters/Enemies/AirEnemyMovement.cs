namespace Vantors.Game.Characters.Enemies;

/// <summary>Flies an enemy along a straight line, once or back and forth.</summary>
public sealed class AirEnemyMovement : Behaviour
{
    private Vector3 _startPoint;
    private Vector3 _endPointTransformed;
    private bool _movementStarted;
    private float _currentMovementTime;

    /// <summary>Where the flight ends, in the enemy's own space as it stands at its start.</summary>
    public Vector3 EndPoint { get; set; } = new(1000);

    /// <summary>The share of the way that is covered, over seconds.</summary>
    public AnimationCurve MovementCurve { get; set; } = AnimationCurve.Linear((0, 0), (1, 1));

    public bool Loop { get; set; }

    /// <summary>The flight begins when the enemy notices the helicopter, not when it comes into play.</summary>
    public bool StartOnAttention { get; set; }

    public void Activate()
    {
        _movementStarted |= !StartOnAttention;

        // Until then the enemy waits out of sight, and the bar would float before his hideout.
        if (StartOnAttention)
            Object.Get<Killable>()?.SetIsHealthBar(false);
    }

    public void OnAttentionLineCrossed()
    {
        if (!StartOnAttention)
            return;

        _movementStarted = true;
        Object.Get<Killable>()?.SetIsHealthBar(true);
    }

    // The line lies in the parent's space, because a chunk is moved to its place only after its objects have started.
    protected override void OnStart()
    {
        _startPoint = Object.LocalPosition;
        _endPointTransformed = _startPoint + Object.LocalRotation * (EndPoint * Object.LocalScale);
    }

    protected override void OnUpdate()
    {
        // A fallen body belongs to the physics and must not be dragged on along the line.
        if (!_movementStarted || Object.Get<IKillable>()?.IsKilled == true)
            return;

        _currentMovementTime += Time.Delta;
        if (_currentMovementTime <= MovementCurve.EndTime)
        {
            Object.LocalPosition = Vector3.Lerp(_startPoint, _endPointTransformed, MovementCurve.Evaluate(_currentMovementTime));
        }
        else if (Loop)
        {
            _currentMovementTime = 0;
            (_startPoint, _endPointTransformed) = (_endPointTransformed, _startPoint);
        }
        else
        {
            _movementStarted = false;
        }
    }
}
