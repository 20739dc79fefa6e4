/*
 * Drives an enemy's animator through three blend parameters, which choose the poses, and through
 * triggers, which start the actions.
 */
using Vantors.Game.Characters;

namespace Vantors.Game.Skins.Animators;

/// <summary>Poses a classic enemy. Its three poses are places, 0..1, on blends that hold one pose per member of the enumeration.</summary>
public class EnemySkinAnimator : KillableSkinAnimator
{
    /// <summary>
    /// Members must be numbered without gaps, so that the first lands on 0 and the last on 1: with
    /// five members the step is 0.25, and the third gets 0.5.
    /// </summary>
    private static readonly float IdleStateBlendStep = 1f / (Enum.GetValues<EnemyIdleState>().Length - 1);
    private static readonly float AimStateBlendStep = 1f / (Enum.GetValues<EnemyAimShootState>().Length - 1);

    public virtual void SetBlends(EnemyIdleState idleState, EnemyAimShootState aimState, EnemyIdleState afterShootState)
    {
        Animator.SetFloat("AimShootBlend", (int)aimState * AimStateBlendStep);
        Animator.SetFloat("AfterShootBlend", BlendOf(afterShootState));
        SetIdleState(idleState);
    }

    /// <summary>
    /// Changes the idle pose alone and does not pass through SetBlends, so a subclass's override
    /// there has no say in it.
    /// </summary>
    public void SetIdleState(EnemyIdleState idleState) => Animator.SetFloat("IdleBlend", BlendOf(idleState));

    public void Shoot() => Animator.SetTrigger("Shoot");

    public void Aim() => Animator.SetTrigger("Aim");

    public void Idle() => Animator.SetTrigger("Idle");

    public override void Stun() => Animator.SetTrigger("Stun");

    /// <summary>
    /// Counts from Stay, which therefore gives 0.
    /// </summary>
    private static float BlendOf(EnemyIdleState state) => (state - EnemyIdleState.Stay) * IdleStateBlendStep;
}
