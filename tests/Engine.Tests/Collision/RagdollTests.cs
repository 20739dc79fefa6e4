/*
 * Checks that ragdolls stay joined, respect their limits, come to rest and repeat exactly, at
 * several step lengths, sizes and drop heights. Shoot makes a Dummy fall and hits one limb.
 * SocketsOf notes where each limb sits on its parent before the first step, and the tests compare
 * later positions with that. SetUp lets limbs meet only the floor, not each other, and must run
 * again after a Restart.
 */
using Vantors.Engine.Collision;

namespace Vantors.Engine.Tests.Collision;

public sealed class RagdollTests : CollisionTest
{
    public RagdollTests() => SetUp();

    [Theory]
    [InlineData(0.02f, 1, 0)]
    [InlineData(0.02f, 1.25f, 30)]
    [InlineData(0.02f, 6, 0)]
    [InlineData(0.007f, 1, 10)]
    [InlineData(0.002f, 1.25f, 0)]
    public void Shot_figures_hold_together_and_come_to_rest_on_the_floor(float step, float scale, float height)
    {
        UseStep(step);
        // Eleven figures for eleven limbs, so each limb is the one shot once.
        var figures = Enumerable.Range(0, 11).Select(i => Shoot(Dummy.Build(new Vector3(i * 3, height, 0), scale), limb: i)).ToList();
        var sockets = SocketsOf(figures);

        var widestGap = 0f;
        // Ends when all bodies sleep or after 14 seconds, and the check below tells the two apart.
        // Gaps are measured in the parent's local units, so one limit serves each scale. They may
        // open wider during a hard landing than at rest.
        for (var end = Time.Now + 14; Physics.AwakeBodyCount > 0 && Time.Now < end; Step())
            widestGap = MathF.Max(widestGap, sockets.Max(socket => Vector3.Distance(socket.Key.LocalPosition, socket.Value)));

        Assert.Equal(0, Physics.AwakeBodyCount);
        Assert.InRange(widestGap, 0, height > 0 ? 0.4f : 0.15f);
        Assert.All(sockets, socket => Near.Equal(socket.Value, socket.Key.LocalPosition, within: 0.02f));
        Assert.All(sockets.Keys, bone => Assert.InRange(bone.Position.Y / scale, -0.05f, 0.9f));
        // The knee hinge allows 0 to 120 degrees, and 10 more are granted on either side.
        Assert.All(sockets.Keys.Where(bone => bone.Name == "shin"), shin => Assert.InRange(KneeAngle(shin), -10, 130));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(8)]
    [InlineData(30)]
    public void A_throng_of_shot_figures_also_comes_to_rest_whole_and_above_the_floor(float height)
    {
        var figures = Enumerable.Range(0, 33).Select(i => Shoot(Dummy.Build(new Vector3(i % 11, height, i / 11)), limb: i % 11)).ToList();
        var sockets = SocketsOf(figures);

        StepUntil(() => Physics.AwakeBodyCount == 0, atMostSeconds: 14);

        Assert.All(sockets, socket => Near.Equal(socket.Value, socket.Key.LocalPosition, within: 0.03f));
        Assert.All(sockets.Keys, bone => Assert.InRange(bone.Position.Y, -0.05f, 0.9f));
    }

    [Fact]
    public void A_figure_has_no_limbs_until_it_falls_and_a_push_on_a_light_limb_moves_all_of_it()
    {
        var figure = Dummy.Build(Vector3.Zero);
        Assert.False(Physics.CheckSphere(Vector3.Up, 2, 1 << Dummy.Layer));

        figure.Fall();
        figure.Bodies[^1].AddForce(Vector3.Forward * 170, ForceMode.Impulse);

        // No step has run, so the joints must pass the push on at once. The total stays 170, while
        // the forearm of 0.75 alone would fly off at about 227. The whole figure weighs 34, which
        // makes 5 the speed shared by all.
        Assert.Equal(170, figure.Bodies.Sum(body => body.Velocity.Z * body.Mass), 0.1f);
        Assert.InRange(figure.Bodies[^1].Velocity.Z, 5, 15);

        figure.Freeze();
        Step(5);
        Assert.False(Physics.CheckSphere(Vector3.Up, 2, 1 << Dummy.Layer));
        Near.Equal(Vector3.Up * 0.95f, figure.Bodies[0].Object.Position);
    }

