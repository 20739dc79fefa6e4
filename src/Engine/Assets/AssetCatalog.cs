namespace Vantors.Engine.Assets;

/// <summary>Turns a file into an asset of the wanted type.</summary>
public delegate object AssetDecoder(TextAsset file, Type wanted);

/// <summary>Knows every asset by its key: those made by code, and the files below the content root.</summary>
public sealed class AssetCatalog(string? contentRoot = null)
{
    private readonly Dictionary<string, Entry> _entries = ListFiles(contentRoot);
    private readonly Dictionary<string, AssetDecoder> _decoders = new() { [DataFile.Ending] = DataFile.Decode };

    /// <summary>How many frames the awaited load of a key takes. Tests raise it to let other things happen meanwhile.</summary>
    public Func<string, int> Latency { get; set; } = _ => 0;

    public IEnumerable<string> Keys => _entries.Keys.Order(StringComparer.Ordinal);

    /// <summary>The keys of the assets of a type that are made by code.</summary>
    public IEnumerable<string> KeysOf<T>() => Keys.Where(key => _entries[key].Type == typeof(T));

    public bool Contains(string key) => _entries.ContainsKey(key);

    /// <summary>Registers an asset that code makes when it is first asked for.</summary>
    public void Add<T>(string key, Func<T> create) where T : class
    {
        if (!_entries.TryAdd(key, new Entry(typeof(T), create)))
            throw new AssetException(key, "is registered twice");
    }

    public void AddTemplate(string key, Action<SceneObject> build) => Add(key, () => new Template(AssetKey.NameOf(key), build));

    /// <summary>Says how files with an ending such as ".wav" are read. All others are a <see cref="TextAsset"/>.</summary>
    public void AddDecoder(string ending, AssetDecoder decoder) => _decoders[ending] = decoder;

    public void Remove(string key) => _entries.Remove(key);

    internal object Create(string key, Type wanted)
    {
        if (!AssetKey.IsConfined(key))
            throw AssetException.Forbidden(key);
        if (!_entries.TryGetValue(key, out var entry))
            throw new AssetException(key, "does not exist");

        try
        {
            var asset = entry.Create();
            return asset is TextAsset file && _decoders.TryGetValue(Path.GetExtension(key), out var decode) ? decode(file, wanted) : asset;
        }
        catch (Exception exception)
        {
            throw new AssetException(key, $"is broken: {exception.Message.TrimEnd('.')}", exception);
        }
    }

    // A key is only ever looked up in this list and never becomes a path, so no key can reach another file.
    private static Dictionary<string, Entry> ListFiles(string? root) => !Directory.Exists(root)
        ? []
        : Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories).ToDictionary(
            file => Path.GetRelativePath(root, file).Replace('\\', '/'),
            file => new Entry(Type: null, () => new TextAsset(AssetKey.NameOf(file), File.ReadAllBytes(file))));

    private sealed record Entry(Type? Type, Func<object> Create);
}
