/*
 * Fires into a running cover level, mostly through queued clicks, and checks where shots go, when
 * the gun may fire and what a hit does. PlayAndListen brings the level to its first wave and only
 * then starts to fill _shots, from which the tests count shots and compare their aim before and
 * after correction. OnScreen turns world points into clicks and holds only for the camera's place
 * at that moment.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.Modes.Cover.Shield;
using Vantors.Game.Presentation;
using Vantors.Game.Services;
using Vantors.Game.Shooting;
using Vantors.Game.Shooting.Projectiles;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Tests.Modes.Cover;

public sealed class CoverShootingTests : CoverLevelTest
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so the list starts empty every time.
    /// </summary>
    private readonly List<PlayerFiredEvent> _shots = [];

    [Fact]
    public void A_shot_at_a_runner_leads_it_and_kills_it()
    {
        PlayAndListen();
        var runner = Chasers[0];

        Controls.Queue.Click(OnScreen(runner.Object.Position + Vector3.Up));
        StepUntil(() => _shots.Count > 0, atMostSeconds: 0.1f);

        var (aimed, met) = _shots[0];
        // The lead is the way the runner covers while the bullet flies: over 20 m at 40 m/s that
        // is 0.5 s, so a runner at 4 m/s would be led by 2 m.
        var flight = Vector3.Distance(Chase.Shooter!.MainWeapon.ShootPoint.Position, met.Point) / Chase.Shooter.GetBulletSpeed();
        var lead = runner.NavMeshAgent.Velocity * flight;
        // The lower bound matters: with a runner that stands still the lead would be zero and the
        // next check would prove nothing.
        Assert.InRange(lead.Length(), 0.1f, 3);
        Near.Equal(met.Point + lead, aimed.Point, within: 0.05f);
        StepUntil(() => Chunk.KilledEnemies > 0, atMostSeconds: 2);
    }

    [Fact]
    public void The_automatic_gun_comes_and_goes_with_its_switch_and_leaves_touches_their_own_aim()
    {
        PlayAndListen();
        GlobalSettings.Autoshoot = true;
        StepUntil(() => _shots.Count == 1, atMostSeconds: 3);
        Assert.Equal(Layers.Enemy, _shots[0].InfoBeforeCorrection.Collider?.Object.Layer);

        var spot = Chunk.Agent.Object.Position + new Vector3(0, 0, -4);
        Controls.Queue.Click(OnScreen(spot));
        Step(2);
        Assert.Equal(2, _shots.Count);
        Near.Equal(spot, _shots[1].Info.Point, within: 1);

        GlobalSettings.Autoshoot = false;
        StepFor(1);
        Controls.Queue.Click(OnScreen(spot));
        Step(2);
        // Three and no more: the gun kept silent for the second after it was switched off, and
        // only the click added a shot.
        Assert.Equal(3, _shots.Count);
    }

    [Fact]
    public void The_aim_cursor_comes_with_the_first_shot_allowed_to_where_it_was_dragged_and_goes_with_the_loss()
    {
        Settings.aim_autoshoot = 1;
        Play();
        var start = Canvas.FromScreen(LevelServices.AimPoint.Position);
        Controls.Queue.Press(Display.Size / 2);
        Step(2);
        Controls.Queue.MovePointer(Display.Size * new Vector2(0.5f, 0.6f));
        Step(2);
        Controls.Queue.Release(Display.Size / 2);
        Assert.False(IsShown(UIScreens.AimCursor));
        StepUntilChased();
        EventBus.AddListener<PlayerFiredEvent>(_shots.Add);
        Step();
        Assert.InRange(Shown<AimCursor>().Cursor.Position.Y - start.Y, 50, 200);

        // This press is not released, so the pointer is still down after the loss, and the gun
        // must keep silent all the same.
        Controls.Queue.Press(Display.Size / 4);
        Step(5);
        Assert.NotEmpty(_shots);

        CatchHostage();
        _shots.Clear();
        StepFor(1);
        Assert.Equal((0, false), (_shots.Count, IsShown(UIScreens.AimCursor)));
    }

    [Fact]
    public void A_shot_at_a_shielded_hostage_slows_time_costs_one_shield_and_the_next_glances_off()
    {
        Settings.immortal_hostage = 0;
        Var.ShieldBoosterCount = 2;
        PlayAndListen();
        var (slowMotions, bullets) = (0, new List<BulletController>());
        EventBus.AddListener<CoverModeShieldActivateEvent>(_ => slowMotions++);
        EventBus.AddListener<BulletInitEvent>(shot => bullets.Add(shot.Bullet));
        EventBus.AddListener<PlayerFiredEvent>(_ => EventBus.Dispatch(new ForceNextShot(Chunk.Agent.Hostage.Center)));
        // ToList takes a copy, so the loop does not walk Chasers itself while its enemies are
        // annihilated.
        Chasers.ToList().ForEach(chaser => chaser.Enemy.Annihilate(withPoints: false, DamageCause.Other));
        Chunk.Agent.PauseMoving();
        StepFor(0.5f);

        Controls.Queue.Click(OnScreen(Chunk.Agent.Hostage.Center));
        StepUntil(() => Var.ShieldBoosterCount == 1, atMostSeconds: 3);
        Controls.Queue.Click(OnScreen(Chunk.Agent.Hostage.Center));
        StepUntil(() => bullets.Count == 2, atMostSeconds: 1);
        var flight = bullets[1].Velocity;
        // A dot product below zero means that the bullet has turned by more than 90 degrees from
        // its first course, so it was thrown back.
        StepUntil(() => Vector3.Dot(bullets[1].Velocity, flight) < 0, atMostSeconds: 3);

        // Of 2 shields 1 is left and one activation was heard, so the second hit cost nothing.
        Assert.Equal((true, 1, 1), (Chunk.Agent.Hostage.IsAlive, Var.ShieldBoosterCount, slowMotions));
    }

    [Fact]
    public void An_explosive_goes_off_once_however_many_ask_for_it()
    {
        Play();
        var (barrel, blasts) = (Chunk.Object.GetInChildren<Explosive>()!, 0);
        barrel.OnExplode += () => blasts++;

        for (var hostage = 0; hostage < 2; hostage++)
        {
            ShouldExplodeEvent.RaiseFor(barrel);
            Step(3);
        }

        // The event was raised twice, with steps between, so a second blast would have had time to
        // be counted.
        Assert.Equal(1, blasts);
    }

    private static Vector2 OnScreen(Vector3 point) => Data.SceneLinks.MainCamera.WorldToScreen(point).XY;

    private void PlayAndListen()
    {
        Var.CompleteTutorial(TutorialType.Hostage);
        PlayToFirstWave();
        StepFor(0.7f);
        // Added last, so that shots fired on the way to the first wave are not counted.
        EventBus.AddListener<PlayerFiredEvent>(_shots.Add);
    }
}
