/*
 * Defines the records for speed changes, abilities and positions along a giant's rail. A container
 * record holds the speed modifiers of one object and matches them by position with the behaviours
 * found there, while an ability record finds its behaviour by type. The path point record only
 * carries data and has no Apply of its own.
 */
using Vantors.Game.Modes.DestroyBoss.Rail;

namespace Vantors.Game.LevelContent.Chunks.Kinds.DestroyBoss;

/// <summary>The speed modifiers of one object. Those that its template lacks are added.</summary>
public sealed record DestroyBossSpeedModifiersContainerData(ushort Id, IReadOnlyList<DestroyBossSpeedModifierData> Components)
    : IChunkRecord<DestroyBossSpeedModifiersContainerData>
{
    public static DestroyBossSpeedModifiersContainerData LoadData(ChunkReader reader) =>
        new(reader.ReadId(), reader.ReadList(DestroyBossSpeedModifierData.LoadData));

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.WriteList(Components);
    }

    public void Apply(IReadOnlyList<SceneObject> transforms)
    {
        // The modifiers sit on the same object as a path point, and the object is reached through
        // that point.
        var owner = transforms.Carried<DestroyBossPathPoint>(Id).Object;
        // The list is fixed before the loop, so modifiers added below do not shift the indexes.
        var present = owner.Behaviours.OfType<DestroyBossSpeedModifier>().ToList();
        foreach (var (index, entry) in Components.Index())
        {
            // Entries and modifiers pair up by position. With 2 modifiers present and 3 entries,
            // entries 0 and 1 overwrite the present ones and entry 2 adds a new one. With more
            // modifiers than entries, the surplus ones keep their values. The order of Components
            // therefore matters.
            var modifier = present.ElementAtOrDefault(index) ?? owner.Add<DestroyBossSpeedModifier>();
            (modifier.PathOffset, modifier.TargetSpeed) = entry;
        }
    }
}

/// <summary>A multiple of the giant's speed, from some metres past a path point.</summary>
public readonly record struct DestroyBossSpeedModifierData(float PathOffset, float TargetSpeed) : IChunkRecord<DestroyBossSpeedModifierData>
{
    public static DestroyBossSpeedModifierData LoadData(ChunkReader reader) => new(reader.ReadSingle(), reader.ReadSingle());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(PathOffset);
        writer.Write(TargetSpeed);
    }
}

/// <summary>A roar or a sweep. One that its object does not carry is passed over.</summary>
public sealed record DestroyBossPathAbilityData(
    ushort Id, DestroyBossPathAbility.PathAbilityType AbilityType, float AbilityDuration, AnimationCurveData TimescaleCurve)
    : IChunkRecord<DestroyBossPathAbilityData>
{
    /// <summary>
    /// The ability type takes two bytes in the stream, so its numbers must fit a ushort, and
    /// SaveData casts it the same way.
    /// </summary>
    public static DestroyBossPathAbilityData LoadData(ChunkReader reader) => new(
        reader.ReadId(), (DestroyBossPathAbility.PathAbilityType)reader.ReadUInt16(), reader.ReadSingle(),
        AnimationCurveData.LoadData(reader));

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write((ushort)AbilityType);
        writer.Write(AbilityDuration);
        TimescaleCurve.SaveData(writer);
    }

    public void Apply(IReadOnlyList<SceneObject> transforms)
    {
        var carried = transforms[Id].Behaviours.OfType<DestroyBossPathAbility>();
        // Only the first ability of the wanted type is changed. When none matches, FirstOrDefault
        // gives null, the pattern fails and the record has no effect.
        if (carried.FirstOrDefault(each => each.GetAbilityType() == AbilityType) is { } ability)
        {
            ability.AbilityDuration = AbilityDuration;
            ability.TimescaleCurve = TimescaleCurve.ToAnimationCurve();
        }
    }
}

/// <summary>A path point's distance along the giant's rail.</summary>
public readonly record struct DestroyBossPathPointData(ushort Id, float PathPosition) : IChunkRecord<DestroyBossPathPointData>
{
    public static DestroyBossPathPointData LoadData(ChunkReader reader) => new(reader.ReadId(), reader.ReadSingle());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(PathPosition);
    }
}
