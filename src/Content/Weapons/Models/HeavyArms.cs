/*
 * Builds each heavy gun's model once, as a static field, by handing Make two overall colours and a
 * callback that lays parts on a Gunsmith. Parts are placed by distance along the gun, then height,
 * then width or radius, and joined tubes overlap by a unit or so to leave no gap. Guns carried on
 * the shoulder begin with Launcher and those with a ring of barrels with Rotary; the callback then
 * adds what sets one gun apart. The length and bore given to Make are typed separately from the
 * parts, so moving a barrel means changing both.
 */
using static Vantors.Content.Weapons.Models.Enamels;
using static Vantors.Content.Weapons.Models.GunModel;

namespace Vantors.Content.Weapons.Models;

/// <summary>Grenade and rocket launchers, and miniguns.</summary>
internal static class HeavyArms
{
    /// <summary>A tube that rests on the shoulder lies higher than a barrel.</summary>
    private const float Shoulder = 17;

    /// <summary>
    /// Bands take a start, a step and a number, so 12, 39, 2 puts rings at 12 and 51. Their radius
    /// of 7.9 has to stay above the barrel's 7.2, or they sink into it.
    /// </summary>
    public static readonly GunModel Plopper = Make(58, Green, Yellow, g =>
    {
        g.Grip(Wood);
        g.Stock(Wood);
        g.Slab(-9, 13, 4, 17, 11, Iron);
        g.Barrel(10, 58, 7.2f, g.Body, y: 13);
        g.Bands(12, 39, 2, 7.9f, g.Accent, y: 13);
        g.Plate(11, Wood, 14, 2, 36, 2, 42, 9, 14, 9);
        g.Plate(5, Dark, 26, 19, 31, 19, 28, 30, 25.5f, 30);
    }, bore: 13);

    /// <summary>
    /// Six chambers of radius 4.4 on a circle of radius 8 reach 12.4 from its middle, which the
    /// bands of 12.8 just enclose. That circle is centred at height 9, while barrel and bore both
    /// lie at 15.
    /// </summary>
    public static readonly GunModel Carousel = Make(68, Sand, Orange, g =>
    {
        g.Grip(Dark);
        g.FrameStock(g.Body);
        g.Plate(9, g.Body, -9, 4, 13, 2, 13, 22, -2, 22, -9, 16);
        g.Circle(6, 8, (y, x) => g.Tube(13, 34, 4.4f, g.Accent, y, x), y: 9);
        g.Bands(11, 22, 2, 12.8f, Iron, y: 9);
        g.Barrel(34, 68, 5.8f, g.Body, y: 15);
        g.Bands(44, 17, 2, 6.4f, Dark, y: 15);
        g.ForeGrip(Dark, z: 44);
        g.Reflex(4, 22);
    }, bore: 15);

    public static readonly GunModel Broadside = Make(66, Night, Brass, g =>
    {
        g.Grip(Wood);
        g.Stock(Wood, back: -28);
        g.Plate(13, Wood, -9, 3, 38, 1, 42, 9, -9, 12);
        // An orb is sized by its full width: 24 gives a radius of 12, a little over the barrel's
        // 11.8, so it rounds off the rear end.
        g.Orb(8, 18, 24, g.Body);
        g.Barrel(8, 60, 11.8f, g.Body, y: 18, flare: 8.6f);
        g.Barrel(58, 66, 10.6f, g.Accent, y: 18);
        g.Bands(14, 16, 2, 12, g.Accent, y: 18);
        g.Wheel(24, 7, 7.5f, 24, Paint.Gloss(Red));
        g.Wheel(24, 7, 2.8f, 26, Gold);
        g.Wire(1, Sand, 4, 28, 2, 35, -3, 37);
        g.Orb(-4, 37, 5, Paint.Glow(Ember));
    }, bore: 18);

    public static readonly GunModel Meltdown = Make(70, Snow, RayGreen, g =>
    {
        g.Grip(Dark);
        g.FrameStock(Paint.Gloss(Yellow));
        g.Plate(13, g.Body, -11, 4, 16, 2, 16, 22, -4, 22);
        g.Vents(-3, 3, 13, 13);
        g.Orb(27, 13, 25, g.Light);
        // The orb reaches 12.5 from the axis, and rods of radius 2 on a circle of 12 stand out to
        // 14, so they form a cage around it.
        g.Circle(4, 12, (y, x) => g.Tube(12, 42, 2, Iron, y, x), y: 13);
        g.Bands(13, 25, 2, 13, Paint.Gloss(Yellow), y: 13);
        g.Tube(40, 60, 10, g.Body, y: 13, frontRadius: 7.5f);
        g.Barrel(59, 70, 8, Dark, y: 13, flare: 10.5f, mouth: g.Light);
        g.ForeGrip(Dark, z: 44);
    }, bore: 13);

    public static readonly GunModel Firecracker = Make(66, Green, Red, g =>
    {
        Launcher(g);
        g.Tube(-34, 48, 6.4f, g.Body, Shoulder);
        g.Tube(-48, -32, 10.5f, Iron, Shoulder, frontRadius: 6);
        g.Tube(-16, 8, 7.6f, Wood, Shoulder);
        g.Bands(14, 28, 2, 7.2f, Gold, Shoulder);
        // This tube widens to 10 and the next starts at 10 before tapering to 1. Equal radii at
        // the joint make the two read as one warhead.
        g.Tube(46, 58, 5, Snow, Shoulder, frontRadius: 10);
        g.Tube(57, 82, 10, g.Accent, Shoulder, frontRadius: 1);
        g.Plate(3, Dark, 24, 22, 30, 22, 28, 33, 25, 33);
    }, Shoulder);

