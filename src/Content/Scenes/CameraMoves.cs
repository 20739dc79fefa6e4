using Vantors.Engine.Animation;
using Vantors.Game;
using Vantors.Game.Presentation.Cameras;

namespace Vantors.Content.Scenes;

/// <summary>How the camera goes from view to view in a classic level.</summary>
internal static class CameraMoves
{
    /// <summary>The object below the animator that it poses.</summary>
    public const string Node = "CameraNode";

    /// <summary>The length of the intro.</summary>
    public const float SwoopSeconds = 2;

    /// <summary>The length of the way from one floor to the next.</summary>
    public const float TransitSeconds = 2.4f;

    /// <summary>The state of an upper layer that adds nothing.</summary>
    public const string Steady = "Steady";

    /// <summary>How far camera and helicopter fall back together on the way to the next chunk.</summary>
    public static readonly Vector3 FallBack = new(0.25f, 0.2f, -1.1f);

    private const string Menu = "Menu";
    private const float ShowcaseSeconds = 0.6f;
    private const float ShieldMoment = 1.2f;
    private const float HopHeight = 8;

    private static readonly (string[] Triggers, string Back, Func<Views, Showcase> View)[] Showcases =
    [
        ([RigParameters.ShopIn], RigParameters.ShopOut, views => views.Shop),
        ([RigParameters.CharacterIn, RigParameters.CharacterIn43], RigParameters.CharacterOut, views => views.Character),
        ([RigParameters.HelicopterIn, RigParameters.HelicopterIn43], RigParameters.HelicopterOut, views => views.Helicopter),
    ];

    public static AnimatorController Controller => field ??= Make();

    /// <summary>The menu's view and the wardrobes' alone, for a level whose camera rides a rail. It also places the helicopter.</summary>
    public static AnimatorController MenuOnly(string helicopter)
    {
        var controller = new AnimatorController("Menu camera").Parameter(RigParameters.Aspect43);
        AddMenuViews(controller.Base, spot => Views.Fitted(
            GameMode.Cover, views => views.HelicopterInMenu.AddTo(spot(views).ToPose(Node), helicopter)));
        return controller;
    }

    /// <summary>Adds an animator whose poses follow the window's shape.</summary>
    public static Animator AddFittedAnimator(this SceneObject part, AnimatorController controller)
    {
        part.Add<WindowShapeFeed>();
        return part.Add(new Animator { Controller = controller });
    }

    /// <summary>Adds a fitted animator that has the views of the menu and the wardrobes.</summary>
    public static Animator AddMenuAnimator(this SceneObject camera, AnimatorController controller) =>
        camera.Add(new LayoutFeed { Animator = camera.AddFittedAnimator(controller) }).Animator;

    private static AnimatorController Make()
    {
        var controller = new AnimatorController("Camera").Parameter(RigParameters.Aspect43);
        var views = controller.Base;
        AddMenuViews(views, View);
        var play = new Blend(RigParameters.Blend, View(view => view.Play), View(view => view.Zoomed));
        views.Triggered(RigParameters.Start, play, SwoopSeconds)
            .Event(ShieldMoment, nameof(CameraAnimationListener.OnAnimation), (int)CameraAnimationListener.EventType.ShowShield);

        // A cut, as the replay of the fatal shot ends on this side of the gunner.
        views.Triggered(RigParameters.Kill, View(view => view.Kill));
        AddTransit(controller.AddLayer(), Pose.Node(FallBack, new(1.5f, 0, -2), Node));
        AddHop(controller.AddLayer(), Node);
        return controller;
    }

    /// <summary>Leans into a pose and out of it again on the way to the next chunk.</summary>
    public static void AddTransit(AnimatorLayer layer, Pose lean)
    {
        layer.State(Steady);
        var dip = new Clip(new Pose()).To(lean, TransitSeconds * 0.45f).To(new Pose(), TransitSeconds * 0.55f);
        layer.Triggered(RigParameters.NextChunk, dip, 0.2f).Then(Steady);
    }

    /// <summary>Climbs above the roofs on the way to the next cottage, which can lead straight across the last.</summary>
    public static void AddHop(AnimatorLayer layer, string path = "")
    {
        layer.State(Steady);
        var hop = new Clip(new Pose()).To(new Pose().Offset(Vector3.Up * HopHeight, path), 1.7f).Hold(2.2f).To(new Pose(), 1.9f);
        layer.Triggered(RigParameters.NextChunk, new Blend(RigParameters.Cottages, new Pose(), hop)).Then(Steady);
    }

    private static void AddMenuViews(AnimatorLayer layer, Func<Func<Views, Spot>, Motion> motionOf)
    {
        layer.State(Menu, motionOf(views => views.Menu));
        foreach (var (triggers, back, view) in Showcases)
        {
            var (tall, wide) = (motionOf(views => view(views).Tall), motionOf(views => view(views).Wide));
            layer.State(triggers[0], new Blend(RigParameters.WideLayout, tall, wide));
            foreach (var trigger in triggers)
                layer.AnyTo(triggers[0], ShowcaseSeconds).On(trigger);
            layer.AnyTo(Menu, ShowcaseSeconds).On(back);
        }
    }

    private static Motion View(Func<Views, Spot> spot) => Views.Fitted(views => spot(views).ToPose(Node));
}
