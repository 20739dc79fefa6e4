namespace Vantors.Engine.Assets;

/// <summary>Gives out assets by key. The same key gives the same object until it is released.</summary>
public static class Asset
{
    private static AssetCatalog Catalog => Run.Options.Assets;

    private static Dictionary<string, object> Loaded => Run.State<Shelf>().Loaded;

    public static bool Exists(string key) => Catalog.Contains(key);

    /// <summary>Loads on the spot. A missing asset gives null; so does a key that leads outside the content, with a logged error.</summary>
    public static T? Load<T>(string key) where T : class
    {
        if (AssetKey.IsConfined(key))
            return Loaded.ContainsKey(key) || Exists(key) ? Require<T>(key) : null;

        Log.Error(AssetException.Forbidden(key).Message);
        return null;
    }

    /// <summary>Loads on the spot. A missing, broken or mistyped asset throws an <see cref="AssetException"/>.</summary>
    public static T Require<T>(string key) where T : class => (T)Require(key, typeof(T));

    /// <inheritdoc cref="Require{T}"/>
    public static object Require(string key, Type type)
    {
        if (!Loaded.TryGetValue(key, out var asset))
            Loaded[key] = asset = Catalog.Create(key, type);

        return type.IsInstanceOfType(asset) ? asset : throw new AssetException(key, $"is a {asset.GetType().Name}, not a {type.Name}");
    }

    /// <summary>Like <see cref="Require{T}"/>. The task is complete on return unless the catalog holds the asset back.</summary>
    public static Task<T> LoadAsync<T>(string key) where T : class => LoadAsync<T>(key, Run.Alive);

    /// <summary>A load that ends with its owner, like a <see cref="Wait"/>, so that nothing after it runs.</summary>
    public static async Task<T> LoadAsync<T>(string key, CancellationToken owner) where T : class
    {
        await Wait.Frames(Catalog.Latency(key), owner);
        return Require<T>(key);
    }

    /// <summary>Loads many assets at once; the results are in the order of the keys.</summary>
    public static Task<T[]> LoadAllAsync<T>(IEnumerable<string> keys) where T : class => Task.WhenAll(keys.Select(LoadAsync<T>));

    /// <summary>Loads a template and makes an instance. Nothing is made if the scene or the parent has ended meanwhile.</summary>
    public static async Task<SceneObject> InstantiateAsync(string key, SceneObject? parent = null)
    {
        var scene = Scene.Alive;
        var template = await LoadAsync<Template>(key);
        if (parent?.Exists == false || (parent is null && scene.IsCancellationRequested))
            throw new OperationCanceledException();

        return template.Instantiate(parent);
    }

    /// <summary>Forgets a loaded asset, so that the next load makes it anew.</summary>
    public static void Release(string key) => Loaded.Remove(key);

    private sealed class Shelf
    {
        public Dictionary<string, object> Loaded { get; } = [];
    }
}
