namespace Vantors.Game.Config;

/// <summary>The price table of the guns, read on first use and kept for the run. A gun that is not listed costs nothing.</summary>
public sealed class WeaponCostConfigs
{
    private readonly Dictionary<string, WeaponCost> _byName = [];

    public WeaponCostConfigs()
    {
        foreach (var row in RemoteConfigWrapper.Parsed(nameof(OrvaneGameConfig.weapon_cost_config), JsonHelper.RequireRows<WeaponCost>))
            _byName[row.Name] = row;
    }

    public static WeaponCostConfigs Instance => Run.State<WeaponCostConfigs>();

    public int GetCost(string weaponName) => _byName.GetValueOrDefault(weaponName)?.Cost ?? 0;

    public int GetGearsCost(string weaponName) => _byName.GetValueOrDefault(weaponName)?.Gears ?? 0;

    public string GetInappCost(string weaponName) => _byName.GetValueOrDefault(weaponName)?.InappCost ?? "";

    public bool CanBuyForReal(string weaponName) => GetInappCost(weaponName).Length > 0;
}

/// <summary>A gun's price in coins, in gears, and as the text of a price in money.</summary>
public sealed record WeaponCost(string Name = "", int Cost = 0, int Gears = 0, string InappCost = "");
