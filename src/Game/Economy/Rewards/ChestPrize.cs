namespace Vantors.Game.Economy.Rewards;

/// <summary>What one chest held: an amount of a currency, or the id of a skin.</summary>
public readonly record struct ChestPrize(string Type, int Value, bool IsBest)
{
    public bool IsCurrency => Type is RewardTypes.Money or RewardTypes.Gears or RewardTypes.Shields;

    /// <summary>Counts one opening. A skin is granted by this; an amount is still to be credited.</summary>
    public static ChestPrize Draw(IChestRewardLogic row)
    {
        var isBest = row.OpenChest();
        var given = row.GiveReward(isBest);
        if (!isBest)
            return new ChestPrize(row.GetCurrentRewardType(), row.GetCurrentRewardAmount(), IsBest: false);

        var best = new ChestPrize(row.GetBestRewardType(), given, IsBest: true);
        return best.IsCurrency ? best with { Value = row.GetBestRewardAmount() } : best;
    }

    /// <summary>The headers are not told.</summary>
    public void Credit(IChestRewardLogic row)
    {
        switch (Type)
        {
            case RewardTypes.Money:
                row.AddMoney(Value);
                break;
            case RewardTypes.Gears:
                row.AddGears(Value);
                break;
            case RewardTypes.Shields:
                row.AddShields(Value);
                break;
        }
    }
}
