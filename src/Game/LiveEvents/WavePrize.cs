using Vantors.Game.Config;
using Vantors.Game.Economy;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Outfit = Vantors.Game.Config.Customization.CharacterCustomizationConfig.SkinInfo;

namespace Vantors.Game.LiveEvents;

/// <summary>What a finished wave pays: a part of the outfit or coins, and gears.</summary>
public sealed record WavePrize(Outfit? Part, int Coins, int Gears)
{
    private const string ItemId = "event_reward";

    /// <summary>The wave before the current one has been won, and not paid yet. This outlasts the event.</summary>
    public static bool IsDue =>
        EventUtils.GetCurrentLevelInWave() == 1 && Var.EventWaveRewardsGot < EventUtils.GetCurrentWave() - 1
        && !Var.NeonCityEventWinAnimationPlayed;

    /// <summary>A wave without a known part pays coins.</summary>
    public static WavePrize Of(int wave)
    {
        var id = Var.CurrentEventSkinRewards.Skip(wave - 1).FirstOrDefault(EventRewards.Coins);
        var part = GlobalSettings.GetCharacterInfos().FirstOrDefault(part => part.Id == id);
        return new WavePrize(
            part,
            part is null ? RemoteConfigWrapper.EventWaveMoneyRewards.ElementAtOrDefault(wave - 1) : 0,
            RemoteConfigWrapper.EventWaveGearsRewards.ElementAtOrDefault(wave - 1));
    }

    /// <summary>For an event that ended before the player came back to its lobby.</summary>
    public static void GiveIfDue()
    {
        if (!IsDue)
            return;

        Of(EventUtils.GetPrevLevelWave()).GiveReward();
        Var.NeonCityEventWinAnimationPlayed = true;
    }

    public void GiveReward()
    {
        if (Part is { } part)
        {
            RewardResolver.SetCharacterOwned(part, SourceType.Free, "event_reward_screen");
            part.Select();
        }

        var isCash = RemoteConfigWrapper.EventMoneyInsteadOfGearsRewards;
        MoneyAgent.ChangeMoneyAmount(Coins + (isCash ? Gears : 0), MoneyAgent.MoneyChangeSource.Event, ItemId);
        if (!isCash)
            GearsAgent.ChangeRealGearsCount(Gears, GearsAgent.GearsChangeSource.EventWaveReward);
        Var.EventWaveRewardsGot++;
    }
}
