using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.LiveEvents;
using Vantors.Game.Publisher;

namespace Vantors.Game.Ui.Events;

/// <summary>Shows the first event, and how far off it is.</summary>
public sealed class EventAnnouncePopup : PopupScreen
{
    public required Image Image { get; init; }
    public required Label Header { get; init; }
    public required Label Description { get; init; }
    public required Button ButtonClose { get; init; }

    public override UIScreens GetScreenType() => UIScreens.EventAnnouncePopup;

    public override Task Show()
    {
        var looks = EventUtils.GetEventTypeConfig().GetEventType(RemoteConfigWrapper.EventOverrideType);
        Header.Text = Orvane.getLocalizedString(looks.Title);
        Image.SetArtwork(looks.SpritePopup);
        Description.Text = Orvane.getLocalizedString("neon_event_teaser_popup", $"{AnnounceEventBanner.LevelsToGo}");
        ButtonClose.Clicked += Close;
        return base.Show();
    }

    public override void Close()
    {
        if (TrySettle())
            base.Close();
    }
}
