using Vantors.Engine.Cameras;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.LiveEvents;
using Vantors.Game.LiveEvents.Lobby;
using Vantors.Game.Skins;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Tests.LevelFlow;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Events;
using Vantors.Game.Ui.Menus;

namespace Vantors.Game.Tests.LiveEvents;

public sealed class LobbyTests : LevelTest
{
    private const int OpenLevel = 22;

    private static bool IsInLobby => Scene.FindFirst<EventSceneController>() is not null;

    [Fact]
    public void The_banner_leads_to_the_lobby_where_a_start_is_paid_once_however_often_it_is_pressed()
    {
        BootIntoEvent();
        var menu = Shown<MainMenu>();
        Assert.Equal(
            (true, true, false), (menu.EventBanner.Object.ActiveSelf, menu.EventBanner.TutorialHand.ActiveSelf, menu.Logo.ActiveSelf));
        Press(menu.EventBanner.ButtonShow);
        StepUntil(() => IsInLobby && IsShown(UIScreens.EventMain));
        Assert.Equal(("banner", true), (Var.EventStartType, Var.EventScreenShown));

        Var.EnergyCount = RemoteConfigWrapper.EventLevelEnergyCost - 1;
        var play = Shown<EventMainMenu>().PlayButton;
        Press(play);
        StepToScreen(UIScreens.EventNoEnergy, atMostSeconds: 1);
        StepFor(1);
        AssertReadableInEveryWindow();
        ScreenManager.Instance.Hide(UIScreens.EventNoEnergy);

        Var.EnergyCount = 2 * RemoteConfigWrapper.EventLevelEnergyCost;
        StepUntil(() => ScreenPointer.PointOn(play) is not null);
        var point = ScreenPointer.PointOn(play)!.Value;
        for (var i = 0; i < 3; i++)
        {
            Controls.Queue.Click(point);
            Step(2);
        }

        // Time that runs out under the flying icons does not take the level away.
        RunOutOfTime();
        StepToNextScene();
        Assert.Equal((true, RemoteConfigWrapper.EventLevelEnergyCost), (EventUtils.IsActiveCurrentEvent(), Var.EnergyCount));
    }

