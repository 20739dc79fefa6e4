using Vantors.Engine.Collision;
using Vantors.Game;

namespace Vantors.Content.Scenes.Rigs;

/// <summary>What a cut-scene's camera would see from a place.</summary>
internal static class Sight
{
    /// <summary>Whether scenery reaches into the view. A rail or a branch has no collider, but what carries it has.</summary>
    /// <param name="room">How far round the line of sight the air must be clear.</param>
    public static bool IsBlocked(Vector3 target, Vector3 eye, float room)
    {
        const int Scenery = LayerMaskCustom.HardAll | LayerMaskCustom.Soft;
        return Enumerable.Range(4, 6).Any(tenths =>
            Physics.CheckSphere(Vector3.Lerp(target, eye, tenths / 10f), room, Scenery, Triggers.Ignore));
    }
}
