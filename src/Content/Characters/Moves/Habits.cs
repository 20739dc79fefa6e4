using Vantors.Engine.Animation;

namespace Vantors.Content.Characters.Moves;

/// <summary>What all people do on top of their poses.</summary>
internal static class Habits
{
    public static AnimatorController Blinking(this AnimatorController controller)
    {
        var (open, shut) = (new Pose().Scale(1, Bone.Eyes.Path), new Pose().Scale(new Vector3(1, 0.1f, 1), Bone.Eyes.Path));
        controller.AddLayer().State("Blink", new Clip(open).Hold(3.3f).To(shut, 0.06f).To(open, 0.1f).Loop()).Staggered();
        return controller;
    }

    /// <summary>Swings the legs whenever the figure is moved over the ground.</summary>
    public static AnimatorController WalkingWhenMoved(this AnimatorController controller)
    {
        var layer = controller.AddLayer();
        layer.State("Walk", new Blend(Footwork.Parameter, new Pose(), Clip.Sampled(0.6f, Stride).Loop())).With<Footwork>();
        return controller;
    }

    /// <summary>Plays a run in step with the ground, and out of step with the next runner.</summary>
    public static AnimatorState Paced(this AnimatorState state) => state.Speed(1, Pace.Speed).Staggered().With<Pace>();

    private static Pose Stride(float phase)
    {
        var pose = new Pose().Position(Vector3.Up * 0.02f * Postures.Wave(phase, 2, lag: -0.25f), Bone.Hips.Path);
        foreach (var (leg, lag) in new[] { (Bone.UpperLegL, 0), (Bone.UpperLegR, 0.5f) })
        {
            var lift = MathF.Max(0, Postures.Wave(phase, 1, lag + 0.25f));
            pose.Rotation(Quaternion.Euler(24 * Postures.Wave(phase, 1, lag) - 14 * lift, 0, 0), leg.Path);
            pose.Rotation(Quaternion.Euler(42 * lift, 0, 0), (leg + 1).Path);
        }

        return pose;
    }

    private sealed class Footwork : AnimatorStateBehaviour
    {
        public const string Parameter = "Walking";

        // Slower is a turn on the spot; faster is a ride or a chunk being put in place.
        private const float SlowestWalk = 0.2f;
        private const float FastestWalk = 5;
        private const float SecondsToFullStride = 0.15f;

        private Vector3 _lastPlace;

        public override void OnUpdate(Animator animator)
        {
            if (Time.Delta == 0)
                return;

            var place = animator.Object.Position.Flat;
            var isWalking = Vector3.Distance(place, _lastPlace) / Time.Delta is > SlowestWalk and < FastestWalk;
            _lastPlace = place;
            var stride = Mathx.MoveTowards(animator.GetFloat(Parameter), isWalking ? 1 : 0, Time.Delta / SecondsToFullStride);
            animator.SetFloat(Parameter, stride);
        }
    }
}
