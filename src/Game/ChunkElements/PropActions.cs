/*
 * Gives props short extension methods for breaking: swapping the whole object for its pieces,
 * switching colliders off, spawning an effect, and pushing a body by a blast or a shot.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Services.Pooling;

namespace Vantors.Game.ChunkElements;

/// <summary>What many props do when they break.</summary>
internal static class PropActions
{
    public static void SwapFor(this SceneObject intact, SceneObject broken)
    {
        intact.SetActive(false);
        broken.SetActive(true);
    }

    public static void SwitchOff(this IEnumerable<Collider> colliders)
    {
        foreach (var collider in colliders)
            collider.Enabled = false;
    }

    /// <summary>
    /// The place's position and rotation are read at the call, so moving it later does not change
    /// where the effect is asked for.
    /// </summary>
    public static Task<SceneObject?> SpawnEffect(this SceneObject place, PoolItemType effect) =>
        PoolManager.SpawnObject(effect, place.Position, place.Rotation);

    /// <summary>Throws a body as a bomb does within its own reach.</summary>
    public static void AddBlast(
        this RigidBody body, Explosive bomb, float upwardModifier = Explosive.UpwardModifier, ForceMode mode = ForceMode.Force) =>
        body.AddExplosionForce(bomb.ExplosionForce, bomb.GetCenter(), bomb.ExplosionRadius, upwardModifier, mode);

    /// <summary>
    /// The direction scales the impulse, so it must have length 1 for the push to equal
    /// bulletImpulse.
    /// </summary>
    public static void AddShot(this RigidBody body, float bulletImpulse, Vector3 position, Vector3 direction) =>
        body.AddForceAt(direction * bulletImpulse, position, ForceMode.Impulse);
}
