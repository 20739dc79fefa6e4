/*
 * Maps keys to scenes that bring a live event to a chosen state and show it. Nearly all go through
 * Menu, which writes the event settings, starts the game and waits for a level; Lobby, Popup,
 * Giant and the others then add their own state or open a screen on top. ShowAsync runs the scene
 * of a key and hands back the screen manager's object. The scenes write to shared configuration
 * and saved state, so settings must be in place before the step that reads them.
 */
using Vantors.Game.LiveEvents;
using Vantors.Game.Publisher;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Bosses;
using Vantors.Game.Ui.Events;
using Vantors.Game.Ui.Menus;

namespace Vantors.Workbench.Showing;

/// <summary>Shows the lobby and the screens of a live event, each at a moment of an event that has really started.</summary>
internal static class EventStage
{
    private const int EarlyLevel = 5;
    private const int OpenLevel = 22;

    /// <summary>
    /// Functions rather than tasks, so that nothing starts until ShowAsync picks a key.
    /// </summary>
    private static readonly Dictionary<string, Func<Task>> Scenes = new()
    {
        ["City"] = () => Lobby("candy", wave: 1, level: 1),
        ["City/Level won"] = () => Lobby("dino", wave: 2, level: 3, path: 1),
        ["City/Wave won"] = () => Lobby("reef", wave: 2, level: 1, path: 2),
        ["City/Event won"] = () => Lobby("candy", wave: 4, level: 1, path: 1),
        ["Screens/EventMain"] = () => Until(Lobby("reef", wave: 1, level: 1), UIScreens.EventMain),
        ["Screens/EventProgress"] = () => Until(Lobby("candy", wave: 3, level: 4, path: 2), UIScreens.EventMain),
        ["Screens/EventReward"] = () => Until(Lobby("dino", wave: 4, level: 1), UIScreens.EventReward),
        ["Screens/EventPopup"] = () => Popup("candy", EventPopupState.FirstShow),
        ["Screens/EventPopup/Info"] = () => Popup("reef", EventPopupState.InfoShow),
        ["Screens/EventPopup/Over"] = () => Popup("dino", EventPopupState.TimeOver),
        ["Screens/EventPopup/Coins"] = () => InCoins(() => Popup("reef", EventPopupState.InfoShow)),
        ["Screens/EventReward/Coins"] = () => InCoins(() => Until(Lobby("reef", wave: 3, level: 1), UIScreens.EventReward)),
        ["Screens/MainMenu/Next event"] = BetweenEvents,
        ["Screens/MainMenu/Event"] = () => Menu("dino", OpenLevel),
        ["Screens/MainMenu/Announcement"] = () => Menu("candy", EarlyLevel),
        ["Screens/EventAnnouncePopup"] = Announcement,
        ["Screens/MainMenu/Giant"] = () => Giant(wins: 2),
        ["Screens/MainMenu/Last chance"] = () => Giant(wins: 5),
        ["Screens/BossEventPopup"] = () => Giant(wins: 3),
        ["Screens/BossEventPopup/Progress"] = GiantRules,
        ["Screens/NotEnoughGears/Event"] = () => ShortOfGears(Menu("dino", OpenLevel)),
        ["Screens/NotEnoughGears/Countdown"] = () => ShortOfGears(BetweenEvents()),
    };

    public static IEnumerable<string> Keys => Scenes.Keys;

    public static bool Takes(string key) => Scenes.ContainsKey(key);

    /// <summary>
    /// The key must be one that Takes accepts, as the dictionary throws on others. The screen
    /// manager is read after the scene has finished, since a scene may load another one on its way.
    /// </summary>
    public static async Task<SceneObject> ShowAsync(string key)
    {
        await Scenes[key]();
        return ScreenManager.Instance.Object;
    }

