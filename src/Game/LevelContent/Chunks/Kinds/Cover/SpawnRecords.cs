/*
 * Stores the spawning part of a cover chunk: trigger boxes, enemy spawners and the spawners of
 * secondary hostages. The last two name their trigger by TriggerId, an index into the scene
 * objects just like Id, and take their template from the prefab tables in CoverModeLinks by
 * PrefabId. Their Apply therefore needs the links as well as the objects.
 */
using Vantors.Game.Config.Tuning;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Modes.Cover.Hostages;
using Vantors.Game.Modes.Cover.Spawning;

namespace Vantors.Game.LevelContent.Chunks.Kinds.Cover;

/// <summary>Any other number counts as <see cref="Default"/>.</summary>
public enum SpawnPointType : byte
{
    /// <summary>
    /// The numbers are stored in chunks as one byte, 0 here and 1 for Armored, so reordering the
    /// members would change what saved chunks mean.
    /// </summary>
    Default,
    Armored,
}

/// <summary>A box that starts spawners when the hostage enters it.</summary>
public readonly record struct SpawnTriggerData(ushort Id, Vector3 Size) : IChunkRecord<SpawnTriggerData>
{
    public static SpawnTriggerData LoadData(ChunkReader reader) => new(reader.ReadId(), reader.ReadVector());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(Size);
    }
}

/// <summary>A spawner of <paramref name="Count"/> waves, <paramref name="Period"/> seconds apart.</summary>
public readonly record struct SpawnPointData(
    ushort Id, ushort PrefabId, ushort Count, float Period, ushort TriggerId, Vector2 SpeedRange, ushort SpawnEnemiesCount,
    int ArmoredHealth, SpawnPointType PointType, bool IgnoreDifficultySettings)
    : IChunkRecord<SpawnPointData>
{
    /// <summary>
    /// ReadId is used for the numbers that point at scene objects, and ReadUInt16 for the prefab
    /// number and the counts. The cast to SpawnPointType checks nothing: a byte of 7 is kept as 7,
    /// and Apply then treats it as an ordinary spawner because it is not Armored.
    /// </summary>
    public static SpawnPointData LoadData(ChunkReader reader) => new(
        reader.ReadId(), reader.ReadUInt16(), reader.ReadUInt16(), reader.ReadSingle(), reader.ReadId(),
        new Vector2(reader.ReadSingle(), reader.ReadSingle()), reader.ReadUInt16(), reader.ReadInt32(), (SpawnPointType)reader.ReadByte(),
        reader.ReadBool());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(PrefabId);
        writer.Write(Count);
        writer.Write(Period);
        writer.Write(TriggerId);
        // The range is written as two singles, X first, which LoadData puts together again in the
        // same order.
        writer.Write(SpeedRange.X);
        writer.Write(SpeedRange.Y);
        writer.Write(SpawnEnemiesCount);
        writer.Write(ArmoredHealth);
        writer.Write((byte)PointType);
        writer.Write(IgnoreDifficultySettings);
    }

    public void Apply(IReadOnlyList<SceneObject> transforms, CoverModeLinks links)
    {
        var isArmored = PointType == SpawnPointType.Armored;
        // A spawner already on the object is reused. Only when there is none does the point type
        // decide which class is added.
        var spawner = transforms[Id].Get<Spawner>() ?? (isArmored ? transforms[Id].Add<SpawnerArmored>() : transforms[Id].Add<Spawner>());
        // A trigger that the spawner has already is kept, and in that case TriggerId is not looked
        // up at all.
        spawner.Trigger ??= transforms.Carried<SpawnTrigger>(TriggerId);
        spawner.EnemyTemplate = links.EnemyPrefabs.Numbered(PrefabId, "enemy");
        spawner.SpawnCount = Count;
        spawner.SpawnEnemiesCount = SpawnEnemiesCount;
        spawner.SpawnPeriodSeconds = Period;
        spawner.EnemySpeedRange = SpeedRange;
        spawner.IgnoreDifficultySettings = IgnoreDifficultySettings;
        // Armored spawners get the record's health, the others a number of strong enemies. That
        // number is a share of all enemies over all waves, with the fraction cut off: at a share
        // of 0.25, 3 waves of 5 make 15 enemies, and 3.75 becomes 3.
        if (isArmored)
            transforms.Carried<SpawnerArmored>(Id).HealthPoints = ArmoredHealth;
        else
            spawner.StrongEnemiesCount = (int)(CoverDifficultyConfig.StrongEnemiesPercent * (Count * SpawnEnemiesCount));
    }
}

/// <summary>A hostage who joins the run at one of its waypoints. Spawner ids count from 1.</summary>
public readonly record struct SecondaryHostageData(
    ushort Id, ushort PrefabId, ushort TriggerId, float InitialSpeed, float DistanceToEqualSpeed, ushort SpawnerId, ushort WaypointIndex)
    : IChunkRecord<SecondaryHostageData>
{
    /// <summary>
    /// SpawnerId is read as a plain number, unlike Id and TriggerId, because it is no index into
    /// the scene objects.
    /// </summary>
    public static SecondaryHostageData LoadData(ChunkReader reader) => new(
        reader.ReadId(), reader.ReadUInt16(), reader.ReadId(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadUInt16(),
        reader.ReadUInt16());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(PrefabId);
        writer.Write(TriggerId);
        writer.Write(InitialSpeed);
        writer.Write(DistanceToEqualSpeed);
        writer.Write(SpawnerId);
        writer.Write(WaypointIndex);
    }

    public void Apply(IReadOnlyList<SceneObject> transforms, CoverModeLinks links)
    {
        var spawner = transforms[Id].GetOrAdd<SecondaryHostageSpawner>();
        spawner.Trigger ??= transforms.Carried<SpawnTrigger>(TriggerId);
        spawner.HostageTemplate = links.HostagePrefabs.Numbered(PrefabId, "hostage");
        spawner.InitialSpeed = InitialSpeed;
        spawner.DistanceForEqualSpeed = DistanceToEqualSpeed;
        // Handed on as stored, still counting from 1.
        spawner.SpawnerId = SpawnerId;
        spawner.WaypointIndex = WaypointIndex;
    }
}
