using Vantors.Engine.Collision;
using Vantors.Game.Characters;

namespace Vantors.Game.Modes.Boss;

/// <summary>Makes shots at some colliders of a giant hurt more, or less.</summary>
public sealed class BossModeColliderDamage : Behaviour
{
    public float DamageMultiplier { get; init; } = 1;

    public required List<Collider> Collider { get; init; }

    /// <summary>The damage of a hit, by the first of the modifiers that lists its collider.</summary>
    public static int Scale(List<BossModeColliderDamage> modifiers, in Impact impact)
    {
        foreach (var modifier in modifiers)
        {
            if (modifier.Collider.Contains(impact.Target))
                return (int)MathF.Floor(modifier.DamageMultiplier * impact.Damage);
        }

        return impact.Damage;
    }
}
