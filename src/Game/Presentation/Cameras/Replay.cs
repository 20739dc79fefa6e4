using Vantors.Engine.Cameras;
using Vantors.Game.State;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>A kill camera: a virtual camera that takes the picture by a cut for as long as it exists.</summary>
public abstract class Replay : Behaviour
{
    protected VirtualCamera Lens { get; private set; } = null!;

    protected override int Order => CameraDirector.LateOrder - 1;

    protected override void OnCreate()
    {
        var view = Data.SceneLinks.MainCameraTransform;
        Object.SetPose(view.Position, view.Rotation);
        Lens = Object.Add(new VirtualCamera { Priority = CameraPriority.Replay, BlendIn = CameraBlend.Cut, BlendOut = CameraBlend.Cut });
    }
}
