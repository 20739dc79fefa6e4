using Vantors.Game.Modes.Cover;

namespace Vantors.Game.State;

public sealed partial class SceneLinks
{
    /// <summary>What a level that brings its own cameras adds to the links. It is empty until the level's chunk stands.</summary>
    public abstract class ModeSceneLinks
    {
        public SceneCameras? SceneCameras { get; private set; }

        public SceneObject? HelicopterParent { get; private set; }

        public SceneObject? MainCameraParent { get; private set; }

        public void Init(SceneCameras sceneCameras, SceneObject helicopterParent, SceneObject mainCameraParent) =>
            (SceneCameras, HelicopterParent, MainCameraParent) = (sceneCameras, helicopterParent, mainCameraParent);
    }

    /// <summary>The links of a cover or destroy-boss level.</summary>
    public sealed class CoverModeSceneLinks : ModeSceneLinks
    {
        public CoverPatternController? PatternController { get; set; }
    }

    /// <summary>The links of a boss level.</summary>
    public sealed class BossModeSceneLinks : ModeSceneLinks;
}
