/*
 * Connects the video buttons of an offer and turns each accepted video into a VideoWatched event
 * with a type and an amount. It pays nothing itself; the listener, MoneyPlate, does that. Derived
 * plates vary the number of soft videos, the extra coins and what happens between two videos by
 * overriding AdsCount, GetExtraMoney and Refill.
 */
using Vantors.Game.Config;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Results.Plates;

/// <summary>Offers to triple the level's coins for one video, and gears for another if it has a <see cref="Gears"/> offer.</summary>
public class RewardPlateBase : Behaviour
{
    private int _earnedMoney;

    public event Action<RewardedType, int>? VideoWatched;

    public required SimpleRewardedButtonHandler ExtraButton { get; init; }
    public GearsOffer? Gears { get; init; }
    public int AdsRemaining { get; private set; }

    protected virtual int AdsCount => 1;

    /// <summary>
    /// Adds handlers without removing earlier ones, so it is to run once per plate.
    /// </summary>
    public virtual void Init(int earnedMoney, string adPlaceSoft, string adPlaceGears)
    {
        _earnedMoney = earnedMoney;
        AdsRemaining = AdsCount;
        ExtraButton.Init(adPlaceSoft);
        ExtraButton.VideoWatched += OnRewardedSoftVideoWatched;
        SetButtonsPump(false);
        if (Gears is null)
            return;

        Gears.ExtraGearsTextField.Text = $"<sprite name=gear>+{RemoteConfigWrapper.WinscreenGearsRewardCount}";
        Gears.ExtraGearsButton.Init(adPlaceGears);
        Gears.ExtraGearsButton.VideoWatched += OnRewardedGearsVideoWatched;
    }

    public void SetButtonsPump(bool pump)
    {
        ExtraButton.SetShouldPump(pump);
        Gears?.ExtraGearsButton.SetShouldPump(pump);
    }

    /// <summary>
    /// The level's own coins are paid separately, so tripling adds two shares: 100 earned gives 200
    /// extra and 300 in all.
    /// </summary>
    protected virtual int GetExtraMoney() => 2 * _earnedMoney;

    /// <summary>A video was used, and there is another.</summary>
    protected virtual void Refill() { }

    private void OnRewardedSoftVideoWatched(bool success)
    {
        if (!success || AdsRemaining == 0)
            return;

        // Counted down before the event is raised. With two videos, the first leaves 1 and refills
        // the button, the second leaves 0 and hides it.
        if (--AdsRemaining == 0)
            ExtraButton.Object.SetActive(false);
        else
            Refill();
        VideoWatched?.Invoke(RewardedType.Soft, GetExtraMoney());
    }

    private void OnRewardedGearsVideoWatched(bool success)
    {
        if (!success)
            return;

        // Gears is set whenever this handler runs, since Init subscribes it only then.
        // Unsubscribing is what limits this offer to one video.
        Gears!.ExtraGearsButton.VideoWatched -= OnRewardedGearsVideoWatched;
        Gears.ExtraGearsButton.Object.SetActive(false);
        VideoWatched?.Invoke(RewardedType.Gears, RemoteConfigWrapper.WinscreenGearsRewardCount);
    }
}
