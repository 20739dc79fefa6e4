/*
 * Checks how warnings, blasts, a loss and a win share the time scale of a cover level. The tests
 * dispatch the events that the game would send, step the clock and compare Time.Scale through
 * Expect, whose waits add up within a test. The constructor sets the warning scale to 0.2 and
 * starts the manager, which has to happen before the first event.
 */
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Modes.SlowMotion;
using Vantors.Game.Services;
using Vantors.Game.Shooting;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Modes.Cover;

public sealed class SlowMotionTests : ChaseTest
{
    public SlowMotionTests()
    {
        Settings.agent_warning_timescale = 0.2f;
        Manager.StartRunning();
    }

    private static BaseTimeManager Manager => LevelServices.Cover!.TimeManager;

    [Fact]
    public void A_warning_holds_time_until_its_own_runner_is_dead_and_a_deeper_blast_rules_meanwhile()
    {
        var (near, other) = (Chaser(new(0, 0, -15)), Chaser(new(5, 0, -15)));
        EventBus.Dispatch(new EnemyReachedWarningDistance(near));
        // Half way down from 1 to 0.2 is 0.6, so time eases into the warning and doesn't jump.
        Expect(after: 0.3f, scale: 0.6f);
        // A runner that gave no warning leaves; this must not release the slow motion that the
        // near one holds.
        EventBus.Dispatch(new EnemyLeftWarningDistance(other));
        Expect(after: 1, scale: 0.2f);

        // The blast's curve stays at 0.1 for half a second. The check after 0.3 s falls inside it,
        // the one 0.4 s later falls past its end, where the warning's 0.2 rules again.
        EventBus.Dispatch(new ExplosiveEnemyExplode(IsSlowMo: true, AnimationCurve.Linear((0, 0.1f), (0.5f, 0.1f))));
        Expect(after: 0.3f, scale: 0.1f);
        // The share follows the warning, 1 - 0.2 = 0.8, even while the blast holds the scale at
        // 0.1.
        Assert.Equal(0.8f, Manager.ScalePercent, tolerance: 0.01f);
        Expect(after: 0.4f, scale: 0.2f);

        near.Enemy.SetFullDamage(DamageCause.Other);
        Expect(after: 0.5f, scale: 0.6f);
        Expect(after: 0.6f, scale: 1);
        Assert.Equal(0, LevelServices.TimeController.RequestCount);
    }

    [Theory]
    [InlineData("Tanker", 0.35f)]
    [InlineData("Barrel", 1)]
    public void Time_holds_its_breath_for_a_great_blast_only(string prop, float scale)
    {
        var explosive = Asset.Require<Template>($"Props/{prop}").Instantiate();

        EventBus.Dispatch(new BulletCollideObjectEvent(explosive, new SceneObject("Bullet")));

        Expect(after: 0.5f, scale);
        Expect(after: 1, scale: 1);
    }

    [Theory]
    [InlineData(true, 0.4f)]
    [InlineData(false, 0.8f)]
    public void A_loss_takes_time_evenly_from_its_pace_to_a_steady_slow_motion(bool isWarned, float halfWay)
    {
        if (isWarned)
            EventBus.Dispatch(new EnemyReachedWarningDistance(Chaser(new(0, 0, -15))));
        StepFor(1);

        // The slide is linear towards 0.6 and half done after 0.25 s: from a warned 0.2 that gives
        // 0.4, from full pace 0.8.
        EventBus.Dispatch(new HostageDownEvent(new SceneObject("Another hostage"), DamageCause.Shot));

        Expect(after: 0.25f, scale: halfWay);
        Expect(after: 3, scale: 0.6f);
        Assert.Equal(0, Manager.ScalePercent);
    }

    [Fact]
    public void The_win_follows_its_curve_in_game_time_whatever_happens()
    {
        // The curve is read in game time: at scale 0.5 its first second takes 2 real ones. So 1.8
        // s are still slow, and 0.4 s later the scale is back at 1. The loss dispatched next must
        // not disturb it.
        Manager.StartWinScenario(AnimationCurve.Linear((0, 0.5f), (1, 0.5f), (1.01f, 1)));
        EventBus.Dispatch(new HostageDownEvent(new SceneObject("Another hostage"), DamageCause.Shot));

        Expect(after: 1.8f, scale: 0.5f);
        Expect(after: 0.4f, scale: 1);
    }

    [Fact]
    public void The_settings_can_switch_warnings_and_blasts_off()
    {
        GlobalSettings.CoverModeSlomo = false;
        Settings.cover_mode_explosion_slowdown = 0;

        EventBus.Dispatch(new EnemyReachedWarningDistance(Chaser(new(0, 0, -15))));
        // This curve lasts 2 s, so a blast that got through would still show after the one second
        // waited below.
        EventBus.Dispatch(new ExplosiveEnemyExplode(IsSlowMo: true, AnimationCurve.Linear((0, 0.1f), (2, 0.1f))));

        Expect(after: 1, scale: 1);
    }

    private void Expect(float after, float scale)
    {
        StepFor(after);
        Assert.Equal(scale, Time.Scale, tolerance: 0.05f);
    }
}
