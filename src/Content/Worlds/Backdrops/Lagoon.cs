/*
 * Four public methods each pick the colours and trees of a City, let Plan build the sea with its
 * ring of quays, and then add far layers from Horizon. Plan gives each of the 14 bearings either a
 * Bridge or a Quarter, and Quarter fills three streets through Lot. Random choices come from the
 * seeded Landscape in call order, so an extra draw in Lot changes every lot and hill after it.
 */
using Vantors.Engine.Drawing;
using static Vantors.Content.Buildings.BuildingPaints;
using static Vantors.Content.Worlds.Landscape;

namespace Vantors.Content.Worlds.Backdrops;

/// <summary>
/// Where giants are fought. An arena brings its own land and has the water within 95 of the middle to itself. A city stands all round,
/// since the helicopter looks every way. It is low and pale, so that a giant and what it throws stand out from it.
/// </summary>
internal static class Lagoon
{
    private const float SeaLevel = -2;
    private const float Shore = 100;
    private const float StreetDepth = 16;
    private const int Quays = 14;

    private static readonly int[] Shaded = [0xA8B8F0, 0xC0B0EC, 0x98C8E8, 0xD8C0E8, 0xB0D0E0];

    public static Landscape Evening()
    {
        var land = Plan(seed: 41, sea: 0x3C9CE0, glitter: 0xFFD8B0, new(0xB0A8D0, Shaded, 0x7878C0, 0xFFE0A0, [Trees.Green, Trees.Poplar]));
        land.Hills(14, 400, 48, 0x8C78C0);
        land.Mountains(12, 680, 120, 0xA070C0, 0xFFC8B8);
        land.Clouds(20);
        land.Balloons(3);
        return land;
    }

    public static Landscape Noon()
    {
        var city = new City(0xF0E0C0, [0xFFF4E6, 0xFFE8B8, 0xD0ECF8], 0xF0B088, 0x70B8E8, [Trees.Palm, Trees.Lime]);
        var land = Plan(seed: 42, sea: 0x18C0DC, glitter: 0xE0FAFF, city);
        land.Hills(16, 360, 60, 0x68C878);
        land.Clouds(24);
        land.Balloons(4);
        return land;
    }

    public static Landscape Night()
    {
        var city = new City(0x5860A8, [0x6870C8, 0x7868C0, 0x5880C0], 0x404890, Paint.Glow(0xFFD070), [Trees.Fir, Trees.Poplar]);
        var land = Plan(seed: 43, sea: 0x2848B0, glitter: 0xFFE0A0, city);
        land.Hills(14, 400, 48, 0x383C90);
        land.Balloons(5);
        return land;
    }

    public static Landscape Winter()
    {
        var city = new City(Trees.Snow, Shaded, Trees.Snow, Paint.Glow(0xE8B060), [Trees.SnowyFir]);
        var land = Plan(seed: 44, sea: 0x78C0E8, glitter: Trees.Snow, city);
        land.Hills(16, 300, 36, Trees.Snow);
        land.Mountains(14, 560, 190, 0x6C8CD8, Trees.Snow);
        land.Clouds(14);
        land.With(Weather.Snow);
        return land;
    }

    private static Landscape Plan(int seed, Paint sea, int glitter, City city)
    {
        var land = new Landscape(seed);
        land.Stage(kit => kit.Patch(Vector3.Up * SeaLevel, Horizon.Edge * 2, Horizon.Edge * 2, sea));
        land.Floor(Vector3.Up * (SeaLevel - 3), Shore * 2, Shore * 2);
        for (var quay = 0; quay < Quays; quay++)
        {
            // Quays 3 and 10 become bridges, opposite each other. Quays 0, 5, 7 and 12 are
            // downtown.
            if (quay % 7 == 3)
                land.Put(Polar(quay * 360f / Quays, Shore + 8), Bridge, quay * 360f / Quays);
            else
                Quarter(land, city, quay * 360f / Quays, isDowntown: quay % 7 is 0 or 5);
        }

        // The golden angle scatters the glints without visible rows, from 15 to 100 out. Scale is
        // the left factor, so each glint grows about its own centre before it is placed. It swings
        // between 0.1 and 1.3, so it never reaches zero or flips, and adding i puts the glints out
        // of step.
        land.Moving(Glitter(glitter), 220, (i, seconds) => Matrix4x4.CreateScale(0.7f + MathF.Sin(seconds * 1.1f + i) * 0.6f)
            * Procession.Pose(Polar(i * GoldenAngle, 15 + Scatter.Of(i, 0) * 85, SeaLevel + 0.04f), i * GoldenAngle));
        // Nine boats, 40 degrees apart on circles of 88, 91 and 94, share one speed and so never
        // catch up with each other.
        land.Moving(Craft.Sailboat, 9, isTinted: true, route: (i, seconds) =>
            Procession.Circling(Vector3.Up * SeaLevel, 88 + i % 3 * 3, i * 40 + seconds * 0.8f));
        return land;
    }

