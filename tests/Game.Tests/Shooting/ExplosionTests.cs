using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting;

namespace Vantors.Game.Tests.Shooting;

public sealed class ExplosionTests : RangeTest
{
    private static readonly Vector3 OnTheFloor = new(0, 0.5f, 0);

    [Fact]
    public void A_blast_hurts_each_enemy_in_reach_once_and_stays_on_its_floor()
    {
        var (near, far) = (InPlay("EnemyArmored", Vector3.Right), InPlay("Enemy", Vector3.Right * 5));
        var above = InPlay("Enemy", Vector3.Up * FloorHeight);
        var barrel = AddBarrel(Vector3.Up * 2.5f);

        Explosions.ExplodeExplosive(barrel, bullet: false);

        Assert.Equal((near.MaxHealth - barrel.Damage, true, true), (near.CurrentHealth, far.IsAlive, above.IsAlive));
        Assert.False(barrel.Object.ActiveSelf);
    }

    [Fact]
    public void A_blast_does_nothing_to_an_enemy_who_is_not_in_play_yet()
    {
        var hidden = Asset.Require<Template>("Characters/Enemy").Instantiate(Vector3.Right, Quaternion.Identity).Require<Killable>();
        StepUntil(() => hidden.IsInitialized);

        Explosions.ExplodeExplosive(AddBarrel(OnTheFloor), bullet: false);
        Step(3);
        Assert.DoesNotContain(Scene.FindAll<IPoolItem>(), item => item.PoolItemType == PoolItemType.EnemyDamaged);

        Finish(hidden.Activate());
        Assert.True(hidden.IsAlive);
    }

    [Theory]
    [InlineData(1, false, true)]
    [InlineData(0, true, true)]
    [InlineData(0, false, false)]
    public void Only_a_barrel_kills_a_hostage_and_only_a_mortal_one(int isImmortal, bool bullet, bool survives)
    {
        Settings.immortal_hostage = isImmortal;
        var hostage = InPlay("Hostage", Vector3.Right);

        Explosions.ExplodeExplosive(AddBarrel(OnTheFloor), bullet);

        Assert.Equal(survives, hostage.IsAlive);
    }

    [Theory]
    [InlineData(false, 15)]
    [InlineData(true, 1)]
    public void A_neighbour_goes_off_after_its_delay_or_at_once_after_a_rocket(bool bullet, int frames)
    {
        var (first, second) = (AddBarrel(OnTheFloor), AddBarrel(OnTheFloor + Vector3.Right * 2));
        var (blasts, start) = (Watch(first, second), Time.FrameCount);

        Explosions.ExplodeExplosive(first, bullet);
        StepFor(1);

        Assert.Equal(2, blasts.Count);
        Assert.InRange(blasts[1] - start, frames, frames + 1);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_neighbour_that_takes_no_part_in_chains_goes_off_only_by_force(bool isForced)
    {
        var (first, second) = (AddBarrel(OnTheFloor, forcesChains: isForced), AddBarrel(OnTheFloor + Vector3.Right * 2));
        second.ParticipateInSequences = false;

        Explosions.ExplodeExplosive(first, bullet: false);

        Assert.Equal(isForced, second.IsDestroyed);
    }

    [Fact]
    public void A_barrel_that_is_shot_while_its_delay_runs_goes_off_only_once()
    {
        var (first, second) = (AddBarrel(OnTheFloor), AddBarrel(OnTheFloor + Vector3.Right * 2));
        var blasts = Watch(second);

        Explosions.ExplodeExplosive(first, bullet: false);
        Step(3);
        Explosions.ExplodeExplosive(second, bullet: false);
        StepFor(1);

        Assert.Single(blasts);
    }

    [Fact]
    public void A_prop_that_answers_with_its_own_blast_does_not_cut_the_first_one_short()
    {
        var (first, hidden) = (AddBarrel(OnTheFloor), AddBarrel(OnTheFloor + Vector3.Left * 7));
        var prop = AddBox(OnTheFloor + Vector3.Left, Vector3.One, Layers.SoftCustomInteraction);
        prop.Tag = Tags.TargetExplosion;
        prop.Add(new Answering(() => Explosions.ExplodeExplosive(hidden, bullet: false)));
        var crate = AddBox(OnTheFloor + Vector3.Right * 2, Vector3.One, Layers.Soft);
        crate.Add(new RigidBody { Mass = 20 });

        Explosions.ExplodeExplosive(first, bullet: false);
        StepFor(0.3f);

        Assert.True(hidden.IsDestroyed);
        Assert.True(crate.Position is { X: > 3, Y: > 0.6f });
    }

    /// <summary>The frames in which the explosives go off.</summary>
    private static List<int> Watch(params Explosive[] explosives)
    {
        var frames = new List<int>();
        foreach (var explosive in explosives)
            explosive.OnExplode = () => frames.Add(Time.FrameCount);
        return frames;
    }

    private sealed class Answering(Action answer) : Behaviour, IExplosionTarget
    {
        public void Explode(Explosive bomb, float explosionRadius) => answer();
    }
}
