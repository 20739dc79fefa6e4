using Vantors.Engine.Navigation.Paths;
using Vantors.Engine.Navigation.Surface;

namespace Vantors.Engine.Navigation;

/// <summary>A walkable surface: every place where the middle of an agent may be. It can be made and asked without a run.</summary>
public sealed class NavMeshData
{
    /// <summary>How far, in metres, the ends of a path and a newly enabled agent may be from the surface.</summary>
    internal const float SnapDistance = 3;

    private readonly PathFinder _finder;

    private NavMeshData(CellGrid grid, NavMeshSettings settings)
    {
        (Grid, Settings) = (grid, settings);
        _finder = new PathFinder(Scout);
    }

    internal CellGrid Grid { get; }

    internal NavMeshSettings Settings { get; }

    internal Scout Scout { get; } = new();

    /// <summary>Lays the surface over the floors. They may overlap, slope, and lie above each other.</summary>
    public static NavMeshData Bake(IEnumerable<NavBlock> blocks, NavMeshSettings settings) =>
        new(new Baker([.. blocks], settings).Bake(), settings);

    /// <summary>Fills the path with the way between two points, which is the shortest or nearly so; false when it is invalid.</summary>
    public bool CalculatePath(Vector3 from, Vector3 to, NavPath path)
    {
        path.Clear();
        return Grid.Nearest(from, SnapDistance) is { } start && CalculatePath(start, to, path);
    }

    /// <summary>The nearest point of the surface within a distance, which may be infinite; else the point itself.</summary>
    public bool SamplePosition(Vector3 point, float maxDistance, out Vector3 hit)
    {
        var nearest = Grid.Nearest(point, maxDistance);
        hit = nearest?.Position ?? point;
        return nearest is not null;
    }

    /// <summary>Leaves the path as it is when there is no surface near the end.</summary>
    internal bool CalculatePath(Spot start, Vector3 to, NavPath path)
    {
        if (Grid.Nearest(to, SnapDistance) is not { } end)
            return false;

        var isReachable = end.Cell.Island == start.Cell.Island;
        path.Status = isReachable ? NavPathStatus.Complete : NavPathStatus.Partial;
        _finder.Find(start, isReachable ? end : Grid.Nearest(to, float.PositiveInfinity, start.Cell.Island) ?? start, path.Points);
        return true;
    }
}
