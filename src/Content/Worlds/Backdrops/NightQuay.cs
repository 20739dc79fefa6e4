/*
 * Plan lays out a straight street from constants that mark its edges along z: houses on the
 * positive side, then the kerb, the road, the promenade, the canal and the far bank. Street draws
 * the long surfaces once, and Lot adds the parts that repeat every LotWidth, built so that their
 * ends meet those of the next lot. Skyline then fills the distance on both sides of the water.
 * Details vary by the lot's index, while the skyline and hills draw from the seeded Landscape, so
 * their order matters.
 */
using Vantors.Content.Buildings.Streets;
using Vantors.Engine.Drawing;
using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Worlds.Backdrops;

/// <summary>A waterfront at dusk: the street runs along x, between a lit skyline and a promenade by the canal.</summary>
internal static class NightQuay
{
    private const float LotWidth = 14;
    private const int FirstLot = -4;
    private const int LastLot = 11;
    /// <summary>
    /// Sixteen lots make 224. Their centres run from -56 to 154, so Middle is 49 and the street
    /// reaches half a lot beyond the outer centres.
    /// </summary>
    private const float Length = (LastLot - FirstLot + 1) * LotWidth;
    private const float Middle = (LastLot + FirstLot) * LotWidth / 2;
    private const float Kerb = -3;
    private const float NearKerb = -8.2f;
    private const float QuayEdge = -13.4f;
    private const float WaterLevel = -2.6f;
    private const float FarBank = -46;
    private const int Pavement = 0xB8B0DC;
    private const int Canal = 0x4058C8;

    private static readonly int[] Walls = [0x8C9CF0, 0xE0A0C8, 0x78C0D0, 0xB098F0, 0xF0B898];

    /// <summary>The light of the shops and signs, as it lies on the road.</summary>
    private static readonly int[] Gleams = [0xFF58C0, 0xFFA850, 0x40C0F0];

    public static Landscape Plan()
    {
        var land = new Landscape(seed: 21);
        land.Stage(Street);
        land.Floor(new(Middle, 0, QuayEdge + 20), Length, 40);
        // The two floors meet at QuayEdge, the upper one level with the street and this one a unit
        // below the water.
        land.Floor(new(Middle, WaterLevel - 1, QuayEdge - 20), Length, 40);
        for (var lot = FirstLot; lot <= LastLot; lot++)
            Lot(land, lot);
        Skyline(land);
        land.Put(new(Middle, 0, 0), kit =>
        {
            kit.Patch(new(0, WaterLevel, (QuayEdge + FarBank) / 2), 900, QuayEdge - FarBank, Canal);
            kit.Patch(new(0, -0.1f, 300 + QuayEdge), 900, 600, 0x585090);
            // Rises from the water to height 0, with its near edge exactly at FarBank: the centre
            // lies 200 behind it and the slab is 400 deep.
            kit.Slab(new(0, WaterLevel, FarBank - 200), new(900, -WaterLevel, 400), 0x585090);
        });
        land.Put(new(380, 165, 560), kit => kit.Ball(default, 56, Paint.Cloud(0xFFF4C8), 20));
        land.Hills(12, 520, 70, 0x403890);
        return land;
    }

    private static void Street(MeshKit kit)
    {
        kit.CastsShadow = false;
        using var centered = kit.At(Vector3.Right * Middle);
        kit.Slab(new(0, -0.2f, Kerb + 6), new(Length, 0.2f, 12), Paint.Tiles(Pavement));
        kit.Slab(new(0, -0.2f, Kerb), new(Length, 0.22f, 0.25f), Cream);
        // Lies a little below the pavement and above the wide ground patch at -0.1, so the road
        // shows and neither surface flickers through the other.
        kit.Patch(new(0, -0.03f, (Kerb + NearKerb) / 2), Length, Kerb - NearKerb, 0x7C74BC);
        kit.Row((int)(Length / 3.5f), 3.5f, _ => kit.Patch(new(0, -0.01f, -5.4f), 1.7f, 0.16f, Cream));
        kit.Slab(new(0, -0.2f, NearKerb), new(Length, 0.32f, 0.25f), Cream);
        kit.Slab(new(0, -0.2f, (NearKerb + QuayEdge) / 2), new(Length, 0.3f, NearKerb - QuayEdge), Paint.Tiles(0xE8C0C8));
        kit.Slab(new(0, WaterLevel, QuayEdge + 0.3f), new(Length, -WaterLevel - 0.2f, 0.6f), Paint.Bricks(0x9888C8));
    }

