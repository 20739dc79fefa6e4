/*
 * Builds the lines that force a language, a weapon or a skin, each reading the present state when
 * its property is read. Language and weapon picks act at once, while skin picks only store a name
 * for the reloaded level. SkinChooser serves the roles that may wear either their own skins or the
 * player's outfits: it joins both lists into one and offers two views of the selection, BySkin and
 * ByOutfit. Both views write through the same Set.
 */
using Vantors.Game.Config.CharacterSkins;
using Vantors.Game.Publisher;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;
using Vantors.Game.State.Preferences;
using static Vantors.Game.Publisher.OrvaneLanguage;

namespace Vantors.Game.Debugging.Options;

/// <summary>The options that force a language, a gun or a skin on the game.</summary>
internal static class Looks
{
    private const string PlayerSkin = "Player";

    /// <summary>
    /// The position of a row is the index that the dropdown hands back, so names and languages must
    /// stay paired.
    /// </summary>
    private static readonly (string Name, OrvaneLanguage? Language)[] Languages =
    [
        ("Default", null), ("English", English), ("Russian", Russian), ("German", German), ("French", French), ("Spanish", Spanish),
        ("Italian", Italian), ("Portuguese", Portuguese), ("Japanese", Japanese), ("Chinese", ChineseSimplified), ("Korean", Korean),
    ];

    /// <summary>
    /// The list opens on "Default" whatever language is in force. Its null language falls back to
    /// overrideSystemLanguage, and the inner assignment stores the result in DebugLanguage before
    /// the same value goes to changeLanguage.
    /// </summary>
    public static Choice LanguagesDropdown => new("Language", [.. Languages.Select(row => row.Name)], 0, (index, _) =>
        Orvane.changeLanguage(Var.DebugLanguage = Languages[index].Language ?? Orvane.config.overrideSystemLanguage))
    {
        Reloads = true,
    };

    /// <summary>
    /// The pick is turned into a gun id through the same list that supplied the names, so sorting
    /// or filtering only one of them would equip the wrong gun.
    /// </summary>
    public static Choice WeaponsDropdown
    {
        get
        {
            var guns = GlobalSettings.GetWeaponInfos().ToList();
            var equipped = guns.FindIndex(gun => gun.Id == Var.WeaponSkinInfoId);
            return new("Player Weapon", guns.ConvertAll(gun => gun.Name), equipped, (index, _) => Equip(guns[index].Id)) { Reloads = true };
        }
    }

    /// <summary>
    /// "default" stores an empty name; a forced name that is missing from the table also shows as
    /// "default".
    /// </summary>
    public static Choice HeroicSkinsDropdown
    {
        get
        {
            var names = Asset.Require<HeroicSkinConfig>(HeroicSkinConfig.Key).Skins.Select(skin => skin.Name).ToList();
            var forced = names.IndexOf(GlobalSettings.DebugHeroicSkin);
            return Choice.OrNone("Heroic skin", "default", names, forced, (_, name) => GlobalSettings.DebugHeroicSkin = name)
                with
            { Reloads = true };
        }
    }

    public static SkinChooser TerroristSkinsDropdown => new(
        "Terrorist Skin", Data.Configs.EnemySkinConfig, Saved.EnemyCustomSkin, Saved.EnemyCustomSkinAdditionalInfo,
        name => Saved.EnemyCustomSkin = name, new(Saved.DebugSaveEnemyCustomSkin, on => Saved.DebugSaveEnemyCustomSkin = on));

    public static SkinChooser HostageSkinsDropdown => new(
        "Hostage Skin", Data.Configs.HostageSkinConfig, Saved.HostageCustomSkin, Saved.HostageCustomSkinAdditionalInfo,
        name => Saved.HostageCustomSkin = name, new(Saved.DebugSaveHostageCustomSkin, on => Saved.DebugSaveHostageCustomSkin = on));

    /// <summary>
    /// Without a KeepFlag, this line has no choice about outliving the run.
    /// </summary>
    public static SkinChooser SecondaryHostageSkinDropdown => new(
        "Secondary Hostage Skin", Data.Configs.HostageSkinConfig, Saved.SecondaryHostageCustomSkin,
        Saved.SecondaryHostageCustomSkinAdditionalInfo, name => Saved.SecondaryHostageCustomSkin = name, Keep: null);

    public static SkinChooser CoverHeroicSkinsDropdown => new(
        "Cover Heroic Skin", Data.Configs.HeroicSkinConfig, Saved.HeroicCustomSkin, Saved.HeroicCustomSkinAdditionalInfo,
        name => Saved.HeroicCustomSkin = name, new(Saved.DebugSaveHeroicCustomSkin, on => Saved.DebugSaveHeroicCustomSkin = on));

    private static PlayerPreferences Saved => Data.Preferences;

    private static void Equip(int gunId)
    {
        Var.WeaponSkinInfoId = gunId;
        // With no weapon holder in the scene only the id is changed.
        Scene.FindFirst<WeaponHolder>()?.UpdateWeapon();
    }

    /// <summary>Lists a role's skins and then the player's outfits. The saved values may name one of each; either can be shown.</summary>
    internal sealed record SkinChooser(
        string Label, CharacterSkinConfig Table, string Skin, string Outfit, Action<string> Set, KeepFlag? Keep)
    {
        /// <summary>
        /// Prefers the role's skin and falls back to the outfit if the saved skin is not in the
        /// list.
        /// </summary>
        public Choice BySkin => Showing(Skins.Contains(Skin));

        /// <summary>
        /// Prefers the outfit and falls back to the role's skin if the saved outfit is unknown.
        /// </summary>
        public Choice ByOutfit => Showing(!Outfits.Contains(Outfit));

        private static List<string> Outfits => GlobalSettings.GetCharactersConfig().GetSkinSetsNames();

        /// <summary>The chasing giants share the enemies' table, but nobody else can wear them.</summary>
        private List<string> Skins =>
            [.. Table.Skins.Select(skin => skin.Name).Except([PlayerSkin, .. Data.Configs.DestroyBossModeConfig.SkinNames])];

        /// <summary>
        /// A name may stand in both lists, so the outfit is searched from the end of the skins on.
        /// With skins a, b and outfits b, c, the outfit b is item 2 and not item 1. Skins come
        /// first, so their own index needs no shift. A name that is not found gives -1.
        /// </summary>
        private Choice Showing(bool showsSkin)
        {
            List<string> items = [.. Skins, .. Outfits];
            var shown = showsSkin ? Skins.IndexOf(Skin) : items.IndexOf(Outfit, Skins.Count);
            return new Choice(Label, items, shown, (_, name) => Set(name)) { Reloads = true, Keep = Keep };
        }
    }
}
