using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game.Characters;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Shooting.Projectiles;
using Vantors.Game.State;
using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>
/// Notes what no player should see: a living chaser who vanishes before his eyes, a runner who glides along in a pose for standing, and
/// a body or a loose thing at rest with nothing below it.
/// </summary>
internal sealed class BodyWatch : IWatch
{
    private const float Walk = 1.5f;

    /// <summary>Anything faster is a figure being put in place.</summary>
    private const float FastestRun = 15;

    /// <summary>Seconds for which a pose may take to change.</summary>
    private const float LongestGlide = 0.4f;

    private const float SecondsBetweenChecks = 1;
    private const float BoltLength = 1;

    private static readonly string[] StandingPoses = ["Idle", "Wait", "Fret", "Cheer", "Aim", "Kneeling"];

    /// <summary>Where support is looked for, in shares of a thing's half width. A thing may lie across a pipe.</summary>
    private static readonly float[] Across = [0, -0.4f, 0.4f, -0.8f, 0.8f];

    /// <summary>Half of it. A wall beside a limb does not hold it.</summary>
    private static readonly Vector3 LimbSize = Vector3.Up * 0.3f;

    private readonly DrawnScenery _scenery = new();
    private readonly Dictionary<RunnerController, (Vector3 Place, float Glide)> _runners = [];
    private readonly HashSet<RigidBody> _loose = [];
    private readonly Hit[] _hits = new Hit[32];
    private Dictionary<SceneObject, Vector3> _unsupported = [];
    private List<EnemyRunnerController> _seen = [];
    private float _sinceCheck;

    public HashSet<string> Faults { get; } = [];

    public void Frame(Run run, Action step)
    {
        step();
        if (!Data.SceneLinks.IsLinked || !Data.LevelState.GameStarted)
            _seen = [];
        else if (Time.Delta > 0)
            Watch();
    }

    private void Watch()
    {
        if (Data.SceneLinks.Cover?.PatternController is { } chunk)
        {
            foreach (var chaser in _seen.Where(chaser => !chaser.Exists || !chaser.Object.ActiveInScene))
                Report("vanished alive", chaser.Object);
            _seen = [.. chunk.ReachLogic.Enemies.Where(chaser => chaser.Enemy.IsAlive && FightRecord.IsInView(chaser.Enemy))];
            foreach (var runner in chunk.ReachLogic.Agents.Concat<RunnerController>(_seen))
                WatchPose(runner);
        }

        _sinceCheck += Time.Delta;
        if (_sinceCheck < SecondsBetweenChecks)
            return;

        _sinceCheck = 0;
        WatchWhatRests();
    }

    private void WatchPose(RunnerController runner)
    {
        var place = runner.Object.Position.Flat;
        var (last, glide) = _runners.GetValueOrDefault(runner, (place, 0));
        var isGliding = Vector3.Distance(place, last) / Time.Delta is > Walk and < FastestRun
            && runner.Object.GetInChildren<KillableRagdoll>() is { IsAlive: true } figure
            && figure.Skin.Object.GetInChildren<Animator>() is { } animator && StandingPoses.Any(pose => animator.IsInState(pose));
        _runners[runner] = (place, isGliding ? glide + Time.Delta : 0);
        if (glide > LongestGlide)
            Report("glided", runner.Object);
    }

    private void WatchWhatRests()
    {
        var unsupported = new Dictionary<SceneObject, Vector3>();
        var bolts = Scene.FindAll<BoltController>().FindAll(bolt => bolt.Body.ActiveSelf);
        _loose.UnionWith(Scene.FindAll<RigidBody>().Where(body => !body.IsKinematic));
        foreach (var figure in Scene.FindAll<KillableRagdoll>().Where(figure => figure is { IsInitialized: true, IsKilled: true }))
        {
            var limbs = figure.Skin.Ragdoll.GetRigidbodies();
            _loose.ExceptWith(limbs);
            if (limbs.Count > 0 && !limbs.Any(IsHeldByBolt))
                Check(figure.Object, limbs[0].Object.Position, [.. limbs.Select(limb => Bounds.Around(limb.Object.Position, LimbSize))]);
        }

        foreach (var thing in _loose.Where(thing => thing.Exists && thing.Object.ActiveInScene).Select(thing => thing.Object))
            Check(thing, thing.Position, [.. thing.GetAllInChildren<MeshRenderer>().Select(part => part.Bounds)]);
        _unsupported = unsupported;

        bool IsHeldByBolt(RigidBody limb) =>
            limb.IsPinned && bolts.Exists(bolt => Vector3.Distance(bolt.Arrowhead.Position, limb.Object.Position) < BoltLength);

        // What has just lost its hold gets until the next check to fall.
        void Check(SceneObject thing, Vector3 place, List<Bounds> parts)
        {
            if (parts.Count == 0 || parts.Exists(part => IsSupported(thing, part)))
                return;

            unsupported[thing] = place;
            if (_unsupported.TryGetValue(thing, out var last) && Vector3.Distance(place, last) < 0.01f)
                Report("hangs in the air", thing);
        }
    }

    private bool IsSupported(SceneObject thing, Bounds part)
    {
        (Vector3 From, Vector3 To)[] lines =
        [
            .. from x in Across
               from z in Across
               let middle = part.Center + part.Extents * new Vector3(x, 0, z)
               select (middle with { Y = part.Max.Y + 0.1f }, middle with { Y = part.Min.Y - 0.3f }),
        ];
        return lines.Any(line => IsAboveCollider(thing, line.From, line.From.Y - line.To.Y)) || _scenery.IsCrossed(thing, lines);
    }

    private bool IsAboveCollider(SceneObject thing, Vector3 from, float depth)
    {
        var count = Physics.RaycastAll(new Ray(from, Vector3.Down), _hits, depth, triggers: Triggers.Ignore);
        return _hits.Take(count).Any(hit => !hit.Object!.IsAtOrBelow(thing));
    }

    private void Report(string fault, SceneObject thing) =>
        Faults.Add($"{thing.Parent?.Parent?.Name}/{thing.Parent?.Name}/{thing.Name} {fault} at {thing.Position}.");
}
