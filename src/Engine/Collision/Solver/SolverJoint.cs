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
    private readonly List<Constraint> _constraints = [];
    private readonly Jitter2.Dynamics.RigidBody _parent;
    private readonly Jitter2.Dynamics.RigidBody _limb;

    public SolverJoint(World world, CharacterJoint source, SolverBody parent, SolverBody limb)
    {
        (_world, _source, _parent, _limb) = (world, source, parent.Body, limb.Body);
        Add<BallSocket>().Initialize(limb.Pose.Position);

        // The solver counts angles from the pose in which a constraint is made.
        var present = _limb.Orientation;
        var rest = Quaternion.Normalize((Quaternion)_parent.Orientation * source.RestRotation);
        _limb.Orientation = rest;
        Limit(source.Limits, rest);
        _limb.Orientation = present;
        parent.Tune();
        limb.Tune();
    }

    public void Remove()
    {
        foreach (var constraint in _constraints)
            _world.Remove(constraint);
        _source.Simulated = null;
    }

    private static AngularLimit EitherWay(float degrees) => AngularLimit.FromDegree(0, Math.Clamp(degrees, NarrowestSwing, 170));

    private void Limit(JointLimits limits, Quaternion rest)
    {
        var axis = (rest * limits.Axis).Normalized;
        var twist = AngularLimit.FromDegree(limits.LowTwistLimit, limits.HighTwistLimit);
        if (MathF.Max(limits.SwingLimit, limits.CrossSwingLimit) < HingeBelow)
        {
            Add<HingeAngle>().Initialize(axis, twist);
            return;
        }

        var tipped = Vector3.Cross(rest * limits.SwingAxis, axis).Normalized;
        Add<EllipticalConeLimit>().Initialize(axis, tipped, EitherWay(limits.SwingLimit), EitherWay(limits.CrossSwingLimit));
        Add<TwistAngle>().Initialize(axis, axis, twist);
    }

    private T Add<T>() where T : Constraint, new()
    {
        var constraint = _world.CreateConstraint<T>(_parent, _limb);
        _constraints.Add(constraint);
        return constraint;
    }
}
