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

/// <summary>The header of the shield charges.</summary>
public sealed class ConsumeHeader_Shield : ConsumeHeader_Base
{
    protected override int Amount => ShieldsAgent.GetRealShieldCount();

    public override void Deinit() => EventBus.RemoveListener<ShouldUpdateShieldLabelEvent>(OnChanged);

    protected override void Follow() => EventBus.AddListener<ShouldUpdateShieldLabelEvent>(OnChanged, Alive);

    private void OnChanged(ShouldUpdateShieldLabelEvent change) => UpdateValue(Amount, change.Delta);
}
