using System.Text.Json;

namespace Vantors.Game.Analytics;

/// <summary>The data of an analytics record. Keys keep the place of their first insertion, which is part of the contract.</summary>
public sealed class Payload : OrderedDictionary<string, object?>
{
    public string ToJson() => JsonSerializer.Serialize<IDictionary<string, object?>>(this);
}
