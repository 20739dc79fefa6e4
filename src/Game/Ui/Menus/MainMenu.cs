/*
 * Connects the menu's buttons to the screens they open, sets which are locked, and keeps the live
 * events and their banners up to date. Show subscribes to the buttons and sets the locks, and
 * AfterShown turns to the events. Activate does the locks and events again, so that changes made
 * while another screen was in front take effect. Events reach the menu by the event bus too, and
 * end in the same UpdateEvents.
 */
using Vantors.Engine.Screens;
using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.LiveEvents;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Ui.Bosses;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Events;

namespace Vantors.Game.Ui.Menus;

/// <summary>The menu that lies over a level until the player starts it, with the ways to the three skin screens.</summary>
public sealed class MainMenu : BaseScreen
{
    public event Action? StartClicked;

    public required Button StartButton { get; init; }

    /// <summary>Holds the bottom buttons.</summary>
    public required SceneObject CustomizeUi { get; init; }

    public required LockableButton BankButton { get; init; }

    public required LockableButton GarageButton { get; init; }

    public required LockableButton LookButton { get; init; }

    public required LockableButton GunsButton { get; init; }

    public required LockableButton MapButton { get; init; }

    public required LuremarkPrefab Luremark { get; init; }

    public required EventBanner EventBanner { get; init; }

    public required BossEventBanner BossEventBanner { get; init; }

    public required SceneObject AnnounceBanner { get; init; }

    /// <summary>Shown when the event's banner is not.</summary>
    public required SceneObject Logo { get; init; }

    public static void UpdateBottomButtonUnlock(LockableButton button, bool unlocked) => button.SetLocked(!unlocked);

    public override UIScreens GetScreenType() => UIScreens.MainMenu;

    public override async Task Show()
    {
        await base.Show();
        StartButton.Clicked += OnStartClick;
        GarageButton.Button.Clicked += OpenGarage;
        LookButton.Button.Clicked += OpenLook;
        GunsButton.Button.Clicked += OpenGuns;
        MapButton.Button.Clicked += OpenMap;
        SetupButtons();
    }

    public override void AfterShown() => AttendToEvents();

    public override void Activate()
    {
        base.Activate();
        Luremark.Refresh();
        SetupButtons();
        AttendToEvents();
    }

    public override void Deactivate()
    {
        // Stops the promotion and hides its box before the base class deactivates the menu.
        Luremark.Hide();
        base.Deactivate();
    }

    public void OpenGarage() => Open("Helicopter", UIScreens.HelicopterCustomiseScreen);

    public void OpenLook() => Open("Outfits", UIScreens.CharactersScreen);

    public void OpenGuns() => Open("Guns", UIScreens.GunsScreen);

    public void OpenMap() => Open("Map", UIScreens.MapHomeScreen);

    protected override bool ShouldHideOrvaneBanner() => true;

    protected override void OnStart() => Luremark.Refresh();

    private void OnStartClick() => StartClicked?.Invoke();

    private void SetupButtons()
    {
        var helicopters = GlobalSettings.IsHelicopterCustomiseOpen();
        // Outfits and guns need both the level and their own setting, while helicopters need only
        // the setting. With an UnlockLevelOutfits of 5, level 4 keeps the outfits locked, and
        // level 5 opens them if the setting agrees.
        var outfits = Var.CurrentLevel >= RemoteConfigWrapper.UnlockLevelOutfits && GlobalSettings.IsCharacterCustomizeOpen();
        var guns = Var.CurrentLevel >= RemoteConfigWrapper.UnlockLevelGuns && GlobalSettings.IsGunCustomizeOpen();
        // The bottom row goes away when none of the three skin screens is open. Bank and map don't
        // count here, as both are locked below in any case.
        CustomizeUi.SetActive(helicopters || outfits || guns);
        UpdateBottomButtonUnlock(BankButton, false);
        UpdateBottomButtonUnlock(GarageButton, helicopters);
        UpdateBottomButtonUnlock(LookButton, outfits);
        UpdateBottomButtonUnlock(GunsButton, guns);
        UpdateBottomButtonUnlock(MapButton, false);
    }

    /// <summary>Only an open menu starts and ends live events, so that none comes in the middle of something else.</summary>
    private void AttendToEvents()
    {
        // Listening starts before UpdateEventsState, so that an event announced during that call
        // is heard. UpdateEvents then runs once even if nothing was announced.
        EventBus.AddListener<NewWaitingEventAppeared>(OnEventsChanged, WhileActive);
        EventBus.AddListener<EventWaitsToFinish>(OnEventsChanged, WhileActive);
        EventManager.Instance.UpdateEventsState();
        UpdateEvents();
    }

    private void OnEventsChanged(GameEvent _) => UpdateEvents();

    private void UpdateEvents()
    {
        // An announcement that finds the menu switched off must neither end nor start an event.
        if (!Object.ActiveSelf)
            return;

        // The old event ends before a new one starts. Ending it can switch the menu off within
        // this very call, hence the second look at ActiveSelf before starting another.
        EventHost.FinishWaitingEvent().Forget(this);
        if (Object.ActiveSelf)
            EventHost.StartWaitingEvent().Forget(this);
        SetupEventBanners();
    }

    private void SetupEventBanners()
    {
        EventBanner.Init();
        BossEventBanner.Init();
        // Reads the state that EventBanner.Init has just left, so it has to come after it.
        Logo.SetActive(!EventBanner.Object.ActiveSelf);
        AnnounceBanner.SetActive(AnnounceEventBanner.IsNeedShow());
    }

    private void Open(string element, UIScreens screen)
    {
        LogAnalytics.LogClick("MainMenu", element);
        ScreenManager.Instance.Show(screen).Forget(this);
    }
}
