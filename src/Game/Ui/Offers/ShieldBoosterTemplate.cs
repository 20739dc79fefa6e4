namespace Vantors.Game.Ui.Offers;

/// <summary>Shows and grants a handful of shields.</summary>
public sealed class ShieldBoosterTemplate : Behaviour, IBoosterTemplate
{
    private const string Item = "shield";

    public void OnVideoSuccess()
    {
        LogAnalytics.ItemObtained(Item, Item, SourceType.Ads, Var.ShieldBoosterCount, IBoosterTemplate.ScreenName);
        for (var i = 0; i < GetCountForAds(); i++)
            LevelServices.BoosterManager.AddBooster(BoosterType.Shield, isRemove: false);

        GlobalEventDispatcher.Instance.Dispatch(new ShouldUpdateShieldLabelEvent(0));
    }

    public void OnCanceled() => LogAnalytics.ItemSkipped(Item, Item, SourceType.Ads, Var.ShieldBoosterCount, IBoosterTemplate.ScreenName);

    public bool CanBePurchased() => true;

    public int GetCountForAds() => RemoteConfigWrapper.ShieldBoosterMaxCount;

    public int GetCountForPurchase() => RemoteConfigWrapper.ShieldsPayedCount;

    public string GetPurchaseId() => RemoteConfigWrapper.ShieldsPayedPurchaseId;

    public bool HasCount() => true;
}
