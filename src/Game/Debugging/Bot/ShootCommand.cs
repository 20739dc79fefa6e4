using Vantors.Engine.Collision;
using Vantors.Game.Shooting;

namespace Vantors.Game.Debugging.Bot;

/// <summary>Asks for a shot at the first target on the way to a point, unless a hostage is anywhere on that line, even behind it.</summary>
public readonly struct ShootCommand(Vector3 shootPosition, Vector3 cameraPosition) : IBotCommand
{
    private const int ShootMask = LayerMaskCustom.Enemy | LayerMaskCustom.Explosive | LayerMaskCustom.Debris;
    private const float MaxDistance = float.PositiveInfinity;

    public void Execute()
    {
        var line = new Ray(cameraPosition, shootPosition - cameraPosition);
        var endangersHostage = Physics.Raycast(line, out _, MaxDistance, LayerMaskCustom.Hostage);
        if (!endangersHostage && Physics.Raycast(line, out var hit, MaxDistance, ShootMask))
            EventBus.Dispatch(new ShootRequestEvent(hit));
    }
}
