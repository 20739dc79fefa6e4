/*
 * Checks traps and falling loads that kill characters, and what happens to a corpse when its chunk
 * ends. A trap is set up above or beside an enemy at the origin, must be harmless while it hangs,
 * and is then released by a shot. Damaged events and the recorded KillingObject event show who was
 * hit and by which cause. Time is stepped in short stretches, since the outcome depends on whether
 * a body is still moving.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.ChunkElements.Killing;

namespace Vantors.Game.Tests.ChunkElements;

public sealed class KillingTests : PropTest
{
    [Theory]
    [InlineData("HangingGirders", "Enemy", 0, 3.4f, DamageCause.Loader)]
    [InlineData("HangingCargo", "EnemyArmored", 0, 3.4f, DamageCause.Loader)]
    [InlineData("Chandelier", "Enemy", 0, 6, DamageCause.Wreckage)]
    [InlineData("Billboard", "Enemy", -2, 0, DamageCause.Wreckage)]
    [InlineData("FuseBox", "EnemyArmored", -1.5f, 0, DamageCause.Trap)]
    public void A_trap_harms_nobody_until_it_is_shot_and_then_kills_with_its_own_cause(
        string trap, string who, float z, float height, DamageCause cause)
    {
        var enemy = InPlay(who);
        var causes = new List<DamageCause>();
        enemy.Damaged += (by, _) => causes.Add(by);
        var affected = Record<KillingObject.CharacterAffectedByKillingObjectEvent>();
        var prop = Prop(trap, new(0, height, z));
        StepFor(0.3f);
        Assert.Empty(causes);

        Shoot(prop);
        StepFor(1.5f);

        Assert.True(enemy.IsKilled);
        // A load may strike more than once while it falls, so only the distinct causes are
        // compared; a second cause would fail the test.
        Assert.Equal([cause], causes.Distinct());
        Assert.Same(enemy, affected[0].Character);
    }

    [Fact]
    public void A_load_is_harmless_once_it_lies_still()
    {
        var load = Prop("HangingWeight", new(0.2f, 3.4f, 0));

        Shoot(load);
        StepFor(3);
        var walker = InPlay("Enemy");
        // The walker is put right where the load came to rest, so it is touching or close to it
        // and survives only because the load no longer harms.
        walker.Object.Position = load.Find("Load")!.Position.Flat;
        StepFor(0.2f);

        Assert.False(walker.IsKilled);
    }

    [Fact]
    public void Cargo_bursts_into_boards_on_the_floor()
    {
        var cargo = Prop("HangingCargo", Vector3.Up * 3.4f);

        Shoot(cargo);
        StepFor(1);

        Assert.Equal((false, 8), (cargo.Find("Load/Whole")!.ActiveSelf, FreeBodies(cargo)));
    }

    /// <summary>
    /// A blast needs both a damage above zero and an Explosive on the thing that is hit; each of
    /// the last two rows takes one of them away.
    /// </summary>
    [Theory]
    [InlineData(true, 5, 1)]
    [InlineData(false, 5, 0)]
    [InlineData(true, 0, 0)]
    public void A_deadly_part_asks_for_a_blast_only_when_it_hits_a_real_explosive(bool isExplosive, int damage, int requests)
    {
        var heard = Record<ShouldExplodeEvent>();
        Floor.Add(new KillingKinematic { Collider = Floor.Require<Collider>(), Damage = damage });
        var barrel = Prop("Barrel", Vector3.Up * 0.05f);
        if (!isExplosive)
            barrel.Require<Explosive>().Destroy();

        StepFor(0.25f);

        Assert.Equal(requests, heard.Count);
    }

    /// <summary>
    /// After 5 seconds the corpse lies still, is frozen and stays. With no time to fall it is still
    /// flying and is removed.
    /// </summary>
    [Theory]
    [InlineData(5, true)]
    [InlineData(0, false)]
    public void After_its_chunk_a_corpse_at_rest_is_frozen_and_one_that_still_flies_is_taken_away(float seconds, bool stays)
    {
        var enemy = InPlay("Enemy");
        var element = enemy.Object.Require<ActivatedRagdoll>();
        enemy.Shoot(Hit(enemy, damage: 99));
        StepFor(seconds);

        element.PrepareForUpdateDisable();
        element.UpdateDisable(2.1f);
        StepFor(0.4f);

        // Frozen or removed, the corpse may leave no awake body behind, so the physics has nothing
        // more to compute for it.
        Assert.Equal((stays, 0), (enemy.Object.ActiveSelf, Physics.AwakeBodyCount));
    }
}
