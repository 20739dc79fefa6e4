/*
 * Defines the animator controllers for the map's panel, points, banners, clouds and effects. Most
 * come from Build, which adds the Idle and Finished states and then lets a callback add the
 * triggered ones. The triggers come from MapTriggers, so the game's code fires them by the same
 * names. Each controller is made once, when the class is initialised, and then shared.
 */
using Vantors.Engine.Animation;
using static Vantors.Engine.Animation.ScreenParts;
using static Vantors.Game.Ui.Map.MapTriggers;

namespace Vantors.Content.Screens.Map;

/// <summary>How the parts of the map come and go.</summary>
internal static class MapMotions
{
    /// <summary>
    /// These three poses must stay above the controllers, since static initialisers run from top to
    /// bottom and the controllers read them.
    /// </summary>
    private static readonly Pose Still = new();
    private static readonly Pose Faded = new Pose().Alpha(0);
    private static readonly Pose Shrunk = new Pose().Scale(0);

    public static AnimatorController Stamp { get; } = Appearing("MapStamp", new Pose().Scale(3).Alpha(0), seconds: 0.3f, Ease.InQuad);

    public static AnimatorController Panel { get; } = BuildPanel();

    /// <summary>For points and roads.</summary>
    public static AnimatorController Point { get; } = Build("MapPoint", Still, layer =>
    {
        layer.Triggered(In, new Clip(Shrunk).To(Still, 0.3f, Ease.OutBack));
        // The leaps start from full size, not from nothing, so they suit a point that is already
        // in view.
        layer.Triggered(InBoss, Leap(1.3f));
        layer.Triggered(Complete, Leap(1.7f));
        layer.Triggered(InAlpha, new Clip(Faded).To(Still, 0.3f));
        layer.Triggered(Out, Shrunk, 0.2f, Ease.InQuad).Then(Finished);
        layer.Triggered(OutAlpha, Faded, 0.3f).Then(Finished);
    });

    public static AnimatorController Highlight { get; } = Build("MapHighlight", Faded, layer =>
    {
        layer.Triggered(InAlpha, Still, 0.3f);
        layer.Triggered(OutAlpha, Faded, 0.3f);
    });

    public static AnimatorController Banner { get; } = Build("MapBanner", Shrunk, layer =>
    {
        layer.Triggered(In, Unfurl());
        layer.Triggered(Out, Shrunk, 0.25f, Ease.InBack).Then(Finished);
        // Comes and goes on one trigger, in 0.4 + 1.3 + 0.25 = 1.95 seconds.
        layer.Triggered(InOut, Unfurl().Hold(1.3f).To(Shrunk, 0.25f, Ease.InBack)).Then(Finished);
    });

    /// <summary>Two banks of cloud, "Left" and "Right", that close over the map and part again.</summary>
    public static AnimatorController Clouds { get; } = Build("MapClouds", Faded, layer =>
    {
        layer.Triggered(Show, new Clip(Parted).To(Still, 0.12f, Ease.OutQuad));
        // The banks fade only after they have slid apart, so the parting itself is seen at full
        // strength. The whole takes 0.8 seconds, against 0.12 for closing.
        layer.Triggered(Hide, new Clip(Still).To(Parted, 0.7f, Ease.InQuad).To(Parted.Alpha(0), 0.1f));
    });

    public static AnimatorController Burst { get; } = BuildBurst();

    /// <summary>
    /// The names must match the two areas that MapScreens.AddClouds creates, or the banks would
    /// have nothing to move.
    /// </summary>
    private static Pose Parted => new Pose().Offset(-1800, 0, "Left").Offset(1800, 0, "Right");

    private static Clip Unfurl() => new Clip(Shrunk).To(Still, 0.4f, Ease.OutBack);

    private static Clip Leap(float scale) =>
        new Clip(Still).To(new Pose().Scale(scale), 0.16f, Ease.OutCubic).To(Still, 0.34f, Ease.OutBack);

    private static AnimatorController BuildPanel()
    {
        var controller = Appearing("MapPanel", Faded, seconds: 0.4f);
        controller.Base.Triggered(ForceIn, new Clip(Faded).To(Still, 0.3f)).Then(Idle);
        return controller;
    }

    /// <summary>
    /// One state without a trigger, unlike the others. The flare lasts 0.35 + 1.2 + 0.6 = 2.15
    /// seconds and ends transparent.
    /// </summary>
    private static AnimatorController BuildBurst()
    {
        var controller = new AnimatorController("MapBurst");
        var flare = new Clip(Shrunk).To(Still, 0.35f, Ease.OutCubic).Hold(1.2f).To(new Pose().Scale(1.3f).Alpha(0), 0.6f);
        controller.Base.State("Burst", flare);
        return controller;
    }

    private static AnimatorController Build(string name, Pose idle, Action<AnimatorLayer> addStates)
    {
        var controller = new AnimatorController(name);
        controller.Base.State(Idle, idle);
        controller.Base.State(Finished);
        // Comes last, so that Idle and Finished exist before the callback adds transitions that
        // lead to them.
        addStates(controller.Base);
        return controller;
    }
}
