using System.Globalization;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Engine.Storage;
using Vantors.Game.Debugging.Menus;
using Vantors.Game.Debugging.Overlay;
using Vantors.Game.Debugging.Rows;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LiveEvents;
using Vantors.Game.Modes.Classic.Chunks;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Tests.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Offers;

namespace Vantors.Game.Tests.Debugging;

public sealed class DebugMenuTests : DebugToolsTest
{
    private const string Customize = "F1/Customize/Customize 1";

    private static string Saved =>
        string.Join('\n', SavedValues.Keys.Order().Select(key => $"{key} {SavedValues.GetInt(key)} {SavedValues.GetFloat(key)}"));

    [Fact]
    public void Without_the_tools_the_keys_open_nothing()
    {
        Boot();
        Open("F1");
        Open("F2");
        Assert.Null(Menu);
    }

    [Theory]
    [InlineData("F1/Buttons")]
    [InlineData("F2/Screens")]
    public void The_map_opens_from_the_second_stage_on_and_leaves_by_itself(string page)
    {
        BootTo(12);
        Open(page);
        Work("Map screen");
        StepFor(1);
        Assert.True(Menu is null && IsShown(UIScreens.MapGpsScreen));
        StepUntil(() => !IsShown(UIScreens.MapGpsScreen));

        Var.CurrentLevel = 10;
        Open(page);
        Assert.False(Row("Map screen").Option.IsAvailable);
    }

    [Fact]
    public void A_menu_holds_the_fight_and_is_worked_by_keys_alone()
    {
        BootTo(LevelType.Simple);
        StartFight();
        var touches = 0;
        LevelServices.TouchController.OnTouchBegin += _ => touches++;
        Open("F1/HUD");
        var now = Time.Now;
        Array.ForEach([Key.Tab, Key.Down, Key.Down, Key.Up, Key.Enter], Controls.Queue.PressKey);
        Controls.Queue.PressBack();
        Step(10);
        Assert.Equal((now, 0, true, "> HUD"), (Time.Now, touches, GlobalSettings.BannerEnabled, Rows[0].Option.Label));

        Controls.Queue.PressBack();
        Controls.Queue.Click(Vector2.One);
        Step(5);
        Assert.Equal((null, 1f, 1), (Menu, Time.Scale, touches));
    }

    [Fact]
    public void The_menus_differ_in_when_a_change_counts_and_reloads()
    {
        BootTo(4);
        Assert.False(Try("F1/HUD", "Shield always"));
        Assert.True(Try("F2/Play", "Shield always"));
        Assert.False(Try("F2/System", "Fixed delta time:", "0.02"));

        Open(Customize);
        Work("Test Chunk By Name");
        Work("Test Chunk By Name");
        Var.RegenerateStageStructureOnLevel = 41;
        Work("Go to level", "35");
        Assert.Equal((35, 3), (Var.CurrentLevel, Var.RegenerateStageStructureOnLevel));
        Assert.True(Close());

        Open("F2/Level");
        Work("Test Chunk By Name");
        Work("Test Chunk By Name");
        Assert.False(Close());

        Open("F2");
        Work("Go to level", "12");
        Assert.Equal(35, Var.CurrentLevel);
        Assert.True(Close());
        Assert.Equal(12, Data.LevelState.LevelNumber);

        Open("F2/Cover");
        Work("Crowd size:", "40");
        Assert.Equal(1000, GlobalSettings.CrowdSize);
        Work("Huge crowds");
        Assert.Equal(40, GlobalSettings.CrowdSize);
        ScrollAndPress(((DebugMenu)Menu!).TabsParent.Find("Screens")!.Require<Button>());
        Work("Win Level");
        Assert.True(Menu is null && GameBoot.IsLevelShown);
    }

    [Fact]
    public void Bad_input_changes_nothing()
    {
        (string Path, string Label, string Text)[] cases =
        [
            (Customize, "Go to level", "0"), (Customize, "Go to level", "-3"), ("F2/Level", "Go to level", "2147483647"),
            ("F2/Level", "Go to level", "-"), (Customize, "Set money", "-5"), ("F2/Cheats", "Skip minutes:", "99999999999"),
            ("F1/Performance", "Fixed delta time:", "0"), ("F2/System", "Fixed delta time:", "7"), ("F2/Cover", "Camera Spring", "-1"),
            ("F2/Boss", "Blood color:", "red"), ("F1/Boss Mode", "Boss Start Health", "0"), ("F1/Events", "Events time offset", "-"),
        ];
        BootTo(4);
        Var.GunOfferInitTimestamp = 5000;
        var before = Saved;
        Assert.All(cases, bad => Assert.False(Try(bad.Path, bad.Label, bad.Text)));
        Assert.Equal((before, "", Color.Clear), (Saved, Data.Preferences.DebugBossBloodColor, GlobalSettings.BossBloodColor));
    }

