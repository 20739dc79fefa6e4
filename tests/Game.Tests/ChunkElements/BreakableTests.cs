/*
 * Shoots, blasts and plows breakable props and checks what comes loose, which look they show and
 * how many explosions they ask for. Prop sets up a shipped prop, Shoot and Blast hit it, and
 * FreeBodies counts the pieces that have come loose. A prop does not explode by itself but sends a
 * ShouldExplodeEvent, so the tests record that event to prove that a target goes up once. Showing
 * counts the pooled effects that are visible.
 */
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.ChunkElements.Breakables;
using Vantors.Game.ChunkElements.Plowing;
using Vantors.Game.Services;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting;
using Vantors.Game.State;

namespace Vantors.Game.Tests.ChunkElements;

public sealed class BreakableTests : PropTest
{
    [Fact]
    public void A_wall_opens_as_far_as_each_wall_breaking_blast_reaches()
    {
        var wall = Prop("BreakWall");
        Blast(wall, Bomb(Vector3.Back, destroysWalls: false));
        Assert.False(wall.Require<Collider>().IsTrigger);

        // The small blast near one side frees 12 pieces and turns the collider into a trigger. The
        // opened wall must still react to the next blast, which brings the total to 18.
        Blast(wall, Bomb(new(0.8f, 0.5f, -0.5f), radius: 1));
        Assert.Equal((true, 12), (wall.Require<Collider>().IsTrigger, FreeBodies(wall)));

        Blast(wall, Bomb(Vector3.Back, radius: 9));
        Assert.Equal(18, FreeBodies(wall));
    }

    /// <summary>
    /// A Transformer needs 3 hits, so the first 2 may send no request. Three more shots follow
    /// where one would do, and the surplus must not bring a second request.
    /// </summary>
    [Theory]
    [InlineData("Transformer", 3)]
    [InlineData("Bus", 5)]
    [InlineData("FuelStation", 1)]
    public void A_staged_target_blows_up_at_its_last_hit_and_only_once(string name, int hits)
    {
        Data.LevelState.Mode = GameMode.AroundTower;
        var (requests, shots) = (Record<ShouldExplodeEvent>(), Record<BulletCollideObjectEvent>());
        var prop = Prop(name);

        Shoot(prop, hits - 1);
        Step();
        Assert.Empty(requests);

        Shoot(prop, 3);
        Step(2);
        Assert.Same(Assert.Single(Assert.Single(requests).Explosives).Object, Assert.Single(shots).Other);
        Assert.False(prop.Find("Whole")!.ActiveSelf);
        // Counts cannot be negative, so a sum of zero means that none of the stage effects is left
        // after the explosion.
        Assert.Equal(0, Showing(PoolItemType.TransformatorFx) + Showing(PoolItemType.BusStage1) + Showing(PoolItemType.BusStage2));
    }

    [Fact]
    public void A_prop_that_goes_up_leaves_the_sparks_that_another_shows_by_now()
    {
        var (first, second) = (Prop("Transformer"), Prop("Transformer", Vector3.Right * 10));
        Shoot(first);
        Step(2);
        // The first prop's sparks must have run out before the second is shot, so that the pool
        // can hand the same effect to the second. When the first blows up later, it must not take
        // back an effect it no longer owns.
        StepUntil(() => Showing(PoolItemType.TransformatorFx) == 0);

        Shoot(second);
        Step(2);
        Shoot(first, 2);
        Step(2);

        Assert.Equal(1, Showing(PoolItemType.TransformatorFx));
    }

    /// <summary>
    /// Hit 2 is a blast and the others are shots. The look turns to Broken at the third hit only if
    /// the blast was counted too; hits 4 and 5 change nothing more.
    /// </summary>
    [Fact]
    public void A_stage_object_counts_shots_and_blasts_as_one_running_total()
    {
        var machine = Prop("VendingMachine");
        var looks = new List<string>();

        for (var hit = 1; hit <= 5; hit++)
        {
            if (hit == 2)
                Blast(machine, Bomb(Vector3.Back));
            else
                Shoot(machine);
            looks.Add(machine.GetInChildren<Renderer>()!.Object.Name);
        }

        Assert.Equal(["Cracked", "Cracked", "Broken", "Broken", "Broken"], looks);
        Assert.True(machine.Require<StageObject>().IsDestroyed);
    }

