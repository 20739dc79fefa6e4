using Vantors.Game.Modes.Classic;

namespace Vantors.Content.ChunkSources.Classic;

/// <summary>How the camera passes a chunk, as its progress runs from 0 to 1.</summary>
/// <param name="Entry">The progress at which the camera arrives from the chunk before.</param>
/// <param name="Facing">The progress at which the camera faces a point of the chunk.</param>
internal sealed record CameraPass(float Entry, Func<Vector3, float> Facing)
{
    /// <summary>An enemy has shot before the lap is over.</summary>
    public const float LatestShot = 0.97f;

    /// <summary>How far the shots of a lap are drawn toward the height of the fight.</summary>
    private const float Crowding = 0.66f;

    /// <summary>
    /// The lines of sight along the nose of a wide window's helicopter past a tower, and along the edge of a tall window's picture past
    /// a cottage: how near they come to the middle, and their angle to the camera's heading. Whoever stands nearer is in sight all the
    /// way round, unless walls hide him.
    /// </summary>
    private static readonly (float Reach, float Angle) NosePastTower = (5.85f, 20.6f);
    private static readonly (float Reach, float Angle) EdgePastCottage = (7, 24);

    /// <summary>The least progress between the moment an enemy comes into a tall window's picture and his shot.</summary>
    private const float Warning = 0.17f;

    /// <summary>Nobody shoots before the camera has passed him by this much: until just before, a corner may hide him.</summary>
    private const float SecondLook = 0.03f;

    /// <summary>Whoever stands lower in a street is soon behind a tall window's helicopter.</summary>
    private const float BelowTerrace = 2;

    /// <summary>Until then even the first enemies of a lap are in sight, and nobody shoots.</summary>
    private const float Truce = 0.385f;

    /// <summary>An enemy's notice, first shot and end of the shot window, against the progress at which the camera faces it.</summary>
    public Vector3 Window { get; init; } = new(-0.10f, -0.02f, 0.08f);

    /// <summary>The progress toward which all shots of a lap are drawn.</summary>
    public float HeightOfFight { get; init; } = 0.82f;

    /// <summary>How long after it has faced a place the camera still sees who is there, whatever the window's shape.</summary>
    public Func<Vector3, float> Sight { get; init; } = place => InSight(place, NosePastTower);

    /// <summary>For no longer than this after the camera has faced him does an enemy save his shot, as walls may hide him later.</summary>
    public float Patience { get; init; } = 0.18f;

    /// <summary>
    /// When an enemy shoots who would do so at a certain progress. Any chunk may begin an attempt, so those faced first wait longest,
    /// though not all for the same moment: whoever misses one of them still gets the next. Those faced last make up for it, but don't
    /// shoot before the camera faces them, and later if it has seen them only for a moment. Nobody shoots from out of sight.
    /// </summary>
    public float Pace(float shot, float faced, Vector3 place)
    {
        var sight = Sight(place);
        var earliest = faced + MathF.Max(SecondLook, Warning - sight);
        var drawn = MathF.Max(Mathx.Lerp(shot, HeightOfFight, Crowding), earliest);
        return MathF.Min(MathF.Min(drawn, LatestShot), MathF.Max(Truce, faced + MathF.Min(Patience, sight)));
    }

    /// <summary>Until when the camera sees whoever is there.</summary>
    public float LastSight(float faced, Vector3 place) => MathF.Max(Truce, faced + Sight(place));

    /// <summary>The lap begins <paramref name="start"/> turns from +z, and runs from +z toward -x.</summary>
    public static CameraPass Around(float start, float extraDegrees) =>
        new(extraDegrees / 360, point => Mathx.Repeat(-Mathx.Atan2(point.X, point.Z) / 360 - start, 1));

    /// <summary>In the open yard of a cottage, enemies stay in view for longer than in a tower.</summary>
    public static CameraPass AroundCottage(float start, float extraDegrees) =>
        Around(start, extraDegrees) with
        {
            Window = new(-0.14f, 0.1f, 0.16f),
            Sight = place => InSight(place, EdgePastCottage),
            Patience = 0.28f,
        };

    public static CameraPass Along(StraightPatternBounds street) =>
        new(0, point => Mathx.InverseLerp(street.PatternStart, street.PatternMaxBound, point.X))
        {
            Window = new(-0.16f, 0.12f, 0.26f),
            HeightOfFight = 0.9f, // this pass is over sooner than a turn around a tower
            Sight = place => place.Y > BelowTerrace ? 0.5f : 0.19f,
            Patience = 1,
        };

    /// <summary>For how much progress a man is in sight before, and again after, the camera faces him.</summary>
    private static float InSight(Vector3 place, (float Reach, float Angle) edge)
    {
        var distance = place.Flat.Length();
        return distance <= edge.Reach ? 0.5f : MathF.Asin(edge.Reach / distance) / MathF.Tau - edge.Angle / 360;
    }
}
