/*
 * Puts together a small scene for cover levels: a root with a camera rig, a canvas and a time
 * manager. The mode is set first, then the scene is built, then the links and services are
 * initialised. From then on the pump calls LevelServices from the root's own update, so stepping
 * time in a derived test moves the services too.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Screens;
using Vantors.Game.Modes.SlowMotion;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Tests.Characters;

namespace Vantors.Game.Tests.Modes.Cover;

/// <summary>A test with the links and services of a cover level, and no chunk yet.</summary>
public abstract class CoverSceneTest : CharacterTest
{
    protected CoverSceneTest()
    {
        Data.LevelState.Mode = GameMode.Cover;
        SceneObject.Build("Level", parent: null, BuildLevel);
        Data.SceneLinks.Init(GameMode.Cover);
        LevelServices.Init(isGameplay: true);
    }

    private static void BuildLevel(SceneObject root)
    {
        var camera = root.AddChild("Pivot").AddChild("Holder", new(0, 9, -12)).AddChild("Camera").Add<Camera>();
        root.Add<Pump>();
        root.Add<CoverModeTimeManager>();
        // The camera's parent is Holder, so the director sits there and not on the camera itself.
        root.Add(new SceneLinksAdapter
        {
            MainCamera = camera,
            GameRoot = root,
            CameraDirector = camera.Object.Parent!.Add(new CameraDirector { Camera = camera }),
            Canvas = root.AddChild("Canvas").Add<Canvas>(),
        });
    }

    private sealed class Pump : Behaviour
    {
        protected override void OnUpdate() => LevelServices.Update();
    }
}
