/*
 * Checks how the level tables decide what a level is: its place in the looping main list, its
 * type, its chunks, its chest and its part in a stage. Each test writes JSON or numbers into
 * Settings and then asks either Tables or a config of its own for the outcome. The base class
 * turns off all tutorials and provides the chunks and patterns named here. Errors and reports are
 * collected on the way, and a test that provokes them has to take them.
 */
using Vantors.Game.Config.Worlds;
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.State;

namespace Vantors.Game.Tests.LevelContent;

public sealed class LevelListTests : LevelTablesTest
{
    /// <summary>
    /// With 2 tutorials the other 10 levels repeat: 12 becomes (12 - 2) % 10 + 2 = 2, and 22 gives
    /// 2 again. If all 12 are tutorials nothing is left to repeat, so the whole list loops and 25
    /// becomes 25 % 12 = 1.
    /// </summary>
    [Theory]
    [InlineData(2, "11 12 13 22", "11 2 3 2")]
    [InlineData(12, "11 12 25", "11 0 1")]
    public void The_main_list_loops_behind_its_tutorials(int tutorials, string indices, string looped)
    {
        Settings.main_levels_config =
            $$"""{ "tutorialsCount": {{tutorials}}, "levels_info": [{{string.Join(',', Enumerable.Repeat("{}", 12))}}] }""";

        Assert.Equal(looped, string.Join(' ', indices.Split(' ').Select(int.Parse).Select(new BossEventConfig().GetLevelLoopedIndex)));
    }

    [Fact]
    public void A_levels_type_comes_from_the_list_then_an_override_then_a_tutorial_then_the_stage()
    {
        // Level 1 takes its type from this list in spite of the override. Level 2 has an unknown
        // type and falls through to the tutorials, level 3 to its override and level 4 to the
        // stage. The "1" of level 5 is read as the number of a type.
        Settings.main_levels_config = """{ "levels_info": [{ "type": "covermode" }, { "type": "?" }, {}, {}, { "type": "1" }] }""";
        Settings.overridden_levels =
            """{ "config": [{ "level": 1, "type": "boss" }, { "level": 3, "type": "boss_mode", "chunks": ["a"] }] }""";
        // The first and third tutorials are on and move together, so level 2 gets the third one,
        // which the base class marks as Hard.
        Settings.tutorial_levels_mask = "101";
        Var.StageStructure = [LevelType.Simple, LevelType.Simple, LevelType.Simple, LevelType.Boss];

        var types = Enumerable.Range(1, 5).Select(level => Tables.GetLevelType(level));
        Assert.Equal("CoverMode Hard BossMode Boss Hostage", string.Join(' ', types));
        Assert.Equal(LevelType.Hostage, Tables.GetVisualLevelType(1));
        Assert.Equal(2, Tables.GetTutorialPatternsCount());

        Settings.boss_levels_enabled = 0;
        Assert.Equal(LevelType.Simple, Tables.GetLevelType(1));
        // With the boss levels off, the "covermode" entry is left out and the remaining four move
        // up.
        Assert.Equal(["?", "", "", "1"], new BossEventConfig().Levels.Select(level => level.Type));
        Assert.All(TakeErrors(), error => Assert.Contains("Level 2 of \"main_levels_config\" has the unknown type \"?\"", error));
    }

    [Theory]
    [InlineData("BossMode", "boss_id", "plush", false)]
    [InlineData("BossMode", "boss_id", "plsh", true)]
    [InlineData("BossMode", "boss_id", "DestroyBoss", true)]
    [InlineData("DestroyBossMode", "boss_id", "plush", true)]
    [InlineData("DestroyBossMode", "boss_id", "", false)]
    [InlineData("Simple", "bonuslevel", "burger", false)]
    [InlineData("Simple", "bonuslevel", "burgre", true)]
    public void A_giant_or_bonus_level_that_a_level_cannot_have_is_logged(string type, string member, string id, bool isLogged)
    {
        // The empty entry in front makes the examined level number 2, which the message must name.
        Settings.main_levels_config = $$"""{ "levels_info": [{}, { "type": "{{type}}", "{{member}}": "{{id}}" }] }""";

        _ = new BossEventConfig();

        var errors = TakeErrors();
        Assert.Equal(isLogged ? 1 : 0, errors.Count);
        Assert.All(errors, error => Assert.Matches($"Level 2 .* {member} \"{id}\"", error));
    }

    [Fact]
    public void An_overridden_level_is_built_from_the_bottom_up_and_without_a_world_not_among_cottages()
    {
        Settings.overridden_levels = """{ "config": [{ "level": 20, "type": "odd", "chunks": ["a", "b", "c"] }] }""";

        var level = Assert.IsType<TutorialPatternsConfig>(Tables.GetPatterns(20));
        // The chunks are listed from top to bottom, but the sequence runs from the bottom up,
        // hence the reversal.
        Assert.Equal(["c", "b", "a"], level.PatternsSequence.Select(link => link.GetName()));
        // The unknown type "odd" becomes Boss and is reported, and the level is still built.
        Assert.Equal(LevelType.Boss, level.LevelType);
        AssertReported("OverriddenLevelsConfig;Incorrect_level_type");

        // The same level in a world of cottages ignores the override and gets random patterns.
        Data.LevelState.World = new WorldInfoAroundTower { Id = "cottages", GameMode = GameMode.Cottages };
        Assert.IsType<RandomPatternsConfig>(Tables.GetPatterns(20));
    }