    [Fact]
    public void Limits_count_from_the_rest_pose_and_not_from_the_pose_of_the_fall()
    {
        var figure = Dummy.Build(Vector3.Up * 100);
        var shin = figure.Limbs[4].Bone;
        // Bends the knee before the fall. If limits counted from this pose, it could not
        // straighten. The loop turns the shin back at 4 radians a second for 40 frames, about 153
        // degrees, so only the stop at the rest pose can hold it near 0.
        shin.LocalEulerAngles = new Vector3(80, 0, 0);
        figure.Fall();

        for (var i = 0; i < 40; i++)
        {
            figure.Bodies[4].AngularVelocity = figure.Bodies[3].AngularVelocity - shin.Right * 4;
            Step();
        }

        Assert.InRange(KneeAngle(shin), -8, 8);
    }

    [Fact]
    public void A_figure_that_falls_inside_the_floor_in_slow_motion_is_not_shot_out()
    {
        UseStep(0.002f);
        // The feet start about 0.11 below the floor's top. Undoing that overlap within one step of
        // 0.002 would take some 55 m/s, so the limit of 8 demands a gentle way out.
        var figure = Dummy.Build(Vector3.Down * 0.12f);
        figure.Fall();

        for (var i = 0; i < 60; i++)
        {
            Step();
            Assert.All(figure.Bodies, body => Assert.InRange(body.Velocity.Length(), 0, 8));
        }
    }

    [Fact]
    public void The_same_shots_end_in_the_same_poses()
    {
        var first = Outcome();
        // Shoot draws its directions and strengths from Rand, so the second round can match only
        // if the restart makes those draws repeat too.
        Restart();
        SetUp();
        Assert.Equal(first, Outcome());

        List<Vector3> Outcome()
        {
            var figures = Enumerable.Range(0, 4).Select(i => Shoot(Dummy.Build(Vector3.Right * i), i)).ToList();
            StepFor(3);
            return [.. figures.SelectMany(figure => figure.Bodies).Select(body => body.Object.Position)];
        }
    }

    [Fact]
    public void Steps_and_queries_allocate_nothing_among_thousands_of_frozen_props()
    {
        for (var i = 0; i < 3000; i++)
            Crate(new Vector3(i % 50 * 2, 0.5f, 10 + i / 50 * 2), frozen: true);
        var figure = Dummy.Build(Vector3.Zero);
        figure.Fall();
        var (hits, found, ray) = (new Hit[8], new Collider[8], new Ray(Vector3.Up * 0.5f, Vector3.Forward));
        figure.Bodies[1].AddForce(Vector3.Back * 40, ForceMode.Impulse);
        StepFor(6);

        Assert.Equal(0, SteadyAllocation(() =>
        {
            for (var i = 0; i < 120; i++)
            {
                // A push each frame keeps the figure awake, since sleeping bodies would leave the
                // steps with little to measure. The count of 11 below confirms that its limbs are
                // awake and none of the 3000 props is.
                figure.Bodies[0].AddForce(Vector3.Up);
                Step();
                Physics.RaycastAll(ray, hits, 100);
                Physics.SphereCast(ray, 0.3f, out _, 100);
                Physics.OverlapBox(Vector3.Forward * 20, new Vector3(3), Quaternion.Identity, found);
            }
        }));
        Assert.Equal(11, Physics.AwakeBodyCount);
    }

    private static void SetUp()
    {
        Physics.SetCollidingLayers((1 << 0, 1 << Dummy.Layer));
        Floor();
    }

    /// <summary>Where each limb sits on its parent.</summary>
    private static Dictionary<SceneObject, Vector3> SocketsOf(List<Ragdoll> figures) =>
        figures.SelectMany(figure => figure.Bodies.Skip(1)).ToDictionary(limb => limb.Object, limb => limb.Object.LocalPosition);

    /// <summary>
    /// The bend of the shin against its thigh about the knee's axis, in degrees: 0 is straight, and
    /// the sign tells the direction.
    /// </summary>
    private static float KneeAngle(SceneObject shin) => shin.Parent!.Up.SignedAngleTo(shin.Up, shin.Right);

    private static Ragdoll Shoot(Ragdoll figure, int limb)
    {
        // Fall comes before the push, because a frozen body ignores pushes.
        figure.Fall();
        var body = figure.Bodies[limb];
        body.AddForceAt(Rand.OnUnitSphere.Flat.Normalized * Rand.Range(40f, 200f), body.Object.Position, ForceMode.Impulse);
        return figure;
    }
}
