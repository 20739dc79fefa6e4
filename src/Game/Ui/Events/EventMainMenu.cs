using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.Economy;
using Vantors.Game.LiveEvents;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Publisher;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui.Currencies;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Hud;
using Vantors.Game.Ui.Menus;

namespace Vantors.Game.Ui.Events;

/// <summary>The lobby's menu: the event's time, and the way into its next level, which costs energy.</summary>
public sealed class EventMainMenu : BaseScreen
{
    /// <summary>How long the energy is seen to have arrived before the level's curtain falls.</summary>
    private const float ArrivalSeconds = 0.1f;

    public required Button BackButton { get; init; }
    public required Button PlayButton { get; init; }
    public required Animator PlayAnimator { get; init; }
    public required FlyingMoney EnergyFlight { get; init; }
    public required Label EnergyText { get; init; }
    public required ClockFace TimerText { get; init; }
    public required Label TimerDescriptionText { get; init; }
    public required Button InfoButton { get; init; }
    public required Button TimerButton { get; init; }
    public required LuremarkPrefab Luremark { get; init; }

    private static ScreenManager Screens => ScreenManager.Instance;

    private static int Price => RemoteConfigWrapper.EventLevelEnergyCost;

    public override UIScreens GetScreenType() => UIScreens.EventMain;

    public override async Task Show()
    {
        await base.Show();
        EnergyText.Text = $"{Price}";
        TimerDescriptionText.Text = Orvane.getLocalizedString(EventUtils.GetCurrentLooks().Title);
        BackButton.Clicked += GoToGameplayScene;
        InfoButton.Clicked += () => ShowInfoScreen().Forget(this);
        TimerButton.Clicked += () => ShowInfoScreen().Forget(this);
        PlayButton.Clicked += OnPlayClick;
        PlayAnimator.SetBool(ButtonParameters.IsPump, !Var.EventWaveStarted && EventUtils.IsFirstLevel());
    }

    public override void AfterShown()
    {
        EventBus.AddListener<EventWaitsToFinish>(OnEventWaitsToFinish, Alive);
        FinishWaitingEvent().Forget(this);
    }

    public override void Activate()
    {
        base.Activate();
        Luremark.Refresh();
        FinishWaitingEvent().Forget(this);
    }

    public override void Deactivate()
    {
        Luremark.Hide();
        base.Deactivate();
    }

    protected override void OnStart() => Luremark.Refresh();

    protected override void OnUpdate() => TimerText.Show(ClockFace.EventSecondsLeft);

    private static async Task ShowInfoScreen() =>
        await (await Screens.Show<EventPopup>(UIScreens.EventPopup)).Init(EventPopupState.InfoShow);

    private void OnPlayClick()
    {
        if (!EventPlay.CanAffordLevel)
            Screens.Show(UIScreens.EventNoEnergy).Forget(this);
        else if (TrySettle())
            FlyEnergy();
    }

    private void FlyEnergy()
    {
        EnergyFlight.FlySource = Screens.TryGetScreen<LevelBar>()?.EnergyTransform ?? PlayButton.Object;
        EnergyFlight.ElementAppearedAction = () => EnergyAgent.VisualEnergyCount--;
        EnergyFlight.AllElementsDestroyed = OnEnergyArrived;
        EnergyFlight.StartFly(Price);
        AudioManager.Play(Sounds.EnergyFlightAndCounter);
    }

    private void OnEnergyArrived()
    {
        // A flight also ends when its scene does, and then nothing is started or paid.
        EnergyFlight.AllElementsDestroyed = null;
        if (Exists)
            this.After(ArrivalSeconds, StartLevel);
    }

    private void StartLevel()
    {
        EnergyAgent.ResetVisualEnergyCount();
        EventPlay.StartLevel(EnergyAgent.EnergyChangeSource.LevelStart, EventUtils.GetCurrentEventType());
    }

    private void GoToGameplayScene()
    {
        if (TrySettle())
            LevelSceneLoader.LoadCurrentLevel();
    }

    private void OnEventWaitsToFinish(EventWaitsToFinish _) => FinishWaitingEvent().Forget(this);

    /// <summary>The end waits while the menu is covered, and does not come between a paid start and its level.</summary>
    private async Task FinishWaitingEvent()
    {
        if (!Object.ActiveSelf || IsSettled || !EventManager.Instance.DoesEventWaitToFinish())
            return;

        TrySettle();
        if (await EventHost.FinishWaitingEvent() is { } popup)
            popup.onClose += _ => LevelSceneLoader.LoadCurrentLevel();
        else
            LevelSceneLoader.LoadCurrentLevel();
    }
}
