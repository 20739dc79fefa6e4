using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;

namespace Vantors.Game.Startup;

/// <summary>In a main list of another length the saved level number means another level, which has to start from its beginning.</summary>
internal static class MainListChange
{
    public static void Settle()
    {
        var length = Data.Configs.BossEventConfig.Levels.Count;
        if (Var.MainListLength == length)
            return;

        Var.MainListLength = length;
        Var.IsRestarted = false;
        Var.IsRevived = false;
        Var.ResetStartFromChunk();
        BonusLevelsConfigWrapper.ClearBonusSettings();
    }
}
