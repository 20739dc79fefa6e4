/*
 * Carries a frog's leap settings from the chunk file to the spawner on the object with the
 * record's id, and back to the file. The spawner has to be on that object already, since Apply
 * just fills it in. MinionType is read and saved so that the bytes stay aligned, but Apply does
 * not use it.
 */
using Vantors.Game.Modes.Boss.Minions;
using Vantors.Game.Modes.Boss.Minions.Frog;

namespace Vantors.Game.LevelContent.Chunks.Kinds.Boss;

/// <summary>Kind 18: the leap of a frog spawner's frog.</summary>
public sealed class MinionFrogExtension() : ListExtension<MinionSpawnerDataFrog>(keepsEarlierPayloads: false)
{
    protected override void Apply(MinionSpawnerDataFrog record, IReadOnlyList<SceneObject> transforms)
    {
        var spawner = transforms.Carried<MinionFrogSpawner>(record.Id);
        spawner.IsReusable = record.IsReusable;
        spawner.Speed = record.Speed;
        spawner.AngleVertical = record.AngleVertical;
        spawner.AngleHorizontal = record.AngleHorizontal;
        spawner.TrackSpawnPosition = record.TrackSpawnPosition;
        spawner.TrackAttackTriggerPosition = record.TrackAttackTriggerPosition;
    }
}

/// <summary>Both positions are metres along the camera's rail.</summary>
public readonly record struct MinionSpawnerDataFrog(
    MinionType MinionType, ushort Id, float TrackSpawnPosition, bool IsReusable, float Speed, float AngleVertical, float AngleHorizontal,
    float TrackAttackTriggerPosition) : IChunkRecord<MinionSpawnerDataFrog>
{
    /// <summary>
    /// The last four reads are speed, vertical angle, horizontal angle and trigger position. They
    /// are all floats, so the compiler would not notice if two of them changed places.
    /// </summary>
    public static MinionSpawnerDataFrog LoadData(ChunkReader reader) => new(
        (MinionType)reader.ReadInt32(), reader.ReadId(), reader.ReadSingle(), reader.ReadBool(),
        reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());

    public void SaveData(ChunkWriter writer)
    {
        // Stored as an int ahead of the id, as LoadData expects.
        writer.Write((int)MinionType);
        writer.Write(Id);
        writer.Write(TrackSpawnPosition);
        writer.Write(IsReusable);
        writer.Write(Speed);
        writer.Write(AngleVertical);
        writer.Write(AngleHorizontal);
        writer.Write(TrackAttackTriggerPosition);
    }
}
