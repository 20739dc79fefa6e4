/*
 * Calls LogAnalytics as the game would and checks the records that AnalyticsTap collects.
 * StartLevel initialises the log for a mode and starts a level, which also starts its first chunk;
 * the later calls add shots, damage or chunk results until a finished or failed level sums them
 * up. The level's facts travel as JSON text within a record, read through LastLevelData, and
 * Listed turns them into one line, so the order of keys is part of what is tested. Chunk supplies
 * fixed counts, which makes the totals predictable.
 */
using System.Text.Json.Nodes;
using Vantors.Game.Analytics;
using Vantors.Game.Characters;
using Vantors.Game.Economy;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Cover;
using Vantors.Game.State;
using Vantors.Game.Tests.State;

namespace Vantors.Game.Tests.Analytics;

public sealed class AnalyticsTests : GameTest
{
    /// <summary>
    /// Chunks are listed from the bottom up, and play starts at the top, the one already reached.
    /// Reaching "middle" makes it the current chunk, number 2. xUnit creates the class anew for
    /// each test, so changes to the array do not leak.
    /// </summary>
    private readonly Chunk[] _chunks = [new("ground"), new("middle"), new("top") { IsReached = true }];
    private readonly AnalyticsTap _analytics;

    public AnalyticsTests()
    {
        AcceptBonusLevel("alien");
        LoadConfiguration();
        TestArsenal.Install();
        _analytics = new AnalyticsTap();
    }

    /// <summary>
    /// Reads the newest record, so it works only right after a call that logs a level; keep the
    /// result in a local before logging the next one.
    /// </summary>
    private JsonObject LastLevelData => JsonNode.Parse((string)_analytics.Records[^1]["extra1"]!)!.AsObject();

    [Fact]
    public void A_lost_level_reports_its_chunks_and_where_it_ended()
    {
        var chunkEnds = 0;
        EventBus.AddListener<ChunkCompletedEvent>(_ => chunkEnds++);
        // Fired before the level is set up, this shot must not count: the level reports 3 shots, 2
        // in the first chunk and 1 in the second.
        LogAnalytics.ShotPerformed();
        GlobalSettings.BoosterWeaponId = 12;

        StartLevel(GameMode.AroundTower);
        LogAnalytics.ShotPerformed();
        LogAnalytics.ShotPerformed();
        _chunks[1].IsReached = true;
        LogAnalytics.ClassicChunkFinished(isComplete: true, isLastChunk: false);
        LogAnalytics.ChunkStarted();
        LogAnalytics.ShotPerformed();
        StepFor(2.5f);
        LogAnalytics.ChunkFinished(isComplete: false, isLastChunk: true, "sniper");
        LogAnalytics.LevelFailed("sniper");

        var records = _analytics.Records;
        Assert.Equal(
            ["level_started", "chunk_started", "chunk_completed", "chunk_started", "chunk_failed", "level_failed"],
            records.Select(record => record.Kind));
        Assert.Equal(("top", 1, "middle", 2), (records[1]["name"], records[1]["number"], records[3]["name"], records[3]["number"]));
        Assert.Equal((2, 1, 2), (((Payload)records[2]["data"]!)["shots"], ((Payload)records[4]["data"]!)["shots"], chunkEnds));
        Assert.Equal(("classic_1", 2), (records[5]["tag"], records[5]["score"]));
        // Three chunks with 1 explosive and 4 enemies give level_tnt=3 and enemies=12. The booster
        // weapon set above appears as try_gun12, and the difficulty value from StartLevel as
        // speed.
        Assert.Equal(
            "level_tnt=3 enemies=12 gun_name=try_gun12 shields=0 difficulty=normal speed=37.5 type=bonus lvl_num=-1 match_type=classic "
            + "id= wave=0 difficulty_chunk= fake_lvl=1 lvl_id=ground:middle:top last_chunk_name=middle last_chunk_number=2 "
            + "level_tnt_used=0 shields_lost=0 shots=3 misses=0 fail_reason=sniper taps=0",
            Listed(LastLevelData));

        // After DeInit a completed level leaves no record, but a restart still does, and it still
        // knows the chunk and the gun.
        LogAnalytics.DeInit();
        LogAnalytics.LevelComplete();
        LogAnalytics.LogRestart(GameOverReason.HostageDown);
        Assert.Equal("event level_restart 2 1 middle try_gun12", Assert.Single(_analytics.Lines.Skip(6)));
    }

