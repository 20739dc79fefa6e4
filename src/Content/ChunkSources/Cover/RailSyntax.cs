using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Chunks.Kinds.Cover;

namespace Vantors.Content.ChunkSources.Cover;

/// <summary>Reads what a source says about the level's camera, and works out its rail from the hostage's run.</summary>
/// <param name="halts">The distances at which an obstacle can hold the hostage.</param>
internal sealed class RailSyntax(Route route, HostageRun run, List<float> halts, ChaseView view)
{
    private const float SecondsApart = 1;

    /// <summary>The seconds before and after a moment over which the camera's place, and its heading and offset, are evened out.</summary>
    private const float Gliding = 1.2f;
    private const float Swinging = 4;
    private const int Samples = 12;

    /// <summary>Within this many metres of a halt the camera comes abreast, where neither bridge nor shaft hides anybody.</summary>
    private const float HaltReach = 11;

    private static readonly Vector3 Abreast = new(4, 8, -13);
    private static readonly Vector3 IntoShaft = new(-4, 8, -13);

    public void Read(Properties camera, CoverModeExtensionData level)
    {
        level.CameraOffset = camera["offset"]?.Vector ?? view.Offset;
        level.CamerasPrefabId = (ushort)(camera["set"]?.Whole ?? view.Set);
        var (dead, soft) = (camera["deadZone"]?.Pair ?? new(0.04f), camera["softZone"]?.Pair ?? new(0.24f, 0.4f));
        level.CameraDeadZoneWidth = dead.X;
        level.CameraDeadZoneHeight = dead.Y;
        level.CameraSoftZoneWidth = soft.X;
        level.CameraSoftZoneHeight = soft.Y;
        level.LookAtSmoothing = camera["smoothing"]?.Number ?? 0.9f;
        var (left, right, up, down) = camera["lead"] is { } lead ? ReadLead(lead) : view.Lead;
        level.LookAtLeft = left;
        level.LookAtRight = right;
        level.LookAtUp = up;
        level.LookAtDown = down;

        var points = camera["rail"] is { } given ? ReadRail(given) : Derive(ReadOffsets(camera, level.CameraOffset));
        level.Waypoints.AddRange(points.Select(point => point.Waypoint));
        level.CameraPathCurves.AddRange(points.SkipLast(1).Select(point => point.Onward));
    }

    private static (float Left, float Right, float Up, float Down) ReadLead(SourceValue lead) =>
        lead.Items is [var left, var right, var up, var down]
            ? (left.Number, right.Number, up.Number, down.Number)
            : throw lead.Expected("[left, right, up, down]");

    private static List<RailPoint> ReadRail(SourceValue rail) => rail.Items.Count < 2
        ? throw rail.Expected("two or more points")
        : rail.Items.ConvertAll(source => Properties.Read(source, point => new RailPoint(
            new RailWaypointData(point.Required("at").Vector, point["roll"]?.Number ?? 0),
            new PathCurveData(
                point["curve"] is { } curve ? AnimationCurveData.FromAnimationCurve(CurveSyntax.Read(curve)) : PathCurveData.Even(1).Curve,
                point["seconds"]?.Positive ?? SecondsApart))));

    private Func<float, Vector3> ReadOffsets(Properties camera, Vector3 first)
    {
        var atHalts = camera["atHalts"]?.Vector ?? Abreast;
        var changes = (camera["offsets"]?.Items ?? []).ConvertAll(change =>
            change.Items is [var from, var offset] ? (From: from.Number, Offset: offset.Vector) : throw change.Expected("[x, [offset]]"));
        return distance => route.Lifts.Any(lift => distance > lift.From && distance < lift.To + Route.LiftLength) ? IntoShaft
            : halts.Exists(halt => Math.Abs(halt - distance) < HaltReach) ? atHalts
            : changes.LastOrDefault(change => change.From <= distance, (0, first)).Offset;
    }

    private List<RailPoint> Derive(Func<float, Vector3> offsetAt)
    {
        var legs = (int)MathF.Ceiling(run.Seconds / SecondsApart);
        var onward = PathCurveData.Even(run.Seconds / legs);
        return [.. Enumerable.Range(0, legs + 1).Select(leg => new RailPoint(new(CameraAt(leg * onward.Time, offsetAt), Roll: 0), onward))];
    }

    private Vector3 CameraAt(float seconds, Func<float, Vector3> offsetAt)
    {
        var heading = Evened(seconds - view.Lag, Swinging, moment => Vector3.Up * route.At(run.At(moment).Distance).Heading);
        var offset = Evened(seconds, Swinging, moment => offsetAt(run.At(moment).Distance));
        return Evened(seconds, Gliding, moment => run.At(moment).Middle) + Quaternion.Euler(heading) * offset;
    }

    /// <summary>A mean around a moment, in which the nearer moments count more.</summary>
    private static Vector3 Evened(float seconds, float reach, Func<float, Vector3> valueAt) =>
        Enumerable.Range(-Samples, 2 * Samples + 1).Aggregate(
            Vector3.Zero, (sum, i) => sum + valueAt(seconds + reach * i / Samples) * (Samples - Math.Abs(i))) / (Samples * Samples);

    private readonly record struct RailPoint(RailWaypointData Waypoint, PathCurveData Onward);
}
