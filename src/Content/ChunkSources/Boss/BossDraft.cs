/*
 * Builds a boss level in stages: the constructor puts the giant, its abilities and the camera's
 * rail into the node tree, AddRecords turns nodes and acts into records, and Check examines the
 * objects after the compiler has applied those records. Inside the constructor the acts come
 * first, because the walk looks among them for a spurt, and the orbit comes last, because it
 * follows the walk. Times in the source are seconds; _orbit.MarkAt turns them into metres along
 * the rail as the records are made.
 */
using Vantors.Game.ChunkElements;
using Vantors.Game.LevelContent.Chunks.Kinds.Boss;
using Vantors.Game.Modes;
using Vantors.Game.Modes.Boss.Abilities;
using Vantors.Game.Modes.Boss.Helicopter;
using Vantors.Game.Modes.Boss.Tracks;
using Vantors.Game.Modes.Boss.Tutorials;
using Vantors.Game.Presentation;

namespace Vantors.Content.ChunkSources.Boss;

/// <summary>A boss level: a giant that stands or walks, the helicopter's way round it, and what happens when.</summary>
internal sealed class BossDraft : IChunkDraft
{
    private readonly NodeTree _tree;
    private readonly Properties _source;
    private readonly BossModeExtensionData _level = new() { DistanceToDisableGlass = ModePatternController.UsualGlassDistance };
    private readonly List<Act> _acts = [];
    private readonly SourceNode _giant;
    private readonly SourceNode _abilities;
    private readonly GiantWalk? _walk;
    private readonly Orbit _orbit;

    public BossDraft(string name, Properties source, NodeTree tree)
    {
        (_tree, _source) = (tree, source);
        tree.AddRoot(source, name: name);
        // A giant with a route is turned by 90 degrees, like the cart that GiantWalk adds for it.
        _giant = tree.AddDerived(source.Place, "Giant", new NodePose(default, Vector3.Up * (source["route"] is null ? 0 : 90)));
        _abilities = tree.AddDerived(source.Place, "Abilities", new NodePose(default, default), under: _giant);
        foreach (var act in source["acts"]?.Items ?? [])
            ReadAct(act);
        // GiantWalk takes the first accelerating act it finds as the spurt, so the list must be in
        // order of time by then.
        _acts.Sort((first, second) => first.Seconds.CompareTo(second.Seconds));

        _walk = source["route"] is { } route ? new GiantWalk(route, source, tree, _acts) : null;
        // Without a "camera" block, Orbit falls back on its usual values. That is enough only for
        // a standing giant, since a walk requires a "bearing".
        _orbit = Properties.Read(source["camera"] ?? new SourceValue(null, source.Place).Empty, camera => new Orbit(camera, _walk, tree));
    }

    public void AddRecords()
    {
        // Only a walk with a goal counts as moving here; a steady walk is recorded like a standing
        // giant.
        var hasRoof = _walk?.HasGoal == true;
        _level.BossId = _giant.Id;
        _level.IsBossMoving = hasRoof;
        _level.CamerasPrefabId = (ushort)(hasRoof ? 1 : 0);
        _orbit.WriteTo(_level);
        _level.AbilityControllers.Add(new(_giant.Id, _acts.ConvertAll(TriggerOf)));
        _tree.Nodes.ForEach(AddNode);
        _tree.File.Extensions.Kind<BossModeExtension>().Data = _level;
    }

    public void Check()
    {
        foreach (var lesson in _tree.Nodes.Where(node => node.Object.Get<BossModeTutorial>()?.Type == TutorialType.BossModeExplosion))
        {
            if (_tree.Root.Object.GetInChildren<Explosive>() is null)
                throw lesson.Error("has no explosive to point at");
        }

        if (_tree.Root.Object.GetAllInChildren<BossHelicopterCrashBuilding>().Count > 1)
            throw _source.Place.Error("a helicopter crashes into one building only");
    }

    private void ReadAct(SourceValue act)
    {
        if (act.Items is not [var when, var what, .. { Count: <= 1 } every])
            throw act.Expected("[seconds, what], then perhaps the seconds after which it comes again");

        // Acts of the same name share one node, so a repeated ability keeps a single sibling
        // index, by which TriggerOf refers to it.
        var ability = _acts.Find(known => known.Name == what.Text)?.Node
            ?? _tree.AddDerived(what.Place, what.Text, new NodePose(default, default), under: _abilities);
        if (!ability.Has<BossAbility_Base>())
            throw ability.Error("is nothing that a giant can do");

        var period = every is [var again] ? again.Positive : float.PositiveInfinity;
        // [10, what, 20] gives acts at 10, 30, 50 and so on below LongestFlight. Without a third
        // item the period is infinite and the loop ends after one act. The first act is added
        // however late it is, so that MarkAt can refuse it with an error instead of its being
        // dropped silently.
        for (var seconds = when.Positive; seconds == when.Number || seconds < Orbit.LongestFlight; seconds += period)
            _acts.Add(new Act(seconds, what.Text, ability, act.Place));
    }

    /// <summary>
    /// The act's place goes along with its seconds, so that an error from MarkAt points at the act
    /// in the source.
    /// </summary>
    private BossAbilityTriggerData TriggerOf(Act act) =>
        new((ushort)act.Node.Object.SiblingIndex, _orbit.MarkAt(new SourceValue(act.Seconds, act.Place)));

    private void AddNode(SourceNode node)
    {
        PropSyntax.ReadKill(node, _level.KillingRigidbodies, _level.KillingAnimated);
        node.AddBlock(_level.ExplosionHandlers, "relay", PropSyntax.ReadRelay);
        MinionRecords.Add(node, _tree.File.Extensions, _orbit.MarkAt);
        if (node.Has<BossModeTutorial>())
            _level.Tutorials.Add(new(node.Id, _orbit.MarkAt(node.Properties.Required("when"))));
        if (node.Has<BossModeVisibilityController>())
        {
            var (from, to) = (node.Properties.Required("from"), node.Properties.Required("to"));
            _level.VisibilityControllers.Add(new(node.Id, _orbit.MarkAt(from), _orbit.MarkAt(to)));
        }
    }
}

/// <summary>One use of an ability, at some seconds on the rail.</summary>
internal sealed record Act(float Seconds, string Name, SourceNode Node, SourcePlace Place);
