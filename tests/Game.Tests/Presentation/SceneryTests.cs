/*
 * Checks what dresses a level: world materials, backgrounds, helicopter skins, fading colours,
 * signs that face away from the camera, and the cost of drawing a backdrop. The constructor loads
 * the configuration and selects the winter world. Tests that need another world assign it to
 * Data.LevelState.World, which the World property reads afresh at each use. Most then step some
 * frames, so that starting and loading can finish before the result is read.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Drawing;
using Vantors.Game.Config;
using Vantors.Game.Config.Worlds;
using Vantors.Game.Presentation.Scenery;
using Vantors.Game.State;
using Vantors.Game.Tests.Analytics;

namespace Vantors.Game.Tests.Presentation;

public sealed class SceneryTests : GameTest
{
    public SceneryTests()
    {
        // The configuration has to be loaded before a world can be looked up by its id.
        LoadConfiguration();
        Data.LevelState.World = GlobalSettings.Worlds.GetWorldById("winter");
    }

    private static IWorldInfo World => Data.LevelState.World!;

    [Fact]
    public void A_chunk_takes_the_worlds_materials_even_after_one_that_never_started()
    {
        // Destroyed before any frame has run, this changer never starts; the ones added after it
        // must still get their materials.
        AddChanger(PaletteType.Architecture).Object.DestroyNow();
        // One changer per enum value, in the order of the values, which the expected list of
        // materials below has to match.
        var changers = Enum.GetValues<PaletteType>().Select(AddChanger).ToList();
        var told = new List<IReadOnlyList<Color>>();
        changers.ForEach(changer => changer.PaletteChanged += told.Add);
        Step();

        Assert.Equal([World.ArchitecturePalette, World.GlassMaterial, World.WaterMaterial], changers.Select(MaterialOf));
        // All three changers were listened to, but just the one for architecture reports a
        // palette.
        Assert.Same(World.ArchitecturePalette!.Palette, Assert.Single(told));
    }

    [Fact]
    public void A_pane_takes_the_colour_of_the_worlds_glass()
    {
        var window = Asset.Require<Template>("Props/WindowPane").Instantiate();
        Step();

        var pane = window.Children.Single(part => part.Name == "Pane").Require<Renderer>();
        Assert.Equal(World.GlassMaterial!.Palette, pane.Material.Palette);
    }

    [Fact]
    public void A_missing_material_is_reported_once_and_changes_nothing()
    {
        var analytics = new AnalyticsTap();
        // Only the architecture gets a link here, and it leads to no loadable material. Both
        // changers keep the plain material, yet a single record is expected.
        Data.LevelState.World = new WorldInfoAroundTower { ArchitectureLink = new MaterialLink("Worlds/cuba/Architecture.mat") };
        WorldPaletteChanger[] changers = [AddChanger(PaletteType.Architecture), AddChanger(PaletteType.Water)];
        Step();

        Assert.All(changers, changer => Assert.Same(Material.Plain, MaterialOf(changer)));
        Assert.Equal("WorldPaletteChanger;MaterialNotLoaded", ((object[])Assert.Single(analytics.Records)["values"]!)[0]);
    }

    [Fact]
    public void The_newest_helicopter_wins_over_one_that_loads_more_slowly()
    {
        var mount = new SceneObject("Mount");
        mount.Add(new HelicopterSkinChanger { ModelParent = mount });
        // The first skin loads before the latency is changed, so the two requests below compete
        // with each other alone.
        Step(2);
        // A key with Police in it takes 10 against 2 for the others, so the older request finishes
        // last. Its late result must not replace the newer model, and twenty frames leave time for
        // both.
        Catalog.Latency = key => key.Contains("Police") ? 10 : 2;

        foreach (var id in (int[])[2, 5])
        {
            Var.HelicopterSkinInfoId = id;
            EventBus.Dispatch(new HelicopterSkinChangedEvent());
        }

        Step(20);
        Assert.StartsWith("Tiger", Assert.Single(mount.Children).Name);
    }

    [Fact]
    public void A_background_stands_at_its_offset_and_a_world_may_have_none()
    {
        var holder = new SceneObject("Background").Add<BackgroundSwitcher>().Object;
        var offset = World.BackgroundOffset;
        // The second world brings no background. One child at the first world's offset is still
        // expected afterwards.
        foreach (var world in (IWorldInfo[])[World, new WorldInfoAroundTower()])
        {
            Data.LevelState.World = world;
            EventBus.Dispatch(new BackgroundSwitcher.UpdateWorldBackgroundEvent());
            Step();
        }

        Assert.NotEqual(Vector3.Zero, offset);
        Assert.Equal(offset, Assert.Single(holder.Children).LocalPosition);
    }

    [Fact]
    public void A_flat_colour_stops_fading_when_switched_off_and_starts_over()
    {
        var renderer = new SceneObject("Target").Add<MeshRenderer>();
        var switcher = renderer.Object.Add<PlaneColorPowerSwitcher>();
        // The fade must have begun before it is switched off. One second is enough to complete it,
        // as the end of the test shows, so a value short of 1 proves that it stood still.
        StepUntil(() => renderer.Props?.FlatAmount > 0);
        switcher.Enabled = false;
        StepFor(1);
        Assert.InRange(renderer.Props!.FlatAmount, 0.1f, 0.9f);

        switcher.Enabled = true;
        // Read without a step in between: enabling the switcher has to reset the amount at once.
        Assert.Equal(0, renderer.Props.FlatAmount);
        StepFor(1);
        Assert.Equal(1, renderer.Props.FlatAmount);
    }

    /// <summary>
    /// The camera is at (-4, 3, 0) and the sign at the origin, so straight away from the camera is
    /// (4, -3, 0) / 5 = (0.8, -0.6, 0). An upright sign drops the height and is left with (1, 0,
    /// 0). The data gives y before x.
    /// </summary>
    [Theory]
    [InlineData(true, 0, 1)]
    [InlineData(false, -0.6f, 0.8f)]
    public void An_object_turns_its_back_to_the_camera(bool isUpright, float y, float x)
    {
        new SceneObject("Camera") { Position = new(-4, 3, 0) }.Add<Camera>();
        var sign = new SceneObject("Sign").Add(new RotationToCamera { RotateOnlyHorizontally = isUpright }).Object;

        Assert.InRange(Vector3.Distance(new(x, y, 0), sign.Forward), 0, 1e-3f);
    }

    [Theory]
    [InlineData("default")]
    [InlineData("cuba")]
    [InlineData("winter")]
    [InlineData("cottages")]
    [InlineData("street")]
    public void A_backdrop_is_drawn_without_garbage_and_within_its_share_of_triangles(string world)
    {
        var backdrop = GlobalSettings.Worlds.GetWorldById(world)!.Background!.Instantiate();
        var (list, view) = (new DrawList(), new View(new(0, 10, -17), Quaternion.Identity, 48, 16 / 9f));

        // This also fills the list whose triangles are summed below, so it has to come first.
        Assert.Equal(0, SteadyAllocation(() => list.Collect(backdrop, view)));
        Assert.InRange(list.Items.ToArray().Sum(item => item.Mesh.TriangleCount), 5_000, 70_000);
    }

    /// <summary>
    /// The renderer is added ahead of the changer, which needs one to recolour; MaterialOf reads
    /// the result from the same object.
    /// </summary>
    private static WorldPaletteChanger AddChanger(PaletteType type) =>
        new SceneObject("Wall").Add<MeshRenderer>().Object.Add(new WorldPaletteChanger { PaletteType = type });

    private static Material MaterialOf(WorldPaletteChanger changer) => changer.Object.Require<MeshRenderer>().Material;
}
