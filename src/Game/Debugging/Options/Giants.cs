/*
 * Builds the menu lines for boss and destroy-boss levels on top of the player's preferences. Each
 * property reads the saved values when it is made, and its callback writes the change back. Lines
 * with a Keep flag pair the value with a second preference that says whether it is kept. The blood
 * colour is the exception to the plain pattern: it lives in GlobalSettings, and only
 * SavedBloodColor also copies it into the preferences.
 */
using Vantors.Engine.Screens.Fields;
using Vantors.Game.Modes.Boss.Sequence;
using Vantors.Game.Modes.DestroyBoss.Sequence;
using Vantors.Game.State;
using Vantors.Game.State.Preferences;

namespace Vantors.Game.Debugging.Options;

/// <summary>The options of boss levels and destroy-boss levels.</summary>
internal static class Giants
{
    /// <summary>
    /// Levels.Listed does the work: it puts a "none" item first, so the saved index is -1 for none
    /// and 0 for the first level in the list.
    /// </summary>
    public static Choice BossLevelsDropdown => Levels.Listed(
        "Boss Level", BossGenerationElement.DebugListKey, "boss", Saved.DebugBossLevelIndex, index => Saved.DebugBossLevelIndex = index,
        new(Saved.DebugSaveBossLevelIndex, on => Saved.DebugSaveBossLevelIndex = on));

    /// <summary>
    /// The selection is looked up by BossCustomSkinAdditionalInfo, while a pick is written to
    /// BossCustomSkin. A name that is not in the table gives -1, as this list has no "none" item.
    /// </summary>
    public static Choice BossSkinsDropdown
    {
        get
        {
            var names = Data.Configs.BossSkinConfig.Skins.Select(skin => skin.Name).ToList();
            return new("Boss Skin", names, names.IndexOf(Saved.BossCustomSkinAdditionalInfo), (_, name) => Saved.BossCustomSkin = name)
            {
                Reloads = true,
                Keep = new(Saved.DebugSaveBossCustomSkin, on => Saved.DebugSaveBossCustomSkin = on),
            };
        }
    }

    /// <summary>
    /// Changes the colour for the running game only; nothing is written to the preferences.
    /// </summary>
    public static Entry BloodColor => new("Blood color:", ContentType.Standard, GlobalSettings.BossBloodColor.ToHex(), TrySetBlood);

    /// <summary>
    /// Keeps the label and content type of BloodColor but replaces the text and the way it is
    /// applied. Rewrite puts the missing "#" into the field, so "ff0000" then shows as "#ff0000".
    /// </summary>
    public static Entry SavedBloodColor => BloodColor with
    {
        Text = Saved.DebugBossBloodColor,
        Apply = TrySaveBlood,
        Rewrite = WithHash,
        Reloads = true,
        Keep = new(Saved.DebugSaveBossBloodColor, on => Saved.DebugSaveBossBloodColor = on),
    };

    public static Switch UseStartPosition =>
        new("Use Debug Start Position", Saved.DebugUseBossStartDolly, on => Saved.DebugUseBossStartDolly = on) { Reloads = true };

    /// <summary>
    /// The position counts only as a number from 0 to 10,000, and the getter is called again on
    /// each apply to refuse a value that is already set.
    /// </summary>
    public static Entry StartPosition =>
        Entry.Decimal("Level Start Position", () => Saved.DebugBossModeStartDolly, 0, 10_000, at => Saved.DebugBossModeStartDolly = at);

    public static Switch UseStartHealth =>
        new("Use Debug Start Health", Saved.DebugUseBossStartHealth, on => Saved.DebugUseBossStartHealth = on) { Reloads = true };

    /// <summary>
    /// Takes 1 to 1,000,000; zero is refused, so a boss cannot be set to start without health.
    /// </summary>
    public static Entry StartHealth =>
        Entry.Whole("Boss Start Health", Saved.DebugBossModeStartHealth, 1, 1_000_000, health => Saved.DebugBossModeStartHealth = health);

    public static Switch DestroyMode => new("Enable Destroy Mode", Destroy.DebugEnableMode, on => Destroy.DebugEnableMode = on)
    {
        Reloads = true,
        Keep = new(Destroy.DebugSaveEnableMode, on => Destroy.DebugSaveEnableMode = on),
    };

    public static Choice LevelsDropdown => Levels.Listed(
        "Level", GenerationElement.DebugListKey, "DestroyBoss", Destroy.DebugLevelIndex,
        index => Destroy.DebugLevelIndex = index, new(Destroy.DebugSaveLevelIndex, on => Destroy.DebugSaveLevelIndex = on));

    /// <summary>
    /// The "none" item stores an empty string in DebugSkin. A saved name that is not found gives
    /// index -1, which OrNone turns into that same first item.
    /// </summary>
    public static Choice SkinsDropdown
    {
        get
        {
            var names = Data.Configs.DestroyBossModeConfig.SkinNames.ToList();
            return Choice.OrNone("Skins", Choice.Nothing, names, names.IndexOf(Destroy.DebugSkin), (_, name) => Destroy.DebugSkin = name)
                with
            { Reloads = true, Keep = new(Destroy.DebugSaveSkin, on => Destroy.DebugSaveSkin = on) };
        }
    }

    private static PlayerPreferences Saved => Data.Preferences;

    private static DestroyBossPlayerPreferences Destroy => Saved.DestroyBoss;

    private static string WithHash(string text) => text.StartsWith('#') ? text : "#" + text;

    /// <summary>
    /// FromHex yields null for a text it cannot read; the colour in force then stays and the field
    /// reports failure.
    /// </summary>
    private static bool TrySetBlood(string text)
    {
        if (Color.FromHex(WithHash(text)) is not { } color)
            return false;

        GlobalSettings.BossBloodColor = color;
        return true;
    }

    private static bool TrySaveBlood(string text)
    {
        // The colour must be set first, because the text saved below is read back from
        // GlobalSettings. A refused text therefore leaves the preference untouched as well.
        if (!TrySetBlood(text))
            return false;

        // Saves the form that ToHex gives and not the typed text, so input with and without "#" is
        // stored alike.
        Saved.DebugBossBloodColor = GlobalSettings.BossBloodColor.ToHex();
        return true;
    }
}
