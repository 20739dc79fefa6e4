/*
 * Counts wins and losses into streaks and shifts the stored difficulty after each result. CountWin
 * and CountLoss update the streaks in Var first, because ChangeGameDifficulty may look its step up
 * by streak length. Event play keeps streaks of its own and leaves the difficulty alone.
 */
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LevelFlow;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Classic;

/// <summary>The adaptive difficulty: a win makes the helicopter faster, a loss slower.</summary>
public static class DifficultyController
{
    public static void CountWin()
    {
        if (Var.IsEventPlayActive)
        {
            Var.EventWinStreak++;
            Var.EventLoseStreak = 0;
            return;
        }

        Var.WinStreak++;
        Var.LoseStreak = 0;
        // Only a win clears this streak; CountLoss leaves it standing.
        Var.ShieldLoseStreak = 0;
        ChangeGameDifficulty(Var.CurrentLevel, isWin: true, isShield: false);
    }

    public static void CountLoss()
    {
        if (Var.IsEventPlayActive)
        {
            Var.EventLoseStreak++;
            Var.EventWinStreak = 0;
            return;
        }

        Var.LoseStreak++;
        Var.WinStreak = 0;
        ChangeGameDifficulty(Var.CurrentLevel, isWin: false, isShield: false);
    }

    /// <summary>The caller has already counted this result into the streaks.</summary>
    public static void ChangeGameDifficulty(int level, bool isWin, bool isShield)
    {
        if (Var.IsEventPlayActive)
            return;

        // Below the start level the streak just counted is wiped again, so adaptation later begins
        // from zero. The debug flag lets one result past this check and is then cleared.
        if (!GlobalSettings.DifficultyChangedFromDebug && level < RemoteConfigWrapper.AdaptiveDifficultyStartLevel)
        {
            Var.WinStreak = 0;
            Var.LoseStreak = 0;
            return;
        }

        GlobalSettings.DifficultyChangedFromDebug = false;
        var step = RemoteConfigWrapper.UseDefaultDifficultySystem ? StepByStreak(isWin, isShield) : StepByLoseRate(level, isWin);
        // The lower bound is applied last, so it wins if the two configured bounds ever cross.
        Var.GameDifficultyValue =
            MathF.Max(RemoteConfigWrapper.DifficultyMin, MathF.Min(RemoteConfigWrapper.DifficultyMax, Var.GameDifficultyValue + step));
    }

    private static float StepByStreak(bool isWin, bool isShield) =>
        RemoteConfigWrapper.GetDifficultyStep(isWin, isShield, isWin ? Var.WinStreak : isShield ? Var.ShieldLoseStreak : Var.LoseStreak);

    /// <summary>The more a result surprises, the further it moves the difficulty.</summary>
    private static float StepByLoseRate(int level, bool isWin)
    {
        // At a lose rate of 0.2, a win moves the value by 0.2 times the win multiplier, while a
        // loss moves it by -0.8 times the lose multiplier.
        var loseRate = DifficultyConfig.GetLoseRate(level, Player.GetCurrentGunSkinInfo().GunType, Var.GameDifficultyValue);
        return isWin
            ? loseRate * RemoteConfigWrapper.DifficultyStepWinMultiplier
            : (loseRate - 1) * RemoteConfigWrapper.DifficultyStepLoseMultiplier;
    }
}
