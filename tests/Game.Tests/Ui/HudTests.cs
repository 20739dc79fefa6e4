/*
 * Runs the in-game HUD, the currency headers, the menu and the overlay screens frame by frame and
 * checks what a player would see. A test first writes the saved state and settings, because the
 * screens read them as they come up, and then enters a level with Play or the menu with ShowMenu.
 * After that it queues input, dispatches events or calls the currency agents. Nothing moves until
 * frames are stepped, so the place of a Step or StepFor between two assertions decides which
 * moment is checked.
 */
using Vantors.Content.Screens.Hud;
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Cameras;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Economy;
using Vantors.Game.LevelFlow;
using Vantors.Game.Presentation;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.Shooting;
using Vantors.Game.State;
using Vantors.Game.Tests.LevelFlow;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Bosses;
using Vantors.Game.Ui.Currencies;
using Vantors.Game.Ui.Hud;
using Vantors.Game.Ui.Menus;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Tests.Ui;

public sealed class HudTests : LevelTest
{
    /// <summary>
    /// Queries the bar anew at each read, so the same expression gives the state before and after a
    /// chunk is cleared.
    /// </summary>
    private static List<bool> LitFloors =>
        Shown<LevelBar>().ProgressParent.GetAllInChildren<ProgressPoint>().ConvertAll(point => point.IsOn);

    [Fact]
    public void The_bar_keeps_a_restarts_progress_until_its_row_shows_and_then_follows_the_floors()
    {
        // Has to be set before Play, since the bar takes its first state from it. Three guards
        // make three points. With the value 2 one point is lit at first, and clearing a chunk
        // lights the second.
        Var.StartFromChunk = 2;
        Play("default", "guard", "guard", "guard");
        Assert.Equal("LEVEL 1", Shown<LevelBar>().LevelLabel.Text);
        Assert.Equal([true, false, false], LitFloors);

        ClearChunkAndFlyOn();
        Assert.Equal([true, true, false], LitFloors);
    }

    [Fact]
    public void A_header_counts_from_the_old_balance_and_a_second_change_ends_the_first_count()
    {
        Var.Coins = 70;
        ShowMenu();
        var text = Scene.FindFirst<ConsumeHeader_Money>()!.ValueText;

        // Raises the balance from 70 to 120. The range 71 to 119 leaves out both ends, so the
        // label must be in the middle of its count after 0.4 seconds, and it is enlarged to 1.2
        // meanwhile.
        MoneyAgent.ChangeMoneyAmount(50, MoneyAgent.MoneyChangeSource.Debug);
        StepFor(0.4f);
        Assert.InRange(int.Parse(text.Text), 71, 119);
        Assert.Equal(1.2f, text.Object.LocalScale.X, 0.01f);

        // No frame passes between this change and the next assertion. The label must therefore
        // jump to 120, the end of the first count, within the call itself, and count down to 0
        // from there. The scale is back at 1 when the count ends.
        MoneyAgent.ChangeMoneyAmount(-120, MoneyAgent.MoneyChangeSource.Debug);
        Assert.Equal("120", text.Text);
        StepFor(1.5f);
        Assert.Equal(("0", 1f), (text.Text, text.Object.LocalScale.X));
    }

