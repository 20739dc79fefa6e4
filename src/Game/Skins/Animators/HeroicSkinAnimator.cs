using Vantors.Game.Characters;
using Vantors.Game.Skins.Choice;

namespace Vantors.Game.Skins.Animators;

/// <summary>A heroic enemy stands as its weapon demands, whatever the chunk asks for.</summary>
public sealed class HeroicSkinAnimator : EnemySkinAnimator
{
    public override void SetBlends(EnemyIdleState idleState, EnemyAimShootState aimState, EnemyIdleState afterShootState)
    {
        var record = HeroicSkins.Find(HeroicSkins.ClassicName);
        base.SetBlends(record.IdleState, record.AimShootState, record.AfterShootState);
    }
}
