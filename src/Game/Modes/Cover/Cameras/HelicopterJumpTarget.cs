using Vantors.Engine.Animation;

namespace Vantors.Game.Modes.Cover.Cameras;

/// <summary>Where rescued hostages land: the first on the helicopter itself, each further one on a bone of its net.</summary>
public sealed class HelicopterJumpTarget : Behaviour
{
    /// <summary>In the helicopter's space.</summary>
    public required Vector3 FirstHostagePos { get; init; }

    /// <summary>In a bone's space.</summary>
    public Vector3 HostageBoneOffset { get; init; }

    public required IReadOnlyList<SceneObject> Bones { get; init; }

    public required Animator NetAnimator { get; init; }
}
