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

    /// <summary>Drops to the street beyond the hostage, and looks up at the giant's dance. Farther back it would meet the rotor.</summary>
    private static void BuildLoss(SceneObject root)
    {
        root.Hidden().Add(new CloseUp
        {
            CirclesParent = true,
            Swing = AnimationCurve.Smooth((0, 0), (2, 6), (12, 14)),
            Distance = AnimationCurve.Smooth((0, 10), (2, 9.5f), (12, 10)),
            Height = AnimationCurve.Smooth((0, 2.8f), (2, 2), (12, 2.4f)),
        });
        root.Add(new VirtualCamera
        {
            Priority = CameraPriority.Loss,
            FieldOfView = 60,
            Composer = new Composer(),
            BlendIn = new CameraBlend(0.55f, Ease.OutSine),
        });
    }
}
