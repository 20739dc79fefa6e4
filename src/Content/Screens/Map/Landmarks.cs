/*
 * Composes the landmarks out of simple solids, by chaining calls on a new Toy. The order of the
 * calls is the order of painting, so what stands behind comes first and details come last.
 * Coordinates are relative to the toy's foot, with Y upwards, and parts are stacked by hand: a
 * roof starts where its block's base plus height ends. Moving or stretching one part therefore
 * means moving those that rest on it. Each property or method builds its toy anew at each use, and
 * Island places and scales the result.
 */
using Vantors.Content.Screens.Kit;
using static Vantors.Content.Screens.Map.Toys;

namespace Vantors.Content.Screens.Map;

/// <summary>The big thing that each island is known by. They are about 220 wide and high.</summary>
internal static class Landmarks
{
    private static readonly int[] Gaudy = [Red, Yellow, Blue, Green];

    /// <summary>
    /// The drums stack by base and height: 20 + 40 = 60, 60 + 36 = 96, 96 + 36 = 132. The lamp and
    /// the peak each start 2 above the part below.
    /// </summary>
    public static Toy Lighthouse => new Toy().Shadow(190).Post(0, -22, 130, 50, Stone, 22).Drum(0, 20, 66, 40, White, White)
        .Drum(0, 60, 60, 36, Red, Red).Drum(0, 96, 54, 36, White, White).Drum(0, 132, 70, 8, Red, Red).Drum(0, 142, 40, 28, Lamp, Lamp)
        .Peak(0, 172, 62, 34, Red).Block(62, -4, 44, 36, 30, Cream, Blue).Roof(62, 26, 44, 36, 22, Red, Cream);

    /// <summary>
    /// The orange braces meet the legs where they lean: at height 40 the left leg is at about -58,
    /// at 80 the right one is at about -31, and at 120 the left one is at about -48.
    /// </summary>
    public static Toy Crane => new Toy().Shadow(220).Stick(-62, 0, -44, 160, 11, Yellow).Stick(-22, 0, -40, 160, 11, Yellow)
        .Stick(-58, 40, -30, 80, 6, Orange).Stick(-30, 80, -48, 120, 6, Orange).Stick(-42, 200, 90, 164, 3, White)
        .Stick(-42, 160, -42, 200, 9, Yellow).Stick(-96, 160, 96, 160, 14, Yellow).Post(-84, 132, 30, 28, Steel)
        .Post(-26, 124, 32, 30, Glass)
        .Stick(64, 156, 64, 112, 3, White).Block(64, 78, 50, 28, 24, Red).Block(40, 0, 64, 32, 26, Blue).Block(4, -24, 64, 32, 26, Green);

    /// <summary>
    /// The point (0, 116) is the hub of the hoop, spokes, legs and cap alike, so the wheel can move
    /// only if they all change together. Cabin colours repeat after four, so cabin 5 is yellow
    /// again.
    /// </summary>
    public static Toy FerrisWheel
    {
        get
        {
            var toy = new Toy().Shadow(190).Hoop(0, 116, 164, 7, White);
            return toy.Wheel(0, 116, 86, 8, -14, (i, x, y) => toy.Stick(0, 116, x, y, 4, White).Ball(x, y, 32, Gaudy[i % Gaudy.Length]))
                .Stick(0, 116, -42, 0, 11, Pink).Stick(0, 116, 42, 0, 11, Pink).Ball(0, 116, 28, Yellow).Post(0, -14, 120, 20, Violet, 8);
        }
    }

    public static Toy Airport => new Toy().Patch(10, -4, 270, Color.Hex(0x7C88C4)).Drum(-62, 20, 36, 110, White, White)
        .Drum(-62, 128, 68, 28, Glass, Red).Flag(-62, 160, 40, Orange).Block(34, 30, 84, 64, 40, Stone, Glass)
        .Roof(34, 70, 84, 64, 22, Blue, White).Sign(Icons.Helicopter, 24, 2, 130);

