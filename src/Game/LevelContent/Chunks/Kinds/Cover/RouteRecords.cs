using Vantors.Game.Modes.Cameras;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Obstacles;
using Vantors.Game.Modes.Cover.Runners;

namespace Vantors.Game.LevelContent.Chunks.Kinds.Cover;

/// <summary>A point of the level camera's rail, in the rail's space.</summary>
public readonly record struct RailWaypointData(Vector3 Position, float Roll) : IChunkRecord<RailWaypointData>
{
    public static RailWaypointData LoadData(ChunkReader reader) => new(reader.ReadVector(), reader.ReadSingle());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Position);
        writer.Write(Roll);
    }
}

/// <summary>Checkpoints count from 1.</summary>
public readonly record struct CheckpointData(ushort Id, ushort CheckpointNumber) : IChunkRecord<CheckpointData>
{
    public static CheckpointData LoadData(ChunkReader reader) => new(reader.ReadId(), reader.ReadUInt16());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(CheckpointNumber);
    }

    public void Apply(IReadOnlyList<SceneObject> transforms) =>
        transforms.Carried<CoverModeCheckpoint>(Id).CheckpointIndex = CheckpointNumber;
}

/// <summary>A trigger that takes away the runners beyond a distance from the hostage.</summary>
public readonly record struct AnnihilatorData(ushort Id, float Distance) : IChunkRecord<AnnihilatorData>
{
    public static AnnihilatorData LoadData(ChunkReader reader) => new(reader.ReadId(), reader.ReadSingle());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(Distance);
    }

    public void Apply(IReadOnlyList<SceneObject> transforms) => transforms.Carried<Annihilator>(Id).Distance = Distance;
}

/// <summary>A lift: the seconds of its ride's three parts, and the waypoint for which the hostage heads afterwards.</summary>
public readonly record struct ObstacleLogicElevatorData(ushort Id, float EnterTime, float ElevateTime, float ExitTime, ushort HostagePoint)
    : IChunkRecord<ObstacleLogicElevatorData>
{
    public static ObstacleLogicElevatorData LoadData(ChunkReader reader) =>
        new(reader.ReadId(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadUInt16());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(EnterTime);
        writer.Write(ElevateTime);
        writer.Write(ExitTime);
        writer.Write(HostagePoint);
    }

    public void Apply(IReadOnlyList<SceneObject> transforms)
    {
        var lift = transforms.Carried<ObstacleLogicElevator>(Id);
        lift.EnterTime = EnterTime;
        lift.ElevateTime = ElevateTime;
        lift.ExitTime = ExitTime;
        lift.HostagePathPoint = HostagePoint;
    }
}

/// <summary>How a moving part of a bridge throws those whom it strikes.</summary>
public readonly record struct BridgeImpulseData(ushort Id, float Impulse, Vector3 Direction) : IChunkRecord<BridgeImpulseData>
{
    public static BridgeImpulseData LoadData(ChunkReader reader) => new(reader.ReadId(), reader.ReadSingle(), reader.ReadVector());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(Impulse);
        writer.Write(Direction);
    }

    public void Apply(IReadOnlyList<SceneObject> transforms)
    {
        var bridge = transforms.Carried<BridgeImpulse>(Id);
        bridge.Impulse = Impulse;
        bridge.Direction = Direction;
    }
}

/// <summary>How the camera goes from one point of its rail to the next, and in how many seconds.</summary>
public readonly record struct PathCurveData(AnimationCurveData Curve, float Time) : IChunkRecord<PathCurveData>
{
    public static PathCurveData LoadData(ChunkReader reader) => new(AnimationCurveData.LoadData(reader), reader.ReadSingle());

    public static PathCurveData Even(float seconds) =>
        new(AnimationCurveData.FromAnimationCurve(AnimationCurve.Linear((0, 0), (1, 1))), seconds);

    public PathCurve ToPathCurve() => new(Curve.ToAnimationCurve(), Time);

    public void SaveData(ChunkWriter writer)
    {
        Curve.SaveData(writer);
        writer.Write(Time);
    }
}
