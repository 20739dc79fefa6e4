/*
 * Shared steps and checks for tests that drive a rig: booting to the first level, attaching
 * watches, and failing with the full text of what went wrong.
 */
using Vantors.Game.Startup;
using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.WholeGame;

internal static class RigChecks
{
    private const int MostBootFrames = 5000;

    public static void StepToFirstLevel(this Rig rig)
    {
        // The limit keeps a boot that hangs from running for ever.
        for (var frame = 0; frame < MostBootFrames && !GameBoot.IsLevelShown; frame++)
            rig.Step();
        // Checked first, because a logged error explains more than the message that the boot did
        // not end.
        rig.AssertNoErrors();
        Assert.True(GameBoot.IsLevelShown, "The boot did not end.");
    }

    public static IWatch[] Watch(this Rig rig, params IWatch[] watches)
    {
        // The same array is returned, so watches can be created, attached and kept for
        // AssertNoFaults in one expression.
        Array.ForEach(watches, rig.Add);
        return watches;
    }

    public static void AssertNoFaults(this IWatch[] watches)
    {
        var faults = watches.SelectMany(watch => watch.Faults).ToList();
        Assert.True(faults.Count == 0, string.Join(Environment.NewLine, faults));
    }

    /// <summary>Fails with the whole report, which says why the attempt was lost or got stuck.</summary>
    public static void AssertWon(this AttemptReport attempt) => Assert.True(attempt.Result == Outcome.Won, $"{attempt}");

    public static void AssertNoErrors(this Rig rig) => Assert.True(rig.Errors.Count == 0, string.Join(Environment.NewLine, rig.Errors));
}
