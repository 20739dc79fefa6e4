using Vantors.Game.LiveEvents;
using Vantors.Game.State;

namespace Vantors.Game.Modes.DestroyBoss;

/// <summary>Knows which boss a boss level shows.</summary>
public static class UniversalBossLogic
{
    private static string ListedBossId => BossEventConfigWrapper.GetBossIdByLevel(Data.LevelState.LevelNumber);

    /// <summary>The boss that is fought in the running level. Where the main list names no chasing giant, they take turns.</summary>
    public static string GetBossIdByLevel() => Data.LevelState.Mode switch
    {
        GameMode.BossMode when Data.Preferences.BossCustomSkinAdditionalInfo is [_, ..] forced => forced,
        GameMode.DestroyBossMode when Data.Preferences.DestroyBoss.DebugSkin is [_, ..] forced => forced,
        GameMode.DestroyBossMode when !HasGiant(LevelType.DestroyBossMode, ListedBossId) => GetBossId(),
        _ when BossEventConfigWrapper.IsEventActive => BossEventConfigWrapper.GetBossId(),

        // A developer can force an arena into the place of a chasing giant's level.
        GameMode.BossMode when !HasGiant(LevelType.BossMode, ListedBossId) => "",
        _ => ListedBossId,
    };

    public static string GetBossId() => BossEventConfigWrapper.IsEventActive
        ? BossEventConfigWrapper.GetBossId()
        : DestroyBossLevels.GetSkinName(Data.LevelState.LevelNumber);

    public static string GetBossSkinName(string bossId) => Data.Configs.EventTypeBossConfig.GetSkinBoss(bossId);

    /// <summary>Arenas and chases have giants of their own. An arena whose list names none has the first.</summary>
    public static bool HasGiant(LevelType? type, string bossId)
    {
        if (bossId.Length > 0 && !Data.Configs.EventTypeBossConfig.HasBoss(bossId))
            return false;

        var skin = GetBossSkinName(bossId);
        return type switch
        {
            LevelType.BossMode => Data.Configs.BossSkinConfig.TryGetSkinByName(skin) is not null,
            LevelType.DestroyBossMode => Data.Configs.DestroyBossModeConfig.SkinNames.Contains(skin),
            _ => false,
        };
    }
}
