/*
 * Checks how the compiler turns a chunk written as JSON into records, and which error it gives for
 * wrong input. The constructor fills a catalog and a template table with small objects whose
 * shapes and components the rules depend on. Compile wraps a test's nodes in a source named
 * "floor", writes the group "row" beside it and reads the compiled bytes back with ChunkFile, so
 * the assertions see what survives the binary form. Object ids count up in the order of writing,
 * with the chunk itself as 0 and the floor slab as 1, and the expected ids rest on that.
 */
using Vantors.Content.ChunkSources;
using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Characters.Hostages;
using Vantors.Game.ChunkElements;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Chunks.Kinds;
using Vantors.Game.Presentation;

namespace Vantors.Game.Tests.LevelContent;

public sealed class ChunkCompilerTests : GameTest
{
    /// <summary>
    /// "$what" and "$gaps" take the caller's "with" values, or the defaults in "params" where the
    /// caller gives none. The child must stay on the third line, because a test expects an error
    /// there.
    /// </summary>
    private const string Row = """
        { "params": { "what": "Slab", "gaps": [] },
          "children": [
            ["$what", 0, 0, 1, { "repeat": { "count": 3, "step": [2, 0, 0], "skip": "$gaps" } }] ] }
        """;

    /// <summary>
    /// Ids equal the place in the list plus one, which AddTemplate keeps up by taking the next id
    /// from the count. The constructor's five templates therefore get 2 to 6.
    /// </summary>
    private readonly List<ChunkPrefabObject> _table = [new(1, "ChunkRoots/StreetRoot")];

    public ChunkCompilerTests()
    {
        // The box reaches from y = 0 to y = 1, so the floor just fits a tower of height 1, and a
        // slab moved by half a unit sticks out below or above.
        AddTemplate("Slab", root => root.Add(new BoxCollider { Center = Vector3.Up / 2, Size = Vector3.One }));
        AddTemplate("Barrel", root => root.Add(new Explosive { ExplosionRadius = 3, Damage = 80 }));
        AddTemplate("Hostage", root => root.Add<Hostage>());
        AddTemplate("Armored", root => root.Add(new Enemy { HealthType = HealthType.Armored }));
        AddTemplate("Enemy", root => root.Add<Enemy>().Object.Add<DifficultyEnemyEnabler>());
    }

    [Fact]
    public void Groups_and_repeats_unfold_in_the_order_of_writing()
    {
        // Objects 3 and 4 are the slabs of the first row, object 2. Object 5 is the second row,
        // which has no children because "what" is null, and 6 to 9 are the repeated slabs.
        var file = Compile("""
            ["row", 0, 0, 0, -90, { "with": { "gaps": [1] } }],
            ["row", { "with": { "what": null }, "hidden": true }],
            ["Slab", 1, 0, 4, "out", { "repeat": [{ "count": 2, "step": [1, 0, 0] }, 2] }],
            """);

        Assert.Equal([0, 0, 2, 2, 0, 0, 0, 0, 0], file.Hierarchy.Select(link => (int)link.ParentId));
        // Gap 1 drops the middle one of three slabs, so steps 0 and 2 give x = 0 and x = 4. The
        // positions are relative to the row, hence its turn does not show.
        Assert.Equal([new(0, 0, 1), new(4, 0, 1)], file.Objects[3..5].Select(record => record.Position));
        // The first repeat gives x = 1 and x = 2; the bare 2 then copies that pair half a turn
        // around the centre, from (1, 0, 4) to (-1, 0, -4).
        Assert.Equal([new(1, 0, 4), new(2, 0, 4), new(-1, 0, -4), new(-2, 0, -4)], file.Objects[6..].Select(record => record.Position));
        // -90 is stored as 270. "out" faces away from the centre: the angle of (1, 4) is about 14
        // degrees, and its copy half a turn further has 194.
        Assert.Equal([270, 14, 194], [file.Objects[2].Rotation.Y, file.Objects[6].Rotation.Y, file.Objects[8].Rotation.Y]);
        Assert.Equal([new HiddenData(5)], file.Extensions.RecordsOf<HiddenData>());
    }

