using Vantors.Game.Config;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.LiveEvents;
using Vantors.Game.State;
using Vantors.Workbench.Playing;
using Weapon = Vantors.Game.Config.Customization.WeaponCustomizationConfig.SkinInfo;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>Follows the purse of a player who plays the whole list and its events, watches no card, and buys a gun when he can.</summary>
public sealed class BalanceTests
{
    private const int LastLevel = 60;
    private const int FirstRepeatedLevel = 21;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Guns_for_coins_come_every_four_to_six_levels_and_guns_for_gears_once_a_stage(bool joinsEvents)
    {
        var settings = new PlaySettings { Count = LastLevel, WatchesCards = false, JoinsEvents = joinsEvents, FramesPerSecond = 20 };
        using var rig = new Rig(settings);

        var levels = new ScriptedPlayer(rig, settings).Play()
            .Where(attempt => attempt is { Result: Outcome.Won, Event: not EventKind.Boss })
            .Select(win => (Win: win, GunsWithinReach: GunsWithinReach(win), WeakLoan: WeakLoan()))
            .ToList();

        var wins = levels.ConvertAll(level => level.Win);
        Assert.True(rig.Errors.Count == 0 && Var.CurrentLevel > LastLevel, string.Join(Environment.NewLine, rig.Errors));
        Assert.DoesNotContain(levels, level => level.WeakLoan is not null);
        AssertPaceOfGunsForCoins(levels.ConvertAll(level => level.GunsWithinReach));
        AssertPaceOfGunsForGears(wins);
        AssertEvenPay(wins.FindAll(win => win is { Event: null, Attempt: 1 }));
        AssertLaterGunsKeepThePace(wins.FindAll(win => win is { Event: null, Level: >= FirstRepeatedLevel }));
    }

    /// <param name="guns">Those within reach after each win.</param>
    private static void AssertPaceOfGunsForCoins(List<int> guns)
    {
        var afforded = Enumerable.Range(2, guns.Count - 1).Where(count => guns[count - 1] > guns.Take(count - 1).Max()).ToList();
        var story = $"Guns for coins can be afforded after {string.Join(' ', afforded)} of {guns.Count} wins.";

        // A gun for gears takes a win's coins too, and so does a chest's luck. The prices are fitted to nine tenths, and not to this limit.
        var waits = afforded.Zip(afforded.Skip(1), (earlier, later) => later - earlier).ToList();
        Assert.True(afforded[0] <= 6 && guns.Count - afforded[^1] <= 7 && waits.TrueForAll(wait => wait is >= 3 and <= 7), story);
        Assert.True(waits.Count(wait => wait is >= 4 and <= 6) >= waits.Count * 0.8, story);
    }

    private static void AssertPaceOfGunsForGears(List<AttemptReport> wins)
    {
        var bought = Enumerable.Range(2, wins.Count - 1).Where(count => wins[count - 1].GearsGuns > wins[count - 2].GearsGuns);
        var story = $"{wins[^1].GearsGuns} guns for gears were bought after {string.Join(' ', bought)} of {wins.Count} wins.";

        Assert.True((double)wins.Count / wins[^1].GearsGuns is >= 8 and <= 12, story);
    }

    /// <summary>Those for coins that are owned, and the shop's next if the coins are there: a win with chests has no shop.</summary>
    private static int GunsWithinReach(AttemptReport win)
    {
        var isNextAffordable = GunShopResolver.GetShopSlots().Find(IsForCoins) is { } next
            && win.Coins >= WeaponCostConfigs.Instance.GetCost(next.Name);
        return win.Guns - win.GearsGuns + (isNextAffordable ? 1 : 0);
    }

    /// <summary>What could be lent before the next level, if an owned gun is better.</summary>
    private static string? WeakLoan()
    {
        var lent = GlobalSettings.GetBoosterWeaponSkinInfoByLevel(Var.CurrentLevel);
        var best = GlobalSettings.GetHighestLevelsByGunTypesLookup().Values.Max();
        return lent is not null && lent.GunLevel < best ? $"{lent.Name} before level {Var.CurrentLevel}" : null;
    }

    private static bool IsForCoins(Weapon gun) => WeaponCostConfigs.Instance.GetGearsCost(gun.Name) == 0;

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
        var wanted = GlobalSettings.GetWeaponInfos().Where(gun => !GlobalSettings.IsWeaponSkinOpen(gun.Id)).ToLookup(IsForCoins);
        var coins = round.Average(win => win.Pay);
        var bought = GlobalSettings.GetWeaponInfos().Where(gun => GlobalSettings.IsWeaponSkinOpen(gun.Id));
        var gears = (Var.Gears + bought.Sum(gun => prices.GetGearsCost(gun.Name))) / (double)LastLevel;

        Assert.True(wanted[true].Any() && wanted[false].Any());
        Assert.All(wanted[true], gun => Assert.InRange(prices.GetCost(gun.Name) / coins, 3, 6.5));
        Assert.InRange(wanted[false].Average(gun => prices.GetGearsCost(gun.Name)) / gears, 5, 20);
    }
}
