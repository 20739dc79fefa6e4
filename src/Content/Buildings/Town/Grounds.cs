using Vantors.Content.Buildings.Cottages;
using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Town;

/// <summary>
/// What a route is paved with. Each is a unit cube below its origin, to be scaled. Those that are run on are of a middle tone, on
/// which both red and white stand out.
/// </summary>
internal static class Grounds
{
    public const int Tar = 0x7884B8;
    public const int Sandstone = 0xE8C898;
    public const int Soil = 0xD8A468;

    private static readonly Paint QuayWall = Paint.Bricks(0xC8B0A8);

    public static Piece[] Pieces { get; } =
    [
        Floor("Asphalt", Tar, QuayWall),
        Floor("Pavement", Paint.Tiles(Paving), QuayWall),
        Floor("Cobbles", Paint.Bricks(0xA4A4CC), QuayWall),
        Floor("Flagstones", Paint.Tiles(Sandstone), Paint.Bricks(Sandstone)),
        Floor("BlueTiles", Paint.Tiles(0x78B0DC), QuayWall),
        Floor("Boardwalk", Paint.Planks(Wood.Darker(0.06f)), Carpentry.Timber),
        Floor("Concrete", Paint.Tiles(0xA8B4D0), QuayWall),
        Floor("Lawn", Paint.Stripes(Ground), QuayWall),
        Floor("Sand", 0xFFE0A0, 0xF0C888),
        Floor("Earth", Soil, Paint.Bricks(0xB88050)),
        Floor("Gravel", 0xB4A4B4, QuayWall),
        Floor("BlueRoof", Paint.Tiles(0x8C9CD0), Paint.Windows(WallD)),
        Floor("SandRoof", Paint.Tiles(Sandstone), Paint.Windows(WallA)),
        Floor("DeckRoof", Paint.Planks(Wood.Darker(0.06f)), Paint.Windows(WallC)),
        Coat("WhitePaint", Cream),
        Coat("YellowPaint", Gold),
        Coat("Shallows", Water),
        new("Tread", kit => Cube(kit, Sandstone, ((Paint)Sandstone).Darker(0.25f))),
    ];

    private static Piece Floor(string name, Paint top, Paint sides) =>
        new(name, kit => Cube(kit, top, sides), Solid.Floor(Vector3.Down, Vector3.One));

    /// <summary>Only a colour on whatever lies beneath.</summary>
    private static Piece Coat(string name, Paint paint) => new(name, kit => kit.Patch(default, 1, 1, paint));

    private static void Cube(MeshKit kit, Paint top, Paint sides)
    {
        kit.Patch(default, 1, 1, top);
        kit.Around(4, _ => kit.Upright(new(0, -0.5f, 0.5f), 1, 1, sides));
    }
}
