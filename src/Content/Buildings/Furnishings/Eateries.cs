using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Furnishings;

/// <summary>The furniture of bars, restaurants and markets.</summary>
internal static class Eateries
{
    public static Piece[] Pieces { get; } =
    [
        new("BackBar", BackBar),
        new("BarCounter", BarCounter, Solid.Soft(3.8f, 1.05f, 0.7f)),
        new("NeonCocktail", NeonCocktail),
        new("DiningTable", DiningTable, Solid.Soft(1, 0.8f, 1)),
        new("PizzaOven", PizzaOven, Solid.AtWall(1.7f, 1.5f, 1)),
        new("MenuBoard", MenuBoard),
        new("Piano", Piano, Solid.AtWall(1.7f, 1.35f, 0.6f)),
        new("FruitStall", FruitStall, Solid.AtWall(2, 0.8f, 0.9f)),
    ];

    private static void Bottle(MeshKit kit, Vector3 foot, Paint paint)
    {
        using (kit.At(foot))
            kit.Lathe(Paint.Gloss(paint), 5, new(0.08f, 0), new(0.08f, 0.24f), new(0.03f, 0.3f), new(0.03f, 0.42f));
    }

    private static void BackBar(MeshKit kit)
    {
        Fittings.Frame(kit, 1.95f, 3.4f, 1.5f, Walnut, Paint.Glow(0xF5D898));
        kit.Stack(2, 0.68f, shelf =>
        {
            kit.Slab(new(0, 1.3f, 0.2f), new(3.4f, 0.06f, 0.26f), Walnut);
            kit.Row(10, 0.32f, i => Bottle(kit, new(0, 1.36f, 0.2f), Assorted(i * 3 + shelf)));
        });
    }

    private static void BarCounter(MeshKit kit)
    {
        kit.Block(Vector3.Zero, new(3.7f, 0.95f, 0.55f), Paint.Stripes(Trim.Lighter(0.4f)));
        kit.Block(new(0, 0.95f, 0), new(3.95f, 0.1f, 0.75f), Paint.Gloss(Wood));
        kit.Slab(new(0, 0.86f, 0.29f), new(3.6f, 0.05f, 0.04f), Paint.Glow(Pink));
        kit.Row(3, 1.25f, i => kit.Drum(new(0, 1.05f, 0.1f), 0.06f, 0.22f, Paint.Glow(Assorted(i + 1)), 6, 0.11f));
    }

    private static void NeonCocktail(MeshKit kit)
    {
        kit.Disc(new(0, 2.1f, 0), 0.8f, 0.06f, Violet, 16);
        using var face = kit.At(new(0, 2.1f, 0.1f), roll: 10);
        kit.Prism([new(-0.34f, 0.27f), new(0, -0.08f), new(0.34f, 0.27f)], 0.02f, Paint.Glow(Pink), 0);
        Vector3[] halfGlass = [new(0, 0.38f, 0), new(0.48f, 0.38f, 0), new(0, -0.12f, 0), new(0, -0.5f, 0), new(0.26f, -0.54f, 0)];
        kit.Mirrored(() => kit.Pipe(halfGlass, 0.035f, Paint.Glow(Cyan), 4));
        kit.Disc(new(-0.4f, 0.44f, 0), 0.15f, 0.05f, Paint.Glow(Lime), 8);
    }

    private static void DiningTable(MeshKit kit)
    {
        kit.Drum(Vector3.Zero, 0.25f, 0.5f, Walnut, 6, 0.06f);
        kit.Drum(new(0, 0.48f, 0), 0.6f, 0.3f, Paint.Tiles(White), 12, 0.55f);
        Bottle(kit, new(0, 0.78f, 0), Foliage);
        kit.Mirrored(() =>
        {
            kit.Drum(new(0.32f, 0.78f, 0), 0.15f, 0.03f, Gold, 8);
            kit.Legs(new(0.85f, 0, 0), new(0.36f, 0.42f, 0.36f), 0.05f, Walnut);
            kit.Block(new(0.85f, 0.42f, 0), new(0.46f, 0.1f, 0.46f), Trim);
            kit.Block(new(1.06f, 0.5f, 0), new(0.09f, 0.55f, 0.46f), Trim);
        });
    }

    private static void PizzaOven(MeshKit kit)
    {
        kit.Block(new(0, 0, 0.5f), new(1.7f, 0.85f, 1), Paint.Bricks(Masonry));
        kit.Block(new(0, 0.85f, 0.52f), new(1.85f, 0.1f, 1.15f), Stone);
        kit.Ball(new(0, 1.1f, 0.42f), new Vector3(1.6f, 1.7f, 1), Plaster, 12);
        kit.Drum(new(0, 1.8f, 0.35f), 0.2f, 1.55f, Paint.Gloss(Orange), 8);
        kit.Disc(new(0, 1.1f, 0.6f), 0.5f, 0.36f, Masonry);
        kit.Disc(new(0, 1.1f, 0.6f), 0.37f, 0.38f, Paint.Glow(Orange));
    }

    private static void MenuBoard(MeshKit kit)
    {
        Fittings.Frame(kit, 1.95f, 1.2f, 1.4f, Wood, 0x58A898);
        kit.Stack(4, 0.3f, i =>
        {
            kit.Sheet(new(0.15f, 1.5f, 0.09f), 0.5f + i % 2 * 0.2f, 0.07f, White);
            kit.Disc(new(-0.4f, 1.5f, 0.08f), 0.09f, 0.02f, Assorted(i + 1), 6);
        });
    }

    private static void Piano(MeshKit kit)
    {
        kit.Block(new(0, 0, 0.22f), new(1.7f, 1.35f, 0.44f), Paint.Gloss(White), 0.05f);
        kit.Block(new(0, 0.62f, 0.56f), new(1.7f, 0.14f, 0.36f), Paint.Gloss(Cream));
        kit.Row(2, 1.5f, _ => kit.Slab(new(0, 0, 0.64f), new(0.08f, 0.62f, 0.08f), Gold));
        kit.Row(11, 0.135f, i => kit.Slab(new(0, 0.76f, 0.54f), new(0.07f, i % 4 == 2 ? 0.002f : 0.04f, 0.2f), Ink));
        kit.Sheet(new(0, 1.05f, 0.45f), 0.5f, 0.32f, Gold);
    }

    private static void FruitStall(MeshKit kit)
    {
        kit.Block(new(0, 0, 0.45f), new(2, 0.65f, 0.85f), Paint.Planks(Wood));
        kit.Row(2, 1.95f, _ => kit.Slab(new(0, 0, 0.85f), new(0.07f, 2.3f, 0.07f), White));
        using (kit.At(new(0, 2.5f, 0.5f), pitch: 24))
            kit.Row(5, 0.43f, i => kit.Box(Vector3.Zero, new(0.43f, 0.06f, 1.15f), i % 2 == 0 ? Accent : White, 0));
        using var tray = kit.At(new(0, 0.82f, 0.45f), pitch: 22);
        kit.Row(3, 0.65f, crate =>
        {
            kit.Box(Vector3.Zero, new(0.6f, 0.16f, 0.85f), Wood.Lighter(0.3f), 0);
            kit.Around(4, _ => kit.Ball(new(0.14f, 0.16f, 0.17f), 0.29f, Assorted(crate * 2 + 1), 5));
        });
    }
}
