using System.Reflection;
using Vantors.Engine.Screens.Art;
using static Vantors.Engine.Screens.Art.Shape;

namespace Vantors.Content.Screens.Kit;

/// <summary>Every icon, each also an asset: "Icons/" and its name in small letters. This file has the currencies and prizes.</summary>
public static partial class Icons
{
    private const float OutlineWidth = 0.1f;

    public static Artwork Coin => field ??= new(
        Body(Disc(0, 0, 0.9f), 0xFFF08A, 0xF59B0B),
        Coat(Disc(0, 0, 0.67f), 0xE07F06, 0xFFC531),
        Coat(StarShape.Scaled(0.54f), 0xFFFDE0, 0xFFE35A),
        Shine(Arc(0.785f, 0.045f, -68, -22)));

    public static Artwork Coins => field ??= new(
        [.. Placed(Coin, -0.36f, 0.3f, 0.62f), .. Placed(Coin, 0.4f, 0.14f, 0.6f), .. Placed(Coin, -0.04f, -0.3f, 0.68f)]);

    public static Artwork Gear => field ??= new(
        Body(GearShape, 0xE6CCFF, 0x8A48F5),
        Coat(Disc(0, 0, 0.4f).Edge(0.07f), 0x6A30D0, 0xD4B0FF));

    public static Artwork Shield => field ??= new(
        Body(ShieldShape, 0xFFFFFF, 0xA8C8F5),
        Coat(ShieldShape.Grown(-0.14f), 0x5CC8FF, 0x1668E0),
        Coat(ShieldShape.Grown(-0.14f) & Box(-1, 0, 1, 2), Color.White.WithAlpha(0.2f)),
        Coat(StarShape.Scaled(0.44f).Moved(0, 0.05f), 0xFFFFFF, 0xE0F0FF));

    public static Artwork Energy => field ??= new(
        Body(BoltShape.Grown(0.09f), 0xF6FF7A, 0x3CCB30), Shine(Line(0.04f, 0.08f, 0.56f, -0.34f, 0.06f)));

    public static Artwork Sphere => field ??= new(
        Body(Disc(0, 0, 0.88f), 0x48E070, 0x089040), Coat(BoltShape.Scaled(0.74f).Grown(0.04f), 0xFFFFC8, 0xF6FF7A));

    public static Artwork Star => field ??= new(
        Body(StarShape, 0xFFF27A, 0xFFA412), Coat(StarShape.Scaled(0.55f), Color.White.WithAlpha(0.35f)));

    public static Artwork EmptyStar => field ??= new(Body(StarShape, 0x4A5596, 0x7C88CC));

    public static Artwork Sparkle => field ??= new(
        Coat(Box(0, 0, 0.95f, 0.95f) - Disc(0.98f, 0.98f, 0.96f).Turned(-45).Around(4).Turned(45), 0xFFFFFF, 0xFFF4B8));

    public static Artwork Heart => field ??= new(
        Body((Disc(0.42f, 0.32f, 0.47f) | Polygon(-0.3f, 0.2f, 0.69f, 0.05f, 0, -0.72f).Grown(0.09f)).Mirrored(), 0xFF8090, 0xE8203C),
        Shine(Line(0.07f, -0.64f, 0.36f, -0.48f, 0.54f)));

    public static Artwork Crown => field ??= new(
        Body((Polygon(-0.3f, -0.5f, 0.62f, -0.5f, 0.76f, 0.36f, 0.34f, 0, 0, 0.56f, -0.3f, 0).Grown(0.06f) | Disc(0.76f, 0.42f, 0.15f)
            | Disc(0, 0.64f, 0.16f)).Mirrored(), 0xFFF27A, 0xFFA412),
        Body(Box(0, -0.58f, 0.72f, 0.13f, 0.1f), 0xFFD84A, 0xE88A08),
        Coat(Oval(0, -0.1f, 0.13f, 0.17f), 0xFF7060, 0xD81E3C));

    public static Artwork Chest => field ??= new(
    [
        .. ChestBase,
        Body(Box(0, 0.02f, 0.88f, 0.68f, 0.42f) & Box(0, 0.54f, 1, 0.5f), 0xE8954A, 0xB8602A),
        Coat(Box(0.52f, 0.36f, 0.11f, 0.4f).Mirrored() & Box(0, 0.02f, 0.88f, 0.68f, 0.42f) & Box(0, 0.54f, 1, 0.5f), 0xFFF08A, 0xFFC531),
        Body(Box(0, -0.06f, 0.2f, 0.24f, 0.09f), 0xFFF08A, 0xF59B0B),
        Coat(Disc(0, -0.01f, 0.07f) | Box(0, -0.11f, 0.035f, 0.08f, 0.03f), Palette.Ink),
    ]);

