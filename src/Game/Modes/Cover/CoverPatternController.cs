using Vantors.Engine.Cameras;
using Vantors.Game.Analytics;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.Modes.Cover.Cameras;
using Vantors.Game.Modes.Cover.Pursuit;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover;

/// <summary>Stands on the root of a cover chunk. It knows the chunk's main parts, starts the run, and counts the kills.</summary>
public sealed class CoverPatternController : Behaviour, ILoggablePattern
{
    private readonly List<AgentRunnerController> _secondaryHostages = [];
    private int? _explosivesCountCached;

    /// <summary>The chunk in play. Its own parts, which are created before it is linked, find it among their parents.</summary>
    public static CoverPatternController Current =>
        Data.SceneLinks.Cover?.PatternController ?? throw new InvalidOperationException("No cover chunk stands.");

    /// <summary>The main hostage.</summary>
    public AgentRunnerController Agent { get; set; } = null!;

    public EnemyReachController ReachLogic { get; private set; } = null!;

    /// <summary>The hostages beside the route, running or not, in the order in which they were made.</summary>
    public IReadOnlyList<AgentRunnerController> SecondaryHostages => _secondaryHostages;

    public LevelFinish Finish { get; set; } = null!;

    /// <summary>The camera set that the level's start puts up.</summary>
    public Template CameraTemplate { get; set; } = null!;

    /// <summary>Rides the rail, and carries the helicopter.</summary>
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

    public int GetEnemiesCount() => 0;

    public bool IsInactive() => false;

    public CoverModeCheckpoint? GetLastTakenCheckpoint() =>
        Checkpoints.FirstOrDefault(checkpoint => checkpoint.CheckpointIndex == Var.CurrentCoverCheckpoint);

    protected override void OnCreate()
    {
        (LevelCamera, CameraPathAnimator) = (Object.GetInChildren<VirtualCamera>()!, Object.GetInChildren<CameraPathAnimator>()!);
        Checkpoints = Object.GetAllInChildren<CoverModeCheckpoint>();
        KilledEnemies = Var.KillsOnCheckpoint;
        ReachLogic = new EnemyReachController();
        GlobalEventDispatcher.Instance.AddListener<EnemyDownEvent>(OnEnemyDown, Alive);
    }

    protected override void OnDestroy() => ReachLogic.Deinit();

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
