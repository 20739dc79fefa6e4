using Vantors.Engine.Collision;
using Vantors.Game.ChunkElements.Bodies;

namespace Vantors.Game.ChunkElements.Killing;

/// <summary>A prop that, once woken, moves to a set pose and kills on its way there.</summary>
public sealed class KillingRigidbodyAnimated : KillingObject
{
    private bool _isAnimationStarted;
    private float _time;
    private float _currentSpeed;
    private Vector3 _startPosition;
    private Quaternion _startRotation;

    public event Action? Arrived;

    public required RigidBody Rigidbody { get; init; }

    public RigidbodyActivatedBase? RigidbodyActivated { get; init; }

    /// <summary>In the space of the object's parent.</summary>
    public Vector3 TargetPosition { get; set; }

    /// <summary>Local Euler angles.</summary>
    public Vector3 TargetRotation { get; set; }

    /// <summary>The share of the way that it goes in a second, at first.</summary>
    public float Speed { get; set; }

    public float Acceleration { get; set; }

    private bool IsMoving => _isAnimationStarted && _time < 1;

    public void StartAnimation()
    {
        Rigidbody.Freeze();
        if (_isAnimationStarted)
            return;

        _isAnimationStarted = true;
        _currentSpeed = Speed;
        _startPosition = Object.LocalPosition;
        _startRotation = Object.LocalRotation;
    }

    protected override void OnCreate() => RigidbodyActivated?.Activated += StartAnimation;

    protected override void OnUpdate()
    {
        if (!IsMoving)
            return;

        _currentSpeed += Acceleration * Time.Delta;
        _time = Mathx.Clamp01(_time + _currentSpeed * Time.Delta);
        Object.LocalPosition = Vector3.Lerp(_startPosition, TargetPosition, _time);
        Object.LocalRotation = Quaternion.Lerp(_startRotation, Quaternion.Euler(TargetRotation), _time);
        if (!IsMoving)
            Arrived?.Invoke();
    }

    protected override bool CanHandleTrigger() => IsMoving;

    protected override Vector3 GetKillImpulseDirection(Collider other) => (other.Object.Position - Rigidbody.Object.Position).Normalized;
}
