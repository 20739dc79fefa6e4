using Vantors.Game.Config.Customization;
using Vantors.Game.Publisher;
using Vantors.Game.State;

namespace Vantors.Game.Tests.State;

/// <summary>A small table of guns and prices. An id's last digit is the gun's level, and its name is "gun" and the id.</summary>
internal static class TestArsenal
{
    public static void Install()
    {
        WeaponCustomizationConfig.SkinInfo[] guns =
        [
            Gun(14), Gun(11), Gun(12), Gun(13), Gun(23, premium: true), Gun(24, premium: true),
            Gun(31, GunType.Rocket), Gun(32, GunType.Rocket), Gun(41, GunType.Smg), Gun(42, GunType.Smg),
        ];
        GlobalSettings.SetWeaponConfig(new WeaponCustomizationConfig { SkinInfos = guns });
        Orvane.gameConfig.default_weapon_skin_id = 11;
        Orvane.gameConfig.weapon_cost_config = """
            { "config": [{ "name": "gun12", "cost": 500 }, { "name": "gun13", "gears": 40 }, { "name": "gun14", "inappcost": "1.99" }] }
            """;
    }

    private static WeaponCustomizationConfig.SkinInfo Gun(int id, GunType type = GunType.Pistol, bool premium = false) =>
        new() { Id = id, Name = $"gun{id}", GunType = type, GunLevel = id % 10, IsPremium = premium };
}
