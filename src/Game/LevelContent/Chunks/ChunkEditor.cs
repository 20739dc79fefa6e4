using Vantors.Engine.Drawing;
using Vantors.Game.State;

namespace Vantors.Game.LevelContent.Chunks;

/// <summary>Loads chunk files into the scene.</summary>
public static class ChunkEditor
{
    /// <summary>
    /// Builds a chunk below <paramref name="root"/> and answers the chunk's own root object. Only the templates may take frames to
    /// arrive. The objects are all made in one frame, and their behaviours are created once they all stand posed and set up.
    /// A load that fails leaves nothing behind.
    /// </summary>
    public static async Task<SceneObject> InstantiateChunk(TextAsset asset, SceneObject root)
    {
        var file = Read(asset);
        var templates = GlobalSettings.GetChunkPrefabConfig();
        try
        {
            await templates.LoadAssetsAsync(file.Objects.Select(record => record.PrefabId).Where(id => id != 0));
            return root.Exists ? Build(file, templates, root) : throw new OperationCanceledException();
        }
        catch (ChunkException exception)
        {
            throw Broken(asset, exception);
        }
    }

    /// <summary>Reads a chunk file, and names it if it is broken.</summary>
    public static ChunkFile Read(TextAsset asset)
    {
        try
        {
            return ChunkFile.Read(asset.Bytes);
        }
        catch (ChunkException exception)
        {
            throw Broken(asset, exception);
        }
    }

    public static void UnloadAssets() => GlobalSettings.GetChunkPrefabConfig().UnloadAssets();

    private static ChunkException Broken(TextAsset asset, ChunkException cause) =>
        new($"The chunk \"{asset.Name}\" is broken: {cause.Message}.", cause);

    private static SceneObject Build(ChunkFile file, ChunkPrefabConfig templates, SceneObject root)
    {
        var scaffold = new SceneObject("scaffold", root);
        scaffold.SetActive(false);
        try
        {
            var chunk = ChunkBuilder.Build(file, templates, scaffold)[0];
            chunk.Add<StillScenery>();
            foreach (var top in scaffold.Children.ToArray())
                top.SetParent(root, keepWorldPose: false);
            return chunk;
        }
        finally
        {
            scaffold.DestroyNow();
        }
    }
}
