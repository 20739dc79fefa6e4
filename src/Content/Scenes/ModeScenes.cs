/*
 * Gives the catalog a builder for each of three level scenes: cover, boss and destroy-boss. Each
 * builder puts its mode's controller and ending components on the root, then has AddStage make
 * what the three share: the camera chain, GameRoot, the canvas and the background. AddStage
 * returns the links, because the builder still has to put a time manager on GameRoot. Cover and
 * destroy-boss do that through AddChaseStage, with one slow-motion curve between them.
 */
using Vantors.Content.Scenes.Rigs.Boss;
using Vantors.Content.Screens.Hud;
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Cameras;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Boss.Endings;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Endings;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.Modes.DestroyBoss.Endings;
using Vantors.Game.Modes.SlowMotion;
using Vantors.Game.Presentation.Scenery;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui.Elements;

namespace Vantors.Content.Scenes;

/// <summary>The scenes of levels whose chunk brings the helicopter and the cameras with it.</summary>
public static class ModeScenes
{
    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate(LevelSceneLoader.CoverScene, BuildCover);
        catalog.AddTemplate(LevelSceneLoader.BossScene, BuildBoss);
        catalog.AddTemplate(LevelSceneLoader.DestroyBossScene, BuildDestroyBoss);
    }

    private static void BuildCover(SceneObject root)
    {
        root.Add<CoverModeLevelController>();
        root.Add<CoverModeWinAnimations>();
        root.Add<CoverModeLooseAnimations>();
        AddChaseStage(root, BannerPlace.Low);
    }

    private static void BuildBoss(SceneObject root)
    {
        root.Add<BossModeLevelController>();
        root.Add<BossModeFinalAnimations>();
        root.Add<BossModeTimeOutController>();
        // This curve is keyed in game seconds up to 3.5, not from 0 to 1 as in AddChaseStage, and
        // its later keys hang on GiantFall's landing time, so the slow motion moves with the
        // cut-scene.
        AddStage(root, BannerPlace.Usual).GameRoot.Add(new BossModeTimeManager { WinAnimationCurve = GiantFall.Timescale });
    }

    private static void BuildDestroyBoss(SceneObject root)
    {
        root.Add<DestroyBossLevelController>();
        root.Add<DestroyBossWinAnimations>();
        AddChaseStage(root, BannerPlace.Aside);
    }

    private static void AddChaseStage(SceneObject root, BannerPlace banner)
    {
        // The leap into the helicopter is seen in slow motion.
        AddStage(root, banner).GameRoot.Add(new CoverModeTimeManager
        {
            WinAnimationCurve = AnimationCurve.Smooth((0, 1), (0.15f, 0.55f), (0.6f, 0.55f), (1, 1)),
        });
    }

    /// <summary>One writer for each link: the director poses its object, the gun kicks the holder, blasts shake the camera.</summary>
    private static SceneLinksAdapter AddStage(SceneObject root, BannerPlace banner)
    {
        root.AddPropKillHints();
        // The holder stands between director and camera so that a shake, which Staging.Quake gives
        // to the holder, adds to the director's pose and is not overwritten by it.
        var director = root.AddChild("CameraDirector");
        var camera = director.AddChild("MainCameraHolder").AddChild("MainCamera").Add<Camera>();
        camera.Object.Add<CameraScaler>();
        camera.Object.Add<CoverModeCameraZoom>();
        var links = root.Add(new SceneLinksAdapter
        {
            MainCamera = camera,
            CameraDirector = director.Add(new CameraDirector { Camera = camera }),
            GameRoot = root.AddChild("GameRoot"),
            Canvas = root.AddScreenCanvas(),
        });
        root.AddChild("Background").Add<BackgroundSwitcher>();
        // Needs the canvas, which is made only in the initializer of the links above.
        links.Canvas.Object.AddHintCollector(banner);
        return links;
    }
}