    public static Artwork OpenChest => field ??= new(
    [
        Body(Box(0, 0.42f, 0.8f, 0.46f, 0.26f), 0xFFD84A, 0xE88A08),
        Coat(Box(0, 0.4f, 0.66f, 0.34f, 0.16f), 0x5A2A30, 0x8A4428),
        .. Placed(Coin, -0.42f, 0.08f, 0.34f), .. Placed(Coin, 0.42f, 0.08f, 0.34f), .. Placed(Coin, 0, 0.22f, 0.38f),
        .. ChestBase,
    ]);

    public static Artwork Gift => field ??= new(
        Body(Oval(0.3f, 0, 0.3f, 0.17f).Edge(0.06f).Turned(-30).Moved(0, 0.48f).Mirrored(), 0xFFF08A, 0xFFB020),
        Body(Box(0, -0.36f, 0.68f, 0.5f, 0.1f), 0x8A48F5, 0xB07CFF),
        Body(Box(0, 0.24f, 0.82f, 0.19f, 0.08f), 0xCBA4FF, 0x9B5CFF),
        Coat(Box(0, 0.24f, 0.15f, 0.19f) | Box(0, -0.455f, 0.15f, 0.405f), 0xFFF08A, 0xFFB020));

    private static Shape BoltShape =>
        field ??= Polygon(0.32f, 0.86f, -0.56f, -0.12f, -0.06f, -0.12f, -0.3f, -0.86f, 0.56f, 0.2f, 0.06f, 0.2f);

    private static Shape StarShape => field ??= Shape.Star(5, 0.82f, 0.42f).Grown(0.12f).Moved(0, -0.06f);

    private static Shape GearShape => field ??= (Disc(0, 0, 0.68f) | Box(0, 0.66f, 0.18f, 0.26f, 0.08f).Around(8)) - Disc(0, 0, 0.27f);

    private static Shape ShieldShape => field ??=
        Polygon(-0.3f, 0.66f, 0, 0.8f, 0.33f, 0.65f, 0.66f, 0.6f, 0.65f, 0, 0.54f, -0.33f, 0.33f, -0.6f, 0, -0.82f, -0.3f, -0.56f)
            .Grown(0.12f).Mirrored();

    private static ArtLayer[] ChestBase => field ??=
    [
        Body(Box(0, -0.36f, 0.84f, 0.38f, 0.1f), 0x9A4C24, 0xC8702E),
        Coat(Box(0.52f, -0.36f, 0.11f, 0.38f).Mirrored() | Box(0, -0.67f, 0.84f, 0.07f, 0.06f), 0xFFD84A, 0xF59B0B),
    ];

    public static void Register(AssetCatalog catalog)
    {
        foreach (var icon in typeof(Icons).GetProperties(BindingFlags.Public | BindingFlags.Static))
            catalog.Add(Artwork.IconFolder + icon.Name.ToLowerInvariant(), () => (Artwork)icon.GetValue(null)!);

        // Texts name these two by number.
        catalog.Add(Artwork.IconFolder + "0", () => Gear);
        catalog.Add(Artwork.IconFolder + "1", () => Energy);
    }

    private static ShapeLayer Coat(Shape shape, int top, int bottom) => new(shape, Color.Hex(top), Color.Hex(bottom));

    private static ShapeLayer Coat(Shape shape, Color color) => new(shape, color, color);

    private static ShapeLayer Body(Shape shape, int top, int bottom) => Coat(shape, top, bottom) with { Outline = OutlineWidth };

    private static ShapeLayer Thin(ShapeLayer layer) => layer with { Outline = 0.06f };

    private static ShapeLayer Shine(Shape shape) => Coat(shape, Color.White.WithAlpha(0.75f));

    /// <summary>The layers of an icon, made smaller and moved, as a part of another.</summary>
    internal static IEnumerable<ArtLayer> Placed(Artwork icon, float x, float y, float scale) => icon.Layers.Cast<ShapeLayer>()
        .Select(layer => layer with
        {
            Offset = layer.Offset * scale + new Vector2(x, y),
            Scale = layer.Scale * scale,
            Outline = layer.Outline * 0.8f,
        });
}
