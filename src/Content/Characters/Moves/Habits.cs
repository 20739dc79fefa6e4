/*
 * Adds movement in layers above a controller's base layer, as small offsets and turns of single
 * bones. WithFootwork puts the Footwork behaviour on its Walk state. That behaviour sets the
 * Walking and Twist parameters, which the two blends read, and fires the Step and Jump triggers,
 * which the last layer answers before it returns to Planted. The methods hand back what they were
 * given, so calls can be chained.
 */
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

    /// <inheritdoc cref="Footwork"/>
    public static AnimatorController WithFootwork(this AnimatorController controller)
    {
        // Walking sets both the size of the stride, by blending from an empty pose, and its speed.
        var walk = new Blend(Footwork.Walking, new Pose(), Clip.Sampled(0.6f, Stride).Loop());
        var stand = new Blend(Footwork.Twist, Twisted(-Footwork.WidestTwist), Twisted(Footwork.WidestTwist));
        // Twist rests at 0.5, halfway between the extremes. Starting from 0 would show the hips
        // turned by the full 30 degrees until Footwork first writes it.
        controller.Parameter(Footwork.Twist, 0.5f).Parameter(Footwork.Walking);
        controller.AddLayer().State("Walk", walk).Speed(1, Footwork.Walking).With<Footwork>();
        controller.AddLayer().State("Stand", stand);

        var steps = controller.AddLayer();
        steps.State("Planted");
        // Lasts as long as Footwork takes to ease the twist out, so feet and waist finish
        // together.
        steps.Triggered(Footwork.Step, Clip.Sampled(Footwork.StepSeconds, Stepping, 40)).Then("Planted");
        steps.Triggered(Footwork.Jump, Clip.Sampled(0.42f, Jumping, 40)).Then("Planted");
        return controller;
    }

    /// <summary>Plays a run in step with the ground, and out of step with the next runner.</summary>
    public static AnimatorState Paced(this AnimatorState state) => state.Speed(1, Pace.Speed).Staggered().With<Pace>();

    private static Pose Stride(float phase)
    {
        var pose = new Pose().Position(Vector3.Up * 0.02f * Postures.Wave(phase, 2, lag: -0.25f), Bone.Hips.Path);
        // The right leg runs half a cycle behind the left. Below, leg + 1 is the next bone down
        // the leg, so this relies on the order of Bone.
        foreach (var (leg, lag) in new[] { (Bone.UpperLegL, 0), (Bone.UpperLegR, 0.5f) })
        {
            // Cut off at zero, so a knee bends only while its foot swings and stays straight under
            // the weight.
            var lift = MathF.Max(0, Postures.Wave(phase, 1, lag + 0.25f));
            pose.Rotation(Quaternion.Euler(24 * Postures.Wave(phase, 1, lag) - 14 * lift, 0, 0), leg.Path);
            pose.Rotation(Quaternion.Euler(42 * lift, 0, 0), (leg + 1).Path);
        }

        return pose;
    }

    /// <summary>The hips turn under a chest that stays as it is.</summary>
    private static Pose Twisted(float degrees) =>
        new Pose().Rotation(Quaternion.Yaw(degrees), Bone.Hips.Path).Rotation(Quaternion.Yaw(-degrees), Bone.Chest.Path);

    /// <summary>
    /// The hips shift away from the lifted leg, first the right and then the left, and are back at
    /// rest at the end.
    /// </summary>
    private static Pose Stepping(float phase) => new Pose()
        .Position(new Vector3(-0.03f * Postures.Wave(phase), 0.015f * MathF.Abs(Postures.Wave(phase)), 0), Bone.Hips.Path)
        .Tucked(Bone.UpperLegR, 0.7f * MathF.Max(0, Postures.Wave(phase)))
        .Tucked(Bone.UpperLegL, 0.7f * MathF.Max(0, -Postures.Wave(phase)));

    /// <summary>Starts up at once, and gives in the knees on landing.</summary>
    private static Pose Jumping(float phase)
    {
        // Of the jump's 0.42 s, about 0.26 s are in the air. The hips peak 0.2 up at phase 0.31
        // and dip 0.08 at phase 0.81.
        const float Flight = 0.62f;
        var air = Mathx.Sin(180 * Mathx.Clamp01(phase / Flight));
        var crouch = Mathx.Sin(180 * Mathx.InverseLerp(Flight, 1, phase));
        return new Pose().Position(Vector3.Up * (0.2f * air - 0.08f * crouch), Bone.Hips.Path)
            .Tucked(Bone.UpperLegR, air + 0.45f * crouch)
            .Tucked(Bone.UpperLegL, 0.7f * air + 0.45f * crouch);
    }

    /// <summary>
    /// At an amount of 1 the turns add up to -34 + 62 - 20 = 8 degrees, so the sole stays nearly
    /// level.
    /// </summary>
    private static Pose Tucked(this Pose pose, Bone leg, float amount) => pose
        .Rotation(Quaternion.Euler(-34 * amount, 0, 0), leg.Path)
        .Rotation(Quaternion.Euler(62 * amount, 0, 0), (leg + 1).Path)
        .Rotation(Quaternion.Euler(-20 * amount, 0, 0), (leg + 2).Path);
}
