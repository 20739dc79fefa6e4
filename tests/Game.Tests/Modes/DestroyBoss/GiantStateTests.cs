/*
 * Follows the giant through its states: running, rage, the blow, the dance, stuns and abilities,
 * and checks the services that set its speed. The tests place marks such as rage points or paces
 * on the street, then wait with StepTo or StepUntil for a state or a position. Expected speeds
 * build on the street's pace of 4, and times on the tuning config, so a change of tuning moves the
 * checks along.
 */
using Vantors.Game.Characters;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.DestroyBoss.Giant.States;
using Vantors.Game.Modes.DestroyBoss.Services;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Ui;

namespace Vantors.Game.Tests.Modes.DestroyBoss;

public sealed class GiantStateTests : GiantChaseTest
{
    private const string TwoRagePoints = """["RagePoint", 6], ["RagePoint", 14]""";

    [Fact]
    public void At_its_last_rage_point_it_rushes_up_strikes_the_hostage_with_its_hand_and_dances()
    {
        PlayChase(TwoRagePoints);
        StepTo<DestroyBossRageState>();
        // The rage starts within the configured radius before the second point, at 14, and not at
        // the first, at 6.
        Assert.InRange(Giant.Object.Position.X, 14 - Config.BossRageRadius, 14);

        StepTo<DestroyBossPrepareHitState>();
        StepTo<DestroyBossHitHostageState>();
        Assert.InRange(Giant.DistanceToReach, -1, 1);

        // The dance has to begin before the forced kill is due, which shows that the hand itself
        // struck the hostage.
        StepTo<DestroyBossDanceState>(Config.ForceKillTimeout - 0.1f);
        Assert.Equal((CoverModeCompleteReason.Sweep, 0), (Fight.LoseReason, Speed));
        StepUntil(() => Giant.GetSkinAnimator()!.Animator.IsInState("Dance"), 1);
        StepToScreen(UIScreens.GameOverScreen);
        Assert.IsType<DestroyBossDanceState>(State);
        Assert.True(Data.SceneLinks.MainCamera.Sees(Giant.Enemy.Center));
        Assert.False(IsShown(UIScreens.DestroyBossHP));
    }

    [Fact]
    public void A_hostage_whom_the_hand_misses_is_killed_all_the_same()
    {
        PlayChase();
        // Put into the blow right at the start of the chase, the giant is too far away for its
        // hand to hit, so only the timeout can kill.
        Giant.StateMachine!.SwitchState(new DestroyBossHitHostageState());
        StepFor(Config.ForceKillTimeout - 0.1f);
        // The hostage lives 0.1 s before the timeout and is dead 0.1 s after it, with the same
        // reason as for a real blow.
        Assert.True(Chunk.Agent.Hostage.IsAlive);

        StepFor(0.2f);
        Assert.Equal(CoverModeCompleteReason.Sweep, Fight.LoseReason);
    }

    [Fact]
    public void A_trap_stuns_it_afresh_each_time_and_puts_its_rage_off()
    {
        PlayChase(TwoRagePoints);
        SpringTrap(10);
        StepFor(1);
        SpringTrap(10);
        // If the second trap did not restart the stun, it would have ended 0.9 s before this
        // check.
        StepFor(Config.StunTime - 0.1f);
        Assert.Equal(4 * Config.StunSpeedMultiplier, Speed, 0.01);
        Assert.Equal(Giant.Enemy.MaxHealth - 20, Giant.Enemy.CurrentHealth);

        // The giant is now past both rage points and still runs at its plain pace.
        StepUntil(() => Giant.Object.Position.X > 16);
        Assert.IsType<DestroyBossRunningState>(State);
        Assert.Equal((4, 2), (Speed, Services.RageService.CurrentRage));
    }

    [Fact]
    public void A_shield_stops_its_blow_and_stuns_it_once()
    {
        PlayChase(TwoRagePoints, shields: 1);
        EventBus.Dispatch(new HostageShieldActivatorEvent(DamageCause.Shot));
        StepTo<DestroyBossShieldStunState>();
        StepTo<DestroyBossRunningState>();

        Assert.Equal((true, 0), (Chunk.Agent.Hostage.IsAlive, Var.ShieldBoosterCount));
        // Taking the stun damage exactly once shows that one shield gives one stun.
        Assert.Equal(Giant.Enemy.MaxHealth - Config.ShieldStunDamage, Giant.Enemy.CurrentHealth);
    }

    [Fact]
    public void Coming_within_reach_by_its_pace_forces_its_rage()
    {
        // A pace of 1.8 makes 7.2 m/s against the hostage's 4, so the giant closes in by 3.2 m
        // each second. No rage point is on the street, so the count stays 0.
        PlayChase("""["Pace", 0, { "pace": 1.8 }]""");
        StepTo<DestroyBossPrepareHitState>();
        Assert.Equal(0, Services.RageService.CurrentRage);
    }

