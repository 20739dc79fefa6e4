using Vantors.Engine.Storage;
using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.Config.Customization;
using Vantors.Game.Publisher;
using Vantors.Game.State;

namespace Vantors.Game.Economy.Rewards;

/// <summary>Which outfit part and helicopter are won next, and the one way to make a skin the player's own, saved at once.</summary>
public static class RewardResolver
{
    /// <summary>What analytics call the level-complete screen, where most skins are won.</summary>
    public const string WinScreenName = "win_screen";

    public static int[] GetOrderCharacters() =>
        [.. RemoteConfigWrapper.Parsed(nameof(OrvaneGameConfig.character_skin_order), RemoteLists.IntsOrEmpty)];

    /// <summary>The first part of the order that is neither owned nor skipped. Ids without a record are passed over.</summary>
    public static CharacterCustomizationConfig.SkinInfo? NextCharacterSkinId() => GetOrderCharacters()
        .Except([.. Var.GetOwnedCharacters() ?? [], .. Var.GetSkipCharacters()])
        .Select(GlobalSettings.GetCharacterInfos().FindById)
        .FirstOrDefault(part => part is not null);

    /// <summary>The first helicopter of the order that is neither owned nor skipped. An id without a record ends the order.</summary>
    public static HelicopterCustomizationConfig.SkinInfo? NextHelicopterSkinId() => RemoteConfigWrapper.HelicopterSkinsOrder
        .Except([.. Var.GetOwnedHelicopters(), .. Var.GetSkipHelicopters()])
        .Select(GlobalSettings.GetHelicopterInfos().FindById)
        .FirstOrDefault();

    public static void SetWeaponOwned(int weaponId, SourceType source, string screen)
    {
        var owned = Var.GetOwnedWeapons() ?? [];
        if (owned.Contains(weaponId))
            return;

        if (source == SourceType.IAP)
            Var.AddOwnedIapWeapon(weaponId);
        LogAnalytics.ItemObtained(GlobalSettings.GetWeaponSkinInfo(weaponId).Name, "weapon", source, owned.Length, screen);
        Var.SetOwnedWeapon(weaponId);
        SavedValues.Flush();
    }

    public static void SetCharacterOwned(CharacterCustomizationConfig.SkinInfo skin, SourceType source, string screen)
    {
        LogAnalytics.ItemObtained(skin.Name, "character", source, Var.GetOwnedCharacters()?.Length ?? 0, screen);
        Var.SetOwnedCharacter(skin.Id);
        Var.RemoveSkipCharacter(skin.Id);
        SavedValues.Flush();
    }

    public static void SetHelicopterOwned(int skinId, SourceType source, string screen)
    {
        var name = GlobalSettings.GetHelicopterSkinInfo(skinId).Name;
        LogAnalytics.ItemObtained(name, "helicopter", source, Var.GetOwnedHelicopters().Length, screen);
        Var.SetOwnedHelicopters(skinId);
        Var.RemoveSkipHelicopter(skinId);
        SavedValues.Flush();
    }

    /// <summary>Makes a gun the player's own and equips it.</summary>
    public static void GiveWeapon(WeaponCustomizationConfig.SkinInfo gun, SourceType source, string screen = WinScreenName)
    {
        SetWeaponOwned(gun.Id, source, screen);
        Var.WeaponSkinInfoId = gun.Id;
    }

    /// <summary>Makes an outfit part the player's own and puts it on the gunner.</summary>
    public static void GiveCharacter(CharacterCustomizationConfig.SkinInfo part, SourceType source)
    {
        part.Select();
        SetCharacterOwned(part, source, WinScreenName);
        if (Data.SceneLinks.HasPlayer)
            Data.SceneLinks.Player.SetSkin(part);
    }

    /// <summary>Makes a helicopter the player's own and the one that flies from the next level on.</summary>
    public static void GiveHelicopter(HelicopterCustomizationConfig.SkinInfo helicopter, SourceType source)
    {
        Var.HelicopterSkinInfoId = helicopter.Id;
        SetHelicopterOwned(helicopter.Id, source, WinScreenName);
    }
}
