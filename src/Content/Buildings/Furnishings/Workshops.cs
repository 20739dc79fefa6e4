using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Furnishings;

/// <summary>The equipment of building sites, garages and depots.</summary>
internal static class Workshops
{
    public static Piece[] Pieces { get; } =
    [
        new("SiteFence", SiteFence),
        new("CementMixer", CementMixer, Solid.Soft(1.2f, 1.5f, 0.9f)),
        new("BrickPile", BrickPile, Solid.Soft(1.2f, 0.8f, 0.9f)),
        new("Ladder", Ladder),
        new("Sawhorse", Sawhorse, Solid.Soft(1.6f, 0.8f, 0.5f)),
        new("ShutterDoor", ShutterDoor),
        new("ToolWall", ToolWall, Solid.AtWall(2.4f, 0.9f, 0.7f)),
        new("TyreStack", TyreStack, Solid.Soft(0.8f, 0.85f, 0.8f)),
        new("StorageRack", StorageRack, Solid.AtWall(2.8f, 2.7f, 0.8f)),
        new("Forklift", Forklift, Solid.Soft(1.1f, 1.1f, 1.8f)),
    ];

    private static void SiteFence(MeshKit kit)
    {
        kit.Row(2, 1.7f, _ => kit.Slab(Vector3.Zero, new(0.2f, 0.62f, 0.2f), Metal, 0.4f));
        kit.Row(7, 0.3f, i => kit.Box(new(0, 0.48f, 0.06f), new(0.3f, 0.2f, 0.05f), i % 2 == 0 ? Gold : Steel, 0));
    }

    private static void CementMixer(MeshKit kit)
    {
        kit.Mirrored(() => kit.Bar(new(0.6f, 0, 0), new(0, 0.8f, 0), 0.1f, Steel));
        kit.Around(2, _ => kit.Disc(new(0, 0.24f, 0.3f), 0.24f, 0.12f, Steel));
        using var drum = kit.At(new(0.25f, 0.7f, 0), roll: 40);
        kit.Lathe(Paint.Gloss(Gold), 12, new(0, 0), new(0.42f, 0.05f), new(0.55f, 0.45f), new(0.55f, 0.45f), new(0.3f, 1.05f));
        kit.Drum(new(0, 1, 0), 0.33f, 0.08f, Steel, 12);
        kit.Drum(new(0, 0.4f, 0), 0.58f, 0.1f, Blue, 12);
    }

    private static void BrickPile(MeshKit kit)
    {
        kit.Slab(Vector3.Zero, new(1.3f, 0.12f, 1), Paint.Planks(Wood));
        kit.Stack(3, 0.3f, i => kit.Block(new(i * 0.17f, 0.12f, 0), new(1.15f - i * 0.36f, 0.3f, 0.85f), Paint.Bricks(Masonry), 0.02f));
    }

    private static void Ladder(MeshKit kit)
    {
        using var lean = kit.At(new(0, 0, 0.6f), pitch: -11);
        kit.Row(2, 0.55f, _ => kit.Slab(Vector3.Zero, new(0.07f, 2.8f, 0.09f), Gold));
        kit.Stack(7, 0.37f, _ => kit.Slab(new(0, 0.28f, 0), new(0.55f, 0.06f, 0.06f), Gold));
    }

    private static void Sawhorse(MeshKit kit)
    {
        kit.Row(2, 1.1f, _ => kit.Around(2, _ => kit.Bar(new(0, 0, 0.3f), new(0, 0.72f, 0), 0.08f, Wood.Darker(0.2f))));
        kit.Block(new(0, 0.7f, 0), new(1.8f, 0.1f, 0.45f), Paint.Planks(Wood), 0.02f);
        kit.Row(2, 0.45f, i => kit.Drum(new(0.3f, 0.8f, 0), 0.15f, 0.3f, Paint.Gloss(i == 0 ? Blue : White), 8));
    }

