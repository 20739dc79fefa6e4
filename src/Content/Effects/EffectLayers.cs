/*
 * Builds the emitters from which the effect tables are put together. Each factory turns a few
 * sizes, speeds and times into a full set of values, mostly as ranges whose upper end is the
 * number given. Haze and Flames are variations of Puffs, and Chips and Shards of Pieces, so a
 * change to the base reaches them too. Callers then adjust a layer with "with" or with the
 * extensions at the end, which return changed copies. Puffs takes a reach rather than a speed: it
 * starts at up to 8 times the reach against a drag of 8.
 */
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Effects;

namespace Vantors.Content.Effects;

/// <summary>The layers that effects are put together from. Colours are 0xRRGGBB; a layer flies out in a ball until it is aimed.</summary>
internal static class EffectLayers
{
    /// <summary>
    /// Written as 0xRRGGBB because the factories pass these through Color.Hex.
    /// </summary>
    public const int FlameYellow = 0xFFC840;
    public const int FlameOrange = 0xFF8020;
    public const int Electric = 0x70E0FF;
    public const int MachineSmoke = 0x6A6484;

    public static readonly int[] PartyColors = [0xFF4878, 0xFFD030, 0x38C8FF, 0x58E060, 0xB868FF, 0xFF9030];
    public static readonly int[] Plaster = [0xF4EEE6, 0xDCD4DC];
    public static readonly int[] Rubble = [0xC8C0CC, 0x8C849C, 0xE8A078];

    /// <summary>Swells at once and dwindles to nothing, which keeps edges crisp where fading would look muddy.</summary>
    public static readonly AnimationCurve Billow = AnimationCurve.Smooth((0, 0.4f), (0.18f, 0.92f), (0.45f, 1), (0.78f, 0.68f), (1, 0));

    /// <summary>
    /// The pairs are a share of the life and a share of the size. As the curve ends at 0, Drops and
    /// Scraps can set FadeFrom to 1 and vanish by shrinking alone.
    /// </summary>
    public static readonly AnimationCurve Dwindle = AnimationCurve.Smooth((0, 1), (0.6f, 0.8f), (1, 0));

    /// <summary>
    /// Starts at 0.7, so that a flash is large from its first moment.
    /// </summary>
    private static readonly AnimationCurve Pop = AnimationCurve.Smooth((0, 0.7f), (0.3f, 1), (1, 0.45f));
    /// <summary>
    /// Most of the growth comes early: 0.72 of the size is reached after 0.3 of the life.
    /// </summary>
    private static readonly AnimationCurve Widen = AnimationCurve.Smooth((0, 0.2f), (0.3f, 0.72f), (1, 1));
    /// <summary>
    /// Ends above 1, so haze outgrows the size it is given: a puff of 0.5 ends at 0.7.
    /// </summary>
    private static readonly AnimationCurve Spread = AnimationCurve.Smooth((0, 0.4f), (0.2f, 0.9f), (1, 1.4f));
    /// <summary>
    /// Degrees away from the direction. The full range up to 180 covers every direction, so the
    /// direction does not matter until a layer is aimed.
    /// </summary>
    private static readonly Interval Ball = (0, 180);

    /// <summary>
    /// The pull follows the radius, for instance 1.02 for a radius of 1.7. It is worked out here
    /// once, so a later "with" that changes Size leaves it as it was and may have to set Pull as
    /// well.
    /// </summary>
    public static Emitter Flash(int color, float radius, float life) => new()
    {
        Burst = 1,
        Life = life,
        Shape = SpriteShape.Flash,
        Size = radius,
        Growth = Pop,
        Colors = Colors(color),
        FadeFrom = 0.75f,
        Pull = 0.6f * radius,
    };

    /// <summary>
    /// The strength goes into the colour, where Light has an intensity of its own. It fades from a
    /// tenth of its life on, much earlier than Flash does.
    /// </summary>
    public static Emitter Glow(int color, float radius, float life, float strength = 0.6f) => new()
    {
        Burst = 1,
        Life = life,
        Shape = SpriteShape.Glow,
        Size = radius,
        Colors = [Color.Hex(color, strength)],
        FadeFrom = 0.1f,
        Pull = radius,
    };

