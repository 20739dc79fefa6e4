using Vantors.Game.Config;
using Vantors.Game.LiveEvents;
using Vantors.Game.State;

namespace Vantors.Game.LevelContent.Tables;

/// <summary>Links the bonus levels to the progression.</summary>
public static class BonusLevelsConfigWrapper
{
    /// <summary>The bonus level that the main list attaches to the current level, whichever level is asked about.</summary>
    public static BonusLevel? GetBonusLevel(int level) => GetListedBonusLevel(Var.CurrentLevel);

    public static BonusLevel? GetListedBonusLevel(int level) =>
        !Var.IsEventPlayActive && !BossEventConfigWrapper.IsEventActive
        && RemoteConfigWrapper.BonusLevelsEnabled && Data.Configs.BossEventConfig.GetLevelData(level - 1)?.BonusLevel is [_, ..] id
            ? BonusLevelsConfig.Instance.GetBonusLevel(id)
            : null;

    public static void ClearBonusSettings()
    {
        GlobalSettings.BonusLevelTerroristSkin = "";
        GlobalSettings.NonLetalExplosions = false;
        Var.CurrentBonusLevel = "";
    }

    /// <summary>Moves the rotation on to the bonus level after this one.</summary>
    public static void UpdateBonusLevelRotationIndex(string id)
    {
        List<string> rotation = [.. RemoteConfigWrapper.BonusLevelsRotation];
        if (rotation.IndexOf(id) is >= 0 and var position)
            Var.BonusLevelRotationIndex = (position + 1) % rotation.Count;
    }
}
