/*
 * Finds the camera once, at start, through the pattern controller among its parents; without one
 * the object is never turned.
 */
namespace Vantors.Game.Modes.Boss.Cameras;

/// <summary>Keeps its object turned to the level camera.</summary>
public sealed class PointOnCamera : Behaviour
{
    private SceneObject? _cameraTransform;

    protected override void OnStart() => _cameraTransform = Object.GetInParents<ModePatternController>()?.LevelCamera.Object;

    protected override void OnUpdate()
    {
        if (_cameraTransform is not null)
            Object.LookAt(_cameraTransform.Position);
    }
}
