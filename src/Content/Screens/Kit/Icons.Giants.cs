using Vantors.Engine.Screens.Art;
using static Vantors.Engine.Screens.Art.Shape;

namespace Vantors.Content.Screens.Kit;

// The giants. Each has a portrait, an emblem for its banner, and a bust with raised fists for its offer.
public static partial class Icons
{
    public static Artwork Golem => field ??= new(
    [
        Body((Polygon(-0.16f, 0.5f, 0.16f, 0.5f, 0.15f, 0.78f, 0, 0.96f, -0.15f, 0.78f)
            | Polygon(0.22f, 0.5f, 0.46f, 0.46f, 0.56f, 0.68f, 0.5f, 0.84f, 0.32f, 0.72f)).Mirrored(), 0xFF7060, 0xD81E3C),
        Body(Box(0, 0.1f, 0.72f, 0.5f, 0.22f), 0xBCA08C, 0x987C70),
        Coat(Box(0, 0.1f, 0.72f, 0.5f, 0.22f) & Oval(0.25f, 0.62f, 0.45f, 0.17f).Mirrored(), 0x9CDC58, 0x6CB038),
        Coat(Box(0, -0.36f, 0.62f, 0.18f, 0.06f), 0x40102C, 0xE04418),
        Body(Box(0, -0.66f, 0.86f, 0.22f, 0.16f), 0xA8846C, 0x785850),
        Coat((Box(0.56f, -0.34f, 0.1f, 0.18f, 0.05f) | Box(0.2f, -0.42f, 0.1f, 0.1f, 0.04f)).Mirrored(), 0xFFFFFF, 0xFFE8C8),
        .. Scowl(0.1f, 0xFFE060, 0x584460),
    ]);

    public static Artwork Furnace => field ??= new(
    [
        Body((Polygon(0.56f, -0.3f, 0.8f, -0.3f, 0.82f, 0.56f, 0.94f, 0.82f, 0.48f, 0.82f, 0.58f, 0.56f)).Mirrored(), 0x5A6494, 0x343A60),
        Body(Disc(0, 0.8f, 0.12f) | Box(0, 0.62f, 0.03f, 0.12f), 0xFF7060, 0xE8342E),
        Body(Box(0, 0.04f, 0.68f, 0.54f, 0.42f), 0xF0F4FF, 0xA8B8DC),
        Coat(Box(0, 0.04f, 0.68f, 0.54f, 0.42f) & Box(0, 0.6f, 1, 0.2f), 0xFF6050, 0xE8342E),
        Coat(Box(0, -0.38f, 0.54f, 0.18f, 0.06f), 0x40102C, 0x8A1C40),
        Body(Box(0, -0.68f, 0.74f, 0.2f, 0.18f), 0x5A6494, 0x343A60),
        Coat(Fangs.Scaled(1.05f).Moved(0, -0.52f), 0xFFF08A, 0xF59B0B),
        .. Scowl(0.06f, 0xFFF0A0, 0x3E4670),
    ]);

    public static Artwork Plush => field ??= new(
    [
        Body(Line(0.17f, 0.32f, 0.3f, 0.46f, 0.78f) | Line(0.16f, -0.3f, 0.3f, -0.38f, 0.68f, -0.76f, 0.56f), 0x5CE4D4, 0x1FBFB4),
        Coat(Line(0.07f, 0.36f, 0.44f, 0.45f, 0.76f) | Line(0.06f, -0.44f, 0.66f, -0.74f, 0.57f), 0xFF9CCB, 0xFF6FB0),
        Body(Oval(0, -0.24f, 0.86f, 0.66f), 0x5CE4D4, 0x149CA0),
        Coat(Oval(0, -0.4f, 0.64f, 0.38f) & Box(0, -0.7f, 1, 0.32f), 0x40102C, 0x8A1C40),
        Coat(Fangs.Turned(180).Moved(0, -0.4f), 0xFFFFFF, 0xFFFFFF),
        Coat(Oval(0.17f, -0.33f, 0.24f, 0.12f).Mirrored(), 0xFFF0F6, 0xFFD0E2),
        Coat(Oval(0, -0.24f, 0.11f, 0.08f), 0xFF6050, 0xD81E3C),
        .. Scowl(-0.02f, 0xFFFFFF, 0x0E5468),
    ]);