    /// <summary>
    /// Fades from the very start, so the ring is faintest when it is widest.
    /// </summary>
    public static Emitter Ring(int color, float radius, float life, float strength = 0.6f) => new()
    {
        Burst = 1,
        Life = life,
        Shape = SpriteShape.Ring,
        Size = radius,
        Growth = Widen,
        Colors = [Color.Hex(color, strength)],
        FadeFrom = 0,
        Pull = 0.7f * radius,
    };

    /// <summary>
    /// Drawn as a lamp rather than a sprite, so it has no Shape, and Size means how far the light
    /// reaches.
    /// </summary>
    public static Emitter Light(int color, float reach, float life, float intensity) => new()
    {
        Burst = 1,
        Life = life,
        Look = ParticleLook.Lamp,
        Size = reach,
        Intensity = intensity,
        Colors = Colors(color),
        FadeFrom = 0.15f,
        Pull = 0.15f * reach,
    };

    /// <summary>Dense balls that come as far as the reach and then drift upwards.</summary>
    public static Emitter Puffs(int count, float radius, float reach, float life, params int[] colors) => new()
    {
        Burst = count,
        Life = (0.65f * life, life),
        Shape = SpriteShape.Puff,
        Size = (0.5f * radius, radius),
        Growth = Billow,
        Stray = Ball,
        Speed = (1.5f * reach, 8 * reach),
        Drag = 8,
        Gravity = -7 * radius,
        Spin = (0, 30),
        Colors = Colors(colors),
        FadeFrom = 0.7f,
        Pull = radius,
    };

    /// <summary>Smoke or dust: puffs that one can see through, and that spread as they thin out.</summary>
    public static Emitter Haze(int count, float radius, float reach, float life, params int[] colors) =>
        Puffs(count, radius, reach, life) with
        {
            Colors = [.. colors.Select(color => Color.Hex(color, 0.7f))],
            Growth = Spread,
            FadeFrom = 0.2f,
        };

    /// <summary>Puffs of fire that cool from one heat to another: 1.2 is white, 0.6 orange, 0 smoke.</summary>
    public static Emitter Flames(int count, float radius, float reach, float life, float heat, float endHeat) =>
        Puffs(count, radius, reach, life) with
        {
            Shape = SpriteShape.Fire,
            Colors = [new(heat, 0, 0), new(heat - 0.15f, 0, 0)],
            EndColor = new(endHeat, 0, 0),
            FadeFrom = 0.9f,
        };

    /// <summary>
    /// The numbers given are upper ends: a width of 0.05, speed of 14 and life of 0.5 give widths
    /// from 0.035, speeds from 6.3 and lives from 0.25. Each spark shrinks away through Dwindle and
    /// fades only in the last fifth of its life.
    /// </summary>
    public static Emitter Sparks(int count, float width, float speed, float life, params int[] colors) => new()
    {
        Burst = count,
        Life = (0.5f * life, life),
        Look = ParticleLook.Stretched,
        Shape = SpriteShape.Streak,
        Size = (0.7f * width, width),
        Growth = Dwindle,
        Length = 2.5f,
        Smear = 0.08f,
        Stray = Ball,
        Speed = (0.45f * speed, speed),
        Drag = 4,
        Gravity = 7,
        Colors = Colors(colors),
        FadeFrom = 0.8f,
    };

    /// <summary>
    /// Sizes vary more than in Sparks, from 0.3 of the radius up, so that a splash has both fine
    /// and heavy drops: a radius of 0.14 gives 0.042 to 0.14. With less drag and more gravity than
    /// sparks, the drops fly in clear arcs.
    /// </summary>
    public static Emitter Drops(int count, float radius, float speed, float life, params int[] colors) => new()
    {
        Burst = count,
        Life = (0.6f * life, life),
        Look = ParticleLook.Stretched,
        Shape = SpriteShape.Disc,
        Size = (0.3f * radius, radius),
        Growth = Dwindle,
        Smear = 0.03f,
        Stray = Ball,
        Speed = (0.35f * speed, speed),
        Drag = 2,
        Gravity = 12,
        Colors = Colors(colors),
        FadeFrom = 1,
    };

