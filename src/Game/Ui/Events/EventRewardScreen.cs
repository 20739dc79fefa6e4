using Vantors.Engine.Screens;
using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.LiveEvents;
using Vantors.Game.Publisher;
using Vantors.Game.Ui.Wardrobe.Previews;

namespace Vantors.Game.Ui.Events;

/// <summary>Shows and pays the prize of a finished wave: a part of the outfit or coins, and gears.</summary>
public sealed class EventRewardScreen : BaseScreen
{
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

        var prize = WavePrize.Of(wave);
        prize.GiveReward();
        LogAnalytics.LogEventStatus("reward");
        try
        {
            await InitRewardSlot(prize, tier: wave - 1);
        }
        finally
        {
            ContinueButton.Clicked += Close;
        }
    }

    private async Task InitRewardSlot(WavePrize prize, int tier)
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
