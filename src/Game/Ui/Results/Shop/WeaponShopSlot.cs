/*
 * Puts one gun up for sale and carries out its purchase. Init builds the preview, shows the price
 * and connects the buttons; TryBuy either points to the missing resources or gives the gun and
 * takes the payment. _skinInfo tells whether a sale is open, and DeInit closes it after a
 * purchase, on withdrawal by the plate or on destruction.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.Economy;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Wardrobe.Previews;
using Vantors.Game.Utilities;
using Weapon = Vantors.Game.Config.Customization.WeaponCustomizationConfig.SkinInfo;

namespace Vantors.Game.Ui.Results.Shop;

/// <summary>One gun of the shop, with its price and the button that buys and equips it.</summary>
public sealed class WeaponShopSlot : Behaviour
{
    private const float GearsCountSeconds = 1.2f;

    /// <summary>The gun that is for sale; null once it is bought or withdrawn.</summary>
    private Weapon? _skinInfo;
    /// <summary>
    /// Set by ShowPrice and left in place after the sale; _skinInfo, not this, tells whether the
    /// gun can be bought.
    /// </summary>
    private (int Coins, int Gears) _price;

    public event Action<Weapon>? OnSkinBought;

    public required SceneObject DefaultState { get; init; }

    /// <summary>Holds the label that says that the gun is equipped.</summary>
    public required SceneObject BoughtState { get; init; }

    public required SceneObject GunSlot { get; init; }
    public required Label NameText { get; init; }
    public required Button BuyButton { get; init; }
    public required Button BuyWithGearsButton { get; init; }
    public required IReadOnlyList<Label> BuyTextFields { get; init; }
    public required Label GearsPriceText { get; init; }
    public required Template NotEnoughMoneyTemplate { get; init; }
    public required Animator PlateAnimator { get; init; }

    public bool IsAffordable => NotEnoughResourcesResolver.CanAfford(_price.Coins, _price.Gears);

    private static WeaponCostConfigs Prices => WeaponCostConfigs.Instance;

    public async Task Init(Weapon skin)
    {
        // A refilled slot still holds the previous gun's model.
        GunSlot.RemoveChildren();
        await new WeaponSkinInfoCustomizeAdapter(skin).BuildPreview(GunSlot, isMask: false).WaitAsync(Alive);
        // The sale opens only after the preview is built, so a click before that buys nothing.
        _skinInfo = skin;
        NameText.Text = skin.VisibleName;
        ShowPrice(Prices.GetCost(skin.Name), Prices.GetGearsCost(skin.Name));
        BuyButton.Clicked += TryBuy;
        BuyWithGearsButton.Clicked += TryBuy;
        EventBus.AddListener<MoneyAgent.MoneyAmountChangedEvent>(OnMoneyChanged, Alive);
        // The first refresh waits for the plate's entrance to finish; later ones follow changes in
        // money.
        await PlateAnimator.Reaches(PopUpStates.Idle, Alive);
        RefreshButton();
    }

    /// <summary>The gun stays on its plate, to leave with the screen.</summary>
    public void DeInit()
    {
        // Also runs when nothing is for sale, such as before the first Init, so each step has to
        // cope with having nothing to undo.
        _skinInfo = null;
        BuyButton.Clicked -= TryBuy;
        BuyWithGearsButton.Clicked -= TryBuy;
        EventBus.RemoveListener<MoneyAgent.MoneyAmountChangedEvent>(OnMoneyChanged);
    }

    public void TryBuy()
    {
        // Copies the gun to a local, which the rest of the purchase needs because DeInit clears
        // the field.
        if (_skinInfo is not { } skin)
            return;

        var (coins, gears) = _price;
        if (!IsAffordable)
        {
            NotEnoughResourcesResolver.Resolve(coins, gears, BuyButton.Object, NotEnoughMoneyTemplate);
            return;
        }

        // Closes the sale before anything is given or charged. A further click then finds no gun,
        // and the payment below no longer triggers this slot's OnMoneyChanged.
        DeInit();
        FlyText.Dismiss(Object);
        ShowBought(true);
        RewardResolver.GiveWeapon(skin, SourceType.SoftCurrency);
        AudioManager.Play(Sounds.WeaponChange);
        GlobalSettings.PlayerBoughtGunLastLevel = Var.LevelsPlayed - 1;
        // Both currencies are charged; a gun with no coin price simply changes the coins by 0.
        MoneyAgent.ChangeMoneyAmount(-coins, MoneyAgent.MoneyChangeSource.Outcome, skin.Name);
        GearsAgent.ChangeRealGearsCountOverTime(-gears, GearsAgent.GearsChangeSource.GunPurchaseShop, GearsCountSeconds);
        // Raised last, because the shop may respond by refilling this very slot, and any step
        // after it would act on the new gun.
        OnSkinBought?.Invoke(skin);
    }

    protected override void OnDestroy() => DeInit();

    private void ShowPrice(int coins, int gears)
    {
        _price = (coins, gears);
        ShowBought(false);
        foreach (var text in BuyTextFields)
            text.Text = $"<sprite name=coin>{coins.ToShortNumberString()}";
        GearsPriceText.Text = $"<sprite name=gear>{gears.ToShortNumberString()}";
        // The gears price decides which button appears: a gun for 500 coins and 20 gears shows
        // only the gears button, and TryBuy checks and takes both amounts.
        BuyButton.Object.SetActive(gears == 0);
        BuyWithGearsButton.Object.SetActive(gears > 0);
    }

    private void ShowBought(bool isBought)
    {
        DefaultState.SetActive(!isBought);
        BoughtState.SetActive(isBought);
    }

    private void OnMoneyChanged(MoneyAgent.MoneyAmountChangedEvent _) => RefreshButton();

    /// <summary>Only the very first purchase is urged on the player.</summary>
    private void RefreshButton()
    {
        // Owning no list, an empty one or a single gun all count as not having bought yet; two
        // guns end the urging.
        var isFirstGun = Var.GetOwnedWeapons() is not { Length: > 1 };
        // Compares coins only, as the pump belongs to the coin button. With no gun for sale it is
        // false, which stops the pump.
        var isAffordable = _skinInfo is { } skin && MoneyAgent.GetCurrentAmountOfMoney() >= Prices.GetCost(skin.Name);
        BuyButton.Object.Get<Animator>()?.SetBool(ButtonParameters.IsPump, isFirstGun && isAffordable);
    }
}
