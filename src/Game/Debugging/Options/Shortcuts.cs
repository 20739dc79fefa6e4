/*
 * Builds the buttons that close the debug menu and open another screen. Availability comes from
 * HasRoom and is fixed when the option is made. Plain screens go through To, which closes the menu
 * first; the map, win and gun offer screens are shown first and the menu closes after them. The
 * buttons made with Command.Idle are unavailable and have an empty action.
 */
using Vantors.Game.Debugging.Menus;
using Vantors.Game.Economy.Boosters;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LevelFlow;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Map;
using Vantors.Game.Ui.Offers;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Debugging.Options;

/// <summary>The options that leave a menu, most of them for a screen out of its usual turn.</summary>
internal sealed class Shortcuts(BaseDebugMenu menu)
{
    public static Command NextLevel => Command.Idle("Next Level");

    public static Command NextBossLevel => Command.Idle("Next Boss Level");

    public static Command RestartLevel => Command.Idle("Restart Level");

    public static Command ChestRoom => Command.Idle("Chest Room");

    public static Command ShowConsole => Command.Idle("Console");

    public Command WinLevel => new("Win Level", menu.CloseWithoutRestart);

    public Command LoseLevel => new("Lose Level", menu.CloseWithoutRestart);

    public Command RateGame => To("Rate Game", UIScreens.StoreRateGameScreen);

    public Command Settings => To("Settings Screen", UIScreens.SettingsScreen);

    public Command Customize => To("Customize Screen", UIScreens.GunsScreen);

    /// <summary>
    /// Besides room for a screen, the current level must have a place on the map.
    /// </summary>
    public Command Map => new("Map screen", ShowMap) { IsAvailable = HasRoom && StagePlace.Of(Var.CurrentLevel).IsOnMap };

    public Command WinScreen => new("Win Screen", () => ShowWinScreen().Forget(menu)) { IsAvailable = HasRoom };

    /// <summary>
    /// The first item has an empty caption and arrives as -1, which OfferGun treats as the first
    /// gun.
    /// </summary>
    public Choice TryGunDropdown =>
        Choice.OrNone("Try Gun", "", GlobalSettings.GetWeaponInfos().Select(gun => gun.Name), -1, (gun, _) => OfferGun(gun).Forget(menu))
            with
        { IsAvailable = HasRoom };

    private static ScreenManager Screens => ScreenManager.Instance;

    /// <summary>The screens need a level, and none that is in the middle of its own steps, which would not survive being hidden.</summary>
    private static bool HasRoom => Scene.FindFirst<ILevelController>() is not null
        && !Scene.FindAll<BaseScreen>().Exists(screen => screen is Ui.Results.WinScreen or LoseScreen or OfferScreen or PopupScreen);

    /// <summary>
    /// The menu is closed before the screen is requested, and without a restart, so the running
    /// level stays.
    /// </summary>
    private Command To(string label, UIScreens screen) => new(label, () =>
    {
        menu.CloseWithoutRestart();
        Screens.Show(screen).Forget();
    })
    {
        IsAvailable = HasRoom,
    };

    private void ShowMap()
    {
        Screens.Show(UIScreens.MapGpsScreen).Forget();
        menu.Close();
    }

    private async Task ShowWinScreen()
    {
        // Init needs the finished screen, hence the wait. The menu closes only after Init, so if
        // showing the screen fails, the menu is still open.
        var screen = await Screens.Show<WinScreen>(UIScreens.LevelCompleteScreen);
        var type = LevelConfigWrapper.Instance.GetLevelType(Var.CurrentLevel);
        // The result data is left at its default, as no level was actually won.
        screen.Init(Var.CurrentLevel, type, winResultData: default, isEvent: Var.IsEventPlayActive);
        menu.CloseWithoutRestart();
    }

    private async Task OfferGun(int index)
    {
        // The gun is chosen before the screen is shown, so it is already set while the offer is
        // being built. Max turns -1 into 0; any other index is used unchanged, as in the list of
        // names.
        GlobalSettings.DebugTryGun = GlobalSettings.GetWeaponInfos()[Math.Max(index, 0)];
        var offer = await Screens.Show<BuyBoosterScreen>(UIScreens.BuyBoosterScreen);
        // Fills the shown offer with the description of the weapon booster, which must wait until
        // the screen exists.
        offer.ReInit(LevelServices.BoosterManager.GetDescription(BoosterType.Weapon));
        menu.Close();
    }
}
