using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Signs;
using Vantors.Game.Shooting.Weapons;

namespace Vantors.Game.Shooting.Projectiles;

/// <summary>Something thrown that hits nothing itself, but can be shot down like a character.</summary>
public sealed class BulletControllerDebris : BulletController, IKillable
{
    private const int NoHealthYet = -1;

    private bool _isInPlay;
    private bool _invincible;

    public event Action<DamageCause, int>? Damaged;

    public required Collider Collider { get; init; }

    public HealthBar? HealthBar { get; init; }

    public HealthType HealthType { get; init; }

    public float HealthBarHeight { get; set; }

    public int MaxHealth { get; set; } = NoHealthYet;

    public int CurrentHealth { get; private set; }

    public bool IsKilled { get; private set; }

    public bool IsStun => false;

    public Vector3 Center => Collider.Bounds.Center;

    bool IKillable.IsAlive => IsWhole;

    protected override float DefaultLifeTime => 5;

    private bool IsWhole => _isInPlay && !IsKilled;

    public override void Init(Vector3 velocity, WeaponStats weapon, bool secondary, float trailTimeMultiplier = 1)
    {
        base.Init(velocity, weapon, secondary, trailTimeMultiplier);
        CurrentHealth = MaxHealth;
        Activate().Forget(this);
    }

    /// <summary>Gives it health, unless its template has.</summary>
    public void SetExternalHealth(int maxHealth)
    {
        if (MaxHealth == NoHealthYet)
        {
            MaxHealth = maxHealth;
            CurrentHealth = maxHealth;
        }
    }

    public Task Activate()
    {
        _isInPlay = true;
        IsKilled = false;
        return Task.CompletedTask;
    }

    public void Deactivate() { }

    public void Shoot(in Impact impact)
    {
        if (!impact.IsFakeDamage)
            TakeHit(impact.Damage, impact.DamageCause);
    }

    public void Explode(DamageCause damageCause, float impulse, Vector3 direction, int damage, float upImpulse) =>
        TakeHit(damage, damageCause);

    public void MakeInvincible() => _invincible = true;

    public void SetFullDamage(DamageCause damageCause) => SetDamage(MaxHealth, damageCause);

    public bool CanKill(int damage) => damage >= CurrentHealth;

    public void Annihilate(bool withPoints, DamageCause damageCause) => IsKilled = true;

    protected override float UpdateHits(Sweep sweep) => sweep.Length;

    private void TakeHit(int damage, DamageCause damageCause)
    {
        if (SetDamage(damage, damageCause))
            Die();
    }

    /// <summary>Answers whether this damage killed it.</summary>
    private bool SetDamage(int damage, DamageCause damageCause)
    {
        if (!IsWhole || _invincible)
            return false;

        CurrentHealth -= damage;
        IsKilled = CurrentHealth <= 0;
        HealthBar?.SetValue((float)CurrentHealth / MaxHealth);
        HealthBar?.Object.SetActive(!IsKilled);
        Damaged?.Invoke(damageCause, damage);
        return IsKilled;
    }
}
