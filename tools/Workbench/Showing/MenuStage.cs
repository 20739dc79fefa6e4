/*
 * Starts the real game at level 5, waits until the level is shown and then opens a shop or offer
 * screen over it. Unless the key ends in "/New", GrantSkins first fills the saved game with coins,
 * gears and skins. ShowAsync returns the screen manager's object once the scene has opened its
 * screen.
 */
using Vantors.Game.Config.Customization;
using Vantors.Game.Economy.Boosters;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Services;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Offers;

namespace Vantors.Workbench.Showing;

/// <summary>Shows the screens that need a level behind them, in the game of a player who has come some way, or is "New".</summary>
internal static class MenuStage
{
    /// <summary>
    /// An entry with "/New" opens the same screen as its namesake; the difference lies in
    /// ShowAsync, which goes by the ending of the key. A new entry for a fresh player must
    /// therefore end that way too.
    /// </summary>
    private static readonly Dictionary<string, Func<Task>> Scenes = new()
    {
        ["Screens/Guns"] = () => Open(UIScreens.GunsScreen),
        ["Screens/Outfits"] = () => Open(UIScreens.CharactersScreen),
        ["Screens/Helicopters"] = () => Open(UIScreens.HelicopterCustomiseScreen),
        ["Screens/Guns/New"] = () => Open(UIScreens.GunsScreen),
        ["Screens/Outfits/New"] = () => Open(UIScreens.CharactersScreen),
        ["Screens/Helicopters/New"] = () => Open(UIScreens.HelicopterCustomiseScreen),
        ["Screens/BuyBooster"] = () => OfferBooster(BoosterType.Weapon),
        ["Boosters/Gun offer"] = () => OfferBooster(BoosterType.Weapon),
        ["Boosters/Shield offer"] = () => OfferBooster(BoosterType.Shield),
        ["Screens/BonusLevel"] = OfferBonusLevel,
    };

    public static IEnumerable<string> Keys => Scenes.Keys;

    public static bool Takes(string key) => Scenes.ContainsKey(key);

    public static async Task<SceneObject> ShowAsync(string key)
    {
        Var.CurrentLevel = 5;
        GameBoot.Start();
        // Skins are granted and screens opened only once the level is up, because the screens need
        // it behind them.
        await Wait.Until(() => GameBoot.IsLevelShown, CancellationToken.None);
        if (!key.EndsWith("/New", StringComparison.Ordinal))
            GrantSkins();
        // Runs after the skins are granted, so that the screen is filled from the finished state.
        await Scenes[key]();
        return ScreenManager.Instance.Object;
    }

    private static Task<BaseScreen> Open(UIScreens screen) => ScreenManager.Instance.Show(screen);

    private static async Task OfferBonusLevel()
    {
        // The main menu comes up with the level and is hidden so that it does not share the
        // picture with the offer.
        ScreenManager.Instance.Hide(UIScreens.MainMenu);
        var level = new BonusLevel { Image = "snowman", Title = "bonus_snowman", Reward = 300 };
        ((BonusLevelOffer)await Open(UIScreens.BonusLevelScreen)).Init(level);
    }

    private static async Task OfferBooster(BoosterType type)
    {
        ScreenManager.Instance.Hide(UIScreens.MainMenu);
        // Picks the gun on trial before the screen opens: the first automatic one above gun level
        // 3. First throws if the tables hold none. It is set for the shield offer as well.
        GlobalSettings.DebugTryGun = GlobalSettings.GetWeaponInfos().First(gun => gun is { GunLevel: > 3, GunType: GunType.Automate });
        ((BuyBoosterScreen)await Open(UIScreens.BuyBoosterScreen)).ReInit(LevelServices.BoosterManager.GetDescription(type));
    }

    /// <summary>Some of each kind are owned and some were skipped, so that every state of a cell is seen.</summary>
    private static void GrantSkins()
    {
        Var.Coins = 2480;
        Var.Gears = 36;
        Var.CanShowGearsHeader = true;
        // Guns with an id divisible by 3 are owned, the others are left as they were.
        foreach (var gun in GlobalSettings.GetWeaponInfos().Where(gun => gun.Id % 3 == 0))
            Var.SetOwnedWeapon(gun.Id);

        // Of the first 33 parts, those at index 6, 13, 20 and 27 are marked as skipped and the
        // other 29 as owned; later parts stay untouched.
        foreach (var (index, part) in GlobalSettings.GetCharacterInfos().Take(33).Index())
            (index % 7 == 6 ? Var.SetSkipCharacter : (Action<int>)Var.SetOwnedCharacter)(part.Id);

        // Of the first ten helicopters, those at index 3 and 7 are skipped and the other eight
        // owned.
        foreach (var (index, helicopter) in GlobalSettings.GetHelicopterInfos().Take(10).Index())
            (index % 4 == 3 ? Var.SetSkipHelicopter : (Action<int>)Var.SetOwnedHelicopters)(helicopter.Id);
    }
}
