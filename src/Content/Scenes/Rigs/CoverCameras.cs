using Vantors.Engine.Cameras;
using Vantors.Engine.Cameras.Rails;
using Vantors.Game;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.Modes.Cover.Cameras;
using Vantors.Game.Presentation.Cameras;

namespace Vantors.Content.Scenes.Rigs;

/// <summary>The cameras of the levels in which a hostage runs: the chunk's rail, the camera set, and the look at a lost hostage.</summary>
public static class CoverCameras
{
    public const string RailKey = "Cameras/CoverRail";
    public const string SetKey = "Cameras/CoverSet";
    public const string LossKey = "Cameras/HostageLose";

    /// <summary>From a hostage's feet to what cameras frame.</summary>
    internal static readonly Vector3 Chest = Vector3.Up * 1.05f;

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate(RailKey, root => AddRail(root, Chest, GameMode.Cover));
        catalog.AddTemplate(SetKey, BuildSet);
        catalog.AddTemplate(LossKey, BuildLoss);
    }

    internal static void AddRail(SceneObject root, Vector3 targetOffset, GameMode mode)
    {
        var camera = root.AddChild("LevelCamera");
        var path = root.AddChild("Path").Add<SmoothPath>();
        var composer = new Composer { TargetOffset = targetOffset, Damping = 0.18f };
        CabinView.AddLevelCamera(camera, new TrackedDolly { Path = path }, composer, mode);
        camera.Add<CameraLookAt>();
        path.Object.Add<CameraPathAnimator>();
    }

    private static void BuildSet(SceneObject root)
    {
        var set = CameraSet.Build<SceneCameras>(root);
        CoverIntro.BeforeCrowd.AddTo(set);
        Rescue.AddTo(set);
        CoverCrash.AddTo(set);
    }

    /// <summary>Drops from the helicopter's view to look into the ring of the crowd, and drifts round it.</summary>
    private static void BuildLoss(SceneObject root) => root.Hidden().AddCloseUp(
        new VirtualCamera
        {
            Priority = CameraPriority.Loss,
            FieldOfView = Display.IsTall ? 34 : 42,
            Composer = new Composer { TargetOffset = Vector3.Up * 0.6f, ScreenPoint = new(0.46f, 0.6f) },
            BlendIn = new CameraBlend(0.55f, Ease.OutSine),
        },
        swing: AnimationCurve.Smooth((0, 0), (2, 22), (12, 40)),
        distance: AnimationCurve.Smooth((0, 7.5f), (1.5f, 6.2f), (12, 7)),
        height: AnimationCurve.Smooth((0, 5.8f), (1.5f, 5.4f), (12, 6.5f)),
        dodges: true);
}
