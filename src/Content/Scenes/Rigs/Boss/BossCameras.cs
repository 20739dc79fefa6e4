using Vantors.Engine.Cameras;
using Vantors.Engine.Cameras.Rails;
using Vantors.Game;
using Vantors.Game.Modes.Boss.Cameras;
using Vantors.Game.Modes.Boss.Tracks;

namespace Vantors.Content.Scenes.Rigs.Boss;

/// <summary>The cameras of boss levels: two kinds of rail, and camera sets without and with a roof of hostages.</summary>
public static class BossCameras
{
    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate("Cameras/BossRail", root => BuildRail(root, new CameraPathTrack(), isLooped: true));
        catalog.AddTemplate("Cameras/BossTimedRail", root => BuildRail(root, new CameraPathCurveTrack(), isLooped: false));
        catalog.AddTemplate("Cameras/BossSet", root => BuildSet(root, hasRoof: false));
        catalog.AddTemplate("Cameras/BossRoofSet", root => BuildSet(root, hasRoof: true));
    }

    private static void BuildRail(SceneObject root, CameraPathTrack track, bool isLooped)
    {
        var camera = root.AddChild("LevelCamera");
        var path = root.AddChild("Path").Add(new SmoothPath { Looped = isLooped });

        // The giant stands in the middle, or what it throws would miss a tall window.
        var composer = new Composer { ScreenPoint = new(0.5f, 0.51f), Damping = 0.5f };
        CabinView.AddLevelCamera(camera, new TrackedDolly { Path = path, Units = PathUnits.Distance }, composer, GameMode.BossMode);
        path.Object.Add(track);
    }

    private static void BuildSet(SceneObject root, bool hasRoof)
    {
        var set = CameraSet.Build<BossSceneCameras>(root);
        GiantIntro.AddTo(set, hasRoof);
        GiantFall.AddTo(set, hasRoof);
        TowerCrash.AddTo(set);
        Retreat.AddTo(set);
        RoofSmash.AddTo(set);
    }
}
