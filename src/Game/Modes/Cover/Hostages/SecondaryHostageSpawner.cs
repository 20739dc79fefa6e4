using Vantors.Engine.Navigation;
using Vantors.Game.Characters.Hostages;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Modes.Cover.Spawning;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Hostages;

/// <summary>A hostage who was waiting beside the route has joined the run.</summary>
public sealed record SecondaryHostageRunStarted(AgentRunnerController Hostage) : GameEvent;

/// <summary>Puts a hostage beside the route, who waits for the main one to come by and then runs the rest of the way behind it.</summary>
public sealed class SecondaryHostageSpawner : Behaviour
{
    public const int SpawnerIdNotSet = -1;

    private CoverPatternController _patternController = null!;
    private AgentRunnerController? _hostage;
    private bool _wasRunningAtCheckpoint;
    private bool _isCalled;

    public Template? HostageTemplate { get; set; }

    public SpawnTrigger? Trigger { get; set; }

    /// <summary>The speed at which the hostage catches up.</summary>
    public float InitialSpeed { get; set; } = 3;

    /// <summary>How far behind the main hostage it stays.</summary>
    public float DistanceForEqualSpeed { get; set; } = 4;

    /// <summary>The name under which a checkpoint remembers that the hostage runs.</summary>
    public int SpawnerId { get; set; } = SpawnerIdNotSet;

    /// <summary>The main hostage's waypoint at which this one's route begins.</summary>
    public int WaypointIndex { get; set; }

    private AgentRunnerController Leader => _patternController.Agent;

    /// <summary>Puts the hostage there, unless it stands already.</summary>
    public void Spawn()
    {
        if (_hostage is not null)
            return;

        _patternController = Object.GetInParents<CoverPatternController>()!;
        _hostage = SpawnHostage();
        _patternController.AddSecondaryHostage(_hostage);
    }

    protected override void OnCreate() => EventBus.AddListener<RestoreFromCheckpointEvent>(OnRestore, Alive);

    protected override void OnStart()
    {
        Trigger?.TriggerEntered += OnCalled;
        SpawnAtGameStart().Forget(this);
    }

    private async Task SpawnAtGameStart()
    {
        await Wait.Until(static () => Data.LevelState.GameStarted, Alive);
        Spawn();
        StartIfDue();
    }

    private AgentRunnerController SpawnHostage()
    {
        var hostage = HostageTemplate!.Instantiate(CoverFloor.Under(Object.Position, reach: 2), Object.Rotation, Leader.Object.Parent);
        hostage.Add(new RunnerWaypoints { Waypoints = [.. Leader.Waypoints?.Waypoints.Skip(WaypointIndex) ?? []] });
        hostage.Add(new SecondaryHostage { SpawnerId = SpawnerId });
        hostage.Get<HealthTypeSourceBase>()?.Destroy();
        hostage.Add(new HostageHealthTypeSecondary { SpawnerId = Math.Max(SpawnerId, 1) });
        return hostage.Require<AgentRunnerController>();
    }

    private void OnRestore(RestoreFromCheckpointEvent _)
    {
        _wasRunningAtCheckpoint = SavedRun.HasJoined(SpawnerId);
        StartIfDue();
    }

    private void OnCalled()
    {
        _isCalled = true;
        StartIfDue();
    }

    /// <summary>A checkpoint may be restored, and the main hostage may stand in the trigger, before this one is made.</summary>
    private void StartIfDue()
    {
        if (_hostage is null || _hostage.Object.Get<ChaseBehaviour>() is not null)
            return;

        if (_wasRunningAtCheckpoint)
            PlaceBehindLeader(_hostage);
        if (_wasRunningAtCheckpoint || _isCalled)
            StartRun(_hostage);
    }

    /// <summary>In the leader's own track: whoever begins beside the leader soon runs inside it.</summary>
    private void PlaceBehindLeader(AgentRunnerController hostage)
    {
        var behind = Leader.Object.Position - Leader.Object.Forward * DistanceForEqualSpeed;
        if (!NavMesh.SamplePosition(behind, DistanceForEqualSpeed, out var place))
            return;

        hostage.NavMeshAgent.Enabled = false;
        hostage.Object.SetPose(place, Leader.Object.Rotation);
        hostage.NavMeshAgent.Enabled = true;
    }

    private void StartRun(AgentRunnerController hostage)
    {
        Trigger?.TriggerEntered -= OnCalled;
        hostage.StartMoving(Math.Max(0, SavedRun.WaypointIndex - WaypointIndex));
        hostage.Object.Add<ChaseBehaviour>().Init(Leader, InitialSpeed, DistanceForEqualSpeed);
        _patternController.RunningHostages++;
        _patternController.ReachLogic.AddAgent(hostage);
        EventBus.Dispatch(new SecondaryHostageRunStarted(hostage));
    }
}
