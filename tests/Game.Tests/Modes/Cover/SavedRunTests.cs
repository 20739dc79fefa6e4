/*
 * Checks that an event keeps its checkpoint and giant position apart from those of the main list.
 * Both the live event and the boss event start at zero, a win inside them resets only their own
 * run, and the main list's (2, 30) is read again once the event flags are off.
 */
using Vantors.Game.LevelFlow.Endings;
using Vantors.Game.Modes.Cover;
using Vantors.Game.State;
using Vantors.Game.Tests.State;

namespace Vantors.Game.Tests.Modes.Cover;

public sealed class SavedRunTests : GameTest
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_event_has_a_checkpoint_of_its_own_and_a_win_there_leaves_that_of_the_main_list(bool isLiveEvent)
    {
        LoadConfiguration();
        Take(checkpoint: 2, giant: 30);
        if (isLiveEvent)
            TestEvent.Enter(wave: 1, levelInWave: 2);
        else
            Data.Session.IsBossEventStarted = true;
        Assert.Equal((0, 0), (SavedRun.Checkpoint, SavedRun.GiantPosition));

        // The event stores (1, 10) of its own first, so that the zeros after Save show a reset and
        // not a slot that was never written.
        Take(checkpoint: 1, giant: 10);
        new CommonWinLogic(default, () => { }).Save();
        Assert.Equal((0, 0), (SavedRun.Checkpoint, SavedRun.GiantPosition));

        Var.IsEventPlayActive = false;
        Data.Session.IsBossEventStarted = false;
        Assert.Equal((2, 30), (SavedRun.Checkpoint, SavedRun.GiantPosition));
    }

    private static void Take(int checkpoint, float giant)
    {
        Var.CurrentCoverCheckpoint = checkpoint;
        SavedRun.GiantPosition = giant;
    }
}
