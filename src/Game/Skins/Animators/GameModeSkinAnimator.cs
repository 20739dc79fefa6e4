/*
 * Init picks the animator controller for the level's mode, and the other methods each set one
 * trigger on whichever controller was picked.
 */
using Vantors.Engine.Animation;
using Vantors.Game.State;

namespace Vantors.Game.Skins.Animators;

/// <summary>Animates a hostage, who is held captive in some modes and runs in others.</summary>
public sealed class GameModeSkinAnimator : KillableSkinAnimator
{
    public required AnimatorController DefaultController { get; init; }

    public required AnimatorController CoverController { get; init; }

    public override void Init()
    {
        // The controller is assigned before Rebind, so that the rebinding applies to the chosen
        // one.
        Animator.Controller = Data.LevelState.Mode.IsChase ? CoverController : DefaultController;
        Rebind();
    }

    /// <summary>
    /// A stunned hostage gets the "Wait" trigger, unlike the other skins, which have a trigger for
    /// being hit.
    /// </summary>
    public override void Stun() => Animator.SetTrigger("Wait");

    public void Fall() => Animator.SetTrigger("Fall");

    public void Finish() => Animator.SetTrigger("Finish");

    public void Idle() => Animator.SetTrigger("Idle");

    public void Run() => Animator.SetTrigger("Run");

    public void Dance() => Animator.SetTrigger("Dance");
}
