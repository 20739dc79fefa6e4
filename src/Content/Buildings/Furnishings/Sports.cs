using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Furnishings;

/// <summary>The equipment of gyms and pools.</summary>
internal static class Sports
{
    public static Piece[] Pieces { get; } =
    [
        new("BoxingRing", BoxingRing, Solid.Floor(Vector3.Zero, new(3.2f, 0.35f, 2.3f))),
        new("PunchBag", PunchBag),
        new("WallBars", WallBars),
        new("Scoreboard", Scoreboard),
        new("Hoop", Hoop),
        new("Treadmill", Treadmill, Solid.Soft(0.85f, 0.2f, 1.8f)),
        new("WeightBench", WeightBench, Solid.Soft(0.5f, 0.5f, 1.4f)),
        new("Pool", Pool, Solid.Soft(5, 0.35f, 2.1f)),
        new("Lifebuoy", Lifebuoy),
        new("Surfboards", Surfboards),
    ];

    private static void BoxingRing(MeshKit kit)
    {
        kit.Block(Vector3.Zero, new(3.2f, 0.33f, 2.3f), Blue, 0.06f);
        kit.Slab(new(0, 0.33f, 0), new(3, 0.02f, 2.1f), White);
        kit.Legs(new(0, 0.35f, 0), new(3, 1.05f, 2.1f), 0.16f, Gold);
        kit.Stack(3, 0.3f, i => kit.Around(2, _ =>
        {
            kit.Bar(new(-1.5f, 0.65f, 1.05f), new(1.5f, 0.65f, 1.05f), 0.05f, i == 1 ? Blue : White);
            kit.Bar(new(1.5f, 0.65f, -1.05f), new(1.5f, 0.65f, 1.05f), 0.05f, i == 1 ? Blue : White);
        }));
    }

    private static void PunchBag(MeshKit kit)
    {
        kit.Slab(new(0, 2.1f, 0), new(0.04f, 1.25f, 0.04f), Steel);
        kit.Capsule(new(0, 1.1f, 0), new(0, 1.95f, 0), 0.27f, Paint.Gloss(Blue), 8);
        kit.Drum(new(0, 1.4f, 0), 0.28f, 0.22f, White, 8);
    }

    private static void WallBars(MeshKit kit)
    {
        kit.Row(3, 0.7f, _ => kit.Slab(new(0, 0, 0.1f), new(0.08f, 2.7f, 0.16f), Wood.Darker(0.15f)));
        kit.Stack(8, 0.32f, _ => kit.Slab(new(0, 0.25f, 0.12f), new(1.4f, 0.06f, 0.06f), Wood));
    }

    private static void Scoreboard(MeshKit kit)
    {
        Fittings.Frame(kit, 2.5f, 1.9f, 0.6f, White, Navy);
        kit.Row(4, 0.42f, i =>
        {
            kit.Sheet(new(0, 2.5f, 0.09f), i == 1 ? 0.09f : 0.28f, 0.42f, Paint.Glow(i < 2 ? Gold : Cyan));
            if (i != 1)
                kit.Sheet(new(0, 2.5f, 0.1f), 0.11f, 0.25f, Navy);
        });
    }

    private static void Hoop(MeshKit kit)
    {
        Fittings.Frame(kit, 2.55f, 1.2f, 0.75f, Blue, White);
        kit.Sheet(new(0, 2.47f, 0.09f), 0.45f, 0.32f, Gold);
        kit.Torus(new(0, 2.3f, 0.34f), 0.24f, 0.03f, Orange, 10, 4);
        kit.Drum(new(0, 1.95f, 0.34f), 0.13f, 0.33f, Paint.Tiles(White), 8, 0.23f);
    }

