using Vantors.Engine.Cameras.Rails;

namespace Vantors.Game.Utilities;

/// <summary>Finds places on a dolly path.</summary>
public static class CameraPathTools
{
    private const float SamePlace = 0.001f;
    private const float SamePosition = 0.0001f;
    private const float Opposite = -0.9999f;

    public static float CalculatePathLength(CameraPath path, Waypoint waypoint, float passedLength, ref int passedStepsCount) =>
        CalculatePathLength(path, path.Object.TransformPoint(waypoint.Position), passedLength, ref passedStepsCount);

    /// <summary>The way along the path to a point on it, or else to its end, going on from a measurement of so many samples.</summary>
    public static float CalculatePathLength(CameraPath path, Vector3 targetWorldPosition, float passedLength, ref int passedStepsCount)
    {
        for (; passedStepsCount < path.MaxPos * CameraPath.SamplesPerSegment; passedStepsCount++)
        {
            var (here, next) = (Sample(passedStepsCount), Sample(passedStepsCount + 1));
            if (here.Length() < SamePlace || Vector3.Dot(here.Normalized, next.Normalized) < Opposite)
                return passedLength + here.Length();

            passedLength += Vector3.Distance(here, next);
        }

        return passedLength;

        Vector3 Sample(int step) => path.PositionAt((float)step / CameraPath.SamplesPerSegment) - targetWorldPosition;
    }

    /// <summary>The waypoints before and after a native position, and that position within the path's ends.</summary>
    public static float GetBoundingIndices(CameraPath path, float pos, out int indexA, out int indexB)
    {
        pos = path.Standardise(pos);
        var (count, nearest) = (path.Waypoints.Count, (int)MathF.Round(pos));
        if (MathF.Abs(pos - nearest) < SamePosition)
        {
            indexA = nearest == count ? 0 : nearest;
            indexB = indexA;
            return pos;
        }

        indexA = (int)pos;
        indexB = (indexA + 1) % count;
        return pos;
    }
}
