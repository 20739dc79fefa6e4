using Vantors.Game.LevelFlow;

namespace Vantors.Content.ChunkSources;

/// <summary>How the camera passes a chunk, as its progress runs from 0 to 1.</summary>
/// <param name="Entry">The progress at which the camera arrives from the chunk before.</param>
/// <param name="Facing">The progress at which the camera faces a point of the chunk.</param>
internal sealed record CameraPass(float Entry, Func<Vector3, float> Facing)
{
    /// <summary>The lap begins <paramref name="start"/> turns from +z, and runs from +z toward -x.</summary>
    public static CameraPass Around(float start, float extraDegrees) =>
        new(extraDegrees / 360, point => Mathx.Repeat(-Mathx.Atan2(point.X, point.Z) / 360 - start, 1));

    public static CameraPass Along(StraightPatternBounds street) =>
        new(0, point => Mathx.InverseLerp(street.PatternStart, street.PatternMaxBound, point.X));
}
