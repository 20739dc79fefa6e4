using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.DestroyBoss.Giant;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Modes.DestroyBoss.Services;

/// <summary>Remembers where the giant was, and how much of it was left, when the hostage took a checkpoint.</summary>
public sealed class CheckPointService : IDestroyBossService
{
    /// <summary>The least room, beyond the giant's reach, with which a hostage starts again.</summary>
    private const float HeadStart = 5;

    private DestroyBossEnemy? _boss;

    /// <summary>Where a giant starts. One that was on the hostage's heels at the checkpoint is set back.</summary>
    public static float GetStartPosition(DestroyBossEnemy boss)
    {
        if (boss.Chunk.GetLastTakenCheckpoint() is not { } checkpoint)
            return 0;

        var hostage = boss.PathController.Cart.Path!.DistanceNearest(checkpoint.Object.Position);
        return MathF.Min(SavedRun.GiantPosition, hostage - Data.Configs.DestroyBossModeConfig.BossPrepareHitDistance - HeadStart);
    }

    public void RegisterBoss(DestroyBossEnemy boss) => _boss = boss;

    public void SavePathPoint()
    {
        SavedRun.GiantPosition = _boss?.PathController.PathPosition ?? 0;
        SavedRun.GiantHealth = _boss?.Enemy.HealthShare ?? 1;
    }
}

/// <summary>Adds the giant to a checkpoint, in a level that has one.</summary>
public sealed class DestroyBossCheckPointLogic : CheckPointLogic
{
    public override void Save() => LevelServices.DestroyBoss?.CheckPointService.SavePathPoint();
}