    [Fact]
    public void A_boss_level_adds_the_facts_of_its_fight()
    {
        StartLevel(GameMode.DestroyBossMode);
        LogAnalytics.Boss.AddDamage(DamageCause.Shot, 5);
        LogAnalytics.Boss.AddDamage(DamageCause.Shot, 6);
        // Only damage by shots goes into weapon_damage: 5 + 6 = 11, without the 99 of the fall.
        LogAnalytics.Boss.AddDamage(DamageCause.Fall, 99);
        LogAnalytics.Boss.TrapActivated("saw", 50);
        LogAnalytics.Boss.TrapActivated("pit", 30);

        LogAnalytics.LevelComplete();
        var won = LastLevelData;
        LogAnalytics.Boss.LevelFailed(BossModeCompleteReason.BossFinishedPath);

        Assert.Equal("boss_1", _analytics.Records[0]["tag"]);
        Assert.Equal("11 saw,50;pit,30; BossDeath", $"{won["weapon_damage"]} {won["used_traps"]} {won["way_to_win"]}");
        // Boss levels carry no match_type, and a lost one carries no way_to_win.
        Assert.False(won.ContainsKey("match_type") || LastLevelData.ContainsKey("way_to_win"));
        // The indexer gives null for a missing key as well as for a JSON null, so this accepts
        // either.
        Assert.Null(LastLevelData["fail_reason"]);
    }

    [Fact]
    public void A_live_events_level_and_its_chunks_name_the_event()
    {
        TestEvent.Enter(wave: 2, levelInWave: 1);

        StartLevel(GameMode.AroundTower);
        LogAnalytics.ChunkFinished(isComplete: true, isLastChunk: true, "");

        // Records without a payload become empty ones, which keeps the indexes in step with the
        // records: 0 is the level, 1 the chunk's start and 2 its end.
        var data = _analytics.Records.ConvertAll(record => record["data"] as Payload ?? []);
        Assert.Equal("event_2_1", _analytics.Records[0]["tag"]);
        Assert.Contains(
            "lvl_num=3 match_type=candy event_number=4 wave=2 difficulty_chunk=T,U,V,1.5 fake_lvl=1",
            Listed(JsonNode.Parse((string)_analytics.Records[0]["extra1"]!)!.AsObject()));
        Assert.EndsWith("lvl_num=3 match_type=candy wave=2 event_number=4 difficulty_chunk=U,1.5", Listed(data[1]));
        Assert.EndsWith("match_type=candy wave=2 lvl_num=3 difficulty_chunk=T,1.5 event_number=4", Listed(data[2]));
    }

    [Fact]
    public void The_steps_of_a_live_event_are_numbered_and_what_is_spent_during_it_names_it()
    {
        // Without a running event the step is refused with an error, and the list compared below
        // has no record of it.
        LogAnalytics.LogEventStatus("timeout");
        Assert.Contains("no running event", Assert.Single(TakeErrors()));
        TestEvent.Enter(wave: 2, levelInWave: 1);
        Var.EventRewardedWatched = 3;
        Var.Gears = 9;
        Var.ShieldBoosterCount = 2;

        LogAnalytics.LogEventStatus("wave_started");
        GearsAgent.ChangeRealGearsCount(-4, GearsAgent.GearsChangeSource.GunPurchaseShop);
        ShieldsAgent.SetNextPurchasedItemName("hat");
        ShieldsAgent.ChangeRealShieldsCount(-1, ShieldsAgent.SieldsChangeSource.Game);
        ShieldsAgent.ChangeRealShieldsCount(-1, ShieldsAgent.SieldsChangeSource.Game);

        // The gear and shield records show the balance before the spending: 9 gears, then 2
        // shields and 1. The name "hat" is used up by the first purchase. A raw string cannot
        // begin with a quote, so the second piece starts with a blank, which TrimStart removes
        // before the two are joined.
        Assert.Equal(
            [
                """event event_status 1 4 wave_started {"eventId":"candy","start_type":"not_set","event_time":1.5,"start_time":90,"""
                + """ "wave":2,"level":3,"reward":"101,102,103","ad_rewarded":3,"inapp":0,"energy":30,"gears":9}""".TrimStart(),
                "hard_outcome 4 9 candy", "event shields_outcome 1 2 7 hat", "event shields_outcome 1 1 7",
            ],
            _analytics.Lines);
        // Reporting the watched ads also resets their count, so the next step does not report them
        // again.
        Assert.Equal(0, Var.EventRewardedWatched);
    }

