using Vantors.Engine.Storage;
using Vantors.Game.LiveEvents;
using Vantors.Game.State;

namespace Vantors.Game.LevelContent.Tables;

/// <summary>The player's saved place on the difficulty scale of cover levels.</summary>
public static class CoverDifficultyData
{
    public static int CurrentDifficulty
    {
        get
        {
            if (Data.LevelState.Mode == GameMode.DestroyBossMode)
                return Min;

            return Var.IsEventPlayActive
                ? (int)Clamp(EventUtils.GetCurrentCoverDifficulty())
                : SavedValues.GetInt(nameof(CurrentDifficulty), Min);
        }
        set
        {
            if (Var.CurrentLevel < CoverDifficultyConfig.StartFromLevel)
                return;

            var difficulty = (int)Clamp(value);
            SavedValues.SetInt(nameof(CurrentDifficulty), difficulty);
            if (UnlocksStrongEnemies(difficulty))
                StrongEnemiesUnlocked = true;
        }
    }

    public static bool StrongEnemiesUnlocked
    {
        get => Var.IsEventPlayActive || UnlocksStrongEnemies(CurrentDifficulty) || SavedValues.GetInt(nameof(StrongEnemiesUnlocked)) == 1;
        set => SavedValues.SetInt(nameof(StrongEnemiesUnlocked), value ? 1 : 0);
    }

    public static bool PreventDifficultyChange
    {
        get => Data.Preferences.DebugPreventDifficultyChange;
        set => Data.Preferences.DebugPreventDifficultyChange = value;
    }

    /// <summary>0 at the lowest difficulty, 1 at the highest.</summary>
    public static float DifficultyPercent => Max == Min ? 0 : (float)(CurrentDifficulty - Min) / (Max - Min);

    private static int Min => CoverDifficultyConfig.MinDifficulty;

    private static int Max => CoverDifficultyConfig.MaxDifficulty;

    private static float Clamp(float difficulty) => Math.Max(Min, Math.Min(difficulty, Max));

    private static bool UnlocksStrongEnemies(int difficulty) => Var.CurrentLevel >= CoverDifficultyConfig.StrongEnemiesStartLevel
        && difficulty >= CoverDifficultyConfig.StrongEnemiesStartDifficulty;
}
