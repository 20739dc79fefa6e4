using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Effects;
using static Vantors.Content.Effects.EffectLayers;
using static Vantors.Game.Services.Pooling.PoolItemType;

namespace Vantors.Content.Effects;

/// <summary>What comes out of things that are hit or broken.</summary>
internal static class PropEffects
{
    private const float GushSeconds = 4;
    private const float BusSeconds = 4;

    private static readonly int[] Water = [0x48B8FF, 0x90DCFF, 0xE8FAFF];
    private static readonly int[] Banknotes = [0x48C860, 0x88E888, 0x30A050];
    private static readonly int[] Wood = [0xE0A060, 0xB87840, 0xF0C888];

    public static PooledEffect[] All =>
    [
        new(GlassDestroySmall, BrokenGlass(shards: 22, area: 0.35f)),
        new(GlassDestroyBig, BrokenGlass(shards: 50, area: 0.8f), Scale: 1.2f),
        new(Papers, [Scraps(16, 0.14f, 1.7f, 0xFFFFFF, 0xF0F0FA, 0xFFF4D0)]),
        new(ParticleLeaf, [Scraps(24, 0.085f, 1.5f, 0x58C838, 0x90E048, 0x30A048) with { Shape = SpriteShape.Disc, Length = 1.9f }]),
        new(ParticleMoney, [Scraps(30, 0.11f, 2.2f, Banknotes) with { Length = 2 }, Twinkles(5, 0.2f, 1.2f, FlameYellow)]),
        new(ParticleGold, [Pieces(18, 0.3f, 8, EffectMeshes.Coin).Rising(45), Twinkles(9, 0.25f, 1.5f, FlameYellow).Rising(80)]),
        new(WatterTowerExplosionEffect, [.. WaterBurst(Water), Splinters(12)], Scale: 2.4f),
        new(WaterFlowFx, Gush),
        new(Dust, [Haze(20, 0.65f, 1.8f, 1.1f, Plaster).Rising(95)]),
        new(DustLow, [Haze(22, 0.4f, 1.8f, 0.7f, Plaster).Spreading()]),
        new(DustTrap, [Flash(FlameYellow, 3, 0.16f), Haze(16, 1.2f, 3, 0.9f, Plaster), Sparks(30, 0.1f, 22, 0.6f, FlameYellow)]),
        new(DebrisPices, [DustCloud, Chips(16, 0.36f, 8, Rubble)]),
        new(CementDestroyFx, [Haze(22, 0.5f, 1.2f, 1.1f, 0xD0D0DC, 0xB0B0C4).Rising(100), Chips(6, 0.2f, 6, 0xE8D0A0)]),
        new(BoxFx, [DustCloud, Splinters(7), Scraps(8, 0.12f, 1.4f, 0xD8A868, 0xF0D098)]),
        new(PalletFx, [DustCloud, Splinters(14)]),
        new(GarbageBag, [DustCloud, Scraps(14, 0.1f, 1.6f, 0x384058, 0xFFFFFF), Chips(7, 0.2f, 6, PartyColors)]),
        new(CarSparks, [Sparks(22, 0.04f, 11, 0.55f, FlameYellow, FlameOrange).Rising(85), Flash(FlameYellow, 0.6f, 0.1f)]),
        new(CondtionFx, [Haze(24, 0.28f, 1.3f, 0.7f, 0xE8F6FF).Rising(30).Lasting(1.2f), Sparks(12, 0.035f, 9, 0.4f, FlameYellow)]),
        new(TransformatorFx, [.. Arcing.Select(layer => layer with { Offset = new(0, 1.9f, 0) })]),
        new(TransformatorDestroyFx, [.. Arcing, Flash(Electric, 2, 0.18f), Sparks(30, 0.05f, 18, 0.6f, Electric)]),
        new(BusStage1, [BusSmoke(0xE8E8F4)]),
        new(BusStage2, [BusSmoke(0x5A5478), BusFire(new(0, 2.7f, -1), new(0.6f, 0, 1))]),
        new(BusStage3, [BusSmoke(0x5A5478), BusFire(new(0, 1.7f, 0), new(1, 0, 3))]),
    ];

    /// <summary>The dust of a whole house.</summary>
    public static Emitter[] Collapse => [Haze(26, 1.7f, 7, 2, Plaster).Spreading(), Haze(14, 1.9f, 6, 1.8f, Plaster).Rising(50)];

    private static Emitter DustCloud => Haze(10, 0.34f, 1, 0.6f, Plaster).Rising(100);

    public static Emitter[] WaterBurst(int[] water) =>
    [
        Haze(12, 0.3f, 0.9f, 0.5f, water).Rising(80) with { Gravity = 9 },
        Drops(36, 0.1f, 8, 0.85f, water).Rising(65),
        Ring(0xE8FAFF, 1.5f, 0.5f) with { Look = ParticleLook.Level },
    ];

    /// <summary>A jet along +z that foams at its top.</summary>
    private static Emitter[] Gush =>
    [
        Haze(60, 0.24f, 0, 0.95f, Water).Aimed(Vector3.Forward, 6).Lasting(GushSeconds) with { Speed = (7, 8.5f), Drag = 1, Gravity = 11 },
        Drops(45, 0.08f, 0, 1.2f, Water).Aimed(Vector3.Forward, 18).Lasting(GushSeconds) with { Speed = (6, 10), Drag = 1 },
    ];

    private static Emitter[] Arcing =>
    [
        Twinkles(14, 0.5f, 0.6f, Electric).Lasting(1.2f) with { Life = (0.08f, 0.16f), Area = new(0.3f) },
        Sparks(30, 0.03f, 8, 0.45f, Electric, FlameYellow).Lasting(1.2f),
        Haze(9, 0.28f, 0.5f, 0.9f, MachineSmoke).Rising(30).Lasting(1.2f),
    ];

    private static Emitter BusSmoke(int color) =>
        Haze(14, 0.5f, 0.6f, 1.4f, color).Rising(25).Lasting(BusSeconds) with { Offset = new(0, 2.9f, -1), Gravity = -4 };

    private static Emitter BusFire(Vector3 offset, Vector3 area) =>
        Flames(36, 0.6f, 0.3f, 0.8f, heat: 0.95f, endHeat: 0.2f).Rising(30).Lasting(BusSeconds) with
        {
            Offset = offset,
            Area = area,
            Drag = 2,
            Gravity = -7,
        };

    private static Emitter Splinters(int count) => Pieces(count, 0.6f, 7, [.. Wood.Select(EffectMeshes.Splinter)]);

    private static Emitter[] BrokenGlass(int shards, float area) =>
    [
        Shards(shards, 0.25f, 5) with { Area = new(area) },
        Twinkles(shards / 4, 0.18f, 0.9f, 0xC8F0FF) with { Area = new(area), Gravity = 8 },
    ];
}
