using Vantors.Engine.Animation;
using Vantors.Engine.Cameras;
using Vantors.Engine.Cameras.Rails;
using Vantors.Engine.Timelines;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Presentation.Timelines;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.Cameras;

/// <summary>The cameras of a cover or boss level stand.</summary>
public sealed record CamerasReadyEvent(SceneCameras Cameras) : GameEvent;

/// <summary>Names one of a camera set's win cut-scenes.</summary>
public sealed record TimelineLink(TimelineType Type, TimelineLogicBase Logic);

/// <summary>The root of the camera set that comes with a chunk: the helicopter, the view behind the menu and the cut-scenes.</summary>
public class SceneCameras : Behaviour
{
    /// <summary>The level's own helicopter, with the player in it.</summary>
    public SceneObject Helicopter { get; set; } = null!;

    /// <summary>Marks the helicopter's place in the cut-scenes that end a level.</summary>
    public SceneObject FakeHelicopter { get; set; } = null!;

    /// <summary>The view over the gunner's shoulder.</summary>
    public VirtualCamera CabinCamera { get; set; } = null!;

    public SceneObject MenuCamera { get; set; } = null!;

    public Animator MenuCameraAnimator { get; set; } = null!;

    public SceneObject MenuCameraAnimatorContent { get; set; } = null!;

    public SceneObject MenuHelicopterRoot { get; set; } = null!;

    public TimelinePlayer StartTimeline { get; set; } = null!;

    public TimelinePlayer EndTimeline { get; set; } = null!;

    /// <summary>Flies the helicopter away after a win.</summary>
    public Animator EndTimelineHelicopterAnimator { get; set; } = null!;

    public VirtualCamera EndTimeleineHelicopterAnimatorCamera { get; set; } = null!;

    public TimelinePlayer DestroyTimeline { get; set; } = null!;

    public SmoothPath HelicopterDestroyPath { get; set; } = null!;

    public SmoothPath CameraDestroyPath { get; set; } = null!;

    public IReadOnlyList<TimelineLink> TimelineLogics { get; set; } = [];

    public void StartMenuCamera(SceneObject camera)
    {
        camera.SetParent(MenuCameraAnimatorContent, keepWorldPose: false);
        Helicopter.SetParent(MenuHelicopterRoot, keepWorldPose: false);
    }

    public void StopMenuCamera() => MenuCamera.SetActive(false);

    /// <summary>Takes the helicopter off the level camera and gives it to the cut-scenes that end the level.</summary>
    public void ReplaceFakeHelicopter()
    {
        FakeHelicopter.SetActive(false);
        Helicopter.SetParent(FakeHelicopter.Parent, keepWorldPose: false);
        Helicopter.SetLocalPose(Vector3.Zero, Quaternion.Identity);
    }

    /// <summary>Hands the picture from the win cut-scene to the camera that stays with the helicopter.</summary>
    public void LeaveEndTimeline()
    {
        EndTimeline.Enabled = false;
        EndTimeleineHelicopterAnimatorCamera.Priority = CameraPriority.Departure;
        EndTimeleineHelicopterAnimatorCamera.Object.SetActive(true);
    }

    public TimelineLogicBase? TryGetTimelineLogic(TimelineType type)
    {
        var logic = TimelineLogics.FirstOrDefault(link => link.Type == type)?.Logic;
        if (logic is null)
            Log.Error($"Not found logic {type} on Cameras: {Object.Name}");
        return logic;
    }
}
