using Vantors.Game.Config;
using Vantors.Game.Config.Customization;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using static Vantors.Game.Economy.GearsAgent;
using static Vantors.Game.Economy.ShieldsAgent;
using Outfit = Vantors.Game.Config.Customization.CharacterCustomizationConfig.SkinInfo;

namespace Vantors.Game.Economy.Rewards;

/// <summary>Draws one weighted set from a chest table: its best reward comes at most once, and its amounts in random order.</summary>
public sealed class ChestRewardLogic(string configJson) : IChestRewardLogic
{
    /// <summary>As a skin's id: any that the player does not own yet. As a result: nothing.</summary>
    private const int None = -1;

    private readonly ChestReward[] _rewards = JsonHelper.RequireRows<ChestReward>(configJson);
    private List<int> _moneyChests = [];
    private bool _bestRewardGiven;

    public ChestReward CurrentRewardSet { get; private set; } = new();

    public int LastMoneyReward { get; private set; }

    public int OpenedChests { get; private set; }

    public bool IsBestRewardLeft => Best.Type switch
    {
        RewardTypes.Character => IsCharacterRewardAvailable(CurrentRewardSet),
        RewardTypes.Gun => IsGunRewardAvailable(CurrentRewardSet),
        RewardTypes.Helicopter => IsHelicopterRewardAvailable(CurrentRewardSet),
        _ => true,
    };

    private BestRewardConfig Best => CurrentRewardSet.BestReward;

    private static IEnumerable<Outfit> WinnableOutfits =>
        RewardResolver.GetOrderCharacters().Select(GlobalSettings.GetCharacterInfos().FindById).OfType<Outfit>();

    private SourceType Source => OpenedChests == 1 ? SourceType.Free : SourceType.Ads;

    /// <summary>The chest table of a setting; the built-in one when that cannot be read.</summary>
    public static string TableOf(string key) => RemoteConfigWrapper.Parsed(key, json =>
    {
        JsonHelper.RequireRows<ChestReward>(json);
        return json;
    });

    public static bool IsCharacterRewardAvailable(ChestReward set) =>
        IsAvailable(set, WinnableOutfits, GlobalSettings.IsCharacterSkinOpen);

    public static bool IsGunRewardAvailable(ChestReward set) =>
        IsAvailable(set, GlobalSettings.GetWeaponInfos(), GlobalSettings.IsWeaponSkinOpen);

    public static bool IsHelicopterRewardAvailable(ChestReward set) =>
        IsAvailable(set, GlobalSettings.GetOwnableHelicopterInfos(), GlobalSettings.IsHelicopterSkinOpen);

    public void SelectCurrentRewardSet()
    {
        Log.Info($"Chest reward sets: {_rewards.Length}");
        var left = Rand.Value * _rewards.Sum(set => set.P);
        CurrentRewardSet = _rewards.FirstOrDefault(set => left > 0 && (left -= set.P) <= 0) ?? _rewards[^1];
        _moneyChests = [.. CurrentRewardSet.Chests];
    }

    public void ResetCurrentRewardSet()
    {
        CurrentRewardSet = new();
        _moneyChests = [];
    }

    /// <summary>Once the set's chances are used up, the next opening is sure to hold the best reward.</summary>
    public bool OpenChest()
    {
        OpenedChests++;
        return !_bestRewardGiven && (OpenedChests > Best.ChestsP.Length || Rand.Value <= Best.ChestsP[OpenedChests - 1]);
    }

    public int GiveReward(bool isBestReward)
    {
        if (isBestReward)
            return GiveBestReward();
        if (_moneyChests.Count == 0)
            return None;

        LastMoneyReward = Rand.Pick(_moneyChests);
        _moneyChests.Remove(LastMoneyReward);
        return LastMoneyReward;
    }

    public string GetCurrentRewardType() => CurrentRewardSet.DefaultRewardType;