    /// <summary>
    /// Being eaten is the cause for which the runner matters here: a default runner adds nothing,
    /// an armored one adds its kind.
    /// </summary>
    [Theory]
    [InlineData(DamageCause.Explosion, EnemyRunnerType.Other, "bomb")]
    [InlineData(DamageCause.Sweep, EnemyRunnerType.Other, "boss")]
    [InlineData(DamageCause.Trap, EnemyRunnerType.Other, "trap")]
    [InlineData(DamageCause.Eaten, EnemyRunnerType.Default, "eaten")]
    [InlineData(DamageCause.Eaten, EnemyRunnerType.Armored, "eaten armored")]
    public void A_cover_loss_is_named_after_its_cause(DamageCause cause, EnemyRunnerType runner, string expected)
    {
        StartLevel(GameMode.Cover);

        LogAnalytics.CoverModeLevelFailed(cause, runner);

        Assert.Equal(expected, (string?)LastLevelData["fail_reason"]);
    }

    /// <summary>
    /// The receipt follows the order in which the guns were obtained, not that of the offer: 13
    /// costs gears and 12 soft money, so 13 before 12 gives "gears,soft". The comma stays when a
    /// place is empty.
    /// </summary>
    [Theory]
    [InlineData(new int[0], ",")]
    [InlineData(new[] { 13 }, "gears,")]
    [InlineData(new[] { 13, 12 }, "gears,soft")]
    public void The_shop_result_tells_how_each_obtained_gun_was_paid_for(int[] obtained, string receipt)
    {
        Array.ForEach([11, 14, .. obtained], Var.SetOwnedWeapon);
        Var.AddOwnedIapWeapon(14);

        LogAnalytics.LogShopResult(2, Array.ConvertAll([12, 13], GlobalSettings.GetWeaponSkinInfo),
            Array.ConvertAll(obtained, GlobalSettings.GetWeaponSkinInfo));

        var result = JsonNode.Parse((string)((object[])_analytics.Records[0]["values"]!)[1])!;
        Assert.Equal(receipt, (string?)result["type_receipt"]);
        Assert.Equal("500 40 9,1", $"{result["cost_1"]} {result["cost_2_2"]} {result["all_weapons"]}");
        // Weapon 11 counts along with the obtained ones, but 14 does not, because it is registered
        // as an in-app purchase. With 13 obtained, the sum is 2 although three weapons are owned.
        Assert.Equal(obtained.Length + 1, (int)result["soft_weapon"]! + (int)result["gears_weapon"]!);
        Assert.Equal(obtained.Length == 0 ? "0,0" : "0,1", (string?)result["ended_content"]);
    }

    private static string Listed<T>(IEnumerable<KeyValuePair<string, T>> data) =>
        string.Join(' ', data.Select(entry => $"{entry.Key}={entry.Value}"));

    /// <summary>
    /// Init has to come first, because it sets the mode under which LevelStarted and the later
    /// calls report.
    /// </summary>
    private void StartLevel(GameMode mode)
    {
        Var.GameDifficultyValue = 37.5f;
        LogAnalytics.Init(mode);
        LogAnalytics.LevelStarted(1, _chunks, GlobalSettings.GameDifficulty.Easy);
    }

    private sealed class Chunk(string name) : ILoggablePattern
    {
        public bool IsReached { get; set; }

        public string GetName() => name;

        public int GetExplosivesCount() => 1;

        public int GetEnemiesCount() => 4;

        public bool IsInactive() => !IsReached;
    }
}
