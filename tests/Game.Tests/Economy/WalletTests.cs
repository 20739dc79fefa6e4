/*
 * Checks the agents that change coins, gears, shields and energy. Each change can show in three
 * places: the saved count in Var, the label events gathered in _labelChanges, and the analytics
 * lines caught by the tap. The constructor attaches both listeners before a test makes its first
 * change. Gears that are paid over time also have a visual count, which runs behind the saved one
 * until its tween ends.
 */
using Vantors.Engine.Tweens;
using Vantors.Game.Economy;
using Vantors.Game.State;
using Vantors.Game.Tests.Analytics;

namespace Vantors.Game.Tests.Economy;

public sealed class WalletTests : GameTest
{
    /// <summary>
    /// Holds the deltas from coins, gears and shields in one list, in the order they arrive. Energy
    /// has no listener here.
    /// </summary>
    private readonly List<int> _labelChanges = [];
    private readonly AnalyticsTap _analytics;

    public WalletTests()
    {
        _analytics = new AnalyticsTap();
        EventBus.AddListener<MoneyAgent.MoneyAmountChangedEvent>(change => _labelChanges.Add(change.Delta));
        EventBus.AddListener<ShouldUpdateGearsLabelEvent>(change => _labelChanges.Add(change.Delta));
        EventBus.AddListener<ShouldUpdateShieldLabelEvent>(change => _labelChanges.Add(change.Delta));
    }

    [Fact]
    public void Coins_cannot_be_overdrawn()
    {
        // Silent keeps this change from the labels but not from analytics, which is why the label
        // list below holds only -100.
        Assert.True(MoneyAgent.ChangeMoneyAmount(100, MoneyAgent.MoneyChangeSource.Chest_Ad1, "chest", silent: true));
        // A refused payment leaves no trace: no change of balance, no label event and no analytics
        // line.
        Assert.False(MoneyAgent.ChangeMoneyAmount(-150, MoneyAgent.MoneyChangeSource.Outcome, "rifle"));
        Assert.True(MoneyAgent.ChangeMoneyAmount(-100, MoneyAgent.MoneyChangeSource.Outcome, "pistol"));

        Assert.Equal(0, Var.Coins);
        Assert.Equal([-100], _labelChanges);
        // The second number is the balance before the change, 0 for the income and 100 for the
        // outcome.
        Assert.Equal(["event soft_income 100 0 chest_ad1", "event soft_outcome 100 100 pistol"], _analytics.Lines);
    }

    [Fact]
    public void Gears_shields_and_energy_stop_at_zero()
    {
        GearsAgent.ChangeRealGearsCount(5, GearsAgent.GearsChangeSource.Chest_Free);
        // Unlike coins, gears are taken as far as they go: 10 asked of 5 leaves 0.
        GearsAgent.ChangeRealGearsCount(-10, GearsAgent.GearsChangeSource.GunPurchaseShop);
        ShieldsAgent.ChangeRealShieldsCount(1, ShieldsAgent.SieldsChangeSource.ShieldOffer);
        ShieldsAgent.ChangeRealShieldsCount(-3, ShieldsAgent.SieldsChangeSource.Game);
        EnergyAgent.ChangeRealEnergyCount(-2, EnergyAgent.EnergyChangeSource.LevelStart, "neon");

        Assert.Equal((0, 0, 0), (Var.Gears, Var.ShieldBoosterCount, Var.EnergyCount));
        // Labels receive what was really taken, so -10 arrives as -5 and -3 as -1.
        Assert.Equal([5, -5, 1, -1], _labelChanges);
        // Analytics reports the amount asked for next to the balance before it, so the same change
        // reads "10 5".
        Assert.Equal(
            [
                "hard_income 5 0 chest__free", "hard_outcome 10 5", "event shields_income 1 0 shield_offer", "event shields_outcome 1 1",
                "event energy_outcome 2 0 neon",
            ],
            _analytics.Lines);
    }

    [Fact]
    public void Labels_count_towards_a_change_that_is_already_saved()
    {
        Var.Gears = 10;

        GearsAgent.ChangeRealGearsCountOverTime(30, GearsAgent.GearsChangeSource.Boss, time: 1);

        // The full 30 are saved at once, so a player who quits during the count loses nothing; the
        // label still starts from 10.
        Assert.Equal((40, 10), (Var.Gears, GearsAgent.VisualGearsCount));
        StepFor(0.5f);
        Assert.InRange(GearsAgent.VisualGearsCount, 11, 39);
        // 1.1 seconds in total, just past the tween's end. The steps of the label must add up to
        // exactly 30, with nothing lost to rounding.
        StepFor(0.6f);
        Assert.Equal((40, 30), (GearsAgent.VisualGearsCount, _labelChanges.Sum()));
    }

    [Fact]
    public void A_count_that_the_end_of_the_scene_cuts_short_does_not_lag_in_the_next()
    {
        GearsAgent.ChangeRealGearsCountOverTime(30, GearsAgent.GearsChangeSource.Boss, time: 1);
        // One step gets the count under way, so that KillAll cuts it off before it can reach 30.
        Step();

        Tween.KillAll();
        LeaveScene();

        Assert.Equal(30, GearsAgent.VisualGearsCount);
    }

    [Fact]
    public void A_full_wallet_stays_full()
    {
        // One below the limit: adding 100 in plain int arithmetic would wrap round to a large
        // debt, so the agents have to stop at the maximum.
        Var.Coins = Var.Gears = int.MaxValue - 1;

        MoneyAgent.ChangeMoneyAmount(100, MoneyAgent.MoneyChangeSource.Level);
        GearsAgent.ChangeRealGearsCount(100, GearsAgent.GearsChangeSource.Boss);

        Assert.Equal((int.MaxValue, int.MaxValue), (Var.Coins, Var.Gears));
    }
}
