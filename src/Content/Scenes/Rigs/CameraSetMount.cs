using Vantors.Engine.Cameras;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.State;

namespace Vantors.Content.Scenes.Rigs;

/// <summary>Fits a camera set to its chunk: the cabin camera goes onto the level camera, and the menu's view to the rail's start.</summary>
internal sealed class CameraSetMount : Behaviour
{
    protected override void OnCreate() => EventBus.AddListener<CamerasReadyEvent>(Mount, Alive);

    private static void Mount(CamerasReadyEvent ready)
    {
        var (set, level) = (ready.Cameras, Data.SceneLinks.Rig!.LevelCamera!.Require<VirtualCamera>());
        level.Snap();
        set.CabinCamera.Object.SetParent(level.Object.Find(CabinView.Mount), keepWorldPose: false);
        set.CabinCamera.LookAt = level.LookAt;
        set.CabinCamera.WideFactor = level.WideFactor;
        set.MenuCamera.SetPose(level.Object.Position, Quaternion.Look(level.Object.Forward.Flat));
    }
}
