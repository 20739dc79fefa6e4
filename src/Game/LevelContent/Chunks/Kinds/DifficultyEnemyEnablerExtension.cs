/*
 * Stores for single enemies at which difficulties they are enabled, and copies the four flags onto
 * the enemy's DifficultyEnemyEnabler. Nothing is switched on or off here; the flags are only set.
 */
using Vantors.Game.Presentation;

namespace Vantors.Game.LevelContent.Chunks.Kinds;

/// <summary>Kind 3: at which difficulties an enemy is there.</summary>
public sealed class DifficultyEnemyEnablerExtension : ListExtension<DifficultyEnemyEnablerData>
{
    protected override void Apply(DifficultyEnemyEnablerData record, IReadOnlyList<SceneObject> transforms)
    {
        var enabler = transforms.Carried<DifficultyEnemyEnabler>(record.Id);
        enabler.EnableOnDefault = record.EnableOnDefault;
        enabler.EnableOnEasy = record.EnableOnEasy;
        enabler.EnableOnNormal = record.EnableOnNormal;
        enabler.EnableOnHard = record.EnableOnHard;
    }
}

/// <summary>"Default" is the time before the adaptive difficulty starts.</summary>
public readonly record struct DifficultyEnemyEnablerData(
    ushort Id, bool EnableOnDefault, bool EnableOnEasy, bool EnableOnNormal, bool EnableOnHard) : IChunkRecord<DifficultyEnemyEnablerData>
{
    /// <summary>
    /// All four flags are bools, so only their order tells them apart: default, easy, normal, hard.
    /// Stored as true, false, false, true, they enable the enemy on default and hard. SaveData must
    /// keep this order.
    /// </summary>
    public static DifficultyEnemyEnablerData LoadData(ChunkReader reader) =>
        new(reader.ReadId(), reader.ReadBool(), reader.ReadBool(), reader.ReadBool(), reader.ReadBool());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(EnableOnDefault);
        writer.Write(EnableOnEasy);
        writer.Write(EnableOnNormal);
        writer.Write(EnableOnHard);
    }
}
