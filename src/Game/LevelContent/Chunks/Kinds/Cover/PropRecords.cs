/*
 * Holds the stored settings of single props and buildings in a cover chunk, and puts them on the
 * scene objects. Each record names its object by Id, an index into the list given to Apply.
 * LoadData builds the record from the reader, SaveData writes the same fields back, and Apply
 * copies them onto a behaviour of that object. The two killing props look their behaviour up with
 * Carried, while the other records ask the object itself through GetOrAdd.
 */
using Vantors.Game.ChunkElements.Breakables;
using Vantors.Game.ChunkElements.Dressing;
using Vantors.Game.ChunkElements.Killing;
using Vantors.Game.Modes.Cover;

namespace Vantors.Game.LevelContent.Chunks.Kinds.Cover;

/// <summary>A prop that kills as it falls or rolls.</summary>
public readonly record struct KillingRigidbodyData(ushort Id, float Impulse, int Damage, Vector3 StartVelocity, bool Annihilation)
    : IChunkRecord<KillingRigidbodyData>
{
    /// <summary>
    /// C# evaluates arguments from left to right, so the order of these calls is the order in which
    /// the fields are taken from the stream. It must match SaveData step by step, as no field is
    /// marked with its name.
    /// </summary>
    public static KillingRigidbodyData LoadData(ChunkReader reader) =>
        new(reader.ReadId(), reader.ReadSingle(), reader.ReadInt32(), reader.ReadVector(), reader.ReadBool());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(Impulse);
        writer.Write(Damage);
        writer.Write(StartVelocity);
        writer.Write(Annihilation);
    }

    public void Apply(IReadOnlyList<SceneObject> transforms)
    {
        var prop = transforms.Carried<KillingRigidbody>(Id);
        prop.Impulse = Impulse;
        prop.Damage = Damage;
        prop.StartVelocity = StartVelocity;
        prop.EnemyAnnihilation = Annihilation;
    }
}

/// <summary>A prop that kills on its way to a local pose.</summary>
public readonly record struct KillingRigidbodyAnimatedData(
    ushort Id, float Impulse, int Damage, Vector3 TargetPosition, Vector3 TargetRotation, float Speed, float Acceleration,
    bool Annihilation)
    : IChunkRecord<KillingRigidbodyAnimatedData>
{
    /// <summary>
    /// Position and rotation are both vectors, and speed and acceleration both singles. Swapping
    /// either pair here would still compile and read the right number of values, but would put them
    /// in the wrong fields.
    /// </summary>
    public static KillingRigidbodyAnimatedData LoadData(ChunkReader reader) => new(
        reader.ReadId(), reader.ReadSingle(), reader.ReadInt32(), reader.ReadVector(), reader.ReadVector(), reader.ReadSingle(),
        reader.ReadSingle(), reader.ReadBool());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(Impulse);
        writer.Write(Damage);
        writer.Write(TargetPosition);
        writer.Write(TargetRotation);
        writer.Write(Speed);
        writer.Write(Acceleration);
        writer.Write(Annihilation);
    }

    /// <summary>
    /// Sets the target pose and motion only as values on the behaviour; the prop itself is not
    /// moved here.
    /// </summary>
    public void Apply(IReadOnlyList<SceneObject> transforms)
    {
        var prop = transforms.Carried<KillingRigidbodyAnimated>(Id);
        prop.Impulse = Impulse;
        prop.Damage = Damage;
        prop.EnemyAnnihilation = Annihilation;
        prop.TargetPosition = TargetPosition;
        prop.TargetRotation = TargetRotation;
        prop.Speed = Speed;
        prop.Acceleration = Acceleration;
    }
}

/// <summary>An object that passes a blast on, to more than its template lists.</summary>
public readonly record struct ExplosionHandlerData(
    ushort Id, IReadOnlyList<ushort> ExplosionTargetIds, IReadOnlyList<ushort> ActivateElementIds)
    : IChunkRecord<ExplosionHandlerData>
{
    /// <summary>
    /// The two id lists have the same type, so only their order tells them apart: explosion targets
    /// first, then the elements to activate.
    /// </summary>
    public static ExplosionHandlerData LoadData(ChunkReader reader) => new(reader.ReadId(), reader.ReadIds(), reader.ReadIds());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.WriteList(ExplosionTargetIds, writer.Write);
        writer.WriteList(ActivateElementIds, writer.Write);
    }

    public void Apply(IReadOnlyList<SceneObject> transforms)
    {
        var handler = transforms[Id].GetOrAdd<ExplosionHandler>();
        // The ids are indexes into the same list as Id, and the objects found are appended to what
        // the handler holds already. Ids 4 and 7 add transforms[4] and transforms[7], in that
        // order.
        handler.ExplosionTargets.AddRange(ExplosionTargetIds.Select(id => transforms[id]));
        handler.ActivateElements.AddRange(ActivateElementIds.Select(id => transforms[id]));
    }
}

/// <summary>A building that collides as one box.</summary>
public readonly record struct GeneratedBuildingData(ushort Id, Vector3 ColliderSize, Vector3 ColliderCenter)
    : IChunkRecord<GeneratedBuildingData>
{
    public static GeneratedBuildingData LoadData(ChunkReader reader) => new(reader.ReadId(), reader.ReadVector(), reader.ReadVector());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(ColliderSize);
        writer.Write(ColliderCenter);
    }

    public void Apply(IReadOnlyList<SceneObject> transforms)
    {
        var building = transforms[Id].GetOrAdd<GeneratedBuilding>();
        building.ColliderSize = ColliderSize;
        building.ColliderCenter = ColliderCenter;
        // Comes last, so that the size and centre from the record are in place when the colliders
        // are generated.
        building.GenerateColliders();
    }
}

/// <summary>Objects that are not drawn.</summary>
public readonly record struct OptimizerData(ushort Id, IReadOnlyList<ushort> InvisibleIds) : IChunkRecord<OptimizerData>
{
    public static OptimizerData LoadData(ChunkReader reader) => new(reader.ReadId(), reader.ReadIds());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.WriteList(InvisibleIds, writer.Write);
    }

    /// <summary>
    /// Id names the object that carries the optimizer, and InvisibleIds the objects it is told of.
    /// They are appended, so entries already in InvisibleObjects stay.
    /// </summary>
    public void Apply(IReadOnlyList<SceneObject> transforms) =>
        transforms[Id].GetOrAdd<CoverModeChunkOptimizer>().InvisibleObjects.AddRange(InvisibleIds.Select(id => transforms[id]));
}
