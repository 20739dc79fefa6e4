using Vantors.Engine.Animation;
using static Vantors.Content.Characters.Moves.Postures;

namespace Vantors.Content.Characters.Moves;

/// <summary>How a beetle scuttles, and rears up for whatever else is asked of it.</summary>
internal static class InsectMoves
{
    public const string Shell = "Shell";
    public const string OddLegs = "OddLegs";
    public const string EvenLegs = "EvenLegs";

    private const float MetresPerCycle = 0.9f;

    public static AnimatorController Standing =>
        field ??= Make("Insect", ["Aim", "Shoot", "Stun"], ["Idle", "IdleBlend", "AimShootBlend", "AfterShootBlend"]);

    public static AnimatorController Running =>
        field ??= Make("Running insect", ["Finish", "DrawGun", "Hit", "Kneeling"], ["RunSpeed", "Skin"]);

    private static AnimatorController Make(string name, string[] alarms, string[] ignored)
    {
        var controller = new AnimatorController(name).Parameter(Pace.IsStill);
        var scuttles = Array.ConvertAll<float, Motion>([0, 1], stride => Clip.Sampled(MetresPerCycle, t => Scuttling(t, stride), 9).Loop());
        controller.Base.State("Scuttle", new Blend(Pace.Stride, scuttles)).Paced();

        var layer = controller.AddLayer();
        layer.State("Calm");
        layer.State("Rear", new Clip(new Pose()).To(Pose.Node(Vector3.Up * 0.1f, new(-28, 0, 0), Shell), 0.1f).To(new Pose(), 0.35f))
            .Then("Calm");
        Array.ForEach(alarms, alarm => layer.AnyTo("Rear").On(alarm));
        Array.ForEach(ignored, parameter => controller.Parameter(parameter));
        return controller;
    }

    private static Pose Scuttling(float phase, float stride)
    {
        Vector3 Step(float lag) => new Vector3(0, 0.09f * MathF.Max(0, Wave(phase, 1, lag - 0.25f)), 0.17f * Wave(phase, 1, lag)) * stride;
        return Pose.Node(Vector3.Up * 0.03f * stride * Wave(phase, 2), new Vector3(0, 7 * Wave(phase), 5 * Wave(phase)) * stride, Shell)
            .Position(Step(0), OddLegs)
            .Position(Step(0.5f), EvenLegs);
    }
}