    [Fact]
    public void Tables_that_do_not_parse_are_reported_and_read_as_empty()
    {
        Settings.main_levels_config = Settings.event_levels_config = Settings.bonus_levels = "{ no";

        // Each table is touched just before its check. AssertReported wants exactly one error, so
        // the other broken tables must not have logged theirs by then.
        Assert.Empty(new BossEventConfig().GetLevelChunks(3));
        AssertReported("MainLevelsConfig;JSON_Parsing");
        Assert.Null(BonusLevelsConfig.Instance.GetBonusLevel("any"));
        AssertReported("BonusLevelsConfig;JSON_Parsing");
        _ = EventLevelsConfig.Instance;
        AssertReported("EventLevelsConfig;JSON_Parsing");
    }

    /// <summary>
    /// The cases are no waves, a wave without levels, a level without patterns, an unknown pattern,
    /// and a normal pattern mixed with one for cover. One such level discards the whole table:
    /// "neon" is missing and the built-in "candy" is there.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("""{ "levels": [] }""")]
    [InlineData("""{ "levels": [{ "chunks_type": [] }] }""")]
    [InlineData("""{ "levels": [{ "chunks_type": ["T1", "nowhere"] }] }""")]
    [InlineData("""{ "levels": [{ "chunks_type": ["T1", "Chase"] }] }""")]
    public void An_event_table_whose_levels_cannot_be_built_gives_way_to_the_built_in_one(string waves)
    {
        Settings.event_levels_config = $$"""{ "config": [{ "name": "neon", "waves": [{{waves}}] }] }""";

        Assert.Equal((false, true), (EventLevelsConfig.Instance.HasEvent("neon"), EventLevelsConfig.Instance.HasEvent("candy")));
        AssertReported("EventLevelsConfig;JSON_Parsing");
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(5, false)]
    [InlineData(11, false)]
    [InlineData(12, true)]
    public void Chests_come_in_their_turn_once_they_have_started(int level, bool hasChest)
    {
        Settings.chests_start_level = 5;

        Assert.Equal(hasChest, Tables.LevelContainsChest(level));
    }

    [Fact]
    public void A_stage_is_drawn_once_and_again_when_it_is_over_or_too_short()
    {
        var variants = StageStructureManager.GeneratePossibleStructureVariants();
        // The letters are the first ones of the type names. Five C and four S, with no more than
        // two S in a row, fit the limits that the base class sets.
        Assert.Equal((45, "SSCSCCSCC"), (variants.Count, string.Concat(variants[0].Select(type => $"{type}"[0]))));

        StageStructureGenerator.CheckRegenerateStageStructure(1);
        var first = Var.StageStructure;
        // The drawn order is random, so the types are sorted before the comparison.
        Assert.Equal("Simple Simple Hostage Boss Hard CoverMode CoverMode CoverMode CoverMode CoverMode", string.Join(' ', first.Order()));
        Assert.Equal(LevelType.Simple, first[Var.CottageRandomLevel]);

        // Level 10 still belongs to the first stage. Only the emptied cover pools are filled
        // again, with a name just where the stage has a cover level, and the stage itself stays.
        Var.CoverStageStructure = [];
        StageStructureGenerator.CheckRegenerateStageStructure(10);
        Assert.Equal(first, Var.StageStructure);
        Assert.Equal(first.Select(type => type == LevelType.CoverMode), Var.CoverStageStructure.Select(pool => pool != ""));

        // Level 11 opens the second stage, which is drawn anew and ends with the giant.
        StageStructureGenerator.CheckRegenerateStageStructure(11);
        Assert.Equal(LevelType.DestroyBossMode, Var.StageStructure[^1]);

        // Level 12 lies within that stage, but six entries are too few for ten levels, so it is
        // drawn again.
        Var.StageStructure = first[..6];
        StageStructureGenerator.CheckRegenerateStageStructure(12);
        Assert.Equal(10, Var.StageStructure.Count);
    }

    /// <summary>
    /// A level counts when the stage it belongs to ends in such a level. With start 20 and period
    /// 20 these are the stages 11 to 20 and 31 to 40, hence 11, 20 and 31. Period 0 leaves only the
    /// first of them, and a stage length of 0 gives none.
    /// </summary>
    [Theory]
    [InlineData(10, 20, 20, "11 20 31")]
    [InlineData(10, 20, 0, "11 20")]
    [InlineData(10, 5, 10, "10 11 20 21 31")]
    [InlineData(0, 20, 20, "")]
    public void Some_stages_end_in_a_destroy_boss_level(int stage, int start, int period, string levels)
    {
        Settings.levels_on_stage = stage;
        Settings.destroy_boss_start_level = start;
        Settings.destroy_boss_period = period;

        Assert.Equal(levels, string.Join(' ', ((int[])[10, 11, 20, 21, 31]).Where(DestroyBossLevels.IsRandomLevel)));
    }

    [Fact]
    public void Remote_lists_replace_those_of_the_assets_unless_they_are_missing()
    {
        // The blanks around the name are there to be trimmed, since the result must equal the link
        // to "c".
        Settings.level_cover_patterns_config = """{ "LevelsPool": [{ "Id": "new", "Levels": [{ "Id": 7, "Level": " c " }] }] }""";
        Settings.level_destroy_boss_patterns_config = "{}";
        var bosses = new DestroyBossLevelConfig { Levels = [new("a")] };

        Tables.LevelsConfig.CoverLevels.SyncWithRemoteConfig();
        bosses.SyncWithRemoteConfig();

        Assert.Equal([ChunkLinks.To("c")], Tables.LevelsConfig.CoverLevels.GetAllLevels());
        // The remote table has no levels, so the list keeps its own entry and one error is logged.
        Assert.Single(bosses.Levels);
        Assert.Contains("Config doesn't contains any levels!", Assert.Single(TakeErrors()));
    }
}
