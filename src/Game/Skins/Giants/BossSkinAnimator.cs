/*
 * Turns calls from game code into animator parameters, and carries clip events the other way. Init
 * registers the listeners, so no cue arrives before it has run. Ability cues go to the
 * IAbilityCues found below the wearer, while StopHit is handled here and fades out the layer that
 * StartHit made visible.
 */
using Vantors.Game.Characters;
using Vantors.Game.Skins.Animators;

namespace Vantors.Game.Skins.Giants;

/// <summary>Animates the giant of a boss level, and passes the events of its clips on to its abilities.</summary>
public sealed class BossSkinAnimator : KillableSkinAnimator
{
    private const int HitLayer = 1;

    /// <summary>
    /// Searched for on first use and then kept. A null result is not kept, so the search is
    /// repeated at the next cue until a controller exists.
    /// </summary>
    private IAbilityCues? AbilityController => field ??= Object.GetInParents<Killable>()?.Object.GetInChildren<IAbilityCues>();

    public override void Init()
    {
        // The events are registered under the method names, so renaming one of these methods also
        // changes the event that a clip must send.
        Animator.Listen(nameof(TriggerAbility), value => TriggerAbility((int)value));
        Animator.Listen(nameof(CancelAbility), _ => CancelAbility());
        Animator.Listen(nameof(StopHit), _ => StopHit());
    }

    public override void Stun() => Hit();

    public override void SetSpeed(float speed) => Animator.SetFloat("RunSpeed", speed);

    public void Hit() => Animator.SetTrigger("Hit");

    /// <summary>Lets a <see cref="Hit"/> be seen.</summary>
    public void StartHit() => Animator.SetLayerWeight(HitLayer, 1);

    public void StopHit() => Animator.SetLayerWeight(HitLayer, 0);

    public void Die() => Animator.SetBool("Die", true);

    public void Win() => Animator.SetTrigger("Victory");

    public void CrashBuilding() => Animator.SetTrigger("CrashBuilding");

    public void SetAbility(int abilityId) => Animator.SetInteger("AbilityID", abilityId);

    public void StopAbility() => Animator.SetTrigger("AbilityStop");

    /// <summary>
    /// Withdraws the trigger set by StopAbility, so that it cannot end a later ability.
    /// </summary>
    public void ResetStopAbility() => Animator.ResetTrigger("AbilityStop");

    public void EnableRotation(bool isEnable) => Animator.SetBool("IsRotating", isEnable);

    public void EnableInverseRotation(bool isEnable) => Animator.SetBool("IsRotationInvert", isEnable);

    public void TriggerAbility(int value) => AbilityController?.TriggerAbility(value);

    public void CancelAbility() => AbilityController?.CancelAbility();
}