    public static Toy Stadium => new Toy().Shadow(260).Stick(-96, 40, -96, 130, 6, Steel).Stick(96, 40, 96, 130, 6, Steel)
        .Post(-96, 124, 38, 22, Lamp).Post(96, 124, 38, 22, Lamp).Drum(0, 10, 220, 42, Blue, White).Disc(0, 52, 194, Red)
        .Disc(0, 47, 140, Green).Stick(0, 22, 0, 72, 3, White).Post(0, -38, 36, 30, Cream, 10).Flag(0, 100, 50, Yellow);

    public static Toy Volcano => new Toy().Shadow(280).Peak(-66, 14, 120, 90, 0x8C6478).Peak(6, 16, 220, 190, 0x9C6C74)
        .Stick(6, 150, -12, 96, 14, Orange).Stick(-12, 96, -4, 40, 11, Red).Stick(10, 150, 36, 92, 11, Orange)
        .Post(6, 140, 66, 30, Orange, 14)
        .Disc(6, 164, 52, Yellow).Ball(4, 196, 40, Stone).Ball(30, 214, 46, White).Ball(-16, 220, 32, White);

    /// <summary>
    /// The body stands at x = 14 and the fins at 14 + 20 and 14 - 20, with opposite widths to
    /// mirror them. The glass is laid on a larger steel ball, which leaves a rim of 4.5 around it.
    /// </summary>
    public static Toy Rocket => new Toy().Shadow(210).Drum(0, -6, 160, 14, Steel, Stone).Block(-58, 16, 22, 22, 150, Orange, Cream)
        .Stick(-50, 130, 0, 130, 7, Orange).Sail(34, 14, 30, 70, Red).Sail(-6, 14, -30, 70, Red).Post(14, 20, 54, 160, White, 24)
        .Peak(14, 166, 50, 52, Red).Ball(14, 126, 30, Steel).Ball(14, 126, 21, Glass).Post(14, 56, 54, 14, Red, 0);

    /// <summary>
    /// The telescope comes before the dome, which then covers its lower end.
    /// </summary>
    public static Toy Observatory => new Toy().Shadow(220).Stick(10, 110, 78, 178, 26, Yellow).Ball(80, 180, 30, Glass)
        .Ball(0, 84, 132, White).Stick(22, 90, 30, 132, 18, Steel).Disc(0, 6, 148, Violet).Post(0, 6, 148, 62, Violet, 0)
        .Stick(-72, 68, 72, 68, 12, Stone).Post(0, -24, 32, 48, Lamp, 12).Ball(-46, 28, 18, Lamp).Ball(46, 28, 18, Lamp);

    public static Toy Factory => new Toy().Shadow(250).Drum(34, 50, 30, 120, Red, Steel).Drum(76, 36, 28, 100, White, Steel)
        .Ball(42, 196, 34, White).Ball(66, 212, 42, White).Block(0, 4, 120, 80, 58, 0xE07850, Lamp).Roof(0, 62, 120, 80, 30, Steel, Cream)
        .Drum(76, -22, 54, 40, Teal, White);

    /// <summary>
    /// The white cap ends at the same tip as the great pyramid, 132 + 40 = 16 + 156, and has nearly
    /// the same slope, so its sides run flush.
    /// </summary>
    public static Toy Pyramids => new Toy().Shadow(280).Peak(70, 44, 130, 96, 0xFFC860).Peak(-20, 16, 210, 156, 0xFFD470)
        .Peak(-20, 132, 54, 40, White).Peak(82, -14, 76, 54, 0xFFC860);

    public static Toy BigTop => new Toy().Shadow(250).Drum(0, 6, 180, 52, Cream, Red).Post(-58, -22, 22, 62, Red).Post(58, -22, 22, 62, Red)
        .Post(0, -34, 44, 56, Violet, 16).Peak(0, 62, 210, 100, Red).Peak(0, 112, 106, 52, White).Flag(0, 162, 44, Yellow);

