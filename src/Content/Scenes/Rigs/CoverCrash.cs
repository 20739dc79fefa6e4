/*
 * Builds the cut-scene of a lost helicopter: two paths, a wreck, a camera on a dolly, and the
 * timeline that drives them. It needs a set that has been through CameraSet.Build, as it reads the
 * helicopter at once and the stand during the fall. Each step of the fall poses the stand, then
 * lays the crash on it, which the camera looks at.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Cameras.Rails;
using Vantors.Engine.Timelines;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Presentation.Timelines;

namespace Vantors.Content.Scenes.Rigs;

/// <summary>The helicopter spins down toward the hostage in a trail of smoke, and bursts on the street just short of it.</summary>
internal static class CoverCrash
{
    private const float FallSeconds = 1.7f;
    /// <summary>
    /// The dolly runs on for 1.3 seconds after the impact, and the signal comes at 3.
    /// </summary>
    private const float Length = FallSeconds + 1.3f;
    private const float SpinDegrees = 620;

    /// <summary>Its way over the ground ends at this share of the path, so that it does not bury the hostage.</summary>
    private const float Reach = 0.55f;

    private const float BellyHeight = 0.9f;

    /// <summary>
    /// It dips below 0 first, so the helicopter bobs up before it drops. The last key lies past 1,
    /// so it still gathers speed as it lands.
    /// </summary>
    private static readonly AnimationCurve Drop = AnimationCurve.Smooth((0, 0), (0.18f, -0.05f), (0.6f, 0.3f), (1.3f, 1.6f));

    public static void AddTo(SceneCameras set)
    {
        var scene = set.Object.AddChild("DestroyTimeline");
        set.HelicopterDestroyPath = scene.AddChild("HelicopterPath").Add<SmoothPath>();
        set.CameraDestroyPath = scene.AddChild("CameraPath").Add<SmoothPath>();

        var crash = scene.AddWreck(set, FallSeconds);

        var dolly = new TrackedDolly { Path = set.CameraDestroyPath };
        scene.AddChild("Camera").Add(new VirtualCamera
        {
            Priority = CameraPriority.Loss,
            FieldOfView = 58,
            Dolly = dolly,
            LookAt = crash,
            Composer = new Composer { TargetOffset = Vector3.Up * 0.6f, SoftZone = new(0.4f), Damping = 0.3f },
            BlendIn = CameraBlend.Cut,
        });

        var start = Quaternion.Identity;
        set.DestroyTimeline = scene.AddCutScene(new Timeline(Length)
            .During(0, Length, progress => dolly.PathPosition = progress)
            .During(0, FallSeconds, progress =>
            {
                // Taken only where progress is 0. Later the stand has already turned the
                // helicopter, and the spin would feed on itself.
                start = progress == 0 ? set.Helicopter.Rotation : start;
                Fall(set.Stand, set.HelicopterDestroyPath, start, progress);
                crash.SetPose(set.Stand.Position, set.Stand.Rotation);
            })
            .Signal(Length, SignalHandler.Type.BossEndGameHelicopterDestroy));
    }

    private static void Fall(SceneObject stand, CameraPath path, Quaternion start, float progress)
    {
        // Dividing by the curve's value at 1 makes the share end at exactly 1, so the fall stops
        // 0.9 above the path's end.
        var height = float.Lerp(path.PositionAt(0).Y, path.PositionAt(1).Y + BellyHeight, Drop.Evaluate(progress) / Drop.Evaluate(1));
        var lurch = Quaternion.Euler(10 * Mathx.Sin(progress * 500), 0, -24 * Ease.OutCubic.At(progress));
        // The starting rotation fades out, so it lands at the same angle from any start. Halfway
        // through, the ease gives 0.875, which is already 0.48 of the path.
        stand.SetPose(
            path.PositionAt(Reach * Ease.OutCubic.At(progress)) with { Y = height },
            Quaternion.Yaw(SpinDegrees * Ease.InSine.At(progress)) * Quaternion.Slerp(start, Quaternion.Identity, progress) * lurch);
    }
}
