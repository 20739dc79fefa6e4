/*
 * Pays out and reports a video offer of shields, reading its counts and purchase id from the
 * remote config on each call, while an endless tween begun in OnStart turns the shield on display.
 */
using Vantors.Engine.Tweens;
using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.Economy;
using Vantors.Game.Economy.Boosters;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Ui.Offers;

/// <summary>Shows and grants a handful of shields.</summary>
public sealed class ShieldBoosterTemplate : Behaviour, IBoosterTemplate
{
    private const string Item = "shield";
    /// <summary>Of a quarter turn.</summary>
    private const float RotationDurationInSeconds = 4;

    public required SceneObject ShieldSlot { get; init; }

    public void OnVideoSuccess()
    {
        // Reported before the loop, so ShieldBoosterCount is read before the new shields are
        // added.
        LogAnalytics.ItemObtained(Item, Item, SourceType.Ads, Var.ShieldBoosterCount, IBoosterTemplate.ScreenName);
        for (var i = 0; i < GetCountForAds(); i++)
            LevelServices.BoosterManager.AddBooster(BoosterType.Shield, isRemove: false);

        ShieldsAgent.ResetVisualShieldCount();
    }

    public void OnCanceled() => LogAnalytics.ItemSkipped(Item, Item, SourceType.Ads, Var.ShieldBoosterCount, IBoosterTemplate.ScreenName);

    public bool CanBePurchased() => true;

    public int GetCountForAds() => RemoteConfigWrapper.ShieldBoosterMaxCount;

    public int GetCountForPurchase() => RemoteConfigWrapper.ShieldsPayedCount;

    public string GetPurchaseId() => RemoteConfigWrapper.ShieldsPayedPurchaseId;

    public bool HasCount() => true;

    /// <summary>
    /// Each loop adds 90 degrees to where the last one ended, so a full turn takes 4 x 4 = 16
    /// seconds. Linear easing hides the seams, and the unscaled clock keeps it turning while game
    /// time is stopped.
    /// </summary>
    protected override void OnStart() => Tween.RotateLocalBy(ShieldSlot, Vector3.Up * 90, RotationDurationInSeconds)
        .SetEase(Ease.Linear)
        .SetLoops(Tween.Endless, LoopKind.Incremental)
        .SetClock(Clock.Unscaled);
}
