using Vantors.Game.Config;
using Vantors.Game.Config.Customization;
using Vantors.Game.Config.Tuning;
using Weapon = Vantors.Game.Config.Customization.WeaponCustomizationConfig.SkinInfo;

namespace Vantors.Game.State;

// Which gun the player is offered to try. Nothing here is cached: it is asked once for a level or a screen.
public static partial class GlobalSettings
{
    /// <summary>A gun to try is this many steps above the player's best, where there is such a gun.</summary>
    private const int TryGunLead = 2;

    private static readonly Dictionary<string, GunType> GunTypesByName =
        Enum.GetValues<GunType>().ToDictionary(type => type.ToString().ToLowerInvariant());

    public static Dictionary<GunType, int> GetHighestLevelsByGunTypesLookup() =>
        Enum.GetValues<GunType>().ToDictionary(type => type, type => Math.Max(0, BestOwnedGun(type)?.GunLevel ?? 0));

    /// <summary>The id of the best owned gun of a type, or -1. At equal level a premium gun wins, then the later one.</summary>
    public static int GetPlayersGunOfMaxLevelByType(GunType type) => BestOwnedGun(type)?.Id ?? -1;

    /// <summary>Climbs among the premium guns when the player's best is one and they reach that far, else among the others.</summary>
    public static Weapon? GetGunByTypeNLevelsMoreThanBestPlayers(GunType type, int n)
    {
        var best = BestOwnedGun(type);
        return (best?.IsPremium == true ? Climb(premium: true) : null) ?? Climb(premium: false);

        Weapon? Climb(bool premium)
        {
            var ladder = GetWeaponInfos()
                .Where(gun => gun.GunType == type && gun.IsPremium == premium)
                .OrderBy(gun => gun.GunLevel)
                .ToList();
            return ladder.ElementAtOrDefault(ladder.FindIndex(gun => gun == best) + n);
        }
    }

    /// <summary>Reads the remote list of the form "automate:26,shotgun:30".</summary>
    public static List<TryGunSequenceElement> GetTryGunSequence()
    {
        var sequence = new List<TryGunSequenceElement>();
        foreach (var item in RemoteConfigWrapper.TryGunSequence.Replace(" ", "").Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            if (item.Split(':') is not [var name, var level, ..] || !int.TryParse(level, out var startLevel))
                Log.Once(LogLevel.Error, $"The item \"{item}\" of \"try_gun_sequence\" is not of the form type:level and is skipped.");
            else if (GunTypesByName.TryGetValue(name, out var type))
                sequence.Add(new TryGunSequenceElement(type, startLevel));
            else
                Log.Error("Unknown weapon type: " + name);
        }

        return sequence;
    }

    /// <summary>The gun to try on a level. The types take turns, and guns that are sold for real money are preferred.</summary>
    public static Weapon? GetCurrentGunOfSequence(int level)
    {
        var started = GetTryGunSequence().FindAll(element => element.StartLevel <= level);
        if (started.Count == 0)
            return null;

        var turn = Math.Max(level - RemoteConfigWrapper.TryGunMinLevel, 0) / Math.Max(1, RemoteConfigWrapper.TryGunPeriod);
        var type = started[turn % started.Count].GunType;
        for (var steps = TryGunLead; GetGunByTypeNLevelsMoreThanBestPlayers(type, steps) is { } gun; steps++)
        {
            if (type == GunType.Rocket || WeaponCostConfigs.Instance.CanBuyForReal(gun.Name))
                return gun;
        }

        return GetGunByTypeNLevelsMoreThanBestPlayers(type, 1);
    }

    /// <summary>None when the remote text cannot be read.</summary>
    public static BoosterWeaponToLevelMapping GetWeaponBoosterMappings()
    {
        try
        {
            return DataFile.Read<BoosterWeaponToLevelMapping>(RemoteConfigWrapper.BoosterWeaponToLevelMapping);
        }
        catch (DataException exception)
        {
            Log.Once(LogLevel.Error, $"The setting \"booster_weapon_to_level_mapping\" is ignored: {exception.Message}");
            return new BoosterWeaponToLevelMapping();
        }
    }

    public static bool IsWeaponBoosterLevel(int level) => BoosterMappingOf(level) is not null;

    public static Weapon? GetBoosterWeaponSkinInfoByLevel(int level) =>
        BoosterMappingOf(level) is { } mapping ? GetWeaponSkinInfo(mapping.Id) : GetCurrentGunOfSequence(level);

    private static WeaponIdToLevelMapping? BoosterMappingOf(int level) =>
        GetWeaponBoosterMappings().Mappings.FirstOrDefault(mapping => mapping.Level == level);

    private static Weapon? BestOwnedGun(GunType type) => (Var.GetOwnedWeapons() ?? [])
        .Select(GetWeaponSkinInfo)
        .Where(gun => gun.GunType == type)
        .OrderBy(gun => (gun.GunLevel, gun.IsPremium))
        .LastOrDefault();
}
