using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Vantors.Engine.Collision.Queries;

/// <summary>A collider's entry in the <see cref="ColliderSet"/>: its shape as last measured, in a box with some room to move.</summary>
internal sealed class ColliderProxy(Collider collider) : IDynamicTreeProxy
{
    private const float Room = 0.15f;

    /// <summary>What moves is likely to go on, as a runner does: its box reaches this many moves ahead.</summary>
    private const float MovesForeseen = 6;

    private const float LongestForesight = 0.6f;

    private Bounds _room = Bounds.Empty;

    public Collider Collider { get; } = collider;

    public Solid Solid { get; private set; }

    public Bounds Bounds { get; private set; }

    public bool IsStale { get; set; }

    public bool IsInTree { get; set; }

    /// <summary>The layer in whose tree it was last put.</summary>
    public int Layer { get; set; }

    /// <summary>Whether the collider is listed as moved since the last physics step.</summary>
    public bool HasMoved { get; set; }

    public int SetIndex { get; set; } = -1;

    public int NodePtr { get; set; }

    public JVector Velocity => JVector.Zero;

    public JBoundingBox WorldBoundingBox => new(_room.Min, _room.Max);

    /// <summary>Measures the collider, and says whether it has left its room.</summary>
    public bool Measure()
    {
        IsStale = false;
        var before = Solid.Center;
        Solid = Collider.Measure();
        Bounds = Solid.Bounds;

        // A pose that is no number would spoil the whole tree.
        if (!float.IsFinite(Vector3.Dot(Bounds.Min, Bounds.Max)))
        {
            Solid = Solid.Sphere(Vector3.Down * 1e5f, 0);
            Bounds = Bounds.Around(Vector3.Down * 1e5f, Vector3.Zero);
        }

        if (_room.Contains(Bounds.Min) && _room.Contains(Bounds.Max))
            return false;

        var ahead = _room.IsEmpty ? Vector3.Zero : ((Solid.Center - before) * MovesForeseen).ClampLength(LongestForesight);
        _room = Bounds.Including(new Bounds(Bounds.Min + ahead, Bounds.Max + ahead)).Grown(Room);
        return true;
    }
}
