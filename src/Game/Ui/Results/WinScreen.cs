using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LiveEvents;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Ui.Currencies;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Hud;
using Vantors.Game.Ui.Map;
using Vantors.Game.Ui.Results.Chests;
using Vantors.Game.Ui.Results.Plates;
using Vantors.Game.Ui.Results.Prizes;
using Vantors.Game.Ui.Results.Shop;
using WinResultData = Vantors.Game.LevelFlow.Endings.CommonWinLogic.WinResultData;

namespace Vantors.Game.Ui.Results;

/// <summary>
/// The level-complete screen. It runs a chain of rewards: a stage's chests, the bar of the next skin, and then the level's coins
/// together with the gun shop, the chests or a plain way on.
/// </summary>
public sealed class WinScreen : BaseScreen
{
    private const float DelayBetweenElements = 0.3f;

    /// <summary>The extra seconds that the stage's progress gets to be seen, if it is shown.</summary>
    private const float StageDelayBeforeProgress = 0.75f;
    private const float StageDelayBeforeCoins = 1.25f;

    private ConsumeHeaders _headers;

    /// <summary>What the back key does. An element adds its way out as soon as it may be left.</summary>
    public event Action? OnBackButtonPressed;

    public required WinScreenHeader Header { get; init; }
    public required Progress Progress { get; init; }
    public required ChestOffer ChestOffer { get; init; }
    public required BossChestOffer BossChestOffer { get; init; }
    public required ChestOffer BossEventChestOffer { get; init; }
    public required GearsPlate GearsPlate { get; init; }
    public required WeaponShop WeaponShop { get; init; }
    public required MoneyPlate MoneyPlate { get; init; }
    public required Button ContinueButton { get; init; }
    public required Label ContinueButtonTextField { get; init; }
    public required Animator ContinueButtonAnimator { get; init; }
    public required SceneObject MoneyParent { get; init; }
    public required SceneObject GearsParent { get; init; }
    public required SceneObject ShieldParent { get; init; }
    public required MapGpsScreen MapGps { get; init; }

    public override UIScreens GetScreenType() => UIScreens.LevelCompleteScreen;

    public override Task Show()
    {
        Var.CanShowGearsHeader = WinSequence.NeedShowGears();
        Var.ShieldBoosterOfferShown = true;
        var shown = base.Show();
        _headers = new ConsumeHeaders(
            GetUIComponent(UIComponents.Money)?.Get<ConsumeHeader_Money>(),
            GetUIComponent(UIComponents.Gears)?.Get<ConsumeHeader_Gears>(),
            GetUIComponent(UIComponents.Shield)?.Get<ConsumeHeader_Shield>());
        return shown;
    }

    /// <summary>Starts the chain for the level that was won, when the saved level has already moved on.</summary>
    /// <param name="bonus">The bonus level that the player has accepted and won.</param>
    public void Init(int levelNum, LevelType levelType, WinResultData winResultData, BonusLevel? bonus = null, bool isEvent = false)
    {
        _headers.MoneyHeaderMoney?.Init();
        _headers.ConsumeHeaderGears?.Init();
        _headers.ConsumeHeaderShield?.Init();
        Header.Init(levelNum, levelType, winResultData, bonus, isEvent);
        AudioManager.Play(Sounds.GameWin);
        if (BossEventConfigWrapper.IsEventActive)
        {
            this.After(DelayBetweenElements, ShowBossEventChests);
            return;
        }

        MoneyPlate.SetupMoneyToAdd(winResultData);
        if (isEvent)
            PayEventGears();
        else if (WinSequence.ShouldShowBossReward())
            this.After(DelayBetweenElements, ShowBossChests);
        else
            GoOnToProgress();
    }

    /// <summary>Covers the screen with the map, for the scenario of the level that was won. It is no link of the chain.</summary>
    public void InitMapGps()
    {
        MapGps.Object.SetActive(true);
        MapGps.Finished += () => MapGps.Object.SetActive(false);
        MapGps.Init(StagePlace.Of(Var.CurrentLevel - 1), isVeryFirstShow: Var.CurrentLevel == RemoteConfigWrapper.LevelsOnStage + 1);
    }

    public override void Close()
    {
        if (TrySettle())
            base.Close();
    }

    protected override bool ShouldHideOrvaneBanner() => true;

