/*
 * Sweeps the shipped levels, guns and window shapes with the scripted player, and checks wins,
 * timing and what can be seen. The level and gun lists are read from the shipped configs, so new
 * entries join the sweeps by themselves. Most tests go through AssertAllWon to Play, which sets up
 * a fresh rig, attaches the watches, plays to the end and then checks errors and faults. Tests
 * that need a watch of their own or a changed state build the rig themselves.
 */
using Vantors.Content;
using Vantors.Game.Config.Customization;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;
using Vantors.Workbench;
using Vantors.Workbench.Playing;
using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>The shipped game, played from its boot by the scripted player.</summary>
public sealed class PlaythroughTests
{
    private const int CatLauncher = 15;

    /// <summary>Long sweeps are cut into this many levels at a time, so that several processes can share them.</summary>
    private const int Batch = 10;

    private const int FirstLaser = 12;

    /// <summary>
    /// Level n stands at index n - 1. Other test classes read this list too, to find the chunks of
    /// a level.
    /// </summary>
    internal static readonly IReadOnlyList<BossLevelData> Shipped = ReadMainList();

    /// <summary>
    /// Gives the first level of each batch, leaving out level 1, which can be won without a shot:
    /// 2, 12, 22 and so on. The test works out from the start how many levels follow.
    /// </summary>
    public static TheoryData<int> Batches => [.. Enumerable.Range(2, Shipped.Count - 1).Chunk(Batch).Select(levels => levels[0])];

    /// <summary>The levels of the modes that bring their own cameras.</summary>
    public static TheoryData<int> ModeLevels =>
        [.. Enumerable.Range(1, Shipped.Count).Where(level => BossEventConfig.ParseType(Shipped[level - 1].Type) >= LevelType.CoverMode)];

    public static TheoryData<int> GiantLevels => LevelsOf(LevelType.BossMode);

    public static TheoryData<int> ChaseLevels => LevelsOf(LevelType.CoverMode);

    public static TheoryData<int> TrapLevels => LevelsOf(LevelType.DestroyBossMode);

    public static TheoryData<int> Guns => [.. ReadGuns().Select(gun => gun.Id)];

    /// <summary>
    /// Special guns are told apart by name, so each name is a kind of its own. The others are
    /// grouped by type, and the first of each type stands for the rest.
    /// </summary>
    public static TheoryData<int> GunOfEachKind =>
        [.. ReadGuns().DistinctBy(gun => gun.GunType == GunType.Special ? gun.Name : $"{gun.GunType}").Select(gun => gun.Id)];

    [Theory]
    [InlineData(Temper.Keen, 1)]
    [InlineData(Temper.Monkey, 2)]
    public void Every_shipped_level_is_won_within_three_attempts(Temper temper, int seed) =>
        AssertAllWon(new PlaySettings { Count = Shipped.Count, Temper = temper, Seed = seed });

    [Theory]
    [InlineData(15, 1280, 720)]
    [InlineData(144, 1280, 720)]
    [InlineData(60, 720, 1280)]
    public void The_first_levels_are_won_at_any_frame_rate_and_in_a_tall_window(int framesPerSecond, int width, int height) =>
        AssertAllWon(new PlaySettings { Count = 5, FramesPerSecond = framesPerSecond, Size = (width, height) });

    [Theory]
    [MemberData(nameof(ModeLevels))]
    public void A_level_beyond_the_classic_ones_is_won_in_view_at_any_frame_rate_in_either_window_and_with_either_control(int level)
    {
        // Each line changes something else: a low frame rate in a tall window, a high frame rate,
        // and then the aim_autoshoot setting. The reports are pooled, so the check on visibility
        // below covers all three plays.
        List<AttemptReport> attempts =
        [
            .. AssertAllWon(new PlaySettings { From = level, FramesPerSecond = 15, Size = (720, 1280) }),
            .. AssertAllWon(new PlaySettings { From = level, FramesPerSecond = 144 }),
            .. AssertAllWon(new PlaySettings { From = level, GameSettings = [("aim_autoshoot", "1")] }),
        ];

        Assert.All(attempts, attempt => Assert.True(attempt.Seen >= 0.98, $"{attempt}"));
    }

    [Fact]
    public void The_first_levels_are_won_with_the_dragged_cursor_and_the_next_start_goes_on_from_there()
    {
        // Both plays share this folder, so the second one finds the progress that the first one
        // saved.
        using var data = new ScratchFolder();
        File.WriteAllText(Path.Combine(data.Path, "game_settings.json"), """{ "aim_autoshoot": 1 }""");

        AssertAllWon(new PlaySettings { Count = 5, DataFolder = data.Path });
        // No starting level is given, so the first attempt shows where the saved game goes on:
        // five levels won, hence level 6.
        Assert.Equal(6, Play(new PlaySettings { DataFolder = data.Path })[0].Level);
    }