    private static void Lot(Landscape land, int lot)
    {
        // Counting from FirstLot keeps index at 0 or more. The lot number itself can be negative,
        // and its remainder would then be a negative array index.
        var (index, x) = (lot - FirstLot, lot * LotWidth);
        // lot & 1 is 0 or 1 for negative lots too, where lot % 2 could give -1. Storeys therefore
        // alternate between 2 and 3.
        var (wall, storeys) = (Walls[index % Walls.Length], 2 + (lot & 1));
        var house = Mesh.Build(kit => House(kit, wall, storeys, index));
        land.With(root => root.AddChild("Lot", new(x, 0, 5)).Add(new LotFiller { Mesh = house }));
        land.Put(new(x, 0, QuayEdge), kit => Quay(kit, index));
        land.Put(new(x, 0.1f, NearKerb), kit => Promenade(kit, index));
        land.Put(new(x, 0, Kerb), kit => Festoon(kit, index));
        for (var i = 0; i < Gleams.Length; i++)
        {
            // The middle pool lies 3.4 nearer the canal than the other two. place and color are
            // declared inside the loop, so each lambda keeps its own.
            var place = new Vector3(x + (i - 1) * 4.6f, 0.14f, -4.4f - i % 2 * 3.4f);
            var color = Gleams[(index + i) % Gleams.Length];
            land.With(root => Neon.AddPool(root, place, new(7.5f, 9), color));
        }
    }

    /// <summary>All of it is low, as the helicopter skims over it in a tall window.</summary>
    private static void Promenade(MeshKit kit, int index) => kit.Row(4, 3.5f, i =>
    {
        kit.Drum(new(1.75f, 0, -0.5f), 0.09f, 0.36f, Navy, 6);
        kit.Ball(new(1.75f, 0.48f, -0.5f), 0.3f, Paint.Glow(Lamplight), 6);
        kit.Slab(Vector3.Back * 0.7f, new(2.4f, 0.22f, 0.7f), Cream);
        kit.Block(new(0, 0.16f, -0.7f), new(2.2f, 0.28f, 0.54f), 0x48C080, 0.12f);
        kit.Row(5, 0.42f, flower => kit.Spot(
            new(0, 0.45f, -0.8f + flower % 2 * 0.2f), 0.12f, Paint.Glow(Assorted(index + i + flower).Lighter(0.3f)), 5));
        using var mosaic = kit.At(new(1.75f, 0.02f, -2.2f), yaw: 45);
        kit.Patch(default, 1.3f, 1.3f, Assorted(index + i).Lighter(0.3f));
        kit.Patch(Vector3.Up * 0.01f, 0.6f, 0.6f, Cream);
    });

    /// <summary>Coloured bulbs along the kerb, above the heads on the terraces.</summary>
    private static void Festoon(MeshKit kit, int index)
    {
        // A half sine sags from 8.1 at bulb -0.5 to 7.3 at 9.5 and returns to 8.1 at 19.5. Both
        // ends are therefore level, and the string runs on into the next lot's.
        static float HeightAt(float bulb) => 8.1f - MathF.Sin((bulb + 0.5f) / 20 * MathF.PI) * 0.8f;
        // One post at the end of each lot is enough, since it also holds the start of the next
        // string.
        kit.Slab(new(LotWidth / 2, 0, 3), new(0.1f, 8.2f, 0.1f), Navy);
        kit.Row(20, LotWidth / 20, i =>
        {
            kit.Bar(new(-0.35f, HeightAt(i - 0.5f), 3), new(0.35f, HeightAt(i + 0.5f), 3), 0.03f, Navy);
            kit.Box(new(0, HeightAt(i) - 0.1f, 3), new(0.18f), Paint.Glow(Assorted(index + i).Lighter(0.45f)), bevel: 0);
        });
    }

