using Vantors.Content.Weapons.Models;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting.Weapons;
using static Vantors.Game.Services.Pooling.PoolItemType;

namespace Vantors.Content.Weapons;

/// <summary>
/// How each of the player's guns looks and shoots; Configs/WeaponCustomizationConfig.asset has the rest under the same names.
/// A plain enemy has 1 health, an armored one 4 to 7, a heroic one 30 to 180. "rate" is the seconds from one shot to the next. A click
/// while a gun reloads is lost, so nothing but a salvo of rockets is slower than an eager finger's 0.25. A gun with one projectile must
/// keep up in slow motion too, as it needs a click for each thing that flies at the helicopter; 0.12 does, and fells a giant up to a
/// tenth sooner than 0.2. A giant's health grows with the "gunLevel", a little more slowly than the damage of a click does: the guns of
/// one level must do about the same damage with each.
/// </summary>
internal static class Arsenal
{
    public static (string Name, GunModel Model, WeaponStats Stats)[] Guns =>
    [
        ("pistol_1", SmallArms.Sidekick, Pistol(PlayerPistolBullet, damage: 1, rate: 0.12f, punch: 1)),
        ("pistol_2", SmallArms.Marshal, Pistol(BulletPistol02, damage: 3, rate: 0.12f, punch: 1.3f) with { BulletShellPrefab = None }),
        ("pistol_3", SmallArms.Twin, Paired(Pistol(BulletPistol03, damage: 3, rate: 0.15f, punch: 1.1f))),
        ("pistol_4", SmallArms.Thumper, Pistol(BulletPistol04, damage: 6, rate: 0.12f, punch: 1.8f)),
        ("pistol_5", SmallArms.Comet, Energised(Pistol(BulletPistol05, damage: 8, rate: 0.12f, punch: 1.6f), PlayerLaser2ShootEffect)),
        ("pistol_6", SmallArms.Midas, Paired(Pistol(BulletPistolPremium, damage: 6, rate: 0.15f, punch: 1.9f))),

        ("smg_1", SmallArms.Hornet, Automatic(BulletSMG01, damage: 1, shots: 3, rate: 0.12f, scatter: 0.04f, punch: 0.8f)),
        ("smg_2", SmallArms.Rattler, Automatic(BulletSMG02, damage: 1, shots: 5, rate: 0.2f, scatter: 0.04f, punch: 0.9f)),
        ("smg_3", SmallArms.Whisper, Automatic(BulletSMG03, damage: 1, shots: 6, rate: 0.12f, scatter: 0.02f, punch: 0.8f)),
        ("smg_4", SmallArms.Swarm, Automatic(BulletSMGPremium, damage: 1, shots: 6, rate: 0.2f, scatter: 0.03f, punch: 1)),

        ("automate_1", Rifles.Rookie, Automatic(BulletRifle01, damage: 1, shots: 4, rate: 0.18f, scatter: 0.018f, punch: 1.1f)),
        ("automate_2", Rifles.Woodpecker, Automatic(BulletRifle02, damage: 1, shots: 5, rate: 0.2f, scatter: 0.015f, punch: 1.2f)),
        ("automate_3", Rifles.Longshot, Automatic(SuperBullet, damage: 7, shots: 1, rate: 0.15f, scatter: 0, punch: 2.2f)
            with { BulletSpeed = 120 }),
        ("automate_4", Rifles.Sandstorm, Automatic(BulletRifle02, damage: 2, shots: 4, rate: 0.12f, scatter: 0.012f, punch: 1.4f)),
        ("automate_5", Rifles.Bulldozer, Automatic(BulletRifle03, damage: 2, shots: 6, rate: 0.22f, scatter: 0.034f, punch: 1.6f)),
        ("automate_6", Rifles.Thunderbird, Energised(
            Automatic(BulletRiflePremium, damage: 4, shots: 4, rate: 0.18f, scatter: 0.01f, punch: 1.7f), PlayerLaser2ShootEffect)),

        ("shotgun_1", Shotguns.Farmhand, Shotgun(BulletShotgun01, damage: 1, pellets: 4, rate: 0.18f, scatter: 0.06f)),
        ("shotgun_2", Shotguns.Doorbell, Shotgun(BulletShotgun01, damage: 1, pellets: 5, rate: 0.2f, scatter: 0.065f)),
        ("shotgun_3", Shotguns.Foghorn, Shotgun(BulletShotgun03, damage: 1, pellets: 8, rate: 0.24f, scatter: 0.08f)),
        ("shotgun_4", Shotguns.Sweeper, Shotgun(BulletShotgun03, damage: 1, pellets: 9, rate: 0.17f, scatter: 0.06f)),
        ("shotgun_5", Shotguns.Hydra, Shotgun(BulletShotgun05, damage: 2, pellets: 6, rate: 0.22f, scatter: 0.075f)),
        ("shotgun_6", Shotguns.Dragon, Shotgun(BulletShotgunPremium, damage: 2, pellets: 8, rate: 0.18f, scatter: 0.09f)),

        ("laser_1", OddArms.Zapper, Laser(PlayerLaserBullet, PlayerLaserShootEffect, damage: 2)),
        ("laser_2", OddArms.Icicle, Laser(PlayerLaser2Bullet, PlayerLaser2ShootEffect, damage: 3)),
        ("laser_3", OddArms.Firefly, Laser(PlayerLaser3Bullet, PlayerLaser3ShootEffect, damage: 5)),
        ("laser_4", OddArms.Eclipse, Laser(PlayerLaser4Bullet, PlayerLaser4ShootEffect, damage: 6)),

        ("crossbow_1", OddArms.Bramble, Crossbow(BulletCrossbowBolt01, damage: 4, rate: 0.12f, punch: 1.8f)),
        ("crossbow_2", OddArms.Handyman, Crossbow(BulletNail, damage: 2, rate: 0.12f, punch: 1.4f)
            with { BurstCount = 3, BurstRate = 0.06f }),
        ("crossbow_3", OddArms.Nightwatch, Crossbow(BulletStake, damage: 7, rate: 0.12f, punch: 2.4f)),
        ("crossbow_4", OddArms.Phoenix, Crossbow(BulletCrossbowPremium, damage: 4, rate: 0.12f, punch: 2) with { BurstCount = 3 }),

        ("grenade_1", HeavyArms.Plopper, Mortar(BulletGrenade0, GrenadeGunMuzzleFlare, damage: 2, shells: 2)),
        ("grenade_2", HeavyArms.Carousel, Mortar(BulletGrenade1, GrenadeGunMuzzleFlare, damage: 2, shells: 3)),
        ("grenade_3", HeavyArms.Broadside, Mortar(BulletGrenade2, PlayerShotgunShootEffect, damage: 3, shells: 2)),
        ("grenade_4", HeavyArms.Meltdown, Mortar(BulletGrenade3, PlayerLaser3ShootEffect, damage: 5, shells: 2)),

        ("rocket_1", HeavyArms.Firecracker, Launcher(BulletRocketLauncher, PlayerRocketShootEffect, damage: 5, rate: 0.22f)),
        ("rocket_2", HeavyArms.Barracuda, Launcher(BulletRocketLauncher2, PlayerRocketShootEffect, damage: 7, rate: 0.2f)),
        ("rocket_3", HeavyArms.Finale, Launcher(BulletRocketLauncher3, PlayerRocketShootEffect, damage: 7, rate: 0.46f)
            with { BurstCount = 4, BurstRate = 0.07f }),

        ("minigun_1", HeavyArms.Lawnmower, Minigun(BulletMinigun, damage: 2, rate: 0.115f)),
        ("minigun_2", HeavyArms.Hurricane, Energised(Minigun(BulletRiflePremium, damage: 3, rate: 0.1f), PlayerLaser2ShootEffect)),

        ("FunGun", OddArms.Splatter, Toy(BulletColorBall, ColorGunMuzzleFlare, damage: 7, rate: 0.12f, punch: 1)),
        ("special_cat", OddArms.Purrsuader, Toy(BulletCat, CatGunMuzzleFlare, damage: 7, rate: 0.12f, punch: 2)),
        ("special_sheep", OddArms.Shepherd, Toy(BulletSheepGun, SheepGunMuzzleFlare, damage: 7, rate: 0.12f, punch: 1)),
        ("special_shield", OddArms.Discus, Toy(Shield, GrenadeGunMuzzleFlare, damage: 7, rate: 0.16f, punch: 2.2f)),
    ];

