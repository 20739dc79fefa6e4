using Vantors.Content.Worlds.Backdrops;
using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Streets;

/// <summary>What stands on a pavement. None of it stops a shot.</summary>
internal static class StreetFurniture
{
    private const float LampHeight = 4.1f;

    public static Piece[] Pieces { get; } =
    [
        new("StreetLamp", StreetLamp) { Extras = AddLamplight },
        new("TrafficLight", TrafficLight),
        new("Crossing", kit => kit.Row(4, 0.8f, _ => kit.Patch(default, 0.45f, 4.2f, Cream))),
        new("StreetTree", StreetTree),
        new("Lanterns", Lanterns),
        new("FruitCart", kit => Stall(kit, Trim, 1), Solid.Soft(2.4f, 0.9f, 1)),
        new("FlowerCart", kit => Stall(kit, Pink, 2), Solid.Soft(2.4f, 0.9f, 1)),
        new("OpenCart", kit => Cart(kit, Pink, 2), Solid.Soft(2.4f, 0.9f, 1)),
        new("BusShelter", BusShelter),
        new("Crane", Crane),
        new("PosterColumn", PosterColumn),
    ];

    public static void AddLamplight(SceneObject lamp)
    {
        Neon.AddHalo(lamp, Vector3.Up * LampHeight, new(3), Lamplight);
        Neon.AddPool(lamp, new(0, 0.05f, -1), new(9), 0xFFB060);
    }

    public static void StreetLamp(MeshKit kit)
    {
        kit.Lathe(Navy, 8, new(0.24f, 0), new(0.2f, 0.5f), new(0.08f, 0.7f), new(0.06f, LampHeight - 0.35f), new(0.2f, LampHeight - 0.25f));
        kit.Drum(Vector3.Up * (LampHeight - 0.25f), 0.18f, 0.5f, Paint.Glow(Lamplight), 6, 0.28f);
        kit.Drum(Vector3.Up * (LampHeight + 0.25f), 0.38f, 0.28f, Navy, 6, 0.03f);
    }

    private static void TrafficLight(MeshKit kit)
    {
        kit.Drum(default, 0.07f, 2.3f, Navy, 6);
        kit.Block(Vector3.Up * 2.2f, new(0.44f, 1.1f, 0.34f), Gold, 0.08f);
        kit.Stack(3, 0.32f, i => kit.Disc(new(0, 2.43f, 0.16f), 0.13f, 0.04f, i == 0 ? Paint.Glow(0x40F090) : Steel, 8));
    }

    private static void StreetTree(MeshKit kit)
    {
        kit.Block(default, new(1, 0.4f, 1), Stone, 0.08f);
        using (kit.At(scale: 0.66f))
            kit.Add(Trees.Blossom);
    }

    private static void Lanterns(MeshKit kit) => kit.Row(9, 1.4f, i =>
    {
        static float Sag(float index) => MathF.Sin((index + 0.5f) / 9 * MathF.PI) * -0.5f;
        kit.CastsShadow = false;
        kit.Bar(new(-0.7f, Sag(i - 0.5f), 0), new(0.7f, Sag(i + 0.5f), 0), 0.03f, Ink);
        kit.Ball(new(0, Sag(i) - 0.26f, 0), new(0.46f, 0.42f, 0.46f), Paint.Glow(i % 2 == 0 ? 0xFFB040 : 0xFF88C8), 8);
        kit.Slab(new(0, Sag(i) - 0.62f, 0), new(0.08f, 0.62f, 0.08f), Gold);
    });

    private static void Cart(MeshKit kit, Paint cloth, int seed)
    {
        kit.Block(Vector3.Up * 0.25f, new(2.4f, 0.65f, 1), Paint.Planks(Wood));
        kit.Row(2, 1.5f, _ => kit.Disc(new(0, 0.35f, 0.5f), 0.35f, 0.08f, cloth));
        kit.Row(4, 0.56f, i => kit.Ball(new(0, 0.95f, 0.1f), new(0.52f, 0.42f, 0.7f), Assorted(seed + i * 2), 6));
    }

    private static void Stall(MeshKit kit, Paint cloth, int seed)
    {
        Cart(kit, cloth, seed);
        kit.Legs(default, new(2.3f, 2.6f, 0.9f), 0.08f, Walnut);
        kit.Ball(Vector3.Up * 2.2f, 0.24f, Paint.Glow(Lamplight), 6);
        using var ridge = kit.At(Vector3.Up * 2.85f);
        kit.Around(2, _ => Frontages.Awning(kit, 5, cloth));
    }

    private static void BusShelter(MeshKit kit)
    {
        kit.Legs(default, new(3.6f, 2.6f, 1), 0.1f, Trim);
        kit.Block(Vector3.Up * 2.6f, new(4.1f, 0.2f, 1.6f), Paint.Gloss(Trim), 0.09f);
        kit.Sheet(new(0.6f, 1.4f, -0.5f), 2.3f, 2, Paint.Glass(Cyan));
        kit.Sheet(new(-1.2f, 1.4f, -0.5f), 1.1f, 1.9f, Paint.Glow(0x78C0E0));
        kit.Disc(new(-1.2f, 1.6f, -0.48f), 0.34f, 0.02f, Paint.Glow(Gold));
        kit.Block(new(0.5f, 0.42f, -0.25f), new(2.2f, 0.1f, 0.4f), Wood);
    }

    /// <summary>Its jib reaches along +x, with the hook 4 out and 4.6 high.</summary>
    private static void Crane(MeshKit kit)
    {
        const float Height = 7.2f;
        kit.Block(default, new(1.5f, 0.5f, 1.5f), Silver);
        kit.Legs(default, new(0.7f, Height, 0.7f), 0.11f, Gold);
        kit.Stack(8, 0.85f, i => kit.Bar(new(i % 2 * 0.7f - 0.35f, 0.4f, 0.35f), new(0.35f - i % 2 * 0.7f, 1.25f, 0.35f), 0.08f, Gold));
        kit.Block(Vector3.Up * (Height - 0.9f), new(1.2f, 1.1f, 1.2f), Gold, 0.1f);
        kit.Sheet(new(0, Height - 0.3f, 0.61f), 0.9f, 0.55f, Paint.Glow(0x78C0E0));
        kit.Slab(new(2, Height, 0), new(7.4f, 0.3f, 0.4f), Gold);
        kit.Block(new(-1.4f, Height - 0.6f, 0), new(0.8f, 0.7f, 0.7f), Silver);
        kit.Slab(Vector3.Up * Height, new(0.3f, 1.5f, 0.3f), Gold, 0.3f);
        kit.Bar(new(0, Height + 1.5f, 0), new(5.4f, Height + 0.3f, 0), 0.05f, Steel);
        kit.Slab(new(4, 5.5f, 0), new(0.05f, Height - 5.5f, 0.05f), Steel);
    }

    private static void PosterColumn(MeshKit kit)
    {
        kit.Drum(default, 0.58f, 0.4f, Trim);
        kit.Stack(3, 0.65f, i => kit.Drum(Vector3.Up * 0.4f, 0.5f, 0.65f, Assorted(i + 1).Lighter(0.35f)));
        kit.Lathe(Trim, 10, new(0.5f, 2.3f), new(0.72f, 2.4f), new(0.4f, 2.75f), new(0, 3.1f));
    }
}
