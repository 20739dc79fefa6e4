using Vantors.Engine.Cameras;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.DestroyBoss.Giant;

namespace Vantors.Game.Modes.DestroyBoss;

/// <summary>Points the level's camera at the giant and the hostage together.</summary>
public sealed class DestroyBossTargetGroup : Behaviour
{
    public float BossWeight { get; init; } = 1;

    public float BossRadius { get; init; } = 1;

    public float HostageWeight { get; init; } = 1;

    public float HostageRadius { get; init; } = 1;

    protected override void OnStart()
    {
        if (Object.GetInParents<CoverPatternController>() is not { } chunk)
            return;

        var (group, hostage) = (Object.Require<CameraTargetGroup>(), chunk.Agent.Object);
        var boss = chunk.Object.GetInChildren<DestroyBossEnemy>()?.Object ?? hostage;
        group.Add(boss, BossWeight, BossRadius);
        group.Add(hostage, HostageWeight, HostageRadius);

        // The menu's view is taken before the group's first step.
        Object.Position = (boss.Position + hostage.Position) / 2;
        chunk.LevelCamera.Follow = Object;
        chunk.LevelCamera.LookAt = Object;
    }
}
