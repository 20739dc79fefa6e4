/*
 * Compiles a chase by leaving the route and its cover to a CoverDraft and adding a rail, a giant
 * that rides it, and the marks along it. The constructor must run in its order: the route, speed
 * and settings come from the chase, and the waypoints need the gap. AddRecords later measures the
 * marks on the rail built there. Marks are worked out in metres of the route and converted to
 * metres of the rail only at the end.
 */
using Vantors.Content.ChunkSources.Cover;
using Vantors.Content.Gadgets;
using Vantors.Engine.Cameras.Rails;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Chunks.Kinds;
using Vantors.Game.LevelContent.Chunks.Kinds.DestroyBoss;
using Vantors.Game.Modes.DestroyBoss.Rail;

namespace Vantors.Content.ChunkSources.DestroyBoss;

/// <summary>A destroy-boss level: a cover level, and a giant on a rail along the middle of its route.</summary>
internal sealed class DestroyBossDraft : IChunkDraft
{
    private const float UsualGap = 13;

    /// <summary>The metres between the rail's waypoints, and those before and after each over which a corner is rounded.</summary>
    private const int Step = 3;
    private const int Rounding = 6;

    private readonly CoverDraft _chase;
    private readonly NodeTree _tree;
    private readonly CameraPath _rail;
    /// <summary>
    /// How far behind the route's start the rail and the giant begin, and the usual distance to
    /// keep after a catch-up.
    /// </summary>
    private readonly float _gap;

    public DestroyBossDraft(string name, Properties source, NodeTree tree)
    {
        _chase = new CoverDraft(name, source, tree, ChaseView.Giant);
        _tree = tree;
        if (Route.Lifts.FirstOrDefault() is { } lift)
            throw lift.Lift!.Place.Error("a giant takes no lift");

        _gap = _chase.Setting("gap")?.Positive ?? UsualGap;
        var rail = tree.AddDerived(source.Place, GiantChase.Rail, new NodePose(default, default));
        var giant = tree.AddDerived(source.Place, GiantChase.Giant, Route.Bend(new(Vector3.Left * _gap, Vector3.Up * 90)));
        // The extra two carry the rail past the route's end. With a length of 100 and a gap of 13
        // there are 113 / 3 + 2 = 39 waypoints, the last at 38 * 3 - 13 = 101.
        List<WaypointData> waypoints = [.. Enumerable.Range(0, (int)(Route.Length + _gap) / Step + 2).Select(WaypointAt)];
        _rail = rail.Object.Require<CameraPath>();
        // The record alone would not do, because AddMark measures distances on this object.
        _rail.Waypoints = waypoints.ConvertAll(point => point.ToWaypoint());

        Records.Add(new CameraPathData(rail.Id, waypoints));
        Records.Add(new CameraCartData(giant.Id, rail.Id, _chase.Speed));
        Records.Add(new BossRageData(giant.Id, _chase.Setting("rage")?.Whole ?? 2));
    }

    private Route Route => _chase.Route;

    private ExtensionController Records => _tree.File.Extensions;

    private DestroyBossPathEventsExtension Events => Records.Kind<DestroyBossPathEventsExtension>();

    public void AddRecords()
    {
        _chase.AddRecords();
        // Abilities, speed modifiers and accelerators are looked for only on nodes that also have
        // a path point.
        _tree.Nodes.FindAll(node => node.Has<DestroyBossPathPoint>()).ForEach(AddMark);
    }

    public void Check() => _chase.Check();

    /// <summary>
    /// A bare 1.5 becomes (0, 1.5), and [2, 1.5] becomes (2, 1.5).
    /// </summary>
    private static DestroyBossSpeedModifierData ReadPace(SourceValue pace) =>
        pace.Content is float ? new(0, pace.Positive) : new(pace.Pair.X, pace.Items[1].Positive);

    /// <summary>
    /// Averages 13 places a metre apart. On a level straight that gives the middle one back, but a
    /// waypoint right on a 90 degree corner moves inward by 21 / 13, or about 1.6 m, along both
    /// sides.
    /// </summary>
    private WaypointData WaypointAt(int index)
    {
        var around = Enumerable.Range(-Rounding, 2 * Rounding + 1).Select(metres => Route.Place(index * Step - _gap + metres));
        return new WaypointData(around.Aggregate(Vector3.Add) / (2 * Rounding + 1), Tangent: default, Roll: 0);
    }

    private void AddMark(SourceNode node)
    {
        var distance = Route.DistanceOf(node.Object.Position);
        if (node.Object.Get<DestroyBossPathAbility>() is { } ability)
            AddAbility(node, ability);
        if (node.Has<DestroyBossSpeedModifier>())
            Events.SpeedModifiers.Add(new(node.Id, node.Properties.Required("pace").OneOrMore.ConvertAll(ReadPace)));
        if (node.Has<DestroyBossAccelerator>())
            distance = AddCatchUp(node, distance);

        // The rail starts before the route and cuts its corners, so a distance along one is not a
        // distance along the other.
        Events.PathPoints.Add(new(node.Id, _rail.DistanceNearest(Route.Place(distance))));
    }

    /// <summary>
    /// What the node leaves out is taken from its own ability component.
    /// </summary>
    private void AddAbility(SourceNode node, DestroyBossPathAbility usual) => Events.Abilities.Add(new(
        node.Id,
        usual.GetAbilityType(),
        node.Properties["seconds"]?.Positive ?? usual.AbilityDuration,
        AnimationCurveData.FromAnimationCurve(node.Properties["slow"] is { } slow ? CurveSyntax.Read(slow) : usual.TimescaleCurve)));

    /// <returns>The distance along the route at which the giant is then due.</returns>
    private float AddCatchUp(SourceNode node, float distance)
    {
        var seconds = node.Properties["seconds"]?.Positive ?? 3;
        Records.Add(new AcceleratorData(node.Id, seconds));
        // At a speed of 5, a node at 40 with 3 seconds and a gap of 13 gives 40 + 15 - 13 = 42:
        // the metres run in that time, less the gap to be left.
        return distance + seconds * _chase.Speed - (node.Properties["gap"]?.Positive ?? _gap);
    }
}