    [Fact]
    public void A_won_level_blows_up_once_and_the_helicopter_stops_at_the_next()
    {
        BootIntoEvent();
        EventUtils.NextLevel();
        foreach (var isFirstVisit in (bool[])[true, false])
        {
            EnterLobby();
            StepToScreen(UIScreens.EventMain);
            var step = EventSceneController.CountAnimationSteps - EventUtils.GetCountLevelsInWave() + 2;
            var groups = Scene.FindFirst<EventSceneController>()!.DummyPaths[0].GroupTransforms;
            var (won, next) = (groups[step - 2].GetAllInChildren<SkinContainer>(), groups[step - 1].GetAllInChildren<SkinContainer>());

            Assert.Equal(isFirstVisit, won.Count > 0);
            Assert.All(won, skin => Assert.NotNull(skin.Body.BodyRigidbody));
            Assert.True(next.Count > 0 && next.TrueForAll(skin => skin.Body.FullCollider.Enabled));
            Assert.InRange(Data.SceneLinks.MainCamera.WorldToScreen(groups[step - 1].Position).X / Display.Width, 0.4f, 0.6f);
            var dots = Shown<EventProgress>().Points;
            Assert.True(dots[0].GreenState.ActiveSelf && dots[1].YellowState.ActiveSelf && dots[2].GrayState.ActiveSelf);
            Assert.True(dots.Last(dot => dot.Object.ActiveSelf).GearsState.ActiveSelf);
        }
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void A_wave_pays_once_even_if_the_game_is_closed_on_its_screen(bool paysCoins, bool isCash)
    {
        BootIntoEvent();
        Settings.event_money_instead_gears_rewards = isCash ? 1 : 0;
        var part = Var.CurrentEventSkinRewards[0];
        if (paysCoins)
            Var.CurrentEventSkinRewards = [-1, -1, -1];
        var (coins, gears) = (RemoteConfigWrapper.EventWaveMoneyRewards[0], RemoteConfigWrapper.EventWaveGearsRewards[0]);
        var expected = (Var.Coins + (paysCoins ? coins : 0) + (isCash ? gears : 0), Var.Gears + (isCash ? 0 : gears), !paysCoins);

        EventUtils.FinishWave();
        EnterLobby();
        StepToScreen(UIScreens.EventReward);
        Assert.Equal(expected, (Var.Coins, Var.Gears, Var.CharacterLegsSkinInfoId == part && GlobalSettings.IsCharacterSkinOpen(part)));

        Restart();
        BootIntoEvent();
        EnterLobby();
        StepToScreen(UIScreens.EventMain);
        Assert.Equal((expected, 1), ((Var.Coins, Var.Gears, GlobalSettings.IsCharacterSkinOpen(part)), Var.EventWaveRewardsGot));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_wave_that_was_won_pays_once_even_if_the_event_ends_before_the_lobby_is_seen_again(bool isClosed)
    {
        BootIntoEvent();
        var (part, gears) = (Var.CurrentEventSkinRewards[0], Var.Gears + RemoteConfigWrapper.EventWaveGearsRewards[0]);
        EventUtils.GoToLastLevelOfWave();
        EventPlay.BookWin();

        RunOutOfTime();
        if (isClosed)
        {
            Restart();
            Boot();
        }

        StepFor(4);
        Assert.Equal((true, gears), (GlobalSettings.IsCharacterSkinOpen(part), Var.Gears));
    }

    [Fact]
    public void Each_wave_moves_on_to_another_path_and_the_last_leads_home()
    {
        BootIntoEvent();
        var outfit = Var.CurrentEventSkinRewards;
        for (var wave = 1; wave <= 3; wave++)
        {
            var path = Var.EventPathIndex;
            Data.Preferences.Events.CurrentLevelInWave = EventUtils.GetCountLevelsInWave();
            EventPlay.BookWin();
            EnterLobby();
            StepToScreen(UIScreens.EventReward);
            Assert.Equal((wave == 3, wave < 3), (Shown<EventRewardScreen>().EventCompletedRibbon.ActiveSelf, EventUtils.IsRunningEvent()));
            Press(Shown<EventRewardScreen>().ContinueButton);
            StepUntil(() => IsShown(UIScreens.EventMain) || !IsInLobby);
            Assert.NotEqual(path, Var.EventPathIndex);
        }

        StepUntil(() => GameBoot.IsLevelShown);
        Assert.Equal((false, OpenLevel), (Var.IsEventPlayActive, Data.LevelState.LevelNumber));
        Assert.All(outfit, part => Assert.True(GlobalSettings.IsCharacterSkinOpen(part)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_event_whose_time_runs_out_says_so_once_and_leaves_the_player_on_the_main_list(bool isInLobby)
    {
        BootIntoEvent();
        if (isInLobby)
        {
            EnterLobby();
            StepToScreen(UIScreens.EventMain);
        }

        RunOutOfTime();
        StepToScreen(UIScreens.EventPopup, atMostSeconds: 2);
        StepFor(1.5f);
        var popup = Shown<EventPopup>();
        Assert.True(popup.EventOverRibbon.ActiveSelf && popup.LastChanceObject.ActiveSelf && !EventUtils.IsRunningEvent());
        Assert.Equal(("SWEET REVENGE", 1), (popup.HeaderText.Text, Var.EventRewardsIndex));
        AssertReadableInEveryWindow();

        Press(popup.ContinueButton);
        StepUntil(() => !IsInLobby && GameBoot.IsLevelShown && !IsShown(UIScreens.EventPopup));
        var next = Shown<MainMenu>().EventBanner.NextEventBannerData.Object;
        Assert.True(next.ActiveInScene);
        var panel = next.Require<Widget>().ScreenArea;
        Assert.Equal(next, ScreenPointer.HitAt(panel.Center));

        // A gear sticks out of its corner.
        Assert.Equal(next.Parent, ScreenPointer.HitAt(panel.Max + Vector2.One)?.Parent);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_lobby_without_an_event_gives_way_to_the_main_list_under_either_overlay(bool isFaded)
    {
        BootIntoEvent();
        EventManager.Instance.WinRunningEvent();
        Finish(Load(isFaded));
        StepUntil(() => !IsInLobby && GameBoot.IsLevelShown && IsShown(UIScreens.MainMenu));
    }

    [Fact]
    public void A_clock_that_is_set_back_by_years_keeps_the_event_playable_and_the_way_home_open()
    {
        BootIntoEvent();
        EnterLobby();
        StepToScreen(UIScreens.EventMain);

        Data.Preferences.Debug.EventTimeOffset = -3 * 365 * 24 * 3600;
        StepFor(2);
        Press(Shown<EventMainMenu>().BackButton);
        StepToNextScene();
        StepFor(2);

        Assert.Equal((true, true, 1), (IsShown(UIScreens.MainMenu), EventUtils.IsRunningEvent(), Var.EventNumber));
    }

    [Fact]
    public void The_reward_cannot_be_left_before_it_is_paid()
    {
        BootIntoEvent();
        var screen = Finish(ScreenManager.Instance.Show<EventRewardScreen>(UIScreens.EventReward));
        Press(screen.ContinueButton);
        Assert.True(screen.Exists);

        Finish(screen.Init(wave: 1, isLast: false));
        Press(screen.ContinueButton);
        Assert.False(screen.Exists);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_lobby_that_cannot_open_gives_way_under_either_overlay(bool isFaded)
    {
        BootIntoEvent();
        Catalog.Remove("Worlds/event_candy_cover/Sky.mat");
        Finish(Load(isFaded));
        StepUntil(() => !IsInLobby && GameBoot.IsLevelShown && IsShown(UIScreens.MainMenu));
        Assert.Contains("Sky.mat", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void The_first_event_is_announced_to_a_player_who_has_levels_to_go()
    {
        Var.CurrentLevel = 4;
        Boot();
        var menu = Shown<MainMenu>();
        Assert.True(menu.Logo.ActiveSelf && !menu.EventBanner.Object.ActiveSelf);

        Press(menu.AnnounceBanner.Require<Button>());
        StepToScreen(UIScreens.EventAnnouncePopup);
        var levelsToGo = RemoteConfigWrapper.EventMinLevel - 4;
        Assert.Equal($"Levels until this event opens: {levelsToGo}", Shown<EventAnnouncePopup>().Description.Text);
    }

    private static Task Load(bool isFaded) =>
        isFaded ? SceneLoader.LoadWithFade(EventUtils.LobbyScene, 0.2f) : SceneLoaderWithProgress.Load(EventUtils.LobbyScene);

    private static void RunOutOfTime() => Data.Preferences.Debug.EventTimeOffset += EventManager.Instance.GetRunningEventSecondsLeft() + 1;

    [Fact]
    public void A_boss_event_that_is_entered_as_the_fade_begins_does_not_follow_into_the_events_level()
    {
        BootIntoEvent();
        Press(Shown<MainMenu>().EventBanner.ButtonShow);
        EventPlay.GoToBattle();
        StepUntil(() => IsInLobby && IsShown(UIScreens.EventMain));

        Press(Shown<EventMainMenu>().PlayButton);
        StepToNextScene();

        Assert.True(EventUtils.IsActiveCurrentEvent() && Data.LevelState.Mode.IsClassic);
    }

    private void BootIntoEvent()
    {
        LoadConfiguration();
        UseLevels("default", "guard");
        Settings.event_data_config_new = $$"""
            { "startDateTime": "{{Time.LocalNow.Date:yyyy-MM-dd}} 00:00:00", "durationSeconds": 259200, "pauseSeconds": 86400,
              "eventItems": [{ "name": "candy", "eventType": "candy" }] }
            """;
        Var.CurrentLevel = OpenLevel;
        Boot();
        StepFor(0.5f);
        ScreenManager.Instance.Hide(UIScreens.EventPopup);
        StepUntil(() => IsShown(UIScreens.MainMenu) && !IsShown(UIScreens.EventPopup));
    }

    private void EnterLobby() => Finish(SceneLoaderWithProgress.Load(EventUtils.LobbyScene));
}
