/*
 * Follows the boss event from its first banner to the won fight. The configuration opens a period
 * at level 30 and again every 10 levels, asks for 3 wins and closes the window after 5 levels.
 * StartLevel sets the level number and makes a new wrapper, so whatever carries over from level to
 * level lives outside the wrapper. Wins come from passed levels and from live event levels, and
 * the tests mix the two. While a fight is on, it takes the place of the level in the main list.
 */
using Vantors.Game.LiveEvents;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.State;

namespace Vantors.Game.Tests.LevelContent;

public sealed class BossEventTests : LevelTablesTest
{
    public BossEventTests()
    {
        // Tests that need other values replace these settings before the first read.
        Settings.boss_event_config = """{ "start_level_index": 30, "period": 10, "count_wins": 3, "count_levels_last_chance": 5 }""";
        Settings.main_levels_config = """{ "levels_info": [{ "type": "Hard", "boss_id": "usual" }, { "type": "Hostage" }] }""";
        Settings.boss_levels_config = """
            { "boss_levels_info": [
              { "type": "BossMode", "boss_id": "giant" }, { "type": "DestroyBossMode", "boss_id": "DestroyBoss" }] }
            """;
    }

    [Fact]
    public void Wins_open_the_fight_until_the_window_closes()
    {
        // The sequence is lazy, so the levels are started in order while the next line joins the
        // states, and reading it again would start them again.
        var states = Enumerable.Range(29, 8).Select(level => StartLevel(level).GetState());

        // Level 30 opens the event, three wins make it Ready at 33, level 35 is the last chance,
        // and 36 is past the window.
        Assert.Equal("Disabled InProgress InProgress InProgress Ready Ready LastChance Disabled", string.Join(' ', states));
        // Eight starts give exactly two reports, so neither banner is reported again on later
        // levels.
        Assert.Collection(Reports, shown => Assert.Contains("banner_show", shown), ready => Assert.Contains("banner_completed", ready));
        // Level 43 lies in the period from 40, but this test never starts level 40, and the event
        // stays disabled.
        Assert.Equal(BossEventState.Disabled, StartLevel(43).GetState());
    }

    [Fact]
    public void A_live_events_win_that_opens_the_fight_or_leaves_its_last_chance_is_news()
    {
        StartLevel(30);
        List<int> winsWithNews = [];
        // Level 31 is itself one win past 30, so the first event win makes two. That is why the
        // count starts at 2.
        for (var wins = 2; wins < 8; wins++)
        {
            // The wrapper is made before the win and asked after it, so news means a change of
            // state between the two.
            var bossEvent = StartLevel(31);
            Var.TotalEventLevelsWon++;
            if (bossEvent.HasNews)
                winsWithNews.Add(wins);
        }

        // The third win opens the fight, and the fifth brings the last chance.
        Assert.Equal([3, 5], winsWithNews);
    }

    [Fact]
    public void The_event_wins_of_one_period_say_nothing_about_the_next()
    {
        StartLevel(30);
        // Twenty event wins would be more than enough if they counted from the beginning. At 40
        // and 41 the new period has gathered 0 and 1.
        Var.TotalEventLevelsWon = 20;

        Assert.Equal((BossEventState.InProgress, BossEventState.InProgress), (StartLevel(40).GetState(), StartLevel(41).GetState()));
        // The second period takes the second fight of the list.
        Assert.Equal(LevelType.DestroyBossMode, BossEventConfigWrapper.GetLevelType());
    }

    [Fact]
    public void The_fight_replaces_the_level_until_it_is_won()
    {
        StartLevel(30);
        var bossEvent = StartLevel(33);

        bossEvent.Enter();
        bossEvent.Attack();
        // A second attack must not report another start.
        bossEvent.Attack();
        Assert.Equal((LevelType.BossMode, "giant"), (Tables.GetLevelType(33), UniversalBossLogic.GetBossIdByLevel()));
        Assert.Single(Reports, report => report.Contains("boss_start"));

        bossEvent.Complete();
        // Level 33 falls on the first entry of the two-level list, so its own type and boss return
        // after the win.
        Assert.Equal((LevelType.Hard, "usual"), (Tables.GetLevelType(33), UniversalBossLogic.GetBossIdByLevel()));
        // A new wrapper on the same level sees the fight as done, so it can't be won twice.
        Assert.Equal(BossEventState.Disabled, StartLevel(33).GetState());
    }

    [Fact]
    public void No_fight_opens_without_a_win()
    {
        // With no wins asked for, the fight still waits for one: level 30 is InProgress and 31 is
        // Ready.
        Settings.boss_event_config = """{ "start_level_index": 30, "period": 10, "count_wins": 0, "count_levels_last_chance": 5 }""";

        Assert.Equal((BossEventState.InProgress, BossEventState.Ready), (StartLevel(30).GetState(), StartLevel(31).GetState()));
    }

    /// <summary>
    /// The refused rows include a misspelt type, a type that is no fight, an unknown giant and
    /// giants that belong to the other type.
    /// </summary>
    [Theory]
    [InlineData("BosMode", "plush", false)]
    [InlineData("Simple", "plush", false)]
    [InlineData("BossMode", "plsh", false)]
    [InlineData("BossMode", "DestroyBoss", false)]
    [InlineData("DestroyBossMode", "plush", false)]
    [InlineData("DestroyBossMode", "", false)]
    [InlineData("DestroyBossMode", "DestroyBoss", true)]
    [InlineData("BossMode", "", true)]
    public void A_fight_without_a_giant_of_its_type_is_logged_and_gives_way_to_the_built_in_one(string type, string giant, bool isFought)
    {
        // The second fight is valid, which shows that replacing the first leaves its neighbour
        // alone.
        Settings.boss_levels_config =
            $$"""{ "boss_levels_info": [{ "type": "{{type}}", "boss_id": "{{giant}}" }, { "type": "BossMode", "boss_id": "furnace" }] }""";

        var fights = Data.Configs.BossEventConfig.Fights;
        Assert.Equal(isFought ? (type, giant) : ("BossMode", "giant"), (fights[0].Type, fights[0].BossId));
        Assert.Equal("furnace", fights[1].BossId);

        var errors = TakeErrors();
        Assert.Equal(isFought ? 0 : 1, errors.Count);
        // The message counts fights from one and quotes both configured values, so that the entry
        // can be found in the list.
        Assert.All(errors, error => Assert.Matches($"Fight 1 .*\"{type}\".*\"{giant}\"", error));
    }

    private static BossEventConfigWrapper StartLevel(int level)
    {
        Data.LevelState.LevelNumber = level;
        return new BossEventConfigWrapper();
    }
}
