namespace Vantors.Engine.Navigation;

/// <summary>How near a path gets to where it was meant to lead.</summary>
public enum NavPathStatus
{
    /// <summary>There is no surface at one of its ends, and it has no corners.</summary>
    Invalid,

    /// <summary>It ends at the nearest point that can be reached.</summary>
    Partial,

    Complete,
}

/// <summary>A way over the walkable surface. It can be filled again and again without garbage.</summary>
public sealed class NavPath
{
    public NavPathStatus Status { get; internal set; }

    /// <summary>The start, every point at which the way turns, and the end.</summary>
    public IReadOnlyList<Vector3> Corners => Points;

    public float Length => LengthFrom(0);

    internal List<Vector3> Points { get; } = new(16);

    internal float LengthFrom(int corner)
    {
        var length = 0f;
        for (var i = corner + 1; i < Points.Count; i++)
            length += Vector3.Distance(Points[i - 1], Points[i]);
        return length;
    }

    internal void Clear()
    {
        Status = NavPathStatus.Invalid;
        Points.Clear();
    }

    internal void CopyFrom(NavPath other)
    {
        if (other == this)
            return;

        Points.Clear();
        Points.AddRange(other.Points);
        Status = other.Status;
    }
}
