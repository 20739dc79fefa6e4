using Vantors.Game.Config;
using Vantors.Game.State;
using Weapon = Vantors.Game.Config.Customization.WeaponCustomizationConfig.SkinInfo;

namespace Vantors.Game.Analytics;

/// <summary>What the weapon shop after a level offered and sold, and how much is left for it to sell.</summary>
internal static class ShopResultAnalyticsData
{
    private static WeaponCostConfigs Prices => WeaponCostConfigs.Instance;

    public static Payload Of(IReadOnlyList<Weapon> offered, IReadOnlyList<Weapon> obtained)
    {
        var boughtForMoney = Var.GetOwnedIapWeapons();
        var owned = Var.GetOwnedWeapons() ?? [];
        var byGears = GlobalSettings.GetWeaponInfos().ToLookup(CostsGears, weapon => weapon.Id);
        return new Payload
        {
            ["offered_1"] = Describe(offered, 0, weapon => weapon.Name),
            ["offered_2"] = Describe(offered, 1, weapon => weapon.Name),
            ["choosed_1"] = Describe(obtained, 0, weapon => weapon.Name),
            ["choosed_2"] = Describe(obtained, 1, weapon => weapon.Name),
            ["cost_1"] = Describe(offered, 0, CoinPrice),
            ["cost_2"] = Describe(offered, 1, CoinPrice),
            ["cost_1_2"] = Describe(offered, 0, GearsPrice),
            ["cost_2_2"] = Describe(offered, 1, GearsPrice),
            ["soft_currency"] = Var.Coins,
            ["gears_currency"] = Var.Gears,
            ["soft_weapon"] = byGears[false].Intersect(owned).Except(boughtForMoney).Count(),
            ["gears_weapon"] = byGears[true].Intersect(owned).Except(boughtForMoney).Count(),
            ["iap_weapons"] = boughtForMoney.Length,
            ["all_weapons"] = $"{byGears[false].Count()},{byGears[true].Count()}",
            ["ended_content"] = $"{SoldOut(byGears[false])},{SoldOut(byGears[true])}",
            ["type_receipt"] = $"{Describe(obtained, 0, PriceKind)},{Describe(obtained, 1, PriceKind)}",
        };

        int SoldOut(IEnumerable<int> ids) => ids.All(owned.Contains) ? 1 : 0;
    }

    private static string Describe(IReadOnlyList<Weapon> weapons, int index, Func<Weapon, string> describe) =>
        weapons.ElementAtOrDefault(index) is { } weapon ? describe(weapon) : "";

    private static bool CostsGears(Weapon weapon) => Prices.GetGearsCost(weapon.Name) > 0;

    private static string CoinPrice(Weapon weapon) => $"{Prices.GetCost(weapon.Name)}";

    private static string GearsPrice(Weapon weapon) => $"{Prices.GetGearsCost(weapon.Name)}";

    private static string PriceKind(Weapon weapon) => CostsGears(weapon) ? "gears" : "soft";
}
