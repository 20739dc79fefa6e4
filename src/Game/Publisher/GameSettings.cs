using System.Text.Json;
using Vantors.Game.Config;

namespace Vantors.Game.Publisher;

/// <summary>Stands for the server's answer: the built-in values, overlaid by the shipped file and then by the player's own.</summary>
internal static class GameSettings
{
    public const string FileName = "game_settings.json";

    public static OrvaneGameConfig Load()
    {
        var settings = new OrvaneGameConfig();
        if (Asset.Load<TextAsset>(FileName) is { } shipped)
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
        catch (Exception exception)
            when (exception is DataException or InvalidOperationException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"{source} cannot be read ({exception.Message.TrimEnd('.')}); the game goes on without it.");
        }
    }

    private static void Apply(OrvaneGameConfig settings, string source, JsonProperty entry)
    {
        try
        {
            var field = OrvaneGameConfig.FieldOf(entry.Name) ?? throw new DataException("there is no such setting");
            field.SetValue(settings, DataFile.ReadValue(entry.Value, field.FieldType));
        }
        catch (DataException exception)
        {
            Log.Error($"{source}: \"{entry.Name}\" is ignored ({exception.Message}).");
        }
    }
}
