/*
 * Stores at most one record behind a presence flag. Loading sets Data or clears it, and saving and
 * applying both follow from whether Data is null.
 */
namespace Vantors.Game.LevelContent.Chunks;

/// <summary>A kind that is one record or none, as its first byte tells.</summary>
public abstract class OptionalExtension<TRecord> : IChunkSaveExtension where TRecord : class, IChunkRecord<TRecord>
{
    private const byte Present = 1;

    public TRecord? Data { get; set; }

    public bool IsCorrect => Data is not null;

    /// <summary>
    /// Null when there is no record, despite the non-null return type.
    /// </summary>
    public object Contents => Data!;

    public void WriteToTransforms(IReadOnlyList<SceneObject> transforms)
    {
        if (Data is not null)
            Apply(Data, transforms);
    }

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(IsCorrect);
        Data?.SaveData(writer);
    }

    /// <summary>
    /// Any first byte but 1 gives null and reads nothing further; a second load replaces the
    /// earlier record.
    /// </summary>
    public void LoadData(ChunkReader reader) => Data = reader.ReadByte() == Present ? TRecord.LoadData(reader) : null;

    public bool IsNeedSave() => IsCorrect;

    protected abstract void Apply(TRecord record, IReadOnlyList<SceneObject> transforms);
}
