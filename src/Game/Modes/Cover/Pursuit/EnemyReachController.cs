using Vantors.Game.Characters;
using Vantors.Game.Config;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Modes.Cover.Spawning;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Pursuit;

/// <summary>
/// Measures every chaser against every running hostage, once a frame, and tells when one comes close or catches one. The first catch,
/// death, arrival or crash ends that for good.
/// </summary>
public sealed class EnemyReachController
{
    private static readonly Gap Unmeasured = new(float.MaxValue, float.MaxValue, null);

    private readonly CoverEnemiesContainer _live;
    private readonly List<AgentRunnerController> _agents = [];
    private readonly HashSet<(EnemyRunnerController, AgentRunnerController)> _warningList = [];
    private readonly Dictionary<EnemyRunnerController, Gap> _gaps = [];

    public EnemyReachController(CancellationToken owner)
    {
        _live = new CoverEnemiesContainer(owner);
        _ = new EnemySpeedManager(this, owner);
        LevelServices.Timer?.AddUpdateListener(Update);
        owner.Register(StopMeasuring);
        EventBus.AddListener<HostageDownEvent>(_ => StopMeasuring(), owner);
        EventBus.AddListener<AgentReachedFinish>(_ => StopMeasuring(), owner);
        EventBus.AddListener<BossHelicopterDownEvent>(OnHelicopterDown, owner);
    }

    /// <summary>The hostages that run, the main one first.</summary>
    public IReadOnlyList<AgentRunnerController> Agents => _agents;

    /// <summary>The chasers that live, oldest first.</summary>
    public IReadOnlyList<EnemyRunnerController> Enemies => _live.Enemies;

    public void AddAgent(AgentRunnerController agent) => _agents.Add(agent);

    /// <summary>As last measured; the largest number there is for a chaser that never was.</summary>
    public float GetDistanceToMainAgent(EnemyRunnerController enemy) => GapOf(enemy).ToMain;

    public float GetDistanceToClosestAgent(EnemyRunnerController enemy) => GapOf(enemy).ToClosest;

    public AgentRunnerController? GetClosestAgent(EnemyRunnerController enemy) => GapOf(enemy).Closest;

    private Gap GapOf(EnemyRunnerController enemy) => _gaps.TryGetValue(enemy, out var gap) ? gap : Unmeasured;

    /// <summary>Neither a catch nor a warning's slow motion is to get in the way of the crash.</summary>
    private void OnHelicopterDown(BossHelicopterDownEvent _)
    {
        StopMeasuring();
        foreach (var (enemy, _) in _warningList)
            EventBus.Dispatch(new EnemyLeftWarningDistance(enemy));
    }

    private void StopMeasuring() => LevelServices.Timer?.RemoveUpdateListener(Update);

    private void Update()
    {
        var zone = new WarningZone(RemoteConfigWrapper.AgentWarningDistance, RemoteConfigWrapper.AgentWarningDot);
        for (var i = 0; i < Enemies.Count; i++)
        {
            if (Enemies[i] is { Exists: true, Enemy.IsAlive: true } enemy)
                _gaps[enemy] = Measure(enemy, zone);
        }
    }

    private Gap Measure(EnemyRunnerController enemy, WarningZone zone)
    {
        var gap = Unmeasured;
        foreach (var agent in _agents)
        {
            var toAgent = agent.Object.Position - enemy.Object.Position;
            var distance = toAgent.Length();
            if (distance < enemy.KillDistance && !GlobalSettings.ImmortalHostage)
            {
                EventBus.Dispatch(new EnemyReachedAgentEvent(enemy, agent));
                StopMeasuring();
            }

            Warn(enemy, agent, zone, distance, facing: Vector3.Dot(enemy.Object.Forward, toAgent.Normalized));
            if (agent == _agents[0])
                gap = gap with { ToMain = distance };
            if (distance < gap.ToClosest)
                gap = gap with { ToClosest = distance, Closest = agent };
        }

        return gap;
    }

    private void Warn(EnemyRunnerController enemy, AgentRunnerController agent, WarningZone zone, float distance, float facing)
    {
        if (distance < zone.Distance && facing > zone.Dot && _warningList.Add((enemy, agent)))
            EventBus.Dispatch(new EnemyReachedWarningDistance(enemy));
        else if ((distance > zone.Distance || facing < zone.Dot) && _warningList.Remove((enemy, agent)) && !IsCloseToAny(enemy))
            EventBus.Dispatch(new EnemyLeftWarningDistance(enemy));
    }

    /// <summary>One who turns from a hostage to the next is as dangerous as before.</summary>
    private bool IsCloseToAny(EnemyRunnerController enemy)
    {
        foreach (var agent in _agents)
        {
            if (_warningList.Contains((enemy, agent)))
                return true;
        }

        return false;
    }

    private readonly record struct Gap(float ToMain, float ToClosest, AgentRunnerController? Closest);

    private readonly record struct WarningZone(float Distance, float Dot);
}
