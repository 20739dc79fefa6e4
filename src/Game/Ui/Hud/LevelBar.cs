using Vantors.Engine.Screens;
using Vantors.Game.Analytics;
using Vantors.Game.Economy;
using Vantors.Game.LevelFlow;
using Vantors.Game.LiveEvents;
using Vantors.Game.State;
using Vantors.Game.Ui.Currencies;

namespace Vantors.Game.Ui.Hud;

/// <summary>The top of every level: its caption, the floors' progress, the currencies, and the button for settings or pause.</summary>
public sealed class LevelBar : BaseScreen
{
    private int? _delayedProgress;
    private bool _showShields = true;

    public required Label LevelLabel { get; init; }

    public required Template ProgressPointTemplate { get; init; }

    public required SceneObject ProgressParent { get; init; }

    public required SceneObject MoneyParent { get; init; }

    public required SceneObject GearsParent { get; init; }

    public required SceneObject ShieldParent { get; init; }

    public required Button ButtonPause { get; init; }

    public required SceneObject IconSettings { get; init; }

    public required SceneObject IconPause { get; init; }

    private bool CanShowShields => _showShields && Var.ShieldBoosterOfferShown && EventPlay.AllowsShields;

    public LevelProgress Floors { get; private set; } = null!;

    /// <summary>Where flying energy starts or lands.</summary>
    public SceneObject EnergyTransform => EnergyHeader.Icon;

    private ConsumeHeader_Energy EnergyHeader => GetUIComponent(UIComponents.Energy)!.Require<ConsumeHeader_Energy>();

    public override UIScreens GetScreenType() => UIScreens.LevelBar;

    public override Task Show()
    {
        var shown = base.Show();
        EnableProgress(false);
        Floors = new LevelProgress(ProgressParent, ProgressPointTemplate);
        BindHeader(UIComponents.Money);
        BindHeader(UIComponents.Gears);
        BindHeader(UIComponents.Shield);
        EnergyHeader.Object.SetActive(EventUtils.IsRunningEvent());
        EnergyHeader.OutAnimationFinished += TurnOffEnergyIcon;

        var isPlaying = Data.LevelState is { LevelStarted: true, LevelStartAnimation: true };
        ShowFaces(pause: isPlaying, settings: !isPlaying);
        LevelLabel.Object.SetActive(Data.LevelState.LevelStarted);
        ButtonPause.Clicked += OnPauseButton;

        EventBus.AddListener<StartGameAnimationTriggeredEvent>(_ => ShowFaces(pause: true, settings: false), Alive);
        EventBus.AddListener<BoosterScreenShownEvent>(_ => ShowFaces(pause: false, settings: false), Alive);
        EventBus.AddListener<ShouldUpdateShieldLabelEvent>(BringInShieldHeader, Alive);
        EventBus.AddListener<EventStarted>(_ => EnergyGoIn(), Alive);
        EventBus.AddListener<EventFinished>(_ => TurnOffEnergyIcon(), Alive);
        return shown;
    }

    public void SetLevel(int level) => LevelLabel.Text = LevelNames.InMainList(level);

    public void SetEventLevel(int wave, int level) => LevelLabel.Text = LevelNames.InEvent(wave, level);

    public void ShowLevelLabel() => LevelLabel.Object.SetActive(true);

    public void SetFloors(int countFloors) => Floors.Setup(countFloors);

    /// <summary>While the row is hidden, the count waits for it to be shown.</summary>
    public void SetProgress(int count)
    {
        if (ProgressParent.ActiveSelf)
            Floors.SetProgress(count);
        else
            _delayedProgress = count;
    }

    public void EnableProgress(bool enabled)
    {
        ProgressParent.SetActive(enabled);
        if (enabled && _delayedProgress is { } count)
            Floors.SetProgress(count);
    }

    /// <summary>The menu's currencies make way for the level's progress.</summary>
    public void TurnToPlay()
    {
        EnableProgress(true);
        TurnOffEnergyIcon();
        TurnOffGearsIcon();
    }

    public void ShowPause(bool isShow) => ButtonPause.Object.SetActive(isShow);

    public void SetSettingsButtonActive(bool active) => IconSettings.SetActive(active);

    public void TurnOffShieldsIcon() => GetUIComponent(UIComponents.Shield)?.SetActive(false);

    public void TurnOffGearsIcon() => GetUIComponent(UIComponents.Gears)?.SetActive(false);

    public void TurnOffEnergyIcon() => EnergyHeader.Object.SetActive(false);

    public Vector3 GetTargetEnergyPosition() => EnergyTransform.Position;

    public void EnergyGoIn() => EnergyHeader.EnergyGoIn();

    public void EnergyGoOutAfterChanged() => EnergyHeader.EnergyGoOutAfterChanged();

    public void HideShields()
    {
        _showShields = false;
        TurnOffShieldsIcon();
    }

    protected override Dictionary<UIComponents, SceneObject> GetUsedComponentsDictionary()
    {
        var headers = new Dictionary<UIComponents, SceneObject> { [UIComponents.Money] = MoneyParent, [UIComponents.Energy] = GearsParent };
        if (Var.CanShowGearsHeader)
            headers[UIComponents.Gears] = GearsParent;
        if (CanShowShields)
            headers[UIComponents.Shield] = ShieldParent;
        return headers;
    }

    protected override void OnBack()
    {
        if (ButtonPause.Object.ActiveSelf)
            OnPauseButton();
    }

    private void OnPauseButton()
    {
        var isInMenu = ScreenManager.Instance.IsScreenShown(UIScreens.MainMenu)
            || ScreenManager.Instance.IsScreenShown(UIScreens.EventMain);
        LogAnalytics.LogClick(isInMenu ? "MainMenu" : "Ingame", "Settings");
        if (!isInMenu)
            PauseLogic.PauseGame();
        ScreenManager.Instance.Show(isInMenu ? UIScreens.SettingsScreen : UIScreens.PauseScreen).Forget(this);
    }

    private void ShowFaces(bool pause, bool settings)
    {
        IconPause.SetActive(pause);
        IconSettings.SetActive(settings);
    }

    /// <summary>From then on the header follows the count by itself.</summary>
    private void BringInShieldHeader(ShouldUpdateShieldLabelEvent change)
    {
        if (GetUIComponent(UIComponents.Shield) is not null)
            return;

        AddUIComponent(UIComponents.Shield, ShieldParent);
        BindHeader(UIComponents.Shield);
        GetUIComponent(UIComponents.Shield)!.Require<ConsumeHeader_Shield>().Show(change);
    }

    private void BindHeader(UIComponents component)
    {
        if (GetUIComponent(component) is not { } header)
            return;

        header.Require<ConsumeHeader_Base>().Init();
        header.SiblingIndex = 0;
    }
}
