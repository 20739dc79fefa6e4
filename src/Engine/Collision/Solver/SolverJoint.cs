/*
 * Ties a limb to its parent with a ball socket at the limb's position, and limits its turning by a
 * hinge or by a cone with a twist limit. The constructor measures the limits from the rest pose,
 * whatever pose the limb is in; Remove undoes it all and clears the link, so that Join can build
 * the joint again.
 */
using Jitter2;
using Jitter2.Dynamics.Constraints;

namespace Vantors.Engine.Collision.Solver;

/// <summary>A <see cref="CharacterJoint"/> as the solver's constraints.</summary>
internal sealed class SolverJoint
{
    private const float HingeBelow = 3;

    /// <summary>A narrower cone beside a wide one never comes to rest.</summary>
    private const float NarrowestSwing = 20;

    private readonly World _world;
    private readonly CharacterJoint _source;
    private readonly BallSocket _socket;
    private readonly Constraint _swing;
    private readonly TwistAngle? _twist;

    public SolverJoint(World world, CharacterJoint source, SolverBody parent, SolverBody limb)
    {
        (_world, _source) = (world, source);
        _socket = world.CreateConstraint<BallSocket>(parent.Body, limb.Body);
        _socket.Initialize(limb.Pose.Position);

        // The solver counts angles from the pose in which a constraint is made.
        var present = limb.Body.Orientation;
        var rest = Quaternion.Normalize((Quaternion)parent.Body.Orientation * source.RestRotation);
        // Turned only while the limits are made, so that zero degrees means the rest pose and a
        // limb already bent by 30 counts as 30.
        limb.Body.Orientation = rest;
        (_swing, _twist) = Limit(source.Limits, rest);
        limb.Body.Orientation = present;
        // Having a joint doubles a body's inertia, so both are tuned again.
        parent.Tune();
        limb.Tune();
    }

    public void Remove()
    {
        _world.Remove(_socket);
        _world.Remove(_swing);
        if (_twist is not null)
            _world.Remove(_twist);
        _source.Simulated = null;
    }

    private static AngularLimit EitherWay(float degrees) => AngularLimit.FromDegree(0, Math.Clamp(degrees, NarrowestSwing, 170));

    private (Constraint Swing, TwistAngle? Twist) Limit(JointLimits limits, Quaternion rest)
    {
        var axis = (rest * limits.Axis).Normalized;
        var range = AngularLimit.FromDegree(limits.LowTwistLimit, limits.HighTwistLimit);
        // Both swings must be below 3: with 2 and 10 the joint gets a cone, and each is raised to
        // 20.
        if (MathF.Max(limits.SwingLimit, limits.CrossSwingLimit) < HingeBelow)
        {
            var hinge = Add<HingeAngle>();
            hinge.Initialize(axis, range);
            return (hinge, null);
        }

        var (cone, twist) = (Add<EllipticalConeLimit>(), Add<TwistAngle>());
        // Needs a swing axis that is not parallel to the twist axis, or the cross product has no
        // direction.
        var tipped = Vector3.Cross(rest * limits.SwingAxis, axis).Normalized;
        cone.Initialize(axis, tipped, EitherWay(limits.SwingLimit), EitherWay(limits.CrossSwingLimit));
        twist.Initialize(axis, axis, range);
        return (cone, twist);
    }

    /// <summary>
    /// Reads the bodies from _socket, which must therefore be made first.
    /// </summary>
    private T Add<T>() where T : Constraint, new() => _world.CreateConstraint<T>(_socket.Body1, _socket.Body2);
}
