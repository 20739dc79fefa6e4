using Vantors.Engine.Screens.Art;

namespace Vantors.Content.Screens.Kit;

/// <summary>The artwork that stretches: faces of buttons, cards, bars and backdrops.</summary>
public static class Panels
{
    /// <summary>The height of the edge that a button stands on, at the bottom of its rectangle.</summary>
    public const float Lip = 12;

    /// <summary>A radius that makes the ends of any box round.</summary>
    public const float Round = 999;

    private const float Line = 5;

    /// <summary>The light sheet that a popup or a result is written on.</summary>
    public static Artwork Card { get; } = new(
        Shadow(48, 30),
        Flat(Color.Hex(0xA4B2E8), 48) with { Outline = Line + 1 },
        new BoxLayer(Color.White, Color.Hex(0xE2EAFF), 48) { Inset = new(0, 0, 0, Lip + 4) });

    /// <summary>A field sunk into a card.</summary>
    public static Artwork Well { get; } = new(
        Flat(Color.Hex(0xB4C2F0), 28),
        new BoxLayer(Color.Hex(0xCBD7FA), Color.Hex(0xDAE3FD), 28) { Inset = new(0, 5, 0, 0) });

    /// <summary>A dark, see-through ground for text over the world.</summary>
    public static Artwork Pill { get; } = new(new BoxLayer(Palette.Ink.WithAlpha(0.8f), Palette.Navy.WithAlpha(0.8f), Round));

    /// <summary>The empty groove of a bar.</summary>
    public static Artwork Track { get; } = new(new BoxLayer(Palette.Ink, Color.Hex(0x39447F), Round) { Outline = Line });

    /// <summary>Turns the world blue behind a popup or a reward.</summary>
    public static Artwork Dim { get; } = new(new BoxLayer(Color.Hex(0x2440C0, 0.82f), Color.Hex(0x1D1A5C, 0.92f)));

    /// <summary>The same colours, with nothing to be seen behind them.</summary>
    public static Artwork Curtain { get; } = new(new BoxLayer(Color.Hex(0x2440C0), Color.Hex(0x1D1A5C)));

    /// <summary>A shadow, a lip, a light rim, the face and its gloss.</summary>
    public static Artwork Button(Color color, float radius = 32) => new(
        Shadow(radius, 16),
        Flat(color.Shaded(0.42f), radius) with { Outline = Line },
        new BoxLayer(color.Lit(0.65f), color.Lit(0.1f), radius) { Inset = new(0, 0, 0, Lip) },
        new BoxLayer(color.Lit(0.22f), color.Shaded(0.04f), radius - 2) { Inset = new(3, 5, 3, Lip + 3) },
        Gloss(radius - 9, new(11, 11, 11, Lip), 0.42f));

    /// <summary>A coloured frame for a model or an icon, lighter towards the bottom as if lit from there.</summary>
    public static Artwork Tile(Color color, float radius = 32) => new(
        new BoxLayer(color.Lit(0.15f), color.Lit(0.5f), radius) { Outline = Line },
        new BoxLayer(color.Shaded(0.34f), color.Lit(0.08f), radius - 4) { Inset = new(4) },
        new GlowLayer(Color.White.WithAlpha(0.35f)));

    /// <summary>A small raised shape with round ends: a tag, a badge, a knob.</summary>
    public static Artwork Tag(Color color) => new(
        new BoxLayer(color.Lit(0.7f), color.Shaded(0.2f), Round) { Outline = Line - 1 },
        new BoxLayer(color.Lit(0.3f), color, Round) { Inset = new(2, 4, 2, 4) });

    /// <summary>What fills the groove of a bar.</summary>
    public static Artwork Filling(Color color) => new(
        new BoxLayer(color.Lit(0.4f), color.Shaded(0.05f), Round),
        Gloss(Round, new(9, 4, 9, 0), 0.36f));

    /// <summary>One colour, with an ink outline if it has a width.</summary>
    public static Artwork Box(Color color, float radius = 0, float outline = 0) => new(Flat(color, radius) with { Outline = outline });

    public static Artwork Ring(Color color, float width) =>
        new(new BoxLayer(color.WithAlpha(0), color.WithAlpha(0), Round) { Outline = width, OutlineColor = color });

    public static Artwork Rays(Color color) => new(new GlowLayer(color, Rays: 14), new GlowLayer(color));

    private static BoxLayer Flat(Color color, float radius) => new(color, color, radius);

    private static BoxLayer Shadow(float radius, float blur) =>
        Flat(Palette.Ink.WithAlpha(0.35f), radius) with { Inset = new(-4, Lip, -4, -Lip), Blur = blur };

    private static BoxLayer Gloss(float radius, Vector4 inset, float cover) =>
        new(Color.White.WithAlpha(0.34f), Color.White.WithAlpha(0.06f), radius) { Inset = inset, Cover = cover };
}
