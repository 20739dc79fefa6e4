using Vantors.Engine.Screens.Art;
using static Vantors.Engine.Screens.Art.Shape;

namespace Vantors.Content.Screens.Kit;

// The white signs on buttons, which an image's colour can tint, and the coloured marks.
public static partial class Icons
{
    public static Artwork Close => field ??= Sign(CrossShape);

    public static Artwork Check => field ??= Sign(CheckShape);

    public static Artwork Pause => field ??= Sign(Box(0.42f, 0, 0.24f, 0.76f, 0.14f).Mirrored());

    public static Artwork Play => field ??= Sign(PlayShape);

    public static Artwork Video => field ??= Sign(Box(0, 0, 0.92f, 0.7f, 0.26f) - PlayShape.Scaled(0.52f));

    public static Artwork Restart => field ??=
        Sign((Arc(0.62f, 0.17f, 100, 375) | Polygon(0.14f, 0.28f, 0.72f, 0.3f, 0.42f, 0.86f).Grown(0.08f)).Moved(0, -0.05f));

    public static Artwork Settings => field ??=
        Sign((Disc(0, 0, 0.66f) | Box(0, 0.64f, 0.22f, 0.26f, 0.1f).Around(6)) - Disc(0, 0, 0.31f));

    public static Artwork Home => field ??= Sign(
        (Polygon(-0.8f, 0.06f, 0, 0.76f, 0.8f, 0.06f).Grown(0.1f) | Box(0, -0.3f, 0.6f, 0.5f, 0.12f)) - Box(0, -0.62f, 0.2f, 0.4f, 0.16f));

    public static Artwork Sound => field ??= Sign(
        Polygon(-0.8f, 0.22f, -0.48f, 0.22f, -0.06f, 0.6f, -0.06f, -0.6f, -0.48f, -0.22f, -0.8f, -0.22f).Grown(0.1f)
        | Arc(0.42f, 0.085f, 55, 125) | Arc(0.8f, 0.085f, 48, 132));

    public static Artwork Music => field ??= Sign(
        Oval(-0.52f, -0.56f, 0.33f, 0.27f) | Oval(0.42f, -0.4f, 0.33f, 0.27f)
            | Line(0.1f, -0.29f, -0.5f, -0.29f, 0.58f, 0.65f, 0.76f, 0.65f, -0.36f)
        | Line(0.12f, -0.26f, 0.44f, 0.62f, 0.61f));

    public static Artwork Vibration => field ??= Sign(
        Box(0, 0, 0.42f, 0.8f, 0.16f) - Box(0, 0.08f, 0.26f, 0.52f, 0.05f)
        | Line(0.065f, 0.7f, 0.44f, 0.86f, 0.22f, 0.7f, 0, 0.86f, -0.22f, 0.7f, -0.44f).Mirrored());

    public static Artwork Blood => field ??= Sign(Disc(0, -0.28f, 0.58f) | Polygon(-0.42f, 0, 0, 0.8f, 0.42f, 0).Grown(0.08f));

    public static Artwork ArrowRight => field ??= Sign(ArrowShape.Turned(90));

    public static Artwork ArrowDown => field ??= Sign(ArrowShape.Turned(180));

    public static Artwork ArrowLeft => field ??= Sign(ArrowShape.Turned(270));

    public static Artwork Magnifier => field ??= Sign(Disc(-0.18f, 0.18f, 0.52f).Edge(0.13f) | Line(0.17f, 0.28f, -0.28f, 0.7f, -0.7f));

    public static Artwork Clock => field ??= new(
        Sign(Disc(0, 0, 0.86f)).Layers[0], Coat(Line(0.09f, 0, 0.52f, 0, 0, 0.36f, -0.22f), Palette.Navy));

    public static Artwork Crosshair => field ??= new(Coat(CrosshairShape, Color.White) with { Outline = 0.045f });

    /// <summary>For radial fills and halos.</summary>
    public static Artwork Ring => field ??= new(Coat(Disc(0, 0, 0.87f).Edge(0.13f), Color.White));