    [Fact]
    public void A_spent_shield_is_gone_at_once_and_spent_gears_roll_down()
    {
        Var.ShieldBoosterCount = 3;
        Var.Gears = 90;
        // The headers are looked up right after the menu appears, so what brings them in must be
        // set before. A menu without this preparation has no shield header, as
        // The_first_change_of_shields_brings_their_header_in asserts.
        Var.ShieldBoosterOfferShown = true;
        Var.CanShowGearsHeader = true;
        ShowMenu();
        var (shields, gears) = (Scene.FindFirst<ConsumeHeader_Shield>()!.ValueText, Scene.FindFirst<ConsumeHeader_Gears>()!.ValueText);
        Assert.Equal(1, gears.Object.LocalScale.X);

        ShieldsAgent.ChangeRealShieldsCount(-1, ShieldsAgent.SieldsChangeSource.Game);
        // Takes 60 from 90 over 1.2 seconds. After three frames and 0.4 seconds an even count
        // would stand near 70. The range 35 to 80 leaves room for easing but excludes both the
        // start and the end, while the shields already read 2 after the three frames.
        GearsAgent.ChangeRealGearsCountOverTime(-60, GearsAgent.GearsChangeSource.GunPurchaseShop, 1.2f);
        Step(3);
        Assert.Equal("2", shields.Text);
        StepFor(0.4f);
        Assert.InRange(int.Parse(gears.Text), 35, 80);
        StepFor(1.5f);
        Assert.Equal(("30", 1f), (gears.Text, gears.Object.LocalScale.X));
    }

    [Fact]
    public void A_header_runs_down_with_a_purchase_and_up_when_coins_land_also_if_they_were_spent_in_flight()
    {
        Var.Coins = 70;
        ShowMenu();
        var header = Scene.FindFirst<ConsumeHeader_Money>()!;
        // The silent change puts 120 in the balance while the header stays behind, and the 50
        // missing coins are handed to the flight that lands later.
        MoneyAgent.ChangeMoneyAmount(50, MoneyAgent.MoneyChangeSource.Debug, silent: true);
        var coins = new ConsumeHeaders(header, ConsumeHeaderGears: null, ConsumeHeaderShield: null).Coins(50);

        // Leaves a balance of 20 while 50 coins are still in flight. The header without them would
        // stand at -30, so it has to stop at 0. Landing then lifts it to the true 20.
        MoneyAgent.ChangeMoneyAmount(-100, MoneyAgent.MoneyChangeSource.Debug);
        var shown = Watch();
        Assert.Equal(0, shown[^1]);
        // Comparing the readings with their sorted copy proves that the number does not rise on
        // its way down, even for a single frame.
        Assert.Equal(shown.OrderDescending(), shown);

        coins.Land();
        shown = Watch();
        Assert.Equal(20, shown[^1]);
        Assert.Equal(shown.Order(), shown);

        // Builds a list at once because reading steps the game. A lazy sequence would run another
        // 90 frames at each enumeration, and the sorted copy would then come from different
        // moments than the readings.
        List<int> Watch() => [.. Enumerable.Range(0, 90).Select(_ => Read())];

        int Read()
        {
            Step();
            return int.Parse(header.ValueText.Text);
        }
    }

    [Fact]
    public void The_first_change_of_shields_brings_their_header_in()
    {
        ShowMenu();
        Assert.Null(Scene.FindFirst<ConsumeHeader_Shield>());

        // Both changes come before the next frame. They must add up to 3 in a single header, so
        // the second one may not bring in another.
        ShieldsAgent.ChangeRealShieldsCount(2, ShieldsAgent.SieldsChangeSource.Cheat);
        ShieldsAgent.ChangeRealShieldsCount(1, ShieldsAgent.SieldsChangeSource.Cheat);
        StepFor(1.5f);
        Assert.Equal("3", Assert.Single(Scene.FindAll<ConsumeHeader_Shield>()).ValueText.Text);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(95, 9)]
    public void Icons_fly_while_time_stands_still(int amount, int icons)
    {
        var (flight, calls) = StartFlight(amount);
        // StepFor keeps running frames during the pause, so the icons arrive only if their flight
        // uses time that the pause does not stop.
        PauseLogic.PauseGame();
        StepFor(2.5f);

        Assert.Equal(icons, calls.Count(call => call == "landed"));
        Assert.Single(calls, "finished");
        Assert.Single(calls, "all");
        // Icons are looked for among the siblings of the flight's object, so one left behind there
        // would be found.
        Assert.DoesNotContain(flight.Object.Parent!.Children, child => child.Name.StartsWith("FlyingIcon"));
    }

