/*
 * Lets the player equip a gun from a grid or buy one, and keeps the player's pose and the gun's
 * figures in step with the choice. Show sets the pose and the labels, fills the grid and starts
 * the currency headers. AddCell connects each cell to OnPurchaseAttempted, which grants the gun,
 * takes the price and ends by selecting the cell. OnGridElementSelected then refreshes the pose
 * and the labels, which read the current gun from GlobalSettings.
 */
using Vantors.Engine.Screens;
using Vantors.Game.Config.Customization;
using Vantors.Game.Economy;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Publisher;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;
using Vantors.Game.Ui.Currencies;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Wardrobe.Previews;

namespace Vantors.Game.Ui.Wardrobe;

/// <summary>The wardrobe of guns, where one is equipped, or bought for coins and gears.</summary>
public sealed class CustomizeScreen : WardrobeScreen
{
    public required Label GunNameText { get; init; }
    public required Label BulletDamageText { get; init; }
    public required Label BulletCountText { get; init; }
    public required SceneObject MoneyHeader { get; init; }
    public required SceneObject GearsParent { get; init; }

    /// <summary>A <see cref="FlyText"/>.</summary>
    public required Template NotEnoughMoneyTemplate { get; init; }

    protected override string AnalyticsName => "guns_customize_screen";

    protected override string CameraInTrigger => RigParameters.ShopIn;

    protected override string CameraOutTrigger => RigParameters.ShopOut;

    /// <summary>
    /// Rank among guns of one level, lowest first. Grenade and Crossbow tie at 600 and keep the
    /// order of the config; a type that is not listed gets 0 and comes before Pistol.
    /// </summary>
    public static int GunTypeToOrder(GunType gunType) => gunType switch
    {
        GunType.Pistol => 100,
        GunType.Automate => 200,
        GunType.Shotgun => 300,
        GunType.Smg => 350,
        GunType.Laser => 400,
        GunType.Rocket => 500,
        GunType.Grenade or GunType.Crossbow => 600,
        GunType.Minigun => 700,
        _ => 0,
    };

    public override UIScreens GetScreenType() => UIScreens.GunsScreen;

    public override async Task Show()
    {
        await base.Show();
        UpdateWeaponPose();
        UpdateWeaponInfo();
        InitContent();
        // A header that is not found is passed over, as the gears header is not always in use.
        GetUIComponent(UIComponents.Money)?.Get<ConsumeHeader_Money>()?.Init();
        GetUIComponent(UIComponents.Gears)?.Get<ConsumeHeader_Gears>()?.Init();
    }

    public override void Close()
    {
        // Ends the gun pose that UpdateWeaponPose set, before the base class closes the screen.
        Data.SceneLinks.Player.SetInitialMenuAnimation();
        base.Close();
    }

    /// <summary>
    /// Leaves out the gears entry altogether when that header may not be shown, so Show must cope
    /// without it.
    /// </summary>
    protected override Dictionary<UIComponents, SceneObject> GetUsedComponentsDictionary() => Var.CanShowGearsHeader
        ? new() { [UIComponents.Money] = MoneyHeader, [UIComponents.Gears] = GearsParent }
        : new() { [UIComponents.Money] = MoneyHeader };

    protected override CustomizeGridElement AddCell(Template template, ISkinInfoCustomizeAdapter skin)
    {
        var cell = base.AddCell(template, skin);
        // Outfit and helicopter adapters keep the default IsAvailableForSoft of false, so only
        // this wardrobe listens for purchases.
        cell.PurchaseAttempted += OnPurchaseAttempted;
        return cell;
    }

    protected override void OnGridElementSelected(CustomizeGridElement cell)
    {
        // The base class handles the selection first, because the pose and labels below look up
        // the current gun and not the cell's.
        base.OnGridElementSelected(cell);
        FlyText.Dismiss(Object);
        UpdateWeaponPose();
        UpdateWeaponInfo();
    }

    private static void UpdateWeaponPose() => Data.SceneLinks.Player.ChangePose(GlobalSettings.GetCurrentWeaponSkinInfo(), isShow: true);

    /// <summary>
    /// An excluded gun is dropped even if it is owned. Level sorts before type, so a Minigun of
    /// level 1 (700) comes before a Pistol of level 2 (100).
    /// </summary>
    private void InitContent() => Fill(SkinInfoCustomizeAdaptersHelper.Adapt(
        from gun in GlobalSettings.GetWeaponInfos()
        where !GlobalSettings.IsWeaponSkinExcluded(gun.Id) && (gun.AvailableInShop || GlobalSettings.IsWeaponSkinOpen(gun.Id))
        orderby gun.GunLevel, GunTypeToOrder(gun.GunType)
        select gun));

    private void UpdateWeaponInfo()
    {
        // A template's numbers can only be read from an instance, and the gunner may be holding a lent gun.
        var gun = GlobalSettings.GetCurrentWeaponSkinInfo();
        // This instance exists only to have its stats read, and is destroyed within the same call
        // so that it does not stay on the screen.
        var model = Asset.Require<Template>(gun.SkinPrefabLink.Key).Instantiate(Object);
        var stats = model.Require<WeaponData>().Stats;
        model.DestroyNow();

        GunNameText.Text = gun.VisibleName;
        // A pair counts both guns: a burst of 3 reads 6 when double-handed. The damage is not
        // doubled.
        BulletCountText.Text = $"{stats.BurstCount * (gun.DoubleHanded ? 2 : 1)}";
        BulletDamageText.Text = $"{stats.Damage}";
    }

    private void OnPurchaseAttempted(CustomizeGridElement cell)
    {
        var gun = cell.SkinInfo;
        var (price, gears) = (gun.GetPrice(), gun.GetGearsPrice());
        // When either currency falls short, the resolver takes over and nothing is granted or
        // taken.
        if (!NotEnoughResourcesResolver.CanAfford(price, gears))
        {
            NotEnoughResourcesResolver.Resolve(price, gears, cell.Object, NotEnoughMoneyTemplate);
            return;
        }

        // The amounts are passed as negative changes, so a price of 500 coins and 3 gears gives
        // -500 and -3.
        gun.SetOwned(SourceType.SoftCurrency, AnalyticsName);
        MoneyAgent.ChangeMoneyAmount(-price, MoneyAgent.MoneyChangeSource.Outcome, gun.GetName());
        GearsAgent.ChangeRealGearsCount(-gears, GearsAgent.GearsChangeSource.GunPurchaseInventory);
        // Selecting comes last, so that listeners find the gun already owned and paid for.
        cell.Select();
    }
}
