using Vantors.Engine.Animation;

namespace Vantors.Content.Screens.Kit;

/// <summary>Ways for parts of a screen to come, idle and go, beside those of <see cref="ScreenParts"/>.</summary>
public static class Motions
{
    public static AnimatorController FromAbove { get; } = Sliding(nameof(FromAbove), 0, 260);

    public static AnimatorController FromBelow { get; } = Sliding(nameof(FromBelow), 0, -260);

    public static AnimatorController FromLeft { get; } = Sliding(nameof(FromLeft), -360, 0);

    public static AnimatorController FromRight { get; } = Sliding(nameof(FromRight), 360, 0);

    /// <summary>Breathes, to ask for a click.</summary>
    public static AnimatorController Pulse { get; } = Swinging(nameof(Pulse), new Pose().Scale(1), new Pose().Scale(1.07f), 0.5f);

    /// <summary>Floats up and down.</summary>
    public static AnimatorController Bob { get; } = Swinging(nameof(Bob), new Pose().Offset(0, -9), new Pose().Offset(0, 9), 0.9f);

    /// <summary>Lets an object play a controller in real time, so that it also moves in a pause.</summary>
    public static Animator Animate(this SceneObject target, AnimatorController controller)
    {
        if (target.Get<IFadeable>() is null)
            target.Add<Engine.Screens.AlphaGroup>();
        return target.Add(new Animator { Controller = controller, Clock = Clock.Unscaled });
    }

    private static AnimatorController Sliding(string name, float x, float y) =>
        ScreenParts.Appearing(name, new Pose().Offset(x, y).Alpha(0), seconds: 0.35f, Ease.OutBack);

    private static AnimatorController Swinging(string name, Pose from, Pose to, float seconds)
    {
        var controller = new AnimatorController(name);
        controller.Base.State(ScreenParts.Idle, new Clip(from).To(to, seconds).To(from, seconds).Loop());
        return controller;
    }
}
