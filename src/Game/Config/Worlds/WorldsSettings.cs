using Vantors.Game.Services.Pooling;
using Vantors.Game.State;

namespace Vantors.Game.Config.Worlds;

/// <summary>Says which world a level plays in, and which skins and effects that world asks for.</summary>
public sealed class WorldsSettings
{
    public const string DefaultSkin = "default";

    private WorldsConfig _worlds = new();
    private WorldEffectOverrideConfig _effects = new();

    // PENDING(config): DataStorage.Data.LevelState.World
    private static IWorldInfo? LevelWorld => null;

    public Task SetWorldConfig(WorldsConfig config)
    {
        _worlds = config;
        return Task.CompletedTask;
    }

    public Task SetWorldEffectOverrideConfig(WorldEffectOverrideConfig config)
    {
        _effects = config;
        return Task.CompletedTask;
    }

    public IReadOnlyList<IWorldInfo> GetWorlds() => _worlds.Infos;

    public IWorldInfo? GetWorldById(string? worldId) => _worlds.GetWorldById(worldId);

    public IWorldInfo? GetCurrentWorld(GameMode gameMode) => GetWorldById(GetCurrentWorldId(gameMode));

    // PENDING(config): debug forcing, boss worlds, level overrides, bonus worlds
    public string GetCurrentWorldId(GameMode gameMode) =>
        gameMode == GameMode.Cover ? WorldRotation.CoverWorld(Var.CurrentLevel) : GetWorldForLevel(Var.CurrentLevel);

    /// <summary>The world of a level by the classic rotation alone.</summary>
    public string GetWorldForLevel(int level) => Run.State<WorldRotation>().ClassicWorld(level);

    /// <summary>The kind to spawn for an effect in a world.</summary>
    public PoolItemType GetWorldEffectOverride(string worldId, PoolItemType poolItem) => _effects.GetOverridePoolItemType(worldId, poolItem);

    // PENDING(config): GlobalSettings.GetOverriddenWorldSkin
    public string TryGetWorldEnemySkin() => LevelWorld switch
    {
        WorldInfoAroundTower world => world.EnemySkin,
        WorldInfoCover world => world.EnemySkin,
        _ => DefaultSkin,
    };

    public string TryGetWorldEnemyHeroicSkin() => (LevelWorld as WorldInfoAroundTower)?.EnemyHeroicSkin ?? "";

    public string TryGetWorldCoverStrongSkin() => (LevelWorld as WorldInfoCover)?.EnemyStrongSkin ?? "";

    public string TryGetWorldCoverArmoredSkin() => (LevelWorld as WorldInfoCover)?.EnemyArmoredSkin ?? "";

    public string TryGetWorldBossSkin() => (LevelWorld as WorldInfoBoss)?.BossSkin ?? "";
}
