using Vantors.Engine.Animation;

namespace Vantors.Engine.Tests.Animation;

public sealed class AnimatorTests : RunTest
{
    private readonly AnimatorController _controller = new("Test");

    [Fact]
    public void A_trigger_waits_until_a_way_uses_it_and_a_fade_starts_from_the_shown_pose()
    {
        _controller.Base.State("Wait", At(0)).To("Ready").If("Open");
        _controller.Base.State("Ready", At(0)).To("Far", fade: 1, Ease.Linear).On("Go");
        _controller.Base.State("Far", At(4)).To("Ready", fade: 1, Ease.Linear).If("Stage", 2);
        var animator = Animate();

        animator.SetTrigger("Go");
        Step(5);
        Assert.True(animator.IsInState("Wait"));
        animator.SetBool("Open", true);
        Step(31);
        Assert.Equal(2, X(animator), 1e-3f);

        animator.SetInteger("Stage", 2);
        Step(30);
        Assert.Equal(1, X(animator), 1e-3f);
        Assert.True(animator.IsInState("Ready"));
    }

    [Fact]
    public void Blends_and_weighted_layers_add_up()
    {
        _controller.Base.State("Stand", new Blend("Blend", At(0), At(10), At(30)));
        var hits = _controller.AddLayer();
        hits.State("None");
        hits.Triggered("Hit", new Clip(At(2)).Hold(0.1f)).Then("None");
        var animator = Animate();

        animator.SetFloat("Blend", 0.75f);
        animator.SetLayerWeight(1, 0.5f);
        animator.SetTrigger("Hit");
        Step();
        Assert.Equal(21, X(animator), 1e-3f);

        animator.SetFloat("Blend", 1);
        Step(10);
        Assert.Equal(30, X(animator), 1e-3f);
    }

    [Fact]
    public void Events_come_once_a_round_at_the_speed_of_a_parameter()
    {
        _controller.Base.State("Run", new Clip(At(0)).Hold(1).Loop()).Speed(1, "RunSpeed").Event(0, "Step", 1).Event(0.5f, "Step", 2);
        var (animator, heard) = (Animate(), new List<float>());
        animator.Listen("Step", heard.Add);

        Step(66);
        Assert.Equal([1, 2, 1], heard);
        animator.SetFloat("RunSpeed", 2);
        Step(30);
        Assert.Equal([1, 2, 1, 2, 1], heard);

        animator.Play("Run", fromSecond: 0.6f);
        Step(6);
        Assert.Equal(5, heard.Count);
    }

    [Fact]
    public void Switched_off_it_leaves_the_pose_alone_and_keeps_what_it_is_told()
    {
        _controller.Base.State("First", At(1));
        _controller.Base.Triggered("Second", At(2)).With<Counting>();
        _controller.Parameter("Entered").Parameter("Updated").Parameter("Left");
        var animator = Animate();

        animator.Enabled = false;
        animator.Object.LocalPosition = Vector3.Zero;
        animator.SetTrigger("Second");
        Step();
        Assert.Equal(0, X(animator));

        animator.Enabled = true;
        Step(3);
        animator.Play("First");
        Assert.Equal([2, 1, 3, 1], [X(animator), animator.GetFloat("Entered"), animator.GetFloat("Updated"), animator.GetFloat("Left")]);

        animator.Rebind();
        Assert.Equal([1, 0], [X(animator), animator.GetFloat("Entered")]);
    }

    [Fact]
    public void An_unknown_name_is_logged_once_and_a_way_to_nowhere_is_refused()
    {
        _controller.Base.State("Only");
        var animator = Animate();
        animator.SetTrigger("Nonsense");
        animator.SetTrigger("Nonsense");
        Assert.Single(TakeErrors());

        var broken = new AnimatorController("Broken");
        broken.Base.State("First").Then("Missing");
        Assert.Contains("Missing", Assert.Throws<InvalidOperationException>(() => animator.Controller = broken).Message);
    }

