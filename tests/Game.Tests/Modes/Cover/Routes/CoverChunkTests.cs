/*
 * Compiles cover chunks from short sources and checks them as bytes, as loaded objects and as a
 * road that a hostage runs along. Compile, Load and Start come from the base class and build on
 * one another, so a test goes only as far as it needs. Places in a source are metres along the
 * route, and the expected positions are those metres laid out round the corners. Faulty sources
 * must fail with the line and the problem named.
 */
using Vantors.Content.ChunkSources;
using Vantors.Engine.Collision;
using Vantors.Game.ChunkElements.Breakables;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Chunks.Kinds.Cover;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Obstacles;
using Vantors.Game.Modes.Cover.Spawning;

namespace Vantors.Game.Tests.Modes.Cover.Routes;

public sealed class CoverChunkTests : RouteTest
{
    /// <summary>
    /// Ends at (40, 2, 25): 20 and 20 m along X, 10, 10 and 5 m along Z, with a climb of 2 m over
    /// the middle 10.
    /// </summary>
    private const string Winding = """20, "left", 10, [10, 2], 5, "right", 20""";

    /// <summary>
    /// The level has one hostage without any spot, so nine spots make the 10 that the error speaks
    /// of.
    /// </summary>
    private const string NineMore = """["HostageSpot", 3, { "repeat": { "count": 9, "step": [1, 0, 0] } }]""";

    /// <summary>
    /// The farther checkpoint is listed first, so numbering by distance can be told from numbering
    /// by listing: the indices come out as 2, 1.
    /// </summary>
    private const string Busy = $$"""
        {{Road}}, ["Checkpoint", 50], ["Checkpoint", 10], ["Annihilator", 30, { "reach": 9 }], ["HostageSpot", 55, 0, 2],
        ["FlipBridge", 60, { "push": { "impulse": 7, "direction": [0, 2, 0] } }], ["Barrel", 5, 0, 3, { "id": "barrel" }],
        ["Crate", 8, 0, 4, { "relay": { "blasts": "barrel" }, "unseen": "barrel" }], ["Crate", 9, 0, -4, { "box": { "size": [2, 2, 2] } }]
        """;

    /// <summary>
    /// Six enemies, two abreast, make 3 spawns of 2, half a second apart.
    /// </summary>
    private const string Waves = """
        "waves": [[25, "behind", 6, { "abreast": 2, "every": 0.5, "onePath": true }], [55, [45, 2], 1, { "kind": "armored" }]]
        """;

    [Fact]
    public void An_empty_record_takes_151_bytes_and_a_full_one_is_written_as_it_was_read()
    {
        var file = new ChunkFile { Objects = { new(0, "root", 0, default, default, Vector3.One) } };
        var bare = file.ToBytes().Length;
        file.Extensions.Kind<CoverModeExtension>().Data = new CoverModeExtensionData { MotionCamerasId = 999 };
        var full = Compile(Winding, Busy, Waves);

        // The extension adds 154 bytes in all: 2 and 1 around the record, and 151 for the record
        // itself.
        Assert.Equal(bare + sizeof(ushort) + 1 + 151, file.ToBytes().Length);
        Assert.Equal(file.ToBytes(), ChunkFile.Read(file.ToBytes()).ToBytes());
        Assert.Equal(full, ChunkFile.Read(full).ToBytes());
        // A file that lacks its last 3 bytes must be refused, not read as a shorter chunk.
        Assert.Throws<ChunkException>(() => ChunkFile.Read(full[..^3]));
    }

    [Fact]
    public void A_source_sets_up_the_level()
    {
        var chunk = Load(Compile(Winding, Busy, Waves));
        var spawners = chunk.Object.GetAllInChildren<Spawner>();

        Assert.Equal("street", chunk.GetName());
        Assert.Equal(new Vector3(40, 2, 25), chunk.Finish.Object.Position);
        Assert.Equal([2, 1], chunk.Checkpoints.Select(checkpoint => checkpoint.CheckpointIndex));
        Assert.Equal((3, 2, 0.5f), (spawners[0].SpawnCount, spawners[0].SpawnEnemiesCount, spawners[0].SpawnPeriodSeconds));
        // 25 m along the route is 5 m into the second street, and the trigger stands half a metre
        // farther on.
        Assert.Equal(new Vector3(20, 0, 5.5f), spawners[0].Trigger!.Object.Position);
        Assert.StartsWith("RunnerHatch", spawners[0].Object.Parent!.Name);
        Assert.IsType<SpawnerArmored>(spawners[1]);
        // The source gives a direction of length 2, which comes out with length 1.
        Assert.Equal(Vector3.Up, chunk.Object.GetInChildren<BridgeImpulse>()!.Direction);
        Assert.Single(chunk.Object.GetInChildren<ExplosionHandler>()!.ExplosionTargets);
    }

