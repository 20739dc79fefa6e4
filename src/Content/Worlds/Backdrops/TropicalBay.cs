/*
 * Lays out a landscape around a round square at the origin, with the town toward +z and open sea
 * behind. Shore gives the distance of the coast for a bearing, and the ground bands, the parasols
 * and palms of the beach and the choice of building lots follow from it. The jetty, boats and
 * islands stand at fixed distances, so they must be checked by hand when the coast changes.
 */
using static Vantors.Content.Buildings.BuildingPaints;
using static Vantors.Content.Worlds.Landscape;

namespace Vantors.Content.Worlds.Backdrops;

/// <summary>A headland in a turquoise sea: beaches and boats on one side, a bright old town under jungle hills on the other.</summary>
internal static class TropicalBay
{
    private const float SquareRadius = 20;
    private const float BeachWidth = 11;
    private const int Sand = 0xFFE2A0;
    private const int Jungle = 0x6CCC58;

    private static readonly int[] Walls = [0xFFD050, 0x58D8D0, 0xFF9CB8, 0x78B8FF, 0xFFF0D8, 0xB0E070, 0xFFB070];

    public static Landscape Plan()
    {
        // The seed is fixed, but sizes and picks are drawn as the calls below run, so adding or
        // reordering draws can change what comes after them.
        var land = new Landscape(seed: 5);
        land.Stage(Footings.Lido, Footings.LidoSolids);
        land.Stage(Square);
        land.Floor(Vector3.Zero, 160, 160);
        Beach(land);
        Town(land);
        Islands(land);
        Ground(land);
        for (var bearing = -75; bearing <= 75; bearing += 13)
        {
            land.Hill(Polar(bearing, land.Between(175, 205), -1), land.Between(26, 40), land.Between(20, 42), 0x38B060);
            // Turned by 6, about half the step of 13, the far hills show in the gaps between the
            // near ones.
            land.Hill(Polar(bearing + 6, land.Between(330, 400), -1), land.Between(70, 100), land.Between(55, 105), 0x209880);
        }

        land.Moving(Craft.Sailboat, 8, isTinted: true, route: (i, seconds) =>
            Procession.Circling(Polar(115 + i * 18.5f, 72 + i % 3 * 34, -0.3f), 14, i * 80 + seconds * 5));
        land.Clouds(16);
        return land;
    }

    /// <summary>The land lies toward +z.</summary>
    private static float Shore(float bearing) =>
        35 + 2.5f * Mathx.Sin(bearing * 6) + 420 * MathF.Pow(Mathx.InverseLerp(-0.35f, 0.6f, Mathx.Cos(bearing)), 3);

    /// <summary>
    /// At bearing 90 this allows 56 * 0.72 - 11, about 29, so a lot at x = 39 is refused there.
    /// </summary>
    private static bool IsInland(Vector3 place) => place.Length() < Shore(Mathx.Atan2(place.X, place.Z)) * 0.72f - BeachWidth;

    private static void Square(MeshKit kit)
    {
        kit.CastsShadow = false;
        kit.Lathe(Paint.Tiles(0xFFE8C8), 36, new(13, 0.02f), new(0, 0.02f));
        kit.Lathe(0x38C0B0, 36, new(13.7f, 0.02f), new(13, 0.02f));
        kit.Lathe(Paint.Tiles(0xF8BC8C), 36, new(SquareRadius + 0.3f, 0.02f), new(13.7f, 0.02f));
        kit.Around(36, i =>
        {
            // Skipping every ninth block leaves four openings, a quarter turn apart.
            if (i % 9 != 0)
                kit.Slab(new(0, -0.2f, SquareRadius), new(3.5f, i % 2 == 0 ? 1.1f : 0.75f, 0.7f), 0xFFF0D8);
        });
    }

    private static void Ground(Landscape land)
    {
        // Shifts the coast by a share of its own distance plus a fixed part, so bands widen where
        // the land reaches far out. For a coast at 56, a distance of 9 gives 56 * 1.075 + 6.3,
        // about 66.5; a negative distance lies inland.
        Func<float, float> Offshore(float distance) => bearing => Shore(bearing) * (1 + distance / 120) + distance * 0.7f;
        // Each band starts on the very curve where the one before it ends; change both together,
        // or a gap or overlap appears.
        land.Band(_ => SquareRadius, Offshore(-BeachWidth), -0.2f, Jungle);
        land.Band(Offshore(-BeachWidth), Shore, -0.2f, Sand);
        land.Band(Shore, Offshore(1.2f), -0.2f, White);
        land.Band(Offshore(1.2f), Offshore(9), -0.2f, 0x78F0DC);
        land.Band(Offshore(9), Offshore(26), -0.2f, 0x28D8D8);
        land.Band(Offshore(26), Offshore(70), -0.2f, 0x14B8DC);
        land.Band(Offshore(70), _ => Horizon.Edge, -0.2f, 0x1090DC);
    }