    [Fact]
    public void A_flight_that_loses_its_screen_lands_what_flies_and_spawns_no_more()
    {
        var (flight, calls) = StartFlight(100);
        // Long enough for three of the icons to be spawned, while the rest are still to come.
        // Destroying the flight must land those three and still report the end to both callbacks.
        StepFor(0.25f);
        flight.Object.Destroy();
        StepFor(2);

        // Sorts the calls alphabetically, so this checks how often each callback came and not in
        // which order.
        Assert.Equal(["all", "finished", "landed", "landed", "landed"], calls.Order());
        Assert.DoesNotContain(Data.SceneLinks.Canvas.Object.Children, child => child.Name.StartsWith("FlyingIcon"));
    }

    [Fact]
    public void Escape_opens_the_settings_in_the_menu_whose_switches_save_only_when_clicked()
    {
        Haptics.HasMotor = true;
        ShowMenu();
        PressEscape();
        var parts = Shown<SettingsScreen>().Parts;
        Assert.False(PauseLogic.IsGamePaused);
        // Showing the switches sets them to the saved values. If that counted as a click, opening
        // the screen would already have changed the setting.
        Assert.True(Var.SoundEnabled && parts.SoundsSwitchButton.IsOn);

        foreach (var line in new[] { parts.SoundsSwitchButton, parts.MusicSwitchButton, parts.HapticSwitchButton, parts.BloodSwitchButton })
            Press(line.Object.Require<Button>());
        Assert.NotNull(Haptics.LastPulse);
        // Each switch was pressed once, which turns it from on to off. Haptics and blood are
        // checked twice, in the saved value and in the place where the game reads it.
        Assert.False(Var.SoundEnabled || Var.MusicEnabled || Var.HapticEnabled || Haptics.Enabled);
        Assert.False(Var.BloodEnabled || GlobalSettings.BloodEnabled);

        PressEscape();
        Assert.False(IsShown(UIScreens.SettingsScreen));
        StartFromMenu();
    }

    [Fact]
    public void The_crosshair_replaces_the_pointer_in_play_but_not_on_a_button_or_in_the_pause()
    {
        Play("default", "guard");
        Controls.Queue.MovePointer(new Vector2(700, 300));
        Step(2);
        Assert.True(Display.HidesPointer);
        // The crosshair lives in canvas units, so the screen point has to be converted before the
        // two can be compared.
        Assert.Equal(Canvas.FromScreen(new Vector2(700, 300)), Scene.FindFirst<PointerCrosshair>()!.Cursor.Position.XY);

        Controls.Queue.MovePointer(ScreenPointer.PointOn(Shown<LevelBar>().ButtonPause)!.Value);
        Step(2);
        Assert.False(Display.HidesPointer);

        // Takes the pointer off the button first. Otherwise the button alone would explain why the
        // pointer is visible, and the pause would not be tested.
        Controls.Queue.MovePointer(new Vector2(700, 300));
        PressEscape();
        Assert.True(PauseLogic.IsGamePaused && !Display.HidesPointer);

        Press(Shown<PauseScreen>().Parts.CloseButton);
        // The pause outlasts the click on the close button and ends within the following half
        // second, so play does not resume in the same call.
        Assert.True(PauseLogic.IsGamePaused);
        StepFor(0.5f);
        Assert.True(!PauseLogic.IsGamePaused && Display.HidesPointer);
    }

