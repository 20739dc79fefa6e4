using Vantors.Game.Config;
using Vantors.Game.Shooting.Aiming;
using Vantors.Game.State;

namespace Vantors.Game.Presentation.Tutorials;

/// <summary>A lesson that lets only one shot through would freeze the game for good if that shot could not be made.</summary>
internal static class LineOfFire
{
    /// <summary>Whether the player can aim at a point, and a shot there would count as one at the target.</summary>
    /// <param name="share">Counts only this share of the screen's reach, around its middle.</param>
    public static bool IsOpen(SceneObject target, Vector3 point, float share = 1)
    {
        var camera = Data.SceneLinks.MainCamera;
        var config = Data.Configs.ShootModeConfig;
        var onScreen = camera.WorldToScreen(point);
        var reach = RemoteConfigWrapper.AimAutoshoot
            ? Vector4.Min(config.AimAutoShootRect, config.ScreenShootRect)
            : config.ScreenShootRect;
        if (onScreen.Z <= 0 || !new ScreenRect(reach * share).Contains(onScreen.XY))
            return false;

        var ray = camera.ScreenRay(onScreen.XY);
        var first = ShootLogic.FindTargetOn(ray, Vector3.Distance(ray.Origin, point));
        return first.Object?.IsAtOrBelow(target) == true && !ShootLogic.IsHidden(ray, first);
    }
}
