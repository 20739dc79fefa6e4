using Vantors.Game.Characters;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.Cover.Pursuit;

/// <summary>Keeps the chase tense: the few chasers nearest to the hostage speed up just enough to catch it in a set time.</summary>
public sealed class EnemySpeedManager
{
    private readonly PacedGroup _simpleEnemies;
    private readonly PacedGroup _strongEnemies;
    private float _updateTimer;

    public EnemySpeedManager(EnemyReachController reach, CancellationToken owner)
    {
        _simpleEnemies = new PacedGroup(reach);
        _strongEnemies = new PacedGroup(reach);
        EventBus.AddListener<EnemySpawnedEvent>(OnSpawned, owner);
        EventBus.AddListener<EnemyKilled>(OnKilled, owner);
        EventBus.AddListener<CoverStartAnimationFinishedEvent>(OnRunBegun, owner);
        owner.Register(Deinit);
    }

    public void Deinit() => LevelServices.Timer?.RemoveUpdateListener(Update);

    /// <summary>A restart from a checkpoint has no intro, so it is never paced.</summary>
    private void OnRunBegun(CoverStartAnimationFinishedEvent _)
    {
        EventBus.RemoveListener<CoverStartAnimationFinishedEvent>(OnRunBegun);
        LevelServices.Timer?.AddUpdateListener(Update);
    }

    private void OnSpawned(EnemySpawnedEvent spawn) => GroupOf(spawn.Enemy)?.Add(spawn.Enemy);

    private void OnKilled(EnemyKilled kill) => GroupOf(kill.Enemy)?.Remove(kill.Enemy);

    private PacedGroup? GroupOf(EnemyRunnerController runner) => runner switch
    {
        { IgnoreDifficultySettings: true } or { Enemy.HealthType: HealthType.CoverModeArmored } => null,
        { Enemy.HealthType: HealthType.CoverModeStrong } => _strongEnemies,
        _ => _simpleEnemies,
    };

    private void Update()
    {
        if (_updateTimer > 0)
        {
            _updateTimer -= Time.UnscaledDelta;
        }
        else
        {
            _simpleEnemies.UpdateAcceleratedEnemies(
                CoverDifficultyConfig.AcceleratedEnemiesCount, CoverDifficultyConfig.AcceleratedReachTime);
            _strongEnemies.UpdateAcceleratedEnemies(
                CoverDifficultyConfig.AcceleratedStrongEnemiesCount, CoverDifficultyConfig.AcceleratedReachTimeStrong);
            _updateTimer = CoverDifficultyConfig.AcceleratedEnemiesUpdatePeriod;
        }

        _simpleEnemies.UpdateEnemiesSpeed(CoverDifficultyConfig.MaxEnemySpeed);
        _strongEnemies.UpdateEnemiesSpeed(CoverDifficultyConfig.MaxStrongEnemySpeed);
    }
}
