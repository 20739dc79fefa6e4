using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Furnishings;

/// <summary>The furniture of flats, hotels and lobbies.</summary>
internal static class Homes
{
    public static Piece[] Pieces { get; } =
    [
        new("GrandDoor", GrandDoor),
        new("Reception", Reception, Solid.AtWall(3, 1.05f, 1.1f)),
        new("Fireplace", Fireplace, Solid.AtWall(1.8f, 1.4f, 0.5f)),
        new("Kitchenette", Kitchenette, Solid.AtWall(3, 0.95f, 0.65f)),
        new("Bed", Bed, Solid.AtWall(1.8f, 0.55f, 1.75f)),
        new("Bathtub", Bathtub, Solid.Soft(1.9f, 0.7f, 0.9f)),
        new("LuggageCart", LuggageCart, Solid.Soft(1.2f, 1.1f, 0.6f)),
        new("Washer", Washer, Solid.AtWall(1, 1.1f, 0.7f)),
        new("ClothesLine", ClothesLine),
        new("Globe", Globe),
    ];

    private static void GrandDoor(MeshKit kit)
    {
        kit.Slab(new(0, 0, 0.04f), new(2.7f, 2.3f, 0.2f), Stone);
        kit.Disc(new(0, 2.15f, -0.1f), 0.95f, 0.22f, Stone, 16);
        kit.Disc(new(0, 2.15f, -0.1f), 0.78f, 0.25f, Paint.Glow(Lamplight), 16);
        kit.Block(new(0, 2.1f, 0.1f), new(3, 0.22f, 0.34f), Paint.Gloss(Gold));
        kit.Mirrored(() =>
        {
            kit.Block(new(0.52f, 0, 0.14f), new(1, 2.1f, 0.1f), Trim);
            kit.Sheet(new(0.52f, 1.2f, 0.19f), 0.7f, 1.45f, Paint.Pane(Cyan));
            kit.Slab(new(0.1f, 0.8f, 0.23f), new(0.05f, 0.6f, 0.05f), Paint.Gloss(Gold));
            kit.Drum(new(1.28f, 0, 0.2f), 0.16f, 2.1f, Stone, 8);
        });
    }

    private static void Reception(MeshKit kit)
    {
        kit.Block(new(0, 0, 0.75f), new(2.9f, 0.95f, 0.6f), Paint.Stripes(Wood));
        kit.Block(new(0, 0.95f, 0.75f), new(3.1f, 0.1f, 0.75f), Paint.Gloss(White));
        kit.Disc(new(0, 0.52f, 1.05f), 0.26f, 0.04f, Paint.Gloss(Gold));
        kit.Ball(new(0.9f, 1.07f, 0.85f), 0.22f, Paint.Gloss(Gold), 6);
        kit.Block(new(-0.8f, 1.08f, 0.7f), new(0.6f, 0.4f, 0.06f), Silver, 0.02f);
        kit.Sheet(new(0, 1.55f, 0.02f), 2.4f, 0.5f, Wood.Darker(0.2f));
        kit.Row(8, 0.28f, _ => kit.Sheet(new(0, 1.55f, 0.04f), 0.08f, 0.22f, Gold));
    }

    private static void Fireplace(MeshKit kit)
    {
        kit.Block(new(0, 0, 0.2f), new(1.7f, 1.3f, 0.45f), Paint.Bricks(Masonry.Lighter(0.3f)));
        kit.Block(new(0, 1.3f, 0.24f), new(1.95f, 0.12f, 0.56f), White);
        kit.Sheet(new(0, 0.45f, 0.43f), 1, 0.8f, Steel);
        kit.Bar(new(-0.35f, 0.12f, 0.48f), new(0.35f, 0.12f, 0.48f), 0.14f, Walnut);
        kit.Row(3, 0.2f, i => kit.Drum(new(0, 0.16f, 0.45f), 0.13f, i == 1 ? 0.55f : 0.35f, Paint.Glow(i == 1 ? Gold : Orange), 5, 0));
        kit.Mirrored(() => kit.Drum(new(0.72f, 1.42f, 0.3f), 0.11f, 0.34f, Paint.Gloss(Blue), 6, 0.05f));
        Fittings.Frame(kit, 2.15f, 0.9f, 0.9f, Paint.Gloss(Gold), Paint.Pane(Silver));
    }

    private static void Kitchenette(MeshKit kit)
    {
        kit.Block(new(0, 0.85f, 0.33f), new(3.05f, 0.09f, 0.68f), White, 0.03f);
        kit.Sheet(new(0, 1.35f, 0.05f), 3, 0.85f, Paint.Tiles(White));
        kit.Row(4, 0.74f, i =>
        {
            kit.Block(new(0, 0, 0.3f), new(0.72f, 0.85f, 0.6f), i == 1 ? Paint.Gloss(Silver) : Accent.Lighter(0.3f), 0.03f);
            kit.Sheet(new(0, 0.7f, 0.61f), 0.3f, 0.05f, White);
            if (i != 1)
                kit.Block(new(0, 1.8f, 0.18f), new(0.72f, 0.7f, 0.36f), Accent.Lighter(0.3f), 0.03f);
        });
        kit.Sheet(new(-0.37f, 0.38f, 0.61f), 0.5f, 0.4f, Paint.Glow(Orange));
        kit.Slab(new(-0.37f, 1.85f, 0.24f), new(0.7f, 0.65f, 0.48f), Paint.Gloss(Silver), 0.4f);
        kit.Drum(new(-0.37f, 0.94f, 0.35f), 0.2f, 0.26f, Paint.Gloss(Blue), 8);
        kit.Pipe([new(0.8f, 0.9f, 0.12f), new(0.8f, 1.25f, 0.14f), new(0.8f, 1.3f, 0.3f), new(0.8f, 1.2f, 0.36f)], 0.03f, Silver, 4);
    }

