using Vantors.Game.Economy;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LiveEvents;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Ui.Results.Prizes;
using WinResultData = Vantors.Game.LevelFlow.Endings.CommonWinLogic.WinResultData;

namespace Vantors.Game.Ui.Results;

/// <summary>
/// What a won level has yet to pay. It is saved with the win, so that nothing is lost or paid twice however the game ends: the win screen
/// strikes off each part as it pays it, and the start of the next level pays the rest.
/// </summary>
public static class WinDues
{
    /// <param name="bonus">The bonus level that the player has accepted and won.</param>
    public static void Owe(WinResultData result, BonusLevel? bonus = null)
    {
        Var.OwedChests = [.. WinSequence.ChestRows()];
        if (BossEventConfigWrapper.IsEventActive)
            return;

        Var.OwedCoins = WinSequence.CoinsFor(result, bonus);
        if (Var.IsEventPlayActive)
            Var.OwedGears = WinSequence.GearsForEventLevel();
        else
            Var.OwesProgressStep = WinSequence.ShouldShowProgress();
    }

    public static void PayAll()
    {
        PayCoins();
        PayGears();
        if (Var.OwesProgressStep)
            Progress.StepUnseen();
        Var.OwesProgressStep = false;
        foreach (var row in Var.OwedChests)
            PayFreeChest(row);
        GearsAgent.ResetVisualGearsCount();
        ShieldsAgent.ResetVisualShieldCount();
    }

    /// <summary>The header is not told.</summary>
    public static void PayCoins()
    {
        var coins = Var.OwedCoins;
        Var.OwedCoins = 0;
        if (coins > 0)
            MoneyAgent.ChangeMoneyAmount(coins, MoneyAgent.MoneyChangeSource.Level, WinSequence.Item, silent: true);
    }

    /// <summary>The header is not told.</summary>
    public static void PayGears()
    {
        var gears = Var.OwedGears;
        Var.OwedGears = 0;
        if (gears > 0)
            GearsAgent.ChangeRealGearsCount(gears, GearsAgent.GearsChangeSource.EventLevel, silent: true);
    }

    /// <summary>The player has had the row's free chest. False if he had it before.</summary>
    public static bool StrikeOff(ChestRow row)
    {
        if (!Var.OwedChests.Contains(row))
            return false;

        Var.OwedChests = [.. Var.OwedChests.Where(owed => owed != row)];
        return true;
    }

    private static void PayFreeChest(ChestRow row)
    {
        // Struck off first, so that a chest that cannot be opened stands in the way of no second start.
        StrikeOff(row);
        if (RewardsOf(row) is not { } rewards)
            return;

        rewards.SelectCurrentRewardSet();
        var prize = ChestPrize.Draw(rewards);
        prize.Credit(rewards);

        // The first gears of all come from such a chest, and the screen that would have brought their header was never seen.
        if (prize.Type == RewardTypes.Gears)
            Var.CanShowGearsHeader = true;
    }

    private static IChestRewardLogic? RewardsOf(ChestRow row)
    {
        if (row != ChestRow.BossEvent)
            return new ChestRewardLogic(WinSequence.TableOf(row));

        var bossEvent = LevelServices.BossEventConfigWrapper;
        bossEvent.Complete();
        var chests = bossEvent.GetChestsGroup();
        bossEvent.NextChestsGroup();
        return chests is null ? null : new BossEventChestRewardLogic(chests);
    }
}
