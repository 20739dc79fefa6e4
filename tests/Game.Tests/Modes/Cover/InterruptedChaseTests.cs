/*
 * Breaks into a chase with a pause, a restart or a replay camera, and checks that the run comes
 * through it. The tests play one short level in which the hostage is held at a lift until its
 * button is activated, which CallLift waits for and does. The checkpoint at 16 m comes before the
 * lift at 26 m, so a run taken up from there needs the lift called again.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Input;
using Vantors.Game.Characters;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Cover.Obstacles;
using Vantors.Game.Presentation.Cameras;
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
        // The blocker marks the ride. Each pass pauses once and then lets half a second run, so
        // the ride moves on and the loop comes to an end.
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
        // Above 1 m on a lift of 5 m the hostage is in mid-ride, so the run is cut off before it
        // can be won.
        StepUntil(() => Chunk.Agent.Object.Position.Y > 1);
        if (moment == "loss")
            Chunk.Agent.Hostage.SetFullDamage(DamageCause.Other);
        StepFor(0.5f);

        Restart();
        UseCoverLevels(Lane);
        Play();
        // Still level 1, at checkpoint 1, with no game over counted, even where the hostage was
        // killed before the restart.
        Assert.Equal((1, 1, 0), (Var.CurrentLevel, Var.CurrentCoverCheckpoint, Var.GetGameoversInARowCount()));

        CallLift();
        StepToScreen(UIScreens.LevelCompleteScreen);
        Assert.Equal((2, 2), (Var.CurrentLevel, Chunk.RunningHostages));
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(720, 1280)]
    public void A_replay_in_which_the_hostage_comes_to_a_button_leaves_the_view_as_it_was_with_the_button_well_in_it(int width, int height)
    {
        Display.Resize(width, height);
        Play();
        StepUntil(() => Chunk.Agent.Object.Position.X > 18);
        var (hostage, framing) = (Chunk.Agent.Object.Position, Chunk.LevelCamera.Composer!.ScreenPoint);
        // The far side of the hostage from the level camera, and as far off along the ground.
        var replay = new SceneObject("Replay") { Position = hostage + (hostage - Chunk.LevelCamera.Object.Position).Flat };
        // Cuts both ways keep a blend from mixing the two views.
        replay.Add(new VirtualCamera { Priority = CameraPriority.Replay, BlendIn = CameraBlend.Cut, BlendOut = CameraBlend.Cut });
        StepUntil(() => Lift.IsHolding);
        Assert.InRange(Vector2.Distance(framing, Chunk.LevelCamera.Composer.ScreenPoint), 0, 0.05f);

        replay.Destroy();
        StepFor(2);

        // The viewport runs from 0 to 1, so this is the middle half of it each way.
        var place = View.WorldToViewport(Lift.Button.Object.Position);
        Assert.True(place is { X: > 0.25f and < 0.75f, Y: > 0.25f and < 0.75f }, $"{place}");
    }

    private void CallLift()
    {
        StepUntil(() => Lift.IsHolding);
        Lift.Button.Activate();
    }
}
