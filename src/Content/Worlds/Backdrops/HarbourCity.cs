/*
 * Plan assembles the whole landscape from the middle outwards: the stage, a grid of city blocks,
 * the coast, things that move, and the far layers from Horizon. Block sorts each grid place by its
 * distance from the middle into nothing, a park, houses or a tower. Random choices are drawn from
 * the one seeded Landscape, so adding, removing or reordering draws changes what is built after
 * them. Moving things keep no state: their routes work out a pose from an index and the seconds.
 */
using Vantors.Engine.Drawing;
using static Vantors.Content.Buildings.BuildingPaints;
using static Vantors.Content.Worlds.Landscape;

namespace Vantors.Content.Worlds.Backdrops;

/// <summary>A sunny city on an island: the tower's square, parks and low houses near by, a skyline behind, then sea and hills.</summary>
internal static class HarbourCity
{
    private const float BlockPitch = 26;
    private const float BlockSize = 19;
    private const float SquareRadius = 20;
    private const float RingRoadRadius = 27;
    private const float CityRadius = 150;
    private const int Asphalt = 0x7C86B0;
    private const int Pavement = 0xF0E4D4;
    private const int Lawn = 0x8AD65C;

    /// <summary>
    /// Block finds this place by exact comparison, so it has to stay on a grid centre, at half
    /// steps of BlockPitch. Here that is (-65, 0, 39).
    /// </summary>
    private static readonly Vector3 Fairground = new(-2.5f * BlockPitch, 0, 1.5f * BlockPitch);
    private static readonly Vector3 WheelHub = Fairground + Vector3.Up * 15;

    private static readonly Mesh Wheel = Mesh.Build(kit =>
    {
        using var upright = kit.At(pitch: 90);
        kit.Torus(default, 11, 0.25f, White, 20, 4);
        kit.Torus(default, 6, 0.18f, Pink, 14, 4);
        kit.Around(10, _ => kit.Bar(default, new(11, 0, 0), 0.25f, White));
    });

    public static Landscape Plan()
    {
        // The grid runs over half steps, so block centres lie at 13, 39, 65 and so on, and streets
        // run along whole multiples of BlockPitch.
        var land = new Landscape(seed: 11) { StageWearsPalette = true };
        land.Stage(Footings.Stairs, Footings.StairSolids);
        land.Stage(Square);
        land.Floor(Vector3.Zero, 160, 160);
        for (var x = -5.5f; x < 6; x++)
        {
            for (var z = -5.5f; z < 6; z++)
                Block(land, new Vector3(x, 0, z) * BlockPitch);
        }

        Coast(land);
        BigWheel(land);
        Traffic(land);
        land.Hills(14, 430, 55, 0x3CA878);
        land.Mountains(13, 680, 130, 0x5C88C8, 0xE8F0FF);
        land.Clouds(18);
        land.Balloons(4);
        return land;
    }

    private static void Square(MeshKit kit)
    {
        kit.CastsShadow = false;
        void Ring(float inner, float outer, float height, Paint paint) => kit.Lathe(paint, 40, new(outer, height), new(inner, height));
        Ring(0, 12.5f, 0.02f, Paint.Tiles(Pavement));
        Ring(12.5f, 13, 0.02f, 0x58C0C8);
        Ring(13, 18, 0.02f, Lawn);
        Ring(18, SquareRadius, 0.02f, Pavement);
        // The road lies 0.1 above the asphalt that Coast spreads at -0.2. That asphalt starts half
        // a unit inside this outer edge, so no gap opens between them.
        Ring(SquareRadius, RingRoadRadius, -0.1f, Asphalt);
        kit.Around(32, _ => kit.Patch(new(0, -0.06f, 23.5f), 2, 0.25f, Cream));
        kit.Around(4, _ =>
        {
            kit.Patch(new(0, 0.05f, 15.3f), 4.5f, 6, Paint.Tiles(Pavement));
            kit.Row(5, 1.1f, _ => kit.Patch(new(0, -0.04f, 28.6f), 0.6f, 2.4f, Cream));
        });
        kit.Around(24, i =>
        {
            // Leaves out beds 0, 6, 12 and 18, which at 15 degrees apiece would stand on the four
            // paths laid above.
            if (i % 6 == 0)
                return;

            using var bed = kit.At(new(0, 0, 15.5f), scale: i % 2 == 0 ? 0.9f : 1.2f);
            if (i % 2 == 1)
                kit.Add(Trees.Bush);
            else
                kit.Lathe(i % 4 == 0 ? Gold : Pink, 8, new(1.3f, 0), new(1, 0.3f), new(0, 0.4f));
        });
    }

