using System.Text.Json;

namespace Vantors.Game.Config;

public static partial class RemoteConfigWrapper
{
    private const string FileMark = "outfile";

    /// <summary>The keys that carry a whole JSON table: either inline, or as "outfile:" and the name of a shipped file.</summary>
    private static readonly string[] TableKeys =
    [
        nameof(OrvaneGameConfig.winscreen_chests_rewards),
        nameof(OrvaneGameConfig.winscreen_boss_blue_chests_rewards),
        nameof(OrvaneGameConfig.winscreen_boss_golden_chests_rewards),
        nameof(OrvaneGameConfig.weapon_cost_config),
        nameof(OrvaneGameConfig.predefined_levels_loserates),
        nameof(OrvaneGameConfig.random_levels_loserates),
        nameof(OrvaneGameConfig.overridden_levels),
        nameof(OrvaneGameConfig.bonus_levels),
        nameof(OrvaneGameConfig.boss_event_config),
        nameof(OrvaneGameConfig.health_data_config),
        nameof(OrvaneGameConfig.boss_levels_config),
        nameof(OrvaneGameConfig.event_wave_rewards_config),
        nameof(OrvaneGameConfig.event_wave_rewards_override_config),
        nameof(OrvaneGameConfig.event_levels_config),
        nameof(OrvaneGameConfig.level_random_patterns_config),
        nameof(OrvaneGameConfig.level_cover_patterns_config),
        nameof(OrvaneGameConfig.level_boss_patterns_config),
        nameof(OrvaneGameConfig.level_event_patterns_config),
        nameof(OrvaneGameConfig.level_destroy_boss_patterns_config),
        nameof(OrvaneGameConfig.aim_sensitivity_settings),
        nameof(OrvaneGameConfig.cover_difficulty_config),
        nameof(OrvaneGameConfig.main_levels_config),
        nameof(OrvaneGameConfig.event_data_config_new),
        nameof(OrvaneGameConfig.health_boss_gun_multiplier_config),
    ];

    /// <summary>True once every table key holds JSON text.</summary>
    public static bool IsInitialized => Run.State<Memory>().IsInitialized;

    /// <summary>Replaces the values that name a file by that file's text. Start-up awaits this before anything reads a table.</summary>
    public static Task CashRemoteConfig() => CashOuterFileConfigs(RemoteConfig);

    /// <summary>Fails, leaving the record as it was, only when a built-in file is missing or broken.</summary>
    public static async Task CashOuterFileConfigs(OrvaneGameConfig config)
    {
        var tables = await Task.WhenAll(TableKeys.Select(key => ResolveTable(key, config.GetText(key))));
        for (var i = 0; i < tables.Length; i++)
            config.SetText(TableKeys[i], tables[i]);

        Run.State<Memory>().IsInitialized = true;
        Log.Info("RemoteConfigWrapper.CashOuterFileConfigs - OK");
    }

    /// <summary>The text of the file that a value names, or the value itself when it names none.</summary>
    public static async Task<string> GetConfigWithOtherFile(string value) =>
        value.Contains(FileMark) ? (await Asset.LoadAsync<TextAsset>(FileNamedBy(value))).Text : value;

    /// <exception cref="FormatException">The key is one of a table, and the value is neither a JSON object nor names a file.</exception>
    internal static void CheckIfTable(string key, string value)
    {
        if (!TableKeys.Contains(key))
            return;

        if (value.Contains(FileMark))
            CheckFile(FileNamedBy(value));
        else
            RequireJsonObject(value);
    }

    internal static void CheckFile(string assetKey)
    {
        if (!Asset.Exists(assetKey))
            throw new DataException($"the game has no file \"{assetKey}\"");
    }

    private static string FileNamedBy(string value) =>
        value.Split(':') is [_, var name, ..] ? $"Configs/{name}.json" : throw new FormatException("no file name follows a colon");

    private static async Task<string> ResolveTable(string key, string value)
    {
        var builtIn = BuiltIn.GetText(key);
        try
        {
            return RequireJsonObject(await GetConfigWithOtherFile(value));
        }
        catch (DataException exception) when (value == builtIn)
        {
            throw new AssetException(FileNamedBy(builtIn), $"is broken: {exception.Message}", exception);
        }
        catch (Exception exception) when (value != builtIn && exception is AssetException or FormatException)
        {
            Log.Error($"The setting \"{key}\" gives no table ({exception.Message.TrimEnd('.')}); its built-in file is used.");
            return await ResolveTable(key, builtIn);
        }
    }

    private static string RequireJsonObject(string text)
    {
        using var document = DataFile.Parse(text);
        return document.RootElement.ValueKind == JsonValueKind.Object ? text : throw new DataException("the text is no JSON object");
    }
}
