using Vantors.Engine.Cameras;

namespace Vantors.Game.Presentation.Scenery;

/// <summary>Keeps its object's forward axis pointing away from the camera.</summary>
public sealed class RotationToCamera : Behaviour
{
    /// <summary>Keeps the object upright.</summary>
    public bool RotateOnlyHorizontally { get; init; } = true;

    public void RotateToCamera()
    {
        if (Camera.Main is not { } camera)
            return;

        var away = Object.Position - camera.Object.Position;
        var forward = (RotateOnlyHorizontally ? away.Flat : away).Normalized;
        if (forward != Vector3.Zero)
            Object.Forward = forward;
    }

    protected override void OnCreate() => RotateToCamera();

    protected override void OnUpdate() => RotateToCamera();
}
