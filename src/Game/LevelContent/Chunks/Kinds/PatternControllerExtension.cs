namespace Vantors.Game.LevelContent.Chunks.Kinds;

/// <summary>Kind 0: puts the chunk controller on a chunk's root.</summary>
public sealed class PatternControllerExtension : ListExtension<PatternControllerExtensionData>
{
    protected override void Apply(PatternControllerExtensionData record, IReadOnlyList<SceneObject> transforms)
    {
        // PENDING(flow): transforms[record.Id].Add<PatternController>();
    }
}

public readonly record struct PatternControllerExtensionData(ushort Id) : IChunkRecord<PatternControllerExtensionData>
{
    public static PatternControllerExtensionData LoadData(ChunkReader reader) => new(reader.ReadId());

    public void SaveData(ChunkWriter writer) => writer.Write(Id);
}
