using Vantors.Engine.Collision.Queries;
using Vantors.Engine.Collision.Solver;

namespace Vantors.Engine.Collision;

/// <summary>
/// A shape that follows its object's pose and scale, on its object's layer. It is part of the nearest <see cref="RigidBody"/> at or
/// above it; without a simulated one it is an obstacle that nothing can push.
/// </summary>
public abstract class Collider : Behaviour
{
    /// <summary>The middle of the shape in the object's own space.</summary>
    public Vector3 Center { get; set => Change(ref field, value); }

    /// <summary>A trigger stops nothing, and tells an <see cref="ITriggerListener"/> what is inside it.</summary>
    public bool IsTrigger { get; set => Change(ref field, value); }

    /// <summary>The layers that this collider's <see cref="ITriggerListener"/> hears of.</summary>
    public int TriggerMask { get; set; } = Physics.AllLayers;

    /// <summary>The box around the shape in the world; true also while the collider is switched off.</summary>
    public Bounds Bounds => Measure().Bounds;

    public RigidBody? AttachedBody => Object.GetInParents<RigidBody>();

    /// <summary>Counts up in the order in which colliders are first enabled.</summary>
    internal int Id { get; set; }

    internal ColliderProxy? Proxy { get; set; }

    /// <summary>The collider's shape in the simulation, while it has one.</summary>
    internal SolverShape? Shape { get; set; }

    /// <summary>The point of the shape that is nearest to a world point; that point itself when it lies inside.</summary>
    public Vector3 ClosestPoint(Vector3 point) => Measure().ClosestPoint(point);

    /// <summary>The shape as it stands in the world.</summary>
    internal Solid Measure() => Measure(Object.TransformPoint(Center), Object.Rotation, Vector3.Abs(Object.WorldScale));

    internal sealed override void OnMoved()
    {
        if (IsRunning && Proxy is { IsStale: false })
            Run.State<ColliderSet>().MarkMoved(this);
    }

    protected sealed override void OnEnable()
    {
        Run.State<ColliderSet>().Add(this);
        Run.State<TriggerWatch>().Consider(this);
        Run.State<Simulation>().Renew(this);
    }

    protected sealed override void OnDisable()
    {
        Run.State<ColliderSet>().Remove(this);
        Run.State<Simulation>().Renew(this);
    }

    private protected abstract Solid Measure(Vector3 center, Quaternion rotation, Vector3 scale);

    private protected void Change<T>(ref T setting, T value) where T : IEquatable<T>
    {
        if (setting.Equals(value))
            return;

        setting = value;
        if (!IsRunning)
            return;

        OnMoved();
        Run.State<Simulation>().Renew(this);
    }
}
