/*
 * Turns a character's family into a template: a chain of fallbacks yields a name, the family's
 * config table yields the record, and the record gives its default or cover prefab. Several paths
 * also write an additional info preference, which HeroicSkins and HostageSkins read later. GetSkin
 * must therefore run before the skin initialises. These preferences are kept per kind of
 * character, not per character, so a later choice of the same kind overwrites an earlier one.
 */
using Vantors.Game.Characters;
using Vantors.Game.Config;
using Vantors.Game.Config.CharacterSkins;
using Vantors.Game.Config.Events;
using Vantors.Game.LiveEvents;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.State;
using Vantors.Game.State.Preferences;
using SkinRecord = Vantors.Game.Config.CharacterSkins.CharacterSkinConfig.CharacterSkinInfo;

namespace Vantors.Game.Skins.Choice;

/// <summary>
/// Chooses the skin template of a character's family. What else the chosen record says is left in the preferences, where the
/// sources on the template find it while the skin initialises.
/// </summary>
public static class KillableSkinGenerator
{
    /// <summary>
    /// Names the record that LookUp falls back to, and is also the value that Override reads as no
    /// wish at all.
    /// </summary>
    private const string Default = "default";

    /// <summary>The record that wears the wardrobe. It also stands for every outfit, and every name that contains its own.</summary>
    private const string Wardrobe = "Player";

    private static Configs Tables => Data.Configs;

    private static PlayerPreferences Preferences => Data.Preferences;

    /// <summary>
    /// Null outside an active event, so the name chains below move on to their next source.
    /// </summary>
    private static EventTypeConfig? ActiveEventTypes => EventUtils.IsActiveCurrentEvent() ? EventUtils.GetEventTypeConfig() : null;

    /// <summary>
    /// Returns null for a family without a case or when no record is found. The armored family
    /// takes the first record of its table, which must therefore not be empty.
    /// </summary>
    public static Template? GetSkin(HealthType family) => family switch
    {
        HealthType.Simple => GetSkinPrefabByName(SimpleEnemyName()),
        HealthType.Armored => Tables.ArmoredSkinConfig.Skins[0].DefaultPrefab,
        HealthType.Heroic => Tables.HeroicSkinConfig.TryGetSkinByName(Default)?.DefaultPrefab,
        HealthType.Hostage or HealthType.HostageGirl or HealthType.HostageSecondary => GetHostageSkin(family),
        HealthType.CoverModeArmored => GetCoverArmoredSkin(),
        HealthType.CoverModeCockroach => GetSkinPrefabByName("cockroach"),
        HealthType.CoverModeStrong => GetSkinPrefabByName(StrongEnemyName()),
        HealthType.CoverModeArmoredExplosive => GetSkinPrefabByName("ZombieMiddleExplosive"),
        HealthType.BossModeGiant => GetBossSkin(),
        HealthType.DestroyBoss => GetSkinPrefabByName(DestroyBossName()),
        _ => null,
    };

    /// <summary>
    /// Either branch goes through ChooseEnemy, so even a mere query overwrites
    /// EnemyCustomSkinAdditionalInfo.
    /// </summary>
    public static Template? GetSkinPrefabByName(string name) =>
        Data.LevelState.Mode.IsChase ? ChooseEnemy(name)?.CoverPrefab : ChooseEnemy(name)?.DefaultPrefab;

    /// <summary>
    /// Gives the default prefab even in a chase, but still overwrites the enemy's additional info.
    /// </summary>
    public static Template? GetSkinPrefabByNameForDummy(string name) => ChooseEnemy(name)?.DefaultPrefab;

    /// <summary>A debug override's name, or null when it is empty or "default".</summary>
    internal static string? Override(string name) => name == Default ? null : Present(name);

    /// <summary>
    /// Makes an empty name null, because ?? passes on only null.
    /// </summary>
    private static string? Present(string? name) => string.IsNullOrEmpty(name) ? null : name;

    /// <summary>
    /// The first name that is not null wins. With no event, an override of "default" and no bonus
    /// skin, the world's skin decides.
    /// </summary>
    private static string SimpleEnemyName() => ActiveEventTypes?.GetSkinVanilla(EventUtils.GetCurrentEventType())
        ?? Override(Preferences.EnemyCustomSkin)
        ?? Present(GlobalSettings.BonusLevelTerroristSkin)
        ?? Present(GlobalSettings.Worlds.TryGetWorldEnemySkin())
        ?? RemoteConfigWrapper.DefaultEnemySkin;

