/*
 * Builds the flight as nested objects: Stand, which the cut-scenes pose, then Flight, which the
 * animator moves, then Tilt, which only leans. The controller plays one climb and then laps
 * without end, both from poses that Circling computes. The set's helicopter must exist first, as
 * the camera looks at it.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Cameras;
using Vantors.Game.Modes.Cameras;

namespace Vantors.Content.Scenes.Rigs;

/// <summary>The flight behind the win screen: the helicopter climbs and circles over the town, with a camera at its door.</summary>
internal static class Departure
{
    private const string Tilt = "Tilt";
    private const float Radius = 9;
    private const float Height = 8;
    private const float ClimbSeconds = 6;
    private const float LapSeconds = 24;

    /// <summary>Gathering speed evenly, it covers half the arc that it would at full speed.</summary>
    private const float ClimbDegrees = 180 * ClimbSeconds / LapSeconds;

    private static readonly AnimatorController Flight = MakeFlight();

    public static void AddTo(SceneCameras set)
    {
        var flight = set.Object.AddChild("Stand").AddChild("Flight");
        set.FakeHelicopter = flight.AddChild(Tilt).AddChild("FakeHelicopter");
        // CameraSet finds the stand as the parent of this animator's object, so Flight must stay
        // directly below it.
        set.EndTimelineHelicopterAnimator = flight.Add(new Animator { Controller = Flight, Enabled = false });
        // It hangs on Flight and not on Tilt, so it circles along without leaning.
        var place = flight.AddChild("DepartureCamera", new(8.4f, 1.4f, 5)).Hidden();
        set.EndTimeleineHelicopterAnimatorCamera = place.Add(new VirtualCamera
        {
            FieldOfView = 52,
            LookAt = set.Helicopter,
            Composer = new Composer { TargetOffset = Vector3.Down * 0.3f },
        });
    }

    private static AnimatorController MakeFlight()
    {
        var controller = new AnimatorController("Departure");
        // The square of t gives 45 degrees in 6 seconds and ends at 15 degrees a second, the speed
        // of a lap, so the change of state does not jerk.
        controller.Base.State("Climb", Clip.Sampled(ClimbSeconds, t => Circling(ClimbDegrees * t * t, Mathx.SmoothStep(t), t)))
            .Then("Circle");
        controller.Base.State("Circle", Clip.Sampled(LapSeconds, t => Circling(ClimbDegrees + 360 * t, 1, 1), posesPerSecond: 8).Loop());
        return controller;
    }

    /// <summary>
    /// Taking 1 from the cosine puts 0 degrees at the stand's own place, so the flight starts
    /// without a jump. The yaw keeps the nose along the circle.
    /// </summary>
    private static Pose Circling(float degrees, float climb, float speed) => Pose
        .Node(new(Radius * (Mathx.Cos(degrees) - 1), Height * climb, Radius * Mathx.Sin(degrees)), new(0, -degrees, 0))
        .Rotation(Quaternion.Euler(new Vector3(9, 0, 7) * Mathx.SmoothStep(speed * 2)), Tilt);
}