    /// <summary>
    /// In the last two cases only the height differs: the notice stays 0.39, while at y = 0 the
    /// shot and the end fall together on 0.74.
    /// </summary>
    [Theory]
    [InlineData("\"kind\": \"cottage\"", "-4, 0, 0", 0.11f, 0.53f, 0.59f)]
    [InlineData("\"kind\": \"cottage\", \"start\": 0.25", "4, 0, 0", 0.36f, 0.745f, 0.805f)]
    [InlineData("\"kind\": \"cottage\", \"extra\": 36", "0, 0, 4", 0.12f, 0.385f, 0.445f)]
    [InlineData("\"kind\": \"cottage\"", "0.01, 0, 4", 0.73f, 0.97f, 1)]
    [InlineData("\"kind\": \"cottage\", \"window\": [-0.2, 0.1, 0.2]", "0, 0, -4", 0.30f, 0.745f, 0.845f)]
    [InlineData("\"kind\": \"tower\", \"height\": 1", "-4, 0, 0", 0.15f, 0.43f, 0.53f)]
    [InlineData("\"kind\": \"street\"", "0.7, 3.4, 0", 0.39f, 0.822f, 0.962f)]
    [InlineData("\"kind\": \"street\"", "0.7, 0, 0", 0.39f, 0.74f, 0.74f)]
    public void An_enemys_window_follows_from_where_it_stands(string header, string position, float notice, float shot, float end)
    {
        // The place belongs to a wrapping node and the enemy stays at that node's origin, so the
        // window has to follow from the position in the chunk, not from the enemy's own numbers.
        var enemy = Compile($$"""{ "at": [{{position}}], "children": ["Enemy"] }""", header).Extensions.RecordsOf<EnemyData>().Single();

        Assert.Equal(notice, enemy.Phases.Single().AttentionPercent, tolerance: 1e-3);
        Assert.Equal(shot, enemy.Phases.Single().StartShootPercent, tolerance: 1e-3);
        Assert.Equal(end, enemy.Phases.Single().EndShootPercent, tolerance: 1e-3);
    }

    [Fact]
    public void Properties_become_records()
    {
        // The ids are 2 for the slow segment, 3 sitter, 4 flyer, 5 barrel and 6 tutorial. "late"
        // is named before its node is written, so a reference may point forward.
        var records = Compile("""
            { "slow": { "enemies": ["late"] }, "children": [["Enemy", -4, 0, 0, { "pose": "SitOn", "once": true, "when": "hard" }]] },
            ["Enemy", { "id": "late", "phases": [[0.4, 0.5, 0.6]], "flight": { "to": [0, 2, 0], "seconds": 3 } }],
            ["Barrel", { "id": "barrel", "blast": { "radius": 5 } }],
            { "tutorial": { "target": "barrel", "from": 0.3 } },
            """).Extensions;

        var (sitter, flyer) = (records.RecordsOf<EnemyData>()[0], records.RecordsOf<EnemyData>()[1]);
        var segment = records.RecordsOf<PathSegmentData>().Single();
        Assert.Equal((EnemyAimShootState.SittingAim, 0, true), (sitter.AimShootState, sitter.Phases.Count, sitter.KillByGravity));
        Assert.False(flyer.KillByGravity);
        // The segment starts at the notice of the enemy inside it and ends at 0.54, just past the
        // 0.53 that the same place gives in the window cases. The flyer is only linked, and its
        // own end of 0.6 does not stretch the segment.
        Assert.Equal((sitter.AttentionPercent, 0.54f), (segment.SegmentStart, segment.SegmentEnd));
        Assert.Equal([flyer.Id], segment.LinkedEnemies);
        Assert.Equal(3, records.RecordsOf<AirEnemyMovementData>().Single().MovementCurve.ToAnimationCurve().EndTime);
        Assert.Equal([new(sitter.Id, false, false, false, true)], records.RecordsOf<DifficultyEnemyEnablerData>());
        // The node sets only the radius; the damage of 80 comes from the template.
        Assert.True(records.RecordsOf<ExplosiveData>() is [{ Radius: 5, Damage: 80 }]);
        Assert.Equal([new(6, 0.3f, 5, TutorialType.Explosion)], records.RecordsOf<TutorialExtensionData>());
    }

