/*
 * Shows a lost level's result and turns the player's answer into one event, on which its listeners
 * act. SetGameOverInfo picks a title and starts it; when the title has come in, ShowButtons wires
 * the buttons that suit the kind of level. The ways on share the settled state of the base screen:
 * the first handler to win TrySettle raises its event, and later clicks, videos or back keys do
 * nothing. Listeners must therefore be attached before the player can answer.
 */
using Vantors.Engine.Screens;
using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.Economy;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LiveEvents;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Ui.Currencies;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Ui.Results;

/// <summary>The game-over screen: why the level was lost, how far the player came, and the ways on.</summary>
public sealed class LoseScreen : BaseScreen
{
    /// <summary>
    /// In seconds, used twice in a row: the buttons come 0.3 after the title is in, and the skip
    /// button another 0.3 after them.
    /// </summary>
    private const float DelayBetweenElements = 0.3f;

    private GameOverInfo _gameOverInfo;

    /// <summary>The energy for another try at a live event's level is paid. The screen leaves for that level by itself.</summary>
    public event Action? EventRestartButtonClicked;

    public event Action? RestartButtonClicked;
    public event Action? SkipButtonVideoSuccess;

    /// <summary>The player leaves a live event's level for the main list.</summary>
    public event Action? ToTheCityButtonClicked;

    /// <summary>The player gives the boss event's fight up for now.</summary>
    public event Action? BossReturnButtonClicked;

    /// <summary>
    /// Numbered from 1, so a default GameOverInfo, whose type is 0, matches none of these.
    /// </summary>
    public enum GameOverLevelType
    {
        Simple = 1,
        Event = 2,
        Boss = 3,
    }

    public required BaseLoseScreenHeader NormalState { get; init; }
    public required BaseLoseScreenHeader HostageState { get; init; }
    public required BaseLoseScreenHeader TimeoutState { get; init; }
    public required BaseLoseScreenHeader BossState { get; init; }
    public required Button RestartButton { get; init; }
    public required Label RestartText { get; init; }

    /// <summary>Leads from the level of either kind of event back to the main list.</summary>
    public required Button ToTheCityButton { get; init; }

    public required SimpleRewardedButtonHandler SkipButton { get; init; }

    /// <summary>Lies on a plate, which a level without stages goes without.</summary>
    public required SceneObject ProgressParent { get; init; }

    public required Template ProgressPointTemplate { get; init; }
    public required SceneObject MoneyParent { get; init; }
    public required SceneObject EnergyParent { get; init; }

    /// <summary>
    /// The count must exceed the configured number: with 2 configured, the third loss in a row is
    /// the first to offer a skip. Live event levels do not get this far, since ShowButtons returns
    /// before asking.
    /// </summary>
    private static bool IsSkipOffered => Var.GetGameoversInARowCount() > RemoteConfigWrapper.GamoversBeforeSkipButton
        && Var.CurrentLevel != 1 && !BossEventConfigWrapper.IsEventActive;

    private bool IsLiveEventLevel => _gameOverInfo.LevelType == GameOverLevelType.Event;

    public override UIScreens GetScreenType() => UIScreens.GameOverScreen;

    public override Task Show()
    {
        var shown = base.Show();
        // Runs without waiting for the task above, so the header is set up while the screen is
        // still coming in. A missing component is passed over.
        GetUIComponent(UIComponents.Money)?.Get<ConsumeHeader_Money>()?.Init();
        return shown;
    }

    /// <summary>
    /// Meant to be called once per screen, as each call attaches another handler to the title.
    /// </summary>
    public void SetGameOverInfo(GameOverInfo info)
    {
        // A running event play overrides the type the caller gave. Code below must read the type
        // from the field, not from info.
        _gameOverInfo = Var.IsEventPlayActive ? info with { LevelType = GameOverLevelType.Event } : info;
        if (IsLiveEventLevel)
            AddUIComponent(UIComponents.Energy, EnergyParent);
        var header = ChooseHeader(info.Reason);
        // Attached before Init, which starts the wait for the animation and could otherwise report
        // its end to nobody.
        header.HeaderInFinished += () => this.After(DelayBetweenElements, ShowButtons);
        header.Init(_gameOverInfo.LevelType);
        AudioManager.Play(Sounds.GameOver);

        // Hides the whole plate, not just the points, when the level has no stages.
        ProgressParent.Parent!.SetActive(info.ProgressPoints > 0);
        var progress = new LevelProgress(ProgressParent, ProgressPointTemplate);
        progress.Setup(info.ProgressPoints);
        progress.SetProgressNoAnimations(info.Progress);
    }

    public override void Close()
    {
        // Settles before closing, so a click or a video that ends late cannot raise an event for a
        // closed screen. The result does not matter: the screen may have been answered already.
        TrySettle();
        base.Close();
    }

