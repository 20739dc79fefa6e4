/*
 * Replaces the usual trigger handling with its own: a woken load that touches an enemy-layer
 * collider belonging to a BossEnemy hurts that boss, leaves an effect and destroys itself. The
 * base class's annihilation and kill events play no part here.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Config;
using Vantors.Game.Services.Pooling;
using Vantors.Game.State;

namespace Vantors.Game.ChunkElements.Killing;

/// <summary>A load that, once woken, bursts on the first giant whom it touches.</summary>
public sealed class KillingBoss : KillingRigidbody
{
    public required PoolItemType DestroyEffect { get; init; }

    public override void OnTriggerEnter(Collider other)
    {
        if (RigidbodyActivated is not { IsActivated: true } || !Exists || other.Object.Layer != Layers.Enemy
            || other.Object.GetInParents<BossEnemy>() is not { } boss)
        {
            return;
        }

        // Damage 50 with a modifier of 1.5 gives 75. Exact halves round to the even number, so 2.5
        // becomes 2.
        var damage = (int)MathF.Round(RemoteConfigWrapper.BossModeWatertowerDamageModifier * Damage);
        boss.Explode(other, Impulse, other.ClosestPoint(Object.Position), GetKillImpulseDirection(other), damage, upImpulse: 0);
        var effect = GlobalSettings.Worlds.GetLevelEffect(DestroyEffect);
        PoolManager.SpawnObject(effect, Object.Position, Object.Rotation).Forget();
        Object.Destroy();
    }
}
