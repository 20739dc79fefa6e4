using Vantors.Engine.Animation;
using Vantors.Game.Economy;
using Vantors.Game.Presentation.Audio;

namespace Vantors.Game.Ui.Currencies;

/// <summary>The header of the coins.</summary>
public sealed class ConsumeHeader_Money : ConsumeHeader_Base
{
    protected override int Amount => MoneyAgent.GetCurrentAmountOfMoney();

    public override void Deinit() => EventBus.RemoveListener<MoneyAgent.MoneyAmountChangedEvent>(OnChanged);

    protected override void Follow() => EventBus.AddListener<MoneyAgent.MoneyAmountChangedEvent>(OnChanged, Alive);

    protected override void PlayAudio() => AudioManager.Play(Sounds.MoneyChanged);

    private void OnChanged(MoneyAgent.MoneyAmountChangedEvent change) => UpdateValue(Amount, change.Delta);
}

/// <summary>The header of the gears.</summary>
public sealed class ConsumeHeader_Gears : ConsumeHeader_Base
{
    protected override int Amount => GearsAgent.GetRealGearsCount();

    public override void Deinit() => EventBus.RemoveListener<ShouldUpdateGearsLabelEvent>(OnChanged);

    protected override void Follow() => EventBus.AddListener<ShouldUpdateGearsLabelEvent>(OnChanged, Alive);

    private void OnChanged(ShouldUpdateGearsLabelEvent change) => UpdateValue(Amount, change.Delta);
}

/// <summary>The header of the shield charges. It makes a show of new ones, which come just before a fight.</summary>
public sealed class ConsumeHeader_Shield : ConsumeHeader_Base
{
    public const string Raised = nameof(Raised);

    public required Animator Animator { get; init; }

    protected override int Amount => ShieldsAgent.GetRealShieldCount();

    public override void Deinit() => EventBus.RemoveListener<ShouldUpdateShieldLabelEvent>(Show);

    protected override void Follow() => EventBus.AddListener<ShouldUpdateShieldLabelEvent>(Show, Alive);

    public void Show(ShouldUpdateShieldLabelEvent change)
    {
        UpdateValue(Amount, change.Delta);
        if (change.Delta > 0)
            Animator.SetTrigger(Raised);
    }
}