    /// <summary>The event's own popup is closed again.</summary>
    private static async Task Menu(string type, int level)
    {
        // The configuration is loaded first, so that there are settings to override, and the game
        // is started only once they are all written.
        await GameBoot.LoadConfiguration();
        var settings = Orvane.gameConfig;
        settings.event_override_type = type;
        settings.event_override_name = type;
        Var.CurrentLevel = level;
        // The calendar holds a single event of the given type, lasting 259200 seconds, which is
        // three days, with no pause. In this raw string only double braces insert a value; single
        // ones are JSON.
        settings.event_data_config_new = $$"""
            { "startDateTime": "2020-01-01 00:00:00", "durationSeconds": 259200, "pauseSeconds": 0,
              "eventItems": [{ "name": "{{type}}", "eventType": "{{type}}" }] }
            """;
        GameBoot.Start();
        await Wait.Until(() => GameBoot.IsLevelShown, CancellationToken.None);
        ScreenManager.Instance.Hide(UIScreens.EventPopup);
        // Hiding may take a while, so callers get control only when the popup is gone. Popup
        // depends on this, as it shows the same screen again.
        await Wait.Until(() => !ScreenManager.Instance.IsScreenShown(UIScreens.EventPopup), CancellationToken.None);
    }

    private static async Task Announcement()
    {
        await Menu("candy", EarlyLevel);
        await ScreenManager.Instance.Show(UIScreens.EventAnnouncePopup);
    }

    private static async Task Giant(int wins)
    {
        await GameBoot.LoadConfiguration();
        // Both saved values are set to the configured start, and the current level to start +
        // wins, so the player stands exactly that many levels past the start: with wins: 2, two
        // levels on.
        var (saved, start) = (Data.Preferences.BossEvent, Data.Configs.BossEventConfig.GetStartLevelIndex());
        saved.StartLevelIndex = start;
        saved.StartCountWinLevels = start;
        await Menu("reef", start + wins);
    }

    private static async Task GiantRules()
    {
        await Giant(wins: 1);
        (await ScreenManager.Instance.Show<BossEventPopup>(UIScreens.BossEventPopup)).Init(BossEventPopupState.Progress);
    }

    private static async Task BetweenEvents()
    {
        await Menu("dino", OpenLevel);
        EventManager.Instance.WinRunningEvent();
        // The menu was up before the event was won, so its banner is set up anew to take in the
        // change. The main menu must be present here.
        ScreenManager.Instance.TryGetScreen<MainMenu>()!.EventBanner.Init();
    }

    /// <summary>An event with no outfit to give, which pays coins in the place of gears too.</summary>
    private static async Task InCoins(Func<Task> scene)
    {
        // The scene comes as a function because a started task could read the settings before they
        // are written. Menu loads the configuration again later, so these two values have to
        // outlast a second load.
        await GameBoot.LoadConfiguration();
        var settings = Orvane.gameConfig;
        settings.event_money_instead_gears_rewards = 1;
        settings.event_wave_rewards_override_config = """{ "config": [] }""";
        await scene();
    }

    private static async Task ShortOfGears(Task menu)
    {
        // The menu's task is already running when it is passed in; awaiting it keeps the gears
        // screen from opening too early.
        await menu;
        await ScreenManager.Instance.Show(UIScreens.NotEnoughGears);
    }

    private static async Task Popup(string type, EventPopupState state)
    {
        await Menu(type, OpenLevel);
        await (await ScreenManager.Instance.Show<EventPopup>(UIScreens.EventPopup)).Init(state);
    }

    private static async Task Lobby(string type, int wave, int level, int path = 0)
    {
        // Menu comes first because it starts the game; the progress is written afterwards and
        // before the lobby loads, so that the lobby opens with it.
        await Menu(type, OpenLevel);
        Data.Preferences.Events.CurrentWave = wave;
        Data.Preferences.Events.CurrentLevelInWave = level;
        Var.EventPathIndex = path;
        // At level 1 the reward of the wave just finished is still to be given, so one fewer
        // counts as got: wave 4, level 1 gives 2, while wave 3, level 4 gives 2 as well. Wave 1,
        // level 1 would give -1 and is held at 0.
        Var.EventWaveRewardsGot = Math.Max(0, wave - (level == 1 ? 2 : 1));
        await SceneLoaderWithProgress.Load(EventUtils.LobbyScene);
    }

    private static async Task Until(Task entry, UIScreens screen)
    {
        await entry;
        // The screen is not opened from here: the wait has no time limit and ends only when the
        // lobby shows it by itself.
        await Wait.Until(() => ScreenManager.Instance.IsScreenShown(screen), CancellationToken.None);
    }
}