    [Fact]
    public void The_aim_cursor_follows_a_drag_and_the_hint_returns_after_a_rest()
    {
        Settings.aim_autoshoot = 1;
        Var.CurrentLevel = 3;
        Play("default", "guard");
        // Keeps the camera from travelling, so that its movement does not mix with the waiting
        // times and the drag.
        LevelServices.CameraTransformManager.MoveSpeed = 0;
        var (cursor, hint) = (Shown<AimCursor>().Cursor, Shown<TutorialAimCursor>().TutorialObject);
        StepFor(3.1f);
        Assert.True(hint.ActiveSelf && !Display.HidesPointer);

        Controls.Queue.Press(new Vector2(300, 300));
        Step(2);
        Controls.Queue.MovePointer(new Vector2(300, 500));
        Step(2);
        // The drag runs straight up from 300 to 500, hence X stays 0 and only Y grows. The hint is
        // still away 2.5 seconds after the release and back after 3.5, so the rest is counted anew
        // from the touch.
        Controls.Queue.Release(new Vector2(300, 500));
        StepFor(2.5f);
        Assert.True(cursor.Position is { X: 0, Y: > 100 } && !hint.ActiveSelf);
        StepFor(1);
        Assert.True(hint.ActiveSelf);
    }

    [Fact]
    public void Shots_go_to_the_aim_cursor_also_after_a_resize_and_a_button_is_no_trigger()
    {
        Settings.aim_autoshoot = 1;
        Var.CurrentLevel = 3;
        Play("default", "guard");
        LevelServices.CameraTransformManager.MoveSpeed = 0;
        // Moves the cursor away from the middle of the screen. Without this, shots that simply go
        // to the centre would pass as well, which the NotEqual in the loop rules out.
        Drag(new(400, 300), new(600, 420));
        var shots = Record<PlayerFiredEvent>();

        foreach (var (width, height) in new[] { (1280, 720), (720, 1280) })
        {
            Display.Resize(width, height);
            StepFor(0.6f);
            Controls.Queue.Click(new(100, 100));
            Step(2);
            // Brings the cursor and the point that was hit into screen pixels, where they may
            // differ by at most 3. Both are computed after the resize, so a cursor position kept
            // from the old window would show up as a distance.
            var cursor = Canvas.ToScreen(Shown<AimCursor>().Cursor.Position.XY);
            Assert.InRange(Vector2.Distance(cursor, View.WorldToScreen(shots[^1].Info.Point).XY), 0, 3);
            Assert.NotEqual(Display.Size / 2, cursor);
        }

        var (fired, place) = (shots.Count, Shown<AimCursor>().Cursor.Position);
        // Waits as long as the loop does before its clicks, so that a missing shot is owed to the
        // button and not to a wait that was too short.
        StepFor(0.6f);
        // The press begins on the pause button and is dragged off it. What counts is where the
        // press started: neither a shot nor a cursor movement may follow.
        Drag(ScreenPointer.PointOn(Shown<LevelBar>().ButtonPause)!.Value, new(300, 300));
        Assert.Equal((fired, place), (shots.Count, Shown<AimCursor>().Cursor.Position));

        // Steps two frames after each input, so that press, movement and release are seen as
        // separate moments.
        void Drag(Vector2 from, Vector2 to)
        {
            Controls.Queue.Press(from);
            Step(2);
            Controls.Queue.MovePointer(to);
            Step(2);
            Controls.Queue.Release(to);
            Step(2);
        }
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(3, true)]
    public void The_guns_button_needs_a_second_gun_and_its_level(int level, bool isOpen)
    {
        Var.CurrentLevel = level;
        ShowMenu();
        var menu = Shown<MainMenu>();
        Assert.False(menu.CustomizeUi.ActiveSelf);

        Var.SetOwnedWeapon(GlobalSettings.GetWeaponInfos()[^1].Id);
        // Opens the settings and closes them again, after which the menu must reflect the newly
        // owned gun. On level 1 the button stays shut in spite of the second gun.
        PressEscape();
        PressEscape();
        Assert.Equal((isOpen, isOpen), (menu.CustomizeUi.ActiveSelf, menu.GunsButton.Button.Interactable));
        Assert.False(menu.BankButton.Button.Interactable || menu.MapButton.Button.Interactable || menu.LookButton.Button.Interactable);
    }

