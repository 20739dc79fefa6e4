using Vantors.Engine.Animation;
using Vantors.Engine.Cameras;
using Vantors.Engine.Screens;
using Vantors.Game.LevelFlow;

namespace Vantors.Game.State;

/// <summary>Stands once in every scene that uses the data hub, and names that scene's main objects for <see cref="SceneLinks"/>.</summary>
public sealed class SceneLinksAdapter : Behaviour
{
    /// <summary>In the classic modes it hangs in a chain: pivot, holder with the camera animator, node, camera.</summary>
    public required Camera MainCamera { get; init; }

    /// <summary>Unset, it is the parent of the camera's holder.</summary>
    public SceneObject? CameraPivot { get; init; }

    /// <summary>The root of the level's content.</summary>
    public required SceneObject GameRoot { get; init; }

    public required Canvas Canvas { get; init; }

    /// <summary>Needed in the scenes of levels that bring their own cameras. There the chain is: director, holder, camera.</summary>
    public CameraDirector? CameraDirector { get; init; }

    public Animator? HelicopterAnimator { get; init; }

    /// <summary>False in a scene that is no level.</summary>
    public bool IsGameplayScene { get; init; } = true;

    public Player? Player { get; init; }
}
