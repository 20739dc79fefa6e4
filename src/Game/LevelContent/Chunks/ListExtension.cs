namespace Vantors.Game.LevelContent.Chunks;

/// <summary>A kind that is a counted list of records.</summary>
/// <param name="keepsEarlierPayloads">Whether the records add up when a file lists the kind twice.</param>
public abstract class ListExtension<TRecord>(bool keepsEarlierPayloads = true) : IChunkSaveExtension where TRecord : IChunkRecord<TRecord>
{
    public List<TRecord> Records { get; } = [];

    public object Contents => Records;

    public void WriteToTransforms(IReadOnlyList<SceneObject> transforms)
    {
        foreach (var record in Records)
            Apply(record, transforms);
    }

    public void SaveData(ChunkWriter writer) => writer.WriteList(Records);

    public void LoadData(ChunkReader reader)
    {
        if (!keepsEarlierPayloads)
            Records.Clear();
        Records.AddRange(reader.ReadList(TRecord.LoadData));
    }

    public bool IsNeedSave() => Records.Count > 0;

    protected abstract void Apply(TRecord record, IReadOnlyList<SceneObject> transforms);
}
