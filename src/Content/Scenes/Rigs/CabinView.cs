using Vantors.Engine.Animation;
using Vantors.Engine.Cameras;
using Vantors.Engine.Cameras.Rails;
using Vantors.Game;
using Vantors.Game.Presentation.Cameras;

namespace Vantors.Content.Scenes.Rigs;

/// <summary>A level camera on a rail, with the points at which it carries the helicopter and the cabin camera.</summary>
internal static class CabinView
{
    public const string Mount = "Cabin";
    public const string HelicopterParent = "HelicopterParent";

    /// <summary>Across the window's shorter side.</summary>
    public const float FieldOfView = 40;

    private static readonly AnimatorController Fit = MakeFit();

    public static VirtualCamera AddLevelCamera(SceneObject camera, TrackedDolly dolly, Composer composer)
    {
        camera.AddChild(Mount);
        camera.AddChild(HelicopterParent);
        camera.AddFittedAnimator(Fit);
        return camera.Add(new VirtualCamera
        {
            Priority = CameraPriority.Rail,
            FieldOfView = FieldOfView,
            Dolly = dolly,
            Composer = composer,
        });
    }

    private static AnimatorController MakeFit()
    {
        var controller = new AnimatorController("Cabin view");
        controller.Base.State("Play", Views.Fitted(
            GameMode.Cover, views => views.HelicopterOnRail.AddTo(views.Cabin.ToPose(Mount), HelicopterParent)));
        return controller;
    }
}