    [Fact]
    public void The_rating_needs_a_star_and_cannot_be_left_at_first()
    {
        ShowMenu();
        Shown<LevelBar>().Object.SetActive(false);
        var screen = Finish(ScreenManager.Instance.Show<StoreRateGameScreen>(UIScreens.StoreRateGameScreen));
        PressEscape();
        Assert.True(screen.Exists && !screen.RateButton.Interactable && !screen.CloseButton.Object.ActiveSelf);

        // The index is zero-based and the stars before it light up too, so the star at index 2
        // gives a rating of 3. Until then the rate button is locked and there is no close button.
        Press(screen.RateStars.Stars[2].Object.Require<Button>());
        Assert.Equal(3, screen.RateStars.StarsOn);
        Press(screen.RateButton);
        StepFor(1);
        Assert.False(screen.Exists);
    }

    [Fact]
    public void The_boss_ribbon_leaves_after_the_start_even_if_a_pause_interrupts_it()
    {
        ShowMenu();
        var ribbon = Finish(ScreenManager.Instance.Show<BossMessage>(UIScreens.BossMessage));
        ribbon.Init(LevelType.Hard);
        StepFor(2);
        Assert.True(ribbon.HardRibbon.ActiveInScene && !ribbon.BossRibbon.ActiveSelf);

        StartFromMenu();
        // Lets the ribbon's departure get under way before the two Escapes pause and resume the
        // game. A departure that the pause cancels would leave the ribbon in the scene.
        StepFor(0.55f);
        PressEscape();
        PressEscape();
        StepFor(1);
        Assert.False(ribbon.Exists);
    }

    [Fact]
    public void A_boss_bar_trails_the_hits_on_its_boss_and_the_countdown_shows_every_second_down_to_zero()
    {
        Var.CompleteTutorial(TutorialType.Armored);
        Play("default", "armored");
        LevelServices.CameraTransformManager.MoveSpeed = 0;
        var boss = Game.CurrentPattern.Object.GetAllInChildren<Enemy>()[1];
        var bar = Finish(ScreenManager.Instance.Show<BossModeHP>(UIScreens.BossModeHP));
        bar.Init(boss, Icons.Skull);
        boss.SetDamage(1, DamageCause.Other);
        StepFor(0.9f);
        // The health mask drops with the hit, while the damage mask is still full after 0.9
        // seconds. The cast matters: dividing the two counts as integers would give 0.
        Assert.Equal(((float)boss.CurrentHealth / boss.MaxHealth, 1), (bar.MaskHp.FillAmount, bar.MaskDamage.FillAmount));

        var (label, shown) = (bar.Object.Require<BossModeTimeOutCountdown>().CounterLabel, new List<string>());
        EventBus.Dispatch(new BossLevelTimeOutCounterEvent(3));
        // Reads the label before each step, so the frame of the event itself is included. Distinct
        // keeps first appearances in order, so a skipped second would be missing from the list.
        for (var frame = 0; frame < 300; frame++, Step())
            shown.Add(label.Text);
        Assert.Equal(["00:03", "00:02", "00:01", "00:00"], shown.Distinct());
        // By now the trailing mask has caught up with the health mask.
        Assert.Equal(bar.MaskHp.FillAmount, bar.MaskDamage.FillAmount, 0.001f);
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(720, 1280)]
    [InlineData(2560, 1080)]
    public void No_text_is_cut_off_or_missing(int width, int height)
    {
        Display.Resize(width, height);
        // A seven-digit balance makes the header's text long, and the two lines after ShowMenu
        // uncover menu parts whose texts would otherwise escape the check.
        Var.Coins = 1_234_567;
        Var.CurrentLevel = 3;
        ShowMenu();
        Shown<MainMenu>().CustomizeUi.SetActive(true);
        Shown<MainMenu>().LookButton.SetLocked(false);
        UIScreens[] screens =
        [
            UIScreens.TutorialAimCursor, UIScreens.BossMessage, UIScreens.TutorialMessage,
            UIScreens.StoreRateGameScreen, UIScreens.SettingsScreen, UIScreens.PauseScreen,
        ];
        foreach (var id in screens)
        {
            // Takes the far corner of the window, where a lesson has the least room for its text.
            // It is computed in world space, because that is what Init expects.
            var atTheEdge = Data.SceneLinks.MainCamera.ScreenToWorld(Display.Size, 10);
            if (Finish(ScreenManager.Instance.Show(id)) is TutorialMessage message)
                message.Init(atTheEdge, Orvane.getLocalizedString("tutorial_explosion"), false);
            StepFor(0.6f);
            Assert.Empty(Label.FindCutOff());
            // A text without a translation comes back as its own id, so equality reveals the
            // missing entry.
            Assert.All(Scene.FindAll<LocalisedString>(), text => Assert.NotEqual(text.Id, Orvane.getLocalizedString(text.Id)));
        }
    }

