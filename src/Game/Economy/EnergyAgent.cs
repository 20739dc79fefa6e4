/*
 * Keeps two counts: the real energy in Var.EnergyCount and a visual one, held in the state of the
 * run, for display. Changes to the real count go through VisualEnergy, which is also handed the
 * silent flag.
 */
using Vantors.Game.Analytics;
using Vantors.Game.State;

namespace Vantors.Game.Economy;

/// <summary>The wallet of live-event energy.</summary>
public static class EnergyAgent
{
    /// <summary>Where a change comes from. The names are sent to analytics.</summary>
    public enum EnergyChangeSource
    {
        LevelStart,
        Sphere,
        NoEnergyAds,
        NoEnergyPurchase,
        PurchaseRestore,
        Cheat,
        RestartLevel,
    }

    public static int VisualEnergyCount { get => Visual.Value; set => Visual.Value = value; }

    private static VisualEnergy Visual => Run.State<VisualEnergy>();

    public static void ResetVisualEnergyCount() => Visual.Reset();

    public static int GetRealEnergyCount() => Var.EnergyCount;

    /// <summary>Sets the energy outright, without analytics.</summary>
    public static void SetRealEnergyCount(int count, bool silent = false) => Visual.Change(() => Var.EnergyCount = count, silent);

    public static void ChangeRealEnergyCount(int delta, EnergyChangeSource source, string enemyType = "", bool silent = false)
    {
        // Must come before the change, as it reports the old balance. The delta is the requested
        // one: taking 5 from 3 logs -5, though the balance stops at 0.
        LogAnalytics.EnergyAmountChanged(delta, Var.EnergyCount, source, enemyType);
        SetRealEnergyCount(Balance.After(Var.EnergyCount, delta), silent);
    }

    private sealed class VisualEnergy : VisualCount
    {
        protected override int Real => Var.EnergyCount;

        /// <summary>
        /// The event carries no delta, so listeners have to read the count themselves.
        /// </summary>
        protected override void Announce(int delta) => EventBus.Dispatch(new ShouldUpdateEnergyLabelEvent());
    }
}