    /// <param name="punch">How hard it throws a body and kicks the camera; 1 is the first pistol's.</param>
    private static WeaponStats Gun(PoolItemType bullet, PoolItemType flash, int damage, float rate, float punch) => new()
    {
        BulletPrefab = bullet,
        ShootEffect = flash,
        Damage = damage,
        ShootRate = rate,
        BulletSpeed = 70,
        BulletImpulse = 55 * punch,
        UpBodyImpulse = 55 + 25 * punch,
        ForwardBodyImpulse = 60 * punch,
        ShakeStrength = 0.035f * punch,
        ShakeDuration = 0.04f,
        ShakeResetDuration = 0.16f,
    };

    private static WeaponStats Pistol(PoolItemType bullet, int damage, float rate, float punch) =>
        Gun(bullet, PlayerPistolShootEffect, damage, rate, punch) with { BulletShellPrefab = PlayerPistolBulletShell };

    /// <summary>The helicopter moves on during a burst, so a burst is quick.</summary>
    private static WeaponStats Automatic(PoolItemType bullet, int damage, int shots, float rate, float scatter, float punch) =>
        Pistol(bullet, damage, rate, punch) with
        {
            ShootEffect = PlayerRifleShootEffect,
            BulletSpeed = 80,
            UpBodyImpulse = 55 * punch,
            BurstCount = shots,
            BurstRate = 0.04f,
            BurstRecoilAdditionalAngle = 0.2f,
            Dispersion = scatter,
        };