    [Fact]
    public void A_saved_game_from_a_shorter_list_keeps_what_it_has_and_starts_its_level_at_the_top()
    {
        using var data = new ScratchFolder();
        var settings = new PlaySettings { DataFolder = data.Path };
        // The braces end this rig before the next one starts on the same folder, so what is
        // checked below has come through the saved game and not through a rig that is still
        // running.
        using (new Rig(settings))
        {
            Var.CurrentLevel = 14;
            Var.StartFromChunk = 3;
            Var.IsRevived = true;
            Var.Coins = 420;
            Var.Gears = 70;
            Var.SetOwnedWeapon(FirstLaser);
        }

        using var rig = new Rig(settings);
        rig.StepToFirstLevel();

        // Only the chunk changes, from 3 back to 1. Level, coins and gears come back as they were
        // set.
        Assert.Equal((14, 1, 420, 70), (Var.CurrentLevel, Var.StartFromChunk, Var.Coins, Var.Gears));
        Assert.True(GlobalSettings.IsWeaponSkinOpen(FirstLaser));
    }

    [Fact]
    public void Without_a_main_list_a_stage_is_drawn_and_played_and_only_the_fallbacks_are_logged()
    {
        var settings = new PlaySettings { From = 11, Count = 10, FramesPerSecond = 20, GameSettings = [("main_levels_config", "{}")] };
        using var rig = new Rig(settings);

        // Lost attempts are dropped, so a mode counts only if a level of it was won.
        var won = new ScriptedPlayer(rig, settings).Play().Where(attempt => attempt.Result == Outcome.Won).ToList();

        // The drawn stage may hold other modes as well, but these three must be among the wins.
        Assert.Superset(new HashSet<string> { "AroundTower", "Cover", "DestroyBossMode" }, won.Select(attempt => attempt.Mode).ToHashSet());
        // Errors are expected without a list, but each must be one of these two fallbacks.
        // Anything else in the log fails the test.
        Assert.All(rig.Errors, error => Assert.Matches("the default world is used|Falling back to", $"{error}"));
    }

    [Theory]
    [MemberData(nameof(Guns))]
    public void Every_gun_can_win_a_level(int gun) => AssertAllWon(new PlaySettings { From = 4, Gun = gun });

    [Fact]
    public void A_thrown_cat_presses_the_button_of_a_bridge() => AssertAllWon(new PlaySettings
    {
        Trial = new(LevelType.CoverMode, "cover_canal_01"),
        Gun = CatLauncher,
        FramesPerSecond = 20,
    });

    [Theory]
    [MemberData(nameof(Guns))]
    public void Every_gun_can_fell_the_first_giant(int gun) =>
        AssertAllWon(new PlaySettings { From = GiantLevels.First().Data, Gun = gun, FramesPerSecond = 30 });

    /// <summary>The last giant throws the most, and a gun that is too weak for its tier lets it reach the roof.</summary>
    [Theory]
    [MemberData(nameof(Guns))]
    public void No_gun_makes_the_last_giant_a_wall_or_a_pushover(int gun)
    {
        // The gun is held by an expert on purpose: the time range below is meant to measure the
        // gun, not a clumsy hand.
        var settings = new PlaySettings { From = GiantLevels.Last().Data, Gun = gun, Skill = Skill.Expert, FramesPerSecond = 20 };
        using var rig = new Rig(settings);

        // A good hand is hit now and then, but not four times in one fight.
        Var.ShieldBoosterCount = 3;
        // Only the first attempt counts, so a gun that needs a second try fails here, unlike in
        // the tests that go through AssertAllWon.
        var attempt = new ScriptedPlayer(rig, settings with { WatchesCards = false }).Play().First();

        attempt.AssertWon();
        // Under 45 seconds the giant is a pushover, over 85 a wall. A change to a gun's damage or
        // to the giant's health can push a gun out at either end.
        Assert.InRange(attempt.Seconds, 45, 85);
    }

    /// <summary>Each kind of projectile has rules of its own for what it sets off, and no rage ends without a trap.</summary>
    [Theory]
    [MemberData(nameof(GunOfEachKind))]
    public void Every_kind_of_gun_springs_a_giants_traps(int gun) =>
        AssertAllWon(new PlaySettings { From = TrapLevels.First().Data, Gun = gun, FramesPerSecond = 20, WatchesCards = false });

    [Theory]
    [MemberData(nameof(GiantLevels))]
    public void A_giant_fills_a_third_of_a_tall_window_and_is_never_long_out_of_reach(int level)
    {
        var settings = new PlaySettings { From = level, FramesPerSecond = 20, Size = (720, 1280) };
        using var rig = new Rig(settings);
        var watch = new GiantWatch();
        rig.Add(watch);

        new ScriptedPlayer(rig, settings).Play().Last().AssertWon();
        // The smallest share measured must still be a third, so one bad moment is enough to fail.
        Assert.InRange(watch.LeastShare, 1 / 3f, 1);
        // The range has a lower end too: a giant that never takes cover for 3 seconds fails just
        // like one that hides for more than 6.
        Assert.InRange(watch.LongestCover, 3, 6);
    }