    public static Toy Windmill(int color)
    {
        var toy = new Toy().Shadow(200).Block(66, 10, 60, 46, 36, Red, White).Roof(66, 46, 60, 46, 26, Steel, Red)
            .Drum(-20, 0, 76, 116, Cream, Cream).Post(-20, -16, 22, 36, Wood, 9).Peak(-20, 118, 96, 52, color);
        // The callback gets the tip of a blade. The cloth runs to it from halfway out: with the
        // hub at (-20, 122) and a tip at (62, 122), it starts at (21, 122). Both halves of that
        // sum repeat the hub's position.
        return toy.Wheel(-20, 122, 82, 4, 32, (_, x, y) => toy.Stick(-20, 122, x, y, 7, Wood)
            .Stick((x - 20) / 2, (y + 122) / 2, x, y, 24, color))
            .Ball(-20, 122, 18, Yellow);
    }

    /// <summary>
    /// The mast starts on the middle tower's roof, at 36 + 170 = 206, and the yellow disc lies on
    /// the right one's, at -6 + 92 = 86.
    /// </summary>
    public static Toy Towers(int first, int second, int third, int windows) => new Toy().Shadow(250)
        .Block(0, 36, 54, 54, 170, first, windows).Stick(0, 206, 0, 250, 4, White).Ball(0, 252, 11, Red)
        .Block(-68, 4, 52, 40, 120, second, windows).Block(62, -6, 54, 54, 92, third, windows).Disc(62, 86, 56, Yellow);

    /// <summary>
    /// Each snowcap shares its mountain's tip: 126 + 48 = 34 + 140 and 144 + 72 = 16 + 200. Change
    /// a mountain's height and its cap must follow.
    /// </summary>
    public static Toy Mountains(int color) => new Toy().Shadow(290).Peak(66, 34, 150, 140, color).Peak(66, 126, 52, 48, White)
        .Peak(-24, 16, 200, 200, color).Peak(-24, 144, 72, 72, White).Flag(-24, 214, 34, Red);

    public static Toy Castle(int wall, int roofs) => new Toy().Shadow(260).Block(0, 34, 58, 58, 110, wall, Steel)
        .Peak(0, 146, 112, 62, roofs)
        .Flag(0, 206, 36, Yellow).Post(0, -14, 150, 66, wall).Post(0, -14, 38, 48, Wood, 15)
        .Drum(-78, -8, 46, 88, wall, wall).Peak(-78, 82, 62, 52, roofs).Drum(78, -8, 46, 88, wall, wall).Peak(78, 82, 62, 52, roofs);

    public static Toy ClockTower(int roofs) => new Toy().Shadow(250).Block(44, 26, 100, 56, 52, Cream, Blue)
        .Roof(44, 78, 100, 56, 32, roofs, Cream)
        .Block(-36, 0, 48, 48, 140, 0xFFC890).Peak(-36, 142, 98, 70, roofs).Sign(Icons.Clock, -36, 94, 52).Post(-56, -8, 18, 32, Wood, 8);

    /// <summary>
    /// Each roof starts 4 above its storey, as in 0 + 48 + 4 = 52, and the roofs narrow from 210 to
    /// 156 to 108.
    /// </summary>
    public static Toy Pagoda(int roofs) => new Toy().Shadow(230).Block(0, 0, 84, 84, 48, Cream, Red).Peak(0, 52, 210, 44, roofs)
        .Block(0, 72, 56, 56, 38, Cream, Red).Peak(0, 114, 156, 38, roofs).Block(0, 132, 36, 36, 30, Cream, Red)
        .Peak(0, 166, 108, 42, roofs)
        .Ball(0, 212, 16, Yellow);

    public static Toy GreatTree(int leaves) => new Toy().Shadow(240).Post(0, -10, 48, 110, Wood, 14).Ball(-62, 122, 96, leaves)
        .Ball(62, 126, 96, leaves).Ball(0, 166, 126, leaves).Stick(-52, 72, 52, 72, 9, Wood).Block(0, 88, 44, 40, 30, Cream, Blue)
        .Roof(0, 118, 44, 40, 24, Red, Cream);
}
