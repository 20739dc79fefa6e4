using Vantors.Engine.Collision;

namespace Vantors.Game.Modes.Cover.Spawning;

/// <summary>Finds the ground that runners stand on.</summary>
public static class CoverFloor
{
    private const float ProbeLift = 0.1f;

    /// <summary>The floor at or just under a point; the point itself when there is none within reach.</summary>
    public static Vector3 Under(Vector3 point, float reach) =>
        Physics.Raycast(new Ray(point + Vector3.Up * ProbeLift, Vector3.Down), out var floor, reach, LayerMaskCustom.CoverModeFloor)
            ? floor.Point
            : point;
}
