/*
 * Turns saved values into indented JSON and back. Write sorts each value into the group of its
 * kind, and Read takes the kind from the group alone, so both must agree on group names and on how
 * a value is spelled. Read accepts a file whole or not at all: one missing group or unreadable
 * entry makes the result null.
 */
using System.Globalization;
using System.Text.Json;

namespace Vantors.Engine.Storage;

/// <summary>One saved value: exactly one member is set.</summary>
internal readonly record struct SavedValue(int? Int = null, float? Float = null, string? Text = null);

/// <summary>The save file's contents: a JSON object with one group for each kind of value.</summary>
internal static class SaveFormat
{
    private const string Ints = "ints";
    private const string Floats = "floats";
    private const string Texts = "texts";

    /// <summary>
    /// A value with no member set belongs to no group and is left out.
    /// </summary>
    public static void Write(Stream stream, KeyValuePair<string, SavedValue>[] values)
    {
        using var json = new Utf8JsonWriter(stream, new JsonWriterOptions { Indented = true });
        json.WriteStartObject();
        WriteGroup(Ints, value => value.Int is not null, value => json.WriteNumberValue(value.Int!.Value));

        // As texts, because JSON has no numbers for infinity and NaN.
        WriteGroup(Floats, value => value.Float is not null, value => json.WriteStringValue(FormattableString.Invariant($"{value.Float}")));
        WriteGroup(Texts, value => value.Text is not null, value => json.WriteStringValue(value.Text));
        json.WriteEndObject();

        void WriteGroup(string name, Func<SavedValue, bool> belongs, Action<SavedValue> write)
        {
            json.WriteStartObject(name);
            // Ordinal order makes the same values give the same file, whatever order they come in.
            foreach (var (key, value) in values.Where(entry => belongs(entry.Value)).OrderBy(entry => entry.Key, StringComparer.Ordinal))
            {
                json.WritePropertyName(key);
                write(value);
            }

            json.WriteEndObject();
        }
    }

    /// <summary>The values in a file, or null when it is not a whole save file.</summary>
    public static Dictionary<string, SavedValue>? Read(byte[] bytes)
    {
        try
        {
            using var json = JsonDocument.Parse(new MemoryStream(bytes));
            var values = new Dictionary<string, SavedValue>();
            foreach (var entry in json.RootElement.GetProperty(Ints).EnumerateObject())
                values[entry.Name] = new SavedValue(Int: entry.Value.GetInt32());
            // The invariant culture matches Write, so 0.5 reads back as 0.5 even where the system
            // uses a decimal comma.
            foreach (var entry in json.RootElement.GetProperty(Floats).EnumerateObject())
                values[entry.Name] = new SavedValue(Float: float.Parse(entry.Value.ToString(), CultureInfo.InvariantCulture));
            foreach (var entry in json.RootElement.GetProperty(Texts).EnumerateObject())
                values[entry.Name] = new SavedValue(Text: entry.Value.GetString() ?? "");
            return values;
        }
        catch (Exception error) when (error is JsonException or KeyNotFoundException or InvalidOperationException or FormatException)
        {
            // Reached for broken JSON, a missing group, or a number such as 3000000000 that does
            // not fit an int.
            return null;
        }
    }
}
