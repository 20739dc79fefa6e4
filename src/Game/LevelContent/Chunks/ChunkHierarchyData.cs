namespace Vantors.Game.LevelContent.Chunks;

/// <summary>Makes one object of a chunk the child of another.</summary>
public readonly record struct ChunkHierarchyData(ushort Id, ushort ParentId) : IChunkRecord<ChunkHierarchyData>
{
    public static ChunkHierarchyData LoadData(ChunkReader reader) => new(reader.ReadId(), reader.ReadId());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(ParentId);
    }
}
