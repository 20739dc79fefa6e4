using static Vantors.Game.Economy.MoneyAgent;

namespace Vantors.Game.Economy.Rewards;

/// <summary>The kinds of reward, as the chest tables name them.</summary>
public static class RewardTypes
{
    public const string Money = "money";
    public const string Gears = "gears";
    public const string Shields = "shields";
    public const string Character = "character";
    public const string Gun = "gun";
    public const string Helicopter = "helicopter";
}

/// <summary>Decides what each opening in one row of chests yields. The first opening is free; the others follow a video.</summary>
public interface IChestRewardLogic
{
    int OpenedChests { get; }

    /// <summary>False for a skin when the player owns all that it could be.</summary>
    bool IsBestRewardLeft { get; }

    /// <summary>Prepares the rewards of this showing.</summary>
    void SelectCurrentRewardSet();

    /// <summary>Forgets them: no later opening yields anything.</summary>
    void ResetCurrentRewardSet();

    /// <summary>Counts one opening, and answers whether it holds the best reward.</summary>
    bool OpenChest();

    /// <summary>Picks the opening's amount or grants its skin, and answers that amount, the skin's id, or -1.</summary>
    int GiveReward(bool isBestReward);

    string GetCurrentRewardType();

    int GetCurrentRewardAmount();

    string GetBestRewardType();

    int GetBestRewardAmount();

    MoneyChangeSource GetMoneySource() => ByOpening(MoneyChangeSource.Chest_Free, MoneyChangeSource.Chest_Ad1, MoneyChangeSource.Chest_Ad2);

    void AddMoney(int moneyAmount) => MoneyAgent.ChangeMoneyAmount(moneyAmount, GetMoneySource(), "chest", silent: true);

    void AddGears(int gearsAmount);

    void AddShields(int shieldAmount);

    /// <summary>The one of three values that belongs to the current opening.</summary>
    sealed T ByOpening<T>(T free, T firstVideo, T secondVideo) => OpenedChests switch
    {
        2 => firstVideo,
        3 => secondVideo,
        _ => free,
    };
}
