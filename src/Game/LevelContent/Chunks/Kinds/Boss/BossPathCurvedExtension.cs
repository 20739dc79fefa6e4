using Vantors.Game.LevelContent.Chunks.Kinds.Cover;
using Vantors.Game.Modes.Boss.Tracks;

namespace Vantors.Game.LevelContent.Chunks.Kinds.Boss;

/// <summary>Kind 21: the walk of a giant to its goal.</summary>
public sealed class BossPathCurvedExtension : ListExtension<BossPathCurvedExtensionData>
{
    protected override void Apply(BossPathCurvedExtensionData record, IReadOnlyList<SceneObject> transforms)
    {
        var path = transforms.Carried<BossPathCurved>(record.Id);
        path.Track.Curves = [.. record.PathCurves.Select(segment => segment.ToPathCurve())];
        path.FinishDistance = record.FinishDistance;
    }
}

/// <summary>How each segment of a giant's path is walked, and after how many metres it is at its goal.</summary>
public readonly record struct BossPathCurvedExtensionData(ushort Id, IReadOnlyList<PathCurveData> PathCurves, float FinishDistance)
    : IChunkRecord<BossPathCurvedExtensionData>
{
    public static BossPathCurvedExtensionData LoadData(ChunkReader reader) =>
        new(reader.ReadId(), reader.ReadList(PathCurveData.LoadData), reader.ReadSingle());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.WriteList(PathCurves);
        writer.Write(FinishDistance);
    }
}