    [Fact]
    public void A_car_dents_and_then_blows_up_once_with_its_windows()
    {
        var requests = Record<ShouldExplodeEvent>();
        var car = Prop("Car").Require<DestructibleCar>();
        var hit = new Impact { Target = car.Object.Require<Collider>(), Position = default, Direction = Vector3.Forward, Damage = 1 };

        // Fake damage comes first and must cost nothing, so after both shots exactly one point is
        // missing.
        car.Shoot(hit with { IsFakeDamage = true });
        car.Shoot(hit);
        Assert.Equal(car.MaxHealth - 1, car.CurrentHealth);
        Assert.InRange(car.Object.Find("Whole/Bonnet")!.LocalRotation.AngleTo(Quaternion.Identity), 10, 20);

        // Three deadly calls in a row, each by another way in, may together send only one request.
        car.Explode(DamageCause.Explosion, 0, Vector3.Up, damage: 100, upImpulse: 0);
        car.Shoot(hit);
        car.Annihilate(withPoints: false, DamageCause.Other);
        Assert.Single(requests);
        Assert.Equal((true, false), (car.DestroyedCar.ActiveSelf, car.CarGlasses[0].Object.ActiveSelf));
        Assert.False(Physics.CheckSphere(Vector3.Up * 0.5f, 1, LayerMaskCustom.Enemy));
    }

    [Fact]
    public void A_truck_is_wrecked_by_its_own_tank()
    {
        var truck = Prop("TruckCar").Require<DestructibleTruckCar>();

        // The tank's own callback is called directly, with no blast around it, so the truck can
        // only have been wrecked through this link.
        truck.TruckExplosive!.OnExplode!();

        Assert.True(truck.IsKilled);
    }

    [Fact]
    public void Dressing_of_another_world_is_hidden_until_that_world_comes()
    {
        var snowman = Prop("Snowman");
        Step();

        foreach (var world in new[] { "default", "winter" })
        {
            // The event carries no world, so the new one must be stored in the level state before
            // the event is sent.
            Data.LevelState.World = GlobalSettings.Worlds.GetWorldById(world);
            EventBus.Dispatch(new WorldUpdatedEvent());
            Assert.Equal(world == "winter", snowman.ActiveSelf);
        }
    }

    /// <summary>
    /// The building is put together by hand to keep its times known. The piece starts switched off
    /// and kinematic, and the plow appears in the same place as the building's box, so the overlap
    /// alone has to set it off.
    /// </summary>
    [Fact]
    public void A_plow_breaks_a_building_whose_pieces_come_loose_and_then_go()
    {
        var building = new SceneObject("Building") { Position = Vector3.Up };
        var piece = building.AddChild("Piece", Vector3.Up * 3);
        piece.Add<BoxCollider>();
        var body = piece.Add(new RigidBody { IsKinematic = true });
        piece.Add(new ActivatedByPlowChild { Rigidbody = body, ActivationRandomTime = 0.5f, LifeTime = 1 });
        piece.SetActive(false);
        var box = building.Add(new BoxCollider { Size = new(1, 8, 1) });
        var whole = building.AddChild("Whole");
        var parent = building.Add(new ActivatedByPlowParent { Collider = box, FullObject = whole, Children = [piece] });
        building.Add(new ActivatedByPlowInsideCollider { LayerMask = LayerMaskCustom.Default, BoxCollider = box, PlowActivator = parent });

        new SceneObject("Plow") { Position = Vector3.Up }.Add<PlowCollider>().Object.Add(new BoxCollider { IsTrigger = true });

        // After 0.7 the piece must be loose, since its random delay is at most 0.5, and its life
        // of 1 cannot be over yet. After 1.7 it must be gone, since 0.5 + 1 = 1.5 is the latest
        // end.
        StepFor(0.7f);
        Assert.Equal((false, 1), (box.Enabled, FreeBodies(building)));
        StepFor(1);
        Assert.False(piece.ActiveSelf);
    }
}
