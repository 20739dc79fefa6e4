/*
 * Covers props that rest as frozen bodies until a shot, a blast or a touch wakes them, and that
 * are frozen again or dropped when their chunk ends. Two tests run over the whole catalog of
 * props, while the others take a single prop or build one by hand. FreeBodies and
 * Physics.AwakeBodyCount tell sleeping from waking. Props made with inPlay: false are still
 * waiting for their chunk, so a test can look at them before it calls Enable.
 */
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game.ChunkElements;
using Vantors.Game.ChunkElements.Bodies;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting;
using Vantors.Game.State;

namespace Vantors.Game.Tests.ChunkElements;

public sealed class LoosePropTests : PropTest
{
    /// <summary>
    /// The names are read from the catalog, so a newly shipped prop is tested without being listed
    /// here.
    /// </summary>
    private IEnumerable<string> PropNames =>
        Catalog.KeysOf<Template>().Where(key => key.StartsWith("Props/", StringComparison.Ordinal)).Select(AssetKey.NameOf);

    [Fact]
    public void Every_prop_rests_quietly_in_play_and_survives_being_shot_and_blasted()
    {
        // The props stand on a grid 11 wide with a spacing of 5, so that none disturbs its
        // neighbour: number 12 lands at x = 1 * 5 - 25 = -20 and z = 1 * 5 - 25 = -20. Hanging
        // ones are raised to 4 to keep their loads off the floor.
        var props = PropNames
            .Select((name, i) => Prop(name, new(i % 11 * 5 - 25, name.Contains("Hang") ? 4 : 0, i / 11 * 5 - 25)))
            .ToList();
        StepFor(2);
        Assert.Equal(0, Physics.AwakeBodyCount);

        foreach (var prop in props)
        {
            var bomb = Bomb(prop.Position + new Vector3(0.3f, 0.5f, -1.5f));
            prop.GetAllInChildren<IHitTarget>().ForEach(target => target.Shoot(80, prop.Position + Vector3.Up, Vector3.Forward));
            prop.GetAllInChildren<IExplosionTarget>().ForEach(target => target.Explode(bomb, 1e6f));
        }

        Assert.True(Physics.AwakeBodyCount > props.Count);
        // One body may remain awake, so a single prop that goes on swinging or rolling does not
        // fail the test.
        StepUntil(() => Physics.AwakeBodyCount <= 1, atMostSeconds: 25);
    }

    [Fact]
    public void Whatever_waited_unseen_for_its_chunk_grows_into_view()
    {
        foreach (var prop in PropNames.Select(name => Prop(name, inPlay: false)))
        {
            // The hidden renderers are noted before Enable, because afterwards they could not be
            // told from those that were visible from the start.
            var unseen = prop.GetAllInChildren<Renderer>().FindAll(renderer => !renderer.Enabled);
            prop.GetAllInChildren<IActivatedElement>(includeInactive: true).ForEach(element => element.Enable());

            // A renderer that has just appeared must start at size 0. One without a Swell gives
            // null here, which is not equal to 0 and fails as well.
            Assert.All(unseen.Where(renderer => renderer.Enabled), renderer => Assert.Equal(0, renderer.Object.Get<Swell>()?.Size));
        }
    }

