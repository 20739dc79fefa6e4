using Vantors.Engine.Collision;
using Vantors.Engine.Input;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements.Killing;
using Vantors.Game.Config;
using Vantors.Game.Modes.DestroyBoss.Giant;
using Vantors.Game.State;

namespace Vantors.Game.Modes.DestroyBoss.Gameplay;

/// <summary>Hurts the chaser or hostage that a detect sphere has met.</summary>
public sealed class CharacterDamager : Behaviour
{
    public KillingObjectType KillingObjectType { get; init; }

    public required int Damage { get; init; }

    public float Impulse { get; init; }

    public void SetDamage(Collider target, Vector3 position, Vector3 direction)
    {
        if (target.Object.Layer is Layers.Enemy or Layers.Hostage && target.Object.GetInParents<Killable>() is { IsKilled: false } victim)
            victim.Explode(KillingObject.KillingObjectTypeToDamageCause(KillingObjectType), Impulse, -direction, Damage, upImpulse: 0);
    }
}

/// <summary>Hurts and stuns the giant that a detect sphere has met, unless any trap has just done so.</summary>
public sealed class DestroyBossDamager : Behaviour
{
    public required int Damage { get; init; }

    /// <summary>As the record of play names it.</summary>
    public required string TrapName { get; init; }

    public void SetDamage(Collider target, Vector3 position, Vector3 direction)
    {
        if (target.Object.Layer != Layers.DestroyBoss || target.Object.GetInParents<DestroyBossEnemy>() is not { } boss)
            return;
        if (Data.DestroyBoss is not { } fight || Time.Now - fight.LastDamageTime <= Data.Configs.DestroyBossModeConfig.DamageTimeout)
            return;

        fight.LastDamageTime = Time.Now;
        boss.SetDamage((int)MathF.Round(Damage * RemoteConfigWrapper.DestroyBossTrapDamageModifier), target, position, direction, TrapName);
        Haptics.Pulse(0.6f, sharpness: 0);
    }
}
