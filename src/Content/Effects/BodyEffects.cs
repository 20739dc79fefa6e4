/*
 * Pairs the pooled effects for hits and deaths of characters with the layers that make them up. A
 * few recipes, such as Wound, Splash, HeadPop and Fountain, take a palette, so that one recipe
 * serves several kinds of creature. Robots have their own, built from sparks and metal parts. The
 * numbers that are not set here come from EffectLayers.
 */
using Vantors.Engine.Drawing.Effects;
using static Vantors.Content.Effects.EffectLayers;
using static Vantors.Game.Services.Pooling.PoolItemType;

namespace Vantors.Content.Effects;

/// <summary>Hits on characters. They are spawned with +z looking back at the shooter; each kind of creature has its own colours.</summary>
internal static class BodyEffects
{
    /// <summary>
    /// Each colour of a palette becomes a mesh of its own in Gobs. HeadPop also takes the second
    /// colour for its ring, so a palette passed to it needs at least two.
    /// </summary>
    private static readonly int[] Red = [0xF42840, 0xFF4A54, 0xD01838];
    private static readonly int[] Slime = [0x78D828, 0xA8F040, 0x4CA828];
    private static readonly int[] Plasma = [0xB848F8, 0xE078FF, 0x40E8E0];
    private static readonly int[] Ichor = [0xC88830, 0xE8C048, 0x8A5428];

    public static PooledEffect[] All =>
    [
        new(EnemyDamaged, Wound(Red), Scale: 1.2f),
        new(EnemyBlood, Splash(Red)),
        new(EnemyBloodCover, Splash(Red), Scale: 0.7f),
        new(HalfBodyDeath, Fountain(Red)),
        new(ZombieDamage, Splash(Slime), Scale: 0.85f),
        new(ZombieDamageCover, Splash(Slime), Scale: 0.6f),
        new(ZombieHeadShot, [.. HeadPop(Slime), Chips(6, 0.2f, 6, 0x88B868, 0xF088A8)]),
        new(ZombieHeadFountain, Fountain(Slime)),
        new(AlienDamage, Splash(Plasma), Scale: 0.85f),
        new(AlienHeadShot, [.. HeadPop(Plasma), Twinkles(7, 0.2f, 1.2f, Plasma)]),
        new(AlienHeadFountain, Fountain(Plasma)),
        new(RobotDamage, ShortCircuit(parts: 3)),
        new(RobotHeadShot, [.. ShortCircuit(parts: 9), Flames(6, 0.26f, 0.4f, 0.35f, heat: 1.1f, endHeat: 0)], Scale: 1.35f),
        new(RobotHeadFountain, [Sparks(40, 0.03f, 8, 0.45f, FlameYellow, Electric).Rising(35).Lasting(1)]),
        new(RobotDeath, Smoulder),
        new(CockroachDamage, Wound(Ichor)),
    ];

    /// <summary>
    /// The pull is set by hand, since Flash would give only 0.6 * 0.26, about 0.16.
    /// </summary>
    private static Emitter Smack => Flash(FlameYellow, 0.26f, 0.08f) with { Pull = 0.4f };

    /// <summary>
    /// The haze gives 12 puffs a second for 1.2 seconds, about 14 in all. The twinkles live 0.1 to
    /// 0.2 seconds instead of the usual 0.35 to 0.8, which makes them flicker like sparks.
    /// </summary>
    private static Emitter[] Smoulder =>
    [
        Haze(12, 0.24f, 0.5f, 0.9f, MachineSmoke).Rising(35).Lasting(1.2f),
        Twinkles(10, 0.25f, 0.5f, Electric).Lasting(1) with { Life = (0.1f, 0.2f) },
    ];

    /// <summary>Round, shiny drops that fly on through the victim, so that they frame him instead of hiding him.</summary>
    private static Emitter Gobs(int count, float size, float speed, int[] colors) =>
        Pieces(count, size, speed, [.. colors.Select(EffectMeshes.Gob)]).Aimed(new Vector3(0, 0.45f, -0.9f), 65) with
        {
            Life = (0.45f, 0.8f),
            Growth = Dwindle,
            FadeFrom = 1,
        };

    /// <summary>
    /// The small hit: half as many gobs as Splash has, and slower ones.
    /// </summary>
    private static Emitter[] Wound(int[] colors) => [Gobs(5, 0.13f, 5.5f, colors), Drops(6, 0.04f, 7, 0.35f, colors), Smack];

    private static Emitter[] Splash(int[] colors) =>
    [
        Flash(FlameYellow, 1, 0.12f) with { Offset = Vector3.Back * 0.6f, Pull = 0 },
        Gobs(10, 0.22f, 10, colors) with { Offset = Vector3.Back * 0.7f },
        Drops(4, 0.04f, 9, 0.35f, colors).Rising(100),
    ];

    /// <summary>
    /// Rising replaces the aim that Gobs has set, so these fly up and around instead of away from
    /// the shooter. The gravity of 3 makes the puffs sink, where Puffs would have let them drift up
    /// with 0.28 * -7, about -2.
    /// </summary>
    private static Emitter[] HeadPop(int[] colors) =>
    [
        Puffs(16, 0.28f, 0.7f, 0.42f, colors) with { Gravity = 3, Pull = 0.6f },
        Gobs(22, 0.24f, 9, colors).Rising(110),
        Ring(colors[1], 1.4f, 0.28f, strength: 0.9f),
        Smack with { Size = 0.95f, Life = 0.12f },
    ];

    /// <summary>
    /// 50 gobs a second for 0.9 seconds make about 45, in a narrow cone to the sky.
    /// </summary>
    private static Emitter[] Fountain(int[] colors) => [Gobs(50, 0.14f, 7, colors).Rising(24).Lasting(0.9f)];

    /// <summary>
    /// Only the number of loose parts tells a hit (3) from a lost head (9); the sparks and the
    /// flash are the same.
    /// </summary>
    private static Emitter[] ShortCircuit(int parts) =>
    [
        Sparks(14, 0.035f, 10, 0.35f, FlameYellow, Electric),
        Pieces(parts, 0.2f, 6, EffectMeshes.Nut, EffectMeshes.Chip(MachineSmoke)),
        Smack with { Colors = Colors(Electric) },
    ];
}
