namespace Vantors.Game.Publisher;

/// <summary>Shows banners, interstitials, rewarded ads and promotions of other games.</summary>
public interface IAdNetwork
{
    /// <summary>The height that is kept free under the banner, in points.</summary>
    float BannerHeight { get; }

    void SetBannerWanted(bool wanted);

    bool IsInterstitialAvailable(string place, int countdown);

    /// <summary>True when the ad is shown; only then is the action called, once, after it has closed.</summary>
    bool ShowInterstitial(string place, Action? onClose, int countdown);

    bool IsRewardedAvailable(string place);

    /// <summary>Calls back exactly once, with whether the reward was earned.</summary>
    void ShowRewarded(string place, Action<bool> onClose);

    /// <summary>Calls one of the actions when the video of another game is ready or has failed, and neither if there is none.</summary>
    void PlayPromotion(Action onPrepared, Action onError);

    void StopPromotion();

    void ClickPromotion();
}
