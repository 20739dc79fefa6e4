using Vantors.Engine.Storage;
using Vantors.Game.Config;
using Vantors.Game.Economy.Boosters;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LiveEvents;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.LevelFlow.Endings;

/// <summary>Books a won level and leads, by way of the win screen, at most one advertisement and the rate screen, to the next.</summary>
/// <param name="saveForMode">Saves what a win changes in the level's mode alone, such as its difficulty.</param>
public sealed class CommonWinLogic(CommonWinLogic.WinResultData winResultData, Action saveForMode)
{
    private BonusLevel? _bonusLevel;

    private static ScreenManager Screens => ScreenManager.Instance;

    /// <summary>Moves the progression past the current level and its bonus level, whether it was won or skipped.</summary>
    public static void AdvanceLevel()
    {
        Var.CurrentLevel++;
        BonusLevelsConfigWrapper.UpdateBonusLevelRotationIndex(Var.CurrentBonusLevel);
        Var.CurrentBonusLevel = "";
    }

    /// <param name="showsScreen">False for a player who is leaving.</param>
    public void OnGameWin(bool showsScreen)
    {
        AudioManager.LowerForResult();
        Data.SceneLinks.Player.Deactivate();

        if (Var.IsEventPlayActive)
            EventPlay.ReportWin();
        Save();
        if (!EventPlay.IsEventLevel)
            BonusLevelsConfigWrapper.ClearBonusSettings();
        SavedValues.Flush();

        if (showsScreen)
            GoOn();
        LevelServices.BoosterManager.RemoveBooster(BoosterType.Weapon);
    }

    /// <summary>Moves the saved game past the won level, with all that the win has yet to pay. Nothing else may change here.</summary>
    public void Save()
    {
        Var.IsRestarted = false;
        Var.SetGameoversInARowCount(0);
        saveForMode();
        _bonusLevel = BonusLevelsConfigWrapper.AcceptedBonusLevel;
        BookWin();
        WinDues.Owe(winResultData, _bonusLevel);
        Var.ResetCoverCheckpoint();
    }

    private static void BookWin()
    {
        if (Var.IsEventPlayActive)
            EventPlay.BookWin();

        if (EventPlay.IsEventLevel)
            Var.TotalEventLevelsWon++;
        else
            AdvanceLevel();
    }

    private static void AfterInterstitial(bool isDue, Action next)
    {
        if (isDue)
            OrvaneWrapper.ShowInterstitial(OrvaneApp.AD_INTERSTITIAL_LEVEL_COMPLETED, next);
        else
            next();
    }

    private static void TryShowInterstitialAfterWinscreen(bool mayShowInterstitial) =>
        AfterInterstitial(mayShowInterstitial && !RemoteConfigWrapper.InterstitialBeforeWinscreen, LevelSceneLoader.LoadCurrentLevel);

    private static void OnLevelCompletedNextButton(BaseScreen _)
    {
        if (Var.CurrentLevel - 1 == RemoteConfigWrapper.RateUsAfterLevel && Orvane.HasWebPages)
            AskForRating().Forget();
        else
            TryShowInterstitialAfterWinscreen(mayShowInterstitial: true);
    }

    /// <summary>A win that has opened the boss event's fight, or brings its last chance, leads to the main menu, which says so.</summary>
    private static void OnEventLevelCompleteNextButton(BaseScreen _)
    {
        if (LevelServices.BossEventConfigWrapper.HasNews)
            LevelSceneLoader.LoadCurrentLevel();
        else
            AfterInterstitial(!RemoteConfigWrapper.InterstitialBeforeWinscreen, EventPlay.GoToLobby);
    }

    private static async Task AskForRating()
    {
        if (GlobalSettings.ShowBanners)
            OrvaneWrapper.ShowBanner();
        var screen = await Screens.Show(UIScreens.StoreRateGameScreen);
        screen.onClose += _ => TryShowInterstitialAfterWinscreen(RemoteConfigWrapper.InterstitialAfterRateUs);
    }

    private static void DisableLevelbar()
    {
        Screens.TryGetScreen(UIScreens.LevelBar)?.Object.SetActive(false);
        Screens.Hide(UIScreens.CoverModeKillCounter);
    }

    private void GoOn()
    {
        if (GlobalSettings.HudEnabled || EventPlay.IsEventLevel)
            ShowWinScreen();
        else
            LevelSceneLoader.LoadCurrentLevel();
    }

    private void ShowWinScreen()
    {
        DisableLevelbar();
        AfterInterstitial(RemoteConfigWrapper.InterstitialBeforeWinscreen, () => CommonWinScenario().Forget());
    }

    private async Task CommonWinScenario()
    {
        var (won, isEvent) = (Var.CurrentLevel - 1, Var.IsEventPlayActive);
        var screen = await Screens.Show<WinScreen>(UIScreens.LevelCompleteScreen);
        if (SceneChange.IsUnderWay)
            return;

        screen.Init(won, LevelConfigWrapper.Instance.GetLevelType(won, isPrev: isEvent), winResultData, _bonusLevel, isEvent);
        screen.onClose += isEvent ? OnEventLevelCompleteNextButton : OnLevelCompletedNextButton;
    }

    /// <summary>Whom a won level held. Its reward is worked out from this.</summary>
    public readonly record struct WinResultData(
        int SimpleEnemiesCount = 0,
        int ArmoredEnemiesCount = 0,
        int BossCount = 0,
        int HostagesCount = 0,
        int DestroyBossCount = 0,
        int CoverModeBigEnemiesCount = 0,
        int CoverModeStrongEnemiesCount = 0)
    {
        public int EnemiesCount => SimpleEnemiesCount + ArmoredEnemiesCount + BossCount + DestroyBossCount
            + CoverModeBigEnemiesCount + CoverModeStrongEnemiesCount;
    }
}
