using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Towers;

/// <summary>What hangs on the edge of a deck, and the foot of a tower.</summary>
internal static class Facades
{
    /// <summary>How far the streets lie below a tower's lowest floor, so that the helicopter has room to circle it.</summary>
    public const float PlinthHeight = 3;

    public static Piece[] Pieces { get; } =
    [
        new("Balcony", Balcony, Solid.Floor(new(0, -0.2f, 0.7f), new(3.4f, 0.2f, 1.5f))),
        new("Railing", kit => Rail(kit, 2.4f)),
        new("Balustrade", Balustrade),
        new("FlowerBox", FlowerBox),
        new("Awning", Awning),
        new("Bunting", Bunting),
        new("StringLights", StringLights),
        new("Plinth", Plinth, Solid.Floor(Vector3.Zero, new(14, 0.1f, 14))),
    ];

    private static void Balcony(MeshKit kit)
    {
        kit.Block(new(0, -0.32f, 0.7f), new(3.4f, 0.315f, 1.5f), Stone, 0.08f);
        kit.Slab(new(0, -0.02f, 0.68f), new(3.1f, 0.03f, 1.2f), Paint.Tiles(Trim.Lighter(0.55f)));
        using (kit.At(new(0, 0, 1.35f)))
            Rail(kit, 3.2f);
        kit.Mirrored(() =>
        {
            kit.Bar(new(1.6f, 0.58f, 0), new(1.6f, 0.58f, 1.35f), 0.07f, Paint.Gloss(White));
            kit.Slab(new(1.6f, 0, 0), new(0.06f, 0.58f, 0.06f), White);
            kit.Block(new(1.2f, -0.68f, 0.2f), new(0.18f, 0.38f, 0.4f), Plaster, 0.04f, 1.8f);
        });
    }

    private static void Rail(MeshKit kit, float length)
    {
        kit.Box(new(0, 0.58f, 0), new(length + 0.08f, 0.07f, 0.07f), Paint.Gloss(White), 0.02f);
        kit.Row(3, length / 2, _ => kit.Slab(Vector3.Zero, new(0.06f, 0.58f, 0.06f), White));
        kit.Sheet(new(0, 0.3f, 0), length - 0.1f, 0.4f, Paint.Glass(Cyan));
    }

    private static void Balustrade(MeshKit kit)
    {
        kit.Block(new(0, 0.48f, 0), new(2.2f, 0.12f, 0.24f), Stone);
        kit.Row(5, 0.46f, _ => kit.Lathe(Stone, 5, new(0.07f, 0), new(0.12f, 0.16f), new(0.05f, 0.48f)));
    }

    private static void FlowerBox(MeshKit kit)
    {
        kit.Block(new(0, -0.4f, 0.22f), new(2.2f, 0.34f, 0.46f), Trim, 0.05f);
        kit.Row(5, 0.42f, i =>
        {
            kit.Ball(new(0, -0.02f, 0.22f), new Vector3(0.56f, 0.32f + i % 2 * 0.1f, 0.46f), Foliage.Lighter(i % 2 * 0.2f), 6);
            kit.Box(new(0.08f, 0.1f, 0.38f), new(0.1f), i % 2 == 0 ? White : Gold, 0);
        });
    }

    /// <summary>Hangs from its origin, and is short enough to leave heads in view from above.</summary>
    private static void Awning(MeshKit kit) => kit.Row(7, 0.45f, i =>
    {
        var cloth = i % 2 == 0 ? Accent : White;
        using (kit.At(new(0, -0.14f, 0.36f), pitch: 22))
            kit.Box(Vector3.Zero, new(0.45f, 0.05f, 0.8f), cloth, 0);
        kit.Slab(new(0, -0.46f, 0.72f), new(0.3f, 0.2f, 0.03f), cloth, 1.5f);
    });

    private static void Bunting(MeshKit kit) => kit.Row(14, 0.58f, i =>
    {
        using (kit.At(new(0, -Sag(i, 14), 0)))
            kit.Prism([new(-0.26f, 0), new(0, -0.34f), new(0.26f, 0)], 0.02f, Assorted(i), 0);
    });

    private static void StringLights(MeshKit kit) => kit.Row(14, 0.58f, i =>
    {
        kit.Bar(new(-0.29f, -Sag(i - 0.5f, 14), 0), new(0.29f, -Sag(i + 0.5f, 14), 0), 0.025f, Steel);
        kit.Ball(new(0, -Sag(i, 14) - 0.08f, 0), 0.15f, Paint.Glow(Assorted(i).Lighter(0.4f)), 5);
    });

    /// <summary>A line hangs in two bows.</summary>
    private static float Sag(float index, int count) => MathF.Abs(MathF.Sin((index + 0.5f) / count * MathF.Tau)) * 0.2f;

    /// <summary>Only the core and its terrace: each world builds its own footing around them.</summary>
    private static void Plinth(MeshKit kit)
    {
        kit.Slab(new(0, -PlinthHeight - 1, 0), new(13.6f, PlinthHeight + 0.9f, 13.6f), Paint.Bricks(Masonry));
        kit.Block(new(0, -0.25f, 0), new(14.2f, 0.33f, 14.2f), Stone, 0.08f);
        kit.Slab(Vector3.Zero, new(13.4f, 0.1f, 13.4f), Paint.Tiles(Paving));
    }
}
