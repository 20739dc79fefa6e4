using Vantors.Game.Modes.Classic.Chunks;

namespace Vantors.Game.LevelContent.Chunks.Kinds;

/// <summary>Kind 0: puts the chunk controller on a chunk's root.</summary>
public sealed class PatternControllerExtension : ListExtension<PatternControllerExtensionData>
{
    protected override void Apply(PatternControllerExtensionData record, IReadOnlyList<SceneObject> transforms) =>
        transforms[record.Id].GetOrAdd<PatternController>();
}

/// <summary>The object that carries the chunk controller.</summary>
public readonly record struct PatternControllerExtensionData(ushort Id) : IChunkRecord<PatternControllerExtensionData>
{
    public static PatternControllerExtensionData LoadData(ChunkReader reader) => new(reader.ReadId());

    public void SaveData(ChunkWriter writer) => writer.Write(Id);
}
