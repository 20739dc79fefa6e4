using Vantors.Engine.Drawing;
using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Worlds.Backdrops;

/// <summary>
/// The bay in which a chase is run. The route brings its own land and has the water within 150 of the middle along x, up to the shore
/// at z = 48, to itself. The town climbs from that shore in terraces, and reaches out in a headland at either end.
/// </summary>
internal static class TownBay
{
    private const float SeaLevel = -2;
    private const float Shore = 48;
    private const float HalfLength = 150;
    private const float TerraceDepth = 17;
    private const float TerraceRise = 3.5f;
    private const int Terraces = 4;

    private static readonly Mesh Ripple = MeshShapes.Shadowless(kit => kit.Row(3, 0.9f, i =>
        kit.Patch(new(0, 0, i % 2 * 0.5f), 1.5f - i * 0.3f, 0.13f, 0xC8F4FF)));

    /// <summary>Tiled roofs and green hills at noon.</summary>
    public static Landscape Northern()
    {
        var land = Plan(seed: 31, sea: 0x28A8E8, slopes: 0x8AD65C, [Trees.Green, Trees.Lime, Trees.Poplar], (kit, size, wall) =>
            FarHouses.Gabled(kit, size, wall, size.Y > 8 ? 0x6880C8 : FarHouses.Terracotta, 0x4C90DC));
        land.Mountains(13, 700, 140, 0x5C88C8, 0xE8F0FF);
        land.Balloons(3);
        return land;
    }

    /// <summary>Low roofs and palms in the late sun.</summary>
    public static Landscape Southern()
    {
        var land = Plan(seed: 32, sea: 0x20C4D0, slopes: 0xB4CC80, [Trees.Palm, Trees.Poplar, Trees.Blossom], FarHouses.Casa);
        land.Mountains(11, 700, 110, 0xB888C0, 0xFFD8C0);
        return land;
    }

    /// <summary>Lit windows under the stars.</summary>
    public static Landscape Lamplit()
    {
        var land = Plan(seed: 34, sea: 0x2850B8, slopes: 0x389878, [Trees.Fir, Trees.Poplar, Trees.Blossom], (kit, size, wall) =>
            FarHouses.Gabled(kit, size, wall, 0x6868B8, 0x4C90DC));
        land.Mountains(13, 700, 140, 0x4040A0, 0x9890E0);
        return land;
    }

    /// <summary>White roofs and firs by an icy sea, in falling snow.</summary>
    public static Landscape Snowbound()
    {
        var land = Plan(seed: 35, sea: 0x68B8EC, slopes: White, [Trees.SnowyFir], (kit, size, wall) =>
            FarHouses.Gabled(kit, size, wall, White, 0x4C90DC));
        land.Mountains(15, 640, 190, 0x88A8E0, White);
        land.With(Weather.Snow);
        return land;
    }

    /// <summary>Slate roofs in the last sun before a storm, under the crags that the giants come from.</summary>
    public static Landscape Thundery()
    {
        var land = Plan(seed: 33, sea: 0x2888D0, slopes: 0x68C860, [Trees.Lime, Trees.Poplar, Trees.Blossom], (kit, size, wall) =>
            FarHouses.Gabled(kit, size, wall, size.Y > 8 ? 0x30A0A8 : 0x6070C0, 0xFFD070));
        land.Mountains(15, 620, 210, 0x6858B0, 0xFFD8B8);
        return land;
    }

    private static Landscape Plan(int seed, Paint sea, Paint slopes, Mesh[] trees, Action<MeshKit, Vector3, Paint> house)
    {
        var land = new Landscape(seed);
        land.Stage(kit => kit.Patch(Vector3.Up * SeaLevel, Horizon.Edge * 2, Horizon.Edge * 2, sea));
        land.Floor(Vector3.Up * (SeaLevel - 3), HalfLength * 4, HalfLength * 2);
        Hillside(new(0, 0, Shore), 0, HalfLength * 2 + Terraces * TerraceDepth * 2);
        foreach (var side in MeshKit.Sides)
            Hillside(new(side * HalfLength, 0, 8), side * 90, 110);
        for (var i = -4; i <= 4; i++)
            land.Hill(Landscape.Polar(i * 23, 250 + Math.Abs(i) * 22, -3), 115, land.Between(45, 75), slopes.Darker(land.Between(0, 0.2f)));

        Water(land);
        land.Clouds(18);
        return land;

        void Hillside(Vector3 foot, float yaw, float length)
        {
            for (var terrace = 0; terrace < Terraces; terrace++)
            {
                var edge = foot + Quaternion.Yaw(yaw) * new Vector3(0, terrace * TerraceRise - 0.1f, terrace * TerraceDepth);

                // Each is shorter than the one below, or their ends would lie in one plane.
                var shortening = terrace;
                land.Put(edge, kit => Terrace(kit, length - shortening, slopes), yaw);
                for (var x = 6 - length / 2; x < length / 2; x += land.Between(9, 12) + terrace * 2)
                    Lot(edge + Quaternion.Yaw(yaw) * new Vector3(x, 0, land.Between(6, 10)), yaw);
            }
        }

        void Lot(Vector3 place, float yaw)
        {
            var (size, wall) = (new Vector3(7.4f, land.AnyOf(6, 6, 8.6f), 8), land.AnyOf(FarHouses.Pastels));
            if (land.Chance(0.28f))
                land.Plant(place, land.AnyOf(trees), 1.3f, 1.9f);
            else if (land.Chance(0.03f))
                land.Put(place, kit => FarHouses.Steeple(kit, Cream, 0x30B0B8), yaw + 180);
            else
                land.Put(place, kit => house(kit, size, wall), yaw + land.AnyOf(0, 90));
        }
    }

    private static void Terrace(MeshKit kit, float length, Paint top)
    {
        const float Depth = 120, Drop = 16;
        kit.Slab(new(0, -Drop - 0.1f, Depth / 2), new(length, Drop, Depth), 0xE0C8B0);
        kit.Patch(Vector3.Forward * Depth / 2, length, Depth, top);
    }

    private static void Water(Landscape land)
    {
        land.Moving(Ripple, 260, (i, seconds) => Matrix4x4.CreateScale(0.8f + MathF.Sin(seconds * 0.9f + i) * 0.6f) * Procession.Pose(new(
            (Scatter.Of(i, 0) * 2 - 1) * HalfLength + MathF.Sin(seconds * 0.4f + i), SeaLevel + 0.03f, Shore - Scatter.Of(i, 1) * 85)));
        land.Moving(Craft.Sailboat, 8, isTinted: true, route: (i, seconds) => Procession.Circling(
            new(i * 36 - 126, SeaLevel, -80 - i % 3 * 25), 14, i * 70 + seconds * 4));
    }
}
