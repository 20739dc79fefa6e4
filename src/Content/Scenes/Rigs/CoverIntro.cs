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
    private const float Length = 3.3f;
    private const float ClimbAt = 1.1f;
    private const float ClimbSeconds = 1.75f;

    /// <summary>Where the helicopter first shows, from the hostage: x to the route's right, z ahead.</summary>
    private static readonly Vector3 FarOff = new(2.8f, 3.8f, -19);

    private static readonly AnimationCurve Advance = AnimationCurve.Smooth((-0.2f, -0.2f), (0.35f, 0.42f), (0.72f, 0.86f), (1, 1));
    private static readonly AnimationCurve Sidestep = AnimationCurve.EaseInOut((0.35f, 0), (0.95f, 1));
    private static readonly AnimationCurve Turn = AnimationCurve.EaseInOut((0.42f, 0), (1, 1));
    private static readonly AnimationCurve Pitch = AnimationCurve.Smooth((0, 16), (0.35f, 10), (0.65f, -14), (1, 0));
    private static readonly AnimationCurve Bank = AnimationCurve.Smooth((0, -6), (0.3f, 3), (0.65f, 24), (1, 0));

    public static void AddTo(SceneCameras set)
    {
        var scene = set.Object.AddChild("StartTimeline");
        var camera = scene.AddChild("Camera").AddCloseUp(
            CutScenes.Shot(50, Vector3.Up * 1.6f, CameraBlend.Cut, new CameraBlend(ClimbSeconds)),
            swing: AnimationCurve.Smooth((0, 20), (2, 24)),
            distance: AnimationCurve.Smooth((0, 4.4f), (2, 5.6f)),
            height: AnimationCurve.Smooth((0, 0.9f), (2, 1.5f)));

        set.StartTimeline = scene.AddCutScene(new Timeline(Length)
            .Show(camera.Object, 0, ClimbAt)
            .During(0, Length, progress => Arrive(set.Arrival, camera.LookAt ?? scene, scene.Forward, progress))
            .Signal(ClimbAt, CoverStartHelicopterArcStart)
            .Signal(ClimbAt + 0.6f, CoverStartHelicopterArcEnd)
            .Signal(2.4f, CoverStartGame)
            .Signal(2.8f, CoverShowAimMarker));
    }

    private static void Arrive(SceneObject body, SceneObject hostage, Vector3 street, float progress)
    {
        var (place, heading) = (body.Parent!, Quaternion.Look(street.Flat));
        var yaw = heading.EulerAngles.Y;
        var rest = place.EulerAngles;
        var share = Turn.Evaluate(progress);
        var level = Quaternion.Yaw(yaw - Mathx.Repeat(yaw - rest.Y, 360) * share);
        var tilt = Quaternion.Slerp(Quaternion.Identity, Quaternion.Euler(rest with { Y = 0 }), share);
        var goal = heading.Inverted * (place.Position - hostage.Position);
        var way = new Vector3(Sidestep.Evaluate(progress), Sidestep.Evaluate(progress), Advance.Evaluate(progress));
        body.SetPose(
            hostage.Position + heading * Vector3.Lerp(FarOff, goal, way),
            level * tilt * Quaternion.Euler(Pitch.Evaluate(progress), 0, Bank.Evaluate(progress)));
    }
}
