using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Towers;

/// <summary>What crowns a tower. It is seen from below, so it lives by its outline against the sky.</summary>
internal static class Rooftops
{
    public static Piece[] Pieces { get; } =
    [
        new("RoofDeck", RoofDeck, Solid.Floor(Vector3.Zero, new(10.4f, Storey.Deck, 10.4f))),
        new("WaterTower", WaterTower, Solid.Hard(Vector3.Zero, new(1.8f, 3, 1.8f))),
        new("Aerial", Aerial),
        new("RoofHut", RoofHut, Solid.Hard(Vector3.Zero, new(2.6f, 2.3f, 2.6f))),
        new("ClockTower", ClockTower, Solid.Hard(Vector3.Zero, new(4.4f, 3.6f, 4.4f))),
        new("IceCreamSign", IceCreamSign),
        new("Observatory", Observatory, Solid.Hard(Vector3.Zero, new(5, 3.4f, 5))),
        new("Flagpole", Flagpole),
    ];

    private static void RoofDeck(MeshKit kit)
    {
        kit.CastsShadow = false;
        kit.Slab(Vector3.Zero, new(10, Storey.Deck, 10), Paint.Tiles(Roofing));
        kit.CastsShadow = true;
        kit.Around(4, _ =>
        {
            kit.Block(new(0.3f, -0.1f, 5.05f), new(10.1f, 0.4f, 0.6f), Stone, 0.1f);
            kit.Slab(new(0, 0.28f, 4.95f), new(9.4f, 0.3f, 0.26f), Paint.Bricks(Masonry));
            kit.Block(new(0, 0.56f, 4.95f), new(9.4f, 0.1f, 0.38f), Roofing.Lighter(0.5f));
            kit.Block(new(4.8f, 0.2f, 4.8f), new(0.8f, 0.65f, 0.8f), Stone, 0.08f);
        });
    }

    private static void WaterTower(MeshKit kit)
    {
        kit.Around(4, _ =>
        {
            kit.Bar(new(0.8f, 0, 0.8f), new(0.6f, 1.4f, 0.6f), 0.12f, Steel);
            kit.Bar(new(0.78f, 0.1f, 0.78f), new(-0.6f, 1.3f, 0.6f), 0.05f, Steel);
        });
        kit.Drum(new(0, 1.4f, 0), 1.05f, 1.6f, Paint.Stripes(Wood.Darker(0.1f)), 14);
        kit.Stack(2, 0.9f, _ => kit.Drum(new(0, 1.7f, 0), 1.08f, 0.1f, Steel, 14));
        kit.Drum(new(0, 3, 0), 1.25f, 0.75f, Trim, 14, 0.05f);
    }

    private static void Aerial(MeshKit kit)
    {
        kit.Drum(Vector3.Zero, 0.07f, 3.6f, Stone, 6, 0.03f);
        kit.Ball(new(0, 3.6f, 0), 0.2f, Paint.Glow(Orange), 6);
        kit.Stack(3, 0.25f, i => kit.Slab(new(0, 2.7f, 0), new(1 - i * 0.25f, 0.04f, 0.04f), Stone));
        using (kit.At(new(0, 1.7f, 0.08f), pitch: 60))
            kit.Lathe(Stone, 12, new(0, 0), new(0.35f, 0.08f), new(0.62f, 0.28f), new(0.57f, 0.28f), new(0.33f, 0.13f), new(0, 0.06f));
    }

    private static void RoofHut(MeshKit kit)
    {
        kit.Block(Vector3.Zero, new(2.6f, 2.2f, 2.6f), Paint.Bricks(Masonry));
        kit.Block(new(0, 2.2f, 0), new(3, 0.25f, 3), Stone, 0.08f);
        kit.Block(new(0, 0, 1.3f), new(1, 1.9f, 0.1f), Trim);
        kit.Drum(new(0.6f, 2.4f, 0), 0.2f, 0.6f, Metal);
        kit.Drum(new(0.6f, 3, 0), 0.38f, 0.25f, Metal, 10, 0.05f);
    }

