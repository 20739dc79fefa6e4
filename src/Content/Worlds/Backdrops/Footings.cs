/*
 * Builds four kinds of footing, each as a pair: a method that draws into a MeshKit, and a sequence
 * of solids that repeats the shape in plain boxes. A caller hands over both halves together, as
 * HarbourCity does with Stairs and StairSolids. Crag and CragSolids both read BouldersOn, but the
 * other pairs agree only through constants and matching numbers, so a change to one half needs the
 * same change in the other. Variation comes from indices used as seeds, not from a running random
 * source.
 */
using Vantors.Content.Buildings;
using Vantors.Content.Buildings.Streets;
using Vantors.Content.Buildings.Towers;
using Vantors.Engine.Drawing;
using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Worlds.Backdrops;

/// <summary>What a world builds around a tower's plinth. It falls away steeply, as the helicopter passes low beside it.</summary>
internal static class Footings
{
    private const float Height = Facades.PlinthHeight;
    /// <summary>
    /// Half the width of Core, so whatever is placed at this z sits on the face of the wall.
    /// </summary>
    private const float Wall = 6.8f;
    private const int Steps = 10;
    private const float BarPitch = 4.4f;
    private const int Tiers = 3;
    private const float TierHeight = 0.36f;
    private const int Lagoon = 0x30D8E0;
    private const int Rock = 0x8C9CC8;
    private const int Ice = 0xB8E8FF;

    /// <summary>
    /// The pitch of a Slope turns its offset about the middle along with the box. At 45 degrees, a
    /// top at 7.14 and an offset of 4.94 come out at height 1.56 and z 8.54, near the middle of the
    /// flight. The two narrow slopes follow the beams of Stringer at x 2 and its mirror image.
    /// </summary>
    public static IEnumerable<Solid> StairSolids =>
        [Core, .. Slope(0, 3.6f, 0).Around(4), .. Slope(-2, 0.46f, 0.5f).Around(4), .. Slope(2, 0.46f, 0.5f).Around(4)];

    /// <summary>The deck, and the counters of the bars.</summary>
    public static IEnumerable<Solid> LidoSolids =>
        [Core, Solid.Soft(17, 0.34f, 17), .. Counters(-BarPitch), .. Counters(0), .. Counters(BarPitch)];

    public static IEnumerable<Solid> CragSolids => Enumerable.Range(0, 4)
        .SelectMany(side => BouldersOn(side).Select(boulder => boulder.Solid with { Yaw = side * 90 }))
        .Prepend(Core);

    /// <summary>Eight strips through the middle make a terrace with sixteen sides.</summary>
    public static IEnumerable<Solid> MoundSolids => Enumerable.Range(0, Tiers)
        .SelectMany(tier => Solid.Soft(RadiusOf(tier) * 0.39f, (tier + 1) * TierHeight, RadiusOf(tier) * 1.96f).Around(8, 180))
        .Prepend(Core);

    /// <summary>The wall below the tower's terrace.</summary>
    private static Solid Core => Solid.Soft(13.6f, Height - 0.1f, 13.6f);

    /// <summary>A flight of stairs on each side, between basement windows.</summary>
    public static void Stairs(MeshKit kit)
    {
        kit.Block(Vector3.Down, new(14, 1.45f, 14), Stone, 0.08f);
        kit.Around(4, _ =>
        {
            // Each step stands 0.3 further out and Height / 10 lower than the last. Its depth of
            // 0.4 exceeds that 0.3, so neighbours overlap and leave no gap. The 45 degrees of
            // Slope fit only while Height / Steps stays close to 0.3.
            for (var i = 1; i < Steps; i++)
                kit.Slab(new(0, 0, 6.9f + i * 0.3f), new(3.6f, (Steps - i) * Height / Steps + 0.08f, 0.4f), i % 2 == 0 ? Stone : Paving);
            kit.Mirrored(() => Stringer(kit));
        });
    }

