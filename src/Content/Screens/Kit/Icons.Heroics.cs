using Vantors.Engine.Screens.Art;
using static Vantors.Engine.Screens.Art.Shape;

namespace Vantors.Content.Screens.Kit;

// The portraits of the heroic enemies, who share one face.
public static partial class Icons
{
    public static Artwork Heavy => field ??= new(
    [
        Body(Shape.Star(9, 0.5f, 0.3f).Moved(0, 0.44f), 0xFF8040, 0xF03420),
        Body(Jowls, 0xC88850, 0xA86434), Coat(Beard, 0x4A3444, 0x2C2038), Coat(Snarl, Color.White), .. Scowl(0, 0xFFFFFF, 0x2C2038),
    ]);

    public static Artwork Desperado => field ??= new(
    [
        Body(Jowls, 0xD89860, 0xB87440), Coat(Snarl, Color.White), Coat(Moustache, Palette.Ink), .. Scowl(-0.06f, 0xFFFFFF, 0x2C2038),
        Body(Box(0, 0.6f, 0.36f, 0.3f, 0.2f) | Line(0.1f, 0, 0.32f, 0.66f, 0.34f, 0.88f, 0.5f).Mirrored(), 0x6A6098, 0x3A3460),
        Coat(HatBand, 0xFFF08A, 0xFFB020),
    ]);

    public static Artwork Berserker => field ??= new(
    [
        Body(Horns, 0xFFFFFF, 0xF0D09A), Body(Jowls, 0xFFD8B0, 0xF5B088), Coat(Beard, 0xFFD050, 0xE89820), Coat(Snarl, Color.White),
        Body(Jowls & Box(0, 0.7f, 1, 0.44f), 0xE0E8FF, 0x8894D0), .. Scowl(-0.04f, 0xFFFFFF, 0xC87818),
    ]);

    public static Artwork Warlord => field ??= new(
    [
        Body(Jowls, 0xFFC898, 0xE89C68), Coat(Snarl, Palette.Ink), Coat(Moustache, Color.White), .. Scowl(-0.06f, 0xFFFFFF, 0xFFFFFF),
        Coat(Disc(0.3f, -0.06f, 0.21f) | Line(0.035f, -0.3f, 0.3f, 0.62f, -0.2f), Palette.Ink),
        Body(Oval(0, 0.62f, 0.78f, 0.28f) | Box(0, 0.38f, 0.62f, 0.14f, 0.1f), 0xFF6050, 0xC81834), Coat(HatBand, 0xFFF08A, 0xFFB020),
    ]);

    public static Artwork Juggernaut => field ??= new(
    [
        Body(Horns, 0xFFFFFF, 0xA8B8DC), Body(Jowls, 0xFF6050, 0xC81834), Coat(Beard, 0xC0CCF0, 0x6874B8), Coat(Snarl, Palette.Ink),
        Coat(Box(0, 0.32f, 0.08f, 0.26f, 0.05f), 0xFFF08A, 0xFFB020), .. Scowl(0, 0xFFC531, 0x1B1F3B),
    ]);

    public static Artwork LayerCake => field ??= new(
    [
        Body(Jowls, 0x9C5838, 0x6C3420), Coat(Snarl, Color.White), .. Scowl(-0.1f, 0xFFFFFF, 0xFFF4E0),
        Body(Disc(0, 0.78f, 0.15f), 0xFF6058, 0xE0203C), Body(Swirl, 0xFFFFFF, 0xF8DCB8),
    ]);

    public static Artwork Tyrant => field ??= new(
    [
        Body(Horns, 0xFFFFFF, 0xF0D09A), Body(Jowls, 0xFF6050, 0xD82038), Body(Jowls & Box(0, 0.7f, 1, 0.44f), 0x7C68B8, 0x4C3C88),
        Thin(Body(Polygon(0.16f, -0.56f, 0.42f, -0.56f, 0.3f, -0.86f).Mirrored(), 0xFFFFFF, 0xFFF0D8)),
        Thin(Body(Box(0, -0.42f, 0.52f, 0.18f, 0.17f), 0xFF8068, 0xE83840)), Coat(Disc(0.15f, -0.38f, 0.05f).Mirrored(), Palette.Ink),
        .. Scowl(0, 0xFFF8B0, 0xFFA412),
    ]);

    public static Artwork Kraken => field ??= new(
    [
        Body((Box(0, 0, 0.64f, 0.5f, 0.36f) | Line(0.1f, 0.16f, -0.3f, 0.18f, -0.8f)
            | Line(0.1f, 0.46f, -0.3f, 0.54f, -0.7f, 0.76f, -0.74f)).Mirrored(), 0xFF8070, 0xE03848),
        .. Scowl(-0.1f, 0xFFFFFF, 0x901830), Body(Swirl | Disc(0, 0.76f, 0.14f), 0xFFF4E0, 0xFF78B8),
    ]);

    private static Shape Swirl => field ??= Box(0, 0.36f, 0.7f, 0.13f, 0.13f) | Box(0, 0.56f, 0.44f, 0.13f, 0.13f);

    private static Shape Jowls => field ??= Box(0, -0.14f, 0.64f, 0.7f, 0.46f);

    private static Shape Beard => field ??= Jowls & Box(0, -0.7f, 1, 0.44f);

    private static Shape Snarl => field ??= Box(0, -0.54f, 0.24f, 0.08f, 0.07f);

    private static Shape Moustache => field ??= Line(0.09f, 0.06f, -0.34f, 0.34f, -0.38f, 0.46f, -0.56f).Mirrored();

    private static Shape HatBand => field ??= Box(0, 0.47f, 0.38f, 0.06f, 0.04f);

    private static Shape Horns => field ??= Polygon(0.4f, 0.1f, 0.8f, 0.3f, 0.84f, 0.86f, 0.64f, 0.5f, 0.4f, 0.44f).Grown(0.05f).Mirrored();
}
