using Vantors.Game.Characters.Enemies;
using Vantors.Game.Presentation;

namespace Vantors.Game.LevelContent.Chunks.Kinds;

/// <summary>Kind 5: stretches of the camera's path that pass in slow motion, and the enemies that belong to them.</summary>
public sealed class PathSegmentExtension : ListExtension<PathSegmentData>
{
    protected override void Apply(PathSegmentData record, IReadOnlyList<SceneObject> transforms)
    {
        transforms[record.Id].Add(new PathSegment
        {
            SegmentStart = record.SegmentStart,
            SegmentEnd = record.SegmentEnd,
            RestoreTime = record.RestoreTime,
            TimeCurve = record.TimeCurve.ToAnimationCurve(),
            LinkedEnemies = [.. record.LinkedEnemies.Select(transforms.Carried<Enemy>)],
        });
    }
}

/// <summary>One stretch of slow motion, with its time scale and its enemies.</summary>
public sealed record PathSegmentData(
    ushort Id, float SegmentStart, float SegmentEnd, float RestoreTime, AnimationCurveData TimeCurve, IReadOnlyList<ushort> LinkedEnemies)
    : IChunkRecord<PathSegmentData>
{
    public static PathSegmentData LoadData(ChunkReader reader) => new(
        reader.ReadId(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(),
        AnimationCurveData.LoadData(reader), reader.ReadArray(linked => linked.ReadId()));

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(SegmentStart);
        writer.Write(SegmentEnd);
        writer.Write(RestoreTime);
        TimeCurve.SaveData(writer);
        writer.WriteList(LinkedEnemies, writer.Write);
    }
}
