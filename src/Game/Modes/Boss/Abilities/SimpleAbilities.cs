using Vantors.Game.Modes.Boss.Tracks;

namespace Vantors.Game.Modes.Boss.Abilities;

/// <summary>The giant pauses for some seconds.</summary>
public sealed class BossAbility_Idle : BossAbility_BaseAnimator
{
    private float _timeLeft;

    public required BossAbilityIdleType IdleType { get; init; }

    public required float Duration { get; init; }

    public override int AbilityId => (int)IdleType;

    protected override void OnActivated(BossAbilityController owner)
    {
        base.OnActivated(owner);
        _timeLeft = Duration;
    }

    protected override void OnUpdate()
    {
        if (Owner is not null && (_timeLeft -= Time.Delta) <= 0)
            Deactivate();
    }
}

/// <summary>The giant roars. Its clip tells when that is over.</summary>
public sealed class BossAbility_Roar : BossAbility_BaseAnimator
{
    public override int AbilityId => (int)BossAbilityType.Roar;
}

/// <summary>A giant on a <see cref="BossPath"/> changes its pace, for good.</summary>
public sealed class BossAbility_Accelerate : BossAbility_Base
{
    /// <summary>Of the speed at which it set out.</summary>
    public required float SpeedMultyplier { get; init; }

    public override int AbilityId => (int)BossAbilityType.Accelerate;

    protected override void OnActivated(BossAbilityController owner) =>
        owner.Boss.Object.GetInParents<BossPath>()?.SetSpeedMultiplyer(SpeedMultyplier);
}