    [Fact]
    public void The_road_has_no_hole_at_corners_or_slopes_and_the_rail_takes_as_long_as_the_run()
    {
        var chunk = Start(Winding, Road);
        var start = Time.Now;
        // The first two points are the outer corners of the bends, 4.5 m from the centre line each
        // way. The others lie on the slope, which climbs 2 m in 10: half way up is 1 m, and 0.1 m
        // in is 0.02.
        Vector3[] edges = [new(24.5f, 0, -4.5f), new(15.5f, 2, 29.5f), new(24.5f, 1, 15), new(20, 0.02f, 10.1f)];

        Assert.All(edges, point => Assert.Equal(point.Y, GroundAt(point), 0.03f));
        var arrivals = Record<AgentReachedFinish>();
        StepUntil(() => arrivals.Count > 0, atMostSeconds: 25);
        // The rail's curves together must last as long as the hostage ran, to within a second, or
        // the camera would part from the run.
        Assert.Equal(chunk.CameraPathAnimator.Curves.Sum(curve => curve.Time), Time.Now - start, tolerance: 1);

        // The ray starts 1 m above the point and ends 1 m below it. A miss gives NaN, which is
        // within no tolerance, so a hole fails the test.
        static float GroundAt(Vector3 point) =>
            Physics.Raycast(new(point + Vector3.Up, Vector3.Down), out var hit, 2, LayerMaskCustom.Hard) ? hit.Point.Y : float.NaN;
    }

    [Fact]
    public void A_row_keeps_its_gaps_and_leaves_the_corner_plot_to_the_first_street()
    {
        const string Row = """{ "row": "GableHouse", "side": 7, "from": 0, "to": 70, "gaps": [[8, 17]] }""";

        var houses = ChunkFile.Read(Compile("""40, "left", 40""", $"{Road}, {Row}")).Objects.FindAll(record => record.Name == "GableHouse");

        // Houses take 8 m each: the first fills 0 to 8, the gap ends at 17, and the next two stand
        // on 17 to 25 and 25 to 33.
        Assert.Equal([new(4, 0, 7), new(21, 0, 7), new(29, 0, 7)], houses[..3].Select(house => house.Position));
        // The second street runs along x = 40, and 7 m to its side is 33.
        Assert.Equal((33, 90), (houses[3].Position.X, houses[3].Rotation.Y));
        Assert.InRange(houses[3].Position.Z, 17, 21);
    }

    [Theory]
    [InlineData("40", """{ "pave": "Asphalt", "gaps": [[14, 17]] }""", "", 1, "cannot be walked from 10 m to 20 m")]
    [InlineData("40", """{ "pave": "Asphalt", "to": 20 }""", "", 1, "no ground to walk on at 30 m")]
    [InlineData("""[10, 2], "left", 10""", Road, "", 1, "between two level stretches")]
    [InlineData("40", Road, """ "waves": [[10, [5, 20], 3]]""", 3, "nobody can walk from here")]
    [InlineData("""20, { "lift": 5 }, 20""", Road, """ "waves": [[30, "behind", 3]]""", 3, "nobody can walk from here")]
    [InlineData("40", Road, """ "waves": [[45, "behind", 3]]""", 3, "never runs past 45 m")]
    [InlineData("40", Road, """ "waves": [[9, "behind", 3, { "abreast": 2 }]]""", 3, "a multiple of 2")]
    [InlineData("40", Road, """ "waves": [[9, "behind", 3, { "sped": 2 }]]""", 3, "\"sped\" means nothing here")]
    [InlineData("40", $"""{Road}, ["Checkpoint", 20]""", """ "waves": [[9, "behind", 3]]""", 2, "has no wave after it")]
    [InlineData("40", $$"""{{Road}}, ["Crate", 9, { "push": { "impulse": 1, "direction": [0, 1, 0] } }]""", "", 2, "has no BridgeImpulse")]
    [InlineData("""30, { "lift": 5 }, 20""", $"{Road}, {NineMore}", "", 1, "gets 10 hostages")]
    public void A_mistake_is_told_with_its_line(string route, string along, string rest, int line, string problem)
    {
        var error = Assert.Throws<SourceException>(() => Compile(route, along, rest));

        Assert.Contains($"street.jsonc({line})", error.Message);
        Assert.Contains(problem, error.Message);
    }
}
