using Vantors.Game.Characters;
using Vantors.Game.Config;
using Vantors.Game.Config.Tuning;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Modes.Cover.Pursuit;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Spawning;

/// <summary>A door or a side street. Once the hostage has passed its trigger, it releases waves of chasers until the run ends.</summary>
public class Spawner : Behaviour
{
    private const string CockroachSkin = "cockroach_motion";

    /// <summary>On a weak machine, with more chasers than this alive, a spawner sends at most a few, one by one.</summary>
    private const int Crowded = 30;
    private const int Packed = 50;

    private CoverPatternController _patternController = null!;
    private bool _canSpawn = true;

    public event Action<EnemyRunnerController>? OnSpawn;

    public Template? EnemyTemplate { get; set; }

    public SpawnTrigger? Trigger { get; set; }

    /// <summary>The number of waves.</summary>
    public int SpawnCount { get; set; } = 10;

    /// <summary>The chasers of one wave.</summary>
    public int SpawnEnemiesCount { get; set; } = 1;

    public float SpawnPeriodSeconds { get; set; } = 0.3f;

    public Vector2 EnemySpeedRange { get; set; } = new(3, 4);

    public int StrongEnemiesCount { get; set; }

    /// <summary>Its chasers are never strong, and never speed up.</summary>
    public bool IgnoreDifficultySettings { get; set; }

    public virtual bool IsArmored => false;

    public Vector3 SpawnPosition { get; private set; }

    public void SetupSpawnCount(int spawnCount, int spawnEnemiesCount)
    {
        SpawnCount = spawnCount;
        SpawnEnemiesCount = spawnEnemiesCount;
    }

    public float GetEnemySpeed(bool isStrong) => isStrong ? EnemySpeedRange.Y : Rand.Range(EnemySpeedRange.X, EnemySpeedRange.Y);

    /// <summary>The strong ones come one after another. If the waves are too short for their turn, they are the last.</summary>
    /// <param name="number">Counts this spawner's chasers from 0.</param>
    public bool ShouldSpawnStrongEnemy(int number)
    {
        var isEasyEvent = Var.IsEventPlayActive && Var.CurrentLevel < RemoteConfigWrapper.StartLevelUseDifficultyEventCover;
        if (StrongEnemiesCount == 0 || IgnoreDifficultySettings || isEasyEvent || !CoverDifficultyData.StrongEnemiesUnlocked)
            return false;

        var first = Math.Min(CoverDifficultyConfig.StrongEnemySpawnFrom - 1, SpawnCount * SpawnEnemiesCount - StrongEnemiesCount);
        return number >= first && number < first + StrongEnemiesCount;
    }

    protected override void OnCreate()
    {
        if (Data.Preferences.DebugDisableSpawners)
            Object.Destroy();
    }

    protected override void OnStart()
    {
        _patternController = Object.GetInParents<CoverPatternController>()!;
        SpawnPosition = CoverFloor.Under(Object.Position, reach: 1);
        Trigger?.TriggerEntered += OnSpawnTriggerEntered;
        EventBus.AddListener<EnemyReachedAgentEvent>(OnRunEnded, Alive);
        EventBus.AddListener<HostageDownEvent>(OnRunEnded, Alive);
        EventBus.AddListener<AgentReachedFinish>(OnRunEnded, Alive);
        EventBus.AddListener<DestroyBossKilledEvent>(OnRunEnded, Alive);

        var understudies = _patternController.Object.GetOrAdd<Understudies>();
        understudies.Dress(TemplateFor(isStrong: false));
        understudies.Dress(TemplateFor(isStrong: StrongEnemiesCount > 0));
    }

    protected virtual Template? GetEnemyTemplate() =>
        Data.Preferences.EnemyCustomSkin == CockroachSkin ? MotionConfigWrapper.Instance.Config.Cockroach : EnemyTemplate;

    private static Template? GetStrongEnemyTemplate() => Data.Configs.CoverModeGameplayConfig.StrongEnemyPrefab;

    private EnemyRunnerController InitEnemyRunnerController(SceneObject enemy, float speed)
    {
        var runner = enemy.Require<EnemyRunnerController>();
        runner.Init(_patternController, speed, IgnoreDifficultySettings || IsArmored);
        return runner;
    }

    private void OnRunEnded(GameEvent _) => _canSpawn = false;

    private void OnSpawnTriggerEntered()
    {
        Trigger!.TriggerEntered -= OnSpawnTriggerEntered;
        if (GlobalSettings.PerformanceTurnOff && BookingManager.Instance.Enemies.Count is > Crowded and var alive)
            SetupSpawnCount(Math.Min(alive > Packed ? 3 : 5, SpawnCount * SpawnEnemiesCount), spawnEnemiesCount: 1);
        SpawnWaves().Forget(this);
    }

    private async Task SpawnWaves()
    {
        for (var wave = 0; wave < SpawnCount && _canSpawn; wave++)
        {
            for (var i = 0; i < SpawnEnemiesCount; i++)
                Spawn(ShouldSpawnStrongEnemy(wave * SpawnEnemiesCount + i));
            await Wait.Seconds(SpawnPeriodSeconds, Alive);
        }
    }

    private Template? TemplateFor(bool isStrong) => (isStrong ? GetStrongEnemyTemplate() : null) ?? GetEnemyTemplate();

    private void Spawn(bool isStrong)
    {
        if (TemplateFor(isStrong)?.Instantiate(SpawnPosition, Object.Rotation) is not { } enemy)
            return;

        var runner = InitEnemyRunnerController(enemy, GetEnemySpeed(isStrong));
        runner.Enemy.Activate().Forget(runner);
        runner.Enemy.ShowWeapons(false);
        OnSpawn?.Invoke(runner);
        EventBus.Dispatch(new EnemySpawnedEvent(runner));
    }
}