    /// <summary>Each pellet pushes only a little, as several meet the same body.</summary>
    private static WeaponStats Shotgun(PoolItemType pellet, int damage, int pellets, float rate, float scatter) =>
        Pistol(pellet, damage, rate, punch: 0.8f) with
        {
            ShootEffect = PlayerShotgunShootEffect,
            UpBodyImpulse = 30,
            BurstCount = pellets,
            Dispersion = scatter * 1.5f,
            IsNormalDistribution = true,
            NormalDistributionN = 2,
            ShakeStrength = 0.09f,
        };

    private static WeaponStats Laser(PoolItemType beam, PoolItemType flash, int damage) =>
        Gun(beam, flash, damage, rate: 0.1f, punch: 0.5f) with { BulletSpeed = 300, IsContinuousShooting = true };

    private static WeaponStats Crossbow(PoolItemType bolt, int damage, float rate, float punch) =>
        Gun(bolt, None, damage, rate, punch) with { BulletSpeed = 85, Dispersion = 0.03f, ShakeStrength = 0.04f };

    /// <summary>The damage is that of a direct hit, on top of the blast's.</summary>
    private static WeaponStats Launcher(PoolItemType shell, PoolItemType flash, int damage, float rate) =>
        Gun(shell, flash, damage, rate, punch: 1) with { BulletSpeed = 70, Dispersion = 0.03f, ShakeStrength = 0.06f };

    /// <summary>A grenade does not burst on what flies, so one alone would be no match for a swarm.</summary>
    private static WeaponStats Mortar(PoolItemType shell, PoolItemType flash, int damage, int shells) =>
        Launcher(shell, flash, damage, rate: 0.2f) with { BurstCount = shells, BurstRate = 0.07f };

    /// <summary>It fires in pairs, since a trigger is asked only once a frame and a slow machine would weaken it.</summary>
    private static WeaponStats Minigun(PoolItemType bullet, int damage, float rate) =>
        Automatic(bullet, damage, shots: 2, rate, scatter: 0.03f, punch: 1) with
        {
            BurstRate = 0.05f,
            BulletShellPrefab = MinigunShell,
            IsContinuousShooting = true,
        };

    private static WeaponStats Toy(PoolItemType bullet, PoolItemType flash, int damage, float rate, float punch) =>
        Gun(bullet, flash, damage, rate, punch) with { BulletSpeed = 64 };

    /// <summary>Only in a timed burst do both guns of a pair flash.</summary>
    private static WeaponStats Paired(WeaponStats gun) => gun with { BurstRate = 0.01f };

    private static WeaponStats Energised(WeaponStats gun, PoolItemType flash) => gun with { ShootEffect = flash, BulletShellPrefab = None };
}
