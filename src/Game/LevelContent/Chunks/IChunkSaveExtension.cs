namespace Vantors.Game.LevelContent.Chunks;

/// <summary>One kind of data in a chunk file that sets up behaviours on the chunk's objects.</summary>
public interface IChunkSaveExtension
{
    /// <summary>What the kind holds, for tools that show it.</summary>
    object Contents { get; }

    /// <summary>Applies the records to the chunk's objects, which are listed by id.</summary>
    void WriteToTransforms(IReadOnlyList<SceneObject> transforms);

    void SaveData(ChunkWriter writer);

    void LoadData(ChunkReader reader);

    bool IsNeedSave();
}
