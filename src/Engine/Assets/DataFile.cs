using System.Text.Json;

namespace Vantors.Engine.Assets;

/// <summary>
/// Reads JSON, which may hold comments and trailing commas, into plain classes and records. Members are matched to public fields,
/// settable properties and constructor parameters, ignoring case and underscores; an absent member keeps the class's default.
/// A <see cref="System.Text.Json.Serialization.JsonPropertyNameAttribute"/> gives a member another name in the file.
/// </summary>
/// <remarks>
/// Enumerations are written by name, vectors as [x, y, z], rotations as Euler degrees, colours as "#rrggbb" or [r, g, b, a], and curves
/// as the points [[time, value], ...] that straight lines join. An <see cref="IAssetLink"/> is its key. A key for any other class is
/// loaded at once, "" being none. An element of a mixed list names its class, which shares the namespace of its base, in "$type".
/// </remarks>
public static class DataFile
{
    /// <summary>The ending of the files that are read into whichever class they are loaded as.</summary>
    public const string Ending = ".asset";

    private static readonly JsonDocumentOptions Syntax = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    /// <summary>Reads a record that may come from outside: unknown members are logged and ignored, all else that is wrong throws.</summary>
    /// <exception cref="DataException">The text is no JSON or does not fit the record.</exception>
    public static T Read<T>(string json) => (T)Read(json, typeof(T), new DataReader(strict: false));

    /// <exception cref="DataException">The text is no JSON.</exception>
    public static JsonDocument Parse(string json)
    {
        try
        {
            return JsonDocument.Parse(json, Syntax);
        }
        catch (JsonException exception)
        {
            throw new DataException($"the text is not valid JSON in line {exception.LineNumber + 1}", cause: exception);
        }
    }

    /// <summary>Reads one value of a parsed text.</summary>
    public static object ReadValue(JsonElement json, Type type) =>
        new DataReader(strict: false).Read(json, type) ?? throw new DataException("a value is missing");

    /// <summary>Reads authored data, in which a member that the class lacks is a mistake.</summary>
    internal static object Decode(TextAsset file, Type wanted) =>
        wanted.IsInstanceOfType(file) ? file : Read(file.Text, wanted, new DataReader(strict: true));

    private static object Read(string json, Type type, DataReader reader)
    {
        using var document = Parse(json);
        return reader.Read(document.RootElement, type) ?? throw new DataException("the text holds no record");
    }
}
