/*
 * Builds the lobby's town and fixes the geometry that the camera's flight and the dummies share
 * with it. Places are polar: BearingOf turns a stop's number into a bearing, and Put sets a named
 * template there, facing outwards. Build lays the land and its colliders, goes round the promenade
 * stop by stop, then fills the terraces. The heights it gives to pieces must match the tops of the
 * land's steps, which are 0, 5 and 11.
 */
using Vantors.Content.Buildings.Town;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.Presentation.Scenery;
using static Vantors.Content.Buildings.BuildingPaints;
using static Vantors.Content.Worlds.Landscape;

namespace Vantors.Content.Scenes.Lobby;

/// <summary>
/// The lobby's town: a round island that rises in terraces, with a promenade all the way round. The promenade is divided into
/// stops, and each district has ten of them.
/// </summary>
internal static class CityIsland
{
    public const float StopRadius = 54;
    /// <summary>
    /// Thirty stops of 12 degrees close the circle, so this and the number of stops can only change
    /// together.
    /// </summary>
    public const float StopDegrees = 12;

    private const int Stops = 30;
    private const float Frontage = 46;
    private const float Quay = 60;

    private static readonly District[] Districts =
    [
        new(
            Fronts: ["Bakery", "GableHouse", "Cafe", "ToyShop", "RoseHouse", "Pizzeria", "BellHouse", "IceParlour", "TallHouse", "Archway"],
            Street: ["MelonStall", "BlossomTree", "CafeTable", "FlowerCart", "PlaneTree", "OrangeStall", "PinkTable"],
            Boats: ["Narrowboat", "Rowboat", "Buoy"]),
        new(
            Fronts: ["Fishmonger", "DockCrane", "LowHouse", "MansardHouse", "ContainerPile", "GableHouse", "Lighthouse", "Cafe"],
            Street: ["FishStall", "Casks", "PalmTree", "FishBoxes", "Luggage", "PlumStall"],
            Boats: ["Rowboat", "Buoy"]),
        new(
            Fronts: ["Carousel", "IceParlour", "HelterSkelter", "BeachHuts", "BigTop", "ToyShop", "Bandstand", "DomeHouse"],
            Street: ["CandyBooth", "BalloonCart", "PalmTree", "DuckBooth", "BlossomTree", "PrizeBooth"],
            Boats: ["Buoy", "Rowboat"]),
    ];

    private static readonly string[] Terrace =
        ["TallHouse", "RoseHouse", "TerraceHouse", "BellHouse", "MansardHouse", "DomeHouse", "GableHouse"];

    private static readonly string[] Summit = ["TownHall", "SeaHotel", "Station"];

    /// <summary>These stand around their origin, where a house has its front.</summary>
    private static readonly string[] Freestanding =
        ["DockCrane", "ContainerPile", "Lighthouse", "Carousel", "HelterSkelter", "BigTop", "Bandstand"];

    private static readonly Mesh Land = Mesh.Build(kit =>
    {
        kit.CastsShadow = false;
        // The foot of each step is the top of the one below, so the walls leave no gap: -4 to 0, 0
        // to 5, 5 to 11.
        Step(kit, Quay, -4, 0, Paint.Tiles(Paving));
        Step(kit, 35, 0, 5, Ground);
        Step(kit, 20, 5, 11, Ground);
        // Band and discs lie 0.02 above one another, since flat faces in one plane would flicker.
        // The topmost, at 0.08, is also the height at which the lobby's dummies stand.
        kit.Lathe(Paint.Bricks(0xA4A4CC), Stops * 2, new(StopRadius + 3.6f, 0.02f), new(StopRadius - 3.6f, 0.02f));
        kit.Around(Stops, _ =>
        {
            using var pad = kit.At(Vector3.Forward * StopRadius);
            kit.Spot(Vector3.Up * 0.04f, 3.1f, Stone, 24);
            kit.Spot(Vector3.Up * 0.06f, 2.8f, Trim, 24);
            kit.Spot(Vector3.Up * 0.08f, 2.3f, Cream, 24);
        });
    });

