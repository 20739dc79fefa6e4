using Vantors.Game.Characters.Enemies;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Tests.Analytics;
using Vantors.Game.Ui;
using Vantors.Game.Utilities;
using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>The shipped game, played by the scripted player while a <see cref="Gremlin"/> meddles.</summary>
public sealed class ChaosTests
{
    /// <summary>The win screen offers its extra coins twice.</summary>
    private const int VideosForCoins = 2;

    /// <summary>Set VANTORS_CHAOS_SEEDS to FIRST-LAST for a longer hunt.</summary>
    public static TheoryData<int> Seeds()
    {
        var range = Array.ConvertAll((Environment.GetEnvironmentVariable("VANTORS_CHAOS_SEEDS") ?? "1-8").Split('-'), int.Parse);
        return [.. Enumerable.Range(range[0], range[^1] - range[0] + 1)];
    }

    [Theory]
    [MemberData(nameof(Seeds))]
    public void No_meddling_leaves_the_game_stuck_or_pays_a_level_twice(int seed)
    {
        // Every third play begins with the tutorials; the others begin all over the list.
        Meddle(new PlaySettings { From = seed % 3 == 1 ? 1 : 1 + seed * 7 % 59, Count = 3 }, seed);
    }

    [Theory]
    [MemberData(nameof(Seeds))]
    public void No_meddling_leaves_a_chase_stuck_or_both_won_and_lost(int seed) => Meddle(
        new PlaySettings
        {
            From = TrialLevel.Number,
            Trial = new(LevelType.CoverMode, "cover_roofs_02"),
            Temper = seed % 4 == 3 ? Temper.Idle : default,
        },
        seed);

    [Theory]
    [MemberData(nameof(Seeds))]
    public void No_meddling_leaves_a_giant_s_fight_stuck_or_both_won_and_lost(int seed) => Meddle(
        new PlaySettings
        {
            From = TrialLevel.Number,
            Trial = new(LevelType.BossMode, seed % 2 == 0 ? "boss_walk_02" : "boss_square_01"),
            Temper = seed % 4 == 2 ? Temper.Idle : default,
        },
        seed);

    private static void Meddle(PlaySettings levels, int seed)
    {
        // Long frames make it likelier that two things happen in the same one.
        var settings = levels with { Seed = seed, FramesPerSecond = 20, GameSettings = [("aim_autoshoot", seed % 5 == 4 ? "1" : "0")] };
        using var rig = new Rig(settings);
        var analytics = new AnalyticsTap();
        var videos = new VideoWatch();
        rig.Add(new Gremlin(seed));
        rig.Add(videos);

        // Every other play has slow loads, so that there is something to interrupt.
        var delays = new Random(seed);
        Run.Options.Assets.Latency = _ => seed % 2 == 0 ? delays.Next(4) : 0;

        foreach (var attempt in new ScriptedPlayer(rig, settings).Play())
        {
            if (attempt.Result == Outcome.Stuck)
                Assert.Fail($"{attempt}: {Situation()}");

            Assert.Equal(attempt.Result == Outcome.Won ? 1 : 0, Payments(analytics, "level"));
            Assert.InRange(Payments(analytics, "level_mult"), 0, Math.Min(VideosForCoins, videos.Cards.Count(card => card.Progress >= 1)));
            Assert.InRange(Var.CurrentLevel - attempt.Level, attempt.Result == Outcome.Won ? 1 : 0, 1);
            analytics.Records.Clear();
            videos.Cards.Clear();
        }

        rig.AssertNoErrors();
    }

    private static string Situation() =>
        $"time scale {Time.Scale}, screens {string.Join(", ", Scene.FindAll<BaseScreen>().Select(screen => screen.GetScreenType()))}, "
        + $"standing {string.Join(", ", Scene.FindAll<Enemy>().Where(enemy => enemy.IsAlive).Select(enemy => enemy.Object.GetFullPath()))}";

    private static int Payments(AnalyticsTap analytics, string origin) =>
        analytics.Lines.Count(line => line.Contains("soft_income") && line.EndsWith($" {origin}", StringComparison.Ordinal));

    /// <summary>Collects the rewarded cards that were shown for extra coins.</summary>
    private sealed class VideoWatch : IOnlooker
    {
        public HashSet<RewardedCard> Cards { get; } = [];

        public void Frame(Run run, Action step)
        {
            step();
            if (Scene.FindFirst<RewardedCard>() is { Place: OrvaneApp.AD_VIDEO_WINSCREEN_X3 } card)
                Cards.Add(card);
        }
    }
}
