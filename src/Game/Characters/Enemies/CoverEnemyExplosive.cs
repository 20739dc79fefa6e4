using Vantors.Game.ChunkElements;
using Vantors.Game.Services;

namespace Vantors.Game.Characters.Enemies;

/// <summary>A chaser has blown up, and may ask for a slow motion.</summary>
public sealed record ExplosiveEnemyExplode(bool IsSlowMo, AnimationCurve Curve) : GameEvent;

/// <summary>A chaser that carries a bomb, and vanishes in its blast when it dies.</summary>
public sealed class CoverEnemyExplosive : CoverEnemy
{
    public required Explosive Explosive { get; init; }

    protected override void Kill(DamageCause damageCause, int damage, Vector3 position, bool isHeadshot)
    {
        base.Kill(damageCause, damage, position, isHeadshot);
        Skin.Hide();
        EventBus.Dispatch(new ExplosiveEnemyExplode(Explosive.SlowTime, Explosive.CoverModeTimescaleCurve));
        ShouldExplodeEvent.RaiseFor(Explosive);
    }
}
