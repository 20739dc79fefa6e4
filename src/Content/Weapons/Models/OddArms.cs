/*
 * Builds the unusual guns as static fields in the same way as the other gun classes: Make runs a
 * callback against a Gunsmith. Guns that show what they will fire add a Load through a with
 * expression, which pairs a mesh with its place on the gun. Touching this class therefore also
 * initialises the classes that own those meshes. Bow draws the limbs and string for the bolt
 * throwers, and AlongHorn supplies the curve of one gun's horns. Where a shape goes straight to
 * the Kit, Gunsmith.At converts gun measures to the Kit's scale.
 */
using static Vantors.Content.Weapons.Models.Enamels;
using static Vantors.Content.Weapons.Models.GunModel;

namespace Vantors.Content.Weapons.Models;

/// <summary>Lasers, bolt throwers and toys.</summary>
internal static class OddArms
{
    public static readonly GunModel Zapper = Make(46, Red, RayRed, g =>
    {
        g.Grip(Dark);
        // Gunsmith.At serves twice here, first for the centre and then for the size: 34 long, 17
        // high and 16 wide. The wheel below is 16.4 wide so that it shows on both sides.
        g.Kit.Ball(Gunsmith.At(6, 12), Gunsmith.At(34, 17, 16), g.Body, 12);
        g.Wheel(5, 12, 4, 16.4f, Gold);
        g.Tube(20, 42, 2, Steel, y: 12);
        // Rings shrink towards the front: i = 0, 1, 2 starts them at 24, 30 and 36 with radii 7.5,
        // 6 and 4.5.
        g.Row(0, 1, 3, i => g.Tube(24 + i * 6, 26 + i * 6, 7.5f - i * 1.5f, Gold, y: 12));
        g.Orb(44, 12, 7.5f, g.Light);
        g.Plate(2.5f, Steel, -6, 17, 12, 19, 0, 26, -14, 28);
    }, bore: 12);

    public static readonly GunModel Icicle = Make(76, Snow, RayBlue, g =>
    {
        g.Grip(Dark);
        g.FrameStock(Paint.Gloss(Azure));
        g.Plate(11, g.Body, -10, 4, 34, 3, 42, 11, 34, 19, -6, 19);
        g.Slab(-2, 30, 9.5f, 13, 11.5f, g.Light);
        g.Tube(2, 26, 4.4f, g.Light, y: 23);
        g.Bands(0, 12.5f, 3, 5.2f, Iron, y: 23);
        g.Tube(38, 54, 6, Paint.Gloss(Azure));
        g.Tube(53, 78, 4.6f, g.Light, frontRadius: 0.6f);
        g.Circle(3, 7, (y, x) => g.Tube(46, 70, 2.2f, Steel, y, x, frontRadius: 0.6f));
        g.ForeGrip(Dark);
    });

    public static readonly GunModel Firefly = Make(74, Night, RayGreen, g =>
    {
        g.Grip(Dark);
        g.Stock(Paint.Gloss(Walnut));
        g.Slab(-9, 20, 3, 19, 12, g.Body);
        // Row gives -3, 5 and 13; each cell is 5 long in a step of 8, which leaves gaps of 3.
        g.Row(-3, 8, 3, z => g.Slab(z, z + 5, 18, 28, 5, g.Light));
        g.Wheel(6, 11, 5, 13, Gold);
        g.Wheel(6, 11, 3.4f, 13.6f, Snow);
        g.Tube(19, 58, 5, g.Light);
        g.Bands(21, 6, 6, 7, Paint.Gloss(Orange));
        g.Barrel(56, 66, 4, Steel, flare: 13, mouth: Iron);
        g.Tube(64, 72, 1.4f, Steel);
        g.Orb(73, 11, 7, g.Light);
        g.Wire(1.5f, Paint.Gloss(Lime), 16, 4, 22, -5, 42, -5, 52, 5);
    });

    public static readonly GunModel Eclipse = Make(84, Night, RayViolet, g =>
    {
        g.Grip(Gold);
        g.Plate(8, g.Body, -8, 17, -8, 5, -22, 4, -34, -7, -30, 10, -35, 22);
        g.Slab(-9, 16, 4, 18, 11, g.Body);
        g.Wheel(26, 11, 15, 9, Gold);
        g.Wheel(26, 11, 12, 10.5f, g.Light);
        // Set 2 ahead of the lit disc, the dark one leaves an uneven rim: 5 wide behind (14 to 19)
        // and only 1 wide in front (37 to 38). Each disc is wider across the gun than the one
        // before, or it would be buried.
        g.Wheel(28, 11, 9, 12, Ink);
        g.Tube(38, 78, 2.8f, g.Light);
        g.Plate(9, g.Body, 34, 17, 62, 17, 90, 14, 68, 25, 42, 28, 28, 33);
        g.Plate(9, g.Body, 34, 5, 62, 5, 90, 8, 68, -3, 42, -6, 34, -8);
        g.Vents(44, 5, 21.5f, 9, Gold);
        g.Orb(78, 11, 7, g.Light);
    });

