/*
 * Picks the JSON form of a value by its runtime type. Write and WriteMember call each other for
 * nested payloads, and lists recurse through Write, so depth follows the data. What no case
 * matches is written as its text.
 */
using System.Text.Json;

namespace Vantors.Game.Publisher;

/// <summary>Writes what analytics records hold: numbers, flags, texts, lists, and payloads in payloads.</summary>
internal static class AnalyticsJson
{
    public static void WriteMember(Utf8JsonWriter json, string name, object? value)
    {
        json.WritePropertyName(name);
        Write(json, value);
    }

    public static void Write(Utf8JsonWriter json, object? value)
    {
        switch (value)
        {
            case null:
                json.WriteNullValue();
                break;
            case bool flag:
                json.WriteBooleanValue(flag);
                break;
            // Floats have their own case to keep their short form: 0.1f gives 0.1, but as a double
            // it would give 0.10000000149011612.
            case float number when float.IsFinite(number):
                json.WriteNumberValue(number);
                break;
            // The bounds apply to double alone. NaN and the infinities fail them and end as text
            // in the default case, since the writer throws on such numbers.
            case int or long or double and > double.MinValue and < double.MaxValue:
                json.WriteNumberValue(Convert.ToDouble(value));
                break;
            case object?[] items:
                json.WriteStartArray();
                foreach (var item in items)
                    Write(json, item);
                json.WriteEndArray();
                break;
            case IEnumerable<KeyValuePair<string, object?>> members:
                json.WriteStartObject();
                foreach (var (name, member) in members)
                    WriteMember(json, name, member);
                json.WriteEndObject();
                break;
            default:
                json.WriteStringValue(value.ToString());
                break;
        }
    }
}
