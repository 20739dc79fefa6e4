using Vantors.Content.Characters;
using Vantors.Content.Characters.Moves;
using Vantors.Engine.Animation;

namespace Vantors.Game.Tests.Characters;

public sealed class GaitTests : GameTest
{
    [Theory]
    [InlineData(RunStyle.Sprint, 3.5f, 1)]
    [InlineData(RunStyle.Grab, 5.5f, 1)]
    [InlineData(RunStyle.Charge, 4, 1.2f)]
    [InlineData(RunStyle.Stomp, 4.2f, 1.5f)]
    public void A_runner_leaves_the_ground_with_both_feet_and_does_not_slide_on_the_one_that_he_plants(
        RunStyle style, float speed, float scale)
    {
        var runner = Runner(style);
        runner.Root.LocalScale = new Vector3(scale);
        Carry(speed, frames: 30, runner);

        var (foot, flights, slides) = (runner[Bone.FootR], 0, new List<float>());
        for (var frame = 0; frame < 240; frame++)
        {
            var before = foot.Position;
            Carry(speed, frames: 1, runner);
            flights += MathF.Min(runner[Bone.FootL].Position.Y, foot.Position.Y) > 0.13f * scale ? 1 : 0;
            if (MathF.Max(before.Y, foot.Position.Y) < 0.09f * scale)
                slides.Add(MathF.Abs(foot.Position.Z - before.Z) / FrameLength);
        }

        Assert.InRange(flights / 240f, 0.25f, 0.6f);
        Assert.InRange(slides.Average(), 0, speed * 0.15f);
    }

    [Fact]
    public void Runners_who_start_together_are_out_of_step_and_gloat_only_once_they_stand()
    {
        Skeleton[] crowd = [.. Enumerable.Range(0, 6).Select(_ => Runner(RunStyle.Sprint))];
        var animator = crowd[0].Root.Require<Animator>();
        animator.SetTrigger("Finish");
        Carry(4, frames: 30, crowd);

        var feet = Array.ConvertAll(crowd, runner => runner[Bone.FootR].Position);
        Assert.All(feet.Zip(feet.Skip(1)), pair => Assert.True(Vector3.Distance(pair.First, pair.Second) > 0.15f));
        Assert.False(animator.IsInState("Cheer"));
        Carry(0, frames: 30, crowd);
        Assert.True(animator.IsInState("Cheer"));
    }

    [Theory]
    [InlineData(25, 0.03f, 0.15f)]
    [InlineData(600, 0.2f, 0.5f)]
    public void An_enemy_steps_round_when_he_is_turned_and_jumps_when_he_is_spun(float degreesPerSecond, float lowest, float highest)
    {
        var enemy = new Skeleton(new SceneObject("Enemy"));
        enemy.Animate(EnemyMoves.Regular);
        Step();

        var lift = 0f;
        for (var frame = 1; frame < 90; frame++)
        {
            enemy.Root.Rotation = Quaternion.Yaw(MathF.Min(90, frame * FrameLength * degreesPerSecond));
            Step();
            lift = MathF.Max(lift, enemy[Bone.FootR].Position.Y - 0.08f);
        }

        Assert.InRange(lift, lowest, highest);
    }

    private static Skeleton Runner(RunStyle style)
    {
        var runner = new Skeleton(new SceneObject("Runner"));
        runner.Animate(style >= RunStyle.Charge ? RunnerMoves.Broad : RunnerMoves.Regular).SetInteger("Skin", (int)style);
        return runner;
    }

    private void Carry(float speed, int frames, params Skeleton[] runners)
    {
        for (var frame = 0; frame < frames; frame++)
        {
            Array.ForEach(runners, runner => runner.Root.Position += Vector3.Forward * speed * FrameLength);
            Step();
        }
    }
}