    private static void ShutterDoor(MeshKit kit)
    {
        kit.Stack(8, 0.3f, i => kit.Slab(new(0, 0, 0.07f), new(2.2f, 0.27f, 0.1f), Trim.Lighter(0.45f + i % 2 * 0.15f)));
        kit.Mirrored(() => kit.Stack(6, 0.4f, i => kit.Slab(new(1.2f, 0, 0.08f), new(0.2f, 0.4f, 0.18f), i % 2 == 0 ? Gold : Steel)));
        kit.Block(new(0, 2.4f, 0.15f), new(2.7f, 0.32f, 0.34f), Metal, 0.08f);
    }

    private static void ToolWall(MeshKit kit)
    {
        Fittings.Frame(kit, 1.85f, 2.2f, 1.1f, Wood, Paint.Tiles(Cream));
        kit.Row(6, 0.34f, i =>
        {
            kit.Sheet(new(0, 1.8f, 0.1f), 0.07f, 0.45f + Scatter.Share(i) * 0.3f, Assorted(i));
            kit.Sheet(new(0, 2.12f, 0.11f), 0.14f + i % 2 * 0.12f, 0.14f, Metal.Darker(0.2f));
        });
        kit.Block(new(0, 0.82f, 0.36f), new(2.45f, 0.1f, 0.72f), Wood);
        kit.Row(2, 1.4f, _ =>
        {
            kit.Block(new(0, 0, 0.33f), new(0.9f, 0.82f, 0.62f), Paint.Gloss(Blue));
            kit.Stack(3, 0.22f, _ => kit.Sheet(new(0, 0.2f, 0.65f), 0.6f, 0.05f, White));
        });
    }

    private static void TyreStack(MeshKit kit) =>
        kit.Stack(3, 0.28f, i => kit.Torus(new(i % 2 * 0.06f, 0.15f, 0), 0.29f, 0.15f, i == 1 ? White : Steel, 10, 5));

    private static void StorageRack(MeshKit kit)
    {
        kit.Legs(new(0, 0, 0.42f), new(2.7f, 2.75f, 0.7f), 0.09f, Blue);
        kit.Stack(3, 0.9f, shelf =>
        {
            kit.Slab(new(0, 0.1f, 0.42f), new(2.7f, 0.1f, 0.76f), Gold);
            kit.Row(3, 0.84f, i =>
            {
                var height = 0.4f + Scatter.Share(shelf * 3 + i) * 0.3f;
                kit.Slab(new(0, 0.2f, 0.42f), new(0.7f, height, 0.6f), (shelf + i) % 4 == 1 ? White : Wood.Lighter(i * 0.12f));
                kit.Sheet(new(0, 0.09f + height, 0.72f), 0.14f, 0.2f, Cream);
            });
        });
    }

    private static void Forklift(MeshKit kit)
    {
        kit.Block(new(0, 0.2f, -0.1f), new(1, 0.6f, 1.5f), Paint.Gloss(Gold), 0.1f);
        kit.Block(new(0, 0.75f, -0.55f), new(0.7f, 0.55f, 0.2f), Steel, 0.06f);
        kit.Legs(new(0, 0.8f, -0.15f), new(0.85f, 1.1f, 1.1f), 0.06f, Steel);
        kit.Block(new(0, 1.9f, -0.15f), new(1, 0.08f, 1.25f), Gold);
        kit.Ball(new(0, 2.04f, -0.4f), 0.18f, Paint.Glow(Orange), 6);
        kit.Mirrored(() =>
        {
            kit.Slab(new(0.3f, 0.1f, 0.72f), new(0.1f, 2.1f, 0.12f), Steel);
            kit.Slab(new(0.3f, 0.6f, 1.2f), new(0.12f, 0.05f, 0.9f), Silver);
            using (kit.At(new(0.4f, 0.27f, -0.1f), yaw: 90))
                kit.Row(2, 0.95f, _ => kit.Disc(Vector3.Zero, 0.27f, 0.2f, Steel, 10));
        });
        kit.Block(new(0, 0.65f, 1.22f), new(0.8f, 0.6f, 0.75f), Paint.Planks(Wood));
    }
}
