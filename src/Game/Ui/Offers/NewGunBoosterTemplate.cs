/*
 * Shows a turning model of the gun on offer and grants it after the video. OnStart takes the gun
 * from the booster manager and fills the slot in the background, while the booster screen calls
 * OnVideoSuccess or OnCanceled with the answer. Both answers are logged under the same item name
 * and count.
 */
using Vantors.Engine.Screens;
using Vantors.Game.Analytics;
using Vantors.Game.Config.Customization;
using Vantors.Game.Economy.Boosters;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Ui.Wardrobe.Previews;

namespace Vantors.Game.Ui.Offers;

/// <summary>Shows the gun that is lent for this level.</summary>
public sealed class NewGunBoosterTemplate : Behaviour, IBoosterTemplate
{
    private const string ItemType = "weapon";

    private WeaponCustomizationConfig.SkinInfo? _skinInfo;

    /// <summary>The stage of a turning view.</summary>
    public required SceneObject GunSlot { get; init; }

    public required Label GunName { get; init; }

    /// <summary>
    /// A missing list of weapons counts as none owned.
    /// </summary>
    private static int OwnedCount => Var.GetOwnedWeapons()?.Length ?? 0;

    private string ItemName => "try_" + _skinInfo?.Name;

    public void OnVideoSuccess()
    {
        LevelServices.BoosterManager.AddBooster(BoosterType.Weapon, isRemove: false);
        LogAnalytics.ItemObtained(ItemName, ItemType, SourceType.Ads, OwnedCount, IBoosterTemplate.ScreenName);
    }

    public void OnCanceled() => LogAnalytics.ItemSkipped(ItemName, ItemType, SourceType.Ads, OwnedCount, IBoosterTemplate.ScreenName);

    public bool CanBePurchased() => false;

    /// <summary>
    /// Makes the booster screen use its plain video button and leave GetCountForAds alone, which
    /// this class does not implement.
    /// </summary>
    public bool HasCount() => false;

    protected override void OnStart()
    {
        // Without an offered gun the slot stays empty.
        _skinInfo = BoosterManager.OfferedGun;
        if (_skinInfo is not null)
            FillSlot(_skinInfo).Forget(this);
    }

    private async Task FillSlot(WeaponCustomizationConfig.SkinInfo gun)
    {
        GunName.Text = gun.VisibleName;
        var adapter = new WeaponSkinInfoCustomizeAdapter(gun);
        var model = await adapter.InstantiateAsync(GunSlot);
        await adapter.Get3dUiParamsRotating().SetParams(model, isMask: false);
        // Comes after both waits, so that it reaches the finished model with its children.
        model.SetLayerRecursively(ModelView.Layer);
    }
}
