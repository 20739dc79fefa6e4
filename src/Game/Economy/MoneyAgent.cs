using Vantors.Game.Analytics;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Economy;

/// <summary>The wallet of coins.</summary>
public static class MoneyAgent
{
    /// <summary>Where a change comes from. The names are sent to analytics.</summary>
    public enum MoneyChangeSource
    {
        Legacy,
        Debug,
        Level,
        Level_Mult,
        Chest_Free,
        Chest_Ad1,
        Chest_Ad2,
        Event,
        Bank,
        Outcome,
    }

    public static int GetCurrentAmountOfMoney() => Var.Coins;

    /// <summary>Refuses to spend more than there is. After a silent change, the caller tells the labels itself.</summary>
    public static bool ChangeMoneyAmount(int delta, MoneyChangeSource source, string itemId = "", bool silent = false)
    {
        if (delta < 0 && Var.Coins < -delta)
            return false;

        LogAnalytics.MoneyAmountChanged(delta, source, itemId);
        Var.Coins = Balance.After(Var.Coins, delta);
        if (!silent)
            EventBus.Dispatch(new MoneyAmountChangedEvent(delta));
        return true;
    }

    /// <summary>Sets the balance outright, without analytics.</summary>
    public static void SetMoneyAmount(int amount)
    {
        var delta = amount - Var.Coins;
        Var.Coins = amount;
        EventBus.Dispatch(new MoneyAmountChangedEvent(delta));
    }

    /// <summary>The coin labels should follow a change of the balance.</summary>
    public sealed record MoneyAmountChangedEvent(int Delta) : GameEvent;
}