    private static Mesh Glitter(int color) =>
        MeshShapes.Shadowless(kit => kit.Row(2, 1.6f, i => kit.Patch(new(0, 0, i * 0.8f), 2.6f - i, 0.25f, Paint.Glow(color))));

    private static void Quarter(Landscape land, City city, float bearing, bool isDowntown)
    {
        // facing turns offsets so that z points away from the middle. Neighbouring quays are about
        // 44.5 apart at the shore but 64 wide, which is why they overlap.
        var (facing, quay) = (Quaternion.Yaw(bearing), Polar(bearing, Shore));

        // Quays overlap, and would flicker if they were exactly level.
        land.Put(quay, kit => kit.Slab(new(0, SeaLevel, 45), new(64, -SeaLevel - bearing / 3600, 90), city.Ground), bearing);
        for (var street = 0; street < 3; street++)
        {
            // Streets lie 9, 25 and 41 behind the shore, and each starts 3 further out on both
            // sides than the one before, as the ring widens with distance. The random step makes
            // the number of lots vary.
            for (var x = -21f - street * 3; x < 23 + street * 3; x += land.Between(9, 11))
                Lot(land, city, quay + facing * new Vector3(x, 0, 9 + street * StreetDepth), bearing, street, isDowntown);
        }
    }

    private static void Lot(Landscape land, City city, Vector3 place, float yaw, int street, bool isDowntown)
    {
        var (wall, style) = (land.AnyOf(city.Walls), land.AnyOf(0, 1, 2));
        // The front street stays at 6 or 8.6 everywhere, and the skyline climbs behind it: the
        // third street adds 4, or 10 to 22 downtown.
        var height = land.AnyOf(6, 6, 8.6f) + street * (isDowntown ? land.Between(5, 11) : 2);
        if (land.Chance(0.18f))
            land.Plant(place, land.AnyOf(city.Trees), 1.3f, 1.9f);
        else if (land.Chance(0.04f))
            land.Put(place, kit => FarHouses.Steeple(kit, Cream, 0x30B0B8), yaw + 180);
        else if (isDowntown && street > 0)
            land.Put(place, kit => FarHouses.Highrise(kit, new(8.5f, height, 9), wall, style), yaw + 180);
        else
            land.Put(place, kit => FarHouses.Gabled(kit, new(7.4f, height, 8), wall, city.Roofs, city.Panes), yaw + style * 90);
    }

    private static void Bridge(MeshKit kit)
    {
        kit.Slab(Vector3.Up * 3, new(52, 0.9f, 6), Cream);
        kit.Mirrored(() =>
        {
            kit.Slab(new(11, SeaLevel, 0), new(1.8f, 21, 5), Violet, taper: 0.6f);
            // Seven cables fan out from the tower to 10.8 on either side, ending at 3.8, just
            // inside the deck, whose top is at 3.9. The innermost ends 0.2 from the middle, so the
            // mirrored fans nearly meet.
            for (var cable = -3; cable <= 3; cable++)
                kit.Bar(new(11, 18, 0), new(11 + cable * 3.6f, 3.8f, 0), 0.22f, White);
        });
    }

    /// <summary>
    /// What sets one city apart from another; Lot picks from Walls and Trees at random, so neither
    /// may be empty.
    /// </summary>
    private sealed record City(Paint Ground, int[] Walls, Paint Roofs, Paint Panes, Mesh[] Trees);
}
