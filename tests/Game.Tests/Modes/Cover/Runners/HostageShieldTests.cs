using Vantors.Engine.Cameras;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Modes.Cover.Shield;
using Vantors.Game.Shooting;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Modes.Cover.Runners;

public sealed class HostageShieldTests : ChaseTest
{
    [Theory]
    [InlineData(0, -4, 4.5f)]
    [InlineData(0, -4, 5)]
    [InlineData(0, -4, 5.6f)]
    [InlineData(0, -4, 6.5f)]
    [InlineData(5, 1, 5)]
    [InlineData(3, 9, 5)]
    public void A_shield_throws_off_a_catcher_from_any_side_and_at_any_pace(float x, float z, float speed)
    {
        var (catches, firings) = (Record<EnemyReachedAgentEvent>(), Record<CoverModeShieldActivateEvent>());
        Var.ShieldBoosterCount = 2;
        var catcher = Chaser(new(x, 0, z), speed);
        StartRun();
        StepFor(5);

        Assert.Equal((true, 1, 1, 0), (catcher.Enemy.IsKilled, Var.ShieldBoosterCount, firings.Count, catches.Count));
    }

    [Fact]
    public void The_last_shield_stuns_those_around_and_the_next_catcher_gets_through()
    {
        var catches = Record<EnemyReachedAgentEvent>();
        Var.ShieldBoosterCount = 1;
        Runner.PauseMoving();
        var (near, far) = (Chaser(new(4, 0, 0), speed: 1), Chaser(new(-9, 0, 0)));
        Chaser(new(0, 0, -1.6f));
        StepFor(0.6f);
        Assert.Equal((true, false, 0), (near.Enemy.IsStun, far.Enemy.IsStun, Var.ShieldBoosterCount));

        StepFor(6);
        Assert.Equal((near, 1), (Assert.Single(catches).Enemy, near.NavMeshAgent.Speed));
    }

    [Fact]
    public void A_sliding_shield_keeps_to_the_floor()
    {
        var shield = new SceneObject("Shield") { Position = new(2, 0.5f, 0) };
        shield.Add(new ShieldController { Speed = 3 });
        StepFor(1);

        Near.Equal(new Vector3(2, 0, 0) + shield.Forward * 3, shield.Position, within: 0.15f);
    }

    [Fact]
    public void One_shield_stops_all_blows_while_it_is_up()
    {
        Var.ShieldBoosterCount = 1;
        var blow = Hit(Runner.Hostage, 5) with { DamageCause = DamageCause.Sweep };
        Runner.Hostage.Shoot(blow);
        Runner.Hostage.Shoot(blow);
        Assert.Equal((true, 0), (Runner.Hostage.IsAlive, Var.ShieldBoosterCount));

        StepFor(1.5f);
        Runner.Hostage.Shoot(blow);
        Assert.True(Runner.Hostage.IsKilled);
    }

    [Theory]
    [InlineData(1, 0, false)]
    [InlineData(1, 1, true)]
    [InlineData(2, 0, true)]
    public void A_blast_kills_a_running_hostage_only_from_close_by_and_without_a_shield(float distance, int shields, bool survives)
    {
        Settings.immortal_hostage = 0;
        Var.ShieldBoosterCount = shields;
        var bomb = new SceneObject("Bomb") { Position = new(distance, 1, 0) }.Add(new Explosive { ExplosionRadius = 4, Damage = 5 });
        new ExplosionManager(Camera.Main!).ExplodeExplosive(bomb, bullet: true);

        Assert.Equal((survives, 0), (Runner.Hostage.IsAlive, Var.ShieldBoosterCount));
    }
}
