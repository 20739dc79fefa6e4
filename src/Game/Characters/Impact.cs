using Vantors.Engine.Collision;

namespace Vantors.Game.Characters;

/// <summary>What a projectile or a blast does to the thing that it hits.</summary>
public readonly record struct Impact()
{
    public required Collider Target { get; init; }

    public required Vector3 Position { get; init; }

    public required Vector3 Direction { get; init; }

    public required int Damage { get; init; }

    public DamageCause DamageCause { get; init; } = DamageCause.Shot;

    /// <summary>The push at the point of the hit.</summary>
    public float BulletImpulse { get; init; }

    /// <summary>The push that lifts the whole body.</summary>
    public float UpImpulse { get; init; }

    /// <summary>The push that carries the whole body along the direction.</summary>
    public float ForwardImpulse { get; init; }

    /// <summary>The hit looks and sounds real, but takes no health.</summary>
    public bool IsFakeDamage { get; init; }

    public PlayerBulletEffect Effects { get; init; } = PlayerBulletEffect.GetDefault();

    /// <summary>The projectile is not of its burst's first volley. A hostage in a cover level takes no harm from it.</summary>
    public bool SecondaryBullet { get; init; }
}
