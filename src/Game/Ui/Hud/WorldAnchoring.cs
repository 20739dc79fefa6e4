using Vantors.Engine.Cameras;
using Vantors.Engine.Screens;

namespace Vantors.Game.Ui.Hud;

/// <summary>Ties things on a canvas to the world.</summary>
public static class WorldAnchoring
{
    /// <summary>Moves an object of a canvas to where the camera shows a world point.</summary>
    public static void PlaceOver(this SceneObject target, Vector3 worldPoint)
    {
        if (Camera.Main is { } camera)
            target.Position = new Vector3(Canvas.FromScreen(camera.WorldToScreen(worldPoint).XY), 0);
    }
}
