using Vantors.Engine.Screens;
using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.Economy;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.LiveEvents;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Ui.Wardrobe.Previews;
using Outfit = Vantors.Game.Config.Customization.CharacterCustomizationConfig.SkinInfo;

namespace Vantors.Game.Ui.Events;

/// <summary>Shows and pays the prize of a finished wave: a part of the outfit or coins, and gears.</summary>
public sealed class EventRewardScreen : BaseScreen
{
    private const string ItemId = "event_reward";

    public required Label WaveText { get; init; }
    public required Label DescriptionText { get; init; }
    public required Button ContinueButton { get; init; }
    public required SceneObject EventCompletedRibbon { get; init; }
    public required SceneObject RewardSlot { get; init; }
    public required EventRewardScreenIcon MoneyIcon { get; init; }
    public required EventRewardScreenIcon GearsIcon { get; init; }
    public required EventRewardScreenIcon MoneyInsteadSkinIcon { get; init; }

    public override UIScreens GetScreenType() => UIScreens.EventReward;

    /// <summary>The prize is paid in the frame that first shows it. The screen can be left once this has ended.</summary>
    public async Task Init(int wave, bool isLast)
    {
        WaveText.Text = Orvane.getLocalizedString("wave_number_title", $"{wave}");
        DescriptionText.Text = Orvane.getLocalizedString(isLast ? "wait_next_event" : "event_continue_play");
        EventCompletedRibbon.SetActive(isLast);

        var prize = Prize.Of(wave);
        GiveReward(prize);
        try
        {
            await InitRewardSlot(prize, tier: wave - 1);
        }
        finally
        {
            ContinueButton.Clicked += Close;
        }
    }

    private static void GiveReward(Prize prize)
    {
        if (prize.Part is { } part)
        {
            RewardResolver.SetCharacterOwned(part, SourceType.Free, "event_reward_screen");
            part.Select();
        }

        var isCash = RemoteConfigWrapper.EventMoneyInsteadOfGearsRewards;
        MoneyAgent.ChangeMoneyAmount(prize.Coins + (isCash ? prize.Gears : 0), MoneyAgent.MoneyChangeSource.Event, ItemId);
        if (!isCash)
            GearsAgent.ChangeRealGearsCount(prize.Gears, GearsAgent.GearsChangeSource.EventWaveReward);
        LogAnalytics.LogEventStatus("reward");
        Var.EventWaveRewardsGot++;
    }

    private async Task InitRewardSlot(Prize prize, int tier)
    {
        var isCash = RemoteConfigWrapper.EventMoneyInsteadOfGearsRewards;
        MoneyInsteadSkinIcon.Object.SetActive(prize.Part is null);
        MoneyInsteadSkinIcon.Init(prize.Coins, tier);
        MoneyIcon.Object.SetActive(isCash);
        GearsIcon.Object.SetActive(!isCash);
        (isCash ? MoneyIcon : GearsIcon).Init(prize.Gears, tier);
        if (prize.Part is { } part)
            await new CharacterSkinInfoCustomizeAdapter(part).BuildPreview(RewardSlot, isMask: false).WaitAsync(Alive);
    }

    private sealed record Prize(Outfit? Part, int Coins, int Gears)
    {
        /// <summary>A wave without a known part pays coins.</summary>
        public static Prize Of(int wave)
        {
            var id = Var.CurrentEventSkinRewards.Skip(wave - 1).FirstOrDefault(EventRewards.Coins);
            var part = GlobalSettings.GetCharacterInfos().FirstOrDefault(part => part.Id == id);
            return new Prize(
                part,
                part is null ? RemoteConfigWrapper.EventWaveMoneyRewards.ElementAtOrDefault(wave - 1) : 0,
                RemoteConfigWrapper.EventWaveGearsRewards.ElementAtOrDefault(wave - 1));
        }
    }
}

/// <summary>An amount under a heap that grows from wave to wave.</summary>
public sealed class EventRewardScreenIcon : Behaviour
{
    public required IReadOnlyList<SceneObject> RewardIcons { get; init; }

    public required Label RewardCountText { get; init; }

    public void Init(int count, int tier)
    {
        RewardCountText.Text = $"{count}";
        foreach (var (index, icon) in RewardIcons.Index())
            icon.SetActive(index == tier);
    }
}
