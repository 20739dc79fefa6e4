using Vantors.Content.Buildings.Town;
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Props.Models;

/// <summary>The things that blow up.</summary>
internal static class ExplosiveModels
{
    public static readonly Model Barrel = new(0.76f, 1.04f, 0.76f, kit =>
    {
        kit.Lathe(Red, 14, new(0, 0), new(0.34f, 0), new(0.38f, 0.1f), new(0.4f, 0.52f), new(0.38f, 0.95f), new(0.35f, 1.04f));
        kit.Lathe(DarkRed, 14, new(0.35f, 1.04f), new(0.31f, 1.04f), new(0.3f, 1), new(0.3f, 1), new(0, 1));
        foreach (var height in new[] { 0.18f, 0.84f })
            kit.Lathe(DarkRed, 14, new(0.38f, height - 0.04f), new(0.42f, height), new(0.38f, height + 0.04f));
        kit.Lathe(Cream, 14, new(0.4f, 0.36f), new(0.41f, 0.5f), new(0.4f, 0.66f));
        kit.Rod(new(0.15f, 1, 0.05f), new(0.15f, 1.05f, 0.05f), 0.06f, Gold);
        kit.Around(4, _ => kit.FlameSign(new(0, 0.51f, 0.4f), 0.28f));
    });

    public static readonly Model GasBottle = new(0.5f, 1.15f, 0.5f, kit =>
    {
        kit.Rod(Vector3.Zero, new(0, 0.12f, 0), 0.22f, Steel, 12);
        kit.Capsule(new(0, 0.3f, 0), new(0, 0.7f, 0), 0.26f, Red, 12);
        kit.Lathe(Cream, 12, new(0.265f, 0.38f), new(0.27f, 0.5f), new(0.265f, 0.62f));
        kit.Rod(new(0, 0.92f, 0), new(0, 1.1f, 0), 0.05f, Gold);
        kit.Torus(new(0, 1.12f, 0), 0.1f, 0.028f, Steel, 10, 5);
        kit.Rod(new(0, 1.02f, 0), new(0, 1.02f, 0.13f), 0.06f, White, 8);
        kit.Around(3, _ => kit.FlameSign(new(0, 0.5f, 0.265f), 0.19f));
    });

    public static readonly Model Charge = new(0.76f, 0.74f, 0.6f, kit =>
    {
        for (var row = 0; row < 3; row++)
        {
            for (var i = 0; i < 3; i++)
                kit.Rod(new(-0.38f, 0.12f + row * 0.21f, i * 0.2f - 0.2f), new(0.38f, 0.12f + row * 0.21f, i * 0.2f - 0.2f), 0.115f, Red);
        }

        kit.Mirrored(() => kit.Block(new(0.26f, 0, 0), new(0.08f, 0.67f, 0.65f), Ink, 0.03f));
        kit.Around(2, _ =>
        {
            kit.Box(new(0, 0.36f, 0.32f), new(0.4f, 0.3f, 0.1f), Steel);
            kit.Plate(new(0, 0.39f, 0.37f), 0.3f, 0.14f, Paint.Glow(0x7CFF6A));
            kit.Pipe([new(0.1f, 0.5f, 0.33f), new(0.14f, 0.7f, 0.26f), new(0.04f, 0.76f, 0.1f), new(0, 0.64f, 0)], 0.02f, Gold, 5);
        });
    });

    public static readonly Model FuelTank = new(2.2f, 1.5f, 1.2f, kit =>
    {
        kit.Mirrored(() => kit.Block(new(0.55f, 0, 0), new(0.22f, 0.45f, 1.1f), Steel, taper: 0.8f));
        kit.Capsule(new(-0.52f, 0.8f, 0), new(0.52f, 0.8f, 0), 0.58f, Red, 14);
        kit.Rod(new(-0.3f, 0.8f, 0), new(0.3f, 0.8f, 0), 0.595f, Cream, 14);
        kit.Rod(new(0, 1.3f, 0), new(0, 1.48f, 0), 0.14f, Steel);
        kit.Torus(new(0, 1.52f, 0), 0.17f, 0.035f, Gold, 10, 5);
        kit.Around(2, _ => kit.FlameSign(new(0, 0.8f, 0.585f), 0.4f));
    });

    /// <summary>A trailer that lies along x.</summary>
    public static readonly Model Tanker = new(6, 3, 2.3f, kit =>
    {
        kit.Slab(Vector3.Up * 0.55f, new(5.6f, 0.3f, 1.8f), Steel);
        kit.Axles(2.2f, 0.5f, Chrome, -2, -0.9f, 2);
        kit.Capsule(new(-1.9f, 1.85f, 0), new(1.9f, 1.85f, 0), 1.1f, Red, 14);
        kit.Rod(new(-0.8f, 1.85f, 0), new(0.8f, 1.85f, 0), 1.13f, Cream, 14);
        kit.Row(2, 2.8f, _ => kit.Drum(Vector3.Up * 2.85f, 0.35f, 0.25f, Gold));
        kit.Around(4, side => kit.FlameSign(new(0, 1.85f, side % 2 == 0 ? 1.12f : 2.98f), 0.85f));
    });
}
