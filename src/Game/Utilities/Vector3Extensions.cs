using Vantors.Engine.Collision;

namespace Vantors.Game.Utilities;

/// <summary>What the game needs of vectors beyond their own operators.</summary>
public static class Vector3Extensions
{
    /// <summary>Never leaves the stretch between the two points.</summary>
    public static Vector3 Lerp(this Vector3 from, Vector3 to, float t) => Vector3.Lerp(from, to, Mathx.Clamp01(t));

    /// <summary>A point in world space inside a box of the collider's size around its object, whatever the collider's centre.</summary>
    public static Vector3 GetRandomPointInCollider(this BoxCollider box) =>
        box.Object.TransformPoint(box.Size * (new Vector3(Rand.Value, Rand.Value, Rand.Value) - new Vector3(0.5f)));
}
