/*
 * Builds three meshes out of simple solids, each from a callback that draws into a MeshKit.
 * CatHead serves both cats, and Eye serves the cat's head and the sheep. Parts inside Mirrored are
 * given for the +x side only, and the kit adds their twins.
 */
using Vantors.Engine.Drawing;
using static Vantors.Content.Weapons.Models.Enamels;

namespace Vantors.Content.Weapons.Models;

/// <summary>The cat that a gun throws and the sheep that another leaves behind, both facing +z.</summary>
internal static class Animals
{
    /// <summary>Head and paws, as they look out of a barrel.</summary>
    public static readonly Mesh Kitten = Mesh.Build(kit =>
    {
        // The scale ends with the using block, so the paws below are in full-size units. The
        // shrunken head reaches down to about -0.10, just where they sit.
        using (kit.At(scale: 0.72f))
            CatHead(kit);
        kit.Mirrored(() => kit.Ball(new(0.07f, -0.11f, 0.02f), 0.075f, Snow, 8));
    });

    /// <summary>In full leap.</summary>
    public static readonly Mesh Cat = Mesh.Build(kit =>
    {
        kit.Capsule(new(0, 0, -0.16f), new(0, 0, 0.08f), 0.13f, Orange);
        // The stripes are flattened balls set 0.035 above the body's axis. Their tops reach 0.145
        // against the body's 0.13, so they show on the back and sink in below.
        foreach (var z in (float[])[-0.16f, -0.07f, 0.02f])
            kit.Ball(new(0, 0.035f, z), new Vector3(0.26f, 0.22f, 0.05f), Walnut, 8);
        kit.Mirrored(() =>
        {
            Leg(kit, new(0.08f, -0.04f, 0.08f), new(0.24f, -0.13f, 0.28f));
            Leg(kit, new(0.08f, -0.04f, -0.18f), new(0.24f, -0.13f, -0.36f));
        });
        kit.Pipe([new(0, 0.04f, -0.26f), new(0, 0.12f, -0.4f), new(0, 0.26f, -0.44f), new(0, 0.36f, -0.38f)], 0.035f, Orange);
        // Shares the last point of the tail's path; move both together.
        kit.Ball(new(0, 0.36f, -0.38f), 0.09f, Snow, 8);
        using (kit.At(new(0, 0.1f, 0.25f)))
            CatHead(kit);
    });

    /// <summary>Stands on its origin.</summary>
    public static readonly Mesh Sheep = Mesh.Build(kit =>
    {
        kit.Ball(new(0, 0.62f, 0), new Vector3(0.7f, 0.62f, 0.95f), Snow);
        // The angle is in degrees. Steps of 137 scatter neighbouring tufts around the body instead
        // of lining them up, while z runs from -0.36 to 0.29. Nothing is random, so the fleece
        // comes out the same each time.
        for (var i = 0; i < 14; i++)
            kit.Ball(new(Mathx.Sin(i * 137) * 0.24f, 0.64f + Mathx.Cos(i * 137) * 0.2f, -0.36f + i * 0.05f), 0.38f, Snow, 8);
        kit.Ball(new(0, 0.74f, -0.54f), 0.2f, Snow, 8);
        kit.Ball(new(0, 0.84f, 0.56f), new Vector3(0.36f, 0.4f, 0.42f), Slate);
        kit.Ball(new(0, 1.03f, 0.5f), new Vector3(0.36f, 0.22f, 0.32f), Snow, 8);
        kit.Ball(new(0, 0.78f, 0.76f), new Vector3(0.1f, 0.06f, 0.05f), Pink, 6);
        kit.Ball(new(0, 0.56f, 0.52f), 0.12f, Gold, 8);
        kit.Mirrored(() =>
        {
            // The feet are at y 0, which keeps the sheep standing on its origin, and the tops end
            // inside the body.
            kit.Rod(new(0.17f, 0, 0.24f), new(0.17f, 0.45f, 0.24f), 0.065f, Night);
            kit.Rod(new(0.17f, 0, -0.24f), new(0.17f, 0.45f, -0.24f), 0.065f, Night);
            kit.Ball(new(0.25f, 0.9f, 0.5f), new Vector3(0.22f, 0.09f, 0.11f), Slate, 8);
            Eye(kit, new(0.09f, 0.9f, 0.71f), 0.13f, Snow);
        });
    });

    private static void CatHead(MeshKit kit)
    {
        kit.Ball(Vector3.Zero, new Vector3(0.34f, 0.28f, 0.28f), Orange, 12);
        kit.Ball(new(0, -0.02f, 0.15f), new Vector3(0.045f, 0.03f, 0.03f), Pink, 6);
        kit.Mirrored(() =>
        {
            kit.Rod(new(0.09f, 0.08f, 0), new(0.14f, 0.23f, 0), 0.07f, Orange, 6, 0.005f);
            // Thinner than the ear but set forward, so the pink shows only in front.
            kit.Rod(new(0.095f, 0.1f, 0.03f), new(0.132f, 0.2f, 0.015f), 0.04f, Pink, 6, 0.004f);
            kit.Ball(new(0.035f, -0.055f, 0.12f), 0.085f, Snow, 8);
            Eye(kit, new(0.075f, 0.035f, 0.105f), 0.095f, Lime);
        });
    }

    private static void Leg(MeshKit kit, Vector3 hip, Vector3 paw)
    {
        kit.Rod(hip, paw, 0.045f, Orange, 6);
        kit.Ball(paw, 0.11f, Snow, 8);
    }

    private static void Eye(MeshKit kit, Vector3 center, float size, Paint white)
    {
        kit.Ball(center, size, white, 8);
        // The pupil's front lies at 0.58 of the size from the centre, past the white's 0.5, so it
        // stands out. It looks along the kit's +z.
        kit.Ball(center + Vector3.Forward * size * 0.33f, size / 2, Ink, 6);
    }
}
