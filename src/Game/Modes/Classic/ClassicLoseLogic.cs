/*
 * Takes a classic level from its loss to the next load. OnGameLose books the loss at once and then
 * waits for KillCameraFinished, whose handler passes through the pause check to GoOn. GoOn either
 * reloads straight away or opens the lose screen, whose buttons lead to the static handlers here.
 * Those change shared state in Var or GlobalSettings first and call LoadCurrentLevel last.
 */
using Vantors.Game.Economy.Boosters;
using Vantors.Game.LevelFlow;
using Vantors.Game.LevelFlow.Endings;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Modes.Classic;

/// <summary>Books the loss of a classic level, opens the game-over screen when the kill camera has ended, and takes its ways out.</summary>
public sealed class ClassicLoseLogic
{
    public void OnGameLose()
    {
        LossCount.Add();
        AudioManager.LowerForResult();
        // Must be registered before this method returns: when a hostage goes down, GameController
        // raises GameLose and dispatches KillCameraFinished right after it in the same call.
        EventBus.AddListener<KillCameraFinished>(OnKillCameraEnded, Scene.Alive);

        DifficultyController.CountLoss();
    }

    internal static void DidSelectGameOverRestartButton()
    {
        GlobalSettings.StartImmediately = true;
        LevelSceneLoader.LoadCurrentLevel();
    }

    internal static void OnReviveVideoSuccess(BoosterType? booster)
    {
        // Without a booster the player is still revived; only the gift is left out.
        if (booster is { } type)
            LevelServices.BoosterManager.AddBooster(type, isRemove: false);
        Var.IsRevived = true;
        LevelSceneLoader.LoadCurrentLevel();
    }

    private static void OnSkipLevel()
    {
        Var.IsRestarted = false;
        Var.ResetStartFromChunk();
        Var.SetGameoversInARowCount(0);
        CommonWinLogic.AdvanceLevel();
        LevelSceneLoader.LoadCurrentLevel();
    }

    private static void GoOn(GameOverReason reason)
    {
        LevelServices.TimeController.Clear();
        if (GlobalSettings.HudEnabled || Var.IsEventPlayActive)
            ShowGameOverScreen(reason).Forget();
        else
            LevelSceneLoader.LoadCurrentLevel();
    }

    private static async Task ShowGameOverScreen(GameOverReason reason)
    {
        var screens = ScreenManager.Instance;
        var screen = await screens.Show<LoseScreen>(UIScreens.GameOverScreen);
        // Read before the level bar is hidden below; if there is no bar, both progress values fall
        // back to 0.
        var floors = screens.TryGetScreen<LevelBar>()?.Floors;
        screen.SetGameOverInfo(new LoseScreen.GameOverInfo(floors?.Progress ?? 0, floors?.ProgressPoints ?? 0, reason));
        screen.RestartButtonClicked += DidSelectGameOverRestartButton;
        screen.SkipButtonVideoSuccess += OnSkipLevel;
        screen.ToTheCityButtonClicked += LevelSceneLoader.LoadCurrentLevel;
        screens.Hide(UIScreens.LevelBar);
    }

    private void OnKillCameraEnded(KillCameraFinished finished)
    {
        // Listens for one event only, so that a further KillCameraFinished cannot open a second
        // screen.
        EventBus.RemoveListener<KillCameraFinished>(OnKillCameraEnded);
        PauseLogic.WhenResumed(() => GoOn(finished.Reason));
    }
}
