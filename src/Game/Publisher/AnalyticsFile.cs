using System.Buffers;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using Vantors.Engine.Storage;

namespace Vantors.Game.Publisher;

/// <summary>Keeps the latest analytics records in the data folder, one JSON object a line.</summary>
internal sealed class AnalyticsFile(string folder) : IDisposable
{
    public const string Name = "analytics.jsonl";
    public const int MostBytes = 512 * 1024;

    private readonly RollingFile _file = new(Path.Combine(folder, Name), MostBytes);
    private readonly ArrayBufferWriter<byte> _line = new();

    public void Append(AnalyticsRecord record)
    {
        _line.ResetWrittenCount();
        using var json = new Utf8JsonWriter(_line, new JsonWriterOptions { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping });
        json.WriteStartObject();
        json.WriteString("time", Time.UtcNow);
        json.WriteString("record", record.Kind);
        foreach (var (name, value) in record.Fields)
            WriteMember(json, name, value);
        json.WriteEndObject();
        json.Flush();
        _file.WriteLine(Encoding.UTF8.GetString(_line.WrittenSpan));
    }

    public void Dispose() => _file.Dispose();

    private static void WriteValue(Utf8JsonWriter json, object? value)
    {
        switch (value)
        {
            case null:
                json.WriteNullValue();
                break;
            case bool flag:
                json.WriteBooleanValue(flag);
                break;
            case float number when float.IsFinite(number):
                json.WriteNumberValue(number);
                break;
            case int or long or double and > double.MinValue and < double.MaxValue:
                json.WriteNumberValue(Convert.ToDouble(value));
                break;
            case object?[] items:
                json.WriteStartArray();
                foreach (var item in items)
                    WriteValue(json, item);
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

    private static void WriteMember(Utf8JsonWriter json, string name, object? value)
    {
        json.WritePropertyName(name);
        WriteValue(json, value);
    }
}
