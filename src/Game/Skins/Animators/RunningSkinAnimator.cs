/*
 * Passes a chaser's run style and speed to its animator as parameters, and its actions as
 * triggers.
 */
namespace Vantors.Game.Skins.Animators;

/// <summary>Animates a chaser.</summary>
public sealed class RunningSkinAnimator : KillableSkinAnimator
{
    /// <summary>Chooses the style of the run.</summary>
    public int SkinIndex { get; init; }

    /// <summary>
    /// The style is sent only here, so the run has no chosen style until Init is called.
    /// </summary>
    public override void Init() => Animator.SetInteger("Skin", SkinIndex);

    public override void Stun() => Animator.SetTrigger("Hit");

    public override void SetSpeed(float speed) => Animator.SetFloat("RunSpeed", speed);

    public void Finish() => Animator.SetTrigger("Finish");

    public void Aim() => Animator.SetTrigger("DrawGun");

    public void Kneeling() => Animator.SetTrigger("Kneeling");
}