    public static Artwork Gorehorn => field ??= new(
    [
        Body((Oval(0.4f, 0.56f, 0.55f, 0.46f) - Oval(0.3f, 0.82f, 0.48f, 0.4f)).Mirrored(), 0xFFFFFF, 0xF0D09A),
        Body(Box(0, -0.06f, 0.64f, 0.56f, 0.4f) | Polygon(-0.2f, 0.44f, 0.2f, 0.44f, 0, 0.74f), 0xE8404C, 0x9C1C38),
        Coat(Box(0, 0.06f, 0.6f, 0.24f, 0.2f), 0xE0BC7C, 0xC89C68),
        Body(Box(0, -0.5f, 0.54f, 0.3f, 0.26f), 0xFFE8B0, 0xE0B468),
        Coat((Oval(0.16f, -0.38f, 0.07f, 0.06f) | Line(0.03f, 0, -0.62f, 0.42f, -0.62f)).Mirrored(), Palette.Ink),
        Body(Polygon(0.34f, -0.62f, 0.52f, -0.62f, 0.56f, -0.26f).Mirrored(), 0xFFFFFF, 0xFFE8C8) with { Outline = 0.04f },
        Coat(Disc(0, -0.56f, 0.14f).Edge(0.04f), 0xFFF08A, 0xF59B0B),
        .. Scowl(0.05f, 0xFFF4C0, 0x3A2448),
    ]);

    public static Artwork Dravok => field ??= new(
    [
        Body(Shape.Star(9, 0.94f, 0.6f) & Box(0, 0.35f, 1, 0.65f), 0xFF6050, 0xC81834),
        Body(Polygon(0.24f, 0.44f, 0.52f, 0.32f, 0.56f, 0.9f).Mirrored(), 0x5A4896, 0x3A2C66),
        Body(Box(0, -0.62f, 0.52f, 0.28f, 0.26f), 0xFFF0C0, 0xF0C870),
        Coat(Box(0, -0.54f, 0.44f, 0.24f, 0.18f), 0x40102C, 0x8A1C40),
        Body(Box(0, 0.16f, 0.64f, 0.42f, 0.36f) | Box(0, -0.24f, 0.56f, 0.22f, 0.2f), 0xFFB040, 0xF06C10),
        Coat(Fangs.Scaled(0.9f).Turned(180).Moved(0, -0.47f), 0xFFFFFF, 0xFFFFFF),
        Coat(Oval(0.17f, -0.24f, 0.06f, 0.05f).Mirrored(), Palette.Ink),
        .. Scowl(0.16f, 0xF0FF90, 0xA03418),
    ]);

    public static Artwork GolemBanner => field ??= Emblem(Golem);

    public static Artwork FurnaceBanner => field ??= Emblem(Furnace);

    public static Artwork PlushBanner => field ??= Emblem(Plush);

    public static Artwork GorehornBanner => field ??= Emblem(Gorehorn);

    public static Artwork DravokBanner => field ??= Emblem(Dravok);

    public static Artwork GolemOffer => field ??= Bust(Golem, body: 0x70585C, chest: 0xFF8A1E, fists: 0x987C70);

    public static Artwork FurnaceOffer => field ??= Bust(Furnace, body: 0xE8342E, chest: 0xFFC531, fists: 0x5A6494);

    public static Artwork PlushOffer => field ??= Bust(Plush, body: 0x1FBFB4, chest: 0xFFD9E8, fists: 0xFFD9E8);

    public static Artwork GorehornOffer => field ??= Bust(Gorehorn, body: 0xD02C3C, chest: 0xEDCB84, fists: 0xEDCB84);

