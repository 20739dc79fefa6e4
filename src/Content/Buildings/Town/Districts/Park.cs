using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Town.Districts;

/// <summary>What stands on the lawns of a park, and on the flat roofs of the town.</summary>
internal static class Park
{
    public static Piece[] Pieces { get; } =
    [
        new("Bandstand", Bandstand, Solid.Soft(5.4f, 0.7f, 5.4f)),
        new("LilyPond", LilyPond),
        new("Swings", Swings, Solid.Soft(3.6f, 1, 1.6f)),
        new("Picnic", Picnic),
        new("RoundBed", RoundBed, Solid.Soft(2.8f, 0.4f, 2.8f)),
        new("Daisies", Daisies),
        new("Stairhead", Stairhead, Solid.Hard(Vector3.Back * 2, new(4, 3.4f, 4))),
        new("Skylight", Skylight, Solid.Soft(3.2f, 0.7f, 2)),
        new("Vents", Vents, Solid.Soft(2.4f, 0.9f, 1)),
        new("Dish", Dish, Solid.Soft(0.8f, 1, 0.8f)),
    ];

    private static void Bandstand(MeshKit kit)
    {
        kit.Stack(2, 0.3f, step => kit.Drum(default, 3.4f - step * 0.4f, 0.3f, step == 0 ? Stone : Paint.Planks(Wood), 8));
        kit.Around(8, _ =>
        {
            kit.Drum(new(0, 0.6f, 2.7f), 0.11f, 2.8f, White, 5);
            kit.Bar(new(0, 1.3f, 2.7f), new(1.9f, 1.3f, 1.9f), 0.1f, White);
        });
        kit.Gores(Vector3.Up * 3.4f, Trim, 16, new(3.3f, -0.3f), new(3.4f, 0), new(1.6f, 0.8f), new(0.5f, 1.7f), new(0, 2.6f));
        kit.Drum(Vector3.Up * 0.6f, 0.5f, 0.7f, Paint.Gloss(Gold));
    }

    private static void LilyPond(MeshKit kit)
    {
        kit.Row(3, 3, i =>
        {
            var (z, radius) = (i % 2 * 1.2f, 2.8f + i % 2 * 0.6f);
            kit.Spot(new(0, 0.03f, z), radius + 0.4f, Grounds.Sandstone, 16);
            kit.Spot(new(0, 0.05f, z), radius, Water, 16);
            kit.Around(3, n => kit.Spot(new(0.5f, 0.07f, 1 + n * 0.4f), 0.36f, Foliage.Lighter(0.2f), 7));
            kit.Slab(new(0.5f, 0.07f, 1), new(0.1f, 0.16f, 0.1f), Pink, 3);
        });
        kit.Row(2, 2.4f, i =>
        {
            using var swan = kit.At(new(0, 0.2f, i * 1.6f - 0.6f), yaw: 20 + i * 130);
            kit.Ball(default, new Vector3(1.1f, 0.55f, 0.65f), White, 6);
            kit.Pipe([new(0.35f, 0, 0), new(0.5f, 0.4f, 0), new(0.42f, 0.75f, 0), new(0.62f, 0.8f, 0)], 0.09f, White, 4);
            kit.Bar(new(0.6f, 0.8f, 0), new(0.82f, 0.74f, 0), 0.11f, Orange);
        });
    }

    private static void Swings(MeshKit kit)
    {
        kit.Patch(Vector3.Up * 0.03f, 5, 3.6f, 0xFFE0A0);
        kit.Row(2, 3.4f, _ => kit.Around(2, _ => kit.Bar(Vector3.Forward * 0.9f, Vector3.Up * 2.4f, 0.13f, Blue)));
        kit.Bar(new(-1.8f, 2.4f, 0), new(1.8f, 2.4f, 0), 0.16f, Gold);
        kit.Row(2, 1.4f, i =>
        {
            kit.Row(2, 0.55f, _ => kit.Slab(Vector3.Up * 0.6f, new(0.04f, 1.8f, 0.04f), Steel));
            kit.Slab(Vector3.Up * 0.55f, new(0.7f, 0.08f, 0.35f), i == 0 ? Pink : Orange);
        });
    }

