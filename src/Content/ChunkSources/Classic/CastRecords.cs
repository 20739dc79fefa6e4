/*
 * Reads the cast of a classic chunk in three rounds over its nodes, each of which needs what the
 * one before has stored. The first round keeps each enemy's record in _enemies; the second derives
 * the usual times of slow segments and tutorials from those records and notes in _inSegments who
 * belongs to a segment; the third checks every "when" against that set. Times are progress along
 * the camera's pass, from 0 to 1.
 */
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.ChunkElements;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Chunks.Kinds;
using Vantors.Game.LiveEvents.Energy;
using Vantors.Game.Presentation;

namespace Vantors.Content.ChunkSources.Classic;

/// <summary>Turns what a classic chunk says about its enemies, slow motion and lessons into records.</summary>
/// <param name="pass">Null for a roof, which is not played.</param>
internal sealed class CastRecords(List<SourceNode> nodes, ExtensionController records, CameraPass? pass)
{
    /// <summary>Slow motion without a given stretch ends this much progress after its enemies' last shot begins.</summary>
    private const float SlowTail = 0.04f;

    /// <summary>
    /// Falls from full speed to 0.35 over the first fifth, holds, and climbs back over the last
    /// fifth.
    /// </summary>
    private static readonly AnimationCurve DefaultSlowdown = AnimationCurve.Smooth((0, 1), (0.2f, 0.35f), (0.8f, 0.35f), (1, 1));

    /// <summary>
    /// Filled by AddEnemy before any segment or tutorial is read. Its keys also serve as the list
    /// of enemies to search for a segment's members.
    /// </summary>
    private readonly Dictionary<SourceNode, EnemyData> _enemies = [];
    private readonly HashSet<SourceNode> _inSegments = [];

    public void AddAll()
    {
        // Enemies come first, because segments and tutorials take their timing from them.
        var enemies = nodes.FindAll(node => node.Has<Enemy>());
        enemies.ForEach(AddEnemy);
        nodes.ForEach(AddTimed);
        enemies.ForEach(AddDifficulties);
    }

    private static AnimationCurve ReadTimeScale(SourceValue source)
    {
        var curve = CurveSyntax.Read(source);
        return curve.Keys.All(key => key.Value > 0) ? curve : throw source.Place.Error("a time scale must stay above 0");
    }

    /// <summary>The progress at which the camera is about to face a thing.</summary>
    private float JustBefore(SourceNode thing) => Math.Max(0, PassAt(thing).Facing(thing.Object.Position) - 0.06f);

    /// <summary>
    /// The missing pass is an error only once a node asks for it, so a roof may still hold nodes
    /// that need no timing.
    /// </summary>
    private CameraPass PassAt(SourceNode node) => pass ?? throw node.Error("cannot be on a roof, where nothing is played");

    private void AddEnemy(SourceNode node)
    {
        records.Add(_enemies[node] = EnemySyntax.ReadEnemy(node, PassAt(node)));
        node.AddBlock(records, "flight", EnemySyntax.ReadFlight);
    }

    private void AddTimed(SourceNode node)
    {
        node.AddBlock(records, "slow", ReadSegment);
        node.AddBlock(records, "tutorial", ReadTutorial);
    }

    /// <summary>
    /// Must run after all segments are read, or an enemy that a later node links would seem to be
    /// in none.
    /// </summary>
    private void AddDifficulties(SourceNode enemy)
    {
        if (enemy.Properties["when"] is not { } when)
            return;

        var record = EnemySyntax.ReadWhen(enemy, when);
        // With all four flags true the "when" excludes nothing, so it needs neither a record nor a
        // segment.
        if (record is (_, true, true, true, true))
            return;
        if (!_inSegments.Contains(enemy))
            throw enemy.Error("has a \"when\" but is in no \"slow\" segment, and only a segment takes enemies away");

        records.Add(record);
    }

    private PathSegmentData ReadSegment(SourceNode node, Properties slow)
    {
        var below = _enemies.Keys.Where(enemy => enemy.Object.IsAtOrBelow(node.Object)).ToList();
        // Except drops enemies that are already below the node, and labels given twice. Only these
        // linked enemies are listed by id in the record; those below count just for the timing and
        // for _inSegments.
        var linked = (slow["enemies"]?.OneOrMore ?? []).Select(label => FindEnemy(node, label)).Except(below).ToList();
        List<SourceNode> members = [.. below, .. linked];
        if (members.Count == 0)
            throw slow.Place.Error("a segment without enemies, as children or under \"enemies\", does nothing");

        _inSegments.UnionWith(members);
        var from = slow["from"]?.Fraction ?? members.Min(enemy => _enemies[enemy].AttentionPercent);
        // If the last enemy shoots at 0.62, the segment ends at 0.66; for a shot at 0.98 the sum
        // would be 1.02, so it is cut to 1.
        var to = slow["to"]?.Fraction ?? Math.Min(1, members.Max(enemy => _enemies[enemy].ShootPercent) + SlowTail);
        if (from == to)
            throw slow.Place.Error("the segment has no length");

        var curve = AnimationCurveData.FromAnimationCurve(slow["curve"] is { } given ? ReadTimeScale(given) : DefaultSlowdown);
        return new PathSegmentData(node.Id, from, to, slow["restore"]?.Positive ?? 0.1f, curve, linked.ConvertAll(enemy => enemy.Id));
    }

    private SourceNode FindEnemy(SourceNode from, SourceValue label) => from.Labels.Find(label) is var found && found.Has<Enemy>()
        ? found
        : throw label.Place.Error($"\"{label.Text}\" is no enemy");

    /// <summary>What is taught follows from the target. The lesson begins before a target that is an enemy can shoot.</summary>
    private TutorialExtensionData ReadTutorial(SourceNode node, Properties tutorial)
    {
        if (node.Has<EnergySphereTutorial>())
            return new TutorialExtensionData(node.Id, tutorial["from"]?.Fraction ?? JustBefore(node), 0, TutorialType.EnergySphere);

        var label = tutorial.Required("target");
        var target = node.Labels.Find(label);
        // A target that is both a character and an explosive is taught as a kill, because that
        // test comes first.
        var type = target.Has<KillableRagdoll>() ? TutorialType.KillEnemy
            : target.Has<Explosive>() ? TutorialType.Explosion
            : throw label.Place.Error($"\"{label.Text}\" is neither a character nor an explosive");
        // An enemy that notices at 0.4 and shoots at 0.5 gives a start of 0.45. Other targets
        // start 0.06 before the camera faces them, but not below 0. This is worked out even when
        // "from" is given, so on a roof such a target is refused either way.
        var usualStart = _enemies.TryGetValue(target, out var enemy)
            ? (enemy.AttentionPercent + enemy.ShootPercent) / 2
            : JustBefore(target);
        return new TutorialExtensionData(node.Id, tutorial["from"]?.Fraction ?? usualStart, target.Id, type);
    }
}
