using Vantors.Engine.Cameras;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.Modes.Cover;

namespace Vantors.Game.State;

public sealed partial class SceneLinks
{
    /// <summary>What a level that brings its own cameras adds to the links. It is empty until the level's chunk stands.</summary>
    public abstract class ModeSceneLinks(CameraDirector cameraDirector)
    {
        public CameraDirector CameraDirector => cameraDirector;

        public SceneCameras? SceneCameras { get; private set; }

        public SceneObject? HelicopterParent { get; private set; }

        /// <summary>The camera on the rail, which carries the helicopter.</summary>
        public SceneObject? LevelCamera => HelicopterParent?.Parent;

        public SceneObject? MainCameraParent { get; private set; }

        public HelicopterCameraSpring? CameraSpring { get; private set; }

        public void Init(SceneCameras cameras, SceneObject helicopterParent, SceneObject mainCameraParent, HelicopterCameraSpring spring)
        {
            SceneCameras = cameras;
            HelicopterParent = helicopterParent;
            MainCameraParent = mainCameraParent;
            CameraSpring = spring;
        }
    }

    /// <summary>The links of a cover or destroy-boss level.</summary>
    public sealed class CoverModeSceneLinks(CameraDirector cameraDirector) : ModeSceneLinks(cameraDirector)
    {
        public CoverPatternController? PatternController { get; set; }
    }

    /// <summary>The links of a boss level.</summary>
    public sealed class BossModeSceneLinks(CameraDirector cameraDirector) : ModeSceneLinks(cameraDirector)
    {
        public BossPatternController? PatternController { get; set; }
    }
}
