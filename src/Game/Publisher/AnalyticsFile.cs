/*
 * Serialises each record into one reused buffer and passes the text to a rolling file limited to
 * 524,288 bytes. Because calls share that buffer, one Append must end before the next begins.
 */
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
        // Without the reset, the new line would begin with the previous record.
        _line.ResetWrittenCount();
        using var json = new Utf8JsonWriter(_line, new JsonWriterOptions { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping });
        json.WriteStartObject();
        json.WriteString("time", Time.UtcNow);
        json.WriteString("record", record.Kind);
        foreach (var (name, value) in record.Fields)
            AnalyticsJson.WriteMember(json, name, value);
        json.WriteEndObject();
        // The writer holds back bytes until flushed, and its disposal at the end of the method
        // would come too late for WrittenSpan.
        json.Flush();
        _file.WriteLine(Encoding.UTF8.GetString(_line.WrittenSpan));
    }

    public void Dispose() => _file.Dispose();
}
