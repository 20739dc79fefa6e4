using System.Collections;
using System.Text.Json;

namespace Vantors.Engine.Assets;

/// <summary>How numbers, texts, enumerations, vectors, colours and curves are written in data files.</summary>
internal static class DataValues
{
    private static readonly Dictionary<Type, Func<JsonElement, object?>> Readers = new()
    {
        [typeof(string)] = json => json.ValueKind == JsonValueKind.String ? TextOf(json) : null,
        [typeof(bool)] = json => json.ValueKind is JsonValueKind.True or JsonValueKind.False ? json.GetBoolean() : null,
        [typeof(int)] = json => json.ValueKind == JsonValueKind.Number && json.TryGetInt32(out var number) ? number : null,
        [typeof(ushort)] = json => json.ValueKind == JsonValueKind.Number && json.TryGetUInt16(out var number) ? number : null,
        [typeof(long)] = json => json.ValueKind == JsonValueKind.Number && json.TryGetInt64(out var number) ? number : null,
        [typeof(float)] = json => IsFloat(json) ? json.GetSingle() : null,
        [typeof(double)] = json => IsFloat(json) ? json.GetDouble() : null,
        [typeof(Vector2)] = json => Floats(json) is [var x, var y] ? new Vector2(x, y) : null,
        [typeof(Vector3)] = json => Floats(json) is [var x, var y, var z] ? new Vector3(x, y, z) : null,
        [typeof(Vector4)] = json => Floats(json) is [var x, var y, var z, var w] ? new Vector4(x, y, z, w) : null,
        [typeof(Quaternion)] = json => Floats(json) is [var x, var y, var z] ? Quaternion.Euler(x, y, z) : null,
        [typeof(Color)] = json => json.ValueKind == JsonValueKind.String ? Color.FromHex(TextOf(json)) : ListedColor(Floats(json)),
        [typeof(AnimationCurve)] = json => json.ValueKind == JsonValueKind.Array ? Curve([.. json.EnumerateArray().Select(Floats)]) : null,
    };

    /// <summary>Null when the type is none of the plain values.</summary>
    public static object? Read(JsonElement json, Type type)
    {
        if (type.IsEnum)
            return Constant(json.ValueKind == JsonValueKind.String ? TextOf(json) : json.GetRawText(), type);

        return Readers.TryGetValue(type, out var read) ? read(json) ?? throw Mismatch(json, type) : null;
    }

    public static object Constant(string name, Type type) =>
        Enum.TryParse(type, name, ignoreCase: true, out var value) && Enum.IsDefined(type, value)
            ? value
            : throw new DataException($"\"{name}\" is no {type.Name}");

    public static string TextOf(JsonElement json)
    {
        try
        {
            return json.GetString()!;
        }
        catch (InvalidOperationException exception)
        {
            throw new DataException("the text has a broken escape", cause: exception);
        }
    }

    public static DataException Mismatch(JsonElement json, Type type)
    {
        var found = json.GetRawText().ReplaceLineEndings(" ");
        return new DataException($"{(found.Length > 40 ? found[..40] + "..." : found)} stands where {Describe(type)} is expected");
    }

    public static string Describe(Type type) =>
        type == typeof(string) ? "a text"
        : type == typeof(int) || type == typeof(long) ? "a whole number"
        : type == typeof(float) || type == typeof(double) ? "a number"
        : type.IsAssignableTo(typeof(IEnumerable)) ? "a list"
        : $"a {type.Name}";

    private static bool IsFloat(JsonElement json) => json.ValueKind == JsonValueKind.Number && float.IsFinite(json.GetSingle());

    private static float[]? Floats(JsonElement json)
    {
        if (json.ValueKind != JsonValueKind.Array)
            return null;

        var numbers = new float[json.GetArrayLength()];
        for (var i = 0; i < numbers.Length; i++)
        {
            if (!IsFloat(json[i]))
                return null;

            numbers[i] = json[i].GetSingle();
        }

        return numbers;
    }

    private static AnimationCurve? Curve(float[]?[] points) =>
        points.All(point => point?.Length == 2) ? AnimationCurve.Linear([.. points.Select(point => (point![0], point[1]))]) : null;

    private static Color? ListedColor(float[]? channels) => channels switch
    {
        [var r, var g, var b] => new Color(r, g, b),
        [var r, var g, var b, var a] => new Color(r, g, b, a),
        _ => null,
    };
}
