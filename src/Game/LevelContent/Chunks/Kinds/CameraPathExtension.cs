using Vantors.Engine.Cameras.Rails;

namespace Vantors.Game.LevelContent.Chunks.Kinds;

/// <summary>Kind 14: a camera's dolly path.</summary>
public sealed class CameraPathExtension : ListExtension<CameraPathData>
{
    protected override void Apply(CameraPathData record, IReadOnlyList<SceneObject> transforms) =>
        transforms.Carried<CameraPath>(record.Id).Waypoints = [.. record.Waypoints.Select(point => point.ToWaypoint())];
}

/// <summary>The points of one dolly path.</summary>
public sealed record CameraPathData(ushort Id, IReadOnlyList<WaypointData> Waypoints) : IChunkRecord<CameraPathData>
{
    public static CameraPathData LoadData(ChunkReader reader) => new(reader.ReadId(), reader.ReadList(WaypointData.LoadData));

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.WriteList(Waypoints);
    }
}

/// <summary>A point of a dolly path in the path's own space. The roll is in degrees.</summary>
public readonly record struct WaypointData(Vector3 Position, Vector3 Tangent, float Roll) : IChunkRecord<WaypointData>
{
    public static WaypointData LoadData(ChunkReader reader) => new(reader.ReadVector(), reader.ReadVector(), reader.ReadSingle());

    public Waypoint ToWaypoint() => new(Position, Roll, Tangent);

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Position);
        writer.Write(Tangent);
        writer.Write(Roll);
    }
}
