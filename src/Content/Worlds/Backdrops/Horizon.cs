/*
 * Adds scenery to any Landscape through extension methods that spread their pieces around the
 * middle by bearing. Each takes its random numbers from the landscape it is given, so the order in
 * which a world calls them affects the result. Clouds share one mesh, while every hill and peak is
 * shaped from its own sizes.
 */
using Vantors.Engine.Drawing;
using static Vantors.Content.Worlds.Landscape;

namespace Vantors.Content.Worlds.Backdrops;

/// <summary>The far layers of a landscape: hills, mountains and clouds.</summary>
internal static class Horizon
{
    /// <summary>Where the ground ends, within the camera's reach.</summary>
    public const float Edge = 900;

    private const int MountainCorners = 7;

    private static readonly Mesh Cloud = MeshShapes.Shadowless(kit =>
    {
        Vector2[] puff = [new(0, -0.1f), new(0.8f, 0), new(1, 0.4f), new(0.85f, 0.85f), new(0.5f, 1.18f), new(0, 1.3f)];
        foreach (var (x, size) in (ReadOnlySpan<(float, float)>)[(-1.5f, 0.5f), (-0.75f, 0.8f), (0.15f, 1), (1.1f, 0.66f), (1.75f, 0.4f)])
        {
            using (kit.At(new Vector3(x, 0, size / 2), scale: size))
                kit.Lathe(Paint.Cloud(0xFFFFFF), 9, puff);
        }
    });

    public static void Clouds(this Landscape land, int count)
    {
        for (var i = 0; i < count; i++)
        {
            // The f keeps this from being an integer division, which would cut the bearings short.
            // With 18 clouds they are 20 degrees apart, so a shift of up to 6 either way cannot
            // swap two.
            var bearing = i * 360f / count + land.Between(-6, 6);
            var place = Polar(bearing, land.Between(560, 700), i % 2 == 0 ? land.Between(60, 100) : land.Between(125, 190));
            land.Put(place, kit => kit.Add(Cloud), bearing + land.AnyOf(0, 180), land.Between(18, 34));
        }
    }

    /// <summary>A rounded hill.</summary>
    public static void Hill(this Landscape land, Vector3 foot, float radius, float height, Paint paint) => land.Put(foot, kit =>
    {
        using (kit.Stretched(new(radius, height, radius)))
            kit.Lathe(paint, 12, new(1, -0.02f), new(0.78f, 0.36f), new(0.55f, 0.72f), new(0.28f, 0.94f), new(0, 1));
    });

    /// <summary>A ring of hills all around.</summary>
    public static void Hills(this Landscape land, int count, float distance, float height, Paint paint)
    {
        for (var i = 0; i < count; i++)
        {
            var foot = Polar((i + land.Between(-0.3f, 0.3f)) * 360 / count, distance * land.Between(0.92f, 1.12f), -1);
            // Evenly spaced feet are about 6.3 * distance / count apart, and the radius is 4 to 6
            // times the same fraction, so neighbouring hills run into each other whatever the
            // count.
            land.Hill(
                foot, distance * land.Between(4, 6) / count, height * land.Between(0.5f, 1), paint.Lighter(land.Between(-0.1f, 0.12f)));
        }
    }

    /// <summary>A ring of jagged peaks with caps.</summary>
    public static void Mountains(this Landscape land, int count, float distance, float height, Paint rock, Paint cap)
    {
        // foreach gives each lambda its own i. The variable of a for loop would be shared by them
        // all.
        foreach (var i in Enumerable.Range(0, count))
        {
            var foot = Polar((i + land.Between(-0.3f, 0.3f)) * 360 / count, distance * land.Between(0.9f, 1.15f), -1);
            var size = new Vector3(1.25f, land.Between(0.8f, 1.15f), 1.25f) * height * land.Between(0.65f, 1);
            land.Put(foot, kit => Peak(kit, size, i * 31, rock, cap), land.Between(0, 360));
        }
    }

    private static void Peak(MeshKit kit, Vector3 size, int seed, Paint rock, Paint cap)
    {
        Vector3 Corner(int i, float level)
        {
            // The remainder gives corner 7 the same chance as corner 0, so the ring closes. The
            // level is mixed in so that the foot and the upper ring vary separately.
            var chance = Scatter.Share(seed + i % MountainCorners + (int)(level * 20));
            var height = level * (0.75f + chance * 0.5f);
            // Adding level to i turns the upper ring by half a corner. Its height is 0.375 to
            // 0.625 of the peak, and the radius shrinks as the height grows.
            return Polar((i + level) * 360 / MountainCorners, (1 - height) * (0.75f + chance * 0.4f), height) * size;
        }

        for (var i = 0; i < MountainCorners; i++)
        {
            // Each corner gets two triangles of rock between the rings and one of cap up to the
            // summit.
            Vector3 left = Corner(i, 0.5f), right = Corner(i + 1, 0.5f);
            kit.Face(Vector3.Up, rock, Corner(i, 0), Corner(i + 1, 0), left);
            kit.Face(Vector3.Up, rock.Lighter(0.14f), Corner(i + 1, 0), right, left);
            kit.Face(Vector3.Up, cap, left, right, Vector3.Up * size.Y);
        }
    }
}
