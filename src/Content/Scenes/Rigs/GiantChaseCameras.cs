using Vantors.Engine.Cameras;
using Vantors.Game;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.Modes.DestroyBoss.Endings;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Presentation.Timelines;

namespace Vantors.Content.Scenes.Rigs;

/// <summary>The cameras of a destroy-boss level: those of any chase, with the giant kept in every picture.</summary>
public static class GiantChaseCameras
{
    /// <summary>From the street to the height that keeps both a hostage's feet and a giant's head in view.</summary>
    private static readonly Vector3 Middle = Vector3.Up * 4.1f;

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate("Cameras/GiantChaseRail", BuildRail);
        catalog.AddTemplate("Cameras/GiantChaseSet", BuildSet);
        catalog.AddTemplate("Cameras/GiantChaseLose", BuildLoss);
    }

    private static void BuildRail(SceneObject root)
    {
        CoverCameras.AddRail(root, Middle, GameMode.DestroyBossMode);
        root.AddChild("TargetGroup").Add<CameraTargetGroup>().Object.Add(new DestroyBossTargetGroup { HostageWeight = 1.3f });
    }

    private static void BuildSet(SceneObject root)
    {
        var set = CameraSet.Build<SceneCameras>(root);
        CoverIntro.BeforeGiant.AddTo(set);
        Rescue.AddTo(set);
        CoverCrash.AddTo(set);
        set.TimelineLogics =
        [
            new(TimelineType.JumpToHelicopter, root.Add<JumpToHelicopter>()),
            new(TimelineType.HostageDance, HostageDance.AddTo(root)),
        ];
    }

    /// <summary>Looks up at the giant's dance from the street beyond the hostage. A flight there would cross the rotor.</summary>
    private static void BuildLoss(SceneObject root)
    {
        // A tall window would else fill its lower half with empty street. It has room for both only if they stand more in line.
        var (swing, fieldOfView) = Display.IsTall ? (18, 52) : (0, 67);
        root.Hidden().Add(new CloseUp
        {
            CirclesParent = true,
            Swing = AnimationCurve.Smooth((0, swing), (2, swing + 6), (12, swing + 14)),
            Distance = AnimationCurve.Smooth((0, 8.5f), (2, 9.2f), (12, 10.5f)),
            Height = AnimationCurve.Smooth((0, 3.2f), (12, 3.4f)),
        });
        root.Add(new VirtualCamera
        {
            Priority = CameraPriority.Loss,
            FieldOfView = fieldOfView,
            Composer = new Composer { TargetOffset = Vector3.Down },
            BlendIn = CameraBlend.Cut,
        });
    }
}
