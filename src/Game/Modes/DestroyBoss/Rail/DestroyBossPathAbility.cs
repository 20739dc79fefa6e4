using Vantors.Game.Services;
using Vantors.Game.Skins.Giants;

namespace Vantors.Game.Modes.DestroyBoss.Rail;

/// <summary>Something that the giant does in passing, at its object's path point.</summary>
public abstract class DestroyBossPathAbility : Behaviour
{
    public enum PathAbilityType : ushort
    {
        Roar = 0,
        Hit = 1,
    }

    /// <summary>In game seconds.</summary>
    public float AbilityDuration { get; set; } = 0.5f;

    /// <summary>The time scale over real seconds from its start.</summary>
    public AnimationCurve TimescaleCurve { get; set; } = AnimationCurve.Linear((0, 1), (1, 1));

    public float StartPosition => Object.Require<DestroyBossPathPoint>().PathPosition;

    public bool CanStart(float pathPosition) => pathPosition >= StartPosition;

    public abstract PathAbilityType GetAbilityType();

    public abstract void PlayAnimation(DestroyBossSkinAnimator animator);
}

/// <summary>The giant roars as it runs.</summary>
public sealed class DestroyBossRoarPathAbility : DestroyBossPathAbility
{
    public override PathAbilityType GetAbilityType() => PathAbilityType.Roar;

    public override void PlayAnimation(DestroyBossSkinAnimator animator) => animator.Roar();
}

/// <summary>One hand sweeps the street.</summary>
public sealed class DestroyBossHitAbility : DestroyBossPathAbility
{
    public bool IsLeft { get; init; }

    public override PathAbilityType GetAbilityType() => PathAbilityType.Hit;

    public override void PlayAnimation(DestroyBossSkinAnimator animator) => animator.Sweep(IsLeft);
}

/// <summary>The giant has passed an ability's place.</summary>
public sealed record DestroyBossPathAbilityStartedEvent(DestroyBossPathAbility Ability) : GameEvent;

/// <summary>An ability's time is over.</summary>
public sealed record DestroyBossPathAbilityEndedEvent(DestroyBossPathAbility Ability) : GameEvent;
