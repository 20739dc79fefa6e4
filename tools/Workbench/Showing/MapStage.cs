/*
 * Shows map screens at a level chosen per key, without starting the game itself. ShowAsync loads
 * the configuration, builds a screen canvas, sets the current level and then sets the scene going.
 * Some scenes go on to click buttons after a delay, while the picture is already being looked at.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;
using Vantors.Game.Ui.Map;
using Vantors.Game.Ui.Results;

namespace Vantors.Workbench.Showing;

/// <summary>Shows the map's views and scenarios. Where a scenario waits for a click, it gets one after a second.</summary>
internal static class MapStage
{
    private static readonly Dictionary<string, (int Level, Func<Task> Show)> Scenes = new()
    {
        ["Maps/SunnyIsles"] = (11, Home),
        ["Maps/TwilightReach"] = (131, Home),
        ["Screens/Map"] = (25, () => ScreenManager.Instance.Show(UIScreens.MapGpsScreen)),
        ["Screens/MapHome"] = (57, Home),
        ["Screens/MapHome/Zoom"] = (166, Zoom),
        ["Screens/Map/Unlocked"] = (11, Scenario),
        ["Screens/Map/Level won"] = (16, Scenario),
        ["Screens/Map/District won"] = (41, Scenario),
        ["Screens/Map/World won"] = (131, Scenario),
        ["Screens/LevelProgress"] = (5, StageProgress),
    };

    public static IEnumerable<string> Keys => Scenes.Keys;

    public static bool Takes(string key) => Scenes.ContainsKey(key);

    public static async Task<SceneObject> ShowAsync(string key)
    {
        await GameBoot.LoadConfiguration();
        SceneObject.Build("Map stage", parent: null, root => root.AddScreenCanvas());
        // The level has to be set before the scene runs, as it decides what the map shows.
        Var.CurrentLevel = Scenes[key].Level;
        // Not awaited, so the caller gets the object at once and can watch the waits and clicks
        // happen.
        Scenes[key].Show().Forget();
        return ScreenManager.Instance.Object;
    }

    private static Task<MapHomeScreen> Home() => ScreenManager.Instance.Show<MapHomeScreen>(UIScreens.MapHomeScreen);

    private static Task StageProgress()
    {
        LevelProgressScreen.ShowProgress(fromMainScreen: false);
        return Task.CompletedTask;
    }

    private static async Task Zoom()
    {
        var home = await Home();
        // Clicks come about one and three seconds after the screen is shown, so both directions of
        // the zoom can be seen. The waits are tied to the screen's life.
        await Wait.Seconds(1, home.Alive);
        home.ZoomButton.Click();
        await Wait.Seconds(2, home.Alive);
        home.ZoomButton.Click();
    }

    private static async Task Scenario()
    {
        var screen = await ScreenManager.Instance.Show<WinScreen>(UIScreens.LevelCompleteScreen);
        screen.InitMapGps();
        var tap = screen.MapGps.TapToContinueButton;
        // The button becomes active only when the scenario has reached its pause; the click
        // follows a second after that.
        await Wait.Until(() => tap.Object.ActiveSelf, screen.Alive);
        await Wait.Seconds(1, screen.Alive);
        tap.Click();
    }
}
