using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.LevelFlow;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Elements;

namespace Vantors.Content.Screens.Kit;

/// <summary>Ways for parts of a screen to come, idle and go, beside those of <see cref="ScreenParts"/>.</summary>
public static class Motions
{
    private const float LongestFarewell = 0.4f;

    public static AnimatorController FromAbove { get; } = Sliding(nameof(FromAbove), 0, 260);

    public static AnimatorController FromBelow { get; } = Sliding(nameof(FromBelow), 0, -260);

    public static AnimatorController FromRight { get; } = Sliding(nameof(FromRight), 360, 0);

    /// <summary>Breathes, to ask for a click.</summary>
    public static AnimatorController Pulse { get; } = Swinging(nameof(Pulse), new Pose().Scale(1), new Pose().Scale(1.07f), 0.5f);

    /// <summary>Floats up and down.</summary>
    public static AnimatorController Bob { get; } = Swinging(nameof(Bob), new Pose().Offset(0, -9), new Pose().Offset(0, 9), 0.9f);

    /// <summary>Springs open and is then in <see cref="PopUpStates.Idle"/>; shrinks away on "Disappear".</summary>
    public static AnimatorController PopUp { get; } =
        ScreenParts.Appearing(nameof(PopUp), new Pose().Scale(0.6f).Alpha(0), seconds: 0.35f, Ease.OutBack, PopUpStates.Idle);

    /// <summary>Springs up in the place of something that was seen there until now, and so does not fade in.</summary>
    public static AnimatorController Swap { get; } =
        ScreenParts.Appearing(nameof(Swap), new Pose().Scale(0.85f), seconds: 0.2f, Ease.OutBack);

    /// <summary>Pops in when it is switched on, and follows the <see cref="ButtonParameters"/>.</summary>
    public static AnimatorController Button { get; } = MakeButton();

    /// <summary>Lets an object play a controller in real time, so that it also moves in a pause. It fades with all below it.</summary>
    public static Animator Animate(this SceneObject target, AnimatorController controller)
    {
        target.GetOrAdd<AlphaGroup>();
        return target.Add(new Animator { Controller = controller, Clock = Clock.Unscaled });
    }

    /// <summary>Plays one clip for ever.</summary>
    public static AnimatorController Looping(string name, Clip clip)
    {
        var controller = new AnimatorController(name);
        controller.Base.State(ScreenParts.Idle, clip.Loop());
        return controller;
    }

    /// <summary>For a screen that must close at once: this part of it stays behind to disappear.</summary>
    public static void OutliveOnClose(this Animator part, BaseScreen screen) => screen.onClose += _ => part.Outlive(screen.Object);

    /// <summary>
    /// Lets a part of something that is about to be destroyed stay behind, out of the pointer's reach, to disappear. It goes at once if
    /// the picture cuts away from the view that it lies over.
    /// </summary>
    public static void Outlive(this Animator part, SceneObject whole)
    {
        if (!part.IsRunning)
            return;

        var place = whole.SiblingIndex;
        part.Object.SetParent(whole.Parent, keepWorldPose: true);
        part.Object.SiblingIndex = place;
        part.Object.Require<AlphaGroup>().TakesPointer = false;
        part.SetTrigger(BaseScreen.TRIGGER_CLOSE_SCREEN);
        part.After(LongestFarewell, part.Object.Destroy);
        EventBus.AddListener<CutToIntroEvent>(_ => part.Object.Destroy(), part.Alive);
        EventBus.AddListener<KillCameraAnimationStarted>(_ => part.Object.Destroy(), part.Alive);
    }

    private static AnimatorController MakeButton()
    {
        const string Pump = "Pump";
        var (controller, still) = (new AnimatorController(nameof(Button)), new Pose());
        var entrance = new Clip(new Pose().Scale(0.5f).Alpha(0)).To(still, 0.25f, Ease.OutBack);
        controller.Base.Triggered(ButtonParameters.OnIn, entrance).Then(ButtonParameters.Normal);
        controller.Base.Triggered(ButtonParameters.Normal, still, 0.1f).To(Pump).If(ButtonParameters.IsPump);
        controller.Base.State(Pump, new Clip(still).To(new Pose().Scale(1.05f), 0.45f).To(still, 0.45f).Loop())
            .To(ButtonParameters.Normal, 0.15f).If(ButtonParameters.IsPump, false);
        controller.Base.Triggered(ButtonParameters.Disabled, new Pose().Scale(0.8f).Alpha(0), 0.12f);
        return controller;
    }

    private static AnimatorController Sliding(string name, float x, float y) =>
        ScreenParts.Appearing(name, new Pose().Offset(x, y).Alpha(0), seconds: 0.35f, Ease.OutBack);

    private static AnimatorController Swinging(string name, Pose from, Pose to, float seconds) =>
        Looping(name, new Clip(from).To(to, seconds).To(from, seconds));
}
