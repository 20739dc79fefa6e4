using Vantors.Engine.Animation;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.Cover;

/// <summary>The root of the camera set that comes with the chunk of a cover or boss level.</summary>
public sealed class SceneCameras : Behaviour
{
    /// <summary>The level's own helicopter, with the player in it.</summary>
    public required SceneObject Helicopter { get; init; }

    public required Animator MenuCameraAnimator { get; init; }
}

/// <summary>The cameras of a cover or boss level stand.</summary>
public sealed record CamerasReadyEvent(SceneCameras Cameras) : GameEvent;
