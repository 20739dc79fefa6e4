namespace Vantors.Game.Characters;

/// <summary>Everything that can be damaged.</summary>
public interface IKillable
{
    /// <summary>Raised after each accepted damage, with the amount before the head-shot multiplier.</summary>
    event Action<DamageCause, int>? Damaged;

    SceneObject Object { get; }

    /// <summary>Killed or annihilated.</summary>
    bool IsKilled { get; }

    /// <summary>In play and not yet killed.</summary>
    bool IsAlive { get; }

    bool IsStun { get; }

    /// <summary>The point to aim at.</summary>
    Vector3 Center { get; }

    HealthType HealthType { get; }

    int CurrentHealth { get; }

    int MaxHealth { get; }

    float HealthBarHeight { get; set; }

    /// <summary>Brings it into play.</summary>
    Task Activate();

    void Deactivate();

    void Shoot(in Impact impact);

    void Explode(DamageCause damageCause, float impulse, Vector3 direction, int damage, float upImpulse);

    /// <summary>Makes it ignore all later damage.</summary>
    void MakeInvincible();

    /// <summary>Deals as much damage as its full health.</summary>
    void SetFullDamage(DamageCause damageCause);

    bool CanKill(int damage);

    /// <summary>Removes it from play at once, without a death by damage.</summary>
    void Annihilate(bool withPoints, DamageCause damageCause);
}
