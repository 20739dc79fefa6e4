using Vantors.Engine.Animation;
using Vantors.Game.Presentation.Cameras;

namespace Vantors.Content.Scenes;

/// <summary>How the helicopter hovers, banks and keeps its place in the picture in a classic level.</summary>
internal static class HelicopterMoves
{
    public const string Name = "Helicopter";

    /// <summary>The object below the animator that sways. It carries the model and the gunner.</summary>
    public const string Body = "Sway";

    private const float HoverSeconds = 7.4f;

    public static AnimatorController Controller => field ??= Make();

    /// <summary>For a helicopter that a level camera carries.</summary>
    public static AnimatorController HoverOnly => field ??= MakeHover();

    private static Clip Hover => Clip.Sampled(HoverSeconds, Hovering, posesPerSecond: 10).Loop();

    private static AnimatorController MakeHover()
    {
        var controller = new AnimatorController("Hovering helicopter");
        controller.Base.State(nameof(Hover), Hover);
        return controller;
    }

    private static AnimatorController Make()
    {
        var controller = new AnimatorController(Name);
        controller.Base.State("Menu", Views.Fitted(views => views.HelicopterInMenu.ToPose()));
        controller.Base.Triggered(RigParameters.Start, Views.Fitted(views => views.HelicopterInPlay.ToPose()), CameraMoves.SwoopSeconds);
        controller.AddLayer().State(nameof(Hover), Hover);

        var banking = controller.AddLayer();
        CameraMoves.AddTransit(banking, Pose.Node(new(0, -0.1f, 0), new(7, 4, -9), Body).Offset(CameraMoves.FallBack));

        // It hardly sinks: in a tall window its skids just clear a street's promenade.
        var dive = new Clip(new Pose()).To(Pose.Node(new(0, -0.03f, 0), new(12, 0, 10), Body), 0.8f).To(new Pose(), 1.3f);
        banking.Triggered(RigParameters.Start, dive).Then(CameraMoves.Steady);
        CameraMoves.AddHop(controller.AddLayer());
        return controller;
    }

    /// <summary>Waves of whole and different counts, so that the loop closes and yet does not look like one.</summary>
    private static Pose Hovering(float progress)
    {
        var drift = new Vector3(Wave(1) * 0.02f, Wave(2) * 0.035f + Wave(5) * 0.008f, 0);
        return Pose.Node(drift, new(Wave(3) * 0.5f, Wave(1) * 0.7f, Wave(2, 70)), Body);

        float Wave(int count, float phase = 0) => Mathx.Sin(progress * 360 * count + phase);
    }
}
