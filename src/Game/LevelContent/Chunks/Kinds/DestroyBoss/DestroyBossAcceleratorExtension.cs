using Vantors.Game.Modes.DestroyBoss.Rail;

namespace Vantors.Game.LevelContent.Chunks.Kinds.DestroyBoss;

/// <summary>Kind 19: the accelerators of a chasing giant.</summary>
public sealed class DestroyBossAcceleratorExtension : ListExtension<AcceleratorData>
{
    protected override void Apply(AcceleratorData record, IReadOnlyList<SceneObject> transforms) =>
        transforms.Carried<DestroyBossAccelerator>(record.Id).Time = record.Time;
}

/// <summary>The seconds in which an accelerator brings the giant to its path point.</summary>
public readonly record struct AcceleratorData(ushort Id, float Time) : IChunkRecord<AcceleratorData>
{
    public static AcceleratorData LoadData(ChunkReader reader) => new(reader.ReadId(), reader.ReadSingle());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(Time);
    }
}
