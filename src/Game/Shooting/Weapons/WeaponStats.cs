using Vantors.Game.Services.Pooling;

namespace Vantors.Game.Shooting.Weapons;

/// <summary>The numbers of a gun. Times are seconds of game time, and impulses are weighed against a figure of 34 kg.</summary>
public sealed record WeaponStats
{
    /// <summary>An enemy's gun: its shot flies at the configured speed, and it leaves the camera alone.</summary>
    public static readonly WeaponStats Enemy = new()
    {
        BulletPrefab = PoolItemType.EnemyPistolBullet,
        ShootEffect = PoolItemType.EnemyPistolShootEffect,
        BulletImpulse = 50,
    };

    public required PoolItemType BulletPrefab { get; init; }

    public required PoolItemType ShootEffect { get; init; }

    public PoolItemType BulletShellPrefab { get; init; } = PoolItemType.None;

    public float BulletSpeed { get; init; }

    public int Damage { get; init; }

    /// <summary>Its hits push and bleed, but take no health.</summary>
    public bool IsFakeDamage { get; init; }

    public float BulletImpulse { get; init; }

    public float UpBodyImpulse { get; init; }

    public float ForwardBodyImpulse { get; init; }

    /// <summary>The shortest time between two bursts.</summary>
    public float ShootRate { get; init; }

    /// <summary>It goes on firing while the trigger is held.</summary>
    public bool IsContinuousShooting { get; init; }

    /// <summary>The volleys of one burst.</summary>
    public int BurstCount { get; init; } = 1;

    /// <summary>The time between two volleys; with 0 they all leave at once, like a shotgun's pellets.</summary>
    public float BurstRate { get; init; }

    /// <summary>The degrees by which the barrel climbs with each volley of a timed burst.</summary>
    public float BurstRecoilAdditionalAngle { get; init; }

    /// <summary>The radius of the scatter, one unit from the muzzle.</summary>
    public float Dispersion { get; init; }

    /// <summary>The first projectile of every n-th burst is not scattered; with 0 all are.</summary>
    public int FirstShotInTapDirectionRate { get; init; } = 1;

    /// <summary>The scatter is the mean of several draws, which gathers it in the middle.</summary>
    public bool IsNormalDistribution { get; init; }

    public int NormalDistributionN { get; init; } = 4;

    public float ShakeStrength { get; init; }

    public float ShakeDuration { get; init; }

    public float ShakeResetDuration { get; init; }

    // The gun's own factors for chase levels; one that is not given comes from the settings.
    public float? BulletSpeedModifier { get; init; }
    public float? ShootRateModifier { get; init; }
    public float? BurstRateModifier { get; init; }
    public float? ShakeStrengthModifier { get; init; }
    public float? DispersionModifier { get; init; }
}