    private static void ClockTower(MeshKit kit)
    {
        kit.Block(Vector3.Zero, new(4.4f, 3.6f, 4.4f), Paint.Bricks(Masonry));
        kit.Block(new(0, 3.6f, 0), new(5, 0.3f, 5), Stone, 0.08f);
        kit.Block(new(0, 3.9f, 0), new(4.7f, 2.2f, 4.7f), Paint.Planks(Trim), 0.04f, 0.08f);
        kit.Ball(new(0, 6.25f, 0), 0.5f, Paint.Gloss(Gold));
        kit.Around(4, _ =>
        {
            kit.Block(new(2.1f, 0, 2.1f), new(0.5f, 3.6f, 0.5f), Stone);
            kit.Disc(new(0, 2.35f, 2.2f), 1.1f, 0.08f, Paint.Gloss(Gold), 18);
            kit.Disc(new(0, 2.35f, 2.2f), 0.95f, 0.11f, Paint.Glow(Cream), 18);
            kit.Bar(new(0, 2.35f, 2.34f), new(-0.55f, 2.85f, 2.34f), 0.08f, Ink);
            kit.Bar(new(0, 2.35f, 2.34f), new(0.42f, 2.6f, 2.34f), 0.1f, Ink);
        });
    }

    private static void IceCreamSign(MeshKit kit)
    {
        kit.Row(3, 2, _ => kit.Slab(Vector3.Zero, new(0.16f, 1.2f, 0.16f), Steel));
        kit.Block(new(0, 1.1f, 0), new(5.4f, 2.3f, 0.24f), White, 0.08f);
        kit.Around(2, _ =>
        {
            kit.Sheet(new(0, 2.25f, 0.125f), 5.1f, 2, Paint.Stripes(Cyan));
            using (kit.At(new(1.5f, 2.2f, 0.15f), roll: 15))
            {
                kit.Prism([new(-0.42f, 0), new(0, -0.9f), new(0.42f, 0)], 0.06f, Orange, 0);
                kit.Row(2, 0.42f, i => kit.Disc(new(0, 0.16f, 0.02f * i), 0.33f, 0.06f, i == 0 ? Pink : Cream));
                kit.Disc(new(0, 0.55f, -0.01f), 0.33f, 0.06f, Walnut);
            }
            kit.Stack(3, 0.5f, i => kit.Block(new(-0.9f, 1.55f, 0.14f), new(1.6f + i * 0.45f, 0.3f, 0.08f), i == 2 ? Navy : White));
        });
    }

    private static void Observatory(MeshKit kit)
    {
        kit.Drum(Vector3.Zero, 3.1f, 1.7f, Paint.Bricks(Masonry), 20);
        kit.Drum(new(0, 1.7f, 0), 3.3f, 0.3f, Trim, 20);
        kit.Ball(new(0, 2, 0), new Vector3(6, 5.2f, 6), Paint.Gloss(Roofing.Lighter(0.5f)), 20);
        using var tube = kit.At(new(0, 2.2f, 0), pitch: 52);
        kit.Drum(new(0, 2.2f, 0), 0.8f, 0.75f, Navy, 12);
        kit.Drum(Vector3.Zero, 0.4f, 4.4f, Paint.Gloss(Gold), 12, 0.55f);
        kit.Drum(new(0, 4.2f, 0), 0.64f, 0.35f, Navy, 12);
    }

    private static void Flagpole(MeshKit kit)
    {
        kit.Drum(Vector3.Zero, 0.05f, 2.4f, White, 6);
        kit.Ball(new(0, 2.45f, 0), 0.16f, Paint.Gloss(Gold), 6);
        kit.Prism([new(0, 1.7f), new(1.1f, 2), new(0, 2.35f)], 0.03f, Accent, 0);
    }
}
