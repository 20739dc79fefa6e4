using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Vantors.Engine.Collision.Solver;

/// <summary>Says which shapes may touch, and keeps those that start inside each other from shooting apart.</summary>
internal sealed class PairRules : IBroadPhaseFilter, INarrowPhaseFilter
{
    private const float FastestPushOut = 3;

    private readonly LayerMatrix _layers = Run.State<LayerMatrix>();

    public float StepLength { get; set; }

    public bool Allow(SolverShape a, SolverShape b) =>
        _layers.Collide(a.Collider.Object.Layer, b.Collider.Object.Layer) && !AreJoined(a.Owner, b.Owner);

    /// <summary>The solver remembers this answer, and so is spared the thousands of pairs of limbs in a heap of the fallen.</summary>
    public bool MayEverTouch(IDynamicTreeProxy proxyA, IDynamicTreeProxy proxyB)
    {
        var (a, b) = ((SolverShape)proxyA, (SolverShape)proxyB);
        var areLimbs = a.Owner is { IsLimb: true } && b.Owner is { IsLimb: true };
        return a.RigidBody != b.RigidBody && (!areLimbs || _layers.Collide(a.Collider.Object.Layer, b.Collider.Object.Layer));
    }

    public bool Filter(IDynamicTreeProxy proxyA, IDynamicTreeProxy proxyB) => Allow((SolverShape)proxyA, (SolverShape)proxyB);

    public bool Filter(
        RigidBodyShape shapeA, RigidBodyShape shapeB, ref JVector pointA, ref JVector pointB, ref JVector normal, ref float penetration)
    {
        // The solver undoes a fifth of the depth beyond 1 cm in each step, however short the step is.
        var excess = penetration - (0.01f + FastestPushOut * StepLength / 0.2f);
        if (excess <= 0)
            return true;

        var shift = normal * MathF.CopySign(excess / 2, JVector.Dot(pointA - pointB, normal));
        pointA -= shift;
        pointB += shift;
        penetration -= excess;
        return true;
    }

    private static bool AreJoined(SolverBody? a, SolverBody? b)
    {
        if (a is null || b is null)
            return false;

        foreach (var joint in a.Source.Joints)
        {
            if (joint.Body == b.Source || joint.ConnectedBody == b.Source)
                return true;
        }

        return false;
    }
}
