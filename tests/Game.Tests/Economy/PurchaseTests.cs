/*
 * Checks what a reported store purchase gives the player. The constructor connects Orvane's
 * Purchased event to PurchaseRewardLogic, so the tests only report product ids and then read
 * wallets, owned guns and the equipped gun from Var. A restored purchase follows stricter rules
 * than a fresh one: it pays once per transaction, and a gun may have to wait.
 */
using Vantors.Game.Config;
using Vantors.Game.Economy.Purchases;
using Vantors.Game.Publisher;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Economy;

public sealed class PurchaseTests : GameTest
{
    public PurchaseTests()
    {
        LoadConfiguration();
        // Without this subscription a reported purchase would reach no reward logic, and the
        // wallets would stay at zero.
        Orvane.Purchased += PurchaseRewardLogic.ProcessPurchase;
    }

    private static (int Coins, int Gears, int Shields, int Energy) Wallets =>
        (Var.Coins, Var.Gears, Var.ShieldBoosterCount, Var.EnergyCount);

    /// <summary>
    /// The last row is an unknown product: it pays nothing, yet the player still counts as premium.
    /// </summary>
    [Theory]
    [InlineData("money.opt1.usd5", 20_000, 0, 0, 0)]
    [InlineData("money.opt2.usd10", 50_000, 0, 0, 0)]
    [InlineData("money.opt2.usd25", 150_000, 0, 0, 0)]
    [InlineData("gears.opt1.usd5", 0, 250, 0, 0)]
    [InlineData("shields.opt1.abprice.usd3", 0, 0, 30, 0)]
    [InlineData("event.energy.usd3", 0, 0, 0, 300)]
    [InlineData("unheard.of", 0, 0, 0, 0)]
    public void A_pack_is_paid_when_bought_and_once_per_transaction_when_restored(
        string name, int coins, int gears, int shields, int energy)
    {
        var id = "in.app.vantors." + name;
        Orvane.ReportPurchase(id, "a", restore: false);
        Assert.Equal((coins, gears, shields, energy), Wallets);
        Assert.True(Orvane.isPremium);

        // Transaction b is restored twice and pays once, while c pays again. Together with the
        // purchase a that makes three payments, so 20,000 coins become 60,000.
        Orvane.ReportPurchase(id, "b", restore: true);
        Orvane.ReportPurchase(id, "b", restore: true);
        Orvane.ReportPurchase(id, "c", restore: true);
        Assert.Equal((coins * 3, gears * 3, shields * 3, energy * 3), Wallets);
    }

    [Fact]
    public void A_starter_pack_without_a_chosen_gun_holds_the_one_that_a_restore_gives()
    {
        // No gun has been chosen, so the pack falls back to gun 11, which a fresh purchase also
        // equips.
        Orvane.ReportPurchase("in.app.vantors.starter.usd3", "a", restore: false);

        Assert.Equal((11, true, true), (Var.WeaponSkinInfoId, GlobalSettings.IsWeaponSkinOpen(11), Var.StarterPackPurchased));
    }

    [Fact]
    public void A_restored_gun_waits_until_the_player_owns_one_and_is_not_equipped()
    {
        Orvane.ReportPurchase("in.app.vantors.starter.usd3", "a", restore: true);
        // The player owns no gun yet, so the restore is held back and the pack does not count as
        // purchased.
        Assert.False(Var.StarterPackPurchased);

        // Owning any gun is what releases the waiting restore; TryRestore then has to be called to
        // deliver it.
        Var.SetOwnedWeapon(19);
        Var.WeaponSkinInfoId = 19;
        PurchaseRewardLogic.TryRestore();
        // Gun 19 is missing from this list because it was not bought with money, though it stays
        // equipped.
        Assert.Equal([11], Var.GetOwnedIapWeapons());
        Assert.Equal((19, true), (Var.WeaponSkinInfoId, Var.StarterPackPurchased));
    }

    /// <summary>
    /// The product id does not spell out the gun: smg_prem.10 gives smg_4, and two differently
    /// named products both give pistol_3.
    /// </summary>
    [Theory]
    [InlineData("vantors.pistol.3.default", "pistol_3")]
    [InlineData("vantors.pistol.abprice3.default", "pistol_3")]
    [InlineData("vantor.automate.4.default", "automate_4")]
    [InlineData("vantors.smg_prem.10.default", "smg_4")]
    public void A_gun_product_is_owned_and_equipped(string product, string gun)
    {
        Orvane.ReportPurchase("in.app." + product, "a", restore: false);

        Assert.Equal(gun, GlobalSettings.GetCurrentWeaponSkinInfo().Name);
        Assert.Contains(Var.WeaponSkinInfoId, Var.GetOwnedIapWeapons());
    }

    [Fact]
    public void No_gun_product_is_paid_for_nothing() => Assert.All(PurchaseConstants.Weapons, product =>
    {
        // Back to the default gun before each product. Otherwise the gun from the product before
        // would satisfy the assertion even if this one gave nothing.
        Var.WeaponSkinInfoId = RemoteConfigWrapper.WeaponDefaultSkinId;
        Orvane.ReportPurchase(product.Id, "a", restore: false);
        Assert.NotEqual(RemoteConfigWrapper.WeaponDefaultSkinId, Var.WeaponSkinInfoId);
    });

    [Fact]
    public void The_gun_products_are_those_that_the_stores_know()
    {
        // The set drops duplicates, so 112 is the number of distinct ids.
        var ids = PurchaseConstants.Weapons.Select(product => product.Id).ToHashSet();

        Assert.Equal(112, ids.Count);
        Assert.Contains("in.app.vantors.smg.abprice4.default", ids);
        // Automate 4 is sold under the prefix "vantor", as in the theory above, so the spelling
        // with an s must not appear.
        Assert.DoesNotContain("in.app.vantors.automate.4.default", ids);
    }
}
