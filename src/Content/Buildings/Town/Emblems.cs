using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Town;

/// <summary>The giant wares that shops show over their doors.</summary>
internal static class Emblems
{
    public static void Doughnut(MeshKit kit)
    {
        using var upright = kit.At(Vector3.Up * 0.95f, pitch: 90);
        kit.Torus(default, 0.62f, 0.34f, 0xE8A860, 12);
        kit.Torus(Vector3.Up * 0.12f, 0.62f, 0.29f, Paint.Gloss(Pink), 12);
        kit.Around(7, i => kit.Patch(new(0, 0.4f, 0.58f + i % 2 * 0.1f), 0.2f, 0.07f, i % 2 == 0 ? White : Cyan));
    }

    public static void Cup(MeshKit kit)
    {
        kit.Drum(default, 0.5f, 0.12f, White, 10, 0.85f);
        kit.Lathe(Paint.Gloss(White), 10, new(0.3f, 0.1f), new(0.62f, 0.5f), new(0.7f, 1.1f), new(0.6f, 1.1f));
        kit.Spot(Vector3.Up * 1.08f, 0.62f, Walnut, 10);
        using (kit.At(new(0.75f, 0.68f, 0), pitch: 90))
            kit.Torus(default, 0.26f, 0.08f, White, 8, 4);
    }

    public static void Cornet(MeshKit kit)
    {
        kit.Drum(default, 0.08f, 1.1f, Paint.Bricks(0xF0B868), 8, 0.48f);
        kit.Ball(Vector3.Up * 1.3f, 1.05f, 0x90E8C8, 8);
        kit.Ball(Vector3.Up * 1.9f, 0.85f, Pink, 8);
    }

    public static void Fish(MeshKit kit)
    {
        using var leaping = kit.At(Vector3.Up * 0.7f, roll: 15);
        kit.Ball(default, new Vector3(1.9f, 1.1f, 0.55f), Paint.Gloss(Cyan), 8);
        kit.Prism([new(-0.7f, 0), new(-1.45f, -0.55f), new(-1.45f, 0.55f)], 0.14f, Blue, 0);
        kit.Disc(new(0.5f, 0.12f, 0.2f), 0.14f, 0.08f, Ink, 6);
    }

    public static void Slice(MeshKit kit)
    {
        kit.Prism([new(0, 0), new(0.8f, 1.6f), new(-0.8f, 1.6f)], 0.2f, Gold, 0.04f);
        kit.Capsule(new(-0.75f, 1.65f, 0), new(0.75f, 1.65f, 0), 0.2f, 0xE09850, 6);
        kit.Row(3, 0.3f, i => kit.Disc(new(0, i == 1 ? 0.65f : 1.2f, 0.1f), 0.17f, 0.04f, 0xE07848, 8));
    }

    public static void Teddy(MeshKit kit)
    {
        const int Fur = 0xD89850;
        kit.Ball(Vector3.Up * 0.5f, 1.1f, Fur, 8);
        kit.Ball(Vector3.Up * 1.35f, 0.95f, Fur, 8);
        kit.Ball(new(0, 1.25f, 0.4f), 0.38f, Cream, 6);
        kit.Mirrored(() =>
        {
            kit.Ball(new(0.38f, 1.75f, 0), 0.36f, Fur, 6);
            kit.Ball(new(0.48f, 0.2f, 0.35f), 0.46f, Fur, 6);
            kit.Upright(new(0.18f, 1.48f, 0.45f), 0.1f, 0.12f, Ink);
        });
    }
}
