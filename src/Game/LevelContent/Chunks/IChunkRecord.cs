namespace Vantors.Game.LevelContent.Chunks;

/// <summary>A value that knows its own bytes in a chunk file.</summary>
public interface IChunkRecord<out TSelf> where TSelf : IChunkRecord<TSelf>
{
    static abstract TSelf LoadData(ChunkReader reader);

    void SaveData(ChunkWriter writer);
}
