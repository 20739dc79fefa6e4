using Vantors.Game.Analytics;
using Vantors.Game.LiveEvents;
using Vantors.Game.State;

namespace Vantors.Game.Economy;

/// <summary>The wallet of shield charges.</summary>
public static class ShieldsAgent
{
    /// <summary>Where a change comes from. The names are sent to analytics.</summary>
    public enum SieldsChangeSource
    {
        Game,
        Purchase,
        StarterPack,
        GunOffer,
        ShieldOffer,
        Cheat,
        Chest_Free,
        Chest_Ad1,
        Chest_Ad2,
        Boss,
    }

    public static int VisualShieldCount { get => Visual.Value; set => Visual.Value = value; }

    /// <summary>There is a charge to spend, or a developer wants none to be needed.</summary>
    public static bool CanSpend => Var.ShieldBoosterCount > 0 || GlobalSettings.InfiniteShields;

    private static VisualShields Visual => Run.State<VisualShields>();

    public static void ResetVisualShieldCount() => Visual.Reset();

    public static int GetRealShieldCount() => Var.ShieldBoosterCount;

    /// <summary>Names, for analytics, what the next change pays for.</summary>
    public static void SetNextPurchasedItemName(string name) => Visual.NextItemName = name;

    public static void SetRealShieldCount(int count, SieldsChangeSource source, bool silent = false)
    {
        var before = Var.ShieldBoosterCount;
        var eventId = EventManager.Instance.GetRunningEvent()?.Id ?? "";
        LogAnalytics.ShieldAmountChanged(count - before, before, source, eventId, Visual.NextItemName);
        Visual.NextItemName = "";
        Visual.Change(() => Var.ShieldBoosterCount = count, silent);
    }

    /// <summary>Never takes more than there is.</summary>
    public static void ChangeRealShieldsCount(int delta, SieldsChangeSource source, bool silent = false) =>
        SetRealShieldCount(Balance.After(Var.ShieldBoosterCount, delta), source, silent);

    /// <summary>Changes the real count at once, and lets the labels count towards it.</summary>
    public static void ChangeRealShieldCountOverTime(int delta, SieldsChangeSource source, float time)
    {
        var before = Var.ShieldBoosterCount;
        ChangeRealShieldsCount(delta, source, silent: true);
        Visual.Roll(before, Var.ShieldBoosterCount, time);
    }

    private sealed class VisualShields : VisualCount
    {
        public string NextItemName { get; set; } = "";

        protected override int Real => Var.ShieldBoosterCount;

        protected override void Announce(int delta) => EventBus.Dispatch(new ShouldUpdateShieldLabelEvent(delta));
    }
}
