/*
 * Checks the map in its three uses: the short view in the main menu, the home view with its zoom,
 * and the scenario on the win screen. A test sets the current level, shows the screen and steps
 * time, then compares the visible points and the framing through PointsOf and AssertFills. The
 * game is not booted, so the constructor supplies the configuration and the canvas that the
 * screens need.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Cameras;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Map;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Tests.Ui;

public sealed class MapTests : GameTest
{
    public MapTests()
    {
        LoadConfiguration();
        SceneObject.Build("Screens", parent: null, root => root.AddScreenCanvas());
    }

    private static ScreenManager Screens => ScreenManager.Instance;

    /// <summary>
    /// The first district ends at twice the stage length, and earlier levels show its first point.
    /// With a length of 10 the second district holds levels 21 to 30, so level 25 is its fifth
    /// point: four green, one yellow, five gray. A world has twelve districts, which puts level 140
    /// in the first district of world 2.
    /// </summary>
    [Theory]
    [InlineData(10, 3, "WORLD 1", 0, "Y.........")]
    [InlineData(10, 11, "WORLD 1", 0, "Y.........")]
    [InlineData(10, 25, "WORLD 1", 1, "GGGGY.....")]
    [InlineData(10, 140, "WORLD 2", 0, "GGGGGGGGGY")]
    [InlineData(10, 263, "WORLD 3", 1, "GGY.......")]
    [InlineData(5, 18, "WORLD 1", 2, "GGY..")]
    [InlineData(14, 28, "WORLD 1", 0, "GGGGGGGGGGGGGY")]
    public void The_main_menu_view_shows_where_the_player_stands_and_closes_even_while_time_stands_still(
        int stageLength, int level, string world, int district, string points)
    {
        Settings.levels_on_stage = stageLength;
        Var.CurrentLevel = level;
        // Set before the map is shown, so that its whole course, including the closing at the end,
        // has to run without game time.
        Time.Scale = 0;
        var map = Finish(Screens.Show<MapMainMenuScreen>(UIScreens.MapGpsScreen)).MapGps;
        StepFor(1);

        Assert.Equal((world, points), (map.WorldText.Text, PointsOf(map.Districts[district])));
        // The district index is zero-based, so it equals the number of districts already passed in
        // this world.
        Assert.Equal(district, map.Districts.Count(passed => passed.CompletedState.ActiveSelf));
        Assert.Same(map.Districts[district], Assert.Single(map.Districts, shown => shown.BossPoint.IsRunning));
        AssertFills(map, map.Districts[district]);
        StepFor(2.2f);
        Assert.False(IsShown(UIScreens.MapGpsScreen));
    }

    [Theory]
    [InlineData(10, 20)]
    [InlineData(5, 10)]
    public void A_district_shows_the_boss_of_its_own_last_level(int stageLength, int firstBossLevel)
    {
        Settings.levels_on_stage = stageLength;
        // The first boss level is twice the stage length and later ones follow at one length each:
        // 20 and 30 for 10, 10 and 15 for 5.
        Assert.Equal([firstBossLevel, firstBossLevel + stageLength], [StagePlace.BossLevelOf(0), StagePlace.BossLevelOf(1)]);
        Assert.True(StagePlace.Of(firstBossLevel) is { StageIndex: 0, IsBossLevel: true });
    }

    [Fact]
    public void The_home_view_zooms_in_and_out_by_turns_follows_the_window_and_takes_no_click_during_a_zoom()
    {
        Var.CurrentLevel = 57;
        Finish(Screens.Show(UIScreens.MapGpsScreen));
        var home = Finish(Screens.Show<MapHomeScreen>(UIScreens.MapHomeScreen));
        // Level 57 lies in the district of levels 51 to 60, which has index 4. It is the seventh
        // there, hence six green points before the yellow one.
        var (map, district) = (home.Map, home.Map.Districts[4]);
        Assert.False(IsShown(UIScreens.MapGpsScreen));

        ClickTwice();
        Assert.Equal("GGGGGGY...", PointsOf(district));
        AssertFills(map, district);
        Display.Resize(720, 1280);
        StepFor(0.1f);
        AssertFills(map, district);

        ClickTwice();
        // Zoomed out, the district is reduced to a single point, and the boss points of all
        // districts are in view.
        Assert.Equal(".", PointsOf(district));
        Assert.All(map.Districts, shown => Assert.True(shown.BossPoint.IsRunning));
        Assert.All(map.Districts, shown => Assert.True(map.Viewport.CanvasArea.Contains(shown.Object.Position.XY)));

        home.CloseButton.Click();
        StepFor(1);
        Assert.False(home.Exists);

        // The second click falls into the running zoom and must be ignored, so one call changes
        // the zoom once. If it counted, the view would turn back.
        void ClickTwice()
        {
            home.ZoomButton.Click();
            StepFor(0.2f);
            home.ZoomButton.Click();
            StepFor(1);
        }
    }

    [Theory]
    [InlineData(10, "map_unlocked", "WORLD 1", 0, "..........")]
    [InlineData(15, null, "WORLD 1", 0, "GGGGG.....")]
    [InlineData(20, "map_district_completed", "WORLD 1", 1, "..........")]
    [InlineData(130, "map_world_completed", "WORLD 2", 0, "..........")]
    public void A_scenario_waits_for_its_click_and_ends_on_the_district_of_the_next_level(
        int wonLevel, string? banner, string world, int district, string points)
    {
        Var.CurrentLevel = wonLevel + 1;
        var screen = Finish(Screens.Show<WinScreen>(UIScreens.LevelCompleteScreen));
        var (map, ending) = (screen.MapGps, "");
        // Must be attached before the map starts. Appending records the points at the moment of
        // the end, and a second end would double the text and fail the comparison.
        map.Finished += () => ending += PointsOf(map.Districts[district]);
        screen.InitMapGps();
        if (banner is not null)
        {
            StepUntil(() => map.MapText.Object.Find(banner)!.ActiveSelf);
            // Waits far longer than the animation needs, to show that the banner holds the
            // scenario until it is clicked.
            StepFor(12);
            Assert.Equal("", ending);
            map.TapToContinueButton.Click();
        }

        StepFor(7);
        Assert.Equal((world, points), (map.WorldText.Text, ending));
        Assert.Equal(district, map.Districts.Count(passed => passed.CompletedState.ActiveSelf));
        Assert.Single(map.MapParent.Children);
        Assert.False(map.IsRunning);
    }

    /// <summary>The points that can be seen: G for green, Y for yellow and a dot for gray.</summary>
    private static string PointsOf(MapDistrict district) =>
        string.Concat(district.GetMapPoints().Where(point => point.IsRunning).Select(point => "G.Y"[(int)point.Color]));

    /// <summary>
    /// The centres may lie less than one canvas unit apart, and the larger of the two size ratios
    /// must be 1. The district thus touches the view on its tighter side and fits inside on the
    /// other, whatever the window's shape.
    /// </summary>
    private static void AssertFills(MapGpsScreen map, MapDistrict district)
    {
        var (view, shown) = (map.Viewport.CanvasArea, district.BoundingBox.CanvasArea);
        Assert.True(Vector2.Distance(view.Center, shown.Center) < 1, $"{shown} is not in the middle of {view}");
        Assert.Equal(1, MathF.Max(shown.Size.X / view.Size.X, shown.Size.Y / view.Size.Y), 0.01f);
    }
}
