/*
 * Checks how a device gets its performance tier, first from its system name and then from the
 * frame rate measured in a game.
 */
using Vantors.Game.Startup;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Startup;

public sealed class RuntimePerformanceTests : GameTest
{
    /// <summary>
    /// Android counts as recent at API 28 but not at 27, and a name without an API level is taken
    /// as old. Old phones start at tier 0 and 30 fps, locked and with no measured games to come.
    /// </summary>
    [Theory]
    [InlineData("Android OS 9 / API-28", true)]
    [InlineData("Android OS 8.1 / API-27", false)]
    [InlineData("Android", false)]
    [InlineData("iOS 13.4", true)]
    [InlineData("iOS 9.3", false)]
    public void An_old_phone_is_locked_to_the_low_tier(string system, bool isRecent)
    {
        if (system.StartsWith("iOS"))
            RuntimePerformance.SaveIosConfig(system);
        else
            RuntimePerformance.SaveAndroidConfig(system);

        Assert.Equal(
            isRecent ? (1, 60, 5, false) : (0, 30, 0, true),
            (Var.PerformanceConfig, Var.TargetFps, Var.PerformanceCheckCounter, Var.PerformanceLockLow));
    }

    /// <summary>
    /// The same rate can mean different things: 43 fps keeps tier 1 and lowers its target to 45,
    /// but takes an unset tier of -1 to 2 with 60.
    /// </summary>
    [Theory]
    [InlineData(1, 33, 0, 30, 0)]
    [InlineData(1, 43, 1, 45, 4)]
    [InlineData(0, 48, 0, 60, 4)]
    [InlineData(0, 52, 1, 60, 4)]
    [InlineData(-1, 43, 2, 60, 4)]
    public void A_measured_game_settles_the_tier(int tier, int rate, int newTier, int targetFps, int gamesLeft)
    {
        Var.PerformanceConfig = tier;
        Settings.performance_check_version = 1;
        RuntimePerformance.InitGlobalSettings();
        // Set after InitGlobalSettings so that it is not overwritten there. Of these rows only the
        // rise from 0 to 1 switches it off.
        GlobalSettings.PerformanceHalfPieces = true;

        RuntimePerformance.StartGame();
        // 4 * rate frames of 1 / rate seconds make 4 s of play in each row; at 33 fps that is 132
        // frames.
        for (var frame = 0; frame < 4 * rate; frame++)
        {
            CurrentRun.Step(1f / rate);
            RuntimePerformance.UpdateGame();
        }

        RuntimePerformance.EndGame();

        Assert.Equal(
            (newTier, targetFps, gamesLeft),
            (Var.PerformanceConfig, GlobalSettings.PerformanceTargetFps, Var.PerformanceCheckCounter));
        Assert.Equal(newTier == 0, GlobalSettings.PerformanceLowEffects);

        // Only another tier undoes what was switched by hand.
        Assert.Equal((tier, newTier) is not (0, 1), GlobalSettings.PerformanceHalfPieces);
    }
}
