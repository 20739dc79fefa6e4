using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Results.Plates;

/// <summary>Names the coins that a video adds, and may offer them twice.</summary>
public class RewardPlateSoft : RewardPlateBase
{
    public const string Increase = "Increase";

    /// <summary>The animator's state of rest, so that a popup that interrupts it cannot keep the button away.</summary>
    public const string IncreaseFinished = "IncreaseFinished";

    public required Label ExtraSoftTextField { get; init; }
    public required Animator MoneyPlateAnimator { get; init; }

    protected override int AdsCount => RemoteConfigWrapper.WinscreenDoubleRewardEnabled == 1 ? 2 : 1;

    public override void Init(int earnedMoney, string adPlaceSoft, string adPlaceGears)
    {
        base.Init(earnedMoney, adPlaceSoft, adPlaceGears);
        ExtraSoftTextField.Text = $"<sprite name=coin>+{GetExtraMoney()}";
    }

    protected override void Refill() => PlayRefill().Forget(this);

    private async Task PlayRefill()
    {
        ExtraButton.Button.Interactable = false;
        ExtraButton.Disable();
        MoneyPlateAnimator.Play(Increase);
        await MoneyPlateAnimator.Reaches(IncreaseFinished, Alive);
        ExtraButton.PlayInAnimation();
        ExtraButton.Button.Interactable = true;
    }
}

/// <summary>Adds the same number of coins whatever the level paid.</summary>
public sealed class RewardPlateSoftFixedReward : RewardPlateSoft
{
    protected override int GetExtraMoney() => RemoteConfigWrapper.WinscreenSoftRewardCount;
}
