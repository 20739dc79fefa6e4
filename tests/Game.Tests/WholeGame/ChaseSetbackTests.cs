/*
 * Plays chase levels with a scripted player while Setback, an onlooker, kills the hostage after
 * each newly reached checkpoint, so that the run has to be taken up again from there. Two watches
 * look on for faults in the bodies and the camera. The test wants a win in the end, a last attempt
 * that is past checkpoint 0, and no faults.
 */
using Vantors.Game.Characters;
using Vantors.Game.Modes.Cover;
using Vantors.Workbench.Playing;
using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Game.Tests.WholeGame;

public sealed class ChaseSetbackTests
{
    private const int Crossbow = 22;

    /// <summary>A crossbow leaves bodies in the oddest places.</summary>
    [Theory]
    [MemberData(nameof(PlaythroughTests.ChaseLevels), MemberType = typeof(PlaythroughTests))]
    public void In_a_chase_that_is_lost_at_each_checkpoint_nobody_vanishes_glides_or_hangs_in_the_air_and_the_picture_stays_calm(int level)
    {
        var settings = new PlaySettings { From = level, Gun = Crossbow, Skill = Skill.Average, FramesPerSecond = 20 };
        using var rig = new Rig(settings);
        var watches = rig.Watch(new BodyWatch(), new CameraWatch());
        rig.Add(new Setback());

        var last = new ScriptedPlayer(rig, settings).Play().Last();

        last.AssertWon();
        Assert.NotEqual(0, last.Checkpoint);
        watches.AssertNoFaults();
    }

    /// <summary>Kills the hostage a second after each checkpoint, once.</summary>
    private sealed class Setback : IOnlooker
    {
        private int _checkpoint;
        private float _since;

        public void Frame(Run run, Action step)
        {
            step();
            // A checkpoint that has had its setback is stored here, so the retry from it is left
            // alone; only a higher one starts the clock.
            if (SavedRun.Checkpoint <= _checkpoint)
                return;

            _since += Time.Delta;
            if (_since < 1)
                return;

            _checkpoint = SavedRun.Checkpoint;
            _since = 0;
            CoverPatternController.Current.Agent.Hostage.SetFullDamage(DamageCause.Other);
        }
    }
}
