/*
 * Builds the lines that change crowd size, timing, camera and difficulty. Number fields check
 * their limits in DebugOption's Entry helpers and write straight to the setting. Classic
 * difficulty is either picked from four levels or moved by simulated wins and losses, which pass
 * through Simulation and the DifficultyController. Cover difficulty is a separate value that its
 * own field and buttons change directly.
 */
using Vantors.Engine.Screens.Fields;
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Modes.Classic;
using Vantors.Game.Services;
using Vantors.Game.State;
using static Vantors.Game.State.GlobalSettings;

namespace Vantors.Game.Debugging.Options;

/// <summary>The options that change the numbers by which a level is played.</summary>
internal static class Tuning
{
    /// <summary>
    /// The "normal" entry of DifficultyValues, the only one that does not come from the remote
    /// config.
    /// </summary>
    private const float NormalDifficulty = 40;

    public static Entry Crowd => Entry.Whole("Crowd size:", CrowdSize, 0, 5000, size => CrowdSize = size);

    public static Entry BulletTrace =>
        Entry.Whole("BulletReversTraceCount", CoverModeBulletReversTraceCount, 0, 100, count => CoverModeBulletReversTraceCount = count);

    /// <summary>
    /// The interval is read through a function on each apply, so typing the value already in force
    /// changes nothing.
    /// </summary>
    public static Entry PathInterval =>
        Entry.Decimal("Path update interval (sec):", () => CoverPathfindingUpdateInterval, 0, 60, s => CoverPathfindingUpdateInterval = s)
            with
        { Reloads = true };

    public static Entry CameraSpring =>
        Entry.Decimal("Camera Spring", () => CoverCameraSpring, 0.01f, 100, spring => CoverCameraSpring = spring) with { Reloads = true };

    /// <summary>
    /// Allows steps from 0.002 to 0.1 seconds, which is 500 down to 10 steps a second. A text equal
    /// to the step in force is refused, so SetStep does not run and the override flag stays as it
    /// was.
    /// </summary>
    public static Entry FixedStep =>
        Entry.Decimal("Fixed delta time:", StepInForce, 0.002f, 0.1f, SetStep) with { Reloads = true };

    /// <summary>
    /// The items, the numbers behind GetGameDifficulty and DifficultyValues must keep the same
    /// order, as one index serves all three.
    /// </summary>
    public static Choice Difficulty => new(
        "Difficulty",
        ["default", "easy", "normal", "hard"],
        (int)GetGameDifficulty(),
        (index, _) =>
        {
            // Index 2, "normal", sets 40. Both streaks restart below, so that earlier results do
            // not count on top of the picked level.
            Var.GameDifficultyValue = DifficultyValues[index];
            Var.LoseStreak = 0;
            Var.WinStreak = 0;
        });

    /// <summary>
    /// A win ends the shield lose streak too, whereas a simulated loss leaves it alone.
    /// </summary>
    public static Command DifficultySimulateWin => Simulation("Simulate Win", () =>
    {
        Var.WinStreak++;
        Var.LoseStreak = 0;
        Var.ShieldLoseStreak = 0;
        // Comes after the streaks are counted, so the controller sees them with this result
        // included.
        DifficultyController.ChangeGameDifficulty(Var.CurrentLevel, isWin: true, isShield: false);
    });

    public static Command DifficultySimulateLose => Simulation("Simulate Lose", () =>
    {
        Var.WinStreak = 0;
        Var.LoseStreak++;
        DifficultyController.ChangeGameDifficulty(Var.CurrentLevel, isWin: false, isShield: false);
    });

    /// <summary>
    /// Shows the current value when the page is made; the text is checked by TrySetCoverDifficulty.
    /// </summary>
    public static Entry CoverDifficulty =>
        new("Difficulty", ContentType.DecimalNumber, $"{CoverDifficultyData.CurrentDifficulty}", TrySetCoverDifficulty) { Reloads = true };

    public static Switch FreezeCoverDifficulty =>
        new("Disable win and lose change", CoverDifficultyData.PreventDifficultyChange,
            on => CoverDifficultyData.PreventDifficultyChange = on)
        {
            Keep = new(Data.Preferences.DebugSavePreventDifficultyChange, on => Data.Preferences.DebugSavePreventDifficultyChange = on),
        };

    /// <summary>
    /// Adds the win step at once and, unlike the classic simulation, does not depend on a started
    /// level.
    /// </summary>
    public static Command SimulateCoverWin =>
        new("Simulate Win Cover", () => CoverDifficultyData.CurrentDifficulty += CoverDifficultyConfig.WinStep);

    public static Command SimulateCoverLose =>
        new("Simulate Lose Cover", () => CoverDifficultyData.CurrentDifficulty -= CoverDifficultyConfig.LoseStep);

    /// <summary>
    /// Built again on each read, so it follows the present remote config values.
    /// </summary>
    private static float[] DifficultyValues =>
    [
        RemoteConfigWrapper.MovementSpeedDefault, RemoteConfigWrapper.EasyModeThreshold, NormalDifficulty,
        RemoteConfigWrapper.HardModeThreshold,
    ];

    // The engine's own step shrinks with the time scale, and an open menu stops time.
    private static float StepInForce() => Debug.FixedDeltaTimeChanged ? Debug.FixedDeltaTime : LevelServices.TimeController.UsualFixedStep;

    private static void SetStep(float seconds)
    {
        Debug.FixedDeltaTime = seconds;
        // From here on StepInForce answers with the debug value and no longer with the time
        // controller's usual step.
        Debug.FixedDeltaTimeChanged = true;
    }

    private static Command Simulation(string label, Action count) => new(label, () =>
    {
        // Before the level has started a press does nothing, and neither the flag nor the streaks
        // change.
        if (!Data.LevelState.LevelStarted)
            return;

        // Set before counting, so the change is already marked as a debug one when the controller
        // runs.
        DifficultyChangedFromDebug = true;
        count();
    });

    private static bool TrySetCoverDifficulty(string text)
    {
        // Only a whole number that differs from the current one is applied; an empty text fails to
        // parse and is refused.
        if (!int.TryParse(text, out var difficulty) || difficulty == CoverDifficultyData.CurrentDifficulty)
            return false;

        CoverDifficultyData.CurrentDifficulty = difficulty;
        return true;
    }
}