    [Fact]
    public void Cheats_and_typed_values_arrive_in_any_culture()
    {
        var culture = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = new CultureInfo("") { NumberFormat = { NumberDecimalSeparator = ",", NumberGroupSeparator = "." } };
        try
        {
            BootTo(4);
            Var.Coins = 400;
            Var.ShieldBoosterCount = 2;
            Var.StarterPackInitTimestamp = -1;
            Var.GunOfferInitTimestamp = 9000;
            Assert.True(Try("F1/Cover Mode", "Path update interval (sec):", "0.75"));
            Assert.True(Try("F2/Boss", "Blood color:", "ff0000"));
            Assert.True(Try("F2/Cheats", "Unlock All"));
            Try("F2/Cheats", "Skip minutes:", "90");
            Try("F1/Buttons", "-1000 Coins");
            Try("F1/Buttons", "-10 shields");
        }
        finally
        {
            CultureInfo.CurrentCulture = culture;
        }

        Assert.Equal((0.75f, "FF0000FF"), (GlobalSettings.CoverPathfindingUpdateInterval, Data.Preferences.DebugBossBloodColor));
        Assert.Equal((0, 0, -1, 3600), (Var.Coins, Var.ShieldBoosterCount, Var.StarterPackInitTimestamp, Var.GunOfferInitTimestamp));
        Assert.Equal(GlobalSettings.GetWeaponInfos().Select(gun => gun.Id), Var.GetOwnedWeapons());
    }

    [Fact]
    public void A_searched_level_is_played_and_outlives_the_run_only_when_kept()
    {
        BootTo(4);
        Open("F1/Motion");
        Type(((DDMDropdown)Row("Cover Level")).Filter, "CANAL_0");
        Assert.Equal(["<select>", "cover_canal_01"], ((DDMDropdown)Row("Cover Level")).Dropdown.Options);
        Work("Cover Level", "cover_canal_01");
        ScrollAndPress(Row("Cover Level").KeepToggle!);
        var skin = Data.Configs.EnemySkinConfig.Skins[^1].Name;
        Work("Terrorist Skin", skin);

        // A tower's world cannot be played in a chase's scene.
        Work("World", GlobalSettings.Worlds.GetWorlds().Last(world => world.GameMode == GameMode.AroundTower).Id);
        ScrollAndPress(Row("World").KeepToggle!);
        Close();
        foreach (var (path, label, shown) in new[]
        {
            ("F1/Motion", "Cover Level", "cover_canal_01"), ("F1/Motion", "Terrorist Skin", skin), ("F2/Looks", "Terrorist Skin", skin),
        })
        {
            Open(path);
            Assert.Equal(shown, ((DDMDropdown)Row(label)).Dropdown.Caption.Text);
            Close();
        }

        Restart();
        Boot();
        Assert.Equal(("cover_canal_01", ""), (CoverPatternController.Current.GetName(), Data.Preferences.EnemyCustomSkin));
    }

    [Theory]
    [InlineData(GameMode.BetweenBuildings, "street_fuel_01", true)]
    [InlineData(GameMode.BetweenBuildings, "tower_gym_01", false)]
    [InlineData(GameMode.AroundTower, "street_fuel_01", false)]
    [InlineData(GameMode.AroundTower, "cover_plain_01", false)]
    public void A_test_chunk_is_built_where_it_fits(GameMode mode, string chunk, bool fits)
    {
        LoadConfiguration();
        BootTo(Enumerable.Range(4, 60).First(level => LevelConfigWrapper.Instance.GetLevelType(level) == LevelType.Simple
            && GlobalSettings.Worlds.GetWorldById(BossEventConfigWrapper.GetWorldIdByLevel(level))!.GameMode == mode));
        Open(Customize);
        Work("Test Chunk By Name");
        Work("Chunk Name", chunk);
        Close();
        StartFight();
        StepFor(2);
        Assert.Equal(fits, Scene.FindAll<PatternController>().TrueForAll(floor => floor.Object.Name == chunk));
        Assert.Equal(fits ? 0 : 1, TakeErrors().Count);
    }

    [Fact]
    public void Jumps_lead_to_the_next_stage_and_also_from_an_event_to_the_next_bonus_level()
    {
        BootTo(1);
        Data.Session.IsBossEventStarted = true;
        Jump("Next Bonus");
        Assert.Equal(Enumerable.Range(2, 60).First(HasBonus), Data.LevelState.LevelNumber);
        Var.CurrentLevel = 10;
        Jump("Next Stage");
        Assert.Equal(20, Data.LevelState.LevelNumber);

        static bool HasBonus(int level) => level % 10 != 0 && Data.Configs.BossEventConfig.GetLevelData(level - 1)!.BonusLevel is [_, ..];

        void Jump(string label)
        {
            Open("F1/Buttons");
            Work(label);
            AwaitLevel();
        }
    }

