using System.Text;
using System.Text.Json;
using Vantors.Game.Publisher;

namespace Vantors.Game.Analytics;

/// <summary>The data of an analytics record. Keys keep the place of their first insertion, which is part of the contract.</summary>
public sealed class Payload : OrderedDictionary<string, object?>
{
    public string ToJson()
    {
        using var text = new MemoryStream();
        using (var json = new Utf8JsonWriter(text))
            AnalyticsJson.Write(json, this);
        return Encoding.UTF8.GetString(text.GetBuffer(), 0, (int)text.Length);
    }
}
