/*
 * Checks how rewards are handed out: chests, random guns, the gun shop and the timed gun offer.
 * The chest tests share the Chests helper, which builds a table where one reward set can be drawn,
 * so that chance decides little and the expected amounts are exact. The shop and offer tests
 * change the state in Var and look at what the resolvers make of it.
 */
using Vantors.Game.Config;
using Vantors.Game.Economy;
using Vantors.Game.Economy.Offers;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Economy;

public sealed class RewardTests : GameTest
{
    public RewardTests() => LoadConfiguration();

    [Fact]
    public void The_best_reward_comes_once_at_the_latest_when_its_chances_are_used_up()
    {
        // Both listed chances are 0, so the first two openings can't hit the best reward and the
        // third has to.
        var chests = Chests("""{"type":"money","value":500,"chests_p":[0,0]}""");

        // The chain is lazy, so each opening receives its reward before the next chest is opened,
        // as in play.
        var openings = Enumerable.Range(0, 4)
            .Select(_ => chests.OpenChest())
            .Select(isBest => (IsBest: isBest, Amount: chests.GiveReward(isBest)))
            .ToList();

        Assert.Equal([false, false, true, false], openings.Select(opening => opening.IsBest));
        // The two plain chests come in random order, hence the sorting. The best reward and the
        // fourth opening, which has no amounts left, both return -1.
        Assert.Equal([200, 100, -1, -1], openings.Select(opening => opening.Amount).OrderDescending());
    }

    [Fact]
    public void A_random_gun_is_a_new_one_and_with_none_left_it_becomes_all_the_amounts_together()
    {
        const string AnyGun = """{"type":"gun","value":-1}""";
        var guns = GlobalSettings.GetWeaponInfos();
        // Owning all guns but the last leaves a single possible result for the random draw.
        guns.SkipLast(1).ToList().ForEach(gun => Var.SetOwnedWeapon(gun.Id));

        Assert.True(ChestRewardLogic.IsGunRewardAvailable(Chests(AnyGun).CurrentRewardSet));
        Assert.Equal(guns[^1].Id, Chests(AnyGun).GiveReward(isBestReward: true));
        Assert.Equal(guns[^1].Id, Var.WeaponSkinInfoId);

        // The last gun was handed out above, so this chest finds none left and pays 100 + 200 =
        // 300 in the set's default type, shields.
        var emptyHanded = Chests(AnyGun);
        Assert.False(ChestRewardLogic.IsGunRewardAvailable(emptyHanded.CurrentRewardSet));
        emptyHanded.GiveReward(isBestReward: true);
        Assert.Equal((RewardTypes.Shields, 300), (emptyHanded.GetBestRewardType(), emptyHanded.GetBestRewardAmount()));
    }

    [Fact]
    public void The_shop_grows_from_one_plate_to_two_and_later_deals_in_gears()
    {
        Var.SetOwnedWeapon(RemoteConfigWrapper.WeaponDefaultSkinId);
        Assert.Single(GunShopResolver.GetShopSlots());

        while (!GunShopResolver.CanShowGearsGuns())
        {
            Assert.False(GunShopResolver.AnyShopSlotContainsGears());
            // Buying the first slot drives the loop towards the stage with gears. Until then no
            // slot may cost gears, and two plates must show after each purchase.
            Var.SetOwnedWeapon(GunShopResolver.GetShopSlots()[0].Id);
            Assert.Equal(2, GunShopResolver.GetShopSlots().Count);
        }

        Assert.True(GunShopResolver.AnyShopSlotContainsGears());
    }

    [Theory]
    [InlineData(LastChanceState.TimeNotExceeded, LastChanceState.TimeExceeded)]
    [InlineData(LastChanceState.Refused, LastChanceState.Refused)]
    public void An_offer_that_runs_out_keeps_what_the_player_has_said(LastChanceState before, LastChanceState after)
    {
        GunOfferService.ForceActivateGunOffer(11);
        // Set after the activation, so that the player's answer belongs to the running offer.
        Var.GunOfferLastChanceState = before;
        // One second past the limit, so that the offer has surely run out when it is updated.
        CurrentRun.Step(RemoteConfigWrapper.GunOfferTimeSeconds + 1);
        GunOfferService.UpdateGunOfferState();

        Assert.Equal(after, Var.GunOfferLastChanceState);
    }

    private static ChestRewardLogic Chests(string bestReward)
    {
        // The outer sets have weight 0, which leaves the middle one to be drawn. In this raw
        // string double braces insert the best reward and single ones are plain JSON.
        var chests = new ChestRewardLogic(
            $$"""{"config":[{"p":0},{"p":2,"chests":[100,200],"default_reward_type":"shields","best_reward":{{bestReward}}},{"p":0}]}""");
        // A set has to be selected before a chest can be opened or a reward given.
        chests.SelectCurrentRewardSet();
        return chests;
    }
}
