using Vantors.Game.Modes.Classic;

namespace Vantors.Content.ChunkSources.Classic;

/// <summary>How the camera passes a chunk, as its progress runs from 0 to 1.</summary>
/// <param name="Entry">The progress at which the camera arrives from the chunk before.</param>
/// <param name="Facing">The progress at which the camera faces a point of the chunk.</param>
internal sealed record CameraPass(float Entry, Func<Vector3, float> Facing)
{
    /// <summary>The progress toward which all shots of a lap are drawn, and how far.</summary>
    private const float HeightOfFight = 0.82f;
    private const float Crowding = 0.66f;

    /// <summary>How far from a chunk's middle its walls reach.</summary>
    private const float Walls = 6;

    /// <summary>Until then even the first enemies of a lap are in sight, and nobody shoots.</summary>
    private const float Truce = 0.42f;

    /// <summary>An enemy's notice, first shot and end of the shot window, against the progress at which the camera faces it.</summary>
    public Vector3 Window { get; init; } = new(-0.10f, -0.02f, 0.08f);

    /// <summary>
    /// How long after it has faced an enemy the camera still sees him. Whoever is outside the walls is soon beside a tall window's
    /// narrow picture.
    /// </summary>
    public (float Inside, float Outside) Sight { get; init; } = (0.18f, 0.08f);

    /// <summary>
    /// When an enemy shoots who would do so at a certain progress. Any chunk may begin an attempt, so those faced first wait longest,
    /// though not all for the same moment: whoever misses one of them still gets the next. Those faced last make up for it, but don't
    /// shoot before the camera faces them. Nobody shoots from out of sight.
    /// </summary>
    public float Pace(float shot, float faced, Vector3 place)
    {
        var drawn = MathF.Max(Mathx.Lerp(shot, HeightOfFight, Crowding), MathF.Min(shot, faced));
        var sight = place.Flat.Length() > Walls ? Sight.Outside : Sight.Inside;
        return MathF.Min(drawn, MathF.Max(Truce, faced + sight));
    }

    /// <summary>The lap begins <paramref name="start"/> turns from +z, and runs from +z toward -x.</summary>
    public static CameraPass Around(float start, float extraDegrees) =>
        new(extraDegrees / 360, point => Mathx.Repeat(-Mathx.Atan2(point.X, point.Z) / 360 - start, 1));

    /// <summary>In the open yard of a cottage, enemies stay in view for longer than in a tower.</summary>
    public static CameraPass AroundCottage(float start, float extraDegrees) =>
        Around(start, extraDegrees) with { Window = new(-0.14f, 0.1f, 0.16f), Sight = (0.28f, 0.11f) };

    public static CameraPass Along(StraightPatternBounds street) =>
        new(0, point => Mathx.InverseLerp(street.PatternStart, street.PatternMaxBound, point.X))
        {
            Window = new(-0.16f, 0.12f, 0.26f),
            Sight = (0.5f, 0.5f),
        };
}
