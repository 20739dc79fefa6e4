using Vantors.Engine.Input;
using Vantors.Game.Characters;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Cover.Obstacles;
using Vantors.Game.State;
using Vantors.Game.Ui;

namespace Vantors.Game.Tests.Modes.Cover;

public sealed class InterruptedChaseTests() : CoverLevelTest(Source)
{
    private const string Source = """
        {
          "kind": "cover",
          "route": [26, { "lift": 5 }, 14],
          "along": [{ "pave": "Asphalt", "width": 10 }, ["HostageSpot", 4, 0, 2], ["Checkpoint", 16]],
          "waves": [[20, "behind", 1, { "speed": [0.1, 0.1], "steady": true }]]
        }
        """;

    private static ObstacleLogicElevator Lift => Chunk.Object.GetInChildren<ObstacleLogicElevator>()!;

    [Fact]
    public void Pauses_all_through_a_lift_ride_hold_it_still_and_the_run_is_won()
    {
        Play();
        CallLift();
        while (Chunk.Agent.Object.Get<RunBlocker>() is not null)
        {
            CurrentRun.SetFocused(false);
            Step(2);
            var place = Chunk.Agent.Object.Position;
            StepFor(1);
            Assert.Equal((true, place), (PauseLogic.IsGamePaused, Chunk.Agent.Object.Position));

            CurrentRun.SetFocused(true);
            Controls.Queue.PressBack();
            StepUntil(() => !PauseLogic.IsGamePaused);
            StepFor(0.5f);
        }

        StepToScreen(UIScreens.LevelCompleteScreen);
        Assert.Equal((2, 2), (Var.CurrentLevel, Chunk.RunningHostages));
    }

    [Theory]
    [InlineData("lift")]
    [InlineData("loss")]
    public void A_window_that_is_closed_books_nothing_and_the_run_goes_on_from_its_checkpoint(string moment)
    {
        Play();
        CallLift();
        StepUntil(() => Chunk.Agent.Object.Position.Y > 1);
        if (moment == "loss")
            Chunk.Agent.Hostage.SetFullDamage(DamageCause.Other);
        StepFor(0.5f);

        Restart();
        UseCoverLevels(Lane);
        Play();
        Assert.Equal((1, 1, 0), (Var.CurrentLevel, Var.CurrentCoverCheckpoint, Var.GetGameoversInARowCount()));

        CallLift();
        StepToScreen(UIScreens.LevelCompleteScreen);
        Assert.Equal((2, 2), (Var.CurrentLevel, Chunk.RunningHostages));
    }

    private void CallLift()
    {
        StepUntil(() => Lift.IsHolding);
        Lift.Button.Activate();
    }
}
