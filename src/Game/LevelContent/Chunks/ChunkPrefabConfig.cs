namespace Vantors.Game.LevelContent.Chunks;

/// <summary>One row of the template table: the id by which chunk files name a template, and the template's key.</summary>
public sealed record ChunkPrefabObject(ushort Id, string Reference);

/// <summary>The table of the templates that chunks are made of. It keeps what it has loaded for later chunks.</summary>
public sealed class ChunkPrefabConfig
{
    public const string Key = "Configs/ChunkPrefabConfig.asset";

    private readonly Dictionary<ushort, Template> _loadedTemplates = [];
    private Dictionary<ushort, string>? _prefabReferences;

    public required IReadOnlyList<ChunkPrefabObject> Prefabs { get; init; }

    private Dictionary<ushort, string> PrefabReferences => _prefabReferences ??= IndexPrefabs();

    public bool ContainPrefab(ushort id) => PrefabReferences.ContainsKey(id);

    /// <summary>Loads, in one batch, those of the templates that the table holds and that are not loaded yet.</summary>
    public async Task LoadAssetsAsync(IEnumerable<ushort> ids)
    {
        var missing = ids.Distinct().Where(id => ContainPrefab(id) && !_loadedTemplates.ContainsKey(id)).ToList();
        var templates = await Asset.LoadAllAsync<Template>(missing.Select(id => PrefabReferences[id]));
        foreach (var (id, template) in missing.Zip(templates))
            _loadedTemplates[id] = template;
    }

    /// <summary>A new instance of a template, or null when the table does not hold the id.</summary>
    public SceneObject? InstantiatePrefab(ushort id, SceneObject? parent)
    {
        if (!PrefabReferences.TryGetValue(id, out var key))
            return null;

        try
        {
            return (_loadedTemplates.GetValueOrDefault(id) ?? Asset.Require<Template>(key)).Instantiate(parent);
        }
        catch (Exception exception)
        {
            Log.Error($"ChunkPrefabConfig prefab_id {id} is broken", exception);
            throw;
        }
    }

    /// <summary>The template of an id, or none if the table does not hold it.</summary>
    public async Task<Template?> LoadPrefab(ushort id)
    {
        await LoadAssetsAsync([id]);
        return _loadedTemplates.GetValueOrDefault(id);
    }

    public async Task<SceneObject?> InstantiatePrefabAsync(ushort id, SceneObject? parent) =>
        await LoadPrefab(id) is null || parent is { Exists: false } ? null : InstantiatePrefab(id, parent);

    public void UnloadAssets()
    {
        foreach (var id in _loadedTemplates.Keys)
            Asset.Release(PrefabReferences[id]);
        _loadedTemplates.Clear();
    }

    private Dictionary<ushort, string> IndexPrefabs()
    {
        var references = new Dictionary<ushort, string>();
        foreach (var (id, reference) in Prefabs)
        {
            if (!references.TryAdd(id, reference))
                throw new ChunkException($"the template table gives the id {id} to both \"{references[id]}\" and \"{reference}\"");
        }

        return references;
    }
}
