namespace Vantors.Game.Config.Tuning;

/// <summary>The tuning of destroy-boss levels. Distances are horizontal, times in seconds.</summary>
public sealed class DestroyBossModeConfig
{
    public const string Key = "Configs/DestroyBossModeConfig.asset";

    /// <summary>A floor this near the boss breaks into parts.</summary>
    public float FloorActivationDistance { get; init; }

    /// <summary>A part this near the boss is triggered.</summary>
    public float FloorPartActivationDistance { get; init; }

    /// <summary>A part that is not triggered in this time never falls.</summary>
    public float FloorPartActivationTimeout { get; init; }

    /// <summary>The longest delay between a part's trigger and its fall.</summary>
    public float FloorPartFallWaitRandomTime { get; init; }

    public float FloorPartLifetime { get; init; }

    public float FloorPartFallRotationSpeed { get; init; }

    public float FloorPartFallGravity { get; init; }

    /// <summary>The boss has passed a rage point when it comes this near.</summary>
    public float BossRageRadius { get; init; }

    public float BossRageSpeed { get; init; }

    public float BossRageAcceleration { get; init; }

    public float BossPrepareHitDistance { get; init; }

    public float BossHitDelay { get; init; }

    /// <summary>A hostage who was hit and still lives after this time is killed anyway.</summary>
    public float ForceKillTimeout { get; init; } = 2;

    public Vector3 ForceKillDirection { get; init; } = Vector3.Forward;

    public float BossHandsKillImpulse { get; init; }

    public float BossHandsKillImpulseUp { get; init; }

    public Template? HostageLoseCamera { get; init; }

    public float BossDeathDelay { get; init; }

    public float BossDeathColorDelay { get; init; }

    public float StunTime { get; init; }

    public float StunSpeedMultiplier { get; init; }

    public float StunResetTime { get; init; }

    /// <summary>The least time between two traps that hurt the boss.</summary>
    public float DamageTimeout { get; init; }

    public float ShieldStunTime { get; init; }

    public float ShieldStunSpeedMultiplier { get; init; }

    public float ShieldStunResetTime { get; init; }

    public int ShieldStunDamage { get; init; }

    public Template? FloorDustPrefab { get; init; }

    public float FloorDustDistance { get; init; }

    /// <summary>Parts that fell within this time raise dust.</summary>
    public float FloorDustCheckPeriod { get; init; }

    /// <summary>With this many fallen parts the dust is thickest.</summary>
    public int FloorDustMaxPartsCount { get; init; }

    public float RigidbodyDeactivateHeight { get; init; }

    /// <summary>The boss when the remote list of skins is empty.</summary>
    public string DefaultSkinName { get; init; } = "";

    public IReadOnlyList<string> SkinNames { get; init; } = [];
}
