using Vantors.Engine.Drawing.Effects;
using static Vantors.Content.Effects.EffectLayers;
using static Vantors.Game.Services.Pooling.PoolItemType;

namespace Vantors.Content.Effects;

/// <summary>What giants give off. The pooled kinds are in metres; the others sit on a giant, which is two units high.</summary>
internal static class GiantEffects
{
    private static readonly int[] Sand = [0xF4E6D0, 0xE4D0BC];
    private static readonly int[] Embers = [0xFF4A30, 0xFF9030, 0xFFD050];

    public static PooledEffect[] All =>
    [
        new(GiantBlood, [.. Wound(drops: 6), Flash(FlameYellow, 0.3f, 0.1f)], Scale: 2.4f),
        new(GiantBloodExplosion, [.. Wound(drops: 26), Puffs(10, 0.36f, 0.7f, 0.5f, Embers), Ring(Embers[2], 1.4f, 0.3f)], Scale: 3.6f),
    ];

    public static Emitter[] Footfall => [Dust(14, 0.13f, reach: 0.6f, life: 0.9f), Pebbles(5, 0.045f, 1.3f, Rubble)];

    public static Emitter[] Punch => [Dust(12, 0.15f, reach: 0.42f, life: 0.8f), Pebbles(10, 0.07f, 1.6f, Rubble)];

    /// <summary>The whole giant hits the ground.</summary>
    public static Emitter[] Crash =>
    [
        Ring(0xFFFFFF, 3.2f, 0.7f, strength: 0.9f) with { Look = ParticleLook.Level, Offset = Vector3.Up * 0.04f, Pull = 0 },
        Puffs(60, 0.34f, 1.9f, 1.5f, Sand).Spreading() with
        {
            Speed = (7, 9),
            Drag = 4,
            Gravity = -0.3f,

            // They rest on the ground, and none slides forward over a hostage.
            Offset = Vector3.Up * 0.28f,
            Pull = 0,
        },
        Dust(22, 0.36f, reach: 1.5f, life: 2.4f),
        Pebbles(40, 0.13f, 3.6f, Rubble) with { Area = new(0.5f, 0, 0.6f), Life = (1.2f, 1.9f) },
    ];

    /// <summary>Round the feet of a giant that turns.</summary>
    public static Emitter Scuffing =>
        Dust(14, 0.1f, reach: 0.25f, life: 1).Lasting(float.PositiveInfinity) with { Area = new(0.4f, 0, 0.3f) };

    public static Emitter Smoke => Haze(5, 0.15f, 0.2f, 1.5f, MachineSmoke, 0x9A94B4).Rising(20).Lasting(float.PositiveInfinity) with
    {
        Drag = 2,
        Speed = (0.3f, 0.6f),
        Gravity = -0.5f,
    };

    public static Emitter SeeingStars => Twinkles(8, 0.14f, 0.5f, FlameYellow, 0xFFFFFF);

    /// <summary>A ring of stars about the z axis, for as long as a stun lasts.</summary>
    public static Emitter[] Halo => [.. Enumerable.Range(0, 5).Select(star => Flash(FlameYellow, 0.26f, 1.9f).Attached() with
    {
        Offset = Quaternion.Euler(0, 0, star * 72) * Vector3.Right * 0.56f,
        Growth = Billow,
        Spin = 200,
    })];

    public static Emitter[] Roar =>
        [.. Enumerable.Range(0, 3).Select(wave => Ring(0xFFFFFF, 1.5f, 0.55f).Attached() with { Delay = 0.2f + wave / 5f })];

    public static Emitter[] HotFist =>
    [
        Glow(Embers[0], 0.6f, 1.3f, strength: 0.9f).Attached() with { FadeFrom = 0.8f },
        Flames(36, 0.16f, 0.16f, 0.4f, heat: 1.1f, endHeat: 0.4f).Lasting(1.1f),
    ];

    /// <summary>One snort of a rage: the head flushes, and steam shoots from both ears.</summary>
    /// <param name="ear">How far each lies from the head's middle.</param>
    public static Emitter[] Fuming(float ear) =>
    [
        Glow(0xFF2010, 1.1f, 0.4f, strength: 0.9f).Attached(),
        .. ((int[])[-1, 1]).Select(side => Puffs(16, 0.17f, 1.05f, 0.5f, 0xFFFFFF).Aimed(new(side, 0.7f, 0), 12).Attached() with
        {
            Offset = Vector3.Right * side * ear,
        }),
    ];

    public static Emitter Crumbling(int[] colors) => Pebbles(16, 0.11f, 2.2f, colors) with { Area = new(0.35f) };

    /// <summary>One blast after another breaks out of a giant that dies, in time with its staggering.</summary>
    public static Emitter[] Bursting(int[] colors) =>
    [
        Ring(0xFFFFFF, 1.8f, 0.45f, strength: 0.8f),
        .. Burst(0, new(0, 0, 0.3f), colors),
        .. Burst(0.65f, new(0.5f, 0.25f, 0.1f), colors),
        .. Burst(1.1f, new(-0.3f, -0.3f, 0.25f), colors),
        .. Burst(1.65f, new(-0.5f, 0.3f, 0), colors),
        .. Burst(2.25f, new(0.15f, -0.1f, 0.3f), colors),
    ];

    private static Emitter[] Wound(int drops) =>
        [Drops(drops, 0.07f, 6, 0.5f, Embers).Aimed(Vector3.Forward, 80), Sparks(drops, 0.025f, 7, 0.3f, FlameYellow)];

    private static Emitter Dust(int count, float radius, float reach, float life) =>
        Haze(count, radius, reach, life, Sand).Spreading() with { Speed = (4 * reach, 8 * reach), Gravity = -3 * radius };

    /// <summary>They fall as slowly as large things seem to.</summary>
    private static Emitter Pebbles(int count, float size, float speed, int[] colors) =>
        Chips(count, size, speed, colors) with { Gravity = 3.5f, Drag = 0.6f };

    private static IEnumerable<Emitter> Burst(float delay, Vector3 place, int[] colors) => new[]
    {
        Flash(FlameYellow, 0.85f, 0.16f),
        Sparks(14, 0.025f, 6, 0.5f, FlameYellow) with { Gravity = 2 },
        Flames(12, 0.24f, 0.4f, 0.6f, heat: 1.15f, endHeat: 0),
        Pebbles(12, 0.12f, 2.4f, colors),
    }.Select(layer => layer with { Delay = delay, Offset = place, Space = ParticleSpace.Loose });
}
