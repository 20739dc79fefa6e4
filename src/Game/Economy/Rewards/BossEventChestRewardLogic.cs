/*
 * Serves a fixed list of rewards by position, with the count of openings as the only cursor.
 * OpenChest moves the cursor, and the getters then read the reward it points to, so they must be
 * called after it. Amounts are not credited here until AddGears or AddShields is called.
 */
using Vantors.Game.LevelContent.Tables;
using static Vantors.Game.Economy.GearsAgent;
using static Vantors.Game.Economy.ShieldsAgent;

namespace Vantors.Game.Economy.Rewards;

/// <summary>Hands out a boss event's group of rewards in order, whichever chest is opened. None of them counts as the best.</summary>
public sealed class BossEventChestRewardLogic(BossEventChestGroup rewards) : IChestRewardLogic
{
    public int OpenedChests { get; private set; }

    public bool IsBestRewardLeft => true;

    /// <summary>
    /// Opening 1 reads index 0. Before the first opening the index is -1, and past the end it is
    /// too large; both give an empty default chest instead of an exception.
    /// </summary>
    private BossEventChest Current => rewards.Group.ElementAtOrDefault(OpenedChests - 1) ?? new BossEventChest();

    /// <summary>
    /// ByOpening is implemented in the interface, so it can be called only through that type.
    /// </summary>
    private IChestRewardLogic Row => this;

    public void SelectCurrentRewardSet() => OpenedChests = 0;

    public void ResetCurrentRewardSet() => rewards = new BossEventChestGroup();

    public bool OpenChest()
    {
        OpenedChests++;
        // False sends ChestPrize.Draw down its ordinary path, which reads the current reward.
        return false;
    }

    public int GiveReward(bool isBestReward) => Current.Value;

    public string GetCurrentRewardType() => Current.Type;

    public int GetCurrentRewardAmount() => Current.Value;

    public string GetBestRewardType() => Current.Type;

    public int GetBestRewardAmount() => Current.Value;

    public GearsChangeSource GetGearsSource() =>
        Row.ByOpening(GearsChangeSource.Chest_Free, GearsChangeSource.Chest_Ad1, GearsChangeSource.Chest_Ad2);

    public SieldsChangeSource GetShieldSource() =>
        Row.ByOpening(SieldsChangeSource.Chest_Free, SieldsChangeSource.Chest_Ad1, SieldsChangeSource.Chest_Ad2);

    public void AddGears(int gearsAmount) => GearsAgent.ChangeRealGearsCount(gearsAmount, GetGearsSource(), silent: true);

    public void AddShields(int shieldAmount) => ShieldsAgent.ChangeRealShieldsCount(shieldAmount, GetShieldSource(), silent: true);
}
