using Vantors.Engine.Navigation.Surface;

namespace Vantors.Engine.Navigation.Paths;

/// <summary>An agent's path, and how far along it the agent has come.</summary>
internal sealed class Route
{
    /// <summary>A corner that is this near, in metres, has been reached.</summary>
    private const float Reached = 0.05f;

    private const float SecondsBetweenRepairs = 0.25f;

    private int _next;
    private float _untilRepair;

    public NavPath Path { get; } = new();

    public bool HasPath => Path.Points.Count > 0;

    public Vector3 Corner => Path.Points[_next];

    public float LengthLeft(Vector3 from) => HasPath ? Vector3.Distance(from, Corner) + Path.LengthFrom(_next) : 0;

    public void Clear() => Path.Clear();

    public void Plan(NavMeshData surface, Spot from, Vector3 to)
    {
        if (surface.CalculatePath(from, to, Path))
            _next = 1;
    }

    public void Join(NavPath path, Vector3 position)
    {
        Path.CopyFrom(path);
        var nearest = float.PositiveInfinity;
        for (var i = 1; i < Path.Points.Count; i++)
        {
            var (start, leg) = (Path.Points[i - 1], Path.Points[i] - Path.Points[i - 1]);
            var along = Math.Clamp(Vector3.Dot(position - start, leg.Normalized), 0, leg.Length());
            if (Vector3.Distance(start + leg.Normalized * along, position) is var distance && distance < nearest)
            {
                nearest = distance;
                _next = i;
            }
        }
    }

    /// <summary>Heads for the next corner as soon as it is in sight, and finds a way back for one who was pushed off the path.</summary>
    public void Follow(NavMeshData surface, Spot spot, float seconds)
    {
        _untilRepair -= seconds;
        if (!HasPath)
            return;

        var scout = surface.Scout;
        var isAtCorner = Vector2.Distance(spot.Point, Corner.XZ) < Reached;
        if (_next + 1 < Path.Points.Count && (isAtCorner || scout.Sees(spot, Path.Points[_next + 1])))
        {
            _next++;
            _untilRepair = SecondsBetweenRepairs;
        }
        else if (_untilRepair <= 0)
        {
            _untilRepair = SecondsBetweenRepairs;
            if (!scout.Sees(spot, Corner))
                Plan(surface, spot, Path.Points[^1]);
        }
    }
}