    [Fact]
    public void A_trap_that_hits_just_as_it_comes_within_reach_still_stuns_it()
    {
        PlayChase("""["Pace", 0, { "pace": 1.8 }]""");
        // This is the very moment at which coming within reach would force the rage; the trap's
        // stun has to win.
        StepUntil(() => Giant.DistanceToReach < 0);
        SpringTrap(1);
        StepFor(0.5f);
        Assert.IsType<DestroyBossDamageState>(State);
    }

    [Fact]
    public void A_sweep_slows_time_and_kills_the_chasers_before_it_but_a_stunned_giant_lets_a_roar_pass()
    {
        List<DamageCause> kills = [];
        // The two chasers crawl abreast at 0.3 m/s, so the giant finds them in front of it when it
        // sweeps at 6.
        PlayChase("""["Sweep", 6], ["Roar", 20]""", waves: """[18, [12.5, 0], 2, { "abreast": 2, "speed": [0.3, 0.3] }]""");
        EventBus.AddListener<EnemyDownEvent>(down => kills.Add(down.DamageCause));
        StepTo<DestroyBossAbilityState>();
        StepUntil(() => Time.Scale < 0.5f, 2);
        StepTo<DestroyBossRunningState>();
        Assert.Equal([DamageCause.Sweep, DamageCause.Sweep], kills);

        // The stun begins 0.3 m short of the roar at 20 and carries the giant over it, so running
        // must follow, not the ability.
        StepUntil(() => Giant.Object.Position.X > 19.7f);
        SpringTrap(1);
        StepUntil(() => State is not DestroyBossDamageState);
        Assert.IsType<DestroyBossRunningState>(State);
    }

    [Fact]
    public void The_highest_and_then_the_oldest_request_sets_its_speed()
    {
        PlayChase();
        var speeds = Services.SpeedService;
        speeds.AddSpeedRequest(7, SpeedService.Priority.Idle);
        Step();
        Assert.Equal(7, Speed);

        int[] tokens =
        [
            speeds.AddSpeedRequest(1, SpeedService.Priority.Low),
            speeds.AddSpeedRequest(2, SpeedService.Priority.Normal),
            speeds.AddSpeedRequest(3, SpeedService.Priority.Normal),
            speeds.AddMultiplierRequest(2, SpeedService.Priority.High),
        ];
        // Each round checks the speed and then withdraws a request. 8 is the multiplier 2 on the
        // pace of 4; 2 and 3 are the Normal requests, oldest first; 1 is the Low one; 4 is left
        // when they are gone. The last round removes the same token twice, which must log nothing,
        // as the check below allows one error only.
        foreach (var (speed, next) in new[] { (8, 3), (2, 1), (3, 2), (1, 0), (4, 0) })
        {
            Step();
            Assert.Equal(speed, Speed);
            speeds.RemoveRequest(tokens[next]);
        }

        speeds.UpdateSpeedRequest(tokens[0], 9);
        Assert.Contains("Try to update key that doesn't exist", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_pace_holds_until_the_next_and_a_catch_up_closes_the_gap_on_time()
    {
        PlayChase("""["Pace", 4, { "pace": [0.5, [6, 1]] }], ["CatchUp", 40, { "gap": 10 }]""");
        StepUntil(() => Giant.Object.Position.X > 9);
        Assert.Equal(2, Speed);

        StepUntil(() => Chunk.Agent.Object.Position.X > 38);
        // Six metres at half pace take 3 s, in which the hostage runs 12, so the gap of 11 to 14
        // grows by 6.
        Assert.InRange(Gap, 17, 20);
        // By here the catch-up must be over: the gap is near the 10 asked for and the pace is back
        // at 4.
        StepUntil(() => Chunk.Agent.Object.Position.X > 53);
        Assert.Equal(4, Speed);
        Assert.InRange(Gap, 9, 11);
    }

    [Fact]
    public void A_giant_that_is_far_ahead_of_its_time_never_walks_backward()
    {
        PlayChase();
        // At its pace the giant would cover 16 m in 4 s, so a target 1 m away makes it brake
        // almost to a halt.
        Services.AcceleratorService.SetTarget(Giant.PathController.PathPosition + 1, time: 4);

        StepUntil(() => Speed < 0.2f, 2.1f);
        // The wait also ends on a negative speed, which the check below then reports.
        StepUntil(() => Speed is < 0 or 4, 2.3f);
        Assert.Equal(4, Speed);
    }
}
