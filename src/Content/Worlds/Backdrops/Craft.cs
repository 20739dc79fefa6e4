using Vantors.Engine.Drawing;
using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Worlds.Backdrops;

/// <summary>What moves through the landscapes. All of it heads along +z and is pale, to take a tint.</summary>
internal static class Craft
{
    public static readonly Mesh Car = Mesh.Build(kit =>
    {
        kit.Block(new(0, 0.25f, 0), new(1.7f, 0.7f, 3.7f), White, 0.2f);
        kit.Slab(new(0, 0.95f, -0.2f), new(1.5f, 0.55f, 2.2f), 0x3C5CA0, taper: 0.78f);
        kit.Patch(new(0, 1.52f, -0.2f), 1.2f, 1.75f, White);
        foreach (var end in MeshKit.Sides)
            kit.Slab(new(0, 0, end * 1.15f), new(1.8f, 0.6f, 0.65f), Ink);
    });

    public static readonly Mesh Sailboat = Mesh.Build(kit =>
    {
        Hull(kit, White);
        kit.Slab(new(0, 0.6f, 0.4f), new(0.14f, 7.4f, 0.14f), Walnut);
        using var trimmed = kit.At(new(0, 1.5f, 0.4f), yaw: 70);
        kit.Prism([new(0.1f, 0), new(3.2f, 0), new(0.1f, 6.3f)], 0.06f, White, bevel: 0);
        kit.Prism([new(-0.2f, 0), new(-2.3f, -0.2f), new(-0.2f, 5.4f)], 0.06f, Cream, bevel: 0);
    });

    public static readonly Mesh Balloon = Mesh.Build(kit =>
    {
        HullSection[] envelope =
            [new(2, 0, 0.7f, 0.7f), new(5, 0, 3.2f, 3.2f), new(7.4f, 0, 4, 4), new(9.6f, 0, 3.2f, 3.2f), new(11, 0, 0, 0)];
        using (kit.At(pitch: -90))
            kit.Hull(envelope, 12, 1, (_, side) => side % 2 == 0 ? White : 0xC0B8D8);
        kit.Slab(default, new(1.1f, 0.9f, 1.1f), Walnut, taper: 1.2f);
        kit.Legs(Vector3.Up * 0.9f, new(1, 1.3f, 1), 0.08f, Steel);
    });

    /// <summary>It hangs from its origin.</summary>
    public static readonly Mesh Gondola = Mesh.Build(kit =>
    {
        kit.Slab(Vector3.Down, new(0.15f, 1, 0.15f), Steel);
        kit.Block(Vector3.Down * 3.2f, new(2.2f, 2.3f, 2.4f), White, 0.35f);
        kit.Slab(Vector3.Down * 2.1f, new(2.25f, 0.75f, 2.45f), 0x4C78C0);
    });

    /// <summary>A small boat with a lit cabin.</summary>
    public static void Launch(MeshKit kit, Paint paint)
    {
        Hull(kit, paint);
        kit.Block(new(0, 0.7f, -0.3f), new(1.4f, 1.1f, 2), White, 0.12f);
        kit.Slab(new(0, 1.15f, -0.3f), new(1.44f, 0.4f, 1.5f), Paint.Glow(0xE0A858));
        kit.Block(new(0, 1.8f, -0.5f), new(1.7f, 0.16f, 2.7f), paint, 0.07f);
        kit.Drum(new(0, 1.9f, -0.9f), 0.2f, 0.6f, Gold, 6);
    }

    private static void Hull(MeshKit kit, Paint paint) => kit.Hull(
        [new(-3, 0.4f, 0, 0), new(-2.9f, 0.3f, 1, 0.5f), new(0.6f, 0.3f, 1.2f, 0.6f), new(2.4f, 0.4f, 0.7f, 0.6f), new(3.6f, 1, 0, 0)],
        12, 0.6f, (_, side) => side is >= 1 and <= 4 ? 0xE8B878 : paint);

    /// <summary>Balloons that drift around the level.</summary>
    public static void Balloons(this Landscape land, int count) => land.Moving(Balloon, count, isTinted: true, route: (i, seconds) =>
        Procession.Pose(
            Landscape.Polar(i * 360f / count + seconds * 0.5f, 95 + i % 3 * 28, 24 + i % 4 * 7 + MathF.Sin(seconds * 0.3f + i))));
}
