/*
 * Drives the kill counter by events alone: Kill dispatches EnemyDownEvent without harming an
 * enemy, and the tests step time and read the text, the lit counters and the banner. Kills are
 * gathered into bursts before they show, so the length of each step matters as much as the number
 * of kills.
 */
using Vantors.Game.Characters;
using Vantors.Game.Presentation.Hints;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Tests.Modes.Cover;

public sealed class KillCounterTests : StreetTest
{
    public KillCounterTests() => PlayStreet("", route: "90");

    private static CoverModeKillCounter Counter => Shown<CoverModeKillCounter>();

    private static string Count => Counter.Counters[0].CounterText.Text;

    private static GameHint Banner => Scene.FindFirst<GameHintCollector>()!.GlobalHint;

    [Fact]
    public void It_goes_on_from_the_checkpoints_kills_in_bursts_that_later_kills_do_not_lengthen()
    {
        // Closed and shown again, so that it starts from the 47 kills set in between.
        Counter.Close();
        Var.KillsOnCheckpoint = 47;
        Step();
        Finish(ScreenManager.Instance.Show(UIScreens.CoverModeKillCounter));

        Kill(2);
        StepFor(0.2f);
        Kill(1);
        Assert.Equal("47", Count);
        StepFor(0.15f);
        Kill(1);
        StepFor(0.2f);
        // This is 47 and the first 3 kills. The fourth came 0.35 s after the first, when their
        // burst had closed, and waits for the next one.
        Assert.Equal("50", Count);

        StepFor(1);
        Assert.Equal(("51", 0.906f), (Count, MathF.Round(Counter.ScaleTransform.LocalScale.X, 3)));
        Assert.True(Banner.Animator.IsInState(GameHint.FinishedState));
    }

    [Fact]
    public void A_large_burst_flashes_its_colour_and_its_banner_waits_for_the_one_before()
    {
        Kill(Counter.Counters[2].MinKillsCount);
        StepFor(0.6f);
        // A burst of exactly the third counter's minimum lights the second beside the first, not
        // the third.
        Assert.Equal([true, true, false, false], Counter.Counters.Select(counter => counter.CounterObj.ActiveSelf));

        Kill(150);
        StepFor(0.4f);
        Assert.Equal(GameHint.HintType.CoverSuperkill, Banner.CurrentType);

        StepFor(1.5f);
        Assert.Equal((GameHint.HintType.CoverDeathAngel, 1.2f), (Banner.CurrentType, Counter.ScaleTransform.LocalScale.X));
        Assert.Single(Counter.Counters, counter => counter.CounterObj.ActiveSelf);
    }

    [Fact]
    public void Kills_after_the_hostage_is_lost_earn_no_banner()
    {
        Chunk.Agent.Hostage.Annihilate(withPoints: false, DamageCause.Sweep);
        Kill(20);
        // The count still rises, so the kills were heard and only the banner is held back.
        StepUntil(() => Count == "20");
        Step(3);
        Assert.True(Banner.Animator.IsInState(GameHint.FinishedState));
    }

    private static void Kill(int enemies)
    {
        for (var i = 0; i < enemies; i++)
            EventBus.Dispatch(new EnemyDownEvent(Chunk.Finish.Object, DamageCause.Shot, 1, false, Vector3.Zero));
    }
}
