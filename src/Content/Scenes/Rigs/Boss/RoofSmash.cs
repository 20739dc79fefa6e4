/*
 * Builds the cut-scene of a giant that has reached the hostages' roof, and stores it in the camera
 * set. Both cameras stand on one stage that takes the hostages' pose, so their places are relative
 * to the roof. A single timeline moves the cameras, the giant and the helicopter, and its last
 * signal reports the lost level.
 */
using Vantors.Content.Arenas;
using Vantors.Engine.Cameras;
using Vantors.Engine.Timelines;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Boss.Cameras;
using Vantors.Game.Presentation.Timelines;
using static Vantors.Game.Modes.Boss.Cameras.BossCameraLookAt;
using static Vantors.Game.Presentation.Timelines.SignalHandler.Type;

namespace Vantors.Content.Scenes.Rigs.Boss;

/// <summary>The giant is seen over the hostages' heads as it lifts its fists, and from afar as they land on the roof.</summary>
internal static class RoofSmash
{
    private const float WindUpAt = 0.2f;
    private const float WideAt = 1.15f;
    /// <summary>
    /// Counted from the wind-up, so 1.5: the wide shot has then been on for 0.35 seconds, and 2.3
    /// more follow the blow.
    /// </summary>
    private const float BlowAt = WindUpAt + 1.3f;
    private const float Length = BlowAt + 2.3f;

    public static void AddTo(BossSceneCameras set)
    {
        var scene = set.Object.AddChild("BossFinishedPathTimeline");
        var stage = scene.AddStage(ELookAtTargetType.Hostage);
        var close = stage.AddShot(ELookAtTargetType.BossCameraTarget, CutScenes.Shot(62, Vector3.Up * 2, CameraBlend.Cut));
        var wide = stage.AddShot(ELookAtTargetType.Hostage, CutScenes.Shot(58, new(0, 6, 5), CameraBlend.Cut));
        // The giant is looked up while the scene plays, not while it is built. Its turn starts
        // each step from the rotation it has by then, and ends exactly at identity after 0.575
        // seconds, when the progress is 1.
        set.BossFinishedPathTimeline = scene.AddCutScene(new Timeline(Length)
            .Crane(close, (0, new(-2, HostageRoof.Height + 2.2f, -7)), (WideAt, new(-1.5f, HostageRoof.Height + 1.8f, -6)))
            .CutTo(wide, WideAt)
            .Crane(wide, (WideAt, new(-15, 10, -11)), (Length, new(-17, 12, -11)))
            .During(0, WideAt / 2, progress => FaceTheRoof(BossPatternController.Current.Boss.Object, progress))
            .Fly(set, (start, seconds) => start.BlendTo(start.Levelled().Carry(new(0, 6, -6)), Mathx.SmoothStep(seconds)))
            .Signal(WindUpAt, BossStartCrashBuilding)
            .Signal(BlowAt - 0.05f, EnableBuildingPlowCollider)
            .Quake(BlowAt, seconds: 1.3f, strength: 0.45f)
            .Signal(Length, BossEndGameHostagesReached));
    }

    /// <summary>It may have been turned to the helicopter; its cart faces the roof.</summary>
    private static void FaceTheRoof(SceneObject giant, float progress) =>
        giant.LocalRotation = Quaternion.Slerp(giant.LocalRotation, Quaternion.Identity, progress * progress);
}
