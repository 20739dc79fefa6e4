/*
 * Moves a drone wave's settings between the chunk file and the spawner that a chunk object
 * carries. LoadData builds the record, Apply copies its values to the spawner, and SaveData writes
 * them back in the order of the reads. Whole numbers, floats and enum values sit side by side
 * without tags, so each type must match on both sides.
 */
using Vantors.Game.Modes.Boss.Minions;
using Vantors.Game.Modes.Boss.Minions.Drone;
using Vantors.Game.Utilities;

namespace Vantors.Game.LevelContent.Chunks.Kinds.Boss;

/// <summary>Kind 17: the wave of a drone spawner.</summary>
public sealed class MinionDroneExtension() : ListExtension<MinionSpawnerDataDrone>(keepsEarlierPayloads: false)
{
    protected override void Apply(MinionSpawnerDataDrone record, IReadOnlyList<SceneObject> transforms)
    {
        // The spawner is looked up, not added, so the object with this id has to carry one
        // beforehand.
        var spawner = transforms.Carried<MinionDroneSpawner>(record.Id);
        spawner.TrackSpawnPosition = record.TrackSpawnPosition;
        spawner.SpawnCount = record.SpawnCount;
        spawner.Speed = record.Speed;
        spawner.VerticalAngle = record.VerticalAngle;
        spawner.HorizontalAngle = record.HorizontalAngle;
        spawner.ContainerOffset = record.ContainerOffset;
        spawner.ContainerDistance = record.ContainerDistance;
        spawner.ContainerRadius = record.ContainerRadius;
        spawner.ViewportSides = record.ViewportSides;
    }
}

/// <summary>The minion type is only stored: the spawner's own class decides what it sends.</summary>
public sealed record MinionSpawnerDataDrone(
    MinionType MinionType, ushort Id, float TrackSpawnPosition, Vector3 ContainerOffset, Range<int> SpawnCount, Range<float> Speed,
    Range<float> VerticalAngle, Range<float> HorizontalAngle, float ContainerDistance, float ContainerRadius,
    List<ViewportSide> ViewportSides) : IChunkRecord<MinionSpawnerDataDrone>
{
    /// <summary>
    /// Arguments are evaluated from left to right, so the order of the record's parameters is also
    /// the order of the file.
    /// </summary>
    public static MinionSpawnerDataDrone LoadData(ChunkReader reader) => new(
        (MinionType)reader.ReadInt32(), reader.ReadId(), reader.ReadSingle(), reader.ReadVector(),
        new(reader.ReadInt32(), reader.ReadInt32()), ReadRange(reader), ReadRange(reader), ReadRange(reader),
        reader.ReadSingle(), reader.ReadSingle(), reader.ReadArray(side => (ViewportSide)side.ReadInt32()));

    public void SaveData(ChunkWriter writer)
    {
        // Enum values are stored as 32-bit integers here and for the viewport sides, so
        // renumbering a member changes what existing files mean.
        writer.Write((int)MinionType);
        writer.Write(Id);
        writer.Write(TrackSpawnPosition);
        writer.Write(ContainerOffset);
        writer.Write(SpawnCount.From);
        writer.Write(SpawnCount.To);
        // The float ranges must keep the order of the three ReadRange calls. SpawnCount stays out
        // of the loop because its bounds are integers: a count of 2 to 5 is written as two ints, a
        // speed of 3 to 4.5 as two floats.
        foreach (var range in new[] { Speed, VerticalAngle, HorizontalAngle })
        {
            writer.Write(range.From);
            writer.Write(range.To);
        }

        writer.Write(ContainerDistance);
        writer.Write(ContainerRadius);
        writer.WriteList(ViewportSides, side => writer.Write((int)side));
    }

    /// <summary>
    /// The lower argument is read first, matching the From, To order in SaveData.
    /// </summary>
    private static Range<float> ReadRange(ChunkReader reader) => new(reader.ReadSingle(), reader.ReadSingle());
}
