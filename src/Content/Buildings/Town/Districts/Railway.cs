using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Town.Districts;

/// <summary>Track and trains, along x.</summary>
internal static class Railway
{
    private const float Gauge = 1.7f;

    private static readonly Solid Car = Solid.Hard(default, new(8, 3, 2.5f));

    public static Piece[] Pieces { get; } =
    [
        new("Track", Track),
        new("Locomotive", Locomotive, Car),
        new("Carriage", kit => Carriage(kit, Trim), Car),
        new("Boxcar", kit => Boxcar(kit, 0xE88C40), Car),
        new("BlueBoxcar", kit => Boxcar(kit, Blue), Car),
        new("CoalWagon", CoalWagon, Solid.Hard(default, new(8, 2, 2.5f))),
        new("MilkWagon", MilkWagon, Car),
        new("Signal", Signal),
        new("BufferStop", BufferStop, Solid.Soft(1.2f, 1.2f, 2.4f)),
        new("PlatformRoof", PlatformRoof),
        new("Luggage", Luggage, Solid.Soft(1.8f, 0.8f, 0.9f)),
    ];

    /// <summary>It lies so flat that it can be run on.</summary>
    public static void Track(MeshKit kit)
    {
        kit.CastsShadow = false;
        kit.Patch(Vector3.Up * 0.025f, Edgings.Length, 3, 0x9488A8);
        kit.Row(5, 0.8f, i => kit.Patch(Vector3.Up * 0.04f, 0.36f, 2.5f, Wood.Darker(0.2f + i % 2 * 0.08f)));
        kit.Around(2, _ => kit.Slab(Vector3.Forward * Gauge / 2, new(Edgings.Length, 0.12f, 0.12f), Silver));
        kit.CastsShadow = true;
    }

    public static void Carriage(MeshKit kit, Paint paint)
    {
        Chassis(kit);
        kit.Block(Vector3.Up * 0.9f, new(7.3f, 0.9f, 2.4f), paint, 0.1f);
        kit.Block(Vector3.Up * 1.75f, new(7.25f, 1.15f, 2.35f), Cream, 0.1f);
        kit.Block(Vector3.Up * 2.8f, new(7.6f, 0.45f, 2.6f), paint.Darker(0.2f), 0.2f, 0.9f);
        kit.Row(5, 1.35f, _ => kit.Slab(Vector3.Up * 1.9f, new(0.95f, 0.72f, 2.4f), Paint.Pane(House.WindowGlass)));
        kit.Slab(Vector3.Up * 1.9f, new(7.3f, 0.72f, 1.7f), Paint.Pane(House.WindowGlass));
    }

    public static void Chassis(MeshKit kit)
    {
        kit.Slab(Vector3.Up * 0.65f, new(7.4f, 0.3f, 2.3f), Steel);
        kit.Slab(Vector3.Up * 0.7f, new(8, 0.16f, 0.3f), Steel);
        kit.Axles(Gauge + 0.4f, 0.45f, Gold, -2.8f, -1.8f, 1.8f, 2.8f);
    }

    private static void Locomotive(MeshKit kit)
    {
        var lacquer = Paint.Gloss(0x30A878);
        kit.Slab(Vector3.Up * 0.9f, new(7.4f, 0.25f, 2.4f), Steel);
        kit.Axles(2.5f, 0.75f, Gold, -2.4f, -0.7f, 1);
        kit.Axles(2.1f, 0.4f, Gold, 2.7f);
        kit.Rod(new(-1.4f, 2.1f, 0), new(3.2f, 2.1f, 0), 1, lacquer, 12);
        kit.Row(3, 1.3f, _ => kit.Rod(new(0.9f, 2.1f, 0), new(1.05f, 2.1f, 0), 1.04f, Paint.Gloss(Gold), 12));
        kit.Rod(new(3.1f, 2.1f, 0), new(3.45f, 2.1f, 0), 0.85f, Steel, 12);
        kit.Ball(new(3.45f, 2.1f, 0), 0.6f, Paint.Glow(Lamplight), 8);
        kit.Drum(new(2.4f, 2.9f, 0), 0.3f, 1.2f, Steel, 8, 0.55f);
        kit.Ball(new(0.4f, 3.1f, 0), 0.9f, Paint.Gloss(Gold), 8);
        kit.Block(new(-2.4f, 1.1f, 0), new(2.4f, 2.5f, 2.4f), lacquer, 0.12f);
        kit.Slab(new(-2.4f, 2.4f, 0), new(1.4f, 0.85f, 2.45f), Paint.Pane(House.WindowGlass));
        kit.Block(new(-2.4f, 3.55f, 0), new(2.9f, 0.3f, 2.8f), Navy, 0.14f);
        kit.Prism([new(3.3f, 0.2f), new(4.1f, 0.2f), new(3.3f, 1.1f)], 2.2f, Paint.Stripes(Gold));
    }