    private static string StrongEnemyName() => ActiveEventTypes?.GetSkinCoverStrong(EventUtils.GetCurrentEventType())
        ?? Present(GlobalSettings.Worlds.TryGetWorldCoverStrongSkin())
        ?? RemoteConfigWrapper.DefaultStronSkin;

    private static SkinRecord? ChooseEnemy(string name)
    {
        var (record, additionalInfo) = LookUp(Tables.EnemySkinConfig, name);
        Preferences.EnemyCustomSkinAdditionalInfo = additionalInfo;
        return record;
    }

    private static Template? GetHostageSkin(HealthType family)
    {
        var isSecondary = family == HealthType.HostageSecondary;
        // An event beats the player's override. HostageGirl shares the override of Hostage, but
        // ends at "default" instead of "Men".
        var name = EventUtils.TryGetHostageSkin()
            ?? Override(isSecondary ? Preferences.SecondaryHostageCustomSkin : Preferences.HostageCustomSkin)
            ?? (family == HealthType.Hostage ? "Men" : Default);

        var (record, additionalInfo) = LookUp(Tables.HostageSkinConfig, name);
        // HostageSkins.AdditionalInfo reads these same two preferences, split by the same
        // question, so both places must change together.
        if (isSecondary)
            Preferences.SecondaryHostageCustomSkinAdditionalInfo = additionalInfo;
        else
            Preferences.HostageCustomSkinAdditionalInfo = additionalInfo;
        return record?.DefaultPrefab;
    }

    private static Template? GetCoverArmoredSkin()
    {
        // Here the override comes before the event, the reverse of SimpleEnemyName.
        var name = Override(Preferences.HeroicCustomSkin)
            ?? ActiveEventTypes?.GetSkinCoverBoss(EventUtils.GetCurrentEventType())
            ?? Present(GlobalSettings.Worlds.TryGetWorldCoverArmoredSkin());
        // Stores the name itself, not the record's additional info, because HeroicSkins.CoverName
        // uses it as the key of a HeroicSkinConfig record.
        if (name is not null)
            Preferences.HeroicCustomSkinAdditionalInfo = name;
        return LookUp(Tables.HeroicSkinConfig, name ?? Default).Record?.CoverPrefab;
    }

    private static Template? GetBossSkin()
    {
        var wish = BossEventConfigWrapper.IsEventActive
            ? UniversalBossLogic.GetBossSkinName(BossEventConfigWrapper.GetBossId())
            : Override(Preferences.BossCustomSkin);
        // Bypasses LookUp, so an unknown wish leads to the level's boss and not to the "default"
        // record.
        var wished = wish is null ? null : Tables.BossSkinConfig.TryGetSkinByName(wish);

        // It overrules the level's boss, so an earlier fight's must not be left standing.
        Preferences.BossCustomSkinAdditionalInfo = wished?.AdditionalInfo ?? "";
        var record = wished ?? Tables.BossSkinConfig.TryGetSkinByName(LevelBossName());
        return record?.DefaultPrefab;
    }

    /// <summary>
    /// Uses Present and not Override, so "default" counts as a real name here.
    /// </summary>
    private static string DestroyBossName() => Present(Preferences.DestroyBoss.DebugSkin) ?? LevelBossName();

    private static string LevelBossName() => UniversalBossLogic.GetBossSkinName(UniversalBossLogic.GetBossIdByLevel());

    private static (SkinRecord? Record, string AdditionalInfo) LookUp(CharacterSkinConfig table, string name)
    {
        var record = table.TryGetSkinByName(name);
        if (record is null && (name.Contains(Wardrobe) || GlobalSettings.GetCharactersConfig().GetSkinSetsNames().Contains(name)))
            return (table.TryGetSkinByName(Wardrobe), name);

        record ??= StandIn(table, name);
        return (record, record?.AdditionalInfo ?? "");
    }

    /// <summary>
    /// Null when the table has no "default" record either, so callers must allow for it.
    /// </summary>
    private static SkinRecord? StandIn(CharacterSkinConfig table, string? unknownName)
    {
        Log.Once(LogLevel.Error, $"There is no character skin \"{unknownName}\"; \"{Default}\" is worn instead.");
        return table.TryGetSkinByName(Default);
    }
}
