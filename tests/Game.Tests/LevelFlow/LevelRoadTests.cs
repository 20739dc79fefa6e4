/*
 * Plays levels from the menu to their result and checks what they leave: the screen shown, the
 * progress saved in Var, the speed of time and what is still running. Play goes straight into the
 * fight, while UseLevels with Boot stops at the menu so that a test can act there. From then on
 * the tests clear chunks, press buttons or change the window's focus, and step until a screen,
 * scene or condition arrives. Results take several frames to come through, so the waits before an
 * assertion are part of what it claims.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Engine.Sound;
using Vantors.Engine.Tweens;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Characters.Hostages;
using Vantors.Game.ChunkElements;
using Vantors.Game.Config;
using Vantors.Game.Debugging;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelFlow;
using Vantors.Game.LevelFlow.Endings;
using Vantors.Game.Modes.Classic;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;
using Vantors.Game.Ui.Menus;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Tests.LevelFlow;

public sealed class LevelRoadTests : LevelTest
{
    [Fact]
    public void The_menu_leads_through_every_chunk_to_the_win_and_the_next_level()
    {
        UseLevels("default", "armored", "guard_hstg_", "guard");
        Boot();
        StepFor(3);
        Assert.False(Data.LevelState.LevelStartAnimation);

        StartFromMenu();
        Assert.False(IsShown(UIScreens.MainMenu));
        // The counts cover all three chunks together, not only the one in play; the armored chunk
        // brings a plain enemy as well.
        Assert.Equal((3, 1, 1), (Game.SimpleEnemiesCount, Game.ArmoredEnemiesCount, Game.HostagesCount));
        ClearChunkAndFlyOn();
        // Reaching the second chunk saves checkpoint 2. The camera goes down the tower, so the
        // middle of three floors is one FloorHeight above the ground.
        Assert.Equal((2, FloorHeight), (Var.StartFromChunk, MathF.Round(Pivot.Position.Y, 3)));
        ClearChunkAndFlyOn();
        StepFor(0.5f);
        // Patterns are listed from the bottom up. Half a second after arriving at index 0, the
        // floor just left is still active and the one before it is switched off.
        Assert.Equal([true, true, false], Game.Patterns.Select(chunk => chunk.Object.ActiveSelf));

        ClearChunk();
        Step();
        // The win is decided one step after the last kill, but the level number moves only later,
        // by the time the win screen is up.
        Assert.True(Game.WinSequenceStarted && Var.CurrentLevel == 1);
        StepToScreen(UIScreens.LevelCompleteScreen);
        Assert.Equal((2, 1, false, 1f), (Var.CurrentLevel, Var.StartFromChunk, Var.IsRestarted, Time.Scale));

        ScreenManager.Instance.Hide(UIScreens.LevelCompleteScreen);
        StepToNextScene();
        Assert.True(Data.LevelState.LevelNumber == 2 && IsShown(UIScreens.MainMenu));
        Assert.Equal((true, false), (Shown<LevelBar>().IconSettings.ActiveSelf, Shown<LevelBar>().IconPause.ActiveSelf));
    }

    [Fact]
    public void The_kills_of_every_family_are_paid_for()
    {
        Play("default", "guard");
        var guard = Game.CurrentPattern.Object.GetInChildren<Killable>()!;

        // One guard is given each health type in turn, so a type added to the enum without a coin
        // rule fails here, with its name in the message.
        Assert.All(Enum.GetValues<HealthType>(), family =>
        {
            guard.HealthType = family;
            // Built after the change of family, so the counts must follow the guard's present type
            // and not the one it was created with.
            var held = new CommonWinLogic.WinResultData(Game.SimpleEnemiesCount, Game.ArmoredEnemiesCount, Game.BossEnemiesCount);
            Assert.True(WinSequence.CoinsFor(held, LevelType.Simple) > 0, $"Who kills one of the family {family} gets no coins.");
        });
    }

    [Fact]
    public void A_click_on_an_enemy_in_view_kills_it()
    {
        // With automatic shooting off, only the click can cause the damage.
        Settings.aim_autoshoot = 0;
        Play("default", "guard");
        var guard = Game.CurrentPattern.Object.GetInChildren<IEnemy>()!;
        // The guard has to be in view before its centre is turned into a screen point, or the
        // click would miss it.
        StepUntil(() => GameServices.CurveProgress.PatternPercent > 0.42f);

        Controls.Queue.Click(Data.SceneLinks.MainCamera.WorldToScreen(guard.Center).XY);
        StepFor(1);

        Assert.True(guard.CurrentHealth < guard.MaxHealth);
    }

    [Theory]
    [InlineData("default", "guard")]
    [InlineData("street", "block")]
    [InlineData("cottages", "house")]
    public void An_enemy_who_is_left_alone_ends_the_level_and_a_restart_goes_on_from_the_checkpoint(string world, string chunk)
    {
        Play(world, chunk, chunk);
        ClearChunkAndFlyOn();
        StepUntil(() => !Data.LevelState.GameStarted);
        // Play stops before the screen comes: GameStarted is already false here while the game
        // over screen is still to follow, within four seconds.
        Assert.False(IsShown(UIScreens.GameOverScreen));
        StepToScreen(UIScreens.GameOverScreen, atMostSeconds: 4);
        Assert.Equal((2, 1, 1f), (Var.LevelAttempt, Var.GetGameoversInARowCount(), Time.Scale));

        Press(Shown<LoseScreen>().RestartButton);
        StepToNextScene();
        StepUntil(() => Data.LevelState.GameStarted, atMostSeconds: 5);
        // The restart resumes at the second chunk, index 0, and the chunk above it counts as
        // finished, so it need not be cleared again.
        Assert.Equal((1, 0, true), (Var.CurrentLevel, Game.GetFirstActivePatternIndex(), Game.Patterns[1].IsFinished));
        Assert.False(GlobalSettings.StartImmediately);
    }

    [Fact]
    public void A_hostage_who_dies_before_the_win_is_announced_loses_the_level_at_once()
    {
        Play("default", "guard_hstg_");
        ClearChunk();
        Step();
        Scene.FindFirst<Hostage>()!.SetFullDamage(DamageCause.Explosion);
        // Nothing is stepped between the death and this check, so the screen must come up within
        // the same call. The four seconds after it would give the win already under way time to
        // appear.
        Assert.True(IsShown(UIScreens.GameOverScreen));
        StepFor(4);
        Assert.False(IsShown(UIScreens.LevelCompleteScreen) || Var.CurrentLevel != 1);

        // A shot that was on its way when the hostage died brings no second result.
        ScreenManager.Instance.Hide(UIScreens.GameOverScreen);
        EventBus.Dispatch(new KillCameraFinished(GameOverReason.PlayerKilled));
        StepFor(0.5f);
        Assert.False(IsShown(UIScreens.GameOverScreen));
    }

    [Fact]
    public void A_skip_moves_on_from_a_lost_level_and_its_checkpoint()
    {
        // With 0 the skip is on offer after the very first loss.
        Settings.gameovers_before_skip_button = 0;
        Play("default", "guard", "guard");
        ClearChunkAndFlyOn();
        // Changed during play, so the skip has to count on from 2 to 3. The checkpoint reached
        // above must fall back to 1.
        Var.CurrentLevel = 2;
        StepToScreen(UIScreens.GameOverScreen, atMostSeconds: 10);

        Press(Shown<LoseScreen>().SkipButton.Object.GetInChildren<Button>(includeInactive: true)!);
        StepToNextScene();

        Assert.Equal((3, 1, 0), (Var.CurrentLevel, Var.StartFromChunk, Var.GetGameoversInARowCount()));
        Assert.True(IsShown(UIScreens.MainMenu));
    }

    [Theory]
    [InlineData(UIScreens.LevelCompleteScreen)]
    [InlineData(UIScreens.GameOverScreen)]
    public void A_level_that_ends_beneath_a_pause_shows_its_result_after_it(UIScreens result)
    {
        Play("default", "guard_hstg_");
        CurrentRun.SetFocused(false);

        // Stands in for the frame or two that pass before time stops.
        LevelServices.TimeController.Clear();
        if (result == UIScreens.LevelCompleteScreen)
            ClearChunk();
        else
            Scene.FindFirst<Hostage>()!.SetFullDamage(DamageCause.Explosion);
        // Five seconds would be plenty for either result, so only the open pause can be holding it
        // back.
        StepFor(5);
        Assert.False(IsShown(result));

        Controls.Queue.PressBack();
        StepToScreen(result, atMostSeconds: 1);
        Assert.Null(Scene.FindFirst<LevelBar>());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Wounds_outlast_a_revive_but_not_a_restart(bool isRevive)
    {
        Play("default", "armored", "guard_hstg_");
        Armored().SetDamage(1, DamageCause.Other);
        // The hostage stands in the lower chunk, which play has not reached, so that chunk's
        // ragdolls are activated by hand.
        Game.Patterns[0].ActivateRagdolls();
        Scene.FindFirst<Hostage>()!.SetFullDamage(DamageCause.Other);

        // The logic behind the two choices is called directly, without waiting for the lose screen
        // or its buttons.
        if (isRevive)
            ClassicLoseLogic.OnReviveVideoSuccess(booster: null);
        else
            ClassicLoseLogic.DidSelectGameOverRestartButton();
        StepToNextScene();
        StepUntil(() => Data.LevelState.GameStarted, atMostSeconds: 5);

        // The one point of damage is still missing after a revive and restored after a restart.
        // The revive mark must be used up in both cases once play runs again.
        Assert.Equal((isRevive ? 1 : 0, false), (Armored().MaxHealth - Armored().CurrentHealth, Var.IsRevived));

        // Looked up afresh on each call, because the new scene holds new enemies. Single fails
        // unless exactly one armored enemy exists.
        static Enemy Armored() => Scene.FindAll<Enemy>().Single(enemy => enemy.HealthType == HealthType.Armored);
    }

    [Theory]
    [InlineData(DebugEventType.Win, UIScreens.LevelCompleteScreen)]
    [InlineData(DebugEventType.Lose, UIScreens.GameOverScreen)]
    public void A_developer_can_end_a_level_from_its_menu(DebugEventType ending, UIScreens screen)
    {
        UseLevels("default", "guard", "guard");
        Boot();

        // Sent while the menu is still open, so the ending must also take the menu away.
        Scene.FindFirst<LevelController>()!.DebugComponent.OnDebugEvent(new DebugEvent(ending));
        StepFor(1);

        Assert.Equal((true, false, 1), (IsShown(screen), IsShown(UIScreens.MainMenu), Built.Count));
    }

    [Fact]
    public void The_next_scenes_cover_takes_the_place_of_the_win_screen_at_once()
    {
        Play("default", "guard");
        ClearChunk();
        StepToScreen(UIScreens.LevelCompleteScreen);

        ScreenManager.Instance.Hide(UIScreens.LevelCompleteScreen);

        // No step lies between closing the win screen and this check, so a cover that came a frame
        // later would fail.
        Assert.NotNull(Scene.FindFirst<SceneLoaderWithProgress>());
    }

    [Fact]
    public void The_rate_screen_comes_between_its_levels_win_and_the_next_level()
    {
        Settings.rate_us_after_level = 1;
        // A rating needs web pages as well as the right level; the test after the next one leaves
        // this unset and expects no rate screen.
        Orvane.HasWebPages = true;
        Play("default", "guard");
        ClearChunk();
        StepToScreen(UIScreens.LevelCompleteScreen);

        ScreenManager.Instance.Hide(UIScreens.LevelCompleteScreen);
        StepToScreen(UIScreens.StoreRateGameScreen);
        // The change of scene has to wait until the rate screen is closed.
        Assert.False(SceneChange.IsUnderWay);

        ScreenManager.Instance.Hide(UIScreens.StoreRateGameScreen);
        StepToNextScene();
        Assert.Equal(2, Data.LevelState.LevelNumber);
    }

    [Fact]
    public void Without_web_pages_neither_support_nor_a_rating_is_offered()
    {
        Settings.rate_us_after_level = 1;
        Play("default", "guard");
        var settings = Finish(ScreenManager.Instance.Show<SettingsScreen>(UIScreens.SettingsScreen));
        Assert.False(settings.Parts.SupportButton.Object.ActiveSelf);
        settings.Close();
        // The settings screen must be gone before the level is won, so that it cannot stand in the
        // way of the win screen.
        StepUntil(() => !settings.Exists);
        ClearChunk();
        StepToScreen(UIScreens.LevelCompleteScreen);

        ScreenManager.Instance.Hide(UIScreens.LevelCompleteScreen);
        StepToNextScene();
        Assert.Equal(2, Data.LevelState.LevelNumber);
    }

    [Fact]
    public void Losing_the_keyboard_pauses_play_until_the_pause_screen_closes()
    {
        Play("default", "guard");
        // Two signals arrive for one interruption. Together they may open only one pause, since a
        // single press of back must end it below.
        CurrentRun.SetFocused(false);
        CurrentRun.SetPaused(true);
        Step(2);
        var yaw = Pivot.EulerAngles.Y;
        StepFor(1);
        // The yaw must be exactly the same after a second, so the camera stands still under the
        // pause.
        Assert.Equal((true, yaw), (IsShown(UIScreens.PauseScreen), Pivot.EulerAngles.Y));

        Controls.Queue.PressBack();
        StepFor(1);
        Assert.Equal((false, 1f), (PauseLogic.IsGamePaused, Time.Scale));
    }

    [Fact]
    public void Losing_the_keyboard_while_the_pause_screen_goes_pauses_again()
    {
        Play("default", "guard");
        Controls.Queue.PressBack();
        StepFor(1);
        Controls.Queue.PressBack();
        Step();
        // Makes sure the focus is lost in the middle of the closing animation, where the pause is
        // neither fully open nor gone.
        Assert.True(Shown<PauseScreen>().IsPlayingClose);

        CurrentRun.SetFocused(false);
        StepFor(1);
        Assert.Equal((true, 0f), (IsShown(UIScreens.PauseScreen), Time.Scale));

        Controls.Queue.PressBack();
        StepFor(1);
        Assert.Equal((true, 1f), (IsShown(UIScreens.LevelBar) && Shown<LevelBar>().Object.ActiveSelf, Time.Scale));
    }

    [Fact]
    public void Leaving_a_level_leaves_nothing_behind()
    {
        UseLevels("default", "armored", "guard", "guard");
        Boot();
        StepFor(4);
        // Taken after four seconds in the menu, the same wait as before the second count, so both
        // see the menu in the same settled state.
        var atFirst = Census();

        // Leave at the busiest moment: paused, in slow motion, on the way to the next chunk.
        StartFromMenu();
        Controls.Queue.Click(Display.Size / 2);
        StepFor(0.1f);
        ClearChunk();
        StepFor(0.2f);
        // Gives the exit a long sound to cut off; after the change of scene only looping sources
        // may still play.
        AudioManager.Play(Sounds.DestructBuildingLong);
        CurrentRun.SetFocused(false);
        Press(Shown<PauseScreen>().HomeButton);
        StepToNextScene();
        Assert.DoesNotContain(Scene.FindAll<AudioSource>(), source => source is { IsPlaying: true, Loop: false });
        StepFor(4);

        Assert.Equal(atFirst, Census());
        Assert.Equal((false, 1f), (PauseLogic.IsGamePaused, Time.Scale));

        // Counts are put into one string, so a failed comparison shows which of them differs. Root
        // names are sorted because their order does not matter, but a duplicate would still show.
        static string Census() => $"{EventBus.ListenerCount} listeners, {Tween.ActiveCount} tweens, "
            + $"{LevelServices.Timer!.Count} timers, {Wait.PendingCount} waits, {LevelServices.TimeController.RequestCount} requests, "
            + string.Join(' ', Scene.Roots.Select(root => root.Name).Order());
    }

    /// <summary>
    /// The direction picks the expected end: -1 the lower bound, 0 the unchanged 40, 1 the upper
    /// bound. Level 1 lies below the start level of 2, so even 200 wins leave the value alone.
    /// </summary>
    [Theory]
    [InlineData(true, false, 1, 0)]
    [InlineData(true, false, 7, 1)]
    [InlineData(false, false, 7, -1)]
    [InlineData(true, true, 7, 1)]
    [InlineData(false, true, 7, -1)]
    public void The_difficulty_follows_results_within_its_bounds_once_it_adapts(bool isWin, bool byStreak, int level, int direction)
    {
        Settings.use_default_difficulty_system = byStreak ? 1 : 0;
        Settings.adaptive_difficulty_start_level = 2;
        LoadConfiguration();
        Var.GameDifficultyValue = 40;
        // Both streaks are set, so the rows that go by streak have one to work with whichever
        // result they report.
        Var.WinStreak = 5;
        Var.LoseStreak = 5;

        // Repeated far more often than one result would need, so that the value runs into its
        // bound and the size of a single change does not matter.
        for (var i = 0; i < 200; i++)
            DifficultyController.ChangeGameDifficulty(level, isWin, isShield: false);

        float[] ends = [RemoteConfigWrapper.DifficultyMin, 40, RemoteConfigWrapper.DifficultyMax];
        Assert.Equal(ends[direction + 1], Var.GameDifficultyValue);
    }

    [Fact]
    public void A_win_raises_the_difficulty_and_forgets_the_lost_attempts()
    {
        Var.CurrentLevel = 7;
        Var.LevelAttempt = 3;
        Var.ShieldBoosterOfferShown = true;
        Settings.event_shields_active = 0;
        Play("default", "guard");
        // Read once play has begun, so only what the win itself does can make the difference.
        var before = Var.GameDifficultyValue;

        ClearChunk();
        StepToScreen(UIScreens.LevelCompleteScreen);

        Assert.Equal((1, true), (Var.LevelAttempt, Var.GameDifficultyValue > before));
    }

    [Fact]
    public void The_music_is_quiet_under_a_popup_and_comes_back_after_it()
    {
        Play("default", "guard");
        var config = AudioManager.Config;

        // The same key is pressed twice: the first press opens the pause and expects the quiet
        // level, the second closes it and expects the default.
        foreach (var level in (float[])[config.MusicSoundQuiet, config.MusicSoundDefault])
        {
            Controls.Queue.PressBack();
            StepFor(1);
            Assert.Equal(level, config.MasterMixer.GetFloat(config.MainThemeTag));
        }
    }

    [Fact]
    public void A_level_is_played_without_its_missing_roof_and_with_the_built_in_defaults_for_unknown_ones()
    {
        foreach (var roof in Enumerable.Range(1, 4))
            Catalog.Remove(ChunkFile.KeyOf($"roof_0{roof}"));
        // The world and both skin ids are unknown on purpose. Play must fall back to the world
        // "default" and to skins 19 and 2 instead of failing.
        Settings.world_default = "atlantis";
        Settings.default_weapon_skin_id = Settings.skin_default_body = 4711;

        Play("atlantis", "guard");

        Assert.Equal("default", Data.LevelState.World?.Id);
        Assert.Equal((19, 2), (GlobalSettings.GetCurrentWeaponSkinInfo().Id, GlobalSettings.GetCurrentBodySkinInfo().Id));
        // An exact number, so a report that is missing or repeated fails the test as well.
        Assert.Equal(4, TakeErrors().Count);
    }

    [Fact]
    public void A_fight_that_begins_without_the_keyboard_begins_paused()
    {
        UseLevels("default", "guard");
        Boot();
        Press(Shown<MainMenu>().StartButton);
        // The focus goes while the camera is still on its way from the menu. The pause must not
        // stop that flight, or GameStarted would never become true.
        CurrentRun.SetFocused(false);

        StepFor(20);

        Assert.True(Data.LevelState.GameStarted && PauseLogic.IsGamePaused && IsShown(UIScreens.PauseScreen));
    }

    [Theory]
    [InlineData("default", true)]
    [InlineData("street", false)]
    [InlineData("cottages", false)]
    public void Only_in_a_tower_does_a_blast_end_at_the_chunks_height(string world, bool survives)
    {
        Play(world, world switch { "street" => "block", "cottages" => "house", _ => "guard" });
        var guard = Game.CurrentPattern.Object.GetInChildren<IEnemy>()!;
        StepUntil(() => guard.IsAlive);
        // The bomb takes the guard's present place before the guard is lifted by one floor. A
        // radius of 9 reaches well past that height, so only the tower's limit can save him.
        var bomb = new SceneObject("Bomb") { Position = guard.Center }
            .Add(new Explosive { ExplosionRadius = 9, Damage = 99, ExplosionPrefabSerialized = PoolItemType.BarrelExplosion });
        guard.Object.Position += Vector3.Up * FloorHeight;

        EventBus.Dispatch(new BulletCollideObjectEvent(bomb.Object, bomb.Object));

        Assert.Equal(survives, guard.IsAlive);
    }
}