    private static void Boxcar(MeshKit kit, Paint paint)
    {
        Chassis(kit);
        kit.Slab(Vector3.Up * 0.95f, new(7.2f, 2, 2.35f), Paint.Planks(paint));
        kit.Block(Vector3.Up * 2.9f, new(7.5f, 0.35f, 2.6f), Silver, 0.16f);
        kit.Slab(Vector3.Up, new(2, 1.85f, 2.46f), Paint.Stripes(paint.Lighter(0.35f)));
        kit.Around(2, _ => kit.Mirrored(() => kit.Bar(new(1.2f, 1.05f, 1.18f), new(3.4f, 2.8f, 1.18f), 0.14f, Cream)));
    }

    private static void CoalWagon(MeshKit kit)
    {
        Chassis(kit);
        kit.Block(Vector3.Up * 0.95f, new(6.6f, 1.1f, 2.2f), Paint.Stripes(Violet), 0.06f, 1.1f);
        kit.Row(4, 1.6f, i => kit.Ball(Vector3.Up * 2, new Vector3(2.1f, 0.9f + i % 2 * 0.3f, 2), Steel, 6));
    }

    private static void MilkWagon(MeshKit kit)
    {
        Chassis(kit);
        kit.Capsule(new(-2.4f, 2, 0), new(2.4f, 2, 0), 1.15f, Paint.Gloss(White), 12);
        kit.Row(2, 4, _ => kit.Rod(new(-0.2f, 2, 0), new(0.2f, 2, 0), 1.19f, Blue, 12));
        kit.Drum(Vector3.Up * 3, 0.45f, 0.4f, Blue, 8);
        kit.Around(2, _ => kit.Letter("MILK", new(0, 2.1f, 1.17f), 0.75f, Blue));
    }

    private static void Signal(MeshKit kit)
    {
        kit.Block(default, new(0.6f, 0.5f, 0.6f), Stone);
        kit.Stack(5, 0.7f, i => kit.Slab(Vector3.Up * 0.5f, new(0.18f, 0.7f, 0.18f), i % 2 == 0 ? White : Navy));
        using var head = kit.At(Vector3.Up * 3.6f, yaw: 90);
        kit.Block(default, new(0.55f, 1, 0.3f), Navy, 0.12f);
        kit.Stack(2, 0.42f, i => kit.Disc(new(0, 0.29f, -0.18f), 0.16f, 0.36f, Paint.Glow(i == 0 ? 0x40F090 : Gold), 8));
    }

    private static void BufferStop(MeshKit kit)
    {
        kit.Prism([new(-0.7f, 0), new(0.4f, 0), new(0.4f, 1.1f)], Gauge, Steel);
        kit.Block(new(0.5f, 0.7f, 0), new(0.3f, 0.5f, 2.4f), Paint.Stripes(Gold));
    }

    private static void PlatformRoof(MeshKit kit)
    {
        kit.Row(2, 4, _ => kit.Drum(default, 0.12f, 3.2f, Navy, 6));
        using var top = kit.At(Vector3.Up * 3.1f, yaw: 90);
        kit.Prism([new(-1.3f, 0), new(1.3f, 0), new(1.3f, 0.2f), new(0, 0.7f), new(-1.3f, 0.2f)], 8, Paint.Stripes(Trim));
        kit.Around(2, _ => kit.ClockFace(new(0, -0.45f, 0), 0.4f));
    }

    private static void Luggage(MeshKit kit) => kit.Stack(2, 0.42f, layer => kit.Row(2 - layer, 0.92f, i =>
    {
        kit.Block(default, new(0.86f, 0.42f, 0.7f + i * 0.15f), Assorted(layer * 2 + i * 5), 0.07f);
        kit.Slab(default, new(0.1f, 0.44f, 0.73f + i * 0.15f), Walnut);
    }));
}
