using Vantors.Game.Modes.Classic;

namespace Vantors.Game.LevelContent.Chunks.Kinds;

/// <summary>Kind 1: says where the camera's lap around a chunk begins.</summary>
public sealed class RoundPatternBoundsExtension : ListExtension<RoundPatternBoundsExtensionData>
{
    protected override void Apply(RoundPatternBoundsExtensionData record, IReadOnlyList<SceneObject> transforms) =>
        transforms[record.Id].Add(new RoundPatternBounds
        {
            SecondChunkAdditionalDegree = record.AdditionalDegree,
            StartDirection = record.StartDirection,
        });
}

/// <summary>The start direction is in turns; the camera enters every chunk but a level's first some additional degrees later.</summary>
public readonly record struct RoundPatternBoundsExtensionData(ushort Id, float AdditionalDegree, float StartDirection)
    : IChunkRecord<RoundPatternBoundsExtensionData>
{
    public static RoundPatternBoundsExtensionData LoadData(ChunkReader reader) =>
        new(reader.ReadId(), reader.ReadSingle(), reader.ReadSingle());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(AdditionalDegree);
        writer.Write(StartDirection);
    }
}
