using Vantors.Game.Modes.DestroyBoss.Rail;

namespace Vantors.Game.Modes.DestroyBoss.Giant.States;

/// <summary>It follows the hostage. Only now does it take up what its rail offers.</summary>
public sealed class DestroyBossRunningState : BaseDestroyBossState
{
    public override void OnAbilityStarted(DestroyBossPathAbility started) => Context.SwitchState(new DestroyBossAbilityState(started));
}

/// <summary>It roars or sweeps the street as it runs.</summary>
public sealed class DestroyBossAbilityState(DestroyBossPathAbility ability) : BaseDestroyBossState
{
    public override void OnAbilityEnded(DestroyBossPathAbility ended)
    {
        if (ended != ability)
            return;

        Log.Info("Ability finished");
        Context.SwitchState(new DestroyBossRunningState());
    }

    protected override void Init()
    {
        if (Animator is { } animator)
            ability.PlayAnimation(animator);
    }
}
