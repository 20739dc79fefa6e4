/*
 * Checks how the shooter turns a held trigger into bullets: rate, bursts, spread, beams, recoil,
 * and the misses it reports. The constructor listens for each bullet's start and notes its frame
 * and direction in _shots, which most tests then compare with exact numbers. Tests that need
 * precise timing or angles use a gun made from Plain, whose muzzle is level with the usual target;
 * the others equip guns from the game's own list. Time moves only when a test steps the run, so
 * frame counts are exact.
 */
using Vantors.Game.Analytics;
using Vantors.Game.Characters;
using Vantors.Game.Shooting;
using Vantors.Game.Shooting.Projectiles;
using Vantors.Game.State;
using Vantors.Game.Tests.Analytics;

namespace Vantors.Game.Tests.Shooting;

public sealed class ShooterTests : RangeTest
{
    /// <summary>
    /// Seen from the test gun's muzzle at (0, 1, -10) this point lies straight along +z, so a true
    /// shot has exactly the direction Vector3.Forward.
    /// </summary>
    private static readonly Vector3 Ahead = new(0, 1, 0);

    private readonly List<(int Frame, Vector3 Direction)> _shots = [];

    /// <summary>
    /// The base constructor has already run by now, so its opening second leaves no entries.
    /// Directions are normalized to make them independent of bullet speed.
    /// </summary>
    public ShooterTests() =>
        EventBus.AddListener<BulletInitEvent>(shot => _shots.Add((Time.FrameCount, shot.Bullet.Velocity.Normalized)));

    /// <summary>
    /// The shooter is asked on each step and must itself hold back: 0.5 s is 30 steps, and with the
    /// aim cursor on it is 60.
    /// </summary>
    [Theory]
    [InlineData(0, 30)]
    [InlineData(1, 60)]
    public void A_held_trigger_fires_at_the_guns_rate_which_the_aim_cursor_halves(int aimCursor, int framesApart)
    {
        Settings.aim_autoshoot = aimCursor;
        Equip(Plain);

        while (_shots.Count < 2)
        {
            ShootAt(Ahead);
            Step();
        }

        Assert.Equal(framesApart, _shots[1].Frame - _shots[0].Frame);
    }

    [Fact]
    public void A_tutorial_can_drop_a_shot_or_force_one_before_the_gun_is_ready()
    {
        Equip(Plain);

        // No step lies between these calls, so the gun has no time to recover. The shot at the sky
        // is dropped without using up the gun, the next one flies ahead, and the forced one flies
        // to its own target: (10, 1, -10) less the muzzle is (10, 0, 0), which is Vector3.Right.
        EventBus.Dispatch(new SuppressNextShot());
        ShootAt(Vector3.Up * 50);
        ShootAt(Ahead);
        EventBus.Dispatch(new ForceNextShot(new(10, 1, -10)));
        ShootAt(Ahead);
        Step(2);

        Assert.Equal([Vector3.Forward, Vector3.Right], _shots.Select(shot => shot.Direction));
    }

    [Fact]
    public void A_timed_burst_climbs_volley_by_volley_and_waits_out_a_pause()
    {
        Equip(Plain with { BurstCount = 3, BurstRate = 0.1f, BurstRecoilAdditionalAngle = 2 });

        ShootAt(Ahead);
        Step(2);
        // At scale 0 thirty steps pass without game time, so the second volley, due 0.1 s after
        // the first, must not come.
        Time.Scale = 0;
        Step(30);
        Assert.Single(_shots);

        Time.Scale = 1;
        Step(30);
        // Each volley adds 2 degrees to the one before. The gap checked below is 0.1 s, or 6
        // steps.
        Assert.Equal([0, 2, 4], _shots.Select(shot => MathF.Round(shot.Direction.AngleTo(Vector3.Forward), 2)));
        Assert.Equal(6, _shots[2].Frame - _shots[1].Frame);
    }

    /// <summary>
    /// Three bursts of two pellets give the indices 0 to 5, with first pellets at 0, 2 and 4. Rate
    /// 3 leaves only the third burst's, index 4, and rate 0 leaves none.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { 0, 2, 4 })]
    [InlineData(3, new[] { 4 })]
    [InlineData(0, new int[0])]
    public void Only_the_first_pellet_of_every_nth_burst_flies_true(int rate, int[] exact)
    {
        Equip(Plain with { BurstCount = 2, Dispersion = 0.3f, FirstShotInTapDirectionRate = rate });

        for (var burst = 0; burst < 3; burst++)
        {
            ShootAt(Ahead);
            // Longer than the 0.5 s between shots, so the next call starts a new burst.
            StepFor(0.6f);
        }

        Assert.Equal(exact, Enumerable.Range(0, 6).Where(index => _shots[index].Direction == Vector3.Forward));
    }

