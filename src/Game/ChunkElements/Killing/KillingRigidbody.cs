using Vantors.Engine.Collision;
using Vantors.Engine.Navigation;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements.Bodies;

namespace Vantors.Game.ChunkElements.Killing;

/// <summary>A falling or rolling load, which kills while it is fast.</summary>
public class KillingRigidbody : KillingObject
{
    private const float DeadlySpeed = 1;

    private float _startSpeed;

    public required RigidBody Rigidbody { get; init; }

    /// <summary>The prop whose waking launches the load.</summary>
    public RigidbodyActivatedBase? RigidbodyActivated { get; init; }

    /// <summary>The direction of the launch, in the load's own space.</summary>
    public Vector3 Direction { get; private set; } = Vector3.Forward;

    public Vector3 StartVelocity
    {
        get => Direction * _startSpeed;
        set
        {
            _startSpeed = value.Length();
            Direction = value.Length() > 0.001f ? value.Normalized : Vector3.Forward;
        }
    }

    protected override DamageCause AnnihilationCause => DamageCause.Squashed;

    protected override void OnCreate() => RigidbodyActivated?.Activated += Launch;

    protected override bool CanHandleTrigger() => Rigidbody.Velocity.Length() >= DeadlySpeed;

    /// <summary>Once somebody has run into the resting load, the others go round it.</summary>
    protected override void OnHarmlessContact() => Object.Get<NavObstacle>()?.Enabled = true;

    protected override Vector3 GetKillImpulseDirection(Collider other) => (other.Object.Position - Rigidbody.Object.Position).Normalized;

    private void Launch() => Rigidbody.AddForce(Rigidbody.Object.TransformDirection(StartVelocity), ForceMode.VelocityChange);
}
