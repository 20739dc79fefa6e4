using Vantors.Game.Config;
using Vantors.Game.Config.Customization;
using Vantors.Game.LiveEvents;
using Character = Vantors.Game.Config.Customization.CharacterCustomizationConfig.SkinInfo;
using Helicopter = Vantors.Game.Config.Customization.HelicopterCustomizationConfig.SkinInfo;
using Weapon = Vantors.Game.Config.Customization.WeaponCustomizationConfig.SkinInfo;

namespace Vantors.Game.State;

// The weapons, outfits and helicopters that there are, and which of them the player owns. An unknown id stands for the default skin.
public static partial class GlobalSettings
{
    private const int OutfitParts = 3;

    public static Weapon? DebugTryGun { get => Get<Weapon?>(null); set => Set(value); }

    private static WeaponCustomizationConfig Weapons => Held<WeaponCustomizationConfig>();

    private static HelicopterCustomizationConfig Helicopters => Data.Configs.HelicopterCustomizationConfig;

    public static Task SetWeaponConfig(WeaponCustomizationConfig config) => Hold(config);

    public static Weapon GetWeaponSkinInfo(int skinId) => Known(Weapons.GetSkinInfo(skinId));

    public static Weapon GetCurrentWeaponSkinInfo() => GetWeaponSkinInfo(Var.WeaponSkinInfoId);

    public static IReadOnlyList<Weapon> GetWeaponInfos() => Weapons.SkinInfos;

    public static IReadOnlyList<int> GetWeaponRewardOrder() => Weapons.RewardOrder;

    public static List<Weapon> GetPremiumWeaponInfos() => Weapons.PremiumSkinInfos;

    public static List<Weapon> GetNonPremiumWeaponInfos() => Weapons.NonPremiumSkinInfos;

    public static bool IsWeaponSkinOpen(int weaponSkinId) => IsWeaponSkinOpen(weaponSkinId, Var.GetOwnedWeapons());

    public static bool IsWeaponSkinOpen(int weaponSkinId, int[]? ownedWeapons) => ownedWeapons?.Contains(weaponSkinId) == true;

    public static bool IsWeaponSkinExcluded(int weaponSkinId) => RemoteConfigWrapper.ExcludedWeaponIds?.Contains(weaponSkinId) == true;

    public static bool IsGunCustomizeOpen() => Var.GetOwnedWeapons()?.Length > 1;

    public static Task SetCharactersConfig(CharacterCustomizationConfig config) => Hold(config);

    public static CharacterCustomizationConfig GetCharactersConfig() => Held<CharacterCustomizationConfig>();

    public static IReadOnlyList<Character> GetCharacterInfos() => GetCharactersConfig().SkinInfos;

    public static Character GetCharacterSkinInfo(int skinId, SkinType type) => Known(GetCharactersConfig().GetSkinInfo(skinId, type));

    /// <summary>Without a part of the body there is no default, so an unknown id gives null.</summary>
    public static Character? GetCharacterSkinInfo(int skinId) => GetCharactersConfig().GetSkinInfo(skinId);

    public static Character GetCurrentHeadSkinInfo() => GetCharacterSkinInfo(Var.CharacterHeadSkinInfoId, SkinType.Head);

    public static Character GetCurrentBodySkinInfo() => GetCharacterSkinInfo(Var.CharacterBodySkinInfoId, SkinType.Body);

    public static Character GetCurrentLegsSkinInfo() => GetCharacterSkinInfo(Var.CharacterLegsSkinInfoId, SkinType.Legs);

    public static bool IsCharacterSkinOpen(int characterSkinId) => Var.GetOwnedCharacters()?.Contains(characterSkinId) == true;

    public static bool IsCharacterCustomizeOpen() => Var.GetOwnedCharacters()?.Length > OutfitParts || Var.GetSkipCharacters().Length > 0;

    public static IReadOnlyList<Helicopter> GetHelicopterInfos() => Helicopters.SkinInfos;

    /// <summary>Those that can be the player's own. One that events only lend is among them for a player who has won it before.</summary>
    public static IReadOnlyList<Helicopter> GetOwnableHelicopterInfos() =>
        [.. Helicopters.SkinInfos.Where(skin => !skin.IsOnLoan || IsHelicopterSkinOpen(skin.Id))];

    public static Helicopter GetHelicopterSkinInfo(int skinId) => Known(Helicopters.GetSkinInfo(skinId));

    public static Helicopter GetCurrentHelicopterSkinInfo() => GetHelicopterSkinInfo(Var.HelicopterSkinInfoId);

    /// <summary>The helicopter of the level: the player's own, unless a live event lends one.</summary>
    public static Helicopter GetFlownHelicopterSkinInfo() =>
        GetHelicopterSkinInfo(EventUtils.OverrideHelicopterSkin(Var.HelicopterSkinInfoId));

    public static bool IsHelicopterSkinOpen(int skinId) => Var.GetOwnedHelicopters().Contains(skinId);

    public static bool IsHelicopterCustomiseOpen() => Var.GetOwnedHelicopters().Length > 1 || Var.GetSkipHelicopters().Length > 0;

    private static T Known<T>(T? skin) where T : class =>
        skin ?? throw new InvalidOperationException($"The default skin is missing from the {typeof(T).DeclaringType?.Name}.");
}