    private static void Picnic(MeshKit kit)
    {
        kit.Patch(Vector3.Up * 0.03f, 2.4f, 2.4f, White);
        kit.Around(2, _ => kit.Row(4, 0.6f, _ => kit.Patch(Vector3.Up * 0.045f, 0.28f, 2.4f, Cyan)));
        kit.Block(new(0.5f, 0, 0.4f), new(0.7f, 0.42f, 0.5f), Paint.Bricks(Wood), 0.06f);
        kit.Around(3, i => kit.Ball(new(-0.3f, 0.15f, 0.5f), 0.26f, Assorted(i + 1), 5));
    }

    private static void RoundBed(MeshKit kit)
    {
        kit.Drum(default, 1.7f, 0.22f, Stone, 12);
        kit.Lathe(Foliage, 12, new(1.5f, 0.22f), new(1, 0.45f), new(0, 0.6f));
        kit.Around(12, _ => kit.Slab(new(0, 0.35f, 1.2f), new(0.09f, 0.22f, 0.09f), Violet, 3.6f));
        kit.Around(6, _ => kit.Slab(new(0, 0.5f, 0.6f), new(0.09f, 0.25f, 0.09f), Gold, 3.6f));
    }

    private static void Daisies(MeshKit kit) => kit.Around(7, i =>
    {
        Vector3 place = new(0, 0.05f, 0.4f + Scatter.Of(i, 3) * 1.5f);
        kit.Spot(place, 0.16f, i % 3 == 0 ? Pink : White, 6);
        kit.Spot(place + Vector3.Up * 0.01f, 0.06f, Gold, 4);
    });

    /// <summary>The top of a stairwell, with its blank front at z = 0 for a door.</summary>
    private static void Stairhead(MeshKit kit)
    {
        using var middle = kit.At(Vector3.Back * 2);
        kit.Slab(default, new(4, 3.4f, 4), Paint.Bricks(WallD));
        kit.Block(Vector3.Up * 3.4f, new(4.4f, 0.3f, 4.4f), Trim, 0.1f);
        kit.Around(2, _ =>
        {
            using (kit.At(Vector3.Right * 2, yaw: 90))
                House.Window(kit, Vector3.Up * 1.9f, Trim);
        });
    }

    private static void Skylight(MeshKit kit)
    {
        kit.Block(default, new(3.2f, 0.3f, 2), Stone);
        using var turned = kit.At(Vector3.Up * 0.3f, yaw: 90);
        kit.Prism([new(-0.85f, 0), new(0.85f, 0), new(0, 0.6f)], 2.9f, Paint.Pane(Cyan), 0);
        for (var z = -1.45f; z < 1.5f; z += 0.965f)
        {
            using (kit.At(Vector3.Forward * z))
                kit.Prism([new(-0.93f, 0), new(0.93f, 0), new(0, 0.67f)], 0.1f, White, 0);
        }
    }

    private static void Vents(MeshKit kit)
    {
        kit.Block(default, new(2.4f, 0.55f, 0.9f), Paint.Stripes(Metal.Lighter(0.3f)), 0.08f);
        kit.Row(3, 0.75f, i =>
        {
            kit.Drum(Vector3.Up * 0.5f, 0.16f, 0.35f + i % 2 * 0.25f, Silver, 6);
            kit.Drum(Vector3.Up * (0.85f + i % 2 * 0.25f), 0.33f, 0.22f, Trim, 8, 0.04f);
        });
    }

    private static void Dish(MeshKit kit)
    {
        kit.Slab(default, new(0.7f, 1.1f, 0.7f), Metal, 0.2f);
        using var aimed = kit.At(Vector3.Up * 1.1f, pitch: 50);
        kit.Lathe(White, 10, new(0, 0), new(0.6f, 0.1f), new(0.95f, 0.4f), new(0.95f, 0.4f), new(0.55f, 0.18f), new(0, 0.1f));
        kit.Drum(default, 0.06f, 0.9f, Orange, 4);
    }
}