    private static void Block(Landscape land, Vector3 center)
    {
        var distance = center.Length();
        // The four innermost centres are 18.4 from the middle and are dropped to make room for the
        // square. The next, at (39, 13), is 41.1 away and stays.
        if (distance > CityRadius - 8 || distance < BlockPitch)
            return;

        // The fairground is tested first, so it takes no random draw. At 75.8 from the middle it
        // would otherwise be a tower or a park by chance.
        var isPark = center == Fairground || land.Chance(distance < 45 ? 0.4f : 0.16f);
        if (isPark)
            Park(land, center);
        else if (distance < 70)
            Houses(land, center);
        else
            Tower(land, center);

        land.Put(center, kit =>
        {
            kit.Patch(Vector3.Up * 0.08f, BlockSize - 2.4f, BlockSize - 2.4f, isPark ? Lawn : 0xE0D4D0);
            kit.Slab(Vector3.Down * 0.2f, new(BlockSize, 0.2f, BlockSize), Pavement);
            if (distance < 100)
                RoadMarks(kit);
        });
    }

    private static void RoadMarks(MeshKit kit)
    {
        // Draws dashes at -6.75, -2.25, 2.25 and 6.75, on two sides of the block only. The
        // neighbours' marks cover the other two, so no street between blocks is marked twice.
        for (var along = -6.75f; along < 7; along += 4.5f)
        {
            kit.Patch(new(along, -0.14f, BlockPitch / 2), 2, 0.25f, Cream);
            kit.Patch(new(BlockPitch / 2, -0.14f, along), 0.25f, 2, Cream);
        }
    }

    private static void Park(Landscape land, Vector3 center)
    {
        for (var i = 0; i < 6; i++)
            land.Plant(center + Polar(i * 60 + land.Between(-15, 15), 7), land.AnyOf(Trees.Green, Trees.Lime, Trees.Blossom), 0.9f, 1.4f);
        land.Put(center, kit =>
        {
            kit.Drum(default, 3.4f, 0.3f, 0x48C8F5, 12);
            kit.Drum(default, 3.9f, 0.2f, White, 12);
        });
    }

    private static void Houses(Landscape land, Vector3 center)
    {
        var (yaw, isNear) = (land.AnyOf(0, 90, 180, 270), center.Length() < 45);
        foreach (var side in MeshKit.Sides)
        {
            // Repeated values weigh the choice: near the square, a height of 6 comes up twice as
            // often as 9.
            var size = new Vector3(7.6f, isNear ? land.AnyOf(6, 6, 9) : land.AnyOf(6, 9, 12, 15), land.AnyOf(8, 10));
            var (wall, style) = (land.AnyOf(FarHouses.Pastels), (int)land.Between(0, 12));
            // The offset is turned by the same yaw as the house, so the pair and its trees turn as
            // one group about the centre of the block.
            var lot = center + Quaternion.Yaw(yaw) * new Vector3(side * 4.2f, 0, -2);
            land.Put(lot, kit => FarHouses.Townhouse(kit, size, wall, style), yaw);
            land.Plant(center + Quaternion.Yaw(yaw) * new Vector3(side * 5, 0, 6.8f), land.AnyOf(Trees.Green, Trees.Lime), 0.7f, 1);
        }
    }

