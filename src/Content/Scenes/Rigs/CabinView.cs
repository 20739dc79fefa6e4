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

    /// <summary>A wide window needs more to show a giant from what lies at its feet to the health bar over its head.</summary>
    private const float GiantWideFactor = 1.28f;

    private static readonly Dictionary<GameMode, AnimatorController> Fits =
        ((GameMode[])[GameMode.Cover, GameMode.BossMode, GameMode.DestroyBossMode]).ToDictionary(mode => mode, MakeFit);

    public static VirtualCamera AddLevelCamera(SceneObject camera, TrackedDolly dolly, Composer composer, GameMode mode)
    {
        camera.AddChild(Mount);
        camera.AddChild(HelicopterParent);
        camera.AddFittedAnimator(Fits[mode]);
        return camera.Add(new VirtualCamera
        {
            Priority = CameraPriority.Rail,
            FieldOfView = FieldOfView,
            WideFactor = mode == GameMode.BossMode ? GiantWideFactor : 1,
            Dolly = dolly,
            Composer = composer,
        });
    }

    private static AnimatorController MakeFit(GameMode mode)
    {
        var controller = new AnimatorController("Cabin view");
        controller.Base.State("Play", Views.Fitted(
            mode, views => views.HelicopterOnRail.AddTo(views.Cabin.ToPose(Mount), HelicopterParent)));
        return controller;
    }
}
