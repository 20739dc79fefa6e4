/*
 * Loads the linked chunk file on start and has ChunkEditor build it on this object.
 */
using Vantors.Game.Config;
using Vantors.Game.State;

namespace Vantors.Game.LevelContent.Chunks;

/// <summary>Builds one chunk below its object, outside any level.</summary>
public sealed class TestChunkLoading : Behaviour
{
    public required TextAssetLink ChunkLink { get; init; }

    protected override void OnStart() => Load().Forget(this);

    private async Task Load()
    {
        // Awaited first, so that the prefab configuration is set before the chunk is instantiated.
        await GlobalSettings.SetChunkPrefabConfig(Asset.Require<ChunkPrefabConfig>(ChunkPrefabConfig.Key));
        await ChunkEditor.InstantiateChunk(await ChunkLink.LoadAsync(Alive), Object);
    }
}