    private static void Treadmill(MeshKit kit)
    {
        kit.Block(Vector3.Zero, new(0.85f, 0.18f, 1.8f), Silver);
        kit.Slab(new(0, 0.18f, 0.05f), new(0.6f, 0.02f, 1.55f), Steel);
        kit.Mirrored(() => kit.Pipe([new(0.38f, 0.1f, -0.8f), new(0.38f, 1.15f, -0.65f), new(0.38f, 1.1f, 0)], 0.04f, Trim, 4));
        kit.Block(new(0, 1.1f, -0.68f), new(0.85f, 0.42f, 0.1f), Trim);
        kit.Sheet(new(0, 1.31f, -0.62f), 0.6f, 0.26f, Paint.Glow(Lime));
    }

    private static void WeightBench(MeshKit kit)
    {
        kit.Legs(Vector3.Zero, new(0.35f, 0.4f, 1.1f), 0.07f, Silver);
        kit.Block(new(0, 0.38f, 0), new(0.48f, 0.13f, 1.4f), Violet, 0.05f);
        kit.Bar(new(-1, 1.15f, -0.5f), new(1, 1.15f, -0.5f), 0.05f, Silver);
        kit.Mirrored(() =>
        {
            kit.Slab(new(0.42f, 0, -0.5f), new(0.07f, 1.15f, 0.07f), Silver);
            kit.Rod(new(0.62f, 1.15f, -0.5f), new(0.76f, 1.15f, -0.5f), 0.32f, Steel, 10);
            kit.Rod(new(0.76f, 1.15f, -0.5f), new(0.86f, 1.15f, -0.5f), 0.22f, Gold, 8);
        });
    }

    private static void Pool(MeshKit kit)
    {
        kit.Block(Vector3.Zero, new(5, 0.3f, 2.1f), Paint.Tiles(Water.Lighter(0.5f)));
        kit.Slab(new(0, 0.3f, 0), new(4.7f, 0.03f, 1.8f), Paint.Gloss(Water));
        kit.Around(2, _ =>
        {
            kit.Block(new(0, 0.27f, 0.98f), new(5.1f, 0.1f, 0.2f), White);
            kit.Block(new(2.45f, 0.27f, 0), new(0.2f, 0.1f, 1.8f), White);
        });
        kit.Row(2, 0.45f, _ =>
            kit.Pipe([new(1.6f, 0, 1.2f), new(1.6f, 0.8f, 1.15f), new(1.6f, 0.8f, 0.75f), new(1.6f, 0.3f, 0.7f)], 0.035f, Silver, 4));
        using var flamingo = kit.At(new(-1.1f, 0.42f, 0));
        kit.Torus(Vector3.Zero, 0.4f, 0.17f, Paint.Gloss(Pink), 10, 5);
        kit.Pipe([new(0.42f, 0, 0), new(0.55f, 0.35f, 0), new(0.42f, 0.7f, 0), new(0.55f, 0.9f, 0)], 0.09f, Paint.Gloss(Pink));
        kit.Ball(new(0.58f, 0.9f, 0), 0.28f, Paint.Gloss(Pink), 6);
        kit.Rod(new(0.66f, 0.9f, 0), new(0.9f, 0.76f, 0), 0.08f, Gold, 5, 0.02f);
    }

    private static void Lifebuoy(MeshKit kit)
    {
        using var wall = kit.At(new(0, 2.1f, 0.1f), pitch: 90);
        kit.Torus(Vector3.Zero, 0.32f, 0.11f, White, 12, 5);
        kit.Around(4, _ => kit.Box(new(0, 0, 0.32f), new(0.16f, 0.24f, 0.25f), Blue, 0));
    }

    private static void Surfboards(MeshKit kit) => kit.Row(3, 0.8f, i =>
    {
        using var lean = kit.At(new(0, 0, 0.4f), pitch: -8, roll: i * 4 - 4);
        kit.Ball(new(0, 1.2f, 0), new Vector3(0.62f, 2.45f, 0.1f), Paint.Gloss(Assorted(i + 1)), 8);
        kit.Sheet(new(0, 1.2f, 0.045f), 0.1f, 1.7f, White);
    });
}
