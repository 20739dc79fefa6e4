/*
 * Builds the pistol and submachine gun models as static fields through Make and a Gunsmith
 * callback. A gun whose barrel is placed at a height of its own passes that height again as bore,
 * while the others leave both out. Details such as inlays, dials and vents are solid parts pushed
 * slightly through the body, so their width has to exceed or match that of the part they decorate.
 * Draw order is not what makes them show.
 */
using static Vantors.Content.Weapons.Models.Enamels;
using static Vantors.Content.Weapons.Models.GunModel;

namespace Vantors.Content.Weapons.Models;

/// <summary>Pistols and submachine guns.</summary>
internal static class SmallArms
{
    public static readonly GunModel Sidekick = Make(37, Silver, Orange, g =>
    {
        g.Grip(g.Accent);
        g.Slab(-7, 30, 4, 9, 7.5f, Dark);
        g.Slab(-9, 33, 8, 17, 9, g.Body);
        g.Vents(-6, 3, 12.5f, 9, Iron, step: 3.4f);
        // This inlay is 0.4 wider than the slide and 0.3 higher, so it shows at the sides and on
        // top.
        g.Slab(10, 19, 13, 17.3f, 9.4f, Iron);
        g.Barrel(30, 37, 3, Iron, y: 12);
        g.Sights(-8, 32, 17);
    }, bore: 12);

    public static readonly GunModel Marshal = Make(46, Silver, Brass, g =>
    {
        g.Grip(Wood);
        g.Plate(6.5f, g.Body, -8, 5, 19, 3, 21, 18, -2, 18, -8, 13);
        g.Tube(3, 16, 6.6f, Gold, y: 10.5f);
        // Dark chambers end at 16.4, just ahead of the cylinder's 16, and so appear as holes in
        // its face. They also reach 5.6 + 1.6 = 7.2 from the middle, past its radius of 6.6, which
        // marks its sides. Both share the height of 10.5.
        g.Circle(6, 5.6f, (y, x) => g.Tube(6, 16.4f, 1.6f, Dark, y, x), y: 10.5f);
        g.Barrel(18, 46, 3.6f, g.Body, y: 13.5f);
        g.Tube(18, 36, 2.2f, Iron, y: 8);
        g.Plate(2.5f, Dark, -6, 13, -2, 17, -9, 22, -12, 20);
        g.Sights(0, 45, 17.5f);
    }, bore: 13.5f);

    public static readonly GunModel Twin = Make(40, Teal, Snow, g =>
    {
        g.Grip(Dark);
        g.Slab(-8, 0, -22, -12, 6, g.Accent);
        g.Slab(-7, 28, 3, 9, 8, g.Accent);
        g.Plate(9, g.Body, -10, 8, 29, 8, 29, 17, -6, 17);
        g.Vents(4, 4, 12.5f, 9, g.Accent);
        g.Brake(40, Iron, 9);
        g.Sights(-5, 28, 17);
    });

    public static readonly GunModel Thumper = Make(48, Red, Snow, g =>
    {
        g.Grip(Dark);
        g.Plate(9, Iron, -8, 3, 38, 3, 44, 9, -8, 9);
        g.Plate(11, g.Body, -11, 8, 45, 8, 45, 19, -5, 19);
        // The stripe ends at 45.3 and is 11.4 wide, against 45 and 11 for the body, so it runs
        // visibly around the front.
        g.Slab(12, 45.3f, 12, 14.5f, 11.4f, g.Accent);
        g.Vents(-6, 3, 13.5f, 11, step: 4);
        g.Barrel(44, 48, 4.2f, Steel, y: 13);
        g.Scope(0, 28, 25, Dark);
    }, bore: 13);

    public static readonly GunModel Comet = Make(46, Snow, RayBlue, g =>
    {
        g.Grip(Paint.Gloss(Blue));
        g.Plate(10, g.Body, -13, 9, -7, 3, 18, 3, 22, 11, 18, 19, -7, 20);
        g.Wheel(6, 11.5f, 5.5f, 11, Dark);
        // A smaller disc must also be the wider one, 11.8 against 11, or the dark disc would cover
        // its light.
        g.Wheel(6, 11.5f, 3.8f, 11.8f, g.Light);
        g.Tube(18, 41, 2.6f, g.Light);
        g.Plate(7, Paint.Gloss(Blue), 16, 14.5f, 47, 14.5f, 41, 19, 12, 21);
        g.Plate(7, Paint.Gloss(Blue), 16, 7.5f, 47, 7.5f, 41, 3.5f, 16, 2);
        g.Plate(2.5f, g.Light, -6, 19, 6, 20, -11, 27);
    });

