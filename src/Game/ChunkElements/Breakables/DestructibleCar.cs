/*
 * Runs a car's health from full to wreck. Shoot and SetFullDamage pass through TakeHit, which adds
 * a hit effect, while Explode goes straight to SetDamage. There the health drops, the car is
 * dented or wrecked, and then Damaged is raised. Annihilate goes to Wreck directly, without
 * changing the health or raising Damaged. OnCreate shows the intact model and calls Activate,
 * before which the car takes no damage.
 */
using Vantors.Engine.Tweens;
using Vantors.Game.Characters;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Utilities;

namespace Vantors.Game.ChunkElements.Breakables;

/// <summary>A car that takes damage like a character: it dents, and at last blows up.</summary>
public class DestructibleCar : Behaviour, IKillable
{
    private bool _isInPlay;

    public event Action<DamageCause, int>? Damaged;

    /// <summary>Shows how dented the car is, from 0 (as new) to 100.</summary>
    public Action<float>? ShowDents { get; init; }

    public Explosive? FakeExplosion { get; init; }

    public required SceneObject NotDestroyedCar { get; init; }

    public required SceneObject DestroyedCar { get; init; }

    public required PoolItemType CarHitFx { get; init; }

    public IReadOnlyList<ImmediateParticleDestroyer> CarGlasses { get; init; } = [];

    public int MaxHealth { get; init; } = 100;

    public required SceneObject ShakeObject { get; init; }

    public float ShakeDuration { get; init; } = 0.1f;

    public Range<Vector3> ShakeAmplitudeRange { get; init; }

    public int ShakeVibrato { get; init; } = 5;

    public float ShakeElasticity { get; init; } = 0.5f;

    public int CurrentHealth { get; private set; }

    /// <summary>In play and not yet wrecked.</summary>
    public bool IsAlive => _isInPlay && !IsKilled && Exists;

    public bool IsKilled { get; private set; }

    public bool IsStun => false;

    public HealthType HealthType => HealthType.Simple;

    public float HealthBarHeight { get; set; }

    public Vector3 Center => Object.Position;

    /// <summary>
    /// Refills the health and clears IsKilled, so the car can be damaged again. The models are not
    /// touched here; OnCreate sets them.
    /// </summary>
    public Task Activate()
    {
        _isInPlay = true;
        IsKilled = false;
        CurrentHealth = MaxHealth;
        foreach (var glass in CarGlasses)
            glass.Enable();
        return Task.CompletedTask;
    }

    public void Deactivate()
    {
        foreach (var glass in CarGlasses)
            glass.Disable();
    }

    public void Shoot(in Impact impact)
    {
        // Fake damage causes neither a hit effect nor a loss of health.
        if (!impact.IsFakeDamage)
            TakeHit(impact.Damage, impact.DamageCause);
    }

    public void Explode(DamageCause damageCause, float impulse, Vector3 direction, int damage, float upImpulse) =>
        SetDamage(damage, damageCause);

    public void SetFullDamage(DamageCause damageCause) => TakeHit(MaxHealth, DamageCause.Explosion);

    public void Annihilate(bool withPoints, DamageCause damageCause)
    {
        // Tests IsKilled rather than IsAlive, so a car that is not in play can be wrecked too, but
        // not a second time.
        if (!IsKilled)
            Wreck();
    }

    /// <summary>Takes it out of play without wrecking it.</summary>
    public void Kill() => IsKilled = true;

    public void MakeInvincible() => Log.Error($"{this} cannot be made invincible.");

    public bool CanKill(int damage)
    {
        Log.Error($"{this} cannot tell whether a hit would kill it.");
        return false;
    }

    protected override void OnCreate()
    {
        ShowDents?.Invoke(0);
        DestroyedCar.SwapFor(NotDestroyedCar);
        Activate().Forget(this);
    }

    private void TakeHit(int damage, DamageCause damageCause)
    {
        // Asked before the damage is applied, so the hit that wrecks the car still gets its
        // effect, while hits on a wreck get none.
        if (IsAlive)
            PoolManager.SpawnObject(CarHitFx, Center, Quaternion.Identity).Forget(this);
        SetDamage(damage, damageCause);
    }

    private void SetDamage(int damage, DamageCause damageCause)
    {
        if (!IsAlive)
            return;

        // Not clamped: a hit of 30 on 10 health leaves -20.
        CurrentHealth -= damage;
        if (CurrentHealth <= 0)
            Wreck();
        else
            Dent();
        // Raised last, so listeners see the new health and, after a fatal hit, IsKilled already
        // set. They get the full damage of the hit, not just the health that was left.
        Damaged?.Invoke(damageCause, damage);
    }

    private void Dent()
    {
        // The cast keeps the division from being cut to a whole number: 75 of 100 health gives 100
        // * (1 - 0.75) = 25.
        ShowDents?.Invoke(100 * (1 - (float)CurrentHealth / MaxHealth));
        var (least, most) = ShakeAmplitudeRange;
        // Three separate draws, so each axis gets its own strength between the two amplitudes.
        var punch = Vector3.Lerp(least, most, new Vector3(Rand.Value, Rand.Value, Rand.Value));
        Tween.Punch(ShakeObject, punch, ShakeDuration, ShakeVibrato, ShakeElasticity);
    }

    private void Wreck()
    {
        // Set before the explosion event, so damage that comes back to this car from it is
        // ignored.
        IsKilled = true;
        NotDestroyedCar.SwapFor(DestroyedCar);
        ShouldExplodeEvent.RaiseFor(FakeExplosion);
        // The remaining glass is broken before Deactivate disables it.
        foreach (var glass in CarGlasses)
            glass.Shoot(1, Vector3.Zero, Vector3.Zero);
        Deactivate();
    }
}
