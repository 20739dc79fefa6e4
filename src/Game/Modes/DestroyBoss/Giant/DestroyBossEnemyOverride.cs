using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Modes.Boss;

namespace Vantors.Game.Modes.DestroyBoss.Giant;

/// <summary>The body of the chasing giant. Every shot counts, by where it lands, and a better gun meets more health.</summary>
public sealed class DestroyBossEnemyOverride : CoverEnemy
{
    private readonly List<BossModeColliderDamage> _colliderDamageModifiers = [];

    /// <summary>What is left of its health, from 0 to 1, whichever gun it has grown with.</summary>
    public float HealthShare
    {
        get => (float)CurrentHealth / MaxHealth;
        set => CurrentHealth = Math.Clamp((int)MathF.Round(value * MaxHealth), 1, MaxHealth);
    }

    public void ApplyHealthMultiplier() => ApplyGunMultiplier(GameMode.DestroyBossMode);

    public override void Shoot(in Impact impact)
    {
        var isShot = impact.DamageCause == DamageCause.Shot;
        var damage = isShot ? BossModeColliderDamage.Scale(_colliderDamageModifiers, impact) : impact.Damage;
        base.Shoot(impact with { Damage = damage, IsFakeDamage = false });
    }

    public override void WaitAnimation() { }

    protected override void OnActivated()
    {
        base.OnActivated();
        Object.CollectInChildren(_colliderDamageModifiers);
    }

    protected override void OnHeadShot(Vector3 position) { }

    /// <summary>Whatever gun fells it, its fall is seen to the end.</summary>
    protected override void OnKilled(Vector3 position, PlayerBulletEffect effects) =>
        base.OnKilled(position, effects with { IsCustomDeath = false });

    protected override void OnDamaged(int damage, Vector3 position, DamageCause damageCause, bool headshot)
    {
        base.OnDamaged(damage, position, damageCause, headshot);
        ShowHitValue(damage, position, damageCause, headshot);
    }

    protected override void Kill(DamageCause damageCause, int damage, Vector3 position, bool isHeadshot)
    {
        base.Kill(damageCause, damage, position, isHeadshot);
        ShowHitValue(damage, position, damageCause, isHeadshot);
    }
}
