/*
 * Checks rigid bodies from the outside: falling, pushes, blasts, sleep and waking, kinematic
 * shoving, layers and the smoothing of motion between steps. Most tests place crates of mass 10
 * with the helpers of CollisionTest, run some frames and read positions or velocities. Those that
 * take a step length call UseStep first, which also slows time, and must get the same result at
 * each length.
 */
using Vantors.Engine.Collision;

namespace Vantors.Engine.Tests.Collision;

public sealed class BodyTests : CollisionTest
{
    [Theory]
    [InlineData(0.02f)]
    [InlineData(0.007f)]
    [InlineData(0.002f)]
    public void A_crate_falls_at_the_same_rate_at_every_step_length_and_sleeps_on_a_thin_floor(float step)
    {
        UseStep(step);
        Floor();
        var crate = Crate(Vector3.Up * 30);

        Play(2);
        // Free fall for two game seconds at 9.81 covers about 19.6 m. Play counts game time, so
        // slow motion runs more frames for the same fall.
        Assert.InRange(30 - crate.Object.Position.Y, 18, 20);

        Play(3);
        Assert.Equal(0.5f, crate.Object.Position.Y, 0.03f);
        Assert.True(crate.IsSleeping);
    }

    [Fact]
    public void A_body_can_be_freed_and_pushed_in_one_call_and_a_frozen_one_ignores_pushes()
    {
        var crate = Crate(Vector3.Zero, frozen: true);
        crate.AddForce(Vector3.Up * 100, ForceMode.Impulse);
        crate.Release();
        crate.AddForce(Vector3.Right * 20, ForceMode.Impulse);
        crate.AddForce(Vector3.Forward * 3, ForceMode.VelocityChange);
        crate.AddForce(Vector3.Up * 500);
        // No step runs before this, so gravity has no part in it. With mass 10 the impulse of 20
        // gives 2, the velocity change counts as it is, and the force of 500 over one step of 0.02
        // gives 1. Had the push on the frozen crate been kept, Y would be 10 more.
        Near.Equal(new Vector3(2, 1, 3), crate.Velocity);

        crate.AddForceAt(Vector3.Forward, Vector3.Up, ForceMode.Impulse);
        // A forward push above the centre turns the crate about +X, as up cross forward is right.
        Assert.True(crate.AngularVelocity.X > 0);

        crate.Freeze();
        Step(10);
        Assert.Equal((Vector3.Zero, Vector3.Zero), (crate.Velocity, crate.Object.Position));
    }

    /// <summary>
    /// The distance is taken to the crate's near face. At X 2.5 that is 2 of a radius of 8, which
    /// leaves 0.75 of the force: 750 * 0.02 / 10 = 1.5, and a shorter step must not weaken it. A
    /// lift of 2 tilts the same 1.5 to 45 degrees, 1.0607 each way. At X 9 the face is 8.5 away,
    /// out of reach.
    /// </summary>
    [Theory]
    [InlineData(0.02f, 2.5f, 0, 1.5f, 0)]
    [InlineData(0.002f, 2.5f, 0, 1.5f, 0)]
    [InlineData(0.02f, 2.5f, 2, 1.0607f, 1.0607f)]
    [InlineData(0.02f, 9, 0, 0, 0)]
    public void A_blast_fades_with_distance_and_lifts(float step, float x, float lift, float outward, float upward)
    {
        UseStep(step);
        var crate = Crate(Vector3.Right * x);

        crate.AddExplosionForce(1000, Vector3.Zero, radius: 8, lift);

        Near.Equal(new Vector3(outward, upward, 0), crate.Velocity);
    }

