using Vantors.Game.Config;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LiveEvents;
using Vantors.Game.State;
using WinResultData = Vantors.Game.LevelFlow.Endings.CommonWinLogic.WinResultData;

namespace Vantors.Game.Ui.Results;

/// <summary>Which rewards follow the level that was just won. The saved level has already moved past it.</summary>
public static class WinSequence
{
    /// <summary>What analytics call the coins of a won level.</summary>
    public const string Item = "win";

    /// <summary>The first stage ends with golden chests, and then every twelfth.</summary>
    private const int GoldenStagePeriod = 12;

    /// <summary>The element that comes with the money plate.</summary>
    public enum ScreenType
    {
        None = 0,
        GunShop = 1,
        MoneyX3 = 2,
        Chests = 3,
    }

    private static int WonLevel => Var.CurrentLevel - 1;

    /// <param name="bonus">The bonus level that the player has accepted and won.</param>
    public static int CoinsFor(WinResultData result, BonusLevel? bonus) => bonus?.Reward ?? CoinsFor(result);

    /// <summary>The gears for the live event's level that was won; most pay none.</summary>
    public static int GearsForEventLevel() =>
        RemoteConfigWrapper.EventGearsLevels.Contains(EventUtils.GetTotalLevelIndex() - 1) ? RemoteConfigWrapper.EventLevelsGearsReward : 0;

    public static int CoinsFor(WinResultData result) => CoinsFor(result, LevelConfigWrapper.Instance.GetLevelType(WonLevel, isPrev: true));

    public static int CoinsFor(WinResultData result, LevelType levelType) => levelType switch
    {
        LevelType.CoverMode => ChaseCoins(result),
        LevelType.BossMode => result.BossCount * RemoteConfigWrapper.BossModeBossToMoneyMultiplier,
        LevelType.DestroyBossMode => ChaseCoins(result) + result.DestroyBossCount * RemoteConfigWrapper.DestroyBossToMoneyMultiplier,
        _ => ClassicCoins(result),
    };

    /// <summary>The rows of chests that the win brings, in their order.</summary>
    public static IEnumerable<ChestRow> ChestRows()
    {
        if (BossEventConfigWrapper.IsEventActive)
            return [ChestRow.BossEvent];

        IEnumerable<ChestRow> stage = !Var.IsEventPlayActive && ShouldShowBossReward() ? [StageRow()] : [];
        return GetCurrentScreenType() == ScreenType.Chests ? stage.Append(ChestRow.Usual) : stage;
    }

    public static ChestRow StageRow() => IsGoldenBossLevel() ? ChestRow.GoldenStage : ChestRow.BlueStage;

    /// <summary>The rewards of every row but the boss event's, which has a list of its own.</summary>
    public static string TableOf(ChestRow row) => ChestRewardLogic.TableOf(row switch
    {
        ChestRow.GoldenStage => nameof(OrvaneGameConfig.winscreen_boss_golden_chests_rewards),
        ChestRow.BlueStage => nameof(OrvaneGameConfig.winscreen_boss_blue_chests_rewards),
        _ => nameof(OrvaneGameConfig.winscreen_chests_rewards),
    });

    public static bool ShouldShowBossReward() =>
        Var.CurrentLevel >= RemoteConfigWrapper.FirstBossLevel && WonLevel % RemoteConfigWrapper.LevelsOnStage == 0;

    public static bool IsGoldenBossLevel() => (WonLevel / RemoteConfigWrapper.LevelsOnStage - 1) % GoldenStagePeriod == 0;

    public static bool ShouldShowProgress() =>
        (RewardResolver.NextCharacterSkinId() is not null || RewardResolver.NextHelicopterSkinId() is not null)
        && Var.CurrentLevel > RemoteConfigWrapper.ClothesCustomizeStartLevel;

    public static bool NeedShowGears() => Var.CanShowGearsHeader || ShouldShowBossReward() || GunShopResolver.AnyShopSlotContainsGears();

    /// <summary>Each win moves one token on in the remote sequence.</summary>
    public static ScreenType GetCurrentScreenType()
    {
        if (string.IsNullOrEmpty(RemoteConfigWrapper.WinscreenSequence))
            return ScreenType.None;

        var tokens = RemoteConfigWrapper.WinscreenSequence.Replace(" ", "").Split(',');
        var position = Var.LevelsPlayed - 1 - RemoteConfigWrapper.WinscreenSequenceStart;
        var (type, startLevel) = tokens[(position % tokens.Length + tokens.Length) % tokens.Length] switch
        {
            "x3" => (ScreenType.MoneyX3, RemoteConfigWrapper.MoneyX3StartLevel),
            "chests" => (ScreenType.Chests, RemoteConfigWrapper.ChestsStartLevel),
            "gunshop" or "" => (ScreenType.GunShop, RemoteConfigWrapper.GunShopStartLevel),
            _ => (ScreenType.None, 0),
        };
        return WonLevel >= startLevel ? type : ScreenType.None;
    }

    public static bool ShowsGunShop(ScreenType type) =>
        type == ScreenType.GunShop || (type == ScreenType.MoneyX3 && Var.CurrentLevel >= RemoteConfigWrapper.GunShopStartLevel);

    private static int ClassicCoins(WinResultData result) =>
        result.SimpleEnemiesCount * RemoteConfigWrapper.EnemiesToMoneyMultiplier
        + result.ArmoredEnemiesCount * RemoteConfigWrapper.ArmoredToMoneyMultiplier
        + result.BossCount * RemoteConfigWrapper.BossToMoneyMultiplier
        + result.HostagesCount * RemoteConfigWrapper.HostagesToMoneyMultiplier;

    private static int ChaseCoins(WinResultData result) =>
        result.SimpleEnemiesCount * RemoteConfigWrapper.EnemiesToMoneyMultiplierCover
        + result.HostagesCount * RemoteConfigWrapper.HostagesToMoneyMultiplierCover
        + result.CoverModeBigEnemiesCount * RemoteConfigWrapper.CoverModeBigEnemyToMoneyMultiplier
        + result.CoverModeStrongEnemiesCount * RemoteConfigWrapper.CoverModeStrongEnemyToMoneyMultiplier;
}
