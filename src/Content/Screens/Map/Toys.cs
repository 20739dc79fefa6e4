/*
 * Composes the map's props out of Toy's shapes, each standing on its origin. Props without a
 * choice of colour are properties that build their toy on first use and then hand out the same
 * one, while those that take colours build a new toy at each call. A shared toy must only be
 * placed with At: chaining another shape onto it would change it wherever it is used. In each
 * chain, later shapes cover earlier ones.
 */
namespace Vantors.Content.Screens.Map;

/// <summary>The small things that fill an island, and those that float around it.</summary>
internal static class Toys
{
    public const int White = 0xFFFFFF, Cream = 0xFFF0D0, Red = 0xF5484A, Orange = 0xFF9A2E, Yellow = 0xFFD23A, Green = 0x3CC050;
    public const int Teal = 0x22C4B8, Blue = 0x3C9CFF, Violet = 0xA070FF, Pink = 0xFF86B8, Wood = 0xB8703C, Stone = 0xBCC4E4;
    public const int Steel = 0x6874B8, Glass = 0x8CDCFF, Lamp = 0xFFEE8C;

    /// <summary>
    /// The trunk bends at (6, 26). The dark leaves come before the light ones, and the fruit last,
    /// over the point where they all meet.
    /// </summary>
    public static Toy Palm => field ??= new Toy().Shadow(50).Stick(0, 0, 6, 26, 9, Wood).Stick(6, 26, 6, 50, 8, Wood)
        .Stick(6, 54, -22, 44, 12, 0x24A048).Stick(6, 54, 34, 42, 12, 0x24A048).Stick(6, 54, -16, 66, 12, 0x58D050)
        .Stick(6, 54, 28, 66, 12, 0x58D050).Ball(6, 48, 11, Orange);

    /// <summary>
    /// The arms come first, so the trunk hides where they cross it.
    /// </summary>
    public static Toy Cactus => field ??= new Toy().Shadow(40).Stick(-17, 26, 17, 22, 10, Green).Stick(-17, 26, -17, 42, 11, Green)
        .Stick(17, 22, 17, 36, 11, Green).Post(0, 0, 17, 58, Green, 9);

    public static Toy Haystack => field ??= new Toy().Shadow(50).Post(0, -4, 40, 36, Yellow, 17).Stick(-14, 12, 14, 12, 3, Wood);

    public static Toy Snowman => field ??= new Toy().Shadow(42).Ball(0, 14, 36, 0xF0F6FF).Ball(0, 40, 25, White)
        .Stick(-10, 29, 10, 29, 5, Red).Stick(0, 40, -12, 38, 4, Orange).Post(0, 49, 17, 14, Steel);

    /// <summary>
    /// Floating things get a pale patch on the water in place of a shadow.
    /// </summary>
    public static Toy Boat => field ??= new Toy().Patch(0, -8, 130, Color.White.WithAlpha(0.4f)).Sail(3, 18, 40, 70, White)
        .Sail(-4, 18, -28, 52, Yellow).Post(0, -12, 88, 24, Red, 12).Stick(-40, 10, 40, 10, 6, Cream);

    public static Toy Whale => field ??= new Toy().Patch(0, -4, 160, Color.White.WithAlpha(0.4f)).Stick(30, 8, 62, 32, 15, Steel)
        .Stick(50, 44, 78, 32, 12, Steel).Post(-8, -8, 92, 48, Steel, 23).Stick(-36, -1, 16, -1, 11, White).Ball(-32, 18, 8, 0x1B1F3B)
        .Stick(-16, 48, -26, 64, 7, Glass).Stick(-14, 48, -4, 66, 7, Glass);

    public static Toy Iceberg => field ??= new Toy().Patch(0, -4, 170, Color.White.WithAlpha(0.4f)).Peak(-14, 4, 96, 84, 0xE8F6FF)
        .Peak(34, -4, 62, 44, 0xE8F6FF);

    public static Toy Tree(int color) => new Toy().Shadow(58).Post(0, 0, 11, 26, Wood).Ball(-14, 34, 32, color).Ball(14, 34, 32, color)
        .Ball(0, 50, 40, color);

    /// <summary>
    /// The upper peak starts at 46, well below the lower one's tip at 66, so the two overlap.
    /// Without a tip colour, both look alike.
    /// </summary>
    public static Toy Pine(int color, int? tip = null) => new Toy().Shadow(54).Post(0, 0, 10, 16, Wood).Peak(0, 20, 54, 46, color)
        .Peak(0, 46, 38, 38, tip ?? color);

    public static Toy Rock(int color) => new Toy().Shadow(56).Post(-6, -4, 38, 32, color, 13).Post(15, -7, 24, 19, color, 8);

    /// <summary>
    /// The side peaks stand lower on the map than the main one, hence nearer to the eye, and so
    /// come after it.
    /// </summary>
    public static Toy Crystal(int color) => new Toy().Shadow(54).Peak(0, 6, 30, 68, color).Peak(-17, 0, 22, 36, color)
        .Peak(16, -2, 24, 44, color);

    public static Toy Toadstool(int color) => new Toy().Shadow(50).Post(0, 0, 16, 30, Cream, 7).Post(0, 24, 54, 28, color, 14)
        .Ball(-12, 40, 9, White).Ball(9, 44, 7, White);

    public static Toy Parasol(int color) => new Toy().Shadow(56).Stick(0, 0, 0, 34, 4, White).Peak(0, 38, 58, 18, color);

    public static Toy Tent(int color) => new Toy().Shadow(74).Roof(0, 4, 36, 34, 34, color, Cream);

    /// <summary>
    /// The upper crate stands at 20, the height of the lower one; change both together.
    /// </summary>
    public static Toy Crates(int color) => new Toy().Shadow(76).Block(0, 0, 48, 26, 20, color).Block(0, 20, 40, 24, 18, Cream);

    /// <summary>
    /// The roof sits at 30, the height of the walls, and its gable takes the wall's colour to carry
    /// the wall on upward.
    /// </summary>
    public static Toy House(int roof, int wall = Cream, int windows = Blue) =>
        new Toy().Shadow(88).Block(0, 0, 42, 36, 30, wall, windows).Roof(0, 30, 42, 36, 24, roof, wall);

    public static Toy Flats(int color, float height, int windows = White) =>
        new Toy().Shadow(88).Block(0, 0, 38, 38, height, color, windows).Block(0, height, 16, 14, 9, White);
}
