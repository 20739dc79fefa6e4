namespace Vantors.Game.LevelContent.Chunks;

/// <summary>One object of a chunk: what it is made from, and its pose relative to its parent. The rotation is in Euler degrees.</summary>
public readonly record struct ChunkTransformData(ushort Id, string Name, ushort PrefabId, Vector3 Position, Vector3 Rotation, Vector3 Scale)
    : IChunkRecord<ChunkTransformData>
{
    /// <summary>Angles are stored in tenths of a degree.</summary>
    public const float RotationMultiplier = 10;

    public static ChunkTransformData LoadData(ChunkReader reader) => new(
        reader.ReadId(), reader.ReadString(), reader.ReadUInt16(),
        reader.ReadVector(), reader.ReadScaled(RotationMultiplier), reader.ReadVector());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(Name);
        writer.Write(PrefabId);
        writer.Write(Position);
        writer.WriteScaled(Rotation, RotationMultiplier, Id);
        writer.Write(Scale);
    }

    /// <summary>Gives the object this record's pose.</summary>
    public void GetTransformData(SceneObject target)
    {
        target.LocalPosition = Position;
        target.LocalEulerAngles = Rotation;
        target.LocalScale = Scale;
    }
}
