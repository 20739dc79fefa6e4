namespace Vantors.Content.ChunkSources;

/// <summary>The members of a { ... }. It notes which are asked for, so that a misspelt or misplaced one is an error.</summary>
internal sealed class Properties(SourceValue source)
{
    private readonly Dictionary<string, SourceValue> _members = source.Members;
    private readonly SortedSet<string> _asked = [];

    public SourcePlace Place => source.Place;

    /// <summary>Null when the member is absent or is written as null.</summary>
    public SourceValue? this[string name]
    {
        get
        {
            _asked.Add(name);
            return _members.GetValueOrDefault(name) is { IsNull: false } value ? value : null;
        }
    }

    /// <summary>Reads a { ... } whole, and refuses the members that <paramref name="read"/> has no use for.</summary>
    public static T Read<T>(SourceValue source, Func<Properties, T> read)
    {
        var properties = new Properties(source);
        var result = read(properties);
        properties.RefuseTheRest();
        return result;
    }

    /// <summary>The same, for a reader that has nothing to answer.</summary>
    public static void Use(SourceValue source, Action<Properties> read)
    {
        var properties = new Properties(source);
        read(properties);
        properties.RefuseTheRest();
    }

    public SourceValue Required(string name) => this[name] ?? throw Place.Error($"\"{name}\" is missing");

    public void RefuseTheRest()
    {
        foreach (var (name, value) in _members.Where(member => !_asked.Contains(member.Key) && !member.Value.IsNull))
            throw value.Place.Error($"\"{name}\" means nothing here; what does: {string.Join(", ", _asked)}");
    }
}
