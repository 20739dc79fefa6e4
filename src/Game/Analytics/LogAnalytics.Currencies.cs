/*
 * Turns a change of coins, energy, gears or shields into an income or an outcome event, chosen by
 * the sign of the delta. Amounts are sent without a sign next to the balance before the change: a
 * delta of -3 at a balance of 10 sends 3 and 10. Income names its source, while an outcome names
 * what the caller passed, such as the enemy type.
 */
using Vantors.Game.Economy;
using Vantors.Game.Publisher;
using Vantors.Game.State;

namespace Vantors.Game.Analytics;

// The wallets report here before they change, so every event carries the balance before.
public static partial class LogAnalytics
{
    /// <summary>
    /// The balance is read from Var.Coins and not passed in, so the call must come before the coins
    /// change. A zero delta sends nothing.
    /// </summary>
    public static void MoneyAmountChanged(int delta, MoneyAgent.MoneyChangeSource source, string additionalData)
    {
        if (delta > 0)
        {
            var origin = AnalyticsTexts.LowerCase(source);
            Log.Info($"LogSoftIncome {delta} {Var.Coins} {origin}");
            Orvane.trackEvent("soft_income", delta, Var.Coins, origin);
        }
        else if (delta < 0)
        {
            Log.Info($"LogSoftOutcome {-delta} {Var.Coins} {additionalData}");
            Orvane.trackEvent("soft_outcome", -delta, Var.Coins, additionalData);
        }
    }

    /// <summary>
    /// Sources are split with underscores, unlike those of coins: a source spelt NoEnergyAds would
    /// be "no_energy_ads" here and "noenergyads" there.
    /// </summary>
    public static void EnergyAmountChanged(int delta, int before, EnergyAgent.EnergyChangeSource source, string enemyType)
    {
        if (delta > 0)
            Orvane.trackEvent("energy_income", delta, before, AnalyticsTexts.UnderscoreCase(source));
        else
            Orvane.trackEvent("energy_outcome", -delta, before, enemyType);
    }

    public static void GearsAmountChanged(int delta, int before, GearsAgent.GearsChangeSource source, string enemyType)
    {
        if (delta > 0)
            Orvane.trackHardIncome(delta, before, AnalyticsTexts.UnderscoreCase(source));
        else if (delta < 0)
            Orvane.trackHardOutcome(-delta, before, enemyType);
    }

    /// <summary>
    /// Only an outcome carries itemName; for income it is ignored.
    /// </summary>
    public static void ShieldAmountChanged(int delta, int before, ShieldsAgent.SieldsChangeSource source, string enemyType, string itemName)
    {
        if (delta > 0)
            Orvane.trackEvent("shields_income", delta, before, AnalyticsTexts.UnderscoreCase(source));
        else if (delta < 0)
            Orvane.trackEvent("shields_outcome", -delta, before, enemyType, itemName);
    }
}