    private static void Bed(MeshKit kit)
    {
        kit.Block(new(0, 0, 0.08f), new(2, 1.35f, 0.16f), Paint.Stripes(Accent), 0.07f);
        kit.Block(new(0, 0, 0.92f), new(1.85f, 0.28f, 1.65f), Walnut);
        kit.Block(new(0, 0.26f, 0.92f), new(1.8f, 0.26f, 1.6f), White, 0.1f);
        kit.Block(new(0, 0.2f, 1.22f), new(1.9f, 0.38f, 1.08f), Paint.Tiles(Trim.Lighter(0.3f)), 0.1f);
        kit.Row(2, 0.85f, _ => kit.Box(new(0, 0.66f, 0.36f), new(0.7f, 0.34f, 0.3f), White, 0.12f));
    }

    private static void Bathtub(MeshKit kit)
    {
        kit.Legs(Vector3.Zero, new(1.2f, 0.16f, 0.5f), 0.12f, Paint.Gloss(Gold));
        kit.Block(new(0, 0.14f, 0), new(1.6f, 0.56f, 0.74f), Paint.Gloss(White), 0.14f, 1.2f);
        kit.Slab(new(0, 0.69f, 0), new(1.55f, 0.02f, 0.6f), Paint.Gloss(Water));
        kit.Row(3, 0.26f, i => kit.Ball(new(0.35f, 0.76f, 0), 0.3f + i % 2 * 0.14f, White, 6));
        kit.Ball(new(-0.45f, 0.78f, 0.1f), new Vector3(0.3f, 0.2f, 0.2f), Gold, 6);
        kit.Ball(new(-0.55f, 0.93f, 0.1f), 0.16f, Gold, 6);
        kit.Pipe([new(1, 0, 0), new(1, 1.9f, 0), new(0.85f, 2.05f, 0), new(0.6f, 1.95f, 0)], 0.04f, Paint.Gloss(Gold), 5);
    }

    private static void LuggageCart(MeshKit kit)
    {
        kit.Legs(Vector3.Zero, new(1, 0.14f, 0.45f), 0.12f, Steel);
        kit.Block(new(0, 0.14f, 0), new(1.25f, 0.1f, 0.62f), Paint.Gloss(Gold));
        kit.Mirrored(() => kit.Pipe([new(0.58f, 0.2f, 0), new(0.58f, 1.5f, 0), new(0.35f, 1.8f, 0), new(0, 1.88f, 0)], 0.035f, Gold, 5));
        kit.Stack(3, 0.3f, i => kit.Block(new(0, 0.24f, 0), new(1 - i * 0.2f, 0.29f, 0.5f), Assorted(i * 2), 0.06f));
    }

    private static void Washer(MeshKit kit)
    {
        kit.Block(new(0, 0, 0.36f), new(1, 1.1f, 0.7f), Paint.Gloss(White), 0.06f);
        kit.Disc(new(0, 0.47f, 0.7f), 0.35f, 0.05f, Metal);
        kit.Disc(new(0, 0.47f, 0.7f), 0.27f, 0.07f, Paint.Pane(Blue));
        kit.Sheet(new(0.05f, 0.42f, 0.78f), 0.26f, 0.13f, Lime);
        kit.Sheet(new(0, 0.95f, 0.71f), 0.8f, 0.12f, Trim);
    }

    /// <summary>Banknotes, hung out to dry.</summary>
    private static void ClothesLine(MeshKit kit) => kit.Stack(2, 0.7f, line =>
    {
        kit.Bar(new(-2.3f, 2.1f, -0.3f), new(2.3f, 2.1f, -0.3f), 0.03f, White);
        kit.Row(7 - line, 0.62f, i =>
        {
            using var peg = kit.At(new(0, 2.1f, -0.28f), roll: Scatter.Share(i + line * 7) * 20 - 10);
            kit.Sheet(new(0, -0.26f, 0), 0.32f, 0.54f, 0x58C878);
            kit.Sheet(new(0, -0.26f, 0.01f), 0.16f, 0.22f, Cream);
        });
    });

    private static void Globe(MeshKit kit)
    {
        kit.Drum(Vector3.Zero, 0.3f, 0.7f, Walnut, 8, 0.04f);
        using var axis = kit.At(new(0, 1.08f, 0), roll: 22);
        kit.Ball(Vector3.Zero, 0.8f, Paint.Gloss(Blue));
        kit.Torus(Vector3.Zero, 0.45f, 0.03f, Paint.Gloss(Gold), 12, 4);
        kit.Around(4, i => kit.Ball(new(0, i % 2 * 0.24f - 0.1f, 0.22f), 0.42f, Lime, 6));
    }
}
