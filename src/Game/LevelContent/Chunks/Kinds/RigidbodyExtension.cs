/*
 * Stores a mass for single objects and sets it on the RigidBody that the object carries, leaving
 * the body's other settings as they are.
 */
using Vantors.Engine.Collision;

namespace Vantors.Game.LevelContent.Chunks.Kinds;

/// <summary>Kind 7: the mass of a rigid body.</summary>
public sealed class RigidbodyExtension : ListExtension<RigidbodyData>
{
    protected override void Apply(RigidbodyData record, IReadOnlyList<SceneObject> transforms) =>
        transforms.Carried<RigidBody>(record.Id).Mass = record.Mass;
}

/// <summary>The mass of one object's body.</summary>
public readonly record struct RigidbodyData(ushort Id, float Mass) : IChunkRecord<RigidbodyData>
{
    /// <summary>
    /// The id comes before the mass, as in SaveData.
    /// </summary>
    public static RigidbodyData LoadData(ChunkReader reader) => new(reader.ReadId(), reader.ReadSingle());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(Mass);
    }
}
