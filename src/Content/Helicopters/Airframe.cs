using static Vantors.Content.Helicopters.Livery;

namespace Vantors.Content.Helicopters;

/// <summary>What all helicopters share. The nose points along +z, the cabin floor lies at y = 0, and the door stands open on +x.</summary>
internal static class Airframe
{
    /// <summary>The ring of panels that the door takes up.</summary>
    public const int DoorRing = 16;

    public static readonly Paint Steel = Paint.Gloss(0x39415C);
    public static readonly Paint Chrome = Paint.Gloss(0xC4CEE4);

    private const int TearRing = 9;
    private const int HullSides = 32;
    private const float Roundness = 0.7f;
    private const int Lining = 0xC2CCEC;

    private static readonly Paint Soot = 0x3A3448;
    private static readonly Livery Bare = new("Wreck", 0, 0, 0, 0) { Pattern = _ => null, Extras = _ => { }, WindowColor = 0x2A2C54 };

    private static readonly HullSection[] Sections =
    [
        new(-4.72f, 1.3f, 0.01f, 0.01f), new(-4.62f, 1.3f, 0.13f, 0.15f), new(-4.25f, 1.28f, 0.15f, 0.17f),
        new(-3.9f, 1.26f, 0.17f, 0.2f), new(-3.55f, 1.23f, 0.2f, 0.23f), new(-3.2f, 1.2f, 0.23f, 0.27f),
        new(-2.9f, 1.17f, 0.27f, 0.31f), new(-2.6f, 1.13f, 0.34f, 0.39f), new(-2.35f, 1.06f, 0.44f, 0.5f),
        new(-2.1f, 0.98f, 0.56f, 0.63f), new(-1.88f, 0.9f, 0.68f, 0.76f), new(-1.66f, 0.84f, 0.77f, 0.86f),
        new(-1.45f, 0.8f, 0.83f, 0.92f), new(-1.24f, 0.77f, 0.87f, 0.96f), new(-1.04f, 0.76f, 0.89f, 0.99f),
        new(-0.85f, 0.75f, 0.9f, 1), new(-0.74f, 0.75f, 0.91f, 1.01f), new(0.62f, 0.75f, 0.91f, 1.01f),
        new(0.73f, 0.75f, 0.9f, 1), new(0.92f, 0.74f, 0.89f, 0.99f), new(1.16f, 0.72f, 0.87f, 0.96f),
        new(1.4f, 0.68f, 0.83f, 0.91f), new(1.48f, 0.66f, 0.81f, 0.89f), new(1.72f, 0.61f, 0.76f, 0.82f),
        new(1.95f, 0.54f, 0.68f, 0.73f), new(2.14f, 0.47f, 0.59f, 0.62f), new(2.3f, 0.4f, 0.48f, 0.5f),
        new(2.52f, 0.3f, 0.26f, 0.27f), new(2.6f, 0.26f, 0.01f, 0.01f),
    ];

    public static void Build(MeshKit kit, Livery livery)
    {
        kit.Hull(Sections, HullSides, Roundness, (ring, side) => IsDoor(ring, side) ? null : PaintOf(new(ring, BandOf(side)), livery));
        Engine(kit);
        Tail(kit);
        if (livery.HasSkids)
            kit.Mirrored(() => Skid(kit));
        livery.Extras(kit);

        kit.CastsShadow = false;
        Cabin(kit);
    }

    /// <summary>What is left in front of the tear when a helicopter crashes.</summary>
    public static void TornCabin(MeshKit kit)
    {
        TornHull(kit, TearRing..);
        Engine(kit);
    }

    public static void TornTail(MeshKit kit)
    {
        TornHull(kit, ..(TearRing + 1));
        Tail(kit);
    }

    /// <summary>The frame of something painted on the right flank behind the door; its xy plane lies on the hull.</summary>
    public static MeshKit.Scope OnFlank(MeshKit kit) => kit.At(new(0.865f, 0.85f, -1.27f), yaw: 100);

    private static int BandOf(int side) => side < 24 && side >= 8 ? 15 - side : side < 8 ? side : side - HullSides;

    private static bool IsDoor(int ring, int side) => ring == DoorRing && side is <= 4 or >= HullSides - 3;

    private static Paint PaintOf(Panel panel, Livery livery) => panel switch
    {
        (DoorRing or 19 or 20, >= 0 and <= 3) or ( >= 22 and <= 25, >= 0) => Paint.Pane(livery.WindowColor),
        ( >= DoorRing - 1 and <= DoorRing + 1, >= -4 and <= 5) => Trim,
        _ => livery.Pattern(panel) ?? (panel is ( > 6, < -2) ? Belly : Body),
    };

    private static void TornHull(MeshKit kit, Range sections)
    {
        kit.Hull(Sections[sections], HullSides, Roundness, (ring, side) => PaintOfWreck(ring + sections.Start.Value, side));
        kit.Hull(Sections[sections], HullSides, Roundness, (_, _) => Soot, inside: true);
    }

    private static Paint? PaintOfWreck(int ring, int side) =>
        IsDoor(ring, side) ? null : Math.Abs(ring - TearRing) <= 1 + side * 7 % 3 ? Soot : PaintOf(new(ring, BandOf(side)), Bare);