    protected override bool ShouldHideOrvaneBanner() => true;

    protected override Dictionary<UIComponents, SceneObject> GetUsedComponentsDictionary() => new() { [UIComponents.Money] = MoneyParent };

    // The key never spends energy.
    protected override void OnBack()
    {
        // On a live event's level the key does nothing at all; elsewhere it acts as the restart
        // button.
        if (!IsLiveEventLevel)
            OnRestartButtonClicked();
    }

    /// <summary>
    /// The order of the arms matters. The level type is tested first, so a boss level lost to the
    /// clock shows the boss title, not the timeout one.
    /// </summary>
    private BaseLoseScreenHeader ChooseHeader(GameOverReason reason) => reason switch
    {
        _ when LevelConfigWrapper.Instance.GetLevelType(Var.CurrentLevel, isPrev: true)
            is LevelType.BossMode or LevelType.DestroyBossMode => BossState,
        GameOverReason.TimeOut => TimeoutState,
        GameOverReason.HostageDown => HostageState,
        GameOverReason.Boss => BossState,
        _ => NormalState,
    };

    private void ShowButtons()
    {
        RestartButton.Object.SetActive(true);
        ToTheCityButton.Object.SetActive(IsLiveEventLevel || BossEventConfigWrapper.IsEventActive);
        // One button serves two exits. If the level belongs to a live event, that exit wins even
        // while the boss event is active.
        ToTheCityButton.Clicked += IsLiveEventLevel ? OnToTheCityButton : OnBossReturnButton;
        if (IsLiveEventLevel)
        {
            OfferEventRestart();
            return;
        }

        RestartButton.Clicked += OnRestartButtonClicked;
        if (!IsSkipOffered)
            return;

        SkipButton.Init(OrvaneApp.AD_VIDEO_SKIPLEVEL);
        SkipButton.VideoWatched += OnSkipButtonVideoWatched;
        // The slot is logged at once, though the button appears 0.3 seconds later.
        this.After(DelayBetweenElements, () => SkipButton.Object.SetActive(true));
        LogAnalytics.SlotOnScreen(OrvaneApp.AD_VIDEO_SKIPLEVEL);
    }

    private void OfferEventRestart()
    {
        // Appends to the text already there, so a second call would show the cost twice. A cost of
        // 5 adds the icon followed by 5.
        RestartText.Text += $" <sprite index=1>{RemoteConfigWrapper.EventLevelEnergyCost}";
        RestartButton.Clicked += OnEventRestartButtonClicked;
    }

    private void OnRestartButtonClicked()
    {
        // Listeners are checked before settling: with none attached, the screen would be settled
        // with nothing to lead on from it, and the other buttons would be dead.
        if (RestartButtonClicked is not null && TryRestart())
            RestartButtonClicked?.Invoke();
    }

    private void OnEventRestartButtonClicked()
    {
        // Energy is checked before settling, so a player without enough can still answer this
        // screen after the notice. Once settled, the notice is not shown either, and TryRestart
        // refuses.
        if (!IsSettled && !EventPlay.CanAffordLevel)
        {
            ScreenManager.Instance.Show(UIScreens.EventNoEnergy).Forget(this);
        }
        else if (TryRestart())
        {
            // Reached only by the call that settled the screen, so a double click starts the level
            // once.
            EventPlay.StartLevel(EnergyAgent.EnergyChangeSource.RestartLevel);
            EventRestartButtonClicked?.Invoke();
        }
    }

    /// <summary>The screen stays up while the next scene is being loaded, and must not ask for another.</summary>
    private bool TryRestart()
    {
        // Comes before the log and the interstitial, so a repeated click causes neither again.
        if (!TrySettle())
            return false;

        LogAnalytics.LogRestart(_gameOverInfo.Reason);
        OrvaneWrapper.ShowInterstitial(OrvaneApp.AD_INTERSTITIAL_LEVEL_FAILED);
        return true;
    }

    private void OnSkipButtonVideoWatched(bool success)
    {
        // A video that was not completed leaves the screen unsettled, and the other ways on stay
        // open.
        if (success && TrySettle())
            SkipButtonVideoSuccess?.Invoke();
    }

    private void OnToTheCityButton()
    {
        if (TrySettle())
            ToTheCityButtonClicked?.Invoke();
    }

    private void OnBossReturnButton()
    {
        if (TrySettle())
            BossReturnButtonClicked?.Invoke();
    }

    /// <summary>How many of the level's stage points were done, and what ended it.</summary>
    public readonly record struct GameOverInfo(
        int Progress, int ProgressPoints, GameOverReason Reason, GameOverLevelType LevelType = GameOverLevelType.Simple);
}
