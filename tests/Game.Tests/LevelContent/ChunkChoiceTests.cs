/*
 * Checks which chunks a level is built from. Choose runs a patterns config through a new
 * GetPrefabsListVisitor and joins the chunk names with spaces, so that a whole level can be
 * matched as one line. Draws are random, and the tests therefore match patterns, or narrow the
 * pool until one result is left. What must survive between two calls, such as the sequence of a
 * restarted level or the chunks of an event level, is kept in Var and not in the visitor.
 */
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.LiveEvents;
using Vantors.Game.State;
using Vantors.Game.Tests.State;

namespace Vantors.Game.Tests.LevelContent;

public sealed class ChunkChoiceTests : LevelTablesTest
{
    /// <summary>
    /// Three drawn floors per level; the roof in the expected names comes on top of them.
    /// </summary>
    public ChunkChoiceTests() => Settings.chunks_per_level = 3;

    [Fact]
    public void No_chunk_comes_again_before_its_list_is_used_up_or_twice_running()
    {
        var basket = new ChunkBasket();
        List<TextAssetLink> list = [new("a"), new("b"), new("c")];

        // ToList draws once. The basket remembers its draws, so a second pass would give other
        // numbers.
        var draws = Enumerable.Range(0, 60).Select(_ => basket.GetRandomIntWithBasket(list)).ToList();

        // The first three draws are some order of all three indices, since nothing may return
        // before the list is used up.
        Assert.Equal([0, 1, 2], draws[..3].Order());
        Assert.DoesNotContain(draws.Zip(draws.Skip(1)), pair => pair.First == pair.Second);
        // A list with nothing but the last drawn chunk must still give index 0, so the ban on
        // repeats yields when there is no other choice.
        Assert.Equal(0, basket.GetRandomIntWithBasket([list[draws[^1]]]));
    }

    [Theory]
    [InlineData(LevelType.Simple, "^door [abc] [abc] roof$")]
    [InlineData(LevelType.Hostage, @"^(\w+ ){0,2}x_hstg_\d( \w+){0,2} roof$")]
    [InlineData(LevelType.Hard, "^armor armor [abc] roof$")]
    [InlineData(LevelType.Boss, "^hero armor [abc] roof$")]
    public void A_random_level_has_the_floors_of_its_type_and_a_restart_builds_them_again(LevelType type, string floors)
    {
        // The first choice is made as a new level and records the sequence that the restarts below
        // replay.
        var first = Choose(Tables.LevelsConfig.RandomLevels, type);
        Var.IsRestarted = true;

        Assert.Matches(floors, first);
        // Five repeats, so that a random draw is unlikely to pass by luck.
        for (var restart = 0; restart < 5; restart++)
            Assert.Equal(first, Choose(Tables.LevelsConfig.RandomLevels, type));

        // None of these indices fits the lists. The restart must still give floors of the right
        // type instead of failing.
        Var.RestartRandomSequence = [9, -1, 9, 9];
        Assert.Matches(floors, Choose(Tables.LevelsConfig.RandomLevels, type));
    }

    [Fact]
    public void Without_boss_levels_hostage_chunks_come_every_few_levels()
    {
        Settings.boss_levels_enabled = 0;
        Settings.allow_hostage_chunk_every_level = 4;
        Settings.ignored_patterns = "a";

        bool Accepts(int level, string name) => new GetPrefabsListVisitor(LevelType.Simple, level).CanAddPattern(ChunkLinks.To(name));
        // With the setting at 4, hostage chunks are accepted at levels that divide by four, even
        // on a Simple level.
        Assert.Equal([0, 4, 8], Enumerable.Range(0, 10).Where(level => Accepts(level, "x_hstg_1")));
        Assert.Equal((false, true), (Accepts(1, "a"), Accepts(1, "b")));
    }

    [Theory]
    [InlineData(GameMode.AroundTower, "^door [abc] roof$")]
    [InlineData(GameMode.BetweenBuildings, "^door armor roof$")]
    [InlineData(GameMode.Cottages, "^door hero roof$")]
    public void A_chunk_of_the_levels_own_kind_stands_in_for_a_missing_one(GameMode mode, string chunks)
    {
        Data.LevelState.Mode = mode;

        // The known chunk stays in place and "lost" is replaced from the pool of the current mode,
        // so the level keeps its length.
        Assert.Matches(chunks, Choose(new TutorialPatternsConfig { PatternsSequence = [new("door"), new("lost")] }));
        AssertReported("OverriddenLevelsConfig;Chunk_not_exists");
    }

    [Fact]
    public void A_list_whose_chunks_are_all_ignored_is_drawn_from_all_the_same()
    {
        Settings.ignored_patterns = "door,a,b";

        // The door list has only ignored chunks and is used anyway. The floors are left with c,
        // which comes twice running for want of another.
        Assert.Equal("door c c roof", Choose(Tables.LevelsConfig.RandomLevels));
    }

    [Fact]
    public void A_cover_level_draws_from_its_slots_pool_or_else_the_default_one()
    {
        // Ten slots of which the last names a pool. Level 20 falls on that slot, (20 - 1) % 10 =
        // 9, and level 11 on slot 0, which names none.
        Var.CoverStageStructure = [.. Enumerable.Repeat("", 9), "street"];

        Var.CurrentLevel = 20;
        Assert.Equal("b", Choose(Tables.LevelsConfig.CoverLevels));
        Var.CurrentLevel = 11;
        Assert.Equal("a", Choose(Tables.LevelsConfig.CoverLevels));
        // Both draws together log exactly one error.
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void An_event_level_keeps_its_chunks_until_it_is_won()
    {
        const string Level = """{ "chunks_type": ["T2", "T1", "T1"] }""";
        // The wave has two equal levels, so a different result after the win comes from a new draw
        // and not from another definition.
        Settings.event_levels_config = $$"""{ "config": [{ "name": "neon", "waves": [{ "levels": [{{Level}}, {{Level}}] }] }] }""";
        TestEvent.Start("neon");
        Var.IsEventPlayActive = true;

        var first = Choose(Tables.GetPatterns(1));

        Assert.Matches("^[abc] [abc] hero roof$", first);
        Assert.Equal(first, Choose(Tables.GetPatterns(1)));
        // The drawn indices are saved as text, which is what lets a later visitor build the same
        // level.
        Assert.Equal("0,1,0,0", Var.LastEventPatterns);
        Assert.Equal(LevelType.Simple, Tables.GetLevelType(5));

        // Booking the win releases the kept chunks, so the next level is drawn afresh.
        EventPlay.BookWin();
        Assert.NotEqual(first, Choose(Tables.GetPatterns(1)));
    }

    private static string Choose(PatternsConfig config, LevelType type = LevelType.Simple) =>
        string.Join(' ', config.Accept(new GetPrefabsListVisitor(type)).Select(chunk => chunk.Name));
}
