/*
 * Keeps the real gears in Var.Gears and a visual count, held in the state of the run, for display.
 * Every change of the real count made here passes through SetRealGearsCount, which logs it and
 * then applies it through VisualGears.
 */
using Vantors.Game.Analytics;
using Vantors.Game.LiveEvents;
using Vantors.Game.State;

namespace Vantors.Game.Economy;

/// <summary>The wallet of gears. It refuses no spending: callers check the balance first.</summary>
public static class GearsAgent
{
    /// <summary>Where a change comes from. The names are sent to analytics.</summary>
    public enum GearsChangeSource
    {
        /// <summary>
        /// The later members count on from 1, so inserting one shifts the values after it.
        /// </summary>
        Boss = 1,
        EventLevel,
        Purchase,
        PurchaseRestore,
        EventWaveReward,
        Cheat,
        GunPurchaseShop,
        GunPurchaseInventory,
        Chest_Free,
        Chest_Ad1,
        Chest_Ad2,
        Level_Mult,
    }

    public static int VisualGearsCount { get => Visual.Value; set => Visual.Value = value; }

    private static VisualGears Visual => Run.State<VisualGears>();

    public static void ResetVisualGearsCount() => Visual.Reset();

    public static int GetRealGearsCount() => Var.Gears;

    public static void SetRealGearsCount(int count, GearsChangeSource source, bool silent = false)
    {
        var eventType = EventUtils.IsRunningEvent() ? EventUtils.GetCurrentEventType() : "";
        // Logged before the change, because both the difference and the old balance are read from
        // Var.Gears.
        LogAnalytics.GearsAmountChanged(count - Var.Gears, Var.Gears, source, eventType);
        Visual.Change(() => Var.Gears = count, silent);
    }

    /// <summary>
    /// Only gains are capped, at int.MaxValue. A spending is taken as it is: 15 from a balance of
    /// 10 leaves -5.
    /// </summary>
    public static void ChangeRealGearsCount(int delta, GearsChangeSource source, bool silent = false) =>
        SetRealGearsCount(delta < 0 ? Var.Gears + delta : Balance.After(Var.Gears, delta), source, silent);

    /// <summary>Changes the real count at once, and lets the labels count towards it.</summary>
    public static void ChangeRealGearsCountOverTime(int delta, GearsChangeSource source, float time)
    {
        // Read before the change, as the roll starts here; its end is read afterwards, so a capped
        // gain rolls to the true balance.
        var before = Var.Gears;
        ChangeRealGearsCount(delta, source, silent: true);
        Visual.Roll(before, Var.Gears, time);
    }

    private sealed class VisualGears : VisualCount
    {
        protected override int Real => Var.Gears;

        protected override void Announce(int delta) => EventBus.Dispatch(new ShouldUpdateGearsLabelEvent(delta));
    }
}
