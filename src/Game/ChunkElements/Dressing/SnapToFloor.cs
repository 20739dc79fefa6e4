/*
 * Casts rays straight down at the start, going on below each hard surface that is not floor. Only
 * the height changes, and if a ray hits nothing or ten rays find no floor, the object stays put.
 */
using Vantors.Engine.Collision;

namespace Vantors.Game.ChunkElements.Dressing;

/// <summary>Puts its object just above the floor below it, through whatever stands on that floor.</summary>
public sealed class SnapToFloor : Behaviour
{
    private const int MostRays = 10;
    private const float RayLength = 10;
    private const float Clearance = 0.1f;

    protected override void OnStart()
    {
        var start = Object.Position;
        for (var i = 0; i < MostRays && Physics.Raycast(new Ray(start, Vector3.Down), out var hit, RayLength, LayerMaskCustom.Hard); i++)
        {
            if (hit.Object?.Tag == Tags.Floor)
            {
                Object.Position = start with { Y = hit.Point.Y + Clearance };
                return;
            }

            // Starting slightly below the hit keeps the next ray from meeting the same surface.
            start = hit.Point + Vector3.Down * 0.01f;
        }
    }
}
