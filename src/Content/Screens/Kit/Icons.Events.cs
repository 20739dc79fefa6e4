using Vantors.Engine.Screens.Art;
using static Vantors.Engine.Screens.Art.Shape;

namespace Vantors.Content.Screens.Kit;

// The mascots and landmarks of the live events.
public static partial class Icons
{
    public static Artwork Gingerbread => field ??= new(
        Body((Disc(0, 0.4f, 0.52f) | Line(0.19f, 0, -0.22f, 0.66f, -0.12f) | Line(0.21f, 0.08f, -0.3f, 0.36f, -0.72f)).Mirrored(),
            0xF0A858, 0xC06C2C),
        Coat((Line(0.04f, 0.58f, 0.02f, 0.62f, -0.28f) | Line(0.04f, 0.16f, -0.72f, 0.46f, -0.54f) | Disc(0.2f, 0.42f, 0.13f)).Mirrored()
            | Arc(0.2f, 0.045f, -55, 55).Moved(0, 0.02f), Color.White),
        Coat((Disc(0.18f, 0.4f, 0.06f) | Line(0.05f, 0.07f, 0.52f, 0.34f, 0.65f)).Mirrored(), Palette.Ink),
        Thin(Body(Polygon(0, -0.16f, 0.24f, -0.05f, 0.24f, -0.27f).Grown(0.03f).Mirrored() | Disc(0, -0.42f, 0.08f), 0xFF6058, 0xE0203C)));

    public static Artwork Lollipop => field ??= new(
        Body(Line(0.07f, 0, 0, 0, -0.88f), 0xFFFFFF, 0xE0D8F8),
        Body(Disc(0, 0.28f, 0.62f), 0xFF9AD0, 0xF0489C),
        Coat((Arc(0.44f, 0.07f, 0, 180) | Arc(0.35f, 0.07f, 180, 360).Moved(0, -0.09f) | Arc(0.2f, 0.07f, 0, 180).Moved(0, 0.06f)
            | Arc(0.09f, 0.07f, 180, 360).Moved(0, -0.05f)).Moved(0, 0.28f), Color.White));

    public static Artwork Raptor => field ??= new(
        Body(Polygon(-0.86f, -0.3f, -0.6f, -0.05f, -0.88f, 0.22f, -0.55f, 0.32f, -0.66f, 0.7f, -0.3f, 0.58f, -0.2f, 0.88f, 0.05f, 0.5f)
            .Grown(0.04f), 0xFFE45C, 0xFF9A1C),
        Body(Line(0.17f, -0.25f, -0.3f, 0.56f, -0.5f) | Line(0.28f, -0.34f, 0, -0.42f, -0.62f), 0xE0303C, 0xB01C38),
        Coat(Polygon(-0.1f, 0, 0.7f, 0, 0.6f, -0.36f, -0.1f, -0.22f), 0x601838, 0xFF7890),
        Thin(Body(Polygon(0.06f, 0, 0.17f, -0.2f, 0.28f, 0, 0.39f, -0.22f, 0.5f, 0, 0.61f, -0.22f, 0.72f, 0.02f), 0xFFFFFF, 0xFFF0D8)),
        Body(Disc(-0.2f, 0.22f, 0.44f) | Box(0.3f, 0.2f, 0.56f, 0.22f, 0.2f), 0xFF7058, 0xE8283C),
        Coat(Disc(-0.08f, 0.3f, 0.16f), 0xFFF8B0, 0xFFD030),
        Coat(Oval(-0.04f, 0.29f, 0.05f, 0.11f) | Line(0.05f, -0.28f, 0.52f, 0.1f, 0.39f) | Disc(0.68f, 0.28f, 0.045f), Palette.Ink));

    public static Artwork Volcano => field ??= new(
        Body(Disc(0, 0.56f, 0.24f) | Disc(0.28f, 0.7f, 0.2f) | Disc(-0.26f, 0.68f, 0.17f), 0xFFE45C, 0xFF7A20),
        Body(Polygon(-0.88f, -0.82f, -0.26f, 0.34f, 0.26f, 0.34f, 0.88f, -0.82f).Grown(0.06f), 0x9C6CB0, 0x5C4488),
        Coat(Line(0.1f, -0.3f, 0.06f, -0.2f, 0.3f, 0.2f, 0.3f, 0.3f, 0) | Line(0.11f, 0, 0.28f, 0, -0.28f), 0xFFD030, 0xFF5820));

    public static Artwork Crab => field ??= new(
        Body((Line(0.07f, 0.3f, -0.4f, 0.74f, -0.46f, 0.84f, -0.7f) | Line(0.07f, 0.3f, -0.5f, 0.52f, -0.8f)
            | Line(0.08f, 0.4f, -0.2f, 0.68f, 0.1f) | Line(0.06f, 0.18f, 0, 0.2f, 0.3f)).Mirrored(), 0xF04840, 0xC01C38),
        Body((Oval(0.66f, 0.42f, 0.27f, 0.38f) - Polygon(0.66f, 0.34f, 0.5f, 0.9f, 0.78f, 0.9f)).Mirrored() | Oval(0, -0.3f, 0.6f, 0.4f),
            0xFF8060, 0xE8283C),
        Thin(Body(Disc(0.19f, 0.3f, 0.15f).Mirrored(), 0xFFFFFF, 0xE8F0FF)),
        Coat((Disc(0.17f, 0.27f, 0.06f) | Line(0.045f, 0.06f, 0.38f, 0.32f, 0.5f)).Mirrored()
            | Arc(0.26f, 0.045f, -50, 50).Moved(0, -0.54f), Palette.Ink));

    public static Artwork Coral => field ??= new(
        Body(Line(0.13f, 0, -0.82f, 0.04f, 0, -0.06f, 0.74f) | Line(0.12f, 0, -0.46f, 0.54f, -0.14f, 0.62f, 0.36f)
            | Line(0.12f, 0, -0.3f, -0.52f, 0, -0.6f, 0.44f) | Line(0.1f, 0.04f, 0.16f, 0.3f, 0.6f), 0xFFB0E0, 0xC050E0),
        Thin(Body(StarShape.Scaled(0.32f).Turned(14).Moved(0.46f, -0.62f), 0xFFF27A, 0xFFA412)));

    /// <summary>A stretching picture: a mascot and a landmark that stand left and right of a free middle, under a sky.</summary>
    internal static Artwork Poster(Artwork mascot, Artwork landmark, int sky, int horizon, int ground) => new(
    [
        new BoxLayer(Color.Hex(ground).Lit(0.3f), Color.Hex(ground), 32) { Outline = 5 },
        new BoxLayer(Color.Hex(sky), Color.Hex(horizon), 28) { Inset = new(4), Cover = 0.76f },
        new GlowLayer(Color.White.WithAlpha(0.55f), Rays: 14),
        .. Placed(Cloud, -0.82f, 0.66f, 0.26f), .. Placed(Cloud, 0.9f, 0.74f, 0.2f),
        .. Placed(landmark, 0.84f, -0.16f, 0.46f), .. Placed(mascot, -0.84f, -0.3f, 0.46f),
    ]);
}
