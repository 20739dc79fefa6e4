using Vantors.Content.Screens.Hud;
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Cameras;
using Vantors.Game.Modes.Classic;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Presentation.Scenery;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui.Elements;

namespace Vantors.Content.Scenes;

/// <summary>The scene of the classic levels: camera and helicopter on their pivot, and roots for the level and the screens.</summary>
public static class GameplayScene
{
    public static void Register(AssetCatalog catalog) => catalog.AddTemplate(LevelSceneLoader.GameplayScene, Build);

    private static void Build(SceneObject root)
    {
        root.Add<LevelController>();
        var pivot = root.AddChild("CameraPivot");
        var flight = pivot.AddChild("Flight").Add<FlightMomentum>().Object;
        var helicopter = flight.AddChild(HelicopterMoves.Name);
        var links = root.Add(new SceneLinksAdapter
        {
            MainCamera = AddCamera(flight),
            CameraPivot = pivot,
            HelicopterAnimator = helicopter.AddFittedAnimator(HelicopterMoves.Controller),
            Player = Gunship.Fill(helicopter.AddChild(HelicopterMoves.Body)),
            GameRoot = root.AddChild("GameRoot"),
            Canvas = root.AddScreenCanvas(),
        });
        root.AddChild("Background").Add<BackgroundSwitcher>();
        links.Canvas.Object.AddHintCollector(BannerPlace.High);
    }

    /// <summary>One writer for each link: the gun kicks the holder, the animator poses the node, the director the camera.</summary>
    private static Camera AddCamera(SceneObject flight)
    {
        var holder = flight.AddChild("MainCameraHolder");
        holder.AddMenuAnimator(CameraMoves.Controller);
        holder.Add<CameraAnimationListener>();
        var camera = holder.AddChild(CameraMoves.Node).AddChild("MainCamera").Add<Camera>();
        camera.Object.Add<CameraScaler>();
        camera.Object.Add(new CameraDirector { Camera = camera });
        return camera;
    }
}