    [Theory]
    [InlineData("""["Slab" 1]""", "is invalid after a value")]
    [InlineData("""["Slab", 1, 2]""", "expected [what, x, y, z]")]
    [InlineData("""["Slap"]""", "neither a group nor a template")]
    [InlineData("""["Slab", { "pose": "Sit" }]""", "\"pose\" means nothing here")]
    [InlineData("""["Enemy", { "pose": "Lying" }]""", "\"Lying\" is none of Stay")]
    [InlineData("""["Slab", { "id": "a", "repeat": 2 }]""", "used twice")]
    [InlineData("""["row", { "with": { "wall": 1 } }]""", "no parameter \"wall\"")]
    [InlineData("""["Slab", { "mass": 2 }]""", "has no RigidBody")]
    [InlineData("""["Enemy", { "flight": { "to": [1000, 0, 0] } }]""", "has the value 1000")]
    [InlineData("""["Enemy", { "phases": [[0.5, 0.4, 0.6]] }]""", "notice < from")]
    [InlineData("""["Enemy", { "when": "hard" }]""", "in no \"slow\" segment")]
    [InlineData("""{ "slow": { "enemies": "nobody" } }""", "no node has the id")]
    [InlineData("""{ "id": "a", "slow": { "enemies": "a" } }""", "is no enemy")]
    [InlineData("""{ "slow": { "curve": [[0, 1], [1, 0]] }, "children": ["Enemy"] }""", "must stay above 0")]
    [InlineData("""{ "id": "a", "tutorial": { "target": "a" } }""", "neither a character nor an explosive")]
    [InlineData("""["Armored", { "repeat": 2 }]""", "path of another armored enemy")]
    [InlineData("""["Hostage"]""", "_hstg_")]
    [InlineData("""["Slab", 0, -0.5, 0]""", "begins at y = -0.5")]
    [InlineData("""["Slab", 0, 0.5, 0]""", "ends at y = 1.5")]
    public void A_mistake_is_named_with_its_file_and_line(string node, string problem)
    {
        var message = Assert.Throws<SourceException>(() => Compile(node)).Message;

        Assert.Contains("floor.jsonc(3): error: ", message);
        Assert.Contains(problem, message);
    }

    /// <summary>
    /// The two threes have different sources: the child is on the third line of the group, and the
    /// node that uses the group is on the third line of the floor.
    /// </summary>
    [Fact]
    public void A_mistake_in_a_group_also_names_the_line_that_uses_it() => Assert.Matches(
        @"row.jsonc\(3\): error: .*\(used at floor.jsonc:3\)",
        Assert.Throws<SourceException>(() => Compile("""["row", { "with": { "what": "Hostage" } }]""")).Message);

    private void AddTemplate(string name, Action<SceneObject> build)
    {
        Catalog.AddTemplate($"Test/{name}", build);
        _table.Add(new ChunkPrefabObject((ushort)(_table.Count + 1), $"Test/{name}"));
    }

    /// <summary>The nodes begin in line 3, after a slab that makes the floor.</summary>
    private ChunkFile Compile(string nodes, string header = "\"kind\": \"tower\", \"height\": 1")
    {
        var groups = Directory.CreateDirectory(Path.Combine(DataFolder, "Chunks", "Groups")).FullName;
        File.WriteAllText(Path.Combine(groups, "row.jsonc"), Row);
        // Two line breaks come before the nodes, and the error cases count on that. The source
        // also holds a comment, and some tests end their nodes with a comma, so the compiler has
        // to accept both.
        var source = $"{{ {header}, \"children\": [\n\"Slab\", // the floor\n{nodes}\n] }}";
        return ChunkFile.Read(CompileChunk("floor", source, new ChunkPrefabConfig { Prefabs = _table }));
    }
}