    [Fact]
    public void A_shot_at_the_foot_of_a_stack_wakes_all_of_it_once_and_nothing_else()
    {
        // The crates stand 0.8 apart in height, one upon the other. Three wakings for three
        // crates, despite two shots, show that the waking spreads upwards and is not repeated.
        var stack = Enumerable.Range(0, 3).Select(i => Prop("Crate", Vector3.Up * 0.8f * i)).ToList();
        var apart = Prop("Crate", Vector3.Right * 2);
        var wakings = 0;
        stack.ForEach(crate => crate.Require<RigidbodyAnyActivated>().Activated += () => wakings++);

        Shoot(stack[0], times: 2);

        Assert.Equal((3, 3, 0), (wakings, stack.Sum(FreeBodies), FreeBodies(apart)));
        Assert.Equal(8, stack[0].Require<RigidBody>().Velocity.Z, 0.01f);
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void A_prop_may_ignore_the_blasts_of_bullets(bool isBullet, bool wakes)
    {
        var prop = new SceneObject("Prop");
        var body = prop.Add(new RigidBody { IsKinematic = true });
        prop.Add(new RigidbodyExplosionActivated { Rigidbody = body, IgnoreExplosionFromBullets = true });
        var bomb = Bomb(Vector3.Back);
        bomb.IsBulletExplosion = isBullet;

        Blast(prop, bomb);

        Assert.Equal(wakes, FreeBodies(prop) == 1);
    }

    /// <summary>
    /// The torso is the first piece in the hierarchy and the head the second. The head must go
    /// first, since a shot at the torso brings down all the pieces and would leave nothing to
    /// compare.
    /// </summary>
    [Fact]
    public void A_statue_loses_its_head_alone_and_collapses_from_its_torso()
    {
        var statue = Prop("Statue");
        var stones = statue.GetAllInChildren<StatuePiece>();

        Shoot(stones[1].Object);
        Assert.Equal(1, FreeBodies(statue));

        Shoot(stones[0].Object);
        Assert.Equal(stones.Count, FreeBodies(statue));
    }

    /// <summary>
    /// The rows are a cone lying still, one rolling at 30 and one that has dropped 12 below the
    /// floor. Only the first may stay.
    /// </summary>
    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(0, 30, false)]
    [InlineData(-12, 0, false)]
    public void A_finished_chunk_freezes_what_lies_still_and_drops_what_rolls_or_is_lost(float height, float speed, bool stays)
    {
        var cone = Prop("TrafficCone", inPlay: false);
        var (element, body) = (cone.Require<ActivatedRigidbody>(), cone.Require<RigidBody>());
        Assert.Equal((false, true), (element.Renderer!.Enabled, body.IsKinematic));
        element.Enable();
        cone.Position = Vector3.Up * height;
        body.Velocity = Vector3.Right * speed;

        // This has to be asked before Disable, while the body still has its speed. The answer
        // tells whether the element wants UpdateDisable calls until it has settled.
        var settles = element.PrepareForUpdateDisable();
        element.Disable();
        if (settles)
            element.UpdateDisable(2.1f);
        StepFor(0.4f);

        // The rolling cone is removed but also frozen, while the lost one is removed without being
        // frozen, so the second value depends on the height alone.
        Assert.Equal((stays, height == 0), (cone.ActiveSelf, body.IsKinematic));
    }

    [Theory]
    [InlineData(false, false, 1)]
    [InlineData(true, false, 0)]
    [InlineData(false, true, 0)]
    public void A_barrel_burns_the_floor_only_while_it_stands_on_it_and_blasts_are_lethal(bool isLifted, bool isHarmless, int fires)
    {
        GlobalSettings.NonLetalExplosions = isHarmless;
        var barrel = Prop("Barrel").Require<Explosive>();
        StepFor(2);
        // At ordinary gravity a speed of 6 lifts the barrel about 1.4 within the next 0.3 seconds,
        // so it is clear of the floor when it tries to burn it.
        if (isLifted)
            barrel.Object.Require<RigidBody>().Velocity = Vector3.Up * 6;
        StepFor(0.3f);

        barrel.TryBurnFloor();

        Assert.Equal(fires, Showing(PoolItemType.FireOnFloor));
        // The choice of explosion follows the setting alone; whether the barrel was lifted makes
        // no difference to it.
        Assert.Equal(isHarmless ? PoolItemType.NonLetalExplosionBig : PoolItemType.BarrelExplosion, barrel.GetExplosionPrefab());
    }

    [Fact]
    public void A_barricade_lets_shots_pass_once_it_is_knocked_over()
    {
        var barricade = Prop("Barricade");
        Step(3);
        Assert.Equal(Layers.HardCustomInteraction, barricade.Layer);

        Shoot(barricade, times: 2);

        // The layer changes only when the barricade has toppled, which takes some time after the
        // shots, so the test waits for it.
        StepUntil(() => barricade.Layer == Layers.Soft, atMostSeconds: 2);
    }

    [Fact]
    public void A_cone_snaps_through_a_table_to_the_floor()
    {
        new SceneObject("Table") { Position = Vector3.Up, Layer = Layers.Hard }.Add<BoxCollider>();
        var cone = Prop("TrafficCone", Vector3.Up * 3, inPlay: false);

        Step();

        // The cone ends at 0.1 above the floor and not on top of the table, so the snap passes
        // over the Hard layer. One step is enough, and the cone need not be in play.
        Near.Equal(Vector3.Up * 0.1f, cone.Position);
    }
}
