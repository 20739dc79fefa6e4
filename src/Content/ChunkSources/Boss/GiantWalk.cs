using Vantors.Content.Arenas;
using Vantors.Content.ChunkSources.Cover;
using Vantors.Content.Scenes.Rigs.Boss;
using Vantors.Engine.Cameras.Rails;
using Vantors.Game.LevelContent.Chunks.Kinds;
using Vantors.Game.LevelContent.Chunks.Kinds.Boss;
using Vantors.Game.LevelContent.Chunks.Kinds.Cover;
using Vantors.Game.Modes.Boss.Abilities;

namespace Vantors.Content.ChunkSources.Boss;

/// <summary>
/// A giant's walk along a route. One with a goal is timed and ends at the hostages' house; any other is driven at a steady speed, and
/// the giant stays where the route ends.
/// </summary>
internal sealed class GiantWalk
{
    /// <summary>Waypoints are about this far apart, which also rounds the corners.</summary>
    private const float Stride = 8;

    private readonly Route _route;
    private readonly SmoothPath _path;
    private readonly float _speed;
    private readonly Act? _spurt;

    public GiantWalk(SourceValue steps, Properties source, NodeTree tree, List<Act> acts)
    {
        _route = new Route(steps);
        _speed = source["speed"]?.Positive ?? 1.6f;
        HasGoal = source["goal"]?.Flag ?? false;
        _spurt = acts.Find(act => act.Node.Has<BossAbility_Accelerate>());
        if (HasGoal && _spurt is not null)
            throw _spurt.Place.Error("a giant with a goal keeps its pace");

        new Roadside(_route, tree).AddAll(source["along"]);
        var legs = (int)MathF.Ceiling(_route.Length / Stride);
        var points = Enumerable.Range(0, legs + 1).Select(leg => new WaypointData(_route.Place(leg * _route.Length / legs), default, 0));
        var path = tree.AddDerived(steps.Place, "GiantPath", new NodePose(default, default));
        tree.File.Extensions.Add(new CameraPathData(path.Id, [.. points]));
        _path = path.Object.Require<SmoothPath>();
        _path.Waypoints = [.. points.Select(point => point.ToWaypoint())];

        var cart = tree.AddDerived(steps.Place, HasGoal ? "TimedCart" : "SteadyCart", new NodePose(default, Vector3.Up * 90));
        tree.File.Extensions.Add(new CameraCartData(cart.Id, path.Id, HasGoal ? 0 : _speed));
        if (HasGoal)
            AddGoal(tree, cart, steps.Place);
    }

    public bool HasGoal { get; }

    /// <summary>From the start of the intro to the goal.</summary>
    public float Seconds => GiantIntro.SetOutAt + _path.Length / _speed;

    public Vector3 PlaceAt(float seconds) => _path.PositionAt(MetresAt(seconds), PathUnits.Distance);

    /// <summary>In degrees, and slower to come round than the giant is.</summary>
    public float HeadingAt(float seconds) =>
        90 + Enumerable.Range(-10, 21).Average(metres => _route.At(MetresAt(seconds) + metres).Heading);

    private float MetresAt(float seconds)
    {
        var walked = MathF.Max(0, seconds - (HasGoal ? GiantIntro.SetOutAt : GiantIntro.Length));
        var gain = _spurt is null ? 0 : _spurt.Node.Object.Require<BossAbility_Accelerate>().SpeedMultyplier - 1;
        return MathF.Min(_speed * (walked + gain * MathF.Max(0, seconds - (_spurt?.Seconds ?? 0))), _path.Length);
    }

    private void AddGoal(NodeTree tree, SourceNode cart, SourcePlace place)
    {
        var legs = Enumerable.Range(0, _path.MaxPos).Select(leg => PathCurveData.Even((MetresTo(leg + 1) - MetresTo(leg)) / _speed));

        // A hair short of the end, which rounding might never let the cart reach.
        tree.File.Extensions.Add(new BossPathCurvedExtensionData(cart.Id, [.. legs], _path.Length - 0.05f));
        tree.AddDerived(place, "HostageRoof", _route.Bend(new(Vector3.Right * (_route.Length + HostageRoof.Reach), Vector3.Up * 270)));
    }

    private float MetresTo(int waypoint) => _path.Convert(waypoint, PathUnits.Native, PathUnits.Distance);
}
