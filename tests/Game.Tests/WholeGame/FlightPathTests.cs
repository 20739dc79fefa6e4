/*
 * Plays shipped levels to the win and demands that helicopter and camera pass through no drawn
 * scenery. On odd frames, once the level is shown, Lookout draws lines from the middle of the
 * hull, the rotor and the camera to points around them and asks DrawnScenery what they cross. The
 * names gather in Grazed, which the test reads after the win, while a CameraWatch follows the same
 * run.
 */
using Vantors.Engine.Drawing;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Presentation.Scenery;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.WholeGame;

public sealed class FlightPathTests
{
    /// <summary>The first classic level of each world, and flights low past the scenery. In a tall window all hangs lower.</summary>
    public static MatrixTheoryData<int, int> LevelsAndWindows => new([.. FirstOfEachWorld, .. LowFlights], [1280, 720]);

    /// <summary>
    /// The filter comes before DistinctBy, so a world that opens with a level of a later type is
    /// still represented by its first classic one. Index counts from zero and levels from one,
    /// hence the + 1.
    /// </summary>
    private static IEnumerable<int> FirstOfEachWorld => PlaythroughTests.Shipped.Index()
        .Where(level => BossEventConfig.ParseType(level.Item.Type) < LevelType.CoverMode)
        .DistinctBy(level => level.Item.WorldId)
        .Select(level => level.Index + 1);

    /// <summary>
    /// Only the chunk that opens a level is looked at; one that comes later does not bring the
    /// level in.
    /// </summary>
    private static IEnumerable<int> LowFlights => PlaythroughTests.Shipped.Index()
        .Where(level => level.Item.Chunks[0]
            is "boss_square_01" or "boss_garden_01" or "boss_pier_01" or "boss_walk_01" or "boss_walk_02"
            or "cover_market_01" or "cover_pier_01" or "cover_railway_01" or "cover_site_01")
        .Select(level => level.Index + 1);

    [Theory]
    [MemberData(nameof(LevelsAndWindows))]
    public void Helicopter_and_camera_stay_clear_of_the_scenery_from_the_menu_to_the_win(int level, int width)
    {
        var settings = new PlaySettings { From = level, FramesPerSecond = 20, Size = (width, 2000 - width) };
        using var rig = new Rig(settings);
        var lookout = new Lookout();
        rig.Add(lookout);
        var watches = rig.Watch(new CameraWatch());

        // A helicopter that a giant has hit flies into a house on purpose.
        Var.ShieldBoosterCount = 30;

        new ScriptedPlayer(rig, settings).Play().Last().AssertWon();
        Assert.True(lookout.Grazed.Count == 0, string.Join(", ", lookout.Grazed));
        watches.AssertNoFaults();
    }

    private sealed class Lookout : IOnlooker
    {
        private const float LensRoom = 0.5f;
        private const float RotorRadius = 3.1f;

        /// <summary>
        /// 2 * 3 * 3 = 18 directions. As x is never 0, each of them leans to one side.
        /// </summary>
        private static readonly Vector3[] Directions =
            [.. from x in (int[])[-1, 1] from y in (int[])[-2, 0, 2] from z in (int[])[-1, 0, 1] select new Vector3(x, y, z)];

        /// <summary>
        /// Normalized first, so that all tips lie 0.5 from the lens: (1, 0, 0) becomes (0.5, 0, 0),
        /// and (1, 2, 0) about (0.22, 0.45, 0).
        /// </summary>
        private static readonly Vector3[] LensTips = [.. Directions.Select(direction => direction.Normalized * LensRoom)];

        /// <summary>
        /// Eight points 45 degrees apart, a full circle in the rotor's own XY plane: i = 0 gives
        /// (0, 3.1, 0) and i = 2 gives (3.1, 0, 0).
        /// </summary>
        private static readonly Vector3[] BladeTips =
            [.. Enumerable.Range(0, 8).Select(i => new Vector3(Mathx.Sin(i * 45), Mathx.Cos(i * 45), 0) * RotorRadius)];

        private readonly DrawnScenery _scenery = new();
        private Vector3[]? _hullTips;

        public HashSet<string> Grazed { get; } = [];

        public void Frame(Run run, Action step)
        {
            step();
            if (!GameBoot.IsLevelShown || !Data.SceneLinks.IsLinked || Time.FrameCount % 2 == 0)
                return;

            // A win over a giant puts the helicopter away.
            if (Scene.FindFirst<HelicopterSkinChanger>() is not null)
                FeelHelicopter();

            // The replay of a shot flies among the furniture, and cuts away what is near its lens.
            if (!KillEnemyCameraAnimator.IsAnimation)
                Feel(Data.SceneLinks.MainCameraTransform, LensTips);
        }

        private void FeelHelicopter()
        {
            var hull = DrawnScenery.Helicopter.GetInChildren<MeshRenderer>()!;
            // Found at the first look and then kept, which relies on the hull keeping its mesh
            // through the run. Several directions can lead to the same corner, and Distinct spares
            // the repeated lines.
            Feel(hull.Object, _hullTips ??= [.. Directions.Select(direction => _scenery.TipOf(hull.Mesh!, direction)).Distinct()]);
            Feel(hull.Object.Find("Rotor")!, BladeTips);
        }

        /// <summary>
        /// The tips are in the part's own space, so TransformPoint turns and scales them with it.
        /// As a set, Grazed names each meeting once, however many frames it lasts.
        /// </summary>
        private void Feel(SceneObject part, Vector3[] tips) => Grazed.UnionWith(
            _scenery.CrossedBy([.. tips.Select(tip => (part.Position, part.TransformPoint(tip)))])
                .Select(name => $"{part.Name} in {name}"));
    }
}
