/*
 * Builds the line anew on each read of Text, which picks the chase or the fight form by the
 * level's mode. Both format with the invariant culture, so decimals have a point whatever the
 * device's language.
 */
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LevelFlow;
using Vantors.Game.State;
using static System.FormattableString;

namespace Vantors.Game.Debugging.Overlay;

/// <summary>The adaptive difficulty in one line.</summary>
internal static class DifficultyReadout
{
    public static string Text => Data.LevelState.Mode.IsChase ? OfChase() : OfFight();

    private static string OfChase()
    {
        // Turns a fraction into a percentage: 0.125 is shown as 12.5%.
        var strong = CoverDifficultyConfig.StrongEnemiesPercent * 100;
        return Invariant($"{CoverDifficultyData.CurrentDifficulty} {CoverDifficultyData.DifficultyPercent:0.###} {strong:0.#}%");
    }

    /// <summary>The class and the value, both streaks, what a win and a loss would change, and the deceleration.</summary>
    private static string OfFight()
    {
        var loseRate = DifficultyConfig.GetLoseRate(Var.CurrentLevel, Player.GetCurrentGunSkinInfo().GunType, Var.GameDifficultyValue);
        var (wins, losses) = Var.IsEventPlayActive ? (Var.EventWinStreak, Var.EventLoseStreak) : (Var.WinStreak, Var.LoseStreak);
        // The two steps pull against each other: with a lose rate of 0.25 and both multipliers at
        // 2, a win shows 0.50 and a loss 1.50.
        var up = loseRate * RemoteConfigWrapper.DifficultyStepWinMultiplier;
        var down = (1 - loseRate) * RemoteConfigWrapper.DifficultyStepLoseMultiplier;
        var (grade, deceleration) = (GlobalSettings.GetGameDifficulty(), GlobalSettings.GetCurrentDecelerationCoefficient());
        return Invariant($"{grade} {Var.ActiveDifficultyValue} {wins} {losses} {up:F2} {down:F2} {deceleration:F3}");
    }
}
