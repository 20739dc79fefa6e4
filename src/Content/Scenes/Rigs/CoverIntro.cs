using Vantors.Engine.Cameras;
using Vantors.Engine.Timelines;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.Presentation.Timelines;
using static Vantors.Game.Presentation.Timelines.SignalHandler.Type;

namespace Vantors.Content.Scenes.Rigs;

/// <summary>
/// A hostage runs at the camera. The helicopter comes up the street behind, overtakes it, and swings round to face the chasers as
/// the camera climbs to the gunner's shoulder.
/// </summary>
/// <param name="ClimbAt">The seconds for which the camera stays in the street.</param>
/// <param name="FarOff">Where the helicopter first shows, from the hostage: x to the route's right, z ahead.</param>
/// <param name="Focus">The height above the hostage's feet at which the camera looks.</param>
/// <param name="Distance">Of the camera from the hostage, at first.</param>
internal sealed record CoverIntro(float ClimbAt, Vector3 FarOff, float Focus, float Swing, float Distance, float FieldOfView)
{
    private const float ClimbSeconds = 2.2f;

    public static readonly CoverIntro BeforeCrowd = new(1.1f, new(2.8f, 3.8f, -19), Focus: 1.6f, Swing: 20, Distance: 4.4f, 50);

    /// <summary>The camera looks up at the giant's roar, and the helicopter comes by its shoulder.</summary>
    public static readonly CoverIntro BeforeGiant = new(2.2f, new(7, 7, -26), Focus: 2.5f, Swing: 10, Distance: 6.8f, 48);

    private static readonly AnimationCurve Advance = AnimationCurve.Smooth((-0.2f, -0.2f), (0.35f, 0.42f), (0.72f, 0.86f), (1, 1));
    private static readonly AnimationCurve Sidestep = AnimationCurve.EaseInOut((0.35f, 0), (0.95f, 1));
    private static readonly AnimationCurve Turn = AnimationCurve.EaseInOut((0.42f, 0), (1, 1));
    private static readonly AnimationCurve Pitch = AnimationCurve.Smooth((0, 16), (0.35f, 10), (0.65f, -14), (1, 0));
    private static readonly AnimationCurve Bank = AnimationCurve.Smooth((0, -6), (0.3f, 3), (0.65f, 24), (1, 0));

    public void AddTo(SceneCameras set)
    {
        var scene = set.Object.AddChild("StartTimeline");
        var camera = scene.AddChild("Camera").AddCloseUp(
            CutScenes.Shot(FieldOfView, Vector3.Up * Focus, CameraBlend.Cut, new CameraBlend(ClimbSeconds)),
            swing: AnimationCurve.Smooth((0, Swing), (ClimbAt + 0.9f, Swing + 8)),
            distance: AnimationCurve.Smooth((0, Distance), (ClimbAt + 0.9f, Distance + 1.2f)),
            height: AnimationCurve.Smooth((0, 0.9f), (ClimbAt + 0.9f, 2)));

        var length = ClimbAt + 2.2f;
        set.StartTimeline = scene.AddCutScene(new Timeline(length)
            .Show(camera.Object, 0, ClimbAt)
            .During(0, length, progress => Arrive(set.Arrival, camera.LookAt ?? scene, scene.Forward, progress))
            .Signal(ClimbAt, CoverStartHelicopterArcStart)
            .Signal(ClimbAt + 0.6f, CoverStartHelicopterArcEnd)
            .Signal(ClimbAt + 1.3f, CoverStartGame)
            .Signal(ClimbAt + 1.7f, CoverShowAimMarker));
    }

    private void Arrive(SceneObject body, SceneObject hostage, Vector3 street, float progress)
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
