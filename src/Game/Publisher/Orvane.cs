using Vantors.Game.Config;

namespace Vantors.Game.Publisher;

/// <summary>
/// The one door to the publisher services, with the publisher's own spelling. A local backend stands behind it: nothing leaves the
/// machine. Every operation works before <see cref="init"/> too.
/// </summary>
public static partial class Orvane
{
    /// <summary>The store's callback for every completed or restored purchase.</summary>
    public static event PurchaseHandler Purchased
    {
        add => Backend.Purchased += value;
        remove => Backend.Purchased -= value;
    }

    public static bool isInitialized => Backend.IsStarted;

    public static float initializedProgress => isInitialized ? 1 : 0;

    public static OrvaneConfig config => Backend.Config;

    /// <summary>The game settings: one record for the whole run.</summary>
    public static OrvaneGameConfig gameConfig => Backend.Settings;

    public static OrvaneRemoteConfig remoteConfig => new(new OrvaneRemoteRuntime(Math.Max(0, config.overrideAnalyticSegment)));

    public static OrvaneRuntimeInfo runtimeInfo { get; } = new(typeof(Orvane).Assembly.GetName().Version!.ToString(3));

    public static bool isPremium => Backend.IsPremium;

    /// <summary>Who shows the ads; a test may put its own here.</summary>
    public static IAdNetwork Ads
    {
        get => Backend.Ads;
        set => Backend.Ads = value;
    }

    /// <summary>Whether there is a support page and a store page. The local backend has neither, so nothing offers to open them.</summary>
    public static bool HasWebPages
    {
        get => Backend.HasWebPages;
        set => Backend.HasWebPages = value;
    }

    private static LocalBackend Backend => Run.State<LocalBackend>();

    public static void init(OrvaneConfig config) => Backend.Start(config);

    public static void enablePremium() => Backend.EnablePremium();

    /// <summary>The store's side of <see cref="Purchased"/>.</summary>
    public static void ReportPurchase(string productId, string transactionId, bool restore) =>
        Backend.Purchased?.Invoke(productId, transactionId, restore);

    /// <summary>The message of a key with "{1}" to "{5}" filled in, or the key itself when it has none.</summary>
    public static string getLocalizedString(string key, params ReadOnlySpan<string?> values) => Backend.Texts.Get(key, values);

    public static void changeLanguage(OrvaneLanguage language) => Backend.Texts.Language = language;

    public static void showBanner() => Ads.SetBannerWanted(true);

    public static void hideBanner() => Ads.SetBannerWanted(false);

    /// <summary>The height that is kept free under the banner, in points.</summary>
    public static float GetBackgroundBannerSize() => Ads.BannerHeight;

    public static bool isInterstitialAvailable(string place, int countdown = 0) => Ads.IsInterstitialAvailable(place, countdown);

    public static bool showInterstitial(string place, Action? onClose, int countdown = 0) =>
        Ads.ShowInterstitial(place, onClose, countdown);

    public static bool isRewardedAvailable(string place) => Ads.IsRewardedAvailable(place);

    /// <summary>Calls back exactly once, with whether the reward was earned.</summary>
    public static void showRewarded(string place, Action<bool> onClose) => Ads.ShowRewarded(place, onClose);

    /// <summary>Never known here, which keeps the consent button hidden.</summary>
    public static bool? isGdprApplicable() => null;

    /// <summary>Never true here, which keeps banners and cross-promotion hidden.</summary>
    public static bool IsRateAppPopupShown() => false;

    public static void revokeGdprConsent() => NotAvailable("privacy consent");

    public static void showCustomRateAppPopup(int rate) => NotAvailable($"rating with {rate} stars");

    public static void OpenSupportPage(string extra) => NotAvailable($"support page {extra}".TrimEnd());

    public static void OpenStorePage() => NotAvailable("store page");

    public static void RequestNotificationToken() => NotAvailable("push notifications");

    private static void NotAvailable(string service) => Log.Info($"Not available without the publisher: {service}.");
}
