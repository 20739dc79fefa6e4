using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.LiveEvents;
using Vantors.Game.Publisher;
using Vantors.Game.State;

namespace Vantors.Game.Ui.Events;

/// <summary>On the main menu: teases the first event to a player who has some levels to go until then.</summary>
public sealed class AnnounceEventBanner : Behaviour
{
    public required Label LabelText { get; init; }

    public required Image Icon { get; init; }

    public required Button Button { get; init; }

    public static int LevelsToGo => RemoteConfigWrapper.EventMinLevel - Data.LevelState.LevelNumber;

    public static bool IsNeedShow() => Data.LevelState.LevelNumber >= RemoteConfigWrapper.EventAnnounceStartLevel
        && Data.Preferences.Events.IsNeedOverrideEvent
        && LevelsToGo > 0;

    protected override void OnCreate() => Button.Clicked += ShowPopup;

    protected override void OnEnable()
    {
        LabelText.Text = Orvane.getLocalizedString("neon_event_window_left", $"{LevelsToGo}");
        Icon.SetArtwork(EventUtils.GetEventTypeConfig().GetSpriteBanner(RemoteConfigWrapper.EventOverrideType));
    }

    private void ShowPopup() => ScreenManager.Instance.Show(UIScreens.EventAnnouncePopup).Forget(this);
}
