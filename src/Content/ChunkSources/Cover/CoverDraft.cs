using Vantors.Content.Gadgets;
using Vantors.Engine.Navigation;
using Vantors.Game.LevelContent.Chunks.Kinds;
using Vantors.Game.LevelContent.Chunks.Kinds.Cover;
using Vantors.Game.Modes;
using Vantors.Game.Modes.Cover.Obstacles;

namespace Vantors.Content.ChunkSources.Cover;

/// <summary>A cover level: a route, what stands along it, and who comes from where.</summary>
internal sealed class CoverDraft : IChunkDraft
{
    private const float UsualSpeed = 3.5f;

    private readonly NodeTree _tree;
    private readonly Properties _source;
    private readonly ChaseView _view;

    /// <summary>The route's group, or nothing if the level has a route of its own.</summary>
    private readonly Properties _shared;

    private readonly CoverModeExtensionData _level = new() { AgentEnabled = true, FinishSize = new(12, 6, 2) };
    private readonly Dictionary<Stretch, ObstacleLogicElevatorData> _lifts = [];
    private readonly WaveSyntax _waves;
    private readonly SourceValue _steps;

    public CoverDraft(string name, Properties source, NodeTree tree, ChaseView view)
    {
        var route = source.Required("route");
        (_tree, _source, _view) = (tree, source, view);
        _shared = route.Content is string group
            ? NodeTree.Fill(tree.Library.FindGroup(group) ?? throw route.Place.Error($"there is no group \"{group}\""), source)
            : new Properties(route.Empty);
        _steps = route.Content is string ? _shared.Required("route") : route;
        Route = new Route(_steps);
        _waves = new WaveSyntax(Route, tree, _level);

        // A saved checkpoint knows its chunk by the root's name.
        tree.AddRoot(source, name: name);
        tree.AddAll(_shared["children"]);
        var roadside = new Roadside(Route, tree);
        roadside.AddAll(_shared["along"]);
        roadside.AddAll(source["along"]);
        foreach (var lift in Route.Lifts)
            Properties.Use(lift.Lift!, step => AddLift(lift, step));

        _level.AgentSpeed = Setting("speed")?.Positive ?? UsualSpeed;
        var rides = _lifts.ToDictionary(lift => lift.Key, lift => lift.Value.EnterTime + lift.Value.ElevateTime + lift.Value.ExitTime);
        var surface = CoverModeExtension.BakeSurface(tree.Root.Object, _level.NavMeshDataId);
        Run = new HostageRun(Route, surface, Setting("weave"), _level.AgentSpeed, rides, _steps.Place);
    }

    public Route Route { get; }

    public HostageRun Run { get; }

    public float Speed => _level.AgentSpeed;

    /// <summary>What the level says, or else its route's group.</summary>
    public SourceValue? Setting(string name) => _shared[name] is var shared && _source[name] is { } own ? own : shared;

    public void AddRecords()
    {
        AddRun();
        foreach (var wave in new[] { _shared, _source }.SelectMany(file => file["waves"]?.Items ?? []))
            _waves.Read(wave);
        new GadgetRecords(Route, Run, _waves, _level).AddAll(_tree.Nodes);
        Properties.Use(Setting("camera") ?? _steps.Empty, camera => new RailSyntax(Route, Run, Halts(), _view).Read(camera, _level));
        _tree.Nodes.ForEach(node => MinionRecords.Add(node, _tree.File.Extensions, MetresOfRail));
        _shared.RefuseTheRest();
        _tree.File.Extensions.Kind<CoverModeExtension>().Data = _level;
    }

    public void Check() =>
        new CoverChecks(Route, Run, _tree.Nodes, _tree.Root.Object.Require<NavSurface>().Data!).CheckAll(_level, _waves.Waves);

    /// <summary>How far the camera has come when the hostage is at a distance along the route.</summary>
    private float MetresOfRail(SourceValue distance)
    {
        var (left, metres) = (Run.SecondsTo(distance.Number), 0f);
        for (var i = 0; i < _level.CameraPathCurves.Count; left -= _level.CameraPathCurves[i++].Time)
        {
            var length = Vector3.Distance(_level.Waypoints[i].Position, _level.Waypoints[i + 1].Position);
            metres += length * Mathx.Clamp01(left / _level.CameraPathCurves[i].Time);
        }

        return metres;
    }

    private List<float> Halts() =>
    [
        .. _tree.Root.Object.GetAllInChildren<ObstacleLogicBase>().Select(obstacle => Route.DistanceOf(obstacle.Trigger.Object.Position)),
    ];

    private void AddLift(Stretch shaft, Properties step)
    {
        var rise = step.Required("lift").Number;
        var node = _tree.AddDerived(step.Place, Lifts.Name, Route.Bend(new(Vector3.Right * (shaft.From + shaft.To) / 2, default)));
        _tree.File.Extensions.Add(new ChildTransformLinkData(node.Id, Lifts.LinksFor(rise)));
        _lifts[shaft] = new ObstacleLogicElevatorData(
            node.Id,
            step["enter"]?.Positive ?? 0.9f,
            step["ride"]?.Positive ?? 0.8f + Math.Abs(rise) / 4,
            step["exit"]?.Positive ?? 1.1f,
            HostagePoint: 0);
    }

    private void AddRun()
    {
        var place = _steps.Place;
        _level.AgentId = _tree.AddDerived(place, "RunningHostage", new NodePose(Run.Start, Vector3.Up * 90)).Id;
        _level.AgentWaypoints.AddRange(Run.Waypoints);
        _level.Elevators.AddRange(_lifts.Select(lift => lift.Value with { HostagePoint = Run.WaypointAfter(lift.Key) }));
        _level.CameraRailId = _tree.AddDerived(place, _view.Rail, default).Id;
        _level.DistanceToDisableGlass = Setting("glass")?.Positive ?? ModePatternController.UsualGlassDistance;

        // The finish faces the way of the run.
        _level.FinishId = _tree.AddDerived(place, null, Route.Bend(new(Vector3.Right * Route.Length, Vector3.Up * 90)), "finish").Id;
        _level.FinishIsCrouding = Setting("crowding")?.Flag ?? false;
    }
}