    [Fact]
    public void The_gun_that_is_picked_to_try_is_lent()
    {
        BootTo(4);
        Settings.free_try_gun = 1;
        var gun = GlobalSettings.GetWeaponInfos()[^1];
        Open("F1/Customize/Customize 2");
        Work("Try Gun", gun.Name);
        StepToScreen(UIScreens.BuyBoosterScreen);
        Press(Scene.FindFirst<BuyBoosterScreen>()!.FreeButton);
        Assert.Equal(gun.Id, GlobalSettings.BoosterWeaponId);
    }

    [Theory]
    [InlineData(30, "easy")]
    [InlineData(40, "normal")]
    [InlineData(50, "hard")]
    public void The_difficulty_in_force_is_shown(float speed, string entry)
    {
        BootTo(4);
        Var.GameDifficultyValue = speed;
        Open("F1/Difficulty");
        Assert.Equal(entry, ((DDMDropdown)Row("Difficulty")).Dropdown.Caption.Text);
    }

    [Fact]
    public void Resetting_progress_leaves_a_new_game_with_premium()
    {
        BootTo(1);
        var guns = Var.GetOwnedWeapons();
        Orvane.enablePremium();
        Try("F2/Cheats", "Unlock All");
        Try("F2/Level", "Go to level", "12");
        Var.Coins = 70;
        Var.HealthList = [new PersistentHealth("guard", 1)];
        Open("F1/Buttons");
        Work("Win Screen");
        Open("F1/Buttons");
        Assert.False(Row("Settings Screen").Option.IsAvailable);
        Close();
        Open("F1");
        Work("Reset Progress");
        AwaitLevel();
        Assert.Equal((1, 0, true), (Data.LevelState.LevelNumber, Var.Coins, Orvane.isPremium));
        Assert.Equal(guns, Var.GetOwnedWeapons());
        Assert.Empty(Var.HealthList ?? []);
        Assert.Equal(Data.Configs.BossEventConfig.Levels.Count, Var.MainListLength);
        StartFight();
    }

    [Fact]
    public void The_events_page_moves_through_a_running_event_by_way_of_its_lobby()
    {
        LoadConfiguration();
        TestEvent.Start("reef");
        BootTo(4);
        var (wave, level) = EventUtils.GetCoverLevels().Last();
        Assert.Equal((1, EventUtils.GetCountLevelsInWave()), Move("F1/Events", "Go To Wave End"));
        Assert.Equal((2, 1), Move("F2/Events", "Finish Wave"));
        Assert.Equal((wave, level), Move("F1/Events", "Event Cover Levels In Current Wave", $"{wave}_{level}"));
        Move("F1/Events", "Cover Level", "cover_plain_01");

        // The lobby is no level, and has no gun to exchange.
        Assert.True(Try("F1/Motion", "Player Weapon", GlobalSettings.GetWeaponInfos()[1].Name));
        Settings.event_min_level = 4;
        Open("F1");
        Work("Reset Progress");
        AwaitLevel();
        Assert.False(EventUtils.IsRunningEvent());

        (int, int) Move(string path, string label, string text = "")
        {
            Open(path);
            Work(label, text);
            AwaitLevel();
            StepFor(2);
            Assert.Equal(EventUtils.LobbyScene, Scene.Key);
            return (EventUtils.GetCurrentWave(), EventUtils.GetCurrentLevelInWave());
        }
    }

    [Fact]
    public void The_overlay_shows_what_is_switched_on()
    {
        BootTo(LevelType.Simple);
        var (overlay, fps) = (Scene.FindFirst<DebugFunctionality>()!, Scene.FindFirst<FpsCounterUi>()!.FpsLabel);
        Assert.Equal(("", "", false), (overlay.ChunkNameText.Text, overlay.DifficultyText.Text, fps.IsRunning));

        GlobalSettings.FpsEnabled = GlobalSettings.ChunkNameEnabled = GlobalSettings.PrintDifficulty = GlobalSettings.BannerEnabled = true;
        StepFor(1.1f);
        Assert.Equal("60.0", fps.Text);
        StartFight();
        StepFor(1.1f);
        Assert.Equal("0 0 0 0 0 100 60.0", fps.Text);
        Assert.StartsWith("tower_", overlay.ChunkNameText.Text);
        Assert.Matches(@"^[A-Z]\w+ [\d.]+ 0 0 \d+\.\d\d \d+\.\d\d \d\.\d{3}$", overlay.DifficultyText.Text);
        Assert.True(overlay.DebugBannerImage.Size.Y > 0);
    }

    /// <summary>Works one control and closes the menu. Answers whether the level was reloaded.</summary>
    private bool Try(string path, string label, string text = "")
    {
        Open(path);
        Work(label, text);
        return Close();
    }
}
