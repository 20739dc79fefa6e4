/*
 * Decides a level's world by asking several sources in order of rank, then answers questions about
 * the skins and effects of the world in play. A forced debug world comes first, boss modes take
 * theirs from the boss event, and other modes weigh a bonus or fixed world against the rotation.
 * The id is resolved through the worlds config, which must be set before lookups can find
 * anything. Skin and effect queries read the world stored in the level state and do not choose one
 * again.
 */
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LiveEvents;
using Vantors.Game.Services.Pooling;
using Vantors.Game.State;

namespace Vantors.Game.Config.Worlds;

/// <summary>Says which world a level plays in, and which skins and effects that world asks for.</summary>
public sealed class WorldsSettings
{
    public const string DefaultSkin = "default";

    private WorldsConfig _worldsConfig = new();
    private WorldEffectOverrideConfig _worldEffectOverrideConfig = new();

    private static IWorldInfo? LevelWorld => Data.LevelState.World;

    public Task SetWorldConfig(WorldsConfig config)
    {
        _worldsConfig = config;
        return Task.CompletedTask;
    }

    public Task SetWorldEffectOverrideConfig(WorldEffectOverrideConfig config)
    {
        _worldEffectOverrideConfig = config;
        return Task.CompletedTask;
    }

    public IReadOnlyList<IWorldInfo> GetWorlds() => _worldsConfig.Infos;

    public IWorldInfo? GetWorldById(string? worldId) => _worldsConfig.GetWorldById(worldId);

    public IWorldInfo? GetCurrentWorld(GameMode gameMode) => GetWorldById(GetCurrentWorldId(gameMode));

    /// <summary>The world of the current level if it is played in the given mode.</summary>
    public string GetCurrentWorldId(GameMode gameMode)
    {
        if (GetForcedWorldId(gameMode) is { } forced)
            return forced;
        // Boss modes go by the current level of Var, not the level state's number, and never reach
        // the bonus, fixed or rotating worlds below.
        if (gameMode is GameMode.BossMode or GameMode.DestroyBossMode)
            return BossEventConfigWrapper.GetWorldIdByLevel(Var.CurrentLevel);

        var level = Data.LevelState.LevelNumber;
        var inTurn = gameMode == GameMode.Cover ? WorldRotation.CoverWorld(level) : GetWorldForLevel(level);
        var fixedWorld = FixedWorld(gameMode, level);
        // A bonus world outranks a fixed one. Classic modes take either without a check, but
        // another mode takes it only if the world's own mode matches; otherwise the rotation's
        // world stands.
        return (BonusWorld(level) ?? fixedWorld) is { } special && (gameMode.IsClassic || Fits(special, gameMode)) ? special : inTurn;
    }

    /// <summary>The world that a developer has forced on the levels of this mode, if any.</summary>
    public string? GetForcedWorldId(GameMode gameMode) => ForcedWorlds().FirstOrDefault(id => Fits(id, gameMode));

    /// <summary>The world of a level by the classic rotation alone.</summary>
    public string GetWorldForLevel(int level) => Run.State<WorldRotation>().ClassicWorld(level);

    /// <summary>The kind to spawn for an effect in a world.</summary>
    public PoolItemType GetWorldEffectOverride(string worldId, PoolItemType poolItem) =>
        _worldEffectOverrideConfig.GetOverridePoolItemType(worldId, poolItem);

    public PoolItemType GetLevelEffect(PoolItemType poolItem) => GetWorldEffectOverride(LevelWorld?.Id ?? "", poolItem);

    /// <summary>
    /// A skin overridden in the global settings wins over the world's own. Destroy-boss worlds
    /// derive from WorldInfoCover and so match the second case.
    /// </summary>
    public string TryGetWorldEnemySkin() => NoneIfEmpty(GlobalSettings.GetOverriddenWorldSkin(LevelWorld?.Id ?? "")) ?? LevelWorld switch
    {
        WorldInfoAroundTower world => world.EnemySkin,
        WorldInfoCover world => world.EnemySkin,
        _ => DefaultSkin,
    };

    /// <summary>
    /// Gives an empty string, not DefaultSkin, when the level's world is of another kind or absent;
    /// the three methods below do the same.
    /// </summary>
    public string TryGetWorldEnemyHeroicSkin() => (LevelWorld as WorldInfoAroundTower)?.EnemyHeroicSkin ?? "";

    public string TryGetWorldCoverStrongSkin() => (LevelWorld as WorldInfoCover)?.EnemyStrongSkin ?? "";

    public string TryGetWorldCoverArmoredSkin() => (LevelWorld as WorldInfoCover)?.EnemyArmoredSkin ?? "";

    public string TryGetWorldBossSkin() => (LevelWorld as WorldInfoBoss)?.BossSkin ?? "";

    /// <summary>
    /// The order is the rank, since GetForcedWorldId takes the first id that fits the mode. A
    /// forced world of another mode is passed over, so a boss setting further down can still apply.
    /// </summary>
    private static IEnumerable<string> ForcedWorlds()
    {
        if (Data.Preferences.DebugForceWorldId is { Length: > 0 } world)
            yield return world;
        if (Data.Preferences.DebugBossLevelIndex >= 0)
            yield return WorldsConfig.WorldId.Boss;
        if (Data.Preferences.DestroyBoss is { DebugLevelIndex: >= 0 } or { DebugEnableMode: true })
            yield return WorldsConfig.WorldId.DestroyBoss;
    }

    /// <summary>A world brings its mode along, and a level's scene and chunks can play no other.</summary>
    private bool Fits(string id, GameMode gameMode) => (GetWorldById(id)?.GameMode ?? gameMode) == gameMode;

    /// <summary>
    /// A level override settles the matter even when it names no world: the result is then null and
    /// the cottage rule is not consulted.
    /// </summary>
    private static string? FixedWorld(GameMode gameMode, int level)
    {
        if (LevelConfigWrapper.Instance.GetLevelOverride(level) is { } overridden)
            return NoneIfEmpty(overridden.World);

        // The "or" belongs to the pattern, so both modes need the level to be listed as a cottage
        // level.
        var isCottages = gameMode is GameMode.AroundTower or GameMode.Cottages && CottageOverrideLevels.IsLevelCottageOverridden(level);
        return isCottages ? WorldsConfig.WorldId.Cottages : null;
    }

    /// <summary>
    /// An accepted bonus concerns only the current level, so any other level number gets null.
    /// </summary>
    private static string? BonusWorld(int level) =>
        level == Var.CurrentLevel ? NoneIfEmpty(BonusLevelsConfigWrapper.AcceptedBonusLevel?.World) : null;

    private static string? NoneIfEmpty(string? text) => string.IsNullOrEmpty(text) ? null : text;
}
