using Vantors.Game.LevelContent.Chunks.Kinds;
using Vantors.Game.LevelContent.Chunks.Kinds.Boss;
using Vantors.Game.LevelContent.Chunks.Kinds.Cover;
using Vantors.Game.LevelContent.Chunks.Kinds.DestroyBoss;

namespace Vantors.Game.LevelContent.Chunks;

/// <summary>The extension block of one chunk file: every kind, each with the records that the file gives it.</summary>
public sealed class ExtensionController
{
    // A kind's place here is its index in the file, so the order never changes.
    private readonly IChunkSaveExtension[] _kinds =
    [
        new PatternControllerExtension(),
        new RoundPatternBoundsExtension(),
        new TutorialExtension(),
        new DifficultyEnemyEnablerExtension(),
        new EnemyExtension(),
        new PathSegmentExtension(),
        new ExplosiveExtension(),
        new RigidbodyExtension(),
        new ChildTransformLinkExtension(),
        new AirEnemyMovementExtension(),
        new CoverModeExtension(),
        new BossModeExtension(),
        new HiddenExtension(),
        new CameraCartExtension(),
        new CameraPathExtension(),
        new DestroyBossPathEventsExtension(),
        new RigidbodyLauncherExtension(),
        new MinionDroneExtension(),
        new MinionFrogExtension(),
        new DestroyBossAcceleratorExtension(),
        new DestroyBossRageExtension(),
        new BossPathCurvedExtension(),
    ];

    /// <summary>The kinds that hold something, in the order of their indices.</summary>
    public IEnumerable<IChunkSaveExtension> Present => _kinds.Where(kind => kind.IsNeedSave());

    /// <summary>Adds a record to the kind that keeps such records.</summary>
    public void Add<TRecord>(TRecord record) where TRecord : IChunkRecord<TRecord> => RecordsOf<TRecord>().Add(record);

    public List<TRecord> RecordsOf<TRecord>() where TRecord : IChunkRecord<TRecord> => Kind<ListExtension<TRecord>>().Records;

    public TKind Kind<TKind>() where TKind : IChunkSaveExtension => _kinds.OfType<TKind>().Single();

    public void LoadData(ChunkReader reader)
    {
        foreach (var index in reader.ReadItems(reader.ReadUInt16(), ReadIndex))
            _kinds[index].LoadData(reader);
    }

    public void SaveData(ChunkWriter writer)
    {
        var present = Present.ToList();
        writer.Write((ushort)present.Count);
        present.ForEach(kind => writer.Write((ushort)Array.IndexOf(_kinds, kind)));
        present.ForEach(kind => kind.SaveData(writer));
    }

    public void WriteToTransforms(IReadOnlyList<SceneObject> transforms)
    {
        foreach (var kind in Present)
            kind.WriteToTransforms(transforms);
    }

    private ushort ReadIndex(ChunkReader reader)
    {
        var index = reader.ReadUInt16();
        return index < _kinds.Length ? index : throw reader.Error($"kind {index} is out of range: there are {_kinds.Length} kinds");
    }
}
