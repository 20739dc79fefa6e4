/*
 * Parses a JSON source into a tree of values that each know their file and line. Readers then ask
 * a value for the type they need, and a wrong type or range throws an error that names that line.
 * Filled makes the copy of a group's tree for one use, leaving the tree itself as it was.
 */
using System.Text.Json;

namespace Vantors.Content.ChunkSources;

/// <summary>A JSON value that remembers where it was written, so that every complaint about it can name the line.</summary>
/// <param name="Content">A text, number, truth value, list of values, dictionary of values, or null.</param>
internal sealed record SourceValue(object? Content, SourcePlace Place)
{
    public bool IsNull => Content is null;

    public string Text => Content as string ?? throw Expected("a name in quotes");

    public float Number => Content as float? ?? throw Expected("a number");

    /// <summary>
    /// Numbers are held as floats, so 3 and 3.0 both pass and 3.5 does not.
    /// </summary>
    public int Whole => float.IsInteger(Number) ? (int)Number : throw Expected("a whole number");

    public ushort Count => Whole is >= 1 and <= ushort.MaxValue ? (ushort)Whole : throw Expected("a count of 1 or more");

    /// <summary>
    /// Both ends are allowed, while Positive refuses 0.
    /// </summary>
    public float Fraction => Number is >= 0 and <= 1 ? Number : throw Expected("a number from 0 to 1");

    public float Positive => Number > 0 ? Number : throw Expected("a number above 0");

    public bool Flag => Content as bool? ?? throw Expected("true or false");

    /// <summary>
    /// This is the value's own list, not a copy. Members likewise hands out its own dictionary.
    /// </summary>
    public List<SourceValue> Items => Content as List<SourceValue> ?? throw Expected("a list");

    /// <summary>The items of a list, or this value alone.</summary>
    public List<SourceValue> OneOrMore => Content as List<SourceValue> ?? [this];

    public Dictionary<string, SourceValue> Members => Content as Dictionary<string, SourceValue> ?? throw Expected("{ ... }");

    /// <summary>
    /// Exactly three items, each of them a number; a wrong item is reported at its own line.
    /// </summary>
    public Vector3 Vector => Content is List<SourceValue> and [var x, var y, var z]
        ? new Vector3(x.Number, y.Number, z.Number)
        : throw Expected("[x, y, z]");

    public Vector2 Pair => Content is List<SourceValue> and [var x, var y] ? new(x.Number, y.Number) : throw Expected("two numbers");

    /// <summary>
    /// Equal ends such as [2, 2] are allowed.
    /// </summary>
    public Vector2 Range => Pair.X <= Pair.Y ? Pair : throw Expected("the lower number first");

    /// <summary>A { } in this value's place.</summary>
    public SourceValue Empty => this with { Content = new Dictionary<string, SourceValue>() };

    /// <summary>
    /// A single number scales evenly: 2 gives (2, 2, 2).
    /// </summary>
    public Vector3 Scale => Content is float even ? new Vector3(even) : Vector;

    public static SourceValue Parse(string file, byte[] text)
    {
        var reader = new Utf8JsonReader(text, new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
        try
        {
            // The reader stands before the first token until it is moved. An empty file fails
            // here.
            reader.Read();
            var value = Read(ref reader, file, text);
            // Nothing may follow the value. This read throws if something does, where stopping
            // earlier would silently ignore the rest of the file.
            reader.Read();
            return value;
        }
        catch (JsonException exception)
        {
            // The exception counts lines from 0 and editors count from 1. The position at the end
            // of its message is cut off because the place already gives it.
            throw new SourcePlace(file, (int)(exception.LineNumber ?? 0) + 1).Error(exception.Message.Split(" LineNumber:")[0]);
        }
    }

    /// <summary>
    /// The names are checked first because Enum.Parse alone would also take numbers such as "7" and
    /// lists such as "A, B".
    /// </summary>
    public T Constant<T>() where T : struct, Enum => Enum.GetNames<T>().Contains(Text, StringComparer.OrdinalIgnoreCase)
        ? Enum.Parse<T>(Text, ignoreCase: true)
        : throw Place.Error($"\"{Text}\" is none of {string.Join(", ", Enum.GetNames<T>())}");

    /// <summary>A copy for one use of a group, with each "$name" replaced by the value of that parameter.</summary>
    public SourceValue Filled(Dictionary<string, SourceValue> parameters, SourcePlace usedAt) => Content switch
    {
        string and ['$', .. var name] => parameters.GetValueOrDefault(name) ?? throw Place.Error($"the group has no parameter \"{name}\""),
        List<SourceValue> items => Used(items.ConvertAll(item => item.Filled(parameters, usedAt)), usedAt),
        Dictionary<string, SourceValue> members =>
            Used(members.ToDictionary(member => member.Key, member => member.Value.Filled(parameters, usedAt)), usedAt),
        _ => Used(Content, usedAt),
    };

    public SourceException Expected(string what) => Place.Error($"expected {what}");

    private static SourceValue Read(ref Utf8JsonReader reader, string file, byte[] text)
    {
        var place = new SourcePlace(file, text.AsSpan(0, (int)reader.TokenStartIndex).Count((byte)'\n') + 1);
        // Containers are read recursively, which leaves the reader on their closing token. The
        // last case is a JSON null, which becomes a value with null content and keeps its place.
        object? content = reader.TokenType switch
        {
            JsonTokenType.StartArray => ReadItems(ref reader, file, text),
            JsonTokenType.StartObject => ReadMembers(ref reader, file, text),
            JsonTokenType.String => reader.GetString(),
            JsonTokenType.Number => float.IsFinite(reader.GetSingle()) ? reader.GetSingle() : throw place.Error("the number is too large"),
            JsonTokenType.True or JsonTokenType.False => reader.GetBoolean(),
            _ => null,
        };
        return new SourceValue(content, place);
    }

    private static List<SourceValue> ReadItems(ref Utf8JsonReader reader, string file, byte[] text)
    {
        var items = new List<SourceValue>();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
            items.Add(Read(ref reader, file, text));
        return items;
    }

    private static Dictionary<string, SourceValue> ReadMembers(ref Utf8JsonReader reader, string file, byte[] text)
    {
        // Names are told apart by case.
        var members = new Dictionary<string, SourceValue>();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            // The reader stands on the member's name here and must be moved on to its value before
            // Read is called.
            var name = reader.GetString()!;
            reader.Read();
            var value = Read(ref reader, file, text);
            // A repeated name is an error at the second value, where a plain assignment would
            // quietly let the last one win.
            if (!members.TryAdd(name, value))
                throw value.Place.Error($"\"{name}\" is given twice");
        }

        return members;
    }

    /// <summary>
    /// Keeps the line inside the group and adds the line that uses it, which in nested groups
    /// brings its own trail along. A value put in for a "$name" does not come through here and so
    /// keeps the place where it was written.
    /// </summary>
    private SourceValue Used(object? content, SourcePlace usedAt) => new(content, Place with { UsedAt = usedAt });
}
