/*
 * Pushes the head along the shot with a random strength between 15 and 30, then spawns blood if it
 * is allowed; the push does not depend on the blood setting.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Services.Pooling;
using Vantors.Game.State;

namespace Vantors.Game.Skins.Effects;

/// <summary>Knocks the gunner's head back when the gunner is killed.</summary>
public sealed class PlayerSkinEffects : BaseSkinEffects
{
    public override void KillEffect(Vector3 direction)
    {
        SkinBody.HeadRigidbody?.AddForce(direction * Rand.Range(15f, 30f), ForceMode.Impulse);
        if (!GlobalSettings.CanInstantiateBlood())
            return;

        // With the head at (0, 2, 0) and direction (0, 0, 1), the wound lies at (0, 2.1, -0.25),
        // on the side the shot came from.
        var wound = SkinBody.HeadTransform.Position - direction * 0.25f + Vector3.Up * 0.1f;
        PoolManager.SpawnObject(PoolItemType.EnemyBlood, wound, Quaternion.Look(-direction), Object.Parent?.Parent).Forget();
    }
}
