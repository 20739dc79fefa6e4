using Vantors.Engine.Cameras;
using Vantors.Engine.Navigation;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.Modes.Cover.Cameras;
using Vantors.Game.Modes.Cover.Obstacles;
using Vantors.Game.Modes.Cover.Pursuit;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Modes.Cover.Spawning;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover;

/// <summary>Stands on the root of a cover chunk. It knows the chunk's main parts, starts the run, and counts the kills.</summary>
public sealed class CoverPatternController : Behaviour, IModePattern
{
    /// <summary>How far from a checkpoint the hostage looks for ground to stand on.</summary>
    private const float CheckpointReach = 1;

    private readonly List<AgentRunnerController> _secondaryHostages = [];
    private int? _explosivesCountCached;
    private int? _enemiesCountCached;

    /// <summary>The chunk in play. Its own parts, which are created before it is linked, find it among their parents.</summary>
    public static CoverPatternController Current =>
        Data.SceneLinks.Cover?.PatternController ?? throw new InvalidOperationException("No cover chunk stands.");

    /// <summary>The main hostage.</summary>
    public AgentRunnerController Agent { get; set; } = null!;

    public EnemyReachController ReachLogic { get; private set; } = null!;

    /// <summary>The hostages beside the route, running or not, in the order in which they were made.</summary>
    public IReadOnlyList<AgentRunnerController> SecondaryHostages => _secondaryHostages;

    public LevelFinish Finish { get; set; } = null!;

    public Template CameraTemplate { get; set; } = null!;

    public VirtualCamera LevelCamera { get; private set; } = null!;

    public CameraPathAnimator CameraPathAnimator { get; private set; } = null!;

    /// <summary>Glass farther than this from the hostage is switched off.</summary>
    public float DistanceToDisableGlass { get; set; } = 11;

    public float SqrDistanceToDisableGlass => DistanceToDisableGlass * DistanceToDisableGlass;

    public IReadOnlyList<CoverModeCheckpoint> Checkpoints { get; private set; } = [];

    /// <summary>The hostages that have begun to run.</summary>
    public int RunningHostages { get; set; }

    /// <summary>Includes those killed before the checkpoint at which the run resumed.</summary>
    public int KilledEnemies { get; private set; }

    public int KilledBigEnemies { get; private set; }

    public int KilledStrongEnemies { get; private set; }

    public void AddSecondaryHostage(AgentRunnerController hostage) => _secondaryHostages.Add(hostage);

    public string GetName() => Object.Name;

    public int GetExplosivesCount() => _explosivesCountCached ??= Object.GetAllInChildren<Explosive>().Count;

    public int GetEnemiesCount() => _enemiesCountCached ??= GetPotentialEnemiesCount();

    public int GetPotentialEnemiesCount() =>
        Object.GetAllInChildren<Spawner>().Sum(spawner => spawner.SpawnCount * spawner.SpawnEnemiesCount);

    public List<ObstacleLogicElevator> GetElevators() => Object.GetAllInChildren<ObstacleLogicElevator>();

    public bool IsInactive() => false;

    public CoverModeCheckpoint? GetLastTakenCheckpoint() =>
        Checkpoints.FirstOrDefault(checkpoint => checkpoint.CheckpointIndex == Var.CurrentCoverCheckpoint);

    public void Init()
    {
        KilledEnemies = Var.KillsOnCheckpoint;
        if (Data.LevelState.World?.IsSimpleFurniture == true || !GlobalSettings.DecorEnabled)
            RemoveSimpleFurniture();

        foreach (var element in Object.GetAllInChildren<IActivatedElement>(includeInactive: true))
        {
            element.Init();
            element.Enable();
        }
    }

    public void StartLevel()
    {
        PositionOnCheckpoint();
        Agent.StartMoving(Finish.Object);
        RunningHostages++;
        ReachLogic.AddAgent(Agent);
        CameraPathAnimator.StartAnimation();
    }

    protected override void OnCreate()
    {
        (LevelCamera, CameraPathAnimator) = (Object.GetInChildren<VirtualCamera>()!, Object.GetInChildren<CameraPathAnimator>()!);
        Checkpoints = Object.GetAllInChildren<CoverModeCheckpoint>();
        ReachLogic = new EnemyReachController();
        GlobalEventDispatcher.Instance.AddListener<EnemyDownEvent>(OnEnemyDown, Alive);
    }

    protected override void OnDestroy() => ReachLogic.Deinit();

    private void RemoveSimpleFurniture()
    {
        var furniture = Object.GetAllInChildren<WorldLogicObject>(includeInactive: true);
        foreach (var piece in furniture.Where(piece => piece.IsCoverModeSimpleFurniture))
            piece.Object.Destroy();
    }

    private void PositionOnCheckpoint()
    {
        if (GetLastTakenCheckpoint() is not { } checkpoint)
            return;

        checkpoint.MarkTaken();
        var place = checkpoint.Object.Position;
        Agent.NavMeshAgent.Enabled = false;
        Agent.Object.Position = NavMesh.SamplePosition(place, CheckpointReach, out var ground) ? ground : place;
        Agent.NavMeshAgent.Enabled = true;
        GlobalEventDispatcher.Instance.Dispatch(new RestoreFromCheckpointEvent());
    }

    private void OnEnemyDown(EnemyDownEvent down)
    {
        switch (down.EnemyObj.Get<IEnemy>()?.HealthType)
        {
            case HealthType.CoverModeArmored or HealthType.CoverModeArmoredExplosive:
                KilledBigEnemies++;
                break;
            case HealthType.CoverModeStrong:
                KilledStrongEnemies++;
                break;
            case not null:
                KilledEnemies++;
                break;
        }
    }
}
