using System.Text.Json;
using Vantors.Engine.Storage;
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Tables;

namespace Vantors.Game.Publisher;

/// <summary>Stands for the server's answer: the built-in values, overlaid by the shipped file and then by the player's own.</summary>
internal static class GameSettings
{
    public const string FileName = "game_settings.json";

    /// <summary>What is this many times slower than built in, or takes that much longer, would keep a level from ever ending.</summary>
    private const float MostPatience = 10;

    /// <summary>How fast the helicopter, the bullets and, while a hostage is in danger, time itself are.</summary>
    private static readonly string[] Speeds =
    [
        nameof(OrvaneGameConfig.movement_speed_min),
        nameof(OrvaneGameConfig.movement_speed_max),
        nameof(OrvaneGameConfig.movement_speed_default),
        nameof(OrvaneGameConfig.max_helicopter_speed),
        nameof(OrvaneGameConfig.cover_mode_bullet_speed_modifier),
        nameof(OrvaneGameConfig.agent_warning_timescale),
    ];

    /// <summary>How long the player waits for the next shot, and for the way out of a screen.</summary>
    private static readonly string[] Waits =
    [
        nameof(OrvaneGameConfig.aim_autoshoot_rate_modifier_vanilla),
        nameof(OrvaneGameConfig.aim_autoshoot_rate_modifier_bossmode),
        nameof(OrvaneGameConfig.cover_mode_shoot_rate_modifier),
        nameof(OrvaneGameConfig.cover_mode_burst_rate_modifier),
        nameof(OrvaneGameConfig.delay_continue),
        nameof(OrvaneGameConfig.delay_continue_boosters),
        nameof(OrvaneGameConfig.event_seconds_before_close_button),
        nameof(OrvaneGameConfig.boss_seconds_before_close_button),
        nameof(OrvaneGameConfig.second_until_show_close_button_rate_game_store),
    ];

    public static OrvaneGameConfig Load()
    {
        var settings = new OrvaneGameConfig();
        var shipped = Asset.Require<TextAsset>(FileName);
        Overlay(settings, $"The shipped {FileName}", () => shipped.Text);

        var path = Path.Combine(Run.Options.DataFolder, FileName);
        if (File.Exists(path))
            Overlay(settings, path, () => File.ReadAllText(path));

        return settings;
    }

    private static void Overlay(OrvaneGameConfig settings, string source, Func<string> readText)
    {
        try
        {
            using var document = DataFile.Parse(readText());
            if (document.RootElement.ValueKind != JsonValueKind.Object)
                throw new DataException("the text is no JSON object");

            foreach (var entry in document.RootElement.EnumerateObject())
                Apply(settings, source, entry);
        }
        catch (Exception exception) when (exception is DataException or InvalidOperationException || DataFolders.IsFileTrouble(exception))
        {
            Log.Error($"{source} cannot be read ({exception.Message.TrimEnd('.')}); the game goes on without it.");
        }
    }

    private static void Apply(OrvaneGameConfig settings, string source, JsonProperty entry)
    {
        try
        {
            var field = OrvaneGameConfig.FieldOf(entry.Name) ?? throw new DataException("there is no such setting");
            var value = DataFile.ReadValue(entry.Value, field.FieldType);
            Check(entry.Name, value);
            field.SetValue(settings, value);
        }
        catch (FormatException exception)
        {
            Log.Error($"{source}: \"{entry.Name}\" is ignored ({exception.Message}).");
        }
    }

    /// <summary>Refuses a value that names no file or table of the game, or with which no level could start or be won.</summary>
    private static void Check(string key, object value)
    {
        if (key == nameof(OrvaneGameConfig.levels_on_stage) && value is < 2)
            throw new DataException("a stage needs a level before its boss");

        if (key == nameof(OrvaneGameConfig.chunks_per_level) && (int)value > RemoteConfigWrapper.BuiltIn.chunks_per_level * MostPatience)
            throw new DataException("nobody can clear that many floors");

        if (Speeds.Contains(key) && !((float)value >= BuiltIn(key) / MostPatience))
            throw new DataException("nothing can be won at such a speed");

        if (Waits.Contains(key) && !((float)value <= BuiltIn(key) * MostPatience))
            throw new DataException("nobody can wait that long");

        if (key == nameof(OrvaneGameConfig.levels_config_path))
            RemoteConfigWrapper.CheckFile(LevelsConfig.KeyOf((string)value));
        else if (value is string text)
            RemoteConfigWrapper.CheckIfTable(key, text);
    }

    private static float BuiltIn(string key) => (float)OrvaneGameConfig.FieldOf(key)!.GetValue(RemoteConfigWrapper.BuiltIn)!;
}
