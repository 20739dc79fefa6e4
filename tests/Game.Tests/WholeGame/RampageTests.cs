/*
 * Plays the trap levels with a RampageWatch attached and judges what it measured. One test looks
 * at each level in both window shapes, for the framing and the warning that traps give. The other
 * pools several plays, to show that the mode's states and trap parts come into use. Both go
 * through Watch, which also fails on logged errors and on the faults of the general watches.
 */
using Vantors.Game.Config;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.Modes.DestroyBoss.Floors;
using Vantors.Game.Modes.DestroyBoss.Gameplay;
using Vantors.Game.Modes.DestroyBoss.Giant.States;
using Vantors.Game.Modes.DestroyBoss.Rail;
using Vantors.Game.State;
using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>The shipped destroy-boss levels, played by the scripted player.</summary>
public sealed class RampageTests
{
    private static IEnumerable<int> Levels => PlaythroughTests.TrapLevels.Select(row => row.Data);

    [Theory]
    [MemberData(nameof(PlaythroughTests.TrapLevels), MemberType = typeof(PlaythroughTests))]
    public void Either_window_shows_the_giant_and_the_hostage_throughout_and_every_trap_in_good_time(int level)
    {
        foreach (var size in ((int, int)[])[(1280, 720), (720, 1280)])
        {
            var (watch, attempt) = Watch(new PlaySettings { From = level, FramesPerSecond = 20, Size = size });

            // Won, with no chase frame in which the hostage or the giant's head was out of the
            // picture, and no moment in which the hostage was veiled.
            Assert.Equal((Outcome.Won, 0, 0), (attempt.Result, watch.FramesAmiss, watch.LongestVeil));
            // The shortest warning decides. Min throws on an empty set, so a level in which no
            // trap was recorded fails as well.
            Assert.True(watch.Warnings.Values.Min() >= 1.5f, string.Join(' ', watch.Warnings.Values));
        }
    }

    [Fact]
    public void The_levels_bring_both_wins_every_state_of_the_giant_and_every_part_of_a_trap_into_play()
    {
        var won = Levels.Select(level => Watch(new PlaySettings { From = level, FramesPerSecond = 20 })).ToList();

        // The hostage gets to the finish only when a trap was missed, or as here does too little.
        var harmless = (nameof(OrvaneGameConfig.destroy_boss_trap_damage_multiplier), "0.5");
        won.Add(Watch(new PlaySettings { From = Levels.First(), FramesPerSecond = 20, GameSettings = [harmless] }));
        // The idle player with two shields adds what only a losing play shows. It counts towards
        // the types that occurred, but not towards the reasons for winning.
        var lost = Watch(new PlaySettings { From = Levels.Last(), FramesPerSecond = 20, Temper = Temper.Idle }, shields: 2);
        Type[] marks = [typeof(DestroyBossAccelerator), typeof(DestroyBossSpeedModifier), typeof(DestroyBossHitAbility)];

        // It has done its work before the first picture.
        var wanted = typeof(RagePoint).Assembly.GetTypes()
            .Where(type => type is { IsSealed: true, IsPublic: true } && type != typeof(ObjectDisabler))
            .Where(type => type.Namespace == typeof(RagePoint).Namespace || type.IsSubclassOf(typeof(BaseDestroyBossState)));

        // The wanted types are found by reflection, so a new public sealed state or trap part must
        // turn up in one of these plays. It need not be in each of them.
        Assert.Empty(wanted.Except(won.Append(lost).SelectMany(play => play.Watch.Occurred)));
        Assert.Equal(Enum.GetNames<CompleteReason>(), won.Select(play => $"{play.Attempt.Reason}").Distinct().Order());
        // These, unlike the wanted types, must occur in every single win.
        Assert.All(won, play => Assert.Empty(marks.Append(typeof(FloorObject)).Except(play.Watch.Occurred)));
        Assert.All(won, play => Assert.NotEqual(0, play.Watch.SweptChasers));
    }

    private static (RampageWatch Watch, AttemptReport Attempt) Watch(PlaySettings settings, int shields = 0)
    {
        using var rig = new Rig(settings);
        var watch = new RampageWatch();
        rig.Add(watch);
        var others = rig.Watch(new BodyWatch(), new CameraWatch(), new CounterWatch());
        Var.ShieldBoosterCount = shields;
        // The report is of the last attempt, while the watch has gathered over all of them.
        var attempt = new ScriptedPlayer(rig, settings).Play().Last();
        rig.AssertNoErrors();
        others.AssertNoFaults();
        return (watch, attempt);
    }
}
