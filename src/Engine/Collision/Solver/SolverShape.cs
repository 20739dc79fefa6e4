using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;
using Vantors.Engine.Collision.Queries;

namespace Vantors.Engine.Collision.Solver;

/// <summary>A collider as the solver sees it: part of a simulated body or, without an owner, an obstacle.</summary>
internal sealed class SolverShape(Collider collider, Solid local, SolverBody? owner) : RigidBodyShape
{
    public Collider Collider { get; } = collider;

    /// <summary>The shape in the space of the solver's body.</summary>
    public Solid Local { get; } = local;

    public SolverBody? Owner { get; } = owner;

    public bool IsHeard { get; } = Listeners.Exist<IContactListener>(collider);

    public override void SupportMap(in JVector direction, out JVector result) => Local.SupportMap(direction, out result);

    public override void GetCenter(out JVector point) => point = Local.Center;

    public override void CalculateBoundingBox(in JQuaternion orientation, in JVector position, out JBoundingBox box)
    {
        Quaternion turn = orientation;
        var bounds = (Local with { Center = (Vector3)position + turn * Local.Center, Rotation = turn * Local.Rotation }).Bounds;
        box = new JBoundingBox(bounds.Min, bounds.Max);
    }
}
