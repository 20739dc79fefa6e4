/*
 * Takes the game's win or loss, lets only the first count, and leads it through the mode's
 * animation to the result screen. Bind connects the game's events to OnGameWin and OnGameLose; the
 * subclass's animations then lead to StartWinActivity or OnLooseAnimationFinished. HurryWin and
 * ExitLevel cut that path short. Two flags guard it: one for the result itself, and one for the
 * booking of a win, which comes later and can be asked for twice.
 */
using Vantors.Game.Analytics;
using Vantors.Game.Economy.Boosters;
using Vantors.Game.LevelFlow;
using Vantors.Game.LevelFlow.Endings;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Endings;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Modes;

/// <summary>
/// The root of a cover, boss or destroy-boss scene. It books the level's one result around the mode's cut-scenes, and takes the ways
/// out of a lost level.
/// </summary>
public abstract class LevelControllerBase<TGame> : LevelSceneController<TGame> where TGame : ModeGameController
{
    /// <summary>
    /// Set by the first win or loss, and also by leaving the level.
    /// </summary>
    private bool _gameFinished;
    /// <summary>
    /// Separate from the result, because a win is decided before its animation and booked only
    /// after it.
    /// </summary>
    private bool _winActivityStarted;

    protected static LevelBar? LevelBar => ScreenManager.Instance.TryGetScreen<LevelBar>();

    public sealed override void OnGameWin()
    {
        if (!TryFinish())
            return;

        // A win ends the play at once, while a loss keeps it until OnLooseAnimationFinished.
        DeInitGameController();
        EventBus.Dispatch(new LevelWinEvent());
        LevelBar?.SetProgress(SavedRun.Checkpoint + 1);
        LevelBar?.ShowPause(false);
        Data.SceneLinks.WeaponHolder.SetDefaultPosition();
        StartWinAnimations();
        ReportWin();
    }

    public sealed override void OnGameLose()
    {
        if (!TryFinish())
            return;

        LossCount.Add();
        LevelBar?.ShowPause(false);
        StartLoseAnimations();
    }

    /// <summary>Leads to <see cref="StartWinActivity"/>.</summary>
    protected abstract void StartWinAnimations();

    /// <summary>Leads to <see cref="OnLooseAnimationFinished"/>.</summary>
    protected abstract void StartLoseAnimations();

    protected virtual void ReportWin() => LogAnalytics.LevelComplete();

    /// <summary>What a win does to the difficulty.</summary>
    protected abstract void SetupGameDifficulty();

    /// <summary>Books the win and opens its screen. The cut-scene's end and the touch that skips it may both call.</summary>
    protected void StartWinActivity()
    {
        // Without this check, a skip at the end of the cut-scene would book the win twice.
        if (_winActivityStarted)
            return;

        // Set before the booking, so that a call made during it is turned away too.
        _winActivityStarted = true;
        BookWin();
        Data.SceneLinks.Player.Object.Get<ShootOnWinAnimation>()?.Destroy();
    }

    protected async Task<LoseScreen> OnLooseAnimationFinished(LoseScreen.GameOverInfo info)
    {
        // The screen must not open over a pause. The wait is tied to Alive, so it does not outlast
        // the scene.
        await Wait.Until(() => !PauseLogic.IsGamePaused, Alive);
        DeInitGameController();
        AudioManager.LowerForResult();
        var screens = ScreenManager.Instance;
        // Awaited, as the info and the handlers below need the finished screen.
        var screen = await screens.Show<LoseScreen>(UIScreens.GameOverScreen);
        screen.SetGameOverInfo(info);
        screen.RestartButtonClicked += OnLoseRestartButtonClicked;
        screen.SkipButtonVideoSuccess += OnLoseSkipButtonVideoSuccess;
        // This way out only loads the level again, while BossReturnButtonClicked also reports a
        // failure and leaves the boss event.
        screen.ToTheCityButtonClicked += LevelSceneLoader.LoadCurrentLevel;
        screen.BossReturnButtonClicked += ExitLevel;
        screens.Hide(UIScreens.LevelBar);
        screens.Hide(UIScreens.CoverModeKillCounter);
        return screen;
    }

    protected override void Bind(TGame game)
    {
        game.GameWin += OnGameWin;
        game.GameLose += OnGameLose;
    }

    protected override void HurryWin()
    {
        // If no result is in yet, the win is closed and reported here, without animations. If a
        // win is already playing, OnGameWin has done both.
        if (TryFinish())
        {
            DeInitGameController();
            ReportWin();
        }

        // Called in either case; its own flag keeps a win that is already booked from being booked
        // again.
        StartWinActivity();
    }

    protected sealed override void SaveWinForMode()
    {
        // Raised first, so SetupGameDifficulty already sees the new number.
        Var.CurrentCoverLevel++;
        SetupGameDifficulty();
    }

    protected override void ExitLevel()
    {
        // Set directly, so that a win or loss that arrives while the level is being left is
        // ignored.
        _gameFinished = true;
        AimScreens.Hide();
        DeInitGameController();
        Orvane.trackLevelFailed(Var.CurrentLevel, 0);
        // Has to come before the load, so that the level is loaded with the event already left.
        LevelServices.BossEventConfigWrapper.Exit();
        LevelSceneLoader.LoadCurrentLevel();
    }

    /// <summary>
    /// The setting is global and outlives the scene, which is why OnDestroy takes it back.
    /// </summary>
    protected override void OnCreate() => GlobalSettings.GlassEnabledAlways = true;

    protected override void OnDestroy()
    {
        GlobalSettings.GlassEnabledAlways = false;
        base.OnDestroy();
    }

    /// <summary>The next start leaves the menu out, and begins at the saved checkpoint.</summary>
    private static void OnLoseRestartButtonClicked()
    {
        Var.IsRevived = true;
        LevelSceneLoader.LoadCurrentLevel();
    }

    private static void OnLoseSkipButtonVideoSuccess()
    {
        // The checkpoint belongs to the level being skipped, and would otherwise carry over to the
        // next one.
        Var.ResetCoverCheckpoint();
        Var.IsRestarted = false;
        Var.SetGameoversInARowCount(0);
        // Moves on to the next level before the load below, which would otherwise bring back the
        // lost one.
        CommonWinLogic.AdvanceLevel();
        LevelServices.BoosterManager.RemoveBooster(BoosterType.Weapon);
        LevelSceneLoader.LoadCurrentLevel();
    }

    /// <summary>True only for the level's first result.</summary>
    private bool TryFinish()
    {
        // Read before the flag is set: the first call gives true, and later ones give false.
        var isFirst = !_gameFinished;
        _gameFinished = true;
        return isFirst;
    }
}
