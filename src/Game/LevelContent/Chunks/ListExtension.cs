namespace Vantors.Game.LevelContent.Chunks;

/// <summary>A kind that is a counted list of records.</summary>
public abstract class ListExtension<TRecord> : IChunkSaveExtension where TRecord : IChunkRecord<TRecord>
{
    public List<TRecord> Records { get; } = [];

    public object Contents => Records;

    public void WriteToTransforms(IReadOnlyList<SceneObject> transforms)
    {
        foreach (var record in Records)
            Apply(record, transforms);
    }

    public void SaveData(ChunkWriter writer) => writer.WriteList(Records);

    public void LoadData(ChunkReader reader) => Records.AddRange(reader.ReadList(TRecord.LoadData));

    public bool IsNeedSave() => Records.Count > 0;

    /// <summary>The behaviour that must have come with the object's template.</summary>
    protected static T Carried<T>(IReadOnlyList<SceneObject> transforms, ushort id) where T : class =>
        transforms[id].Get<T>() ?? throw Lacks(transforms, id, typeof(T).Name);

    protected static ChunkException Lacks(IReadOnlyList<SceneObject> transforms, ushort id, string what) =>
        ChunkException.About(id, transforms[id].Name, $"has no {what}");

    protected abstract void Apply(TRecord record, IReadOnlyList<SceneObject> transforms);
}
