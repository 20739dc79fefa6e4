/*
 * Checks the order, variety and shares of the levels in the main list against the loaded
 * configuration. The tests walk level numbers from 1 through Levels, and Entry turns each number
 * into its row of the list, also past the end, where the list repeats. Two tests keep a set of
 * what earlier levels have shown, so they depend on visiting the levels in ascending order. The
 * templates and chasers of a level come from its chunk files, read through FileOf.
 */
using Vantors.Game.Config;
using Vantors.Game.Config.Worlds;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Chunks.Kinds.Cover;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;

namespace Vantors.Game.Tests.ShippedContent;

/// <summary>The rules by which the main list is laid out. Those about neighbours also hold where the list comes round.</summary>
public sealed class MainListTests : GameTest
{
    private const int Length = 60;
    /// <summary>
    /// Level 61 has to be level 21 again, so a further round has 40 levels, and 60 + 40 = 100.
    /// </summary>
    private const int TwoRounds = 100;

    /// <summary>How many levels each mode has; the simple ones stand for all classic levels.</summary>
    private static readonly (LevelType Mode, int Levels)[] Shares =
        [(LevelType.Simple, 30), (LevelType.CoverMode, 21), (LevelType.BossMode, 6), (LevelType.DestroyBossMode, 3)];

    /// <summary>The templates that ask something new of the player, beside the kinds of chaser.</summary>
    private static readonly string[] Challenges =
    [
        "Characters/Enemy", "Characters/Hostage", "Characters/EnemyArmored", "Characters/EnemyHeroic", "Characters/EnemyFlying",
        "Characters/Giant", "Gadgets/ChasingGiant", "Minions/Drones", "Minions/Frog", "Minions/HookDrones", "ChunkRoots/StreetRoot",
        "Gadgets/SwitchLesson", "Gadgets/Drawbridge", "Gadgets/RoadLift", "Gadgets/HostageSpot", "Props/GlassFloor", "Boss/GiantPath",
        "Boss/HostageRoof",
    ];

    public MainListTests() => LoadConfiguration();

    private static BossEventConfig List => Data.Configs.BossEventConfig;

    [Fact]
    public void Every_mode_has_its_share_and_comes_early_and_every_stage_ends_with_a_boss()
    {
        // The classic types are folded into Simple, as Shares counts them. Each group keeps its
        // levels in ascending order, so First below gives the earliest level of a mode.
        var scenes = Levels(1, Length).ToLookup(level => IsClassic(level) ? LevelType.Simple : TypeOf(level));

        var (levels, fights) = (List.Levels.Count, List.Fights.Count);
        Assert.True(
            levels == Length && fights == Length,
            $"main_levels_config.json has {levels} levels, boss_levels_config.json has {fights} fights, and both need {Length}. "
            + $"To make the game longer, add stages of ten levels to both, and change {nameof(Length)} and {nameof(Shares)} here.");
        Assert.All(Shares, share => Assert.True(
            scenes[share.Mode].Count() == share.Levels,
            $"The main list has {scenes[share.Mode].Count()} levels of the mode {share.Mode}. If that is meant, change {nameof(Shares)}."));
        Assert.InRange(scenes[LevelType.CoverMode].First(), 6, 8);
        Assert.InRange(scenes[LevelType.BossMode].First(), 6, 15);
        // The list must come round to level 21, not to level 1, so the first 20 levels are played
        // once.
        Assert.Same(Entry(21), Entry(Length + 1));
        Assert.All(Levels(1, Length).Where(level => level % 10 == 0), level =>
        {
            // Levels 20, 40 and 60 need DestroyBossMode, which uses up its share of 3; levels 10,
            // 30 and 50 need Boss.
            var needed = level % 20 == 0 ? LevelType.DestroyBossMode : LevelType.Boss;
            Assert.True(
                TypeOf(level) == needed,
                $"Level {level} ends a stage, so it needs the type {needed}. In main_levels_config.json it has {TypeOf(level)}.");
        });
    }

    [Fact]
    public void No_mode_and_no_route_outstays_its_welcome()
    {
        // Looks at windows of four levels, from 6 to 9 up to 100 to 103, so a run across the end
        // of the list is found too. The next check does the same with three chases.
        Assert.DoesNotContain(Levels(6, TwoRounds), first => Levels(first, first + 3).All(IsClassic));
        Assert.DoesNotContain(Levels(6, TwoRounds), first => Levels(first, first + 2).All(level => TypeOf(level) == LevelType.CoverMode));
        // The route of a level that is not classic may not return within ten levels: that of level
        // 55 is compared with levels 56 to 65, five of them past the end.
        Assert.DoesNotContain(Levels(6, TwoRounds), first =>
            !IsClassic(first) && Levels(first + 1, first + 10).Any(later => RouteOf(later) == RouteOf(first)));
    }

