using Vantors.Engine.Screens;
using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Menus;

/// <summary>The lobby that lies over a level until the player starts it, with the ways to the three skin screens.</summary>
public sealed class MainMenu : BaseScreen
{
    public event Action? StartClicked;

    public required Button StartButton { get; init; }

    /// <summary>Holds the bottom buttons.</summary>
    public required SceneObject CustomizeUi { get; init; }

    public required LockableButton BankButton { get; init; }

    public required LockableButton GarageButton { get; init; }

    public required LockableButton LookButton { get; init; }

    public required LockableButton GunsButton { get; init; }

    public required LockableButton MapButton { get; init; }

    public required LuremarkPrefab Luremark { get; init; }

    public static void UpdateBottomButtonUnlock(LockableButton button, bool unlocked) => button.SetLocked(!unlocked);

    public override UIScreens GetScreenType() => UIScreens.MainMenu;

    public override async Task Show()
    {
        await base.Show();
        StartButton.Clicked += () => StartClicked?.Invoke();
        GarageButton.Button.Clicked += () => Open("Helicopter", UIScreens.HelicopterCustomiseScreen);
        LookButton.Button.Clicked += () => Open("Outfits", UIScreens.CharactersScreen);
        GunsButton.Button.Clicked += () => Open("Guns", UIScreens.GunsScreen);
        SetupButtons();
    }

    public override void Activate()
    {
        base.Activate();
        UpdateLuremark();
        SetupButtons();
    }

    public override void Deactivate()
    {
        Luremark.Hide();
        base.Deactivate();
    }

    protected override bool ShouldHideOrvaneBanner() => true;

    protected override void OnStart() => UpdateLuremark();

    private void SetupButtons()
    {
        var helicopters = GlobalSettings.IsHelicopterCustomiseOpen();
        var outfits = Var.CurrentLevel >= RemoteConfigWrapper.UnlockLevelOutfits && GlobalSettings.IsCharacterCustomizeOpen();
        var guns = Var.CurrentLevel >= RemoteConfigWrapper.UnlockLevelGuns && GlobalSettings.IsGunCustomizeOpen();
        CustomizeUi.SetActive(helicopters || outfits || guns);
        UpdateBottomButtonUnlock(BankButton, false);
        UpdateBottomButtonUnlock(GarageButton, helicopters);
        UpdateBottomButtonUnlock(LookButton, outfits);
        UpdateBottomButtonUnlock(GunsButton, guns);
        UpdateBottomButtonUnlock(MapButton, false);
    }

    private void UpdateLuremark()
    {
        if (!RemoteConfigWrapper.ShowLuremark)
            Luremark.Object.SetActive(false);
        else if (Orvane.IsRateAppPopupShown())
            Luremark.Show();
        else
            Luremark.Hide();
    }

    private void Open(string element, UIScreens screen)
    {
        LogAnalytics.LogClick("MainMenu", element);
        ScreenManager.Instance.Show(screen).Forget(this);
    }
}
