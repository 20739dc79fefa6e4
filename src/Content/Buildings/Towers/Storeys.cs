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
        Lair(Tiles(WallD), Columns.Marble).Named("LobbyLair"),
        Lair(Planks(Wood.Lighter(0.4f)), Columns.Girder).Named("SiteLair"),
        Lair(Planks(WallA), Columns.Brick).Named("GymLair"),
        Lair(Tiles(WallC), Columns.Marble).Named("MuseumLair"),
        Lair(Tiles(Metal.Lighter(0.4f)), Columns.Girder).Named("DepotLair"),
        new("Dais", Dais, [.. Solid.Floor(Vector3.Zero, new(4.2f, 0.6f, 1.75f)).Around(4, 180)]),
    ];

    private static Storey Lair(Paint flooring, Action<MeshKit, float> column) =>
        new(Plan.Open, flooring, Plaster, column) { Height = Storey.Lofty };

    /// <summary>A round stage, 0.6 high, with a runner to each side.</summary>
    private static void Dais(MeshKit kit)
    {
        kit.Drum(default, 2.8f, 0.25f, Stone, 20);
        kit.Drum(default, 2.3f, 0.56f, Violet, 20);
        kit.Drum(Vector3.Up * 0.48f, 2.38f, 0.12f, Gloss(Gold), 20);
        kit.Drum(Vector3.Up * 0.6f, 2.1f, 0.01f, Navy, 20);
        kit.Around(20, _ => kit.Box(new(0, 0.37f, 2.3f), new(0.13f), Glow(Lamplight), 0));
        kit.Around(4, _ => kit.Patch(new(0, 0.02f, 3.8f), 1.5f, 2.2f, Violet));
    }
}