    [Fact]
    public void A_burst_that_kills_nobody_counts_as_missed_also_when_it_ends_in_the_sky()
    {
        Equip(Plain);
        InPlay("Enemy");
        var analytics = new AnalyticsTap();
        LogAnalytics.LevelStarted(1, [new Chunk()], default);

        // The first shot goes into the sky, the second at the enemy at the origin. The third aims
        // below the floor and meets it at z = -5, short of the enemy, which makes two misses.
        foreach (var target in new[] { Vector3.Up * 50, Ahead, Vector3.Down })
        {
            ShootAt(target);
            StepFor(1.1f);
        }

        LogAnalytics.LevelComplete();
        Assert.Contains("\"misses\":2", analytics.Lines.Last());
    }

    [Fact]
    public void However_often_the_gun_is_changed_each_hand_holds_one()
    {
        var holder = Data.SceneLinks.WeaponHolder;
        // With late assets the second update starts while the first is still loading, and both
        // must not leave a gun in the hand. Five steps outlast the latency of 3.
        Catalog.Latency = _ => 3;

        holder.UpdateWeapon();
        holder.UpdateWeapon();
        Catalog.Latency = _ => 0;
        Step(5);
        Assert.Equal((1, 0), (holder.WeaponParent.Children.Count, holder.SecondWeaponParent.Children.Count));

        // This gun comes as a pair: one in each hand, and two bullets from a single pull.
        Equip("pistol_3");
        ShootAt(Ahead);
        Step(2);
        Assert.Equal((1, 1), (holder.WeaponParent.Children.Count, holder.SecondWeaponParent.Children.Count));
        Assert.Equal(2, _shots.Count);
    }

    [Fact]
    public void A_shot_kicks_the_camera_and_turns_the_gunner_and_both_come_back()
    {
        var (holder, gunner) = (Data.SceneLinks.MainCameraHolder, Data.SceneLinks.Player.Object);

        // From the gunner's seat at (-1, 1, -13) the target is 13 m to the right and 13 m ahead, a
        // turn of 45 degrees. After 0.1 s he is expected to be only part of the way round.
        ShootAt(new Vector3(12, 2, 0));
        StepFor(0.1f);
        Assert.True(holder.LocalPosition.Y < 0);
        Assert.InRange(gunner.LocalEulerAngles.Y, 18, 27);

        StepFor(1);
        Near.Equal(Vector3.Zero, holder.LocalPosition);
        Near.Equal(Quaternion.Identity, gunner.LocalRotation);
    }

    /// <summary>
    /// A held count of -1 never equals a frame, so that trigger is not released and its beam
    /// remains. In the row (10, 3) the release comes before the beam has loaded, and the late beam
    /// must not stay.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(10, 3, 0)]
    [InlineData(10, 30, 0)]
    [InlineData(10, -1, 1)]
    public void A_beam_burns_only_while_the_trigger_is_held_however_late_it_arrives(int latency, int heldFrames, int beams)
    {
        Equip("laser_1");
        // Set after Equip, so that the gun is already in hand and the delay falls on what the shot
        // loads.
        Catalog.Latency = _ => latency;

        ShootAt(Ahead);
        for (var frame = 0; frame < 60; frame++)
        {
            if (frame == heldFrames)
                Shooter.EndShoot();
            else if (frame < heldFrames || heldFrames < 0)
                ShootAt(Ahead);
            Step();
        }

        // Without a shot the count of 0 beams would prove nothing.
        Assert.NotEmpty(_shots);
        Assert.Equal(beams, Scene.FindAll<BulletControllerLaser>().Count);
    }

    [Fact]
    public void Every_gun_hits_what_it_is_aimed_at_and_fells_a_heroic_enemy_in_good_time()
    {
        AddWall(z: 3);

        // Assert.All runs through the whole list and gathers the failures, so one weak gun does
        // not hide the next.
        Assert.All(GlobalSettings.GetWeaponInfos(), gun =>
        {
            Var.LastBossHealth = 0;
            Equip(gun.Name);
            FireUntilDown(InPlay("Enemy"), atMostSeconds: 0.45f);
            FireUntilDown(InPlay("EnemyHeroic"), atMostSeconds: 4);
        });
    }

    private void FireUntilDown(Killable enemy, float atMostSeconds)
    {
        var end = Time.Now + atMostSeconds;
        while (enemy.IsAlive && Time.Now < end)
        {
            ShootAt(Ahead);
            Step();
        }

        Shooter.EndShoot();
        // Health is read before the enemy is destroyed, and he is destroyed before the check, so a
        // survivor does not stand in the next gun's way.
        var left = enemy.CurrentHealth;
        enemy.Object.Destroy();
        Assert.True(left <= 0, $"{Data.SceneLinks.WeaponHolder.WeaponSkin.Name} left {enemy.HealthType} {left} health");
    }

    private sealed class Chunk : ILoggablePattern
    {
        public string GetName() => "range";

        public int GetExplosivesCount() => 0;

        public int GetEnemiesCount() => 1;

        public bool IsInactive() => false;
    }
}