    [Theory]
    [InlineData("disable")]
    [InlineData("destroy")]
    [InlineData("move")]
    [InlineData("release")]
    public void A_sleeping_crate_falls_when_its_support_goes(string how)
    {
        var support = Crate(Vector3.Zero, frozen: true);
        var crate = Crate(Vector3.Up);
        // The crate has to be asleep first: one still awake would fall anyway and would not show
        // that losing the support wakes it.
        StepUntil(() => crate.IsSleeping);

        Action act = how switch
        {
            "disable" => () => support.Object.Require<Collider>().Enabled = false,
            "destroy" => support.Object.Destroy,
            "move" => () => support.Object.Position = Vector3.Right * 9,
            _ => support.Release,
        };
        act();
        StepFor(1);

        Assert.True(crate.Object.Position.Y < -2);
    }

    [Fact]
    public void A_moved_kinematic_body_shoves_a_sleeping_crate()
    {
        Floor();
        var crate = Crate(new Vector3(3, 0.5f, 0));
        var door = Crate(Vector3.Up * 0.6f, frozen: true);
        StepUntil(() => crate.IsSleeping);

        for (var i = 0; i < 120; i++)
        {
            door.Object.Position += Vector3.Right * 2 * FrameLength;
            Step();
        }

        // The door covers 4 units in 120 frames and meets the crate after 2. A distance of 1 means
        // the sides touch, so the crate was pushed and neither passed through nor flung far ahead.
        Assert.InRange(crate.Object.Position.X - door.Object.Position.X, 0.9f, 1.6f);
    }

    [Fact]
    public void Only_the_layers_of_the_matrix_push_each_other()
    {
        Physics.SetCollidingLayers((1 << 0, 1 << 19));
        Floor();
        // The matrix pairs layer 0 with 19 only, so the floor holds the first crate and lets the
        // one on layer 22 through.
        var (solid, ghost) = (Crate(Vector3.Up, layer: 19), Crate(Vector3.Up * 2.5f, layer: 22));
        StepFor(2);
        Assert.Equal((true, false), (solid.Object.Position.Y > 0, ghost.Object.Position.Y > 0));

        solid.Object.Layer = 22;
        solid.Velocity = Vector3.Down;
        StepFor(1);
        Assert.True(solid.Object.Position.Y < -2);
    }

    [Fact]
    public void A_body_follows_when_its_object_is_put_elsewhere_and_stands_while_the_simulation_is_off()
    {
        var crate = Crate(Vector3.Zero);
        Step(10);
        crate.Object.Position = new Vector3(50, 50, 0);
        Step(3);
        Near.Equal(new Vector3(50, 50, 0), crate.Object.Position, within: 0.2f);

        Physics.AutoSimulate = false;
        Step();
        var held = crate.Object.Position;
        Step(30);
        Assert.Equal(held, crate.Object.Position);
    }

    [Fact]
    public void A_flying_body_moves_evenly_though_steps_and_frames_do_not_keep_time()
    {
        var crate = Crate(Vector3.Zero);
        crate.UseGravity = false;
        crate.Velocity = Vector3.Right * 6;
        Step(3);

        for (var i = 0; i < 12; i++)
        {
            var before = crate.Object.Position.X;
            Step();
            // Steps of 0.02 s are longer than a frame, so raw step positions would move by 0 or
            // 0.12. An even 0.1 needs positions worked out between steps.
            Assert.Equal(0.1f, crate.Object.Position.X - before, 0.005f);
        }
    }

    [Theory]
    [InlineData("velocity")]
    [InlineData("position")]
    [InlineData("start")]
    public void A_body_that_is_given_no_number_disturbs_no_other(string what)
    {
        Floor();
        var (lower, upper) = (Crate(Vector3.Up * 0.5f), Crate(Vector3.Up * 1.5f));
        // With no frames before it, the bad position reaches a body that has not been stepped yet.
        // In the other cases the upper crate already rests on the lower one, so a contact could
        // pass the bad number on.
        Step(what == "start" ? 0 : 10);

        if (what == "velocity")
            upper.Velocity = Vector3.NaN;
        else
            upper.Object.Position = Vector3.NaN;
        StepFor(1);

        Near.Equal(Vector3.Up * 0.5f, lower.Object.Position, within: 0.05f);
    }
}
