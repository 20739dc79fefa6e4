namespace Vantors.Game.Modes.Boss.Abilities;

/// <summary>Something that a giant does, from its trigger until the next one, or until it ends itself.</summary>
public abstract class BossAbility_Base : Behaviour
{
    public abstract int AbilityId { get; }

    public BossAbilityType AbilityType => (BossAbilityType)AbilityId;

    /// <summary>Null while the ability is not active.</summary>
    protected BossAbilityController? Owner { get; private set; }

    public void Activate(BossAbilityController owner)
    {
        Owner = owner;
        OnActivated(owner);
    }

    /// <summary>Does nothing to an ability that has ended already.</summary>
    public void Deactivate()
    {
        if (Owner is not { } owner)
            return;

        Owner = null;
        OnDeactivated(owner);
    }

    /// <summary>A moment of the giant's clip has come.</summary>
    public virtual void Trigger(int value) { }

    protected abstract void OnActivated(BossAbilityController owner);

    protected virtual void OnDeactivated(BossAbilityController owner) { }
}

/// <summary>An ability that the giant's animator plays.</summary>
public abstract class BossAbility_BaseAnimator : BossAbility_Base
{
    protected override void OnActivated(BossAbilityController owner)
    {
        // The ability before may have asked for a stop in this very frame.
        owner.SkinAnimator.ResetStopAbility();
        owner.SkinAnimator.SetAbility(AbilityId);
    }

    protected override void OnDeactivated(BossAbilityController owner)
    {
        owner.SkinAnimator.StopAbility();
        owner.SkinAnimator.SetAbility((int)BossAbilityType.Unknown);
    }
}