    [Fact]
    public void A_screen_part_comes_and_goes_during_a_pause_and_can_be_shown_again()
    {
        Time.Scale = 0;
        var part = new SceneObject("part") { LocalPosition = new Vector3(5, 5, 0) };
        var group = part.Add<Fadeable>();
        var controller = ScreenParts.Appearing("Slide", new Pose().Alpha(0).Offset(0, -100), 0.3f);
        var animator = part.Add(new Animator { Controller = controller, Clock = Clock.Unscaled });
        for (var showing = 0; showing < 2; showing++)
        {
            Assert.Equal((0, -95), (group.Alpha, part.LocalPosition.Y));
            StepUntil(() => animator.IsInState(ScreenParts.Idle), atMostSeconds: 1);
            Assert.Equal((1, 5), (group.Alpha, part.LocalPosition.Y));

            animator.SetTrigger("Disappear");
            StepUntil(() => animator.IsInState(ScreenParts.Finished), atMostSeconds: 1);
            Assert.Equal(0, group.Alpha);
            part.SetActive(false);
            part.SetActive(true);
        }
    }

    [Theory]
    [InlineData(0.1f, -0.5f, 0.2f, true)]
    [InlineData(-0.3f, 0.2f, 0.3f, false)]
    [InlineData(0, -3, 0, true)]
    public void A_limb_reaches_its_target_and_bends_the_way_it_is_told(float x, float y, float z, bool isKnee)
    {
        var target = new Vector3(x, y, z);
        var (upper, lower) = TwoBoneSolver.Solve(0.4f, 0.3f, target, Vector3.Right, isKnee);
        var middle = upper * Vector3.Down * 0.4f;

        Near.Equal(target.ClampLength(0.7f), middle + upper * lower * Vector3.Down * 0.3f);
        Assert.True(middle.ProjectOnPlane(target).X >= -1e-3f);
    }

    [Fact]
    public void A_crowd_allocates_nothing()
    {
        var bones = Enumerable.Range(0, 16).Select(index => $"bone{index}").ToList();
        Pose Swing(float share) => bones.Aggregate(new Pose(), (pose, bone) => pose.Rotation(Quaternion.Yaw(share * 360), bone));
        _controller.Base.State("Idle", Clip.Sampled(2, Swing).Loop()).Staggered().Event(1, "Beat");
        var hits = _controller.AddLayer();
        hits.State("None");
        hits.Triggered("Hit", Clip.Sampled(0.2f, Swing), fade: 0.05f).Then("None", fade: 0.1f);
        var crowd = Enumerable.Range(0, 40).Select(_ => Animate()).ToList();
        crowd.ForEach(animator => bones.ForEach(bone => animator.Object.AddChild(bone)));
        Action<Animator> hit = animator => animator.SetTrigger("Hit");

        Assert.Equal(0, SteadyAllocation(() =>
        {
            crowd.ForEach(hit);
            Step(60);
        }));
        Assert.True(crowd.Select(animator => animator.Object.Children[0].LocalRotation).Distinct().Count() > 30);
    }

    private static Pose At(float x) => new Pose().Position(Vector3.Right * x);

    private static float X(Animator animator) => animator.Object.LocalPosition.X;

    private Animator Animate() => new SceneObject("figure").Add(new Animator { Controller = _controller });

    private sealed class Fadeable : Behaviour, IFadeable
    {
        public float Alpha { get; set; } = 1;
    }

    private sealed class Counting : AnimatorStateBehaviour
    {
        public override void OnEnter(Animator animator) => Count(animator, "Entered");

        public override void OnUpdate(Animator animator) => Count(animator, "Updated");

        public override void OnExit(Animator animator) => Count(animator, "Left");

        private static void Count(Animator animator, string name) => animator.SetFloat(name, animator.GetFloat(name) + 1);
    }
}
