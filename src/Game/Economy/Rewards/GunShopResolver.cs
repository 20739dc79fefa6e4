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
    public static bool CanShowGearsGuns() =>
        RemoteConfigWrapper.GunsOrderSoft.Count(GlobalSettings.IsWeaponSkinOpen) >= RemoteConfigWrapper.GunsOrderBuyCountBeforeGears;

    public static List<Weapon> GetShopSlotsFromFilteredOrders(List<Weapon> soft, List<Weapon> gears, bool canShowGearsGuns)
    {
        if (Var.GetOwnedWeapons() is not { Length: >= 2 })
            return [.. soft.Take(1)];
        if (!canShowGearsGuns || gears.Count == 0)
            return [.. soft.Take(2)];
        return soft.Count == 0 ? [.. gears.Take(2)] : [soft[0], gears[0]];
    }

    public static bool AnyShopSlotContainsGears() => GetShopSlots().Any(gun => WeaponCostConfigs.Instance.GetGearsCost(gun.Name) > 0);

    private static List<Weapon> Candidates(IEnumerable<int> order)
    {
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