    private static void Cabin(MeshKit kit)
    {
        kit.Hull(Sections[(DoorRing - 1)..(DoorRing + 3)], HullSides, Roundness, inside: true, paintAt: (ring, side) =>
            IsDoor(ring + DoorRing - 1, side) ? null : side is >= 12 and < 16 ? Paint.Glow(0x7CC0E8) : Lining);
        kit.Box(new(0.06f, -0.03f, -0.05f), new(1.84f, 0.12f, 1.46f), 0x8E9AC4);
        kit.Box(new(0.94f, -0.03f, -0.05f), new(0.2f, 0.13f, 1.5f), Chrome);
        for (var i = -3; i <= 3; i++)
            kit.Box(new(0.95f, 0, i * 0.2f - 0.05f), new(0.19f, 0.08f, 0.1f), i % 2 == 0 ? Accent : Steel, bevel: 0);
        kit.Pipe([new(0.9f, 0.45f, 0.68f), new(1, 0.52f, 0.68f), new(0.99f, 1.05f, 0.68f), new(0.87f, 1.12f, 0.68f)], 0.022f, Chrome);
        kit.Ball(new(0, 0.75f, -0.8f), new(1.76f, 1.96f, 0.1f), Lining, 16, Roundness);
        kit.Ball(new(0, 0.75f, 0.7f), new(1.76f, 1.96f, 0.1f), Lining, 16, Roundness);
        kit.Ball(new(0.2f, 1.6f, 0.62f), new(0.34f, 0.1f, 0.14f), Paint.Glow(0xFFF0B8), 8);
        kit.Mirrored(() => Seat(kit));
    }

    private static void Seat(MeshKit kit)
    {
        var cloth = Trim with { Finish = Finish.Matte };
        kit.Box(new(0.33f, 0.74f, 0.6f), new(0.52f, 0.7f, 0.15f), cloth, 0.07f);
        kit.Box(new(0.33f, 1.22f, 0.6f), new(0.32f, 0.22f, 0.15f), cloth.Lighter(0.25f), 0.07f);
        kit.Box(new(0.33f, 0.34f, 0.45f), new(0.52f, 0.15f, 0.42f), cloth, 0.07f);
        kit.Box(new(0.33f, 0.15f, 0.5f), new(0.36f, 0.26f, 0.26f), Steel, bevel: 0);
        foreach (var side in MeshKit.Sides)
            kit.Box(new(0.33f + side * 0.12f, 0.76f, 0.585f), new(0.055f, 0.68f, 0.14f), Accent, bevel: 0);
    }

    private static void Engine(MeshKit kit)
    {
        kit.Ball(new(0, 1.86f, -0.5f), new(1.05f, 0.56f, 2.3f), Belly, 16, Roundness);
        kit.Rod(new(0, 2, -0.1f), new(0, 2.2f, -0.1f), 0.22f, Steel, 10, 0.14f);
        kit.Ball(new(0, 0.06f, 2.36f), new(0.3f, 0.24f, 0.24f), Paint.Glow(0xFFF4E0), 8);
        kit.Mirrored(() =>
        {
            kit.Capsule(new(0.46f, 1.86f, -0.9f), new(0.46f, 1.86f, 0.05f), 0.17f, Trim);
            kit.Rod(new(0.46f, 1.86f, 0.1f), new(0.46f, 1.86f, 0.24f), 0.13f, Steel);
            kit.Rod(new(0.44f, 1.84f, -1), new(0.54f, 1.9f, -1.7f), 0.12f, Steel, endRadius: 0.15f);
            for (var i = 0; i < 4; i++)
                kit.Box(new(0.6f, 1.87f, -0.7f + i * 0.16f), new(0.07f, 0.14f, 0.06f), Steel, bevel: 0);
        });
    }

    private static void Tail(MeshKit kit)
    {
        using (kit.At(new(0, 1.3f, -4.4f), yaw: 90))
        {
            kit.Prism(
                [new(-0.4f, 0), new(0.2f, -0.55f), new(0.42f, -0.55f), new(0.25f, 0), new(0.7f, 1.05f), new(0.3f, 1.05f)], 0.12f, Trim);
        }

        kit.Box(new(0, 1.26f, -3.75f), new(1.5f, 0.07f, 0.42f), Belly, 0.03f);
        kit.Mirrored(() => kit.Box(new(0.75f, 1.3f, -3.78f), new(0.06f, 0.36f, 0.46f), Accent, 0.025f, taper: 0.7f));
        kit.Ball(new(0, 2.4f, -4.92f), 0.14f, Paint.Glow(0xFFAE1A), 6);
    }

    public static void Skid(MeshKit kit)
    {
        kit.Pipe([new(1.1f, -0.55f, -1.3f), new(1.1f, -0.55f, 1.4f), new(1.1f, -0.5f, 1.65f), new(1.1f, -0.34f, 1.86f)], 0.06f, Chrome, 8);
        kit.Ball(new(1.1f, -0.34f, 1.86f), 0.16f, Trim, 8);
        kit.Ball(new(1.1f, -0.55f, -1.3f), 0.16f, Trim, 8);
        foreach (var z in (float[])[-0.9f, 1])
            kit.Pipe([new(0.5f, -0.08f, z), new(0.9f, -0.2f, z), new(1.1f, -0.55f, z)], 0.05f, Steel);
    }
}
