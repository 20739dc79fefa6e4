using Vantors.Engine.Collision.Solver;

namespace Vantors.Engine.Collision;

/// <summary>How far a limb may turn from its rest pose, in degrees about axes of its own space.</summary>
/// <param name="Axis">The twist axis.</param>
/// <param name="SwingAxis">Stands at a right angle to the twist axis.</param>
/// <param name="SwingLimit">The turn either way about the swing axis.</param>
/// <param name="CrossSwingLimit">The turn either way about the third axis.</param>
public readonly record struct JointLimits(
    Vector3 Axis, float LowTwistLimit, float HighTwistLimit, Vector3 SwingAxis, float SwingLimit, float CrossSwingLimit)
{
    /// <summary>A knee or an elbow: it turns about one axis only.</summary>
    public static JointLimits Hinge(Vector3 axis, float low, float high) => new(axis, low, high, axis.Perpendicular(), 0, 0);

    /// <summary>A shoulder, hip or neck: the limb's direction stays within a cone, and it twists a little about itself.</summary>
    public static JointLimits Cone(Vector3 along, float swing, float twist) =>
        new(along, -twist, twist, along.Perpendicular(), swing, swing);
}

/// <summary>Hangs its object's body, at the object's origin, on another body. It holds while both are simulated.</summary>
public sealed class CharacterJoint : Behaviour
{
    public required RigidBody ConnectedBody { get; init; }

    public required JointLimits Limits { get; init; }

    /// <summary>The limb's rotation against the connected body at which all angles count as zero.</summary>
    public Quaternion RestRotation { get; init; } = Quaternion.Identity;

    internal RigidBody Body { get; private set; } = null!;

    internal SolverJoint? Simulated { get; set; }

    protected override void OnEnable()
    {
        Body = Object.Require<RigidBody>();
        Body.Joints.Add(this);
        ConnectedBody.Joints.Add(this);
        Run.State<Simulation>().Renew(Body);
    }

    protected override void OnDisable()
    {
        Body?.Joints.Remove(this);
        ConnectedBody.Joints.Remove(this);
        Simulated?.Remove();
    }
}
