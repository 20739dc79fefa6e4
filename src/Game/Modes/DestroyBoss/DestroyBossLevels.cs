/*
 * Decides from remote settings and overrides whether a level is a destroy-boss level, and which
 * skin its giant wears.
 */
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;

namespace Vantors.Game.Modes.DestroyBoss;

/// <summary>Knows which levels of the progression are destroy-boss levels.</summary>
public static class DestroyBossLevels
{
    /// <summary>True for the levels of a stage that a destroy-boss level closes.</summary>
    public static bool IsRandomLevel(int level)
    {
        var length = RemoteConfigWrapper.LevelsOnStage;
        // Counts whole stages from the first boss stage. With 5 levels on a stage, start level 10
        // and period 10, levels 6 to 10 give 0 and match, 11 to 15 give 1 and do not, and 16 to 20
        // give 2 and match again.
        var stagesSinceFirst = Divide(level - 1, length) + 1 - Divide(RemoteConfigWrapper.DestroyBossStartLevel, length);
        var every = Divide(RemoteConfigWrapper.DestroyBossPeriod, length);
        return RemoteConfigWrapper.DestroyBossEnabled
            && (stagesSinceFirst == 0 || (stagesSinceFirst > 0 && every != 0 && stagesSinceFirst % every == 0));
    }

    public static bool IsOverrideLevel(int level) =>
        OverriddenLevelsConfig.Instance.GetPatternsConfig(level)?.LevelType == LevelType.DestroyBossMode;

    public static string GetSkinName(int level)
    {
        var skins = RemoteConfigWrapper.DestroyBossSkins;
        // Abs keeps the index from going negative, and a period of zero picks the first skin.
        return skins.Count == 0
            ? Data.Configs.DestroyBossModeConfig.DefaultSkinName
            : skins[Math.Abs(Divide(level, RemoteConfigWrapper.DestroyBossPeriod)) % skins.Count];
    }

    private static int Divide(int value, int by) => by == 0 ? 0 : value / by;
}
