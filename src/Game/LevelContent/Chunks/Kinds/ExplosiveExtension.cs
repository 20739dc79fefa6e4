/*
 * Stores the blast settings of single explosives and copies them onto their Explosive behaviour.
 * LoadData and SaveData must handle the fields in the same order, since the stream holds only bare
 * values.
 */
using Vantors.Game.ChunkElements;
using Vantors.Game.Services.Pooling;

namespace Vantors.Game.LevelContent.Chunks.Kinds;

/// <summary>Kind 6: the blast of an explosive.</summary>
public sealed class ExplosiveExtension : ListExtension<ExplosiveData>
{
    protected override void Apply(ExplosiveData record, IReadOnlyList<SceneObject> transforms)
    {
        var explosive = transforms.Carried<Explosive>(record.Id);
        explosive.ExplosionRadius = record.Radius;
        explosive.ExplosionForce = record.Force;
        explosive.ExplosionDelay = record.Delay;
        explosive.Damage = record.Damage;
        explosive.ParticipateInSequences = record.IsSequence;
        explosive.RunningAgentExplosionRadius = record.AgentRadius;
        // Holds a kind of pooled item, not the id of a scene object, so nothing is looked up in
        // transforms for it.
        explosive.ExplosionPrefabSerialized = record.EplosionPrefab;
    }
}

/// <summary>The delay is the time until the next explosive of a chain goes off; the agent radius is the reach against runners.</summary>
public readonly record struct ExplosiveData(
    ushort Id, float Radius, float Force, float Delay, int Damage, bool IsSequence, float AgentRadius, PoolItemType EplosionPrefab)
    : IChunkRecord<ExplosiveData>
{
    /// <summary>
    /// Radius, force and delay are three singles in a row, and the agent radius comes only after
    /// the damage and the sequence flag. The pool item type is stored as a 32-bit integer, so its
    /// enum numbers are part of the saved format.
    /// </summary>
    public static ExplosiveData LoadData(ChunkReader reader) => new(
        reader.ReadId(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(),
        reader.ReadInt32(), reader.ReadBool(), reader.ReadSingle(), (PoolItemType)reader.ReadInt32());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(Radius);
        writer.Write(Force);
        writer.Write(Delay);
        writer.Write(Damage);
        writer.Write(IsSequence);
        writer.Write(AgentRadius);
        writer.Write((int)EplosionPrefab);
    }
}