    private static void Tower(Landscape land, Vector3 center)
    {
        // Two clusters of skyscrapers leave open views of the sea between them.
        var downtown = MathF.Max(0, Mathx.Sin(Mathx.Atan2(center.X, center.Z) * 2 + 20));
        // downtown peaks at bearings 35 and 215 and is zero from 80 to 170 and from 260 to 350,
        // where towers keep 2 to 5 storeys. At a peak 120 from the middle, up to 12 more are
        // added. The cast leaves whole storeys of 3 units.
        var storeys = (int)(land.Between(2, 5) + downtown * land.Between(1, 12) * center.Length() / 120);
        var size = new Vector3(land.AnyOf(12, 16), storeys * 3, 12);
        var (wall, style) = (land.AnyOf(FarHouses.Pastels), (int)land.Between(0, 12));
        land.Put(center, kit => FarHouses.Highrise(kit, size, wall, style), land.AnyOf(0, 90));
    }

    private static void Coast(Landscape land)
    {
        // Swings between 163 and 181 in five bays. The bands below share their edges, so they can
        // all lie at -0.2 without overlapping, and the lawn keeps a width of at least 5.
        static float Shore(float bearing) => CityRadius + 22 + 9 * Mathx.Sin(bearing * 5);
        land.Band(_ => RingRoadRadius - 0.5f, _ => CityRadius, -0.2f, Asphalt);
        land.Band(_ => CityRadius, bearing => Shore(bearing) - 8, -0.2f, Lawn);
        land.Band(bearing => Shore(bearing) - 8, Shore, -0.2f, 0xFFE8B0);
        land.Band(Shore, bearing => Shore(bearing) + 25, -0.2f, 0x48D8E8);
        land.Band(bearing => Shore(bearing) + 25, _ => Horizon.Edge, -0.2f, 0x1C9CE8);
    }

    private static void BigWheel(Landscape land)
    {
        const float Yaw = -60;
        static float Turn(float seconds) => seconds * 6;
        land.Put(Fairground, yaw: Yaw, model: kit => kit.Mirrored(() => kit.Bar(new(5, 0, -1.5f), new(0, 15, -1.5f), 0.6f, Blue)));
        land.Moving(Wheel, 1, (_, seconds) => Procession.Pose(WheelHub, Yaw, Turn(seconds)));
        // Ten gondolas, 36 degrees apart, match the ten spokes and use the same Turn, so they stay
        // at the spoke ends. Only Yaw goes into their pose, which keeps them upright while the
        // wheel turns.
        land.Moving(Craft.Gondola, 10, isTinted: true, route: (i, seconds) =>
            Procession.Pose(WheelHub + Quaternion.Euler(0, Yaw, Turn(seconds) + i * 36) * Vector3.Right * 11, Yaw));
    }

    private static void Traffic(Landscape land) => land.Moving(Craft.Car, 30, isTinted: true, route: (i, seconds) =>
    {
        // Six cars circle on the ring road at radius 22 or 25. The term i * i * 3 spaces them
        // unevenly, and their shared speed keeps that spacing.
        if (i < 6)
            return Procession.Circling(Vector3.Down * 0.1f, 22 + i % 2 * 3, i * 60 + i * i * 3 + seconds * 14);

        // The others drive along the nearest streets that cross the whole island.
        var along = Mathx.Repeat(i * 97 + seconds * 7, 220) - 110;
        var yaw = i % 4 * 90;
        // Two pitches out is the middle of a street, at 52 or -52, and 1.7 moves the car into its
        // lane. along wraps from 110 back to -110.
        return Procession.Pose(Quaternion.Yaw(yaw) * new Vector3((i / 4 % 2 == 0 ? 2 : -2) * BlockPitch + 1.7f, -0.2f, along), yaw);
    });
}
