/*
 * Registers a builder for each map template and lays out its scene. Build adds the sea, then one
 * area per island, and last fills each area with a district made of land, sign, trail points,
 * roads and boss. The areas keep the order of map.Islands, because the sea and the districts pair
 * them with the islands by position. Where a placement comes in two, the first is for a wide
 * window and the second for a tall one.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.Ui.Map;

namespace Vantors.Content.Screens.Map;

/// <summary>Builds a map from its islands. They wind upward in rows: of four in a wide window, and of three in a tall one.</summary>
internal static class MapTemplates
{
    private const int WideColumns = 4;
    private const int TallColumns = 3;

    private static readonly Vector2 WidePitch = new(1240, 900);
    private static readonly Vector2 TallPitch = new(1060, 1160);
    private static readonly Vector2 DistrictSize = new(960, 860);

    private static readonly (string Key, Func<Archipelago> Draw)[] Maps =
        [("Maps/SunnyIsles", Archipelagos.SunnyIsles), ("Maps/TwilightReach", Archipelagos.TwilightReach)];

    public static IReadOnlyList<SceneObjectLink> Links => [.. Maps.Select(map => new SceneObjectLink(map.Key))];

    public static void Register(AssetCatalog catalog)
    {
        // An archipelago is drawn inside the callback, so registering costs no drawing.
        foreach (var (key, draw) in Maps)
            catalog.AddTemplate(key, root => Build(root, draw()));
    }

    private static void Build(SceneObject root, Archipelago map)
    {
        // The sea gets this list while it is still empty and reads it when it paints, so fill it
        // in place and don't replace it.
        List<SceneObject> islands = [];
        root.Place(Whole(WideColumns, WidePitch), Whole(TallColumns, TallPitch)).AddWidget("Sea", new Sea(map, islands), Placement.Fill);
        foreach (var (index, island) in map.Islands.Index())
            islands.Add(root.AddArea(island.Name, Cell(index, WideColumns, WidePitch), Cell(index, TallColumns, TallPitch)));
        root.Add(new MapContainer { Districts = [.. islands.Zip(map.Islands, AddDistrict)] });
    }

    private static Placement Whole(int columns, Vector2 pitch) =>
        Placement.Center(columns * pitch.X, MapGpsScreen.DistrictsOnMap / columns * pitch.Y + 140);

    private static Placement Cell(int index, int columns, Vector2 pitch)
    {
        var (row, step) = Math.DivRem(index, columns);
        // Odd rows run backwards, so the way climbs straight up at a row's end. With four columns,
        // index 3 ends row 0 in column 3, index 4 starts row 1 in column 3, and index 5 follows in
        // column 2.
        var column = row % 2 == 0 ? step : columns - 1 - step;
        var cell = new Vector2(column, row) - new Vector2(columns - 1, MapGpsScreen.DistrictsOnMap / columns - 1) / 2;
        // The shift depends on the column alone: neighbours in a row zigzag by 140, while rows
        // keep their distance.
        var place = cell * pitch + new Vector2(0, column % 2 == 0 ? -70 : 70);
        return Placement.Center(DistrictSize.X, DistrictSize.Y, place.X, place.Y);
    }

    private static MapDistrict AddDistrict(SceneObject root, Island island)
    {
        // The last stop is the boss's. Five stops would give four points and four roads, the last
        // road leading to the boss.
        var stops = island.Trail.Stops(RemoteConfigWrapper.LevelsOnStage);
        root.AddWidget("Land", new Diorama(island.DrawLand()), Placement.Fill);
        AddSign(root).AddTag("Name", "", Palette.Navy, Placement.Fill).Localised("map_" + island.Name);
        var completed = AddCompleted(root, island);
        var (roads, points) = (root.AddChild("Roads"), root.AddChild("Points"));
        var boss = MapPoints.Boss.Instantiate(root);
        boss.LocalPosition = new Vector3(stops[^1], 0);
        return root.Add(new MapDistrict
        {
            BoundingBox = root.AddArea("Bounds", Placement.Inset(0, 20, 0, -20)).Require<Widget>(),
            PointTemplate = MapPoints.OnMap,
            RoadTemplate = MapPoints.Road,
            PointParent = points,
            RoadParent = roads,
            PointsPositions = [.. stops.SkipLast(1).Select(stop => new Vector3(stop, 0))],
            RoadsPositions = [.. stops.Zip(stops.Skip(1), RoadBetween)],
            CompletedState = completed,
            BossPoint = boss.Require<MainMenuMapPoint>(),
        });
    }

    /// <summary>
    /// The third number is the road's angle, not a depth.
    /// </summary>
    private static Vector3 RoadBetween(Vector2 from, Vector2 to) => new((from + to) / 2, Mathx.Atan2(to.Y - from.Y, to.X - from.X));

    /// <summary>A freed island flies flags along its trail, and its name gets a tick.</summary>
    private static SceneObject AddCompleted(SceneObject root, Island island)
    {
        var completed = root.AddArea("Completed", Placement.Fill);
        var flag = new Toy().Shadow(22).Flag(0, 0, 54, Toys.Blue);
        // Seven stops lie a sixth of the trail apart, and dropping the last leaves six flags and
        // keeps them off the boss.
        var flags = island.Trail.Stops(7).SkipLast(1).SelectMany(stop => flag.At(stop, 1.6f));
        completed.AddWidget("Flags", new Diorama([.. flags]), Placement.Fill).Object.Animate(ScreenParts.Fade);
        AddSign(completed).AddImage("Tick", Icons.Done, Placement.TopLeft(120, 120, -16, -96)).Object.Animate(MapMotions.Stamp);
        return completed;
    }

    private static SceneObject AddSign(SceneObject parent) =>
        parent.AddArea("Sign", Placement.Center(660, 116, 0, -388)).Add<LegibleFromAfar>().Object;
}
