using Vantors.Game.Economy;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.Ui.Currencies;

namespace Vantors.Game.Ui.Results;

/// <summary>The currency headers of the win screen, to which its elements let their rewards fly.</summary>
public readonly record struct ConsumeHeaders(
    ConsumeHeader_Money? MoneyHeaderMoney, ConsumeHeader_Gears? ConsumeHeaderGears, ConsumeHeader_Shield? ConsumeHeaderShield)
{
    internal Delivery Coins(int amount) =>
        new(MoneyHeaderMoney, amount, () => EventBus.Dispatch(new MoneyAgent.MoneyAmountChangedEvent(amount)));

    internal Delivery Gears(int amount) => new(ConsumeHeaderGears, amount, GearsAgent.ResetVisualGearsCount);

    /// <summary>Null for a skin.</summary>
    internal Delivery? DeliveryOf(ChestPrize prize) => prize.Type switch
    {
        RewardTypes.Money => Coins(prize.Value),
        RewardTypes.Gears => Gears(prize.Value),
        RewardTypes.Shields => new(ConsumeHeaderShield, prize.Value, ShieldsAgent.ResetVisualShieldCount),
        _ => null,
    };
}

/// <summary>A reward that has been credited silently, until its header counts it.</summary>
internal sealed class Delivery
{
    private readonly ConsumeHeader_Base? _header;
    private readonly int _amount;
    private Action? _tellLabels;

    public Delivery(ConsumeHeader_Base? header, int amount, Action tellLabels)
    {
        _header = header;
        _amount = amount;
        _tellLabels = tellLabels;
        _header?.UnderWay += amount;
    }

    public void Fly(FlyingMoney effect, Template icon)
    {
        if (_header is null)
            Land();
        else
            effect.FlyTo(_header, icon, _amount, Land);
    }

    /// <summary>Only the first call counts.</summary>
    public void Land()
    {
        if (_tellLabels is not { } tellLabels)
            return;

        _tellLabels = null;
        _header?.UnderWay -= _amount;
        tellLabels();
    }
}

internal static class Flights
{
    /// <summary>Where there is no header, nothing flies and nothing lands.</summary>
    public static void FlyTo(this FlyingMoney effect, ConsumeHeader_Base? header, Template icon, int amount, Action? landed = null)
    {
        if (header is null)
            return;

        effect.FlyTarget = header.Icon;
        effect.FlyParticleTemplate = icon;
        effect.StartFly(amount, landed);
    }
}
