using Vantors.Content.Weapons.Models;
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Effects;
using static Vantors.Content.Effects.EffectLayers;
using static Vantors.Game.Services.Pooling.PoolItemType;

namespace Vantors.Content.Effects;

/// <summary>What is seen at a muzzle, which points along +z, and where a shot meets scenery.</summary>
internal static class WeaponEffects
{
    private const int Powder = 0xFFB020;
    private const int GunSmoke = 0xF2F0FA;
    private const int Pink = 0xFF58B0;

    /// <summary>A hit on scenery is spawned with +z to the sky and +y out of the wall.</summary>
    private static readonly Vector3 OffTheWall = new(0, 1, 0.6f);

    public static PooledEffect[] All =>
    [
        new(PlayerPistolShootEffect, Gunfire(Powder, sparks: 5, spread: 18)),
        new(PlayerRifleShootEffect, Gunfire(Powder, sparks: 4, spread: 12), Scale: 1.1f),
        new(PlayerShotgunShootEffect, Gunfire(Powder, sparks: 14, spread: 26), Scale: 1.45f),
        new(EnemyPistolShootEffect, Gunfire(0xFF6038, sparks: 5, spread: 25), Scale: 1.7f),
        new(PlayerRocketShootEffect, [.. Gunfire(FlameOrange, sparks: 9, spread: 30), Backblast], Scale: 1.4f),
        new(GrenadeGunMuzzleFlare, [Flash(FlameYellow, 0.26f, 0.07f).Attached(), .. Popgun(GunSmoke, 0xD0CCE4)]),
        new(CatGunMuzzleFlare, [.. Popgun(0xFFD8EC, 0xFFFFFF), MuzzleStars(Pink, FlameYellow)]),
        new(SheepGunMuzzleFlare, [.. Popgun(0xFFFFFF, 0xFFF4DC), MuzzleStars(0x8CE0FF, FlameYellow)]),
        new(ColorGunMuzzleFlare, [.. Popgun(PartyColors), Drops(10, 0.04f, 7, 0.35f, PartyColors).Aimed(Vector3.Forward, 25)]),
        new(PlayerLaserShootEffect, Discharge(Enamels.RayRed)),
        new(PlayerLaser2ShootEffect, Discharge(Enamels.RayBlue)),
        new(PlayerLaser3ShootEffect, Discharge(Enamels.RayGreen)),
        new(PlayerLaser4ShootEffect, Discharge(Enamels.RayViolet)),
        new(PlayerPistolBulletShell, [Shell]),
        new(MinigunShell, [Shell], Scale: 1.2f),

        new(BulletHit, Impact, Scale: 1.3f),
        new(BulletHitLaser, Scorch(Enamels.RayRed)),
        new(BulletHitLaser2, Scorch(Enamels.RayBlue)),
        new(BulletHitLaser3, Scorch(Enamels.RayGreen)),
        new(BulletHitLaser4, Scorch(Enamels.RayViolet)),
        new(BulletHitLaserPremium, Scorch(FlameYellow)),
        new(SheepGunBulletHit, [Puffs(18, 0.38f, 1, 0.7f, 0xFFFFFF, 0xFFF4DC), Twinkles(6, 0.25f, 1.3f, FlameYellow)]),
        new(ColorExplosion, [Ring(Pink, 1.2f, 0.25f), Puffs(12, 0.34f, 0.7f, 0.45f, Pink), Drops(26, 0.12f, 8, 0.7f, Pink)]),
    ];

    /// <summary>Larger than life, and thrown at the win cut-scene's camera.</summary>
    public static Emitter CasingRain =>
        Shell.Aimed(new(1, 1, -0.9f), 22).Lasting(2) with { Rate = 14, Size = 0.17f, Life = 1.1f };

    private static Emitter Shell =>
        Pieces(1, 0.1f, 0, EffectMeshes.Casing).Aimed(new(1, 1.3f, -0.1f), 14) with { Size = 0.1f, Speed = (2.4f, 3.2f), Gravity = 10 };

    private static Emitter Backblast => Haze(9, 0.14f, 0.7f, 0.45f, GunSmoke).Aimed(Vector3.Forward, 60);

    private static Emitter[] Impact =>
    [
        Haze(4, 0.15f, 0.6f, 0.4f, Plaster).Aimed(OffTheWall, 65) with { Pull = 0 },
        Chips(4, 0.12f, 4.5f, 0xC8C0CC, 0x8C849C).Aimed(OffTheWall, 55) with { Life = (0.35f, 0.55f) },
        Sparks(7, 0.035f, 9, 0.26f, FlameYellow).Aimed(OffTheWall, 75),
        Flash(FlameYellow, 0.24f, 0.08f) with { Pull = 0.3f },
    ];

    private static Emitter[] Gunfire(int color, int sparks, float spread) =>
    [
        Haze(4, 0.07f, 0.5f, 0.3f, GunSmoke).Aimed(Vector3.Forward, 22) with { Delay = 0.03f },
        Sparks(sparks, 0.014f, 9, 0.14f, color).Aimed(Vector3.Forward, spread).Attached() with { Gravity = 0 },
        Tongue(color),
        Flash(color, 0.34f, 0.075f).Attached() with { Offset = new(0, 0, 0.12f), Pull = 0.15f },
        Glow(FlameOrange, 0.7f, 0.11f, strength: 0.35f).Attached() with { Pull = 0 },
        Light(color, 2.2f, 0.09f, intensity: 1.2f).Attached(),
    ];

    /// <summary>The jet of flame in front of the barrel, thickest at the muzzle.</summary>
    private static Emitter Tongue(int color) => new()
    {
        Burst = 1,
        Life = 0.07f,
        Space = ParticleSpace.Attached,
        Look = ParticleLook.Stretched,
        Shape = SpriteShape.Streak,
        Direction = Vector3.Back,
        Size = 0.09f,
        Length = 5,
        Colors = Colors(color),
    };

    private static Emitter[] Popgun(params int[] colors) =>
        [Ring(0xFFFFFF, 0.4f, 0.16f).Attached(), Haze(10, 0.11f, 0.7f, 0.35f, colors).Aimed(Vector3.Forward, 35)];

    private static Emitter MuzzleStars(params int[] colors) => Twinkles(5, 0.1f, 0.8f, colors).Aimed(Vector3.Forward, 45) with { Pull = 0 };

    private static Emitter[] Discharge(int color) =>
    [
        Tongue(color),
        Ring(color, 0.4f, 0.14f, strength: 1).Attached(),
        Sparks(6, 0.014f, 5, 0.16f, color).Aimed(Vector3.Forward, 70).Attached() with { Gravity = 0 },
        Flash(color, 0.26f, 0.09f).Attached(),
        Glow(color, 0.7f, 0.14f, strength: 0.4f).Attached() with { Pull = 0 },
        Light(color, 2.2f, 0.12f, intensity: 1.2f).Attached(),
    ];

    /// <summary>Brief and of few particles, since a beam that rests on a wall spawns one in every frame.</summary>
    private static Emitter[] Scorch(int color) =>
    [
        Sparks(4, 0.04f, 9, 0.25f, color).Aimed(OffTheWall, 80),
        Ring(color, 0.5f, 0.16f) with { Pull = 0 },
        Flash(color, 0.3f, 0.1f) with { Pull = 0.3f },
    ];
}
