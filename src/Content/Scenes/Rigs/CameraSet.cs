using Vantors.Engine.Animation;
using Vantors.Engine.Cameras;
using Vantors.Game.Modes.Cover.Cameras;
using Vantors.Game.Presentation.Cameras;

namespace Vantors.Content.Scenes.Rigs;

/// <summary>What every mode's camera set has: the helicopter, the cabin camera and the menu's view. A mode adds its cut-scenes.</summary>
internal static class CameraSet
{
    private const string MenuHelicopter = "MenuHelicopter";

    private static readonly AnimatorController MenuViews = CameraMoves.MenuOnly(MenuHelicopter);

    extension(SceneCameras set)
    {
        /// <summary>What the intro moves: the helicopter's whole body, which rests at its root for the rest of the level.</summary>
        public SceneObject Arrival => set.Helicopter.Children[0];

        /// <summary>What the cut-scenes at a level's end move. The helicopter hangs below it from then on.</summary>
        public SceneObject Stand => set.EndTimelineHelicopterAnimator.Object.Parent!;
    }

    public static T Build<T>(SceneObject root) where T : SceneCameras, new()
    {
        var set = root.Add<T>();
        set.CabinCamera = root.AddChild("CabinCamera")
            .Add(new VirtualCamera { Priority = CameraPriority.Cabin, FieldOfView = CabinView.FieldOfView });
        AddMenu(set);
        AddHelicopter(set);
        Departure.AddTo(set);
        root.Add(new CameraSetMount());
        return set;
    }

    private static void AddMenu(SceneCameras set)
    {
        set.MenuCamera = set.Object.AddChild("Menu");
        set.MenuCameraAnimatorContent = set.MenuCamera.AddChild(CameraMoves.Node);
        set.MenuHelicopterRoot = set.MenuCamera.AddChild(MenuHelicopter);
        set.MenuCameraAnimator = set.MenuCamera.AddFittedAnimator(MenuViews);
    }

    private static void AddHelicopter(SceneCameras set)
    {
        set.Helicopter = set.Object.AddChild(HelicopterMoves.Name);
        set.Helicopter.Add<HelicopterCameraSpring>();
        var arrival = set.Helicopter.AddChild("Arrival");
        arrival.Add(new Animator { Controller = HelicopterMoves.HoverOnly });
        Gunship.Fill(arrival.AddChild(HelicopterMoves.Body));
    }
}
