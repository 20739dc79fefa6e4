namespace Vantors.Game.Publisher;

/// <summary>What the publisher services are started with.</summary>
public sealed class OrvaneConfig
{
    public string appKey = "";
    public string bannerAdUnitId = "";
    public string interstitialAdUnitId = "";
    public string rewardedAdUnitId = "";
    public bool attributionConfigUpdate;
    public Action? remoteConfigUpdated;
    public Action<int>? vitrineRewarded;
    public Action<string, object>? adRevenuePaid;
    public Action<string, object>? adDisplayed;
    public Action? showNoAdsOffer;
    public Action<string>? notificationTokenReceived;
    public OrvaneLanguage overrideSystemLanguage = OrvaneLanguage.English;
    public int overrideAnalyticSegment = -1;
    public bool disableAutoBanner;
    public bool disableAutoBannerTimeouts;
    public bool disableInterstitial;
    public bool customNotificationRequest;
    public bool useCustomGdprConsentPopup;
}

/// <summary>The publisher's own part of the remote configuration.</summary>
public sealed record OrvaneRemoteConfig(OrvaneRemoteRuntime runtime);

/// <summary>The test segment that the player is in; 0 is none.</summary>
public sealed record OrvaneRemoteRuntime(int segment);

/// <summary>What the publisher services know of the running program.</summary>
public sealed record OrvaneRuntimeInfo(string version);