    /// <summary>Beach bars under striped awnings, with a pool all round.</summary>
    public static void Lido(MeshKit kit)
    {
        kit.Block(default, new(22.6f, 0.2f, 22.6f), White, 0.08f);
        kit.Patch(Vector3.Up * 0.22f, 21.6f, 21.6f, Paint.Tiles(Lagoon));
        kit.Block(default, new(17, 0.34f, 17), Paint.Planks(Wood));
        kit.Around(4, side =>
        {
            using (kit.At(Vector3.Forward * Wall))
                kit.Row(3, BarPitch, i => BeachBar(kit, side * 3 + i));
            kit.Row(2, 7, i => kit.Torus(new(side - 1.5f, 0.3f, 9.7f), 0.42f, 0.18f, Assorted(side + i * 2), 10, 5));
        });
    }

    /// <summary>A snowy crag, hung with icicles.</summary>
    public static void Crag(MeshKit kit) => kit.Around(4, side =>
    {
        // i * 7 % 4 runs 0, 3, 2, 1, which gives icicles 0.4, 0.88, 0.72 and 0.56 long in turn.
        kit.Row(22, 0.62f, i => kit.Rod(new(0, Height - 0.2f, 7.08f), new(0, Height - 0.6f - i * 7 % 4 * 0.16f, 7.08f), 0.13f, Ice, 4, 0));
        foreach (var boulder in BouldersOn(side))
            boulder.Build(kit);
    });

    /// <summary>Round terraces in flower, with stepping stones on the highest and what grows in the land on the lowest.</summary>
    public static void Mound(MeshKit kit, Paint ground, Paint rim, Mesh[] growth)
    {
        kit.Stack(Tiers, TierHeight, tier =>
        {
            kit.Drum(default, RadiusOf(tier), TierHeight, rim.Lighter(tier * 0.25f), 32);
            kit.Drum(Vector3.Up * 0.26f, RadiusOf(tier) + 0.12f, 0.12f, ground, 32);
            kit.Around(40, i => kit.Spot(
                new(0, 0.39f, RadiusOf(tier) - 0.55f + Scatter.Share(i + tier) * 0.4f), 0.17f, Assorted(i + tier).Lighter(0.35f), 5));
        });
        // Outside the Stack, heights count from the ground again: two tiers of 0.36 and the 0.38
        // to the top of the third one's ground make 1.1.
        kit.Around(20, i => kit.Drum(new(0, 1.1f, 8.2f + i % 2 * 0.7f), 0.55f, 0.06f, Cream, 7));
        kit.Around(16, i =>
        {
            // The lowest terrace lies open between 11.17, the overhanging edge of the next one,
            // and 12. growth must not be empty, as a remainder by zero throws.
            using var spot = kit.At(new(0, 0.36f, 11.6f), yaw: i * 70, scale: 0.13f);
            kit.Add(growth[i % growth.Length]);
        });
    }

    /// <summary>
    /// Gives 12, 11.05 and 10.1. The 0.39 and 1.96 in MoundSolids are twice the sine and twice the
    /// cosine of 11.25 degrees: the length of a side, and the distance between opposite sides, of a
    /// sixteen-sided figure inside this circle.
    /// </summary>
    private static float RadiusOf(int tier) => 12 - tier * 0.95f;

    /// <summary>Lies on the edges of the steps, which rise as steeply as they are deep, or so much higher.</summary>
    private static Solid Slope(float x, float width, float raised) =>
        Solid.Soft(new(x, 6.14f + raised, 4.94f), new(width, 1, 4.4f)) with { Pitch = 45 };

    /// <summary>Two strips through the middle make a counter on each side.</summary>
    private static IEnumerable<Solid> Counters(float x) =>
        Solid.Soft(new(x, 0, 0), new(3.4f, 1.15f, Wall * 2 + 1.2f)).Around(2, 180);

