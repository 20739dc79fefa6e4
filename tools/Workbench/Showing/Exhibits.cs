using System.IO.Enumeration;
using Vantors.Game.LevelContent.Chunks;

namespace Vantors.Workbench.Showing;

/// <summary>The things that can be looked at alone: templates, screens and chunks.</summary>
internal static class Exhibits
{
    public static IEnumerable<string> Keys(AssetCatalog catalog) => catalog.KeysOf<Template>().Concat(catalog.Keys.Where(IsChunk));

    /// <exception cref="AssetException">Nothing matches.</exception>
    public static List<string> Matching(AssetCatalog catalog, string pattern)
    {
        var keys = Keys(catalog).Where(key => FileSystemName.MatchesSimpleExpression(pattern, key, ignoreCase: false)).ToList();
        return keys.Count > 0 ? keys : throw new AssetException(pattern, "is no template, screen or chunk");
    }

    public static bool IsChunk(string key) =>
        key.StartsWith("ChunksData/", StringComparison.Ordinal) && key.EndsWith(".bytes", StringComparison.Ordinal);

    public static Task<SceneObject> InstantiateAsync(string key) => IsChunk(key)
        ? ChunkEditor.InstantiateChunk(Asset.Require<TextAsset>(key), new SceneObject("Chunk"))
        : Asset.InstantiateAsync(key);
}
