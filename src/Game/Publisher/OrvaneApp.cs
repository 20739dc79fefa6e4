/*
 * Init hands a new config to Orvane and then asks for the banner. The constants are the place
 * names that callers pass to the ad methods, by way of Orvane or OrvaneWrapper.
 */
namespace Vantors.Game.Publisher;

/// <summary>Starts the publisher services, and names the places where the game offers an ad.</summary>
public static class OrvaneApp
{
    /// <summary>
    /// The text itself is the identifier: OrvaneWrapper also writes it to analytics as the place of
    /// an interstitial offer, so a changed value no longer matches earlier records.
    /// </summary>
    public const string AD_INTERSTITIAL_LEVEL_COMPLETED = "ad_interstitial_level_completed";
    public const string AD_INTERSTITIAL_LEVEL_FAILED = "ad_interstitial_level_failed";
    public const string AD_VIDEO_SKIPLEVEL = "ad_rewarded_skiplevel";
    public const string AD_VIDEO_REVIVE = "ad_rewarded_revive";
    public const string AD_VIDEO_MAINMENU_BOOSTER_SHIELD = "ad_rewarded_booster_mainmenu_shield";
    public const string AD_VIDEO_MAINMENU_BOOSTER_WEAPON = "ad_rewarded_booster_mainmenu_weapon";
    public const string AD_VIDEO_WINSCREEN_GET_CLOTHES = "ad_rewarded_winscreen_get_clothes";
    public const string AD_VIDEO_WINSCREEN_GET_HELICOPTER = "ad_rewarded_winscreen_get_helicopter";
    public const string AD_VIDEO_WINSCREEN_CHEST = "ad_rewarded_winscreen_chest";
    public const string AD_VIDEO_WINSCREEN_BOSS_CHEST = "ad_rewarded_winscreen_boss_chest";
    public const string AD_VIDEO_WINSCREEN_X3 = "ad_rewarded_winscreen_x3";
    public const string AD_VIDEO_CUSTOMIZE_GET_CLOTHES = "ad_rewarded_customize_get_clothes";
    public const string AD_VIDEO_CUSTOMIZE_GET_HELICOPTER = "ad_rewarded_customize_get_helicopter";
    public const string AD_VIDEO_BONUSLEVEL = "ad_rewarded_bonuslevel";
    public const string AD_VIDEO_ENERGY = "ad_rewarded_energy";
    public const string AD_VIDEO_WINSCREEN_EXTRA_GEARS = "ad_rewarded_winscreen_gears";

    /// <summary>The application key is a setting of the build: a runtime option of this name.</summary>
    private const string AppKeySetting = "Vantors.AppKey";

    public static void Init()
    {
        // GetData gives null for a missing option, and the cast gives null for one that is not a
        // string; both end as an empty key. The callback runs inside init, before the banner is
        // asked for.
        Orvane.init(new OrvaneConfig
        {
            attributionConfigUpdate = true,
            appKey = AppContext.GetData(AppKeySetting) as string ?? "",
            remoteConfigUpdated = () => { },
        });
        Orvane.showBanner();
    }
}
