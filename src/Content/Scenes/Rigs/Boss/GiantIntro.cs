using Vantors.Content.Arenas;
using Vantors.Engine.Cameras;
using Vantors.Engine.Timelines;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Presentation.Timelines;
using static Vantors.Game.Modes.Boss.Cameras.BossCameraLookAt;
using static Vantors.Game.Presentation.Timelines.SignalHandler.Type;

namespace Vantors.Content.Scenes.Rigs.Boss;

/// <summary>
/// The camera looks up from the giant's feet, climbs to its face for the roar, and is blown back to the gunner's shoulder. Where there
/// is a roof, those on it get a look before the fight.
/// </summary>
internal static class GiantIntro
{
    /// <summary>When a giant that makes for a roof takes its first step.</summary>
    public const float SetOutAt = 2.8f;

    public const float Length = 4.2f;

    private const float RoarAt = 1.3f;
    private const float RoofSeconds = 2;

    public static void AddTo(SceneCameras set, bool hasRoof)
    {
        var scene = set.Object.AddChild("StartTimeline");
        var back = hasRoof ? CameraBlend.Cut : new CameraBlend(Length - SetOutAt);
        var giant = scene.AddChild("Camera").Add(CutScenes.Shot(58, Vector3.Up * 2.1f, CameraBlend.Cut, back));
        var length = hasRoof ? SetOutAt + RoofSeconds : Length;
        var timeline = new Timeline(length)
            .Show(giant.Object, 0, SetOutAt)
            .Crane(giant, (0, new(-6, 1.2f, 15)), (0.8f, new(-4, 3, 14.5f)), (1.6f, new(-2.4f, 7.8f, 12.6f)), (Length, new(-8, 10, 16)))
            .Quake(RoarAt, seconds: 1.3f, strength: 0.16f)
            .Signal(SetOutAt, BossStartMove)
            .At(length - 0.3f, () => CameraAnimationListener.OnAnimation((int)CameraAnimationListener.EventType.ShowShield))
            .Signal(hasRoof ? length : length - 0.3f, BossStartGame);
        if (hasRoof)
            AddRoof(scene, timeline);
        set.StartTimeline = scene.AddCutScene(timeline);
    }

    /// <summary>From behind the roof, with the giant in the back, across the bend of its way.</summary>
    private static void AddRoof(SceneObject scene, Timeline timeline)
    {
        var focus = Vector3.Up * (HostageRoof.Height + 1.9f);
        var camera = scene.AddStage(ELookAtTargetType.Hostage)
            .AddShot(ELookAtTargetType.Hostage, CutScenes.Shot(52, focus, CameraBlend.Cut, CameraBlend.Cut));
        timeline.Show(camera.Object, SetOutAt)
            .Crane(camera, (SetOutAt, focus + new Vector3(6.2f, 2.6f, -6.4f)), (timeline.Length, focus + new Vector3(5, 2.3f, -5.6f)))
            .Signal(SetOutAt + 0.1f, BossActivateRoofHostage);
    }
}
