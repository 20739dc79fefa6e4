using Vantors.Engine.Cameras.Rails;
using Vantors.Game.LevelContent.Chunks.Kinds;
using Vantors.Game.LevelContent.Chunks.Kinds.Boss;
using Vantors.Game.LevelContent.Chunks.Kinds.Cover;
using Vantors.Game.Modes.Boss;

namespace Vantors.Content.ChunkSources.Boss;

/// <summary>Works out the camera's rail round a giant: a loop if it stands, and a way beside it if it walks.</summary>
internal sealed class Orbit
{
    /// <summary>No fight lasts longer.</summary>
    public const float LongestFlight = BossModeTimeOutController.LevelTimeOutInterval;

    private const float SecondsApart = 2;

    /// <summary>From farther off, a giant fills less than a third of a tall window, and the aim is no longer helped.</summary>
    private const float FarthestRadius = 26;

    /// <summary>The step from one lap into the next passes no mark, so none may lie this near to it.</summary>
    private const float LapMargin = 0.25f;

    private readonly SourceNode _rail;
    private readonly SmoothPath _path;
    private readonly float _seconds;

    public Orbit(Properties camera, GiantWalk? walk, NodeTree tree)
    {
        var (radius, height) = (CurveOf(camera["radius"], 25), CurveOf(camera["height"], 11));
        _seconds = walk is null ? camera["lap"]?.Positive ?? 60 : (walk.HasGoal ? walk.Seconds : LongestFlight) + SecondsApart;
        var from = walk is null ? camera["from"]?.Number ?? 20 : 0;
        var bearing = walk is null
            ? AnimationCurve.Linear((0, from), (_seconds, from - 360))
            : CurveSyntax.Read(camera.Required("bearing"));

        var legs = (int)MathF.Ceiling(_seconds / SecondsApart);
        _rail = tree.AddDerived(camera.Place, walk is null ? "BossRail" : "BossTimedRail", new NodePose(default, default));
        _path = _rail.Object.GetInChildren<SmoothPath>()!;
        _path.Waypoints = [.. Enumerable.Range(0, _path.Looped ? legs : legs + 1).Select(leg => CameraAt(leg * _seconds / legs))];

        Waypoint CameraAt(float seconds)
        {
            if (radius.Evaluate(seconds) > FarthestRadius)
                throw camera.Place.Error($"the camera keeps within {FarthestRadius} m of the giant");

            var heading = Quaternion.Yaw(bearing.Evaluate(seconds) + (walk?.HeadingAt(seconds) ?? 0));
            return new((walk?.PlaceAt(seconds) ?? default) + heading * new Vector3(0, height.Evaluate(seconds), radius.Evaluate(seconds)));
        }
    }

    /// <summary>The metres along the rail for the seconds that a source gives.</summary>
    public float MarkAt(SourceValue seconds) => seconds.Number >= LapMargin && seconds.Number <= _seconds - LapMargin
        ? _path.Convert(seconds.Number / _seconds * _path.MaxPos, PathUnits.Native, PathUnits.Distance)
        : throw seconds.Expected($"seconds from {LapMargin} to {_seconds - LapMargin:0.##}");

    public void WriteTo(BossModeExtensionData level)
    {
        level.CameraRailId = _rail.Id;
        level.CameraSpeed = _path.Length / _seconds;
        level.CameraDeadZoneWidth = 0.02f;
        level.CameraDeadZoneHeight = 0.02f;
        level.CameraSoftZoneWidth = 0.6f;
        level.CameraSoftZoneHeight = 0.6f;
        level.Waypoints.AddRange(_path.Waypoints.Select(point => new WaypointData(point.Position, default, 0)));
        if (!_path.Looped)
            level.CameraPathCurves.AddRange(Enumerable.Repeat(PathCurveData.Even(_seconds / _path.MaxPos), _path.MaxPos));
    }

    private static AnimationCurve CurveOf(SourceValue? given, float usual) =>
        given is null ? AnimationCurve.Constant(usual) : CurveSyntax.Read(given);
}
