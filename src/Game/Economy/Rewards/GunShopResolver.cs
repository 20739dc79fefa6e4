/*
 * Filters two configured gun orders, one for coins and one that includes gears, and fills the
 * shop's slots from the front of each. Nothing is stored, so each call reflects the guns owned at
 * that moment.
 */
using Vantors.Game.Config;
using Vantors.Game.State;
using Weapon = Vantors.Game.Config.Customization.WeaponCustomizationConfig.SkinInfo;

namespace Vantors.Game.Economy.Rewards;

/// <summary>Which guns the shop offers after a win: at most two, and none that is worse than an owned one of its type.</summary>
public static class GunShopResolver
{
    public static List<Weapon> GetShopSlots() => GetShopSlotsFromFilteredOrders(
        Candidates(RemoteConfigWrapper.GunsOrderSoft), Candidates(RemoteConfigWrapper.GunsOrderGearsAndSoft), CanShowGearsGuns());

    /// <summary>Guns for gears appear once the player owns enough of those for coins.</summary>
    public static bool CanShowGearsGuns(IEnumerable<Weapon> softGuns) =>
        softGuns.Count(gun => GlobalSettings.IsWeaponSkinOpen(gun.Id)) >= RemoteConfigWrapper.GunsOrderBuyCountBeforeGears;

    /// <summary>
    /// Counts over the unfiltered order, because Candidates drops owned guns and would always leave
    /// a count of zero.
    /// </summary>
    public static bool CanShowGearsGuns() => CanShowGearsGuns(RemoteConfigWrapper.GunsOrderSoft.Select(GlobalSettings.GetWeaponSkinInfo));

    public static List<Weapon> GetShopSlotsFromFilteredOrders(List<Weapon> softGuns, List<Weapon> gearsGuns, bool canShowGears)
    {
        // With no gun or one gun owned, a single coin gun is offered, or none if that list is
        // empty.
        if (Var.GetOwnedWeapons() is not { Length: >= 2 })
            return [.. softGuns.Take(1)];
        if (!canShowGears || gearsGuns.Count == 0)
            return [.. softGuns.Take(2)];
        // Coin guns [A, B] and gears guns [X, Y] give [A, X]; without coin guns the result is [X,
        // Y].
        return softGuns.Count == 0 ? [.. gearsGuns.Take(2)] : [softGuns[0], gearsGuns[0]];
    }

    public static bool AnyShopSlotContainsGears() => GetShopSlots().Any(gun => WeaponCostConfigs.Instance.GetGearsCost(gun.Name) > 0);

    private static List<Weapon> Candidates(IEnumerable<int> order)
    {
        // A type missing from this lookup is compared with the default level. A gun equal to the
        // best owned level still qualifies.
        var bestOwned = GlobalSettings.GetHighestLevelsByGunTypesLookup();
        return
        [
            .. order.Select(GlobalSettings.GetWeaponSkinInfo).Where(gun =>
                gun.AvailableInShop
                && gun.GunLevel >= bestOwned.GetValueOrDefault(gun.GunType)
                && !GlobalSettings.IsWeaponSkinOpen(gun.Id)
                && !GlobalSettings.IsWeaponSkinExcluded(gun.Id)),
        ];
    }
}
