namespace Vantors.Engine.Animation;

/// <summary>Controllers for parts of screens, which scale, fade and slide and then count as finished.</summary>
public static class ScreenParts
{
    /// <summary>The state that holds the last pose once a part has gone.</summary>
    public const string Finished = "Finished";

    /// <summary>The state of a part that is fully there.</summary>
    public const string Idle = "Idle";

    /// <summary>Springs open, and shrinks away on "Disappear".</summary>
    public static readonly AnimatorController Popup =
        Appearing("Popup", new Pose().Scale(0.7f).Alpha(0), seconds: 0.28f, Ease.OutBack);

    /// <summary>Fades in, and out on "Disappear".</summary>
    public static readonly AnimatorController Fade = Appearing("Fade", new Pose().Alpha(0), seconds: 0.25f);

    /// <summary>
    /// Comes in from a hidden pose by itself and is then <see cref="Idle"/>; "ForceIdle" cuts that short. On "Disappear" it goes
    /// back, a little faster, and is then <see cref="Finished"/>.
    /// </summary>
    public static AnimatorController Appearing(string name, Pose hidden, float seconds, Ease ease = Ease.OutCubic, string idle = Idle)
    {
        var controller = new AnimatorController(name);
        controller.Base.State("Appear", new Clip(hidden).To(new Pose(), seconds, ease)).Then(idle);
        controller.Base.State(idle, new Pose());
        controller.Base.Triggered("Disappear", hidden, seconds * 0.6f, Ease.InQuad).Then(Finished);
        controller.Base.AnyTo(idle).On("ForceIdle");
        controller.Base.State(Finished);
        return controller;
    }
}
