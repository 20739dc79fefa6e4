using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.Publisher;

namespace Vantors.Game.Ui.Menus;

/// <summary>The cross-promotion widget of the menus. Its box appears only once the ad network has a promotion ready to play.</summary>
public sealed class LuremarkPrefab : Behaviour
{
    public required SceneObject Box { get; init; }

    /// <summary>Shows or hides the widget, as the settings and the player's history have it.</summary>
    public void Refresh()
    {
        if (!RemoteConfigWrapper.ShowLuremark)
            Object.SetActive(false);
        else if (Orvane.IsRateAppPopupShown())
            Show();
        else
            Hide();
    }

    public void Show() => Orvane.Ads.PlayPromotion(() => Reveal().Forget(this), OnVideoPlayerError);

    public void Hide()
    {
        Orvane.Ads.StopPromotion();
        Box.SetActive(false);
    }

    public void Click()
    {
        if (Box.ActiveSelf)
            Orvane.Ads.ClickPromotion();
    }

    public void OnVideoPlayerError()
    {
        Hide();
        Orvane.trackEvent("cross_error", "");
    }

    protected override void OnCreate()
    {
        Object.Get<Button>()?.Clicked += Click;
        Box.SetActive(false);
    }

    private async Task Reveal()
    {
        await Wait.NextFrame(WhileActive);
        Box.SetActive(true);
    }
}