    [Fact]
    public void At_least_every_third_level_shows_something_new()
    {
        var known = new HashSet<string>();
        // Count adds all things of a level to the set. Any would stop at the first new one, and
        // the rest would wrongly look new in a later level.
        var fresh = Levels(1, Length).Where(level => ThingsOf(level).Count(known.Add) > 0).ToHashSet();

        // The last window starts at 58 and covers levels 58 to 60.
        Assert.DoesNotContain(Levels(1, Length - 2), first => !Levels(first, first + 2).Any(fresh.Contains));
    }

    [Fact]
    public void No_level_has_more_than_one_new_thing_to_learn()
    {
        var known = new HashSet<string>();
        // The lists are built at once, so the set is complete before it is compared with
        // Challenges, each of which has to occur in some level. A thing counts as news only where
        // it is met first.
        var news = Levels(1, Length).Select(level => Entry(level).Chunks.SelectMany(ChallengesOf).Where(known.Add).ToList()).ToList();

        Assert.Superset(Challenges.ToHashSet(), known);
        Assert.DoesNotContain(news, things => things.Count > 1);
    }

    /// <summary>
    /// A row from the repeated part is checked under two numbers: if level 21 is a chase, its one
    /// world has to suit the turns of both 21 and 61.
    /// </summary>
    [Fact]
    public void A_chase_is_listed_with_the_world_that_its_turn_gives_it() => Assert.DoesNotContain(
        Levels(1, TwoRounds),
        level => TypeOf(level) == LevelType.CoverMode && Entry(level).WorldId != WorldRotation.CoverWorld(level));

    [Fact]
    public void The_shipped_settings_switch_no_mode_off()
    {
        Assert.True(RemoteConfigWrapper.BossLevelsEnabled && RemoteConfigWrapper.DestroyBossEnabled);
        Assert.True(RemoteConfigWrapper.BossEventEnabled && RemoteConfigWrapper.BonusLevelsEnabled);
        Assert.True(RemoteConfigWrapper.RandomLevelsCoverCount > 0 && RemoteConfigWrapper.EventMinLevel < Length);
    }

    private static IEnumerable<int> Levels(int first, int last) => Enumerable.Range(first, last - first + 1);

    /// <summary>
    /// Levels count from 1, the rows of the list from 0.
    /// </summary>
    private static BossLevelData Entry(int level) => List.GetLevelData(level - 1)!;

    /// <summary>
    /// A type for which ParseType gives null throws here, and so fails the test that asks.
    /// </summary>
    private static LevelType TypeOf(int level) => BossEventConfig.ParseType(Entry(level).Type)!.Value;

    /// <summary>
    /// Rests on the order of LevelType: whatever is declared with a lower value than CoverMode
    /// counts as classic.
    /// </summary>
    private static bool IsClassic(int level) => TypeOf(level) < LevelType.CoverMode;

    /// <summary>The levels of one route differ only in the end of their chunk's name.</summary>
    private static string RouteOf(int level) => TypeOf(level) == LevelType.CoverMode
        ? Entry(level).Chunks[0].Replace("_hstg", "")[..^"_01".Length]
        : Entry(level).Chunks[0];

    /// <summary>A level's world, its giant, the enemies of its bonus level, and the templates that its chunks are made of.</summary>
    private static IEnumerable<string> ThingsOf(int level) =>
        [Entry(level).WorldId, Entry(level).BossId, Entry(level).BonusLevel, .. Entry(level).Chunks.SelectMany(TemplatesOf)];

    private static IEnumerable<string> ChallengesOf(string chunk)
    {
        var waves = FileOf(chunk).Extensions.Kind<CoverModeExtension>().Data?.SpawnPoints ?? [];
        // The prefix keeps chasers apart from templates in the shared set. A chaser in several
        // waves is listed repeatedly, but the set takes it once.
        return TemplatesOf(chunk).Intersect(Challenges).Concat(waves.Select(wave => $"chaser {wave.PrefabId}"));
    }

    /// <summary>
    /// IntersectBy yields one row for each id, however often the chunk places it, and passes over
    /// ids that have no row.
    /// </summary>
    private static IEnumerable<string> TemplatesOf(string chunk) => Asset.Require<ChunkPrefabConfig>(ChunkPrefabConfig.Key).Prefabs
        .IntersectBy(FileOf(chunk).Objects.Select(each => each.PrefabId), row => row.Id)
        .Select(row => row.Reference);

    private static ChunkFile FileOf(string chunk) => ChunkFile.Read(Asset.Require<TextAsset>(ChunkFile.KeyOf(chunk)).Bytes);
}
