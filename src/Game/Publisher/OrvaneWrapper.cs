using Vantors.Engine.Storage;
using Vantors.Game.Analytics;
using Vantors.Game.State;

namespace Vantors.Game.Publisher;

/// <summary>The game's own rules around the publisher's ads, version and notifications.</summary>
public static class OrvaneWrapper
{
    /// <summary>Calls the action exactly once: after the ad, or at once when there is none. True if shown, or for premium.</summary>
    public static bool ShowInterstitial(string place, Action? onClose = null)
    {
        if (Orvane.isPremium)
        {
            Log.Info("Interstitial doesn't show for Premium");
            onClose?.Invoke();
            return true;
        }

        if (!Orvane.isInterstitialAvailable(place))
        {
            Log.Info("Interstitial is not available");
            onClose?.Invoke();
            return false;
        }

        Orvane.trackInterstitialOffer(place);
        var shown = Orvane.showInterstitial(place, onClose);
        Log.Info($"Interstitial result {shown}");
        if (!shown)
            onClose?.Invoke();

        return shown;
    }

    /// <summary>
    /// For a place that is not available nothing happens, and the action is never called. What it gives the player is saved at once.
    /// </summary>
    public static void ShowRewarded(string place, Action<bool> onClose)
    {
        if (!Orvane.isRewardedAvailable(place))
            return;

        Orvane.showRewarded(place, earned =>
        {
            onClose(earned);
            if (earned)
                SavedValues.Flush();
        });
    }

    public static void ShowBanner()
    {
        Log.Info("ShowBanner");
        Orvane.showBanner();
    }

    public static void HideBanner()
    {
        Log.Info("HideBanner");
        Orvane.hideBanner();
    }

    public static string GetAppVersionWithABTest()
    {
        var segment = Orvane.remoteConfig.runtime.segment;
        return segment == 0 ? Orvane.runtimeInfo.version : $"{Orvane.runtimeInfo.version}.{segment}";
    }

    public static void SendRequestNotification()
    {
        Data.Session.IsRequestNotificationSend = true;
        Orvane.RequestNotificationToken();
        if (Data.Preferences.RequestNotificationSendLogged)
            return;

        Data.Preferences.RequestNotificationSendLogged = true;
        LogAnalytics.LogPushPopupShown();
    }
}