    private static IEnumerable<Boulder> BouldersOn(int side)
    {
        for (var i = 0; i < 5; i++)
        {
            var (x, seed) = ((i - 2) * 3, side * 5 + i);
            // The row against the wall peaks in the middle: before the random share, the heights
            // are 0.8, 1.25, 1.7, 1.25 and 0.8.
            yield return new(new(x, 0, 6.7f), 1.8f, 1.7f + Scatter.Share(seed) * 0.5f - Math.Abs(i - 2) * 0.45f, seed);
            yield return new(new(x - 0.6f, 0, 8.6f + i % 2 * 0.4f), 1.2f, 0.3f + Scatter.Share(seed + 40) * 0.3f, seed + 1);
        }
    }

    private static void Stringer(MeshKit kit)
    {
        // Turned so that the profile runs outwards, from 3.2 high at z 7 to 0.6 at z 9.9, where
        // the beam on top also ends.
        using (kit.At(new(2, 0, 7), yaw: -90))
            kit.Prism([new(0, 0), new(2.9f, 0), new(2.9f, 0.6f), new(0.3f, 3.2f), new(0, 3.2f)], 0.4f, Paint.Bricks(Masonry), 0.05f);
        kit.Beam(new(2, Height + 0.22f, 7.25f), new(2, 0.62f, 9.9f), 0.46f, Trim, 0.05f);
        kit.Slab(new(4.5f, 0.9f, Wall), new(2.4f, 1.5f, 0.16f), Stone);
        using (kit.At(new(4.5f, 0, 0)))
            kit.Row(3, 0.74f, _ => kit.Sheet(new(0, 1.65f, Wall + 0.09f), 0.64f, 1.25f, Paint.Pane(Navy)));
    }

    private static void BeachBar(MeshKit kit, int seed)
    {
        kit.Slab(default, new(4.2f, 2.7f, 0.16f), Assorted(seed).Lighter(0.55f));
        kit.Sheet(new(0, 1.7f, 0.09f), 3.2f, 1.2f, Navy);
        // Counters repeats this block: 3.4 wide, topped at 0.3 + 0.85 = 1.15, with its front at
        // Wall + 0.6, which is half the length of a strip.
        kit.Block(new(0, 0.3f, 0.3f), new(3.4f, 0.85f, 0.6f), Paint.Stripes(Wood));
        kit.Row(5, 0.55f, i => kit.Drum(new(0, 1.15f, 0.35f), 0.1f, 0.3f, Assorted(seed + i), 5, 0.15f));
        kit.Row(3, 1.1f, _ => kit.Drum(new(0, 0.3f, 1.15f), 0.14f, 0.5f, White, 6, 0.26f));
        using (kit.At(new Vector3(0, 2.65f, 0.1f)))
            Frontages.Awning(kit, 7, Assorted(seed));
    }

    private sealed record Boulder(Vector3 Foot, float Radius, float Height, int Seed)
    {
        /// <summary>
        /// The corners of a square 1.5 radii wide lie about 1.06 radii out, so the box barely
        /// leaves the round rock. CragSolids sets Yaw to carry it to its side; the turn in Build is
        /// not repeated here.
        /// </summary>
        public Solid Solid => Solid.Soft(Foot, new(Radius * 1.5f, Height + 0.15f, Radius * 1.5f));

        public void Build(MeshKit kit)
        {
            using var turned = kit.At(Foot, yaw: Seed * 47);
            Paint stone = Rock;
            kit.Lathe(stone.Lighter(Seed % 3 * 0.1f), 5, new(Radius, 0), new(Radius * 0.95f, Height * 0.5f), new(Radius * 0.7f, Height));
            kit.Lathe(Trees.Snow, 5, new(Radius * 0.82f, Height - 0.12f), new(Radius * 0.66f, Height + 0.2f), new(0, Height + 0.34f));
        }
    }
}
