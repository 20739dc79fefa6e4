using Vantors.Engine.Cameras;
using Vantors.Engine.Timelines;
using Vantors.Game.Modes.Cover.Cameras;
using Vantors.Game.Presentation.Timelines;
using static Vantors.Game.Presentation.Timelines.SignalHandler.Type;

namespace Vantors.Content.Scenes.Rigs;

/// <summary>
/// A hostage runs at the camera. The helicopter comes up the street behind, overtakes it, and swings round to face the chasers as
/// the camera climbs to the gunner's shoulder.
/// </summary>
internal static class CoverIntro
{
    private const float Length = 3;
    private const float ClimbAt = 1.05f;
    private const float ClimbSeconds = 1.75f;

    /// <summary>Where the helicopter first shows, from the hostage: x to the route's right, z ahead.</summary>
    private static readonly Vector3 FarOff = new(1, 4.2f, -17);

    private static readonly AnimationCurve Turn = AnimationCurve.EaseInOut((0.3f, 0), (0.95f, 1));
    private static readonly AnimationCurve Pitch = AnimationCurve.Smooth((0, 16), (0.3f, 8), (0.55f, -14), (1, 0));
    private static readonly AnimationCurve Bank = AnimationCurve.Smooth((0, -6), (0.25f, 4), (0.55f, 26), (1, 0));

    public static void AddTo(SceneCameras set)
    {
        var scene = set.Object.AddChild("StartTimeline");
        var camera = scene.AddChild("Camera").AddCloseUp(
            CutScenes.Shot(50, Vector3.Up * 1.7f, CameraBlend.Cut, new CameraBlend(ClimbSeconds)),
            swing: AnimationCurve.Smooth((0, 12), (2, 18)),
            distance: AnimationCurve.Smooth((0, 3.9f), (2, 5.4f)),
            height: AnimationCurve.Smooth((0, 0.9f), (2, 1.5f)));

        set.StartTimeline = scene.AddCutScene(new Timeline(Length)
            .Show(camera.Object, 0, ClimbAt)
            .During(0, Length, progress => Arrive(set.Arrival, scene.Position, camera.LookAt, progress))
            .Signal(ClimbAt, CoverStartHelicopterArcStart)
            .Signal(ClimbAt + 0.6f, CoverStartHelicopterArcEnd)
            .Signal(2.2f, CoverStartGame)
            .Signal(2.6f, CoverShowAimMarker));
    }

    private static void Arrive(SceneObject body, Vector3 start, SceneObject? hostage, float progress)
    {
        var (place, heading) = (body.Parent!, Quaternion.Look(hostage?.Forward.Flat ?? Vector3.Forward));
        var yaw = heading.EulerAngles.Y;
        var rest = place.EulerAngles;
        var share = Turn.Evaluate(progress);
        var level = Quaternion.Yaw(yaw - Mathx.Repeat(yaw - rest.Y, 360) * share);
        var tilt = Quaternion.Slerp(Quaternion.Identity, Quaternion.Euler(rest with { Y = 0 }), share);
        body.SetPose(
            Vector3.Lerp(start + heading * FarOff, place.Position, Ease.OutQuad.At(progress)),
            level * tilt * Quaternion.Euler(Pitch.Evaluate(progress), 0, Bank.Evaluate(progress)));
    }
}
