using Vantors.Engine.Animation;
using Vantors.Engine.Cameras;
using Vantors.Engine.Collision;
using Vantors.Game;
using Vantors.Game.Modes.Boss.Cameras;
using Vantors.Game.Modes.Boss.Helicopter;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Presentation.Cameras;

namespace Vantors.Content.Scenes.Rigs;

/// <summary>What every mode's camera set has: the helicopter, the cabin camera and the menu's view. A mode adds its cut-scenes.</summary>
internal static class CameraSet
{
    private const string MenuHelicopter = "MenuHelicopter";
    private const string Airframe = "Airframe";
    private const float HullRadius = 3.5f;
    private const float AirframeRadius = 1.3f;

    private static readonly Vector3 HullCenter = new(-0.8f, -0.5f, 1);
    private static readonly AnimatorController MenuViews = CameraMoves.MenuOnly(MenuHelicopter);
    private static readonly AnimatorController ChaseAirframe = FitAirframe(GameMode.Cover);
    private static readonly AnimatorController GiantAirframe = FitAirframe(GameMode.BossMode);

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
        AddHull(set.CabinCamera.Object, set is BossSceneCameras ? GiantAirframe : ChaseAirframe);
        AddMenu(set);
        AddHelicopter(set);
        Departure.AddTo(set);
        root.Add(new CameraSetMount());
        return set;
    }

    /// <summary>Debris is thrown at the camera, so what it can hit hangs there, and is the same in every shape of window.</summary>
    private static void AddHull(SceneObject cabin, AnimatorController airframeFit)
    {
        var hull = cabin.AddChild("Hull").OnLayer(Layers.IgnoreRaycast);
        var zone = hull.Add(new SphereCollider { Center = HullCenter, Radius = HullRadius, IsTrigger = true });
        zone.TriggerMask = LayerMaskCustom.Debris;

        // Frogs and a chase's drones go for the helicopter itself, whose place in the picture depends on the window.
        hull.AddChild(Airframe).Add(new SphereCollider { Radius = AirframeRadius, IsTrigger = true, TriggerMask = LayerMaskCustom.Debris });
        hull.AddFittedAnimator(airframeFit);
        hull.Add(new RigidBody { IsKinematic = true });
        hull.Add(new BossHelicopter { ExplosionSound = Sounds.ExplosionMedium });
        hull.Add(new BossModeHeliShieldActivator { Collider = zone });
    }

    private static AnimatorController FitAirframe(GameMode mode)
    {
        var controller = new AnimatorController(Airframe);
        controller.Base.State("Play", Views.Fitted(mode, views => views.HelicopterOnRail.ToPose(Airframe)));
        return controller;
    }

    private static void AddMenu(SceneCameras set)
    {
        set.MenuCamera = set.Object.AddChild("Menu");
        set.MenuCameraAnimatorContent = set.MenuCamera.AddChild(CameraMoves.Node);
        set.MenuHelicopterRoot = set.MenuCamera.AddChild(MenuHelicopter);
        set.MenuCameraAnimator = set.MenuCamera.AddMenuAnimator(MenuViews);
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
