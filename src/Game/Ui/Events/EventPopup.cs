using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.LiveEvents;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Ui.Wardrobe.Previews;
using Outfit = Vantors.Game.Config.Customization.CharacterCustomizationConfig.SkinInfo;

namespace Vantors.Game.Ui.Events;

/// <summary>Why the event's popup is shown.</summary>
public enum EventPopupState
{
    FirstShow = 0,
    StartGameShow = 1,
    InfoShow = 2,
    TimeOver = 3,
}

/// <summary>Presents the running event: its title, its time, and the outfit and gears that it pays.</summary>
public sealed class EventPopup : PopupScreen
{
    private bool _isTimeOver;

    public bool IsInited { get; private set; }

    public required Button ButtonClose { get; init; }
    public required Animator ButtonCloseAnimator { get; init; }
    public required Button ContinueButton { get; init; }
    public required Label ContinueButtonText { get; init; }

    /// <summary>Stands where the continue button would.</summary>
    public required SceneObject InfoText { get; init; }

    public required Label HeaderText { get; init; }
    public required SceneObject TimerIcon { get; init; }
    public required ClockFace TimerText { get; init; }
    public required SceneObject LastChanceObject { get; init; }
    public required SceneObject EventOverRibbon { get; init; }
    public required SceneObject DummyParent { get; init; }
    public required Template DummyTemplate { get; init; }

    /// <summary>The coins in place of the figure; then the coin prize beside those coins, and beside the figure.</summary>
    public required IReadOnlyList<SceneObject> MoneyObjects { get; init; }

    public required Label RewardTypeText { get; init; }
    public required Image Icon { get; init; }
    public required SceneObject GearsRewardGo { get; init; }
    public required SceneObject MoneyRewardGo { get; init; }

    public static int GetTotalGearsCount() => RemoteConfigWrapper.EventWaveGearsRewards.Sum();

    public override UIScreens GetScreenType() => UIScreens.EventPopup;

    public override Task Show()
    {
        ButtonClose.Clicked += Close;
        return base.Show();
    }

    public override void Close()
    {
        if (TrySettle())
            base.Close();
    }

    /// <summary>Only the first call counts. All that it needs of the event is read before it first waits.</summary>
    public async Task Init(EventPopupState state)
    {
        if (IsInited)
            return;

        IsInited = true;
        _isTimeOver = state == EventPopupState.TimeOver;
        GlobalSettings.EventPopupShown = true;
        EventOverRibbon.SetActive(_isTimeOver);
        SetupButtons(state);

        var type = EventUtils.GetCurrentEventType();
        HeaderText.Text = Orvane.getLocalizedString(EventUtils.GetEventTypeConfig().GetTitle(type));
        InitImage(type);
        UpdateTimer();
        await InitRewardSlots();
    }

    protected override void OnUpdate() => UpdateTimer();

    private void SetupButtons(EventPopupState state)
    {
        ContinueButton.Object.SetActive(state != EventPopupState.InfoShow);
        InfoText.SetActive(state == EventPopupState.InfoShow);
        ContinueButtonText.Text = Orvane.getLocalizedString(_isTimeOver ? "winscreen_continue" : "play");
        if (state is EventPopupState.InfoShow or EventPopupState.TimeOver)
        {
            ContinueButton.Clicked += Close;
            return;
        }

        ContinueButton.Clicked += () => GoToLobby(state == EventPopupState.FirstShow ? "popup_first" : "popup_game_start");
        RevealLater(ButtonClose, ButtonCloseAnimator, RemoteConfigWrapper.EventSecondsBeforeCloseButton);
    }

    private void GoToLobby(string startType)
    {
        if (!TrySettle())
            return;

        Var.TrySetEventStartType(startType);
        EventPlay.GoToLobby();
    }

    private void InitImage(string type) => Icon.SetArtwork(EventUtils.GetEventTypeConfig().GetSpritePopup(type));

    private async Task InitRewardSlots()
    {
        var outfit = Var.InitialEventSkinRewards;
        var isCoinsOnly = Var.CurrentEventSkinRewards.All(id => id == EventRewards.Coins) || outfit.Contains(EventRewards.Coins);
        var isCash = RemoteConfigWrapper.EventMoneyInsteadOfGearsRewards;
        MoneyObjects[0].SetActive(isCoinsOnly);
        MoneyObjects[1].SetActive(isCoinsOnly);
        MoneyObjects[2].SetActive(!isCoinsOnly);
        MoneyRewardGo.SetActive(isCash);
        GearsRewardGo.SetActive(!isCash);
        RewardTypeText.Text = isCash
            ? Orvane.getLocalizedString("event_big_cash")
            : $"+{GetTotalGearsCount()} {Orvane.getLocalizedString("gears_name")}";

        DummyParent.SetActive(!isCoinsOnly);
        if (isCoinsOnly)
            return;

        var dummy = DummyTemplate.Instantiate(DummyParent);
        foreach (var part in outfit.Select(id => GlobalSettings.GetCharacterSkinInfo(id)).OfType<Outfit>())
            await dummy.Require<CharacterSkinDummy>().Init(part, withMask: true).WaitAsync(Alive);
        dummy.SetLayerRecursively(ModelView.Layer);
    }

    private void UpdateTimer()
    {
        var seconds = _isTimeOver ? 0 : ClockFace.EventSecondsLeft;
        TimerText.Show(seconds);
        TimerIcon.SetActive(seconds > 0);
        TimerText.Label.Object.SetActive(seconds > 0);
        LastChanceObject.SetActive(seconds == 0);
    }
}
