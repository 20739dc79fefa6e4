using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vantors.Game.Config;

/// <summary>Reads and writes the tables whose rows are wrapped as {"config": [...]}.</summary>
public static class JsonHelper
{
    /// <summary>The rows; null when the object has no "config".</summary>
    /// <exception cref="DataException">The text is no JSON object, or a row does not fit.</exception>
    public static T[]? FromJson<T>(string text) => DataFile.Read<Wrapper<T>>(text).Config;

    /// <summary>Like <see cref="FromJson{T}"/>, but an object without "config" is a fault too.</summary>
    public static T[] RequireRows<T>(string text) => FromJson<T>(text) ?? throw new DataException("is missing", "config");

    public static string ToJson<T>(T[] rows, bool prettyPrint = false) => JsonSerializer.Serialize(
        new Wrapper<T> { Config = rows }, new JsonSerializerOptions { IncludeFields = true, WriteIndented = prettyPrint });

    private sealed class Wrapper<T>
    {
        [JsonPropertyName("config")]
        public T[]? Config { get; init; }
    }
}
