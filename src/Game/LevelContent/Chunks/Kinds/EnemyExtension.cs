/*
 * Stores the behaviour of single enemies and copies it onto their Enemy behaviour. Each EnemyData
 * may hold a list of phases, which are stored inside it as records of their own and turned into
 * EnemyPhase objects when applied.
 */
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;

namespace Vantors.Game.LevelContent.Chunks.Kinds;

/// <summary>Kind 4: an enemy's poses, and when in the chunk's progress it notices the player and shoots.</summary>
public sealed class EnemyExtension : ListExtension<EnemyData>
{
    protected override void Apply(EnemyData record, IReadOnlyList<SceneObject> transforms)
    {
        var enemy = transforms.Carried<Enemy>(record.Id);
        enemy.AttentionPercent = record.AttentionPercent;
        enemy.ShootPercent = record.ShootPercent;
        // IdleState and AfterShootState share one enum type, so the compiler would not notice if
        // they were swapped here or in LoadData.
        enemy.IdleState = record.IdleState;
        enemy.AimShootState = record.AimShootState;
        enemy.AfterShootState = record.AfterShootState;
        enemy.StunTime = record.StunTime;
        enemy.IsKillByGravity = record.KillByGravity;
        // The whole list is replaced, not added to. A record without phases thus leaves the enemy
        // with none, even if its template had some, and the two percents above then count.
        enemy.Phases =
        [
            .. record.Phases.Select(phase =>
                new EnemyPhase(phase.AttentionPercent, phase.StartShootPercent, phase.EndShootPercent, phase.ShootDelta)),
        ];
    }
}

/// <summary>The two percents count only for an enemy without phases.</summary>
public sealed record EnemyData(
    ushort Id,
    float AttentionPercent,
    float ShootPercent,
    EnemyIdleState IdleState,
    EnemyAimShootState AimShootState,
    EnemyIdleState AfterShootState,
    float StunTime,
    bool KillByGravity,
    IReadOnlyList<EnemyPhaseData> Phases) : IChunkRecord<EnemyData>
{
    /// <summary>
    /// The three states are stored as 32-bit integers and cast without a check, so renumbering
    /// those enums would change the meaning of saved chunks. The phases come last and are read by
    /// EnemyPhaseData.LoadData, one after another.
    /// </summary>
    public static EnemyData LoadData(ChunkReader reader) => new(
        reader.ReadId(), reader.ReadSingle(), reader.ReadSingle(),
        (EnemyIdleState)reader.ReadInt32(), (EnemyAimShootState)reader.ReadInt32(), (EnemyIdleState)reader.ReadInt32(),
        reader.ReadSingle(), reader.ReadBool(), reader.ReadArray(EnemyPhaseData.LoadData));

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(AttentionPercent);
        writer.Write(ShootPercent);
        writer.Write((int)IdleState);
        writer.Write((int)AimShootState);
        writer.Write((int)AfterShootState);
        writer.Write(StunTime);
        writer.Write(KillByGravity);
        writer.WriteList(Phases);
    }
}

/// <summary>One window of attention and shots; the delta is the progress from a hit to the next shot.</summary>
public readonly record struct EnemyPhaseData(float AttentionPercent, float StartShootPercent, float EndShootPercent, float ShootDelta)
    : IChunkRecord<EnemyPhaseData>
{
    /// <summary>
    /// Four singles in a row, told apart by order alone: attention, start of shooting, end of
    /// shooting, delta.
    /// </summary>
    public static EnemyPhaseData LoadData(ChunkReader reader) =>
        new(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(AttentionPercent);
        writer.Write(StartShootPercent);
        writer.Write(EndShootPercent);
        writer.Write(ShootDelta);
    }
}
