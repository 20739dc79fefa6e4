/*
 * Runs the gun shop that follows a win. InitSlots fills the plate that suits the number of guns,
 * while Init schedules the exit and decides whether gears must be explained or unlocked. A
 * purchase travels from slot to plate to OnWeaponObtained, which may refill the shop. Finish logs
 * the result, withdraws the guns and raises Finished.
 */
using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.Presentation;
using Vantors.Game.State;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Offers;
using Weapon = Vantors.Game.Config.Customization.WeaponCustomizationConfig.SkinInfo;

namespace Vantors.Game.Ui.Results.Shop;

/// <summary>Offers one or two guns after a win, and explains gears when the first gun is priced in them.</summary>
public sealed class WeaponShop : Behaviour
{
    private WinScreen _parentScreen = null!;
    private WeaponShopPlate _currentPlate = null!;
    private List<Weapon> _offeredSkins = [];

    public event Action? Finished;

    /// <summary>Gears are on offer from now on. Where they are explained, it is raised after the explanation.</summary>
    public event Action? GearsOfferUnlocked;

    public required ButtonNoThanks NoThanksButton { get; init; }
    public required WeaponShopPlate TwoSlotsPlate { get; init; }
    public required WeaponShopPlate OneSlotPlate { get; init; }
    public required WeaponShopPlate ComingSoonPlate { get; init; }

    public async Task Init(WinScreen screen)
    {
        _parentScreen = screen;
        // Scheduled before the tutorial is awaited, so the exit does not depend on it.
        this.After(RemoteConfigWrapper.DelayContinue, ShowExit);
        InitSlots();
        // Reads the guns that InitSlots has just chosen, so it has to follow that call. One gun
        // with a gears price is enough.
        var teachesGears = !Var.IsTutorialComplete(TutorialType.GearsTutorial)
            && _offeredSkins.Any(gun => WeaponCostConfigs.Instance.GetGearsCost(gun.Name) > 0);
        if (teachesGears)
        {
            var tutorial = await ScreenManager.Instance.Show(UIScreens.GearsTutorialScreen).WaitAsync(Alive);
            tutorial.onClose += _ => ShowWhereGearsComeFrom().Forget(this);
            // Recorded once the tutorial is open, not when it closes, so leaving halfway does not
            // bring it back.
            Var.CompleteTutorial(TutorialType.GearsTutorial);
        }

        // Nothing to do if gears are unlocked already, or if no tutorial was shown and no gears
        // guns can appear yet.
        if (Var.GearsOfferUnlocked || !(teachesGears || GunShopResolver.CanShowGearsGuns()))
            return;

        Var.GearsOfferUnlocked = true;
        // After a tutorial the event is left to ShowWhereGearsComeFrom, which raises it once the
        // popup is open.
        if (!teachesGears)
            GearsOfferUnlocked?.Invoke();
    }

    private async Task ShowWhereGearsComeFrom()
    {
        // The tutorial may close after the shop is gone; this stops a popup from opening then.
        Alive.ThrowIfCancellationRequested();
        var popup = await ScreenManager.Instance.Show(UIScreens.NotEnoughGears);
        ((NotEnoughGearsScreen)popup).SetTutorial();
        GearsOfferUnlocked?.Invoke();
    }

    private void InitSlots()
    {
        _offeredSkins = GunShopResolver.GetShopSlots();
        _currentPlate = _offeredSkins.Count switch
        {
            0 => ComingSoonPlate,
            1 => OneSlotPlate,
            _ => TwoSlotsPlate,
        };
        // A refill passes here again, so every plate is unhooked and emptied before one is filled.
        // Otherwise a purchase could be reported twice.
        foreach (var plate in (WeaponShopPlate[])[TwoSlotsPlate, OneSlotPlate, ComingSoonPlate])
        {
            plate.WeaponObtained -= OnWeaponObtained;
            plate.DeInit();
            plate.Object.SetActive(plate == _currentPlate);
        }

        _currentPlate.WeaponObtained += OnWeaponObtained;
        _currentPlate.Init(_offeredSkins);
    }

    private void OnWeaponObtained()
    {
        // Without this setting a bought gun stays on display as equipped, and the slots are not
        // refilled.
        if (GlobalSettings.InfiniteGunshop)
            InitSlots();
    }

    private void ShowExit()
    {
        _parentScreen.OnBackButtonPressed += Finish;
        NoThanksButton.Object.SetActive(true);
        NoThanksButton.SetBig();
        NoThanksButton.Button.Clicked += Finish;
        NoThanksButton.Text = LocalisedString.GetLocalisedString("winscreen_guns_exit");
    }

    // The tutorial lies over the shop without hiding it.
    private void Finish()
    {
        LogAnalytics.LogShopResult(_offeredSkins.Count, _offeredSkins, _currentPlate.WeaponsObtained);
        // Both ways out are unhooked before Finished is raised, so a second press cannot end the
        // shop twice.
        _parentScreen.OnBackButtonPressed -= Finish;
        NoThanksButton.Button.Clicked -= Finish;
        _currentPlate.DeInit();
        Finished?.Invoke();
    }
}