    /// <summary>
    /// Camera paths and districts are paired by index, so a further district also means a further
    /// path.
    /// </summary>
    public static int Paths => Districts.Length;

    /// <summary>Stop 0 faces -z, and the next lies to its right as seen from the water.</summary>
    public static float BearingOf(float stop) => 180 - stop * StopDegrees;

    public static void Build(SceneObject root)
    {
        root.Add<StillScenery>();
        root.AddChild("Land").AddMesh(Land).Object.Add<WorldPaletteChanger>();
        for (var i = 0; i < Stops / 2; i++)
        {
            // Each box is a strip right across the island and serves two opposite stops, so half
            // as many are enough. Its width, 120 * sin 6° or about 12.5, is the chord of one stop
            // at the quay, so neighbouring strips meet at the rim.
            root.AddChild("Floor", Vector3.Down * 2, Vector3.Up * i * StopDegrees).OnLayer(Layers.Hard)
                .Add(new BoxCollider { Size = new(2 * Quay, 4, 2 * Quay * Mathx.Sin(StopDegrees / 2)) });
        }

        // Counts from 1, as a path's groups do: stops 1 to 10 give district 0, 11 to 20 give 1,
        // and 21 to 30 give 2. Stop 30 has the place of stop 0.
        for (var stop = 1; stop <= Stops; stop++)
            BuildStop(root, stop, Districts[(stop - 1) * Paths / Stops]);
        // Eighteen houses, 20 degrees apart, close the ring, with a tree in each gap. Both radii
        // lie on the middle terrace, between 20 and 35.
        for (var i = 0; i < 18; i++)
        {
            Put(root, Terrace[i % Terrace.Length], i * 20, 31, height: 5);
            Put(root, i % 2 == 0 ? "Cypress" : "BlossomTree", i * 20 + 10, 33, height: 5);
        }

        foreach (var (i, hall) in Summit.Index())
        {
            Put(root, hall, i * 120, 14, height: 11);
            Put(root, "PlaneTree", i * 120 + 60, 16, height: 11);
        }
    }

    private static void BuildStop(SceneObject root, int stop, District district)
    {
        var (bearing, between) = (BearingOf(stop), BearingOf(stop + 0.5f));
        // Goes by the number in the whole ring, not within the district, so a row need not begin
        // with its first name: stop 11 takes 11 % 8 = 3, the MansardHouse. A list may have any
        // length but zero.
        var front = district.Fronts[stop % district.Fronts.Length];
        // A freestanding piece has its origin in its middle, so it is set back by 4 to keep its
        // near half off the promenade.
        Put(root, front, bearing, Freestanding.Contains(front) ? Frontage - 4 : Frontage);
        Put(root, district.Street[stop % district.Street.Length], between, Frontage + 2.4f);
        Put(root, district.Boats[stop % district.Boats.Length], between, Quay + 2.4f, height: -2);
        // Thirds of a stop space the edges evenly by 4 degrees, also across the border to the next
        // stop. The division must be in floats, as 1 / 3 in whole numbers is 0.
        Put(root, "QuayEdge", BearingOf(stop - 1 / 3f), Quay - 0.3f);
        Put(root, "QuayEdge", bearing, Quay - 0.3f);
        Put(root, "QuayEdge", BearingOf(stop + 1 / 3f), Quay - 0.3f);
    }

    private static void Put(SceneObject root, string piece, float bearing, float radius, float height = 0) =>
        Asset.Require<Template>($"Buildings/{piece}").Instantiate(Polar(bearing, radius, height), Quaternion.Yaw(bearing), root);

    private static void Step(MeshKit kit, float radius, float foot, float top, Paint ground)
    {
        kit.Lathe(Paint.Bricks(Grounds.Sandstone), Stops * 2, new(radius, foot), new(radius, top));
        kit.Lathe(ground, Stops * 2, new(radius, top), new(0, top));
    }

    /// <summary>Names of pieces, which take turns: the row of buildings, what stands before it, and what lies at the quay.</summary>
    private sealed record District(string[] Fronts, string[] Street, string[] Boats);
}
