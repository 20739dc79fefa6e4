using Vantors.Game.Config;
using Vantors.Game.State;
using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>Follows the purse of a player who plays the whole list and its events, watches no card, and buys a gun when he can.</summary>
public sealed class BalanceTests
{
    private const int LastLevel = 60;
    private const int FirstRepeatedLevel = 21;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Guns_come_every_four_to_six_levels_and_every_mode_is_worth_playing(bool joinsEvents)
    {
        var settings = new PlaySettings { Count = LastLevel, WatchesCards = false, JoinsEvents = joinsEvents, FramesPerSecond = 20 };
        using var rig = new Rig(settings);

        var attempts = new ScriptedPlayer(rig, settings).Play().ToList();

        var wins = attempts.FindAll(attempt => attempt.Result == Outcome.Won);
        Assert.True(rig.Errors.Count == 0 && Var.CurrentLevel > LastLevel, string.Join(Environment.NewLine, rig.Errors));
        AssertPaceOfGuns(wins);
        AssertEvenPay(wins.FindAll(win => win is { Event: null, Attempt: 1 }));
        AssertLaterGunsKeepThePace(wins.FindAll(win => win is { Event: null, Level: >= FirstRepeatedLevel }));
    }

    /// <summary>Luck with chests, or a win without a shop, may move one gun by two levels. Any five in a row keep the pace.</summary>
    private static void AssertPaceOfGuns(List<AttemptReport> wins)
    {
        var purchases = Enumerable.Range(2, wins.Count - 1).Where(count => wins[count - 1].Guns > wins[count - 2].Guns).ToList();
        var story = $"Guns are bought after {string.Join(' ', purchases)} of {wins.Count} wins.";

        Assert.True(purchases[0] <= 5 && wins.Count - purchases[^1] <= 8, story);
        Assert.True(Waits(guns: 1).All(wait => wait is >= 2 and <= 8), story);
        Assert.True(Waits(guns: 5).All(wait => wait is >= 5 * 4 and <= 5 * 6), story);

        IEnumerable<int> Waits(int guns) => purchases.Zip(purchases.Skip(guns), (earlier, later) => later - earlier);
    }

    private static void AssertEvenPay(List<AttemptReport> wins)
    {
        var coinsPerMinute = wins.GroupBy(win => win.Mode)
            .ToDictionary(mode => mode.Key, mode => Math.Round(60 * mode.Sum(win => win.Pay) / mode.Sum(win => win.Seconds)));

        Assert.True(coinsPerMinute.Values.Max() <= 2 * coinsPerMinute.Values.Min(), string.Join(' ', coinsPerMinute));
    }

    /// <summary>The levels that come round again have to pay for all the guns that are left.</summary>
    private static void AssertLaterGunsKeepThePace(List<AttemptReport> round)
    {
        var prices = WeaponCostConfigs.Instance;
        var wanted = GlobalSettings.GetWeaponInfos().Where(gun => !GlobalSettings.IsWeaponSkinOpen(gun.Id)).ToList();
        var coins = round.Average(win => win.Pay);
        var gears = round.Zip(round.Skip(1), (earlier, later) => Math.Max(0, later.Gears - earlier.Gears)).Average();

        Assert.True(wanted.Count >= 10);
        Assert.All(wanted, gun => Assert.InRange(prices.GetCost(gun.Name) / coins, 4, 6.5));
        Assert.InRange(wanted.Sum(gun => prices.GetGearsCost(gun.Name)), 0, Var.Gears + gears * 6 * wanted.Count);
    }
}
