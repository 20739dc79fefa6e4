using Vantors.Game.Economy;
using Vantors.Game.Ui.Currencies;

namespace Vantors.Game.Ui.Results;

/// <summary>The currency headers of the win screen, to which its elements let their rewards fly.</summary>
public readonly record struct ConsumeHeaders(
    ConsumeHeader_Money? MoneyHeaderMoney, ConsumeHeader_Gears? ConsumeHeaderGears, ConsumeHeader_Shield? ConsumeHeaderShield);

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

    /// <summary>For coins that were credited silently: the header counts them when they arrive.</summary>
    public static void FlyCoinsTo(this FlyingMoney effect, ConsumeHeader_Base? header, Template icon, int amount) =>
        effect.FlyTo(header, icon, amount, () => EventBus.Dispatch(new MoneyAgent.MoneyAmountChangedEvent(amount)));
}