    protected override Dictionary<UIComponents, SceneObject> GetUsedComponentsDictionary()
    {
        Dictionary<UIComponents, SceneObject> parents = [];
        parents[UIComponents.Money] = MoneyParent;
        parents[UIComponents.Shield] = ShieldParent;
        if (Var.CanShowGearsHeader || BossEventConfigWrapper.IsEventActive)
            parents[UIComponents.Gears] = GearsParent;
        return parents;
    }

    protected override void OnBack() => OnBackButtonPressed?.Invoke();

    // A player can leave for the lobby, too, where the coins are counted before the next level pays the rest.
    protected override void OnDestroy() => WinDues.PayCoins();

    private void ShowBossEventChests()
    {
        var bossEvent = LevelServices.BossEventConfigWrapper;
        bossEvent.Complete();
        if (bossEvent.GetChestsGroup() is not { } chests)
        {
            ShowContinue();
            return;
        }

        BossEventChestOffer.Object.SetActive(true);
        BossEventChestOffer.Paid += () =>
        {
            if (WinDues.StrikeOff(ChestRow.BossEvent))
                bossEvent.NextChestsGroup();
        };
        BossEventChestOffer.Finished += Close;
        BossEventChestOffer.Init(this, _headers, chests);
    }

    private void PayEventGears()
    {
        if (Var.OwedGears == 0)
        {
            OnProgressFinished();
            return;
        }

        GearsPlate.Finished += OnProgressFinished;
        this.After(DelayBetweenElements, () => GearsPlate.Init(_headers.ConsumeHeaderGears));
    }

    private void ShowBossChests()
    {
        var row = WinSequence.StageRow();
        BossChestOffer.Object.SetActive(true);
        BossChestOffer.Paid += () => WinDues.StrikeOff(row);
        BossChestOffer.Finished += () =>
        {
            // Its card disappears during the pause before what comes next.
            this.After(DelayBetweenElements, () => BossChestOffer.Object.SetActive(false));
            GoOnToProgress();
        };
        BossChestOffer.Init(this, _headers, WinSequence.TableOf(row), isGoldenLevel: row == ChestRow.GoldenStage);
    }

    private void GoOnToProgress()
    {
        if (WinSequence.ShouldShowProgress())
            this.After(DelayBetweenElements + (LevelProgressScreen.IsShowed ? StageDelayBeforeProgress : 0), ShowProgress);
        else if (LevelProgressScreen.IsShowed)
            this.After(DelayBetweenElements + StageDelayBeforeCoins, OnProgressFinished);
        else
            OnProgressFinished();
    }

    private void ShowProgress()
    {
        Progress.Object.SetActive(true);
        Progress.Finished += OnProgressFinished;
        Progress.Init(this);
    }

    private void OnProgressFinished()
    {
        LevelProgressScreen.HideProgress();
        this.After(DelayBetweenElements, ShowSequenceElement);
    }

    private void ShowSequenceElement()
    {
        Progress.Object.SetActive(false);
        var type = WinSequence.GetCurrentScreenType();
        MoneyPlate.Object.SetActive(true);
        MoneyPlate.Init(isX3: type == WinSequence.ScreenType.MoneyX3, _headers);
        if (type == WinSequence.ScreenType.Chests)
            ShowChests();
        else if (WinSequence.ShowsGunShop(type))
            ShowGunShop();
        else
            ShowContinue();
    }

    private void ShowChests()
    {
        ChestOffer.Object.SetActive(true);
        ChestOffer.Paid += () => WinDues.StrikeOff(ChestRow.Usual);
        ChestOffer.Finished += Close;
        ChestOffer.Init(this, _headers, WinSequence.TableOf(ChestRow.Usual));
    }

    private void ShowGunShop()
    {
        WeaponShop.Object.SetActive(true);
        WeaponShop.Finished += Close;
        WeaponShop.Init(this).Forget(this);
    }

    private void ShowContinue()
    {
        OnBackButtonPressed += Close;
        ContinueButton.Object.SetActive(true);
        ContinueButton.Clicked += Close;
        ContinueButtonTextField.Text = LocalisedString.GetLocalisedString("winscreen_continue");
        ContinueButtonAnimator.PlayButtonIn();
        ContinueButtonAnimator.SetBool(ButtonParameters.IsPump, true);
    }
}