    [Theory]
    [MemberData(nameof(ChaseLevels))]
    public void At_the_highest_difficulty_every_chaser_is_seen_for_a_second_and_a_half_before_it_can_catch_a_hostage(int level)
    {
        // The tall window is the narrower one, and shows them later.
        var settings = new PlaySettings { From = level, Temper = Temper.Idle, FramesPerSecond = 20, Size = (720, 1280) };
        using var rig = new Rig(settings);
        var watch = new ChaserWatch();
        rig.Add(watch);
        // The level has to be up before the difficulty is set, and the difficulty has to be set
        // before the player takes its first step.
        rig.StepToFirstLevel();
        CoverDifficultyData.CurrentDifficulty = CoverDifficultyConfig.MaxDifficulty;
        // The outcome does not matter. The idle player shoots nobody, so the chasers are left to
        // arrive and the watch can time them.
        _ = new ScriptedPlayer(rig, settings).Play().First();

        // If nobody arrived, the check on each arrival would pass without having tested anything.
        Assert.NotEmpty(watch.Arrivals);
        Assert.All(watch.Arrivals, arrival => Assert.True(arrival.SecondsSeen >= 1.5f, $"{arrival}"));
    }

    [Fact]
    public void A_beam_stays_on_its_target_while_the_helicopter_circles_fast_at_a_low_frame_rate() =>
        AssertAllWon(new PlaySettings { From = 44, Gun = FirstLaser, FramesPerSecond = 20 });

    [Theory]
    [MemberData(nameof(Batches))]
    public void A_player_who_never_shoots_loses_every_level_but_the_first(int from)
    {
        // The last batch may be short. In a list of 45 levels, the batch from 42 would hold
        // min(10, 45 - 42 + 1) = 4.
        var count = Math.Min(Batch, Shipped.Count - from + 1);
        var attempts = Play(new PlaySettings { From = from, Count = count, Temper = Temper.Idle, FramesPerSecond = 30 });

        Assert.All(attempts, attempt => Assert.Equal(Outcome.Lost, attempt.Result));
        // A lost level may be tried more than once, so repeats are removed before the levels are
        // compared with the batch. This also shows that the play moves on after losses.
        Assert.Equal(Enumerable.Range(from, count), attempts.Select(attempt => attempt.Level).Distinct());
    }

    [Fact]
    public void The_same_seed_gives_the_same_play()
    {
        var settings = new PlaySettings { From = 3, Count = 3, Seed = 7 };
        var chase = new PlaySettings { From = ModeLevels.First().Data, Skill = Skill.Average };

        // Each call builds its own rig, so equal reports mean that nothing but the settings steers
        // the play. Chance drawn from an unseeded source would show up here.
        Assert.Equal(Play(settings), Play(settings));
        Assert.Equal(Play(chase), Play(chase));
    }

    private static TheoryData<int> LevelsOf(LevelType type) =>
        [.. Enumerable.Range(1, Shipped.Count).Where(level => BossEventConfig.ParseType(Shipped[level - 1].Type) == type)];

    private static IEnumerable<WeaponCustomizationConfig.SkinInfo> ReadGuns()
    {
        // This is no iterator, so the run has ended by the time the caller goes through the guns.
        // Only the loading of the asset needs it.
        using var run = new Run(new RunOptions { DataFolder = "", Assets = GameContent.CreateCatalog() });
        return Asset.Require<WeaponCustomizationConfig>(WeaponCustomizationConfig.Key).SkinInfos;
    }

    private static IReadOnlyList<BossLevelData> ReadMainList()
    {
        using var run = new Run(new RunOptions { DataFolder = "", Assets = GameContent.CreateCatalog() });
        return DataFile.Read<BossLevelsData>(Asset.Require<TextAsset>("Configs/main_levels_config.json").Text).LevelsInfo;
    }

    private static List<AttemptReport> AssertAllWon(PlaySettings settings)
    {
        var attempts = Play(settings);

        // A monkey may wander into an event, whose levels come on top.
        var wins = attempts.Count(attempt => attempt is { Result: Outcome.Won, Event: null });
        // Lost attempts do no harm as long as the wins add up to exactly the number of levels
        // asked for. On failure all reports are printed, the losses included.
        Assert.True(wins == settings.Count, string.Join(Environment.NewLine, attempts));
        return attempts;
    }

    /// <summary>
    /// The watches must be attached before the player starts, and ToList finishes the play before
    /// anything is checked. Errors come before faults, so a logged error is reported first.
    /// </summary>
    internal static List<AttemptReport> Play(PlaySettings settings)
    {
        using var rig = new Rig(settings);
        var watches = rig.Watch(new CameraWatch(), new CounterWatch(), new SoundWatch());
        var attempts = new ScriptedPlayer(rig, settings).Play().ToList();
        rig.AssertNoErrors();
        watches.AssertNoFaults();
        return attempts;
    }
}