    private static void Beach(Landscape land)
    {
        // A foreach gives each pass its own i for the parasol's callback to capture; a for loop
        // would share one i among them all.
        foreach (var i in Enumerable.Range(0, 20))
        {
            var bearing = 85 + i * 10;
            if (i % 2 == 0)
                land.Put(Polar(bearing, Shore(bearing) - 4.5f, -0.2f), kit => Parasol(kit, Assorted(i)), land.Between(0, 360));
            else
                land.Plant(Polar(bearing, Shore(bearing) - land.Between(6, 9), -0.2f), Trees.Palm, 0.9f, 1.3f);
        }

        // The yaw equals the bearing, so the jetty points straight out from the square and its 22
        // of length crosses the shoreline.
        land.Put(Polar(205, 42), yaw: 205, model: kit =>
        {
            kit.Slab(Vector3.Up * 0.3f, new(2.6f, 0.25f, 22), Paint.Planks(0xD89A5C));
            kit.Legs(new(0, -0.3f, 5), new(2.7f, 1.6f, 11), 0.3f, Walnut);
            using (kit.At(new Vector3(3.2f, -0.3f, 6)))
                Craft.Launch(kit, Blue);
        });
    }

    private static void Parasol(MeshKit kit, Paint paint)
    {
        kit.Slab(default, new(0.1f, 2.2f, 0.1f), White);
        kit.Patch(new(1.3f, 0.05f, 0.6f), 1, 2, paint.Lighter(0.3f));
        kit.Around(8, i => kit.Face(Vector3.Up, i % 2 == 0 ? paint : White, new(0, 2.5f, 0), Polar(0, 1.7f, 1.9f), Polar(45, 1.7f, 1.9f)));
    }

    private static void Town(Landscape land)
    {
        Vector3 church = new(13, 0, 65);
        land.Put(church, kit => FarHouses.Steeple(kit, 0xFFE8B0, FarHouses.Terracotta), yaw: 180, scale: 1.2f);
        for (var x = -10; x <= 10; x++)
        {
            for (var z = 0; z <= 11; z++)
            {
                var place = new Vector3(x * 13, -0.2f, z * 13);
                // Keeps lots off the square and clears the two grid cells around the church, at z
                // = 65 and z = 78.
                if (IsInland(place) && place.Length() is > 33 and < 150 && Vector3.Distance(place, church + Vector3.Forward * 6) > 11)
                    Lot(land, place);
            }
        }
    }

    private static void Lot(Landscape land, Vector3 place)
    {
        // The town thins outward: a lot 38 from the middle is a lone tree one time in five, and
        // one at 95 every other time.
        if (land.Chance(place.Length() / 190))
        {
            land.Plant(place, land.AnyOf(Trees.Palm, Trees.Palm, Trees.Green), 1.3f, 1.9f);
            return;
        }

        // Drawn before the callback, so that the house does not depend on when or how often its
        // model is built.
        var (size, wall) = (new Vector3(8, land.AnyOf(3.6f, 6.4f, 6.4f, 9.3f), 8), land.AnyOf(Walls));
        land.Put(place, yaw: land.AnyOf(0, 90), model: kit =>
        {
            FarHouses.Casa(kit, size, wall);
            kit.Patch(Vector3.Up * 0.1f, 13, 13, 0xF8D8A8);
        });
        // Half a cell of 13 each way puts this palm on the corner of the yard, clear of the house.
        if (place.Length() < 70)
            land.Plant(place + new Vector3(6.5f, 0, -6.5f), Trees.Palm, 1.1f, 1.6f);
    }

    private static void Islands(Landscape land)
    {
        foreach (var (bearing, distance, radius) in
            (ReadOnlySpan<(int, int, int)>)[(150, 88, 10), (232, 150, 18), (185, 330, 60), (128, 420, 80), (250, 480, 90)])
        {
            var center = Polar(bearing, distance);
            land.Put(center, kit => kit.Lathe(Sand, 14, new(radius * 1.25f, -0.2f), new(0, 1.5f)));
            land.Hill(center, radius, radius * (distance < 100 ? 0.25f : 0.5f), 0x38B060);
            // The distance test leaves palms on the two near islands only.
            for (var i = 0; i < 4 && distance < 200; i++)
                land.Plant(center + Polar(i * 85, radius * 0.9f), Trees.Palm, 1.1f, 1.6f);
        }

        // Bearing and distance must match the first island above, whose hill rises to 2.5, so the
        // foot at 2 sinks into it.
        land.Put(Polar(150, 88, 2), Lighthouse);
    }

    private static void Lighthouse(MeshKit kit)
    {
        // Each drum's top radius equals the next one's base, so the wall tapers without steps.
        // Five drums of 3 end at 15, where the gallery begins.
        kit.Stack(5, 3, i => kit.Drum(default, 2.5f - i * 0.2f, 3, i % 2 == 0 ? White : Blue, topRadius: 2.3f - i * 0.2f));
        kit.Drum(Vector3.Up * 15, 2.3f, 0.5f, Navy);
        kit.Drum(Vector3.Up * 15.5f, 1.2f, 1.8f, Paint.Glow(Lamplight));
        kit.Drum(Vector3.Up * 17.3f, 1.8f, 1.6f, Navy, topRadius: 0);
    }
}
