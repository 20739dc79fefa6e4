namespace Vantors.Engine.Cameras.Rails;

/// <summary>How a position on a <see cref="CameraPath"/> is counted.</summary>
public enum PathUnits
{
    /// <summary>The whole part is a waypoint's index, the fraction the way to the next.</summary>
    Native,

    /// <summary>Metres from the start.</summary>
    Distance,

    /// <summary>From 0 at the start to 1 at the end, by distance.</summary>
    Normalised,
}

/// <summary>A point of a path in the path's own space. The tangent reaches from it to its curve's handle; the roll is in degrees.</summary>
public readonly record struct Waypoint(Vector3 Position, float Roll = 0, Vector3 Tangent = default);

/// <summary>
/// A rail through waypoints, along their tangents. A position past an end holds there, or goes round again on a loop. Without
/// waypoints the whole path is its object's own place.
/// </summary>
public class CameraPath : Behaviour
{
    public const int SamplesPerSegment = 20;

    private float[]? _distances;

    /// <summary>Setting them measures the path anew.</summary>
    public IReadOnlyList<Waypoint> Waypoints
    {
        get;
        set
        {
            field = value;
            _distances = null;
        }
    } = [];

    public bool Looped
    {
        get;
        set
        {
            field = value;
            _distances = null;
        }
    }

    /// <summary>The end of the path in native units, which is its number of segments.</summary>
    public int MaxPos => Waypoints.Count < 2 ? 0 : Waypoints.Count - (Looped ? 0 : 1);

    public float Length => Distances[^1];

    private float[] Distances => _distances ??= Measure();

    /// <summary>Brings a position within the path's ends.</summary>
    public float Standardise(float position, PathUnits units = PathUnits.Native)
    {
        var end = units switch { PathUnits.Native => MaxPos, PathUnits.Distance => Length, _ => 1 };
        return Looped && end > 0 ? Mathx.Repeat(position, end) : Math.Clamp(position, 0, end);
    }

    public float Convert(float position, PathUnits from, PathUnits to)
    {
        position = Standardise(position, from);
        if (from == to)
            return position;

        var distance = from switch { PathUnits.Native => DistanceAt(position), PathUnits.Distance => position, _ => position * Length };
        return to switch
        {
            PathUnits.Native => NativeAt(distance),
            PathUnits.Distance => distance,
            _ => Mathx.InverseLerp(0, Length, distance),
        };
    }

    /// <summary>The point of the path in the world.</summary>
    public Vector3 PositionAt(float position, PathUnits units = PathUnits.Native) =>
        Object.TransformPoint(LocalPointAt(Convert(position, units, PathUnits.Native)));

    /// <summary>How many metres from its start the path comes nearest to a point in the world, to within one of its samples.</summary>
    public float DistanceNearest(Vector3 point) =>
        Distances.MinBy(distance => Vector3.DistanceSquared(PositionAt(distance, PathUnits.Distance), point));

    /// <summary>Looks along the path in the world, rolled as its waypoints say.</summary>
    public Quaternion RotationAt(float position, PathUnits units = PathUnits.Native)
    {
        if (MaxPos == 0)
            return Object.Rotation;

        const float Near = 0.01f;
        var native = Convert(position, units, PathUnits.Native);
        var heading = LocalPointAt(Standardise(native + Near)) - LocalPointAt(Standardise(native - Near));
        var (segment, along) = SegmentAt(native);
        var roll = float.Lerp(WaypointAt(segment).Roll, WaypointAt(segment + 1).Roll, Mathx.SmoothStep(along));
        return Object.Rotation * Quaternion.Look(heading) * Quaternion.Euler(0, 0, roll);
    }

    /// <summary>The tangents with which a segment leaves its first waypoint and arrives at its second.</summary>
    private protected virtual (Vector3 Leaving, Vector3 Arriving) TangentsOf(int segment) =>
        (WaypointAt(segment).Tangent, WaypointAt(segment + 1).Tangent);

    private protected Waypoint WaypointAt(int index) =>
        Waypoints[Looped ? (index + Waypoints.Count) % Waypoints.Count : Math.Clamp(index, 0, Waypoints.Count - 1)];

    private (int Segment, float Along) SegmentAt(float native)
    {
        var segment = Math.Min((int)native, MaxPos - 1);
        return (segment, native - segment);
    }

    private Vector3 LocalPointAt(float native)
    {
        if (MaxPos == 0)
            return Waypoints.Count == 0 ? Vector3.Zero : Waypoints[0].Position;

        var (segment, t) = SegmentAt(native);
        var (from, to) = (WaypointAt(segment).Position, WaypointAt(segment + 1).Position);
        var (leaving, arriving) = TangentsOf(segment);
        var u = 1 - t;
        return u * u * u * from + 3 * u * t * (u * (from + leaving) + t * (to - arriving)) + t * t * t * to;
    }

    private float[] Measure()
    {
        var distances = new float[MaxPos * SamplesPerSegment + 1];
        var last = LocalPointAt(0);
        for (var i = 1; i < distances.Length; i++)
        {
            var next = LocalPointAt((float)i / SamplesPerSegment);
            distances[i] = distances[i - 1] + Vector3.Distance(last, next);
            last = next;
        }

        return distances;
    }

    private float DistanceAt(float native)
    {
        var samples = native * SamplesPerSegment;
        var before = (int)samples;
        return before + 1 < Distances.Length ? float.Lerp(Distances[before], Distances[before + 1], samples - before) : Length;
    }

    private float NativeAt(float distance)
    {
        var found = Array.BinarySearch(Distances, MathF.Min(distance, Length));
        var samples = found >= 0 ? found : ~found - 1 + Mathx.InverseLerp(Distances[~found - 1], Distances[~found], distance);
        return samples / SamplesPerSegment;
    }
}