    /// <summary>
    /// Only parts that name Shoulder follow it when it changes. The lower tube at 12.5, the eyes at
    /// 22 and the back fin have heights of their own and would be left behind.
    /// </summary>
    public static readonly GunModel Barracuda = Make(72, Azure, Snow, g =>
    {
        Launcher(g);
        g.Tube(-42, 0, 6, g.Body, Shoulder, frontRadius: 9.5f);
        g.Barrel(-1, 70, 9.5f, g.Body, Shoulder, flare: 11.5f, mouth: Paint.Gloss(Red));
        g.Tube(0, 62, 7.5f, g.Accent, y: 12.5f);
        g.Circle(10, 9.4f, (y, x) => g.Tube(69, 76, 2.2f, Snow, y, x, frontRadius: 0.3f), Shoulder);
        g.Wheel(54, 22, 3.6f, 21.5f, Snow);
        g.Wheel(55, 22, 1.8f, 22.5f, Ink);
        g.Vents(28, 3, Shoulder, 20.4f, Paint.Gloss(Blue));
        g.Plate(3.5f, Paint.Gloss(Blue), 8, 25, 34, 25, 20, 37, 6, 42);
        g.Plate(3.5f, Paint.Gloss(Blue), -34, Shoulder, -52, 37, -47, Shoulder, -52, 1);
    }, Shoulder);

    public static readonly GunModel Finale = Make(60, Violet, Brass, g =>
    {
        Launcher(g);
        g.Slab(-30, 48, 7, 33, 22, g.Body);
        g.Slab(-36, -28, 6, 34, 24, Dark);
        g.Slab(44, 53, 6, 34, 24, g.Accent);
        g.Vents(-20, 4, 20, 22, g.Accent, step: 6);
        g.Wheel(24, 20, 7, 23, Snow);
        g.Wheel(24, 20, 4, 24, Paint.Gloss(Red));
        // Row yields heights 14 and 26, and mirroring doubles each, so four rockets show. The bore
        // of 20 is the midpoint of both the rows and the box, which spans 7 to 33.
        g.Row(14, 12, 2, y => g.Kit.Mirrored(() => g.Tube(52, 68, 4.8f, Paint.Gloss(Red), y, x: 5.6f, frontRadius: 0.8f)));
        g.Reflex(10, 33);
    }, bore: 20);

    public static readonly GunModel Lawnmower = Make(84, Red, Yellow, g =>
    {
        // The length repeats the 84 given to Make, and the two must change together.
        Rotary(g, length: 84, barrels: 6, Steel);
        g.Bands(48, 26, 2, 10.4f, g.Accent);
        g.Bands(-4, 3, 2, 13, Dark);
        g.Slab(12, 32, -17, 1, 17, Paint.Gloss(Green));
        g.Vents(15, 3, -9, 17, g.Accent);
    });

    public static readonly GunModel Hurricane = Make(94, Snow, RayBlue, g =>
    {
        Rotary(g, length: 94, barrels: 8, Gold);
        // The core's radius of 4.6 overlaps the inner side of the barrel ring, which begins at 6.6
        // - 2.6 = 4, and it stops 8 short of the muzzles.
        g.Tube(30, 86, 4.6f, g.Light);
        g.Tube(30, 50, 13.5f, Paint.Gloss(Blue), frontRadius: 10.5f);
        g.Bands(66, 19, 2, 10.6f, Paint.Gloss(Blue));
        g.Bands(-6, 7, 4, 12.9f, g.Light);
        g.Wheel(20, -10, 12, 18, Paint.Gloss(Blue));
        g.Wheel(20, -10, 7, 19.5f, g.Light);
        g.Wheel(20, -10, 3.5f, 21, Gold);
    });

    private static void Launcher(Gunsmith g)
    {
        g.Grip(Dark);
        g.Slab(-7, 26, 5, 11, 7, Dark);
        g.ForeGrip(Dark, z: 20);
    }

    /// <summary>
    /// Lays the housing, a collar and a ring of barrels. The ring reaches 6.6 + 2.6 = 9.2, inside
    /// the collar's 10.8, and starts at 36 so that the collar, ending at 38, covers the rear ends.
    /// With eight barrels the centres are about 5.05 apart, less than a barrel's width of 5.2, so
    /// more of them would merge further.
    /// </summary>
    private static void Rotary(Gunsmith g, float length, int barrels, Paint metal)
    {
        g.Grip(Dark);
        g.Tube(-10, 32, 12.4f, g.Body);
        g.Tube(-17, -9, 7, Iron, frontRadius: 11);
        g.Tube(31, 38, 10.8f, Iron);
        g.Circle(barrels, 6.6f, (y, x) => g.Barrel(36, length, 2.6f, metal, y, x));
        g.Wire(1.8f, Dark, 4, 21, 8, 29, 26, 29, 30, 21);
    }
}
