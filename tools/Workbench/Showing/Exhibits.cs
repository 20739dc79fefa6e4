/*
 * Lists the keys that can be shown, matches them against a pattern and builds the object for one.
 * InstantiateAsync first offers the key to the stages, which start whatever the screen needs, and
 * otherwise makes a chunk or template from the catalog and has Mounting prepare it.
 */
using System.IO.Enumeration;
using Vantors.Content;
using Vantors.Game;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.Startup;
using Vantors.Game.State;

namespace Vantors.Workbench.Showing;

/// <summary>The things that can be looked at alone: templates, screens and chunks.</summary>
internal static class Exhibits
{
    public static AssetCatalog CreateCatalog()
    {
        var catalog = GameContent.CreateCatalog();
        ScreenSamples.Register(catalog);
        return catalog;
    }

    /// <summary>
    /// Union drops duplicates, so a key known both to the catalog and to a stage is listed once.
    /// </summary>
    public static IEnumerable<string> Keys(AssetCatalog catalog) => catalog.KeysOf<Template>().Concat(catalog.Keys.Where(IsChunk))
        .Union(MenuStage.Keys).Union(EventStage.Keys).Union(MapStage.Keys);

    /// <exception cref="AssetException">Nothing matches.</exception>
    public static List<string> Matching(AssetCatalog catalog, string pattern)
    {
        // The pattern may hold * and ?, and case counts.
        var keys = Keys(catalog).Where(key => FileSystemName.MatchesSimpleExpression(pattern, key, ignoreCase: false)).ToList();
        return keys.Count > 0 ? keys : throw new AssetException(pattern, "is no template, screen or chunk");
    }

    public static bool IsChunk(string key) =>
        key.StartsWith(ChunkFile.Folder, StringComparison.Ordinal) && key.EndsWith(ChunkFile.Ending, StringComparison.Ordinal);

    public static async Task<SceneObject> InstantiateAsync(string key, GameMode? mode = null)
    {
        // The stages go before the catalog, so a key that both know is shown by its stage. They do
        // not get the mode.
        if (MenuStage.Takes(key))
            return await MenuStage.ShowAsync(key);

        if (EventStage.Takes(key))
            return await EventStage.ShowAsync(key);

        if (MapStage.Takes(key))
            return await MapStage.ShowAsync(key);

        if (ScreenStage.Takes(key))
            return await ScreenStage.ShowAsync(key);

        await GameBoot.LoadConfiguration();
        // Set before the exhibit is made, so that it is built under that mode; null keeps the
        // present one.
        Data.LevelState.Mode = mode ?? Data.LevelState.Mode;
        var exhibit = IsChunk(key)
            ? await ChunkEditor.InstantiateChunk(Asset.Require<TextAsset>(key), new SceneObject("Chunk"))
            : await Asset.InstantiateAsync(key);
        await Mounting.MountAsync(exhibit);
        return exhibit;
    }
}