    public int GetCurrentRewardAmount() => LastMoneyReward;

    public string GetBestRewardType() => Best.Type;

    public int GetBestRewardAmount() => Best.Value;

    public void AddGears(int gearsAmount) => GearsAgent.ChangeRealGearsCount(gearsAmount, GearsChangeSource.Boss, silent: true);

    public void AddShields(int shieldAmount) =>
        ShieldsAgent.ChangeRealShieldsCount(shieldAmount, SieldsChangeSource.Boss, silent: true);

    /// <summary>Whether the set's best reward would be a skin that is new to the player.</summary>
    private static bool IsAvailable(ChestReward set, IEnumerable<ISkinInfo> all, Func<int, bool> isOwned) =>
        set.BestReward.Value == None ? all.Any(skin => !isOwned(skin.Id)) : !isOwned(set.BestReward.Value);

    /// <summary>Grants a skin at once; an amount is left for the chests to credit.</summary>
    private int GiveBestReward()
    {
        _bestRewardGiven = true;
        Log.Info("best reward");
        return Best.Type switch
        {
            RewardTypes.Gun => GiveWeaponReward(),
            RewardTypes.Character => GiveCharacterReward(),
            RewardTypes.Helicopter => GiveHelicopterReward(),
            _ => None,
        };
    }

    private int GiveWeaponReward() => GiveSkin(
        GlobalSettings.GetWeaponSkinInfo,
        GlobalSettings.GetWeaponInfos(),
        GlobalSettings.IsWeaponSkinOpen,
        gun => RewardResolver.GiveWeapon(gun, Source));

    private int GiveCharacterReward() => GiveSkin(
        GlobalSettings.GetCharacterSkinInfo,
        WinnableOutfits,
        GlobalSettings.IsCharacterSkinOpen,
        part => RewardResolver.GiveCharacter(part, Source));

    private int GiveHelicopterReward() => GiveSkin(
        GlobalSettings.GetHelicopterSkinInfo,
        GlobalSettings.GetOwnableHelicopterInfos(),
        GlobalSettings.IsHelicopterSkinOpen,
        helicopter => RewardResolver.GiveHelicopter(helicopter, Source));

    private int GiveSkin<T>(Func<int, T?> byId, IEnumerable<T?> all, Func<int, bool> isOwned, Action<T> grant) where T : class, ISkinInfo
    {
        var candidates = all.OfType<T>().Where(skin => !isOwned(skin.Id)).ToList();
        if (Best.Value == None && candidates.Count == 0)
            return GiveCompensation();
        if ((Best.Value == None ? Rand.Pick(candidates) : byId(Best.Value)) is not { } prize)
            return None;

        grant(prize);
        return prize.Id;
    }

    /// <summary>With no skin left to win, the best reward becomes all the set's amounts together.</summary>
    private int GiveCompensation()
    {
        var compensation = Best with { Type = CurrentRewardSet.DefaultRewardType, Value = CurrentRewardSet.Chests.Sum() };
        CurrentRewardSet = CurrentRewardSet with { BestReward = compensation };
        return compensation.Value;
    }

    /// <summary>One set of a chest table.</summary>
    public sealed record ChestReward
    {
        public BestRewardConfig BestReward { get; init; } = new();

        /// <summary>The amounts of the ordinary openings.</summary>
        public int[] Chests { get; init; } = [];

        /// <summary>The set's weight in the draw.</summary>
        public float P { get; init; }

        public string DefaultRewardType { get; init; } = RewardTypes.Money;
    }

    /// <summary>A set's best reward.</summary>
    public sealed record BestRewardConfig
    {
        public string Type { get; init; } = RewardTypes.Money;

        /// <summary>An amount, a skin's id, or -1 for any skin that the player does not own.</summary>
        public int Value { get; init; }

        /// <summary>For each opening in turn, the chance that it holds this reward.</summary>
        public float[] ChestsP { get; init; } = [];
    }
}
