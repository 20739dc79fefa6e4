using System.Buffers;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Vantors.Game.Publisher;

/// <summary>Keeps analytics records as JSON lines. A full file replaces the one older file, so the two never outgrow twice the limit.</summary>
internal sealed class AnalyticsFile(string folder) : IDisposable
{
    public const string Name = "analytics.jsonl";
    public const string OlderName = "analytics.old.jsonl";
    public const int MostBytes = 512 * 1024;

    private readonly ArrayBufferWriter<byte> _line = new();
    private FileStream? _file;

    /// <summary>A record that cannot be written is dropped: analytics never get in the game's way.</summary>
    public void Append(AnalyticsRecord record)
    {
        Format(record);
        if (_line.WrittenCount > MostBytes)
            return;

        try
        {
            FileWithRoom().Write(_line.WrittenSpan);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Once(LogLevel.Warning, $"{Name} cannot be written, so analytics records are dropped.", exception);
        }
    }

    public void Dispose()
    {
        _file?.Dispose();
        _file = null;
    }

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

    private void Format(AnalyticsRecord record)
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
        _line.Write("\n"u8);
    }

    private FileStream FileWithRoom()
    {
        _file ??= Open();
        if (_file.Position + _line.WrittenCount <= MostBytes)
            return _file;

        Dispose();
        File.Move(Path.Combine(folder, Name), Path.Combine(folder, OlderName), overwrite: true);
        return _file = Open();
    }

    private FileStream Open()
    {
        Directory.CreateDirectory(folder);
        return new FileStream(Path.Combine(folder, Name), FileMode.Append, FileAccess.Write, FileShare.ReadWrite, bufferSize: 0);
    }
}