    public static Artwork Done => field ??= Badge(0xA6F56B, 0x2FB52A, CheckShape);

    public static Artwork Failed => field ??= Badge(0xFF7060, 0xD81E3C, CrossShape);

    public static Artwork Alert => field ??= Badge(0xFF7060, 0xD81E3C, ExclamationShape.Scaled(1.15f));

    public static Artwork Warning => field ??= new(
        Body(Polygon(-0.74f, -0.6f, 0, 0.68f, 0.74f, -0.6f).Grown(0.18f), 0xFFEE7A, 0xFFAE1A),
        Coat(ExclamationShape.Scaled(0.56f).Moved(0, -0.1f), Palette.Ink));

    public static Artwork Lock => field ??= new(
        Body(Box(0, 0.2f, 0.4f, 0.56f, 0.4f).Edge(0.11f), 0xFFFFFF, 0x9AA8DC),
        Body(Box(0, -0.34f, 0.72f, 0.52f, 0.2f), 0xFFE860, 0xF59B0B),
        Coat(Disc(0, -0.24f, 0.16f) | Box(0, -0.45f, 0.07f, 0.18f, 0.06f), Palette.Ink));

    /// <summary>Its fingertip is at (-0.2, 0.9).</summary>
    public static Artwork Hand => field ??= new(
        Body(Line(0.17f, -0.2f, 0.74f, -0.2f, -0.1f) | Line(0.16f, 0.1f, 0.2f, 0.1f, -0.2f) | Line(0.16f, 0.38f, 0.12f, 0.38f, -0.2f)
            | Line(0.15f, 0.63f, 0.02f, 0.6f, -0.3f) | Box(0.19f, -0.34f, 0.55f, 0.36f, 0.32f)
            | Line(0.16f, -0.66f, -0.06f, -0.22f, -0.5f), 0xFFFFFF, 0xDCE4FF),
        Coat(Line(0.022f, -0.04f, 0.24f, -0.04f, -0.02f) | Line(0.022f, 0.245f, 0.18f, 0.245f, -0.04f)
            | Line(0.022f, 0.51f, 0.1f, 0.51f, -0.08f), Palette.Slate),
        Body(Box(0.18f, -0.78f, 0.44f, 0.12f, 0.08f), 0x5CB8FF, 0x1F86F0));

    private static Shape CheckShape => field ??= Line(0.22f, -0.62f, -0.04f, -0.2f, -0.48f, 0.64f, 0.48f);

    private static Shape CrosshairShape => field ??=
        Arc(0.74f, 0.07f, -25, 25).Around(4).Turned(45) | Line(0.07f, 0, 0.52f, 0, 0.9f).Around(4) | Disc(0, 0, 0.095f);

    private static Shape CrossShape => field ??= Line(0.22f, 0, 0, 0, 0.74f).Around(4).Turned(45);

    private static Shape PlayShape => field ??= Polygon(-0.44f, 0.64f, 0.66f, 0, -0.44f, -0.64f).Grown(0.17f);

    private static Shape ArrowShape => field ??=
        Polygon(-0.66f, 0.06f, 0, 0.76f, 0.66f, 0.06f).Grown(0.12f) | Box(0, -0.36f, 0.32f, 0.48f, 0.12f);

    private static Shape ExclamationShape => field ??= Polygon(-0.09f, 0.7f, 0.09f, 0.7f, 0, -0.1f).Grown(0.15f) | Disc(0, -0.64f, 0.21f);

    private static Artwork Sign(Shape shape) => new(Body(shape, 0xFFFFFF, 0xE6EEFF));

    private static Artwork Badge(int top, int bottom, Shape sign) => new(
        Body(Disc(0, 0, 0.9f), 0xFFFFFF, 0xE6EEFF), Coat(Disc(0, 0, 0.78f), top, bottom), Coat(sign.Scaled(0.56f), Color.White));
}
