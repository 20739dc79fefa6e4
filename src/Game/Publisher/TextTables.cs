using System.Text;
using System.Text.Json;

namespace Vantors.Game.Publisher;

/// <summary>
/// The game's messages. Each JSON file in a language's folder maps keys to a text, or to a list of variants of which one is drawn.
/// Only English is written, and every other language falls back to it.
/// </summary>
internal sealed class TextTables
{
    public const string EnglishFolder = "Texts/en/";

    public OrvaneLanguage Language { get; set; } = OrvaneLanguage.English;

    private Dictionary<string, string[]> English => field ??= Load(EnglishFolder);

    public string Get(string key, ReadOnlySpan<string?> values)
    {
        if (!English.TryGetValue(key, out var variants))
        {
            if (key.Length > 0)
                Log.Once(LogLevel.Error, $"There is no text \"{key}\", so the key itself is shown.");
            return key;
        }

        // Levels seed the shared generator, so a message without a choice must not draw from it.
        var message = variants.Length == 1 ? variants[0] : Rand.Pick(variants);
        return values.IsEmpty ? message : Fill(message, values);
    }

    /// <summary>One pass, so that a value that looks like a placeholder stays as it is.</summary>
    private static string Fill(string message, ReadOnlySpan<string?> values)
    {
        var text = new StringBuilder();
        for (var i = 0; i < message.Length; i++)
        {
            if (message.AsSpan(i) is ['{', >= '1' and <= '5' and var digit, '}', ..]
                && digit - '1' < values.Length && values[digit - '1'] is { } value)
            {
                text.Append(value);
                i += 2;
            }
            else
            {
                text.Append(message[i]);
            }
        }

        return text.ToString();
    }

    private static Dictionary<string, string[]> Load(string folder)
    {
        var messages = new Dictionary<string, string[]>();
        foreach (var file in Run.Options.Assets.Keys.Where(key => key.StartsWith(folder, StringComparison.Ordinal)))
        {
            try
            {
                using var table = DataFile.Parse(Asset.Require<TextAsset>(file).Text);
                foreach (var entry in table.RootElement.EnumerateObject())
                    messages[entry.Name] = VariantsOf(entry.Value);
            }
            catch (DataException exception)
            {
                throw new AssetException(file, $"is broken: {exception.Message}", exception);
            }
        }

        return messages;
    }

    private static string[] VariantsOf(JsonElement json) => json.ValueKind == JsonValueKind.Array
        ? (string[])DataFile.ReadValue(json, typeof(string[]))
        : [(string)DataFile.ReadValue(json, typeof(string))];
}
