/*
 * Shows the coins of a won level, counts them up and pays them once the plate has come to rest.
 * SetupMoneyToAdd has to run before Init, because the count-up and the rewarded plate both use the
 * amounts that it stores. A rewarded plate only reports a watched video; OnVideoWatched then
 * grants the coins or gears here, and their icons fly shortly afterwards.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Tweens;
using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.Economy;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Ui.Currencies;
using Vantors.Game.Ui.Elements;
using WinResultData = Vantors.Game.LevelFlow.Endings.CommonWinLogic.WinResultData;

namespace Vantors.Game.Ui.Results.Plates;

/// <summary>Shows the level's coins and pays them exactly once. Its rewarded form offers more for a video.</summary>
public sealed class MoneyPlate : Behaviour
{
    private const float DelayBeforeX3Money = 0.2f;
    private const float CountSeconds = 0.5f;

    private ConsumeHeaders _headers;
    private RewardPlateBase? _rewardedPlate;

    /// <summary>What the plate shows: the level's coins and every extra.</summary>
    private int _earnedMoney;

    public required Animator PlateAnimator { get; init; }
    public required Label DefaultMoneyTextField { get; init; }
    public required Label EnemiesText { get; init; }
    public required Label HostagesText { get; init; }
    public required FlyingMoney FlyingMoney { get; init; }
    public required Template FlyMoneyTemplate { get; init; }
    public required Template FlyGearsTemplate { get; init; }

    /// <summary>Holds the rewarded plates.</summary>
    public required SceneObject OffersRow { get; init; }

    /// <summary>The remote setting picks one by its place in this list.</summary>
    public required IReadOnlyList<RewardedPlate> RewardedPlates { get; init; }

    /// <summary>Shows the gears of a video, and lets them fly.</summary>
    public required FlyingMoney DefaultGearsPlate { get; init; }

    public required Label DefaultGearsTextField { get; init; }

    public int LevelMoney { get; private set; }

    public WinResultData Result { get; private set; }

    /// <summary>
    /// Copies the owed coins once. The label, the rewarded offer and the flight all start from this
    /// copy, so they agree with each other even after WinDues has paid.
    /// </summary>
    public void SetupMoneyToAdd(WinResultData result)
    {
        LevelMoney = Var.OwedCoins;
        _earnedMoney = LevelMoney;
        Result = result;
        EnemiesText.Text = $"{result.EnemiesCount}";
        HostagesText.Text = $"{result.HostagesCount}";
    }

    /// <summary>
    /// Without isX3 the row of offers is hidden and _rewardedPlate stays null, which PayWhenShown
    /// allows for.
    /// </summary>
    public void Init(bool isX3, ConsumeHeaders headers)
    {
        _headers = headers;
        OffersRow.SetActive(isX3);
        if (isX3)
            ShowRewardedPlate(ChooseRewardedPlate());
        CountUp(from: 0);
        PayWhenShown().Forget(this);
    }

    private RewardedPlate ChooseRewardedPlate()
    {
        // An index outside the list, negative ones included, gives null here, so the first plate
        // is used. The list must not be empty.
        var chosen = RewardedPlates.ElementAtOrDefault(RemoteConfigWrapper.WinscreenRewardPlate) ?? RewardedPlates[0];
        // Arms are tried from the top, so once gears are unlocked the first one keeps the choice
        // whatever its type. Before that, MoneyAndGearsValue becomes the MoneyValue plate and
        // GearsValue becomes the MoneyX3 plate. First throws if the list lacks the replacement.
        return chosen.PlateType switch
        {
            _ when Var.GearsOfferUnlocked => chosen,
            RewardedPlateType.MoneyAndGearsValue => RewardedPlates.First(plate => plate.PlateType == RewardedPlateType.MoneyValue),
            RewardedPlateType.GearsValue => RewardedPlates.First(plate => plate.PlateType == RewardedPlateType.MoneyX3),
            _ => chosen,
        };
    }

    private void ShowRewardedPlate(RewardedPlate chosen)
    {
        _rewardedPlate = chosen.Plate;
        _rewardedPlate.Object.SetActive(true);
        _rewardedPlate.VideoWatched += OnVideoWatched;
        _rewardedPlate.Init(LevelMoney, OrvaneApp.AD_VIDEO_WINSCREEN_X3, OrvaneApp.AD_VIDEO_WINSCREEN_EXTRA_GEARS);
        LogAnalytics.SlotOnScreen(OrvaneApp.AD_VIDEO_WINSCREEN_X3);
        if (_rewardedPlate.Gears is not null)
            LogAnalytics.SlotOnScreen(OrvaneApp.AD_VIDEO_WINSCREEN_EXTRA_GEARS);
    }

    private async Task PayWhenShown()
    {
        // Paying and flying wait for the entrance to end. The buttons begin to pump here too, as
        // the rewarded plate's Init switched that off.
        await PlateAnimator.Reaches(PopUpStates.Idle, Alive);
        _rewardedPlate?.SetButtonsPump(true);
        WinDues.PayCoins();
        _headers.Coins(LevelMoney).Fly(FlyingMoney, FlyMoneyTemplate);
    }

    private void OnVideoWatched(RewardedType type, int amount)
    {
        if (type == RewardedType.Gears)
            GrantGears(amount);
        else
            GrantCoins(amount);
    }

    private void GrantCoins(int amount)
    {
        // Raised first, because CountUp takes its target from this field. With 100 level coins and
        // 200 from a video, it becomes 300 and the label runs from 100 to 300; a second video of
        // 200 runs it on from 300 to 500.
        _earnedMoney += amount;
        CountUp(from: _earnedMoney - amount);
        // The grant comes before the delayed flight and does not depend on it.
        MoneyAgent.ChangeMoneyAmount(amount, MoneyAgent.MoneyChangeSource.Level_Mult, WinSequence.Item, silent: true);
        var coins = _headers.Coins(amount);
        this.After(DelayBeforeX3Money, () => coins.Fly(FlyingMoney, FlyMoneyTemplate));
    }

    /// <summary>
    /// Follows the order of GrantCoins, but the label shows the whole amount at once instead of
    /// counting.
    /// </summary>
    private void GrantGears(int amount)
    {
        DefaultGearsPlate.Object.SetActive(true);
        DefaultGearsTextField.Text = $"+{amount}";
        GearsAgent.ChangeRealGearsCount(amount, GearsAgent.GearsChangeSource.Level_Mult, silent: true);
        var gears = _headers.Gears(amount);
        this.After(DelayBeforeX3Money, () => gears.Fly(DefaultGearsPlate, FlyGearsTemplate));
    }

    private void CountUp(int from)
    {
        // Puts the starting number on the label straight away, so that it does not keep its old
        // text until the tween's first update.
        Write(0);
        Tween.Value(0, 1, CountSeconds, Write).SetClock(Clock.Unscaled).BindTo(this);

        // Reads _earnedMoney at each update. From 100 to 300, a share of 0.5 shows +200.
        void Write(float share) => DefaultMoneyTextField.Text = $"+{(int)MathF.Round(Mathx.Lerp(from, _earnedMoney, share))}";
    }
}