    [Fact]
    public void A_lesson_stays_in_a_window_that_gets_narrower()
    {
        Display.Resize(1280, 720);
        ShowMenu();
        var message = Finish(ScreenManager.Instance.Show<TutorialMessage>(UIScreens.TutorialMessage));
        // The point at x 1200 fits a window 1280 wide but lies far outside one of 720. The message
        // has to be placed again after the resize to keep its right edge within 720.
        message.Init(Data.SceneLinks.MainCamera.ScreenToWorld(new(1200, 500), 10), "Shoot!", closeOnClick: false);
        Step(2);

        Display.Resize(720, 1280);
        Step(2);

        Assert.InRange(message.Texts[TutorialMessage.Align.Center].ScreenArea.Max.X, 0, Display.Size.X);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_lesson_that_closes_fades_away_beneath_the_counters_or_goes_with_its_view(bool isReplayed)
    {
        ShowMenu();
        var message = Finish(ScreenManager.Instance.Show<TutorialMessage>(UIScreens.TutorialMessage));
        message.Init(Vector3.Zero, "Shoot!", closeOnClick: false);
        // Fetched before Close, so that the body can still be followed after its screen is gone.
        var body = message.TutorialPositionAnchor.Parent!;

        message.Close();
        if (isReplayed)
            EventBus.Dispatch(new KillCameraAnimationStarted());
        // One frame separates the two cases. An ordinary close leaves the body to fade as the
        // first sibling, which is drawn beneath the others, whereas the kill camera removes it at
        // once.
        Step(1);
        Assert.Equal(!isReplayed, body.Exists);
        Assert.True(isReplayed || body.SiblingIndex == 0);
        StepFor(3);

        Assert.False(body.Exists);
    }

    /// <summary>
    /// Boots with a fixed list of levels and waits half a second for the menu to settle. Saved
    /// values that the menu should start from must be set before this call.
    /// </summary>
    private void ShowMenu()
    {
        UseLevels("default", "guard");
        Boot();
        StepFor(0.5f);
    }

    /// <summary>
    /// Covers the transition that follows, so that a second call meets a screen that has finished
    /// opening or closing.
    /// </summary>
    private void PressEscape()
    {
        Controls.Queue.PressBack();
        StepFor(0.5f);
    }

    /// <summary>
    /// Returns the list while the flight is still running. The three callbacks keep adding to it as
    /// the caller steps frames, so its contents depend on the time that has passed.
    /// </summary>
    private (FlyingMoney Flight, List<string> Calls) StartFlight(int amount)
    {
        ShowMenu();
        var calls = new List<string>();
        var flight = Data.SceneLinks.Canvas.Object.AddChild("Flight").Add(new FlyingMoney
        {
            FlyParticleTemplate = Headers.FlyingIcon(Icons.Coin),
            FlyTarget = Scene.FindFirst<ConsumeHeader_Money>()!.Icon,
            ElementDestroyedAction = () => calls.Add("landed"),
            AllElementsDestroyed = () => calls.Add("all"),
        });
        flight.StartFly(amount, () => calls.Add("finished"));
        return (flight, calls);
    }
}
