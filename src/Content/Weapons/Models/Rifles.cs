/*
 * Builds the automatic rifles as static models, each from a callback that Make supplies with a
 * Gunsmith. Shared fittings such as grips, stocks, magazines, scopes and brakes come from Gunsmith
 * calls, while slabs, plates and tubes shape the rest. Where a gun ends in a Brake, its first
 * number repeats the length given to Make. Plates and wires take their outline as pairs of
 * distance and height, so numbers must be added or removed two at a time.
 */
using static Vantors.Content.Weapons.Models.Enamels;
using static Vantors.Content.Weapons.Models.GunModel;

namespace Vantors.Content.Weapons.Models;

/// <summary>Automatic rifles.</summary>
internal static class Rifles
{
    public static readonly GunModel Rookie = Make(70, Slate, Orange, g =>
    {
        g.Grip(Wood);
        g.Stock(Wood);
        g.Slab(-9, 25, 5, 17, 9, g.Body);
        g.Tube(-8, 24, 4.2f, Steel, y: 15.5f);
        g.Magazine(g.Accent, depth: 24, curve: 9);
        g.Slab(24, 46, 5.5f, 17, 10, Wood);
        g.Vents(28, 3, 13, 10);
        g.Barrel(45, 70, 2.6f, Iron);
        // Continues the tube that ended at 24 on the same height of 15.5. The wooden fore-end,
        // from 24 to 46, covers the break between them.
        g.Tube(45, 58, 1.8f, Iron, y: 15.5f);
        g.Plate(3, Dark, 56, 11, 64, 11, 63, 22, 60, 22);
    });

    public static readonly GunModel Woodpecker = Make(74, Orange, Night, g =>
    {
        g.Grip(Dark);
        g.Stock(g.Body);
        g.Slab(-9, 26, 4, 18, 9.5f, Iron);
        g.Slab(2, 14, 11, 15.5f, 10, Steel);
        g.Magazine(Steel);
        g.Plate(11, g.Body, 24, 4, 50, 6, 53, 11, 50, 18, 24, 18);
        g.Vents(29, 4, 12, 11);
        g.Tube(50, 66, 2.6f, Steel);
        g.Brake(74, Dark);
        g.Scope(-4, 22, 24, Dark);
    });

    public static readonly GunModel Longshot = Make(98, Teal, Snow, g =>
    {
        g.Grip(Dark);
        g.FrameStock(g.Body);
        g.Slab(-28, -12, 14, 19, 7, g.Accent);
        g.Plate(9.5f, g.Body, -9, 4, 36, 4, 54, 8, 54, 15, -9, 17);
        g.Magazine(Dark, depth: 12, curve: 0);
        g.Vents(28, 5, 11, 9.5f, g.Accent);
        g.Tube(52, 90, 2.6f, Iron);
        g.Brake(98, g.Accent, 9);
        g.Scope(-6, 34, 25, Dark, radius: 4);
        g.Wire(1.3f, Steel, 48, 7, 52, 3, 72, 3);
    });

    public static readonly GunModel Sandstorm = Make(72, Sand, Red, g =>
    {
        g.Grip(Dark);
        g.Plate(11, g.Body, -32, -3, -24, -3, -12, 5, 40, 4, 50, 9, 50, 17, -32, 18);
        g.Slab(-35, -31, -4, 19, 12, Dark);
        // A negative z puts the magazine behind the grip, under the long rear body.
        g.Magazine(g.Accent, z: -19, depth: 20, curve: 2);
        g.Wire(2.2f, Dark, -8, 17, -3, 26, 30, 26, 38, 17);
        g.Slab(-24, 44, 11, 13.5f, 11.4f, g.Accent);
        g.Barrel(24, 58, 4.8f, Iron, y: 1);
        // Four rings at 28, 32.5, 37 and 41.5 follow the lower barrel, so they need its height of
        // 1 and a radius above 4.8.
        g.Bands(28, 4.5f, 4, 5.3f, Dark, y: 1);
        g.Tube(49, 64, 2.8f, Steel, y: 12);
        g.Barrel(62, 72, 3.2f, Dark, y: 12, flare: 4.4f);
    }, bore: 12);

    public static readonly GunModel Bulldozer = Make(88, Green, Yellow, g =>
    {
        g.Grip(Dark);
        g.Stock(g.Body);
        g.Slab(-10, 34, 3, 20, 12, g.Body);
        g.Slab(-6, 22, 19, 23, 10, Dark);
        g.Slab(15, 33, -15, 4, 15, g.Accent);
        g.Vents(17, 3, -6, 15);
        // Five rounds are stacked from height 3 to 16.6. Centred 7.5 out, with radius 1.7, they
        // begin at 5.8, just inside the body's half width of 6, so they cling to its side. The
        // next line does the other side.
        g.Row(0, 3.4f, 5, y => g.Tube(17, 29, 1.7f, Gold, y: 3 + y, x: 7.5f));
        g.Row(0, 3.4f, 5, y => g.Tube(17, 29, 1.7f, Gold, y: 3 + y, x: -7.5f));
        g.Tube(33, 68, 5.6f, Iron);
        // Holes are dark discs right through the tube: 11.4 wide against its 11.2, so a thin face
        // shows at each side.
        g.Row(39, 6, 5, z => g.Wheel(z, 11, 1.8f, 11.4f, Ink));
        g.Barrel(66, 88, 3, Steel, flare: 4.8f);
        g.Wire(1.6f, Dark, 44, 15, 42, 26, 28, 27);
    });

    public static readonly GunModel Thunderbird = Make(92, Snow, RayBlue, g =>
    {
        g.Grip(Dark);
        g.FrameStock(Gold);
        g.Plate(12, g.Body, -12, 4, 34, 2, 46, 11, 36, 21, -6, 21);
        g.Drum(Gold, z: 22, y: -4, radius: 9);
        g.Vents(0, 7, 13, 12, g.Light);
        g.Tube(40, 84, 2.6f, g.Light);
        g.Bands(48, 8, 4, 4.6f, Dark);
        g.Plate(8, Gold, 36, 15, 94, 15, 84, 20, 30, 23);
        g.Plate(8, Gold, 36, 7, 94, 7, 84, 2.5f, 36, 1);
        // Three crest feathers get lower towards the front: z of 0, 8 and 16 gives tips at 33,
        // about 30.3 and about 27.7. Each base is 10 long in a step of 8, so neighbours overlap by
        // 2.
        g.Row(0, 8, 3, z => g.Plate(3, Paint.Gloss(Blue), z, 20, z + 10, 20, z - 8, 33 - z / 3));
    });
}
