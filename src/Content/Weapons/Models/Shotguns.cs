/*
 * Builds the shotgun models as static fields, one Make callback for each gun. The callbacks share
 * no helper here; they repeat a pattern of grip, stock, body and barrels, and then add decoration.
 * Several barrels are made by mirroring or by a circle, and the bands, clamps and slabs around
 * them are sized by hand to enclose them. When a barrel's radius or spacing changes, those
 * enclosing parts need checking too.
 */
using static Vantors.Content.Weapons.Models.Enamels;
using static Vantors.Content.Weapons.Models.GunModel;

namespace Vantors.Content.Weapons.Models;

/// <summary>Shotguns.</summary>
internal static class Shotguns
{
    public static readonly GunModel Farmhand = Make(62, Slate, Brass, g =>
    {
        g.Grip(Wood);
        g.Stock(Wood);
        g.Slab(-9, 14, 4, 16, 12, Gold);
        g.Wheel(4, 10, 3.2f, 12.8f, Steel);
        g.Plate(12, Wood, 13, 3, 36, 4, 41, 10, 13, 10);
        // Centres 3.7 to each side with radius 3.9 make the barrels overlap by 0.4 in the middle,
        // so no slit shows. Together they are 15.2 wide, within the clamp's 16.
        g.Kit.Mirrored(() => g.Barrel(12, 62, 3.9f, g.Body, y: 12, x: 3.7f));
        g.Slab(48, 51, 7.5f, 16.5f, 16, Gold);
        g.Plate(7, Dark, -7, 14, -2, 16, -8, 23, -11, 21);
    }, bore: 12);

    public static readonly GunModel Doorbell = Make(72, Blue, Yellow, g =>
    {
        g.Grip(Dark);
        g.Stock(g.Body);
        g.Slab(-9, 19, 3, 18, 10, g.Body);
        g.Row(-3, 4.6f, 4, z => g.Slab(z, z + 3.6f, 7, 15, 12.5f, Paint.Gloss(Red)));
        // Caps for the shells above: 0.1 longer at each end and 0.3 wider, so that their faces
        // cover the red instead of coinciding with it. Both rows need the same start, step and
        // count.
        g.Row(-3, 4.6f, 4, z => g.Slab(z - 0.1f, z + 3.7f, 5.5f, 8, 12.8f, Gold));
        g.Barrel(18, 72, 3.8f, Steel, y: 13.5f);
        g.Tube(18, 62, 2.8f, Iron, y: 6);
        g.Pump(g.Accent, back: 22, y: 5.5f);
        g.Slab(56, 60, 2.5f, 18, 8.5f, Dark);
        g.Sights(-6, 70, 17.5f);
    }, bore: 13.5f);

    public static readonly GunModel Foghorn = Make(74, Brass, Red, g =>
    {
        g.Grip(Wood);
        g.Stock(Wood);
        g.Plate(10, Wood, -9, 4, 34, 3, 44, 8, 44, 12, -9, 15);
        g.Tube(2, 52, 4.6f, g.Body, y: 13, frontRadius: 5.4f);
        // Each part of the horn starts 1 before the last one ends, and at the radius reached
        // there: 5.4 here, then 7.8 after 8.
        g.Tube(51, 64, 5.4f, g.Body, y: 13, frontRadius: 8);
        g.Barrel(63, 74, 7.8f, g.Body, y: 13, flare: 13.5f);
        g.Bands(18, 16, 3, 6.2f, g.Accent, y: 12.5f);
        g.Wheel(0, 10, 4.5f, 11, Steel);
        g.Plate(3, Steel, -5, 13, 0, 16, -2, 22, 3, 25, -7, 25);
    }, bore: 13);

    public static readonly GunModel Sweeper = Make(68, Red, Snow, g =>
    {
        g.Grip(Dark);
        g.FrameStock(Steel);
        g.Plate(11, g.Body, -10, 4, 46, 4, 52, 9, 52, 19, -7, 19);
        g.Drum(g.Accent, z: 23, y: -5, radius: 12);
        g.Vents(26, 5, 13, 11, g.Accent);
        g.Slab(-4, 44, 18, 21, 5, Dark);
        g.Tube(50, 60, 4, Steel);
        g.Brake(68, Dark, 11);
        g.Reflex(8, 21);
    });

    public static readonly GunModel Hydra = Make(72, Lime, Violet, g =>
    {
        g.Grip(g.Accent);
        g.Stock(g.Accent);
        g.Plate(14, g.Body, -10, 4, 22, 1, 26, 12, 22, 23, 0, 21, -10, 16);
        g.Wheel(8, 12, 5, 15, Dark);
        g.Wheel(8, 12, 2.6f, 16, Gold);
        // Three barrels of radius 4.2 on a circle of 5 reach 9.2, so the two clamps of radius 10
        // hold them all.
        g.Circle(3, 5, (y, x) => g.Barrel(22, 72, 4.2f, Steel, y, x));
        g.Tube(30, 44, 10, g.Accent);
        g.Tube(59, 64, 10, g.Body);
        g.Row(2, 8, 3, z => g.Plate(3, g.Accent, z - 3, 20, z + 5, 21, z - 5, 29));
    });

    public static readonly GunModel Dragon = Make(76, Night, Ember, g =>
    {
        g.Grip(Gold);
        g.Stock(Paint.Gloss(Red));
        g.Slab(-9, 22, 3, 20, 12, g.Body);
        g.Vents(-4, 5, 12, 12, g.Light);
        g.Tube(20, 54, 6, Paint.Gloss(Red), y: 12);
        g.Bands(24, 7, 4, 6.6f, Gold, y: 12);
        g.Pump(Dark, back: 20, y: 2);
        g.Plate(14, Gold, 50, 13, 79, 15, 78, 21, 66, 21, 60, 26, 48, 22);
        g.Plate(12, Gold, 50, 13, 56, 9, 76, 7, 73, 2, 50, 3);
        g.Tube(54, 70, 4, g.Light, y: 11.5f);
        g.Wheel(61, 20, 2.2f, 14.8f, Paint.Glow(RayRed));
        // Teeth hang from 15 down to 10 at 65, 70 and 75. Their roots lie just inside the upper
        // jaw, whose lower edge rises from 13 to 15.
        g.Row(65, 5, 3, z => g.Plate(11, Snow, z, 15, z + 3.5f, 15, z + 1.8f, 10));
        // Spines start at 8, 19, 30, 41 and 52 and grow towards the front, since z / 7 lifts their
        // tips from about 26.1 to 32.4.
        g.Row(8, 11, 5, z => g.Plate(3, Gold, z - 4, 17, z + 4, 19, z - 6, 25 + z / 7));
    });
}
