using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Town.Districts;

/// <summary>Aeroplanes, which head along +x, and what serves them.</summary>
internal static class Airfield
{
    public static Piece[] Pieces { get; } =
    [
        new("BluePlane", kit => Plane(kit, Blue), Solid.Hard(default, new(7, 2, 1.6f))),
        new("TealPlane", kit => Plane(kit, Trim), Solid.Hard(default, new(7, 2, 1.6f))),
        new("Hangar", Hangar, Solid.Hard(Vector3.Back * 6, new(16, 5, 12))),
        new("ControlTower", ControlTower, Solid.Hard(Vector3.Back * 2.5f, new(5, 9, 5))),
        new("Windsock", Windsock),
        new("RunwayLight", kit => kit.Drum(default, 0.18f, 0.3f, Paint.Glow(0x70C0FF), 6, 0.1f)) { Extras = Trimming.Beacon },
        new("Threshold", Threshold),
        new("BaggageTrain", BaggageTrain, Solid.Soft(6.6f, 1, 1.3f)),
    ];

    public static void Plane(MeshKit kit, Paint paint)
    {
        var lacquer = Paint.Gloss(paint);
        kit.Axles(2.2f, 0.36f, White, 1.4f);
        kit.Slab(new(1.4f, 0.3f, 0), new(0.2f, 0.7f, 1.4f), Steel);
        kit.Slab(new(-3, 0, 0), new(0.3f, 1.3f, 0.15f), Steel);
        kit.Prism([new(-3.6f, 1.6f), new(-2.2f, 1.7f), new(-3.2f, 3.1f), new(-3.8f, 3.1f)], 0.18f, lacquer, 0.06f);
        kit.Box(new(-3.1f, 1.7f, 0), new(1, 0.14f, 3.2f), lacquer, 0.06f);
        kit.Box(new(1, 1.15f, 0), new(1.8f, 0.22f, 9), Paint.Gloss(White), 0.1f);
        kit.Around(2, i => kit.Box(new(1 - i * 2, 1.15f, 3.9f), new(1.86f, 0.26f, 1.3f), lacquer, 0.1f));
        kit.Ball(new(0.7f, 2.2f, 0), new Vector3(2, 1.1f, 1.05f), Paint.Pane(House.WindowGlass), 8);
        using var lengthwise = kit.At(yaw: 90);
        kit.Hull(
            [new(-3.7f, 1.7f, 0, 0), new(-3.4f, 1.7f, 0.22f, 0.28f), new(0, 1.5f, 0.8f, 0.8f), new(2.3f, 1.5f, 0.8f, 0.8f),
                new(3, 1.5f, 0.6f, 0.6f), new(3.1f, 1.5f, 0, 0)],
            10, 0.9f, (ring, _) => ring == 3 ? Paint.Gloss(Gold) : lacquer);
        kit.Ball(new(0, 1.5f, 3.2f), 0.45f, White, 6);
        kit.Bar(new(-0.85f, 0.65f, 3.2f), new(0.85f, 2.35f, 3.2f), 0.17f, Steel);
    }

    private static void Hangar(MeshKit kit)
    {
        static Vector2[] Vault(float width, float height) =>
            [.. Enumerable.Sequence(0, 180, 18).Select(a =>
                new Vector2(Mathx.Cos(a) * width, MathF.Sqrt(MathF.Abs(Mathx.Sin(a))) * height))];

        using (kit.At(Vector3.Back * 6))
            kit.Prism(Vault(7.7f, 6.2f), 11.8f, Paint.Stripes(WallA), 0);
        for (var z = -0.2f; z > -12; z -= 3.85f)
        {
            using (kit.At(Vector3.Forward * z))
                kit.Prism(Vault(7.95f, 6.45f), 0.4f, White, 0);
        }

        kit.Row(4, 2.8f, i =>
        {
            kit.Slab(default, new(2.7f, 4, 0.2f), Paint.Stripes(i is 1 or 2 ? Orange : Gold));
            kit.Upright(new(0, 3, 0.12f), 2, 0.7f, Paint.Pane(House.WindowGlass));
        });
        kit.Letter("AERO", new(0, 5, 0.03f), 1.3f, Navy);
    }

    private static void ControlTower(MeshKit kit)
    {
        using var middle = kit.At(Vector3.Back * 2.5f);
        kit.Stack(4, 1.5f, level => kit.Row(3, 1.4f, i => kit.Slab(default, new(1.4f, 1.5f, 4.2f), (level + i) % 2 == 0 ? White : Orange)));
        kit.Drum(Vector3.Up * 6, 2.6f, 0.5f, White, 8, 3.3f);
        kit.Drum(Vector3.Up * 6.5f, 2.4f, 1.7f, Paint.Pane(House.WindowGlass), 8, 2.9f);
        kit.Drum(Vector3.Up * 8.2f, 3.3f, 0.6f, Navy, 8, 1.5f);
        kit.Ball(Vector3.Up * 9.3f, 1.4f, White, 8);
    }

    private static void Windsock(MeshKit kit)
    {
        kit.Drum(default, 0.08f, 3.6f, White, 6);
        using var blown = kit.At(Vector3.Up * 3.4f, roll: 100);
        kit.Stack(5, 0.42f, i => kit.Drum(default, 0.4f - i * 0.05f, 0.42f, i % 2 == 0 ? Orange : White, 8, 0.35f - i * 0.05f));
    }

    private static void Threshold(MeshKit kit)
    {
        using var across = kit.At(yaw: 90);
        kit.Row(8, 1.2f, _ => kit.Patch(Vector3.Up * 0.03f, 0.6f, 6, Cream));
    }

    private static void BaggageTrain(MeshKit kit) => kit.Row(3, 2.2f, car =>
    {
        kit.Axles(1.3f, 0.25f, White, -0.6f, 0.6f);
        kit.Block(Vector3.Up * 0.3f, new(1.9f, car == 2 ? 0.6f : 0.16f, 1.2f), Gold, 0.07f);
        if (car == 2)
            kit.Block(new(-0.5f, 0.9f, 0), new(0.25f, 0.5f, 0.9f), Steel, 0.08f);
        else
            kit.Row(3, 0.58f, i => kit.Block(Vector3.Up * 0.46f, new(0.5f, 0.5f + i % 2 * 0.25f, 0.95f), Assorted(car * 3 + i), 0.07f));
    });
}
