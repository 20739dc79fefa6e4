/*
 * Checks the scripted player itself: how fast and how exactly its hand aims, what its reports say
 * about a loss, and that an unknown screen stops it. The first test needs only the reflexes and a
 * seeded random, while the others play a level on a rig and compare the report with the clock and
 * the state afterwards.
 */
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Workbench.Playing;
using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>The levels are balanced on the scripted player, so what it does and tells must be true.</summary>
public sealed class ScriptedPlayerTests
{
    [Theory]
    [InlineData(Skill.Novice, 3)]
    [InlineData(Skill.Average, 4)]
    [InlineData(Skill.Expert, 5)]
    public void A_human_hand_takes_its_bits_to_arrive_and_misses_the_small_and_the_fast_more_often(Skill skill, float bitsPerSecond)
    {
        using var run = new Run(new RunOptions { DataFolder = "" });
        var (reflexes, random) = (Reflexes.Of(skill), new Random(1));

        // 280 / 40 + 1 is 8, and the base-2 logarithm of 8 is 3 bits. A novice at 3 bits per
        // second therefore takes 1 second, an expert at 5 takes 0.6.
        Assert.Equal(3 / bitsPerSecond, reflexes.SwingTime(distance: 280, width: 40), tolerance: 0.001f);
        Assert.InRange(Misses(width: 100, speed: 0), 0.02, 0.08);
        Assert.InRange(Misses(width: 15, speed: 0), 0.12, 0.5);
        Assert.InRange(Misses(width: 100, speed: 800), 0.12, 0.6);

        // The share of 2000 tries that land more than half the width to either side. All three
        // calls draw on the same random, so changing their order changes the figures.
        double Misses(float width, float speed) => Enumerable.Range(0, 2000)
            .Average(_ => MathF.Abs(reflexes.Stray(random, width, new Vector2(speed, 0)).X) > width / 2 ? 1 : 0);
    }

    [Fact]
    public void A_trial_level_is_played_at_the_given_clock_and_a_loss_tells_its_reason()
    {
        var clock = new DateTime(2027, 3, 1, 8, 0, 0);
        var trial = new TrialLevel(LevelType.Simple, "street_fuel_01") { World = "street" };
        var settings = new PlaySettings { Trial = trial, Temper = Temper.Idle, Clock = clock, FramesPerSecond = 20 };
        using var rig = new Rig(settings);

        var attempt = new ScriptedPlayer(rig, settings).Play().First();

        Assert.Equal(("BetweenBuildings", Outcome.Lost, "PlayerKilled"), (attempt.Mode, attempt.Result, attempt.Reason));
        Assert.True(attempt is { MostEnemies: > 0, Empty: < 0.5, Seen: null, Errors: 0 }, $"{attempt}");
        // The game's clock must have started at the given time and moved on by at least the length
        // of the attempt, but by less than a minute in all.
        Assert.InRange(Time.UtcNow, clock.AddSeconds(attempt.Seconds), clock.AddMinutes(1));
    }

    [Fact]
    public void A_screen_that_it_does_not_know_is_an_error_at_once()
    {
        var settings = new PlaySettings { FramesPerSecond = 20 };
        using var rig = new Rig(settings);
        // The level must be running before the strange screen is added, so that the player meets
        // it in the middle of play.
        while (!Data.LevelState.LevelStarted)
            rig.Step();
        new SceneObject("Stranger").Add<Stranger>();

        // Single also checks that the player gives up after being stuck and does not try again.
        var attempt = Assert.Single(new ScriptedPlayer(rig, settings).Play());

        Assert.Equal((Outcome.Stuck, 1), (attempt.Result, attempt.Errors));
        Assert.Contains("BankScreen", attempt.Reason);
        // Fewer than five seconds since the start show that the screen was reported at once, not
        // after a long wait.
        Assert.True(Time.UnscaledNow < 5);
    }

    private sealed class Stranger : BaseScreen
    {
        public override UIScreens GetScreenType() => UIScreens.BankScreen;
    }
}