    public static readonly GunModel Midas = Make(50, Brass, RayRed, g =>
    {
        g.Grip(Paint.Gloss(Snow));
        g.Plate(8, g.Body, -9, 4, 20, 2, 22, 20, -2, 20, -9, 14);
        g.Tube(2, 17, 7.6f, Paint.Gloss(Night));
        // Glowing rods reach 6.5 + 1.9 = 8.4, which is 0.8 beyond the dark drum, so they show as
        // ribs along it.
        g.Circle(6, 6.5f, (y, x) => g.Tube(4, 15, 1.9f, g.Light, y, x));
        g.Plate(9, g.Body, 19, 6, 44, 8, 48, 12, 48, 19, 19, 19);
        g.Plate(2, Steel, 20, 7, 44, 9, 56, 6, 40, 0, 24, 1);
        g.Vents(24, 4, 14, 9, g.Light);
        g.Barrel(46, 50, 3.4f, Dark, y: 14.5f);
        // Three fins rise from z of 0, 7 and 14. Each base is 7 long, the same as the step, so
        // they join without gaps.
        g.Row(0, 7, 3, z => g.Plate(3, g.Body, z - 3, 19, z + 4, 19, z - 4, 26));
    }, bore: 14.5f);

    public static readonly GunModel Hornet = Make(46, Yellow, Night, g =>
    {
        g.Grip(Dark);
        g.Slab(-7, 0, -27, -12, 5.5f, Iron);
        g.Slab(-13, 32, 5, 18, 10, g.Body);
        g.Vents(12, 3, 11.5f, 10, step: 6);
        g.ForeGrip(Dark);
        g.Barrel(31, 46, 3, Iron);
        g.Tube(31, 35, 4.6f, Dark);
        g.Wire(1.2f, Steel, -12, 14, -27, 14, -28, 2, -24, 2);
        g.Sights(-10, 31, 18);
    });

    public static readonly GunModel Rattler = Make(62, Slate, Brass, g =>
    {
        g.Grip(Wood);
        g.Stock(Wood);
        g.Slab(-9, 28, 5, 17, 9, g.Body);
        g.Drum(Steel, z: 22, y: -2, radius: 11);
        g.Tube(27, 56, 2.6f, Iron);
        // Five cooling rings stand at 29, 33, 37, 41 and 45; the fore grip at 40 falls among them.
        g.Bands(29, 4, 5, 4.4f, Steel);
        g.ForeGrip(Wood, z: 40);
        g.Barrel(54, 62, 3.8f, Gold);
        g.Sights(-6, 60, 16);
    });

    public static readonly GunModel Whisper = Make(70, Violet, Lime, g =>
    {
        g.Grip(Dark);
        // One outline makes stock, body and front grip in a single piece: the dip to -6 between 20
        // and 30 is the front grip.
        g.Plate(10, g.Body, -30, -3, -18, -3, -13, 5, 16, 5, 20, -6, 30, -6, 38, 8, 38, 17, -30, 17);
        g.Slab(-33, -29, -4, 18, 11, Dark);
        g.Slab(-18, 26, 16, 21, 7, g.Accent);
        g.Vents(-24, 3, 10, 10);
        g.Wheel(25, 4, 3.5f, 10.6f, Dark);
        g.Barrel(37, 70, 5, Dark);
        g.Bands(44, 16, 2, 5.4f, g.Accent);
        g.Reflex(8, 21);
    });

    public static readonly GunModel Swarm = Make(48, Night, Ember, g =>
    {
        g.Grip(Gold);
        g.Plate(11, g.Body, -14, 8, -8, 4, 30, 4, 36, 9, 36, 19, -10, 19);
        g.Magazine(Gold, z: 20, depth: 24, curve: 8);
        g.Vents(-4, 7, 12, 11, g.Light);
        g.Barrel(34, 48, 3.2f, Gold, y: 15, mouth: g.Light);
        // The second barrel is 4 shorter and lies 7 lower. The bore follows the upper one at 15.
        g.Barrel(34, 44, 3.2f, Gold, y: 8, mouth: g.Light);
        g.Plate(3, Gold, -8, 18, 30, 18, 26, 23, -16, 25);
    }, bore: 15);
}