    public static Artwork DravokOffer => field ??= Bust(Dravok, body: 0xFF8A1E, chest: 0xFFE6A0, fists: 0xFFA030);

    /// <summary>A row of teeth that stand on the x axis.</summary>
    private static Shape Fangs => field ??=
        Polygon(0, -0.02f, 0.5f, -0.02f, 0.41f, 0.18f, 0.31f, 0, 0.21f, 0.2f, 0.1f, 0, 0, 0.2f, -0.1f, 0).Mirrored();

    private static Shape Eyeballs => field ??= Disc(0.29f, 0, 0.17f).Mirrored();

    private static Shape Pupils => field ??= Disc(0.26f, -0.02f, 0.075f).Mirrored();

    private static Shape Eyebrows => field ??= Line(0.075f, 0.1f, 0.1f, 0.5f, 0.25f).Mirrored();

    private static Shape Blaze => field ??= Shape.Star(14, 0.92f, 0.76f);

    private static Shape Torso => field ??=
        (Box(0, -0.6f, 0.46f, 0.6f, 0.34f) | Line(0.15f, 0.3f, -0.24f, 0.7f, -0.34f, 0.72f, 0.1f)).Mirrored() & Box(0, 0, 1, 0.84f);

    private static Shape Breast => field ??= Oval(0, -0.58f, 0.26f, 0.24f);

    private static Shape Fists => field ??=
        (Box(0.72f, 0.22f, 0.2f, 0.17f, 0.1f) | Disc(0.6f, 0.38f, 0.08f) | Disc(0.73f, 0.4f, 0.08f) | Disc(0.85f, 0.37f, 0.07f)).Mirrored();

    private static Shape Houses => field ??=
        (Box(0.72f, -0.78f, 0.17f, 0.16f) | Box(0.38f, -0.83f, 0.13f, 0.11f) | Box(0, -0.86f, 0.2f, 0.08f)).Mirrored();

    private static Shape Roofs => field ??=
        (Polygon(0.52f, -0.63f, 0.92f, -0.63f, 0.72f, -0.46f) | Polygon(0.23f, -0.73f, 0.53f, -0.73f, 0.38f, -0.6f)).Mirrored();

    private static Shape Panes => field ??=
        Line(0.03f, 0.65f, -0.74f, 0.65f, -0.8f).Mirrored() | Line(0.03f, 0.79f, -0.74f, 0.79f, -0.8f).Mirrored()
        | Line(0.03f, 0.38f, -0.82f, 0.38f, -0.86f).Mirrored() | Disc(0.08f, -0.86f, 0.03f).Mirrored();

    private static IEnumerable<ArtLayer> Scowl(float height, int eyes, int brows) => new[]
    {
        Body(Eyeballs, eyes, eyes) with { Outline = 0.04f }, Coat(Pupils, Palette.Ink), Coat(Eyebrows, brows, brows),
    }.Select(layer => layer with { Offset = new Vector2(0, height) });

    private static Artwork Emblem(Artwork portrait) => new([Body(Blaze, 0xFFD84A, 0xF5542A), .. Placed(portrait, 0, 0.02f, 0.72f)]);

    private static Artwork Bust(Artwork portrait, int body, int chest, int fists) => new(
    [
        Coat(Blaze, Color.Hex(0xFFD84A, 0.55f)),
        Body(Torso, body, body) with { Outline = 0.05f },
        Coat(Breast, chest, chest),
        Body(Fists, fists, fists) with { Outline = 0.05f },
        .. Placed(portrait, 0, 0.26f, 0.56f),
        Body(Houses, 0xFFF4E0, 0xFFD9A8) with { Outline = 0.04f },
        Body(Roofs, 0xF08868, 0xD86048) with { Outline = 0.04f },
        Coat(Panes, 0x2E9BFF, 0x2E9BFF),
    ]);
}
