using static Vantors.Content.Buildings.BuildingPaints;
using static Vantors.Engine.Drawing.Modelling.Paint;

namespace Vantors.Content.Buildings.Towers;

/// <summary>The shell of every kind of tower floor.</summary>
internal static class Storeys
{
    public static Piece[] Pieces { get; } =
    [
        new Storey(Plan.Square, Planks(Wood), Stripes(WallA)).Named("OfficeStorey"),
        new Storey(Plan.Square, Tiles(Paving), Stripes(WallD), Columns.Marble) { Height = Storey.Tall }.Named("LobbyStorey"),
        new Storey(Plan.Square, Planks(Wood), Stripes(WallB)).Named("FlatStorey"),
        new Storey(Plan.Spine, Planks(Wood.Darker(0.15f)), Bricks(WallC)).Named("BarStorey"),
        new Storey(Plan.Hall, Planks(Wood.Lighter(0.4f)), Bricks(WallA), Columns.Girder) { Height = Storey.Tall }.Named("SiteStorey"),
        new Storey(Plan.Hall, Tiles(Stone), Tiles(WallA), Columns.Marble).Named("PoolStorey"),
        new Storey(Plan.Square, Tiles(WallD.Lighter(0.3f)), Tiles(WallB.Lighter(0.25f)), Columns.Marble).Named("VaultStorey"),
        new Storey(Plan.Spine, Planks(Wood.Lighter(0.2f)), Bricks(WallD), Columns.Girder) { Height = Storey.Tall }.Named("GymStorey"),
        new Storey(Plan.Bays, Planks(Wood.Darker(0.1f)), Stripes(WallB), Columns.Marble).Named("LibraryStorey"),
        new Storey(Plan.Round, Tiles(Masonry.Lighter(0.4f)), Bricks(WallD.Lighter(0.4f))).Named("GardenStorey"),
        new Storey(Plan.Bays, Tiles(WallB.Lighter(0.3f)), Tiles(WallA.Lighter(0.25f)), Columns.Girder).Named("LabStorey"),
        new Storey(Plan.Round, Planks(Wood), Stripes(WallD)).Named("RestaurantStorey"),
        new Storey(Plan.Bays, Tiles(WallC), Stripes(WallD)).Named("HotelStorey"),
        new Storey(Plan.Spine, Tiles(Metal.Lighter(0.3f)), Tiles(WallA), Columns.Girder).Named("ServerStorey"),
        new Storey(Plan.Hall, Tiles(Plaster), Stripes(WallC), Columns.Marble) { Height = Storey.Tall }.Named("MuseumStorey"),
        new Storey(Plan.Hall, Tiles(Metal.Lighter(0.4f)), Bricks(WallC), Columns.Girder).Named("GarageStorey"),
        new Storey(Plan.Round, Tiles(WallC.Darker(0.1f)), Tiles(WallC.Lighter(0.3f))).Named("ClubStorey"),
        new Storey(Plan.Square, Tiles(WallA.Lighter(0.4f)), Tiles(WallB)).Named("LaundryStorey"),
        new Storey(Plan.Spine, Tiles(Paving), Planks(WallA), Columns.Girder) { Height = Storey.Tall }.Named("DepotStorey"),
        new Storey(Plan.Square, Tiles(WallA), Stripes(WallC)).Named("ArcadeStorey"),
        new Storey(Plan.Round, Tiles(WallD), Tiles(WallA)).Named("AquariumStorey"),
        new Storey(Plan.Square, Tiles(Paving), Bricks(WallB)).Named("MarketStorey"),
    ];
}