    /// <summary>Solid pieces that are thrown up and fall.</summary>
    public static Emitter Pieces(int count, float size, float speed, params Mesh[] meshes) => new()
    {
        Burst = count,
        Life = (0.7f, 1.15f),
        Look = ParticleLook.Mesh,
        Meshes = meshes,
        Size = (0.5f * size, size),
        Spin = (200, 700),
        Space = ParticleSpace.Upright,
        Direction = Vector3.Up,
        Stray = (0, 85),
        Speed = (0.45f * speed, speed),
        Drag = 1.2f,
        Gravity = 14,
        FadeFrom = 0.7f,
    };

    /// <summary>
    /// Makes one mesh for each colour; the count is shared among them and does not grow with the
    /// list.
    /// </summary>
    public static Emitter Chips(int count, float size, float speed, params int[] colors) =>
        Pieces(count, size, speed, [.. colors.Select(EffectMeshes.Chip)]);

    /// <summary>
    /// No meshes are passed, because the look is changed from Mesh to Tumbling, which takes a Shape
    /// and Colors instead. The throw, spin and gravity of Pieces remain. A stray of up to 130
    /// degrees from straight up lets some shards fly downwards, which the 85 of Pieces does not.
    /// </summary>
    public static Emitter Shards(int count, float size, float speed) => Pieces(count, size, speed) with
    {
        Look = ParticleLook.Tumbling,
        Shape = SpriteShape.Shard,
        Length = 0.65f,
        Stray = (0, 130),
        Colors = Colors(0x9FE4FF, 0x6CCBF8),
    };

    /// <summary>Light scraps that are puffed up and flutter down.</summary>
    public static Emitter Scraps(int count, float size, float reach, params int[] colors) => new()
    {
        Burst = count,
        Life = (1.2f, 2),
        Look = ParticleLook.Tumbling,
        Shape = SpriteShape.Solid,
        Size = (0.75f * size, size),
        Length = 1.45f,
        Growth = Dwindle,
        Spin = (150, 500),
        Space = ParticleSpace.Upright,
        Direction = Vector3.Up,
        Stray = (0, 80),
        Speed = (1.5f * reach, 5 * reach),
        Drag = 4,
        Gravity = 4.5f,
        Colors = Colors(colors),
        FadeFrom = 1,
    };

    /// <summary>Little stars that flare up here and there.</summary>
    public static Emitter Twinkles(int count, float radius, float reach, params int[] colors) => new()
    {
        Burst = count,
        Life = (0.35f, 0.8f),
        Shape = SpriteShape.Flash,
        Size = (0.5f * radius, radius),
        Growth = Billow,
        Spin = (40, 160),
        Stray = Ball,
        Speed = (2 * reach, 5 * reach),
        Drag = 5,
        Colors = Colors(colors),
        FadeFrom = 1,
        Pull = reach,
    };

    /// <summary>
    /// Full-strength colours; a layer that needs a weaker one calls Color.Hex with a strength
    /// itself.
    /// </summary>
    public static Color[] Colors(params int[] colors) => [.. colors.Select(color => Color.Hex(color))];

    /// <summary>
    /// Aimed, Rising and Spreading replace the space, direction and stray together, so the last one
    /// called wins. Spreading strays 80 to 90 degrees from straight up, which is at most 10 degrees
    /// above the ground. Lasting moves Burst into Rate, so it must be called once and after the
    /// count is set: a second call would find a Burst of 0 and leave a rate of 0.
    /// </summary>
    extension(Emitter layer)
    {
        /// <summary>Into a cone around a direction of the effect's object.</summary>
        public Emitter Aimed(Vector3 direction, float degrees) =>
            layer with { Space = ParticleSpace.Loose, Direction = direction, Stray = (0, degrees) };

        /// <summary>Into a cone that opens to the sky.</summary>
        public Emitter Rising(float degrees) => layer with { Space = ParticleSpace.Upright, Direction = Vector3.Up, Stray = (0, degrees) };

        /// <summary>Outwards along the ground.</summary>
        public Emitter Spreading() => layer.Rising(0) with { Stray = (80, 90) };

        /// <summary>Its count is born in each of these seconds, instead of once.</summary>
        public Emitter Lasting(float seconds) => layer with { Burst = 0, Rate = layer.Burst, Duration = seconds };

        // Changes the space alone and keeps direction and stray. Called before Aimed or Rising it
        // would be undone, since both set the space.
        public Emitter Attached() => layer with { Space = ParticleSpace.Attached };
    }
}
