using Vantors.Game.Modes.DestroyBoss.Giant;

namespace Vantors.Game.LevelContent.Chunks.Kinds.DestroyBoss;

/// <summary>Kind 20: the rage limit of a chasing giant.</summary>
public sealed class DestroyBossRageExtension : ListExtension<BossRageData>
{
    protected override void Apply(BossRageData record, IReadOnlyList<SceneObject> transforms) =>
        transforms.CarriedBelow<DestroyBossEnemy>(record.Id).RageLimit = record.Rage;
}

/// <summary>The giant's object, or one above it, and the limit.</summary>
public readonly record struct BossRageData(ushort Id, int Rage) : IChunkRecord<BossRageData>
{
    public static BossRageData LoadData(ChunkReader reader) => new(reader.ReadId(), reader.ReadInt32());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(Rage);
    }
}
