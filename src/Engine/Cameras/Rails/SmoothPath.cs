namespace Vantors.Engine.Cameras.Rails;

/// <summary>
/// A path that finds its own tangents. They grow with each segment's length, so a camera that gives every segment a time in
/// proportion to its length passes the waypoints without a jerk.
/// </summary>
public sealed class SmoothPath : CameraPath
{
    private protected override (Vector3 Leaving, Vector3 Arriving) TangentsOf(int segment)
    {
        var reach = ChordOf(segment).Length() / 3;
        return (HeadingAt(segment) * reach, HeadingAt(segment + 1) * reach);
    }

    private Vector3 ChordOf(int segment) => WaypointAt(segment + 1).Position - WaypointAt(segment).Position;

    private Vector3 HeadingAt(int waypoint) => (ChordOf(waypoint - 1).Normalized + ChordOf(waypoint).Normalized).Normalized;
}