    public static readonly GunModel Bramble = Make(58, Walnut, Green, g =>
    {
        g.Grip(Wood);
        g.Stock(Wood);
        g.Plate(8, Wood, -9, 4, 40, 5, 54, 8, 54, 13, -9, 14);
        g.Slab(42, 52, 6, 15, 10, Steel);
        g.Slab(-4, 4, 12, 18, 6, Steel);
        Bow(g, g.Accent, span: 34, y: 13);
        // The load lies at height 16 because Bow ties its string at 16, whatever height the limbs
        // have.
        g.Wire(1.2f, Steel, 52, 8, 60, 5, 60, -4, 50, -2, 48, 6);
    }, bore: 16) with
    { Load = (Missiles.Bolt, Gunsmith.At(30, 16)) };

    public static readonly GunModel Handyman = Make(46, Yellow, Night, g =>
    {
        g.Grip(Dark);
        g.Plate(13, g.Body, -14, 7, -9, 4, 28, 4, 34, 9, 34, 19, 26, 24, -10, 24, -14, 20);
        g.Vents(-8, 4, 15, 13);
        g.Wheel(21, 14, 5, 14, Paint.Gloss(Red));
        g.Tube(33, 40, 6, Steel, y: 13, frontRadius: 3.5f);
        g.Barrel(38, 46, 2.6f, Iron, y: 13);
        g.Plate(5, Steel, 30, 6, 38, 6, 12, -19, 4, -19);
        g.Slab(-14, 13, -22, -13, 11, g.Body);
        g.Wire(1.7f, Paint.Gloss(Red), -13, 14, -21, 10, -22, -8, -13, -17);
    }, bore: 13);

    public static readonly GunModel Nightwatch = Make(62, Night, Red, g =>
    {
        g.Grip(g.Accent);
        g.FrameStock(Steel);
        g.Plate(10, g.Body, -9, 3, 44, 3, 58, 9, 58, 13, -9, 15);
        g.Vents(22, 5, 8.5f, 10, g.Accent);
        g.Wheel(6, 9, 7.5f, 12, Steel);
        g.Wheel(6, 9, 3, 15, g.Accent);
        // Two bows at heights 19 and 7 share one string point, so the four string halves meet
        // behind the stake.
        Bow(g, Steel, span: 38, y: 19);
        Bow(g, g.Accent, span: 32, y: 7);
        g.Plate(11, g.Body, 44, 4, 54, 4, 56, 25, 50, 21, 44, 25);
    }, bore: 17) with
    { Load = (Missiles.Stake, Gunsmith.At(34, 17)) };

    public static readonly GunModel Phoenix = Make(64, Brass, Ember, g =>
    {
        g.Grip(Paint.Gloss(Red));
        g.Plate(8, Paint.Gloss(Red), -8, 15, -8, 5, -20, 2, -35, -8, -28, 5, -37, 9, -28, 12, -34, 22);
        g.Plate(10, g.Body, -9, 4, 42, 3, 66, 9, 56, 14, -9, 15);
        g.Vents(14, 6, 9, 10, g.Light);
        g.Scope(-6, 18, 25, g.Body);
        Bow(g, g.Body, span: 42, y: 13);
        // Row counts i from 0 to 3, and the squared term bends the line of roots backwards: 47,
        // 46, 43, 38. The tips move out from 16 to 46 and up from 22 to 31, so the feathers fan
        // out, and mirroring makes the other wing.
        g.Kit.Mirrored(() => g.Row(0, 1, 4, i => g.Kit.Rod(
            Gunsmith.At(47 - i * i, 13, 10 + i * 8), Gunsmith.At(34 - i * 5, 22 + i * 3, 16 + i * 10), 0.035f, g.Light, 6, 0.005f)));
    }, bore: 16) with
    { Load = (Missiles.FireBolt, Gunsmith.At(34, 16)) };

    public static readonly GunModel Splatter = Make(64, Azure, Pink, g =>
    {
        g.Grip(g.Accent);
        g.Kit.Capsule(Gunsmith.At(-28, 7), Gunsmith.At(-12, 9), 0.07f, Paint.Gloss(Yellow));
        g.Slab(-10, 32, 4, 18, 11, g.Body);
        // The term i % 2 * 4 - 2 is -2 or 2, so the spots alternate between heights 9 and 13. Row
        // hands over a float, hence the cast before indexing.
        g.Row(0, 1, 4, i => g.Wheel(i * 8, 11 + (i % 2 * 4 - 2), 2.8f, 11.6f, Missiles.BallColors[(int)i]));
        g.Tube(31, 56, 3.6f, Snow);
        g.Barrel(52, 64, 4, g.Accent, flare: 6.5f);
        g.ForeGrip(Paint.Gloss(Lime));
        g.Slab(8, 16, 17, 23, 7, Dark);
        g.Orb(12, 33, 25, Paint.Glass(Snow));
        // Six balls wind upwards, each turned 130 further and 2 higher. They reach 5.5 + 4 = 9.5
        // sideways, within the glass's 12.5. The count equals the length of BallColors; a seventh
        // ball would index past its end.
        g.Row(0, 1, 6, i =>
            g.Orb(12 + Mathx.Cos(i * 130) * 5.5f, 27 + i * 2, 8, Paint.Gloss(Missiles.BallColors[(int)i]), Mathx.Sin(i * 130) * 5.5f));
    });

