/*
 * Lets a scripted player with the Monkey temper play a rig that has debug tools on, then requires
 * no errors, at least four attempts, and no attempt that ended stuck.
 */
using Vantors.Game.Tests.WholeGame;
using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.Debugging;

public sealed class DebugMonkeyTests
{
    [Fact]
    public void Random_presses_in_both_menus_leave_a_game_that_can_be_played()
    {
        var settings = new PlaySettings { From = 7, Count = 4, FramesPerSecond = 15, Temper = Temper.Monkey, HasDebugTools = true };
        using var rig = new Rig(settings);

        var attempts = new ScriptedPlayer(rig, settings).Play().ToList();

        rig.AssertNoErrors();
        Assert.True(attempts.Count >= settings.Count);
        Assert.DoesNotContain(attempts, attempt => attempt.Result == Outcome.Stuck);
    }
}