    private static void Quay(MeshKit kit, int index)
    {
        kit.Row(4, 3.5f, i =>
        {
            Parapet(kit, index + i);
            kit.Slab(Vector3.Up * WaterLevel, new(0.6f, -WaterLevel - 0.1f, 0.7f), Pavement);
            // Six glints below each parapet lamp take its colour from the same index + i. They
            // narrow from 1.3 to 0.55 as they move away from the wall.
            for (var ripple = 0; ripple < 6; ripple++)
            {
                var gleam = Paint.Glow(Paint.Mix(Assorted(index + i), Canal, 0.3f + ripple * 0.1f));
                kit.Patch(new(ripple % 2 * 0.3f, WaterLevel + 0.03f, -0.8f - ripple * 0.45f), 1.3f - ripple * 0.15f, 0.12f, gleam);
            }

            using var wall = kit.At(new(1.75f, -1.2f, -0.1f), pitch: 90);
            // Only places 0 and 2 get a ring, the first in gold and the other in cream. The pitch
            // stands it up against the quay wall.
            if (i % 2 == 0)
                kit.Torus(default, 0.32f, 0.1f, i == 0 ? Gold : Cream, 10, 4);
        });
        using var mooring = kit.At(new(3, WaterLevel, -1.7f), yaw: 90, scale: 0.7f);
        Craft.Launch(kit, Assorted(index));
    }

    private static void Parapet(MeshKit kit, int index)
    {
        using var edge = kit.At(new Vector3(0, 0.1f, 0.25f));
        kit.Drum(default, 0.13f, 0.55f, Trim, 6, 0.08f);
        kit.Ball(Vector3.Up * 0.65f, 0.26f, Paint.Glow(Assorted(index).Lighter(0.35f)), 6);
        // The chain starts and ends at 0.48 and spans 3.5, the pitch of the row in Quay, so it
        // reaches the next post at the same height. Changing one means changing the other.
        kit.Pipe([new(0, 0.48f, 0), new(0.9f, 0.3f, 0), new(1.75f, 0.24f, 0), new(2.6f, 0.3f, 0), new(3.5f, 0.48f, 0)], 0.03f, Cream, 3);
    }

    private static void House(MeshKit kit, Paint wall, int storeys, int seed)
    {
        var height = 1 + storeys * 3;
        kit.Slab(default, new(13.6f, height, 8), Paint.Bricks(wall));
        kit.Slab(Vector3.Up * height, new(14, 0.45f, 8.6f), Cream);
        kit.Slab(Vector3.Up * 3.4f, new(13.8f, 0.25f, 8.4f), Cream);
        // The turn makes local z point out towards the street, and the extra 0.02 lifts the shop
        // fronts off the wall, whose face is at -4.
        using var front = kit.At(new(0, 0, -4.02f), yaw: 180);
        kit.Row(2, 6.6f, shop => Frontages.ShopFront(kit, Assorted(seed * 2 + shop)));
        kit.Stack(storeys - 1, 3.1f, row => kit.Row(5, 2.5f, column =>
        {
            // row * 5 + column stays below 10 for the two upper floors at most, so steps of 20 per
            // house give each window its own number. A window keeps its state from one build to
            // the next.
            var isLit = Scatter.Share(seed * 20 + row * 5 + column) < 0.7f;
            kit.Upright(new(0, 5, 0), 1.4f, 1.9f, Cream);
            kit.Row(2, 0.64f, _ => kit.Upright(new(0, 5, 0.03f), 0.56f, 1.66f, isLit ? Frontages.LitPane : Navy));
        }));
    }

    private static void Skyline(Landscape land)
    {
        // Pairs of depth and greatest number of storeys. Rows further away are taller, so they
        // show above the nearer ones, and the two negative depths stand beyond the canal.
        foreach (var (depth, tallest) in (ReadOnlySpan<(int, int)>)[(34, 5), (70, 9), (115, 14), (170, 20), (-62, 6), (-100, 12)])
        {
            // Math.Abs treats both directions alike: further rows are longer and more widely
            // spaced. At depth 34 a row starts at -124 and steps by 22.25 to 28.25, more than the
            // widest tower's 16.
            for (var x = -90f - Math.Abs(depth); x < 170 + Math.Abs(depth); x += land.Between(18, 24) + Math.Abs(depth) / 8f)
            {
                // The cast applies before the multiplication, so heights are whole storeys of 3
                // units.
                var size = new Vector3(land.AnyOf(12, 16), (int)land.Between(tallest * 0.45f, tallest) * 3, 12);
                var (wall, style) = (land.AnyOf(Walls), (int)land.Between(0, 12));
                land.Put(new(x, 0, depth + land.Between(-6, 6)), kit => FarHouses.Highrise(kit, size, wall, style));
            }
        }
    }
}