    public static readonly GunModel Purrsuader = Make(56, Pink, Snow, g =>
    {
        g.Grip(g.Accent);
        g.Wire(3, g.Body, -10, 14, -24, 10, -32, 16, -30, 28);
        g.Orb(-30, 29, 8, g.Accent);
        g.Orb(2, 16, 27, g.Body);
        g.Barrel(2, 46, 13.4f, g.Body, y: 16);
        g.Bands(38, 3, 3, 14.6f, g.Accent, y: 16);
        g.Wheel(15, 14, 4.2f, 27.4f, Snow);
        g.Row(0, 1, 3, i => g.Wheel(10 + i * 5, 20 + i % 2, 1.8f, 26.4f, Snow));
        g.ForeGrip(g.Accent);
    }, bore: 16) with
    { Load = (Animals.Kitten, Gunsmith.At(50, 18)) };

    public static readonly GunModel Shepherd = Make(66, Snow, Azure, g =>
    {
        g.Grip(Wood);
        g.Wire(2.6f, Wood, -6, 11, -26, 11, -33, 7, -34, -1, -28, -5, -23, -1);
        g.Slab(-9, 34, 4, 14, 9, Wood);
        // Turning 125 for each tuft scatters the twelve around the stock instead of lining them up
        // in rows.
        g.Row(0, 1, 12, i => g.Orb(i * 2.8f, 17 + Mathx.Cos(i * 125) * 5, 15, Snow, Mathx.Sin(i * 125) * 5));
        g.Tube(34, 54, 5, g.Accent, y: 15);
        g.Barrel(52, 66, 5, Gold, y: 15, flare: 10);
        g.Kit.Mirrored(() => g.Kit.Pipe([.. Enumerable.Range(0, 9).Select(AlongHorn)], 0.026f, Sand));
        g.Tube(42, 46, 5.6f, Paint.Gloss(Red), y: 15);
        g.Orb(44, 6, 8, Gold);
    }, bore: 15);

    public static readonly GunModel Discus = Make(62, Blue, Yellow, g =>
    {
        g.Grip(Dark);
        g.FrameStock(g.Accent);
        g.Plate(12, g.Body, -10, 4, 36, 2, 54, 8, 54, 13, 14, 14, 8, 23, -6, 23);
        g.Vents(-4, 3, 15, 12, g.Accent);
        g.Kit.Mirrored(() => g.Kit.Pipe(
            [Gunsmith.At(10, 15, 4), Gunsmith.At(18, 15, 18), Gunsmith.At(36, 15, 23), Gunsmith.At(62, 15, 22)], 0.025f, Steel));
        // The lamps sit at 62, 15, 22, the last point of the rails above, and have to move with
        // it.
        g.Kit.Mirrored(() => g.Orb(62, 15, 7, g.Light, x: 22));
        g.ForeGrip(Dark);
    }, bore: 16) with
    { Load = (Missiles.Buckler, Gunsmith.At(38, 15)) };

    /// <summary>
    /// Gives one point of a spiral that tightens as it moves outwards. Step 0 lies at 45, 20, 5
    /// with radius 9; step 8 has turned 400, a full turn and 40 more, with radius 3.4 and 13 out to
    /// the side. The radius would reach zero near step 13, so a longer horn needs a smaller shrink.
    /// </summary>
    private static Vector3 AlongHorn(int step)
    {
        var (angle, radius) = (step * 50, 9 - step * 0.7f);
        return Gunsmith.At(36 + Mathx.Cos(angle) * radius, 20 + Mathx.Sin(angle) * radius, 5 + step);
    }

    /// <summary>Two limbs across the front of a stock, drawn.</summary>
    private static void Bow(Gunsmith g, Paint paint, float span, float y) => g.Kit.Mirrored(() =>
    {
        // One side is drawn and mirrored. With span 34 and y 13 the limb runs from the middle at
        // 48 through a bend 18.7 out to a tip 34 out, swept back to 32 and raised to 15. The first
        // piece ends at radius 0.028, where the second begins. The string's inner end is fixed at
        // 2, 16 and does not follow y.
        var (root, bend, tip) = (Gunsmith.At(48, y), Gunsmith.At(45, y, span * 0.55f), Gunsmith.At(32, y + 2, span));
        g.Kit.Capsule(root, bend, 0.034f, paint, 8, 0.028f);
        g.Kit.Capsule(bend, tip, 0.028f, paint, 8, 0.02f);
        g.Kit.Ball(tip, 0.06f, Gold, 8);
        g.Kit.Rod(tip, Gunsmith.At(2, 16), 0.006f, Snow, 4);
    });
}
