/*
 * Plays boss fights from the intro to the result screen and checks that each ends once, for the
 * right reason, with its cut scene, sound and bookkeeping. The tests set up the chunk and saved
 * values, boot, bring about an ending by damage, an event, a hung piece or mere waiting, and then
 * step on to the screen. Others cover what happens between: pauses, shields, hit numbers, blasts,
 * guns and the automatic trigger. Values that the level start depends on are set before
 * StartFromMenu, which is why some tests call UseArena and Boot themselves in place of PlayArena.
 */
using Vantors.Game.Characters;
using Vantors.Game.Characters.Signs;
using Vantors.Game.ChunkElements;
using Vantors.Game.Config;
using Vantors.Game.Debugging.Bot;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Boss.Endings;
using Vantors.Game.Modes.Boss.Helicopter;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Tests.Analytics;
using Vantors.Game.Tests.WholeGame;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Bosses;
using Vantors.Game.Ui.Results;
using Vantors.Workbench.Playing;
using static Vantors.Game.Modes.Boss.BossModeCompleteReason;

namespace Vantors.Game.Tests.Modes.Boss;

public sealed class BossRoadTests : ArenaTest
{
    public static TheoryData<string> Arenas => ["", ShortWalk];

    [Theory]
    [MemberData(nameof(Arenas))]
    public void The_intro_opens_fire_in_time_and_the_giant_s_death_is_booked_once(string arena)
    {
        UseArena(arena);
        Settings.adaptive_difficulty_start_level = 1;
        Boot();
        // Starts from two game-overs so that the win's reset to 0 can be seen. The difficulty is
        // read after this, as the base that the win has to raise.
        Var.SetGameoversInARowCount(2);
        var difficulty = Var.GameDifficultyValue;
        StartFromMenu();
        var (wins, start) = (0, Time.Now);
        EventBus.AddListener<LevelWinEvent>(_ => wins++);
        Assert.False(Fight.CanShoot);

        StepUntil(() => Fight.CanShoot && IsShown(UIScreens.BossModeHP));
        // Measured from leaving the menu, in game seconds, to the first moment when shooting is
        // allowed and the health bar is up.
        Assert.InRange(Time.Now - start, 3, 6);
        Giant.SetFullDamage(DamageCause.Other);
        StepToScreen(UIScreens.LevelCompleteScreen);
        // Leaves time for a second booking to show up. It would raise wins above 1 or the level
        // above 2.
        StepFor(8);

        Assert.Equal((1, 2, 0), (wins, Var.CurrentLevel, Var.GetGameoversInARowCount()));
        Assert.Equal((1, true), (Var.WinStreak, Var.GameDifficultyValue > difficulty));
        Assert.False(IsShown(UIScreens.BossModeHP));
        var plate = Shown<WinScreen>().MoneyPlate;
        Assert.Equal("1", plate.EnemiesText.Text);
        // One giant was killed, so the sum is 1 times the multiplier and the text equals the
        // multiplier itself.
        Assert.Equal($"+{RemoteConfigWrapper.BossModeBossToMoneyMultiplier}", plate.DefaultMoneyTextField.Text);
        Assert.All(Scene.FindAll<BossModeHostage>(), hostage => Assert.True(hostage.Animator.IsInState("Dance")));
    }

    [Fact]
    public void The_replay_of_the_last_hit_gives_way_to_the_giant_s_fall()
    {
        PlayArena();
        Giant.Object.Add<KillCameraTarget>();
        var bullet = new SceneObject("Bullet") { Position = Data.SceneLinks.MainCameraTransform.Position };
        var aim = (Giant.Center - bullet.Position).Normalized;
        Finish(KillEnemyCameraAnimator.TryStart(bullet, aim, Giant.Center, bulletSpeed: 70, damage: 1, numberInBurst: 1));
        Assert.True(KillEnemyCameraAnimator.IsAnimation);

        // No step lies between the blow and the check, so the replay has to end and the fall has
        // to begin within the damage call itself.
        Giant.SetFullDamage(DamageCause.Other);
        Assert.Equal((false, true), (KillEnemyCameraAnimator.IsAnimation, Cameras.EndTimeline.IsPlaying));
    }

    /// <summary>
    /// Each row arranges its own loss: a hung piece for Car and Drone, a short route for
    /// BossFinishedPath, steady scratches for LevelTimeOut, and for DamageTimeOut nothing but
    /// waiting without a hit.
    /// </summary>
    [Theory]
    [InlineData(Car, "", """["CrashTower", 0, 0, -40]""")]
    [InlineData(Drone, "", "")]
    [InlineData(DamageTimeOut, "", "")]
    [InlineData(LevelTimeOut, "", "")]
    [InlineData(BossFinishedPath, ShortWalk, "")]
    public void Every_way_to_lose_has_its_cut_scene_and_leads_to_another_try(BossModeCompleteReason reason, string arena, string children)
    {
        PlayArena(arena, children);
        var (countdownAt, analytics) = (0f, new AnalyticsTap());
        // Keeps the moment at which the announced countdown runs out: a value of 10 heard at
        // second 100 gives 110. It stays 0 if no countdown is announced.
        EventBus.AddListener<BossLevelTimeOutCounterEvent>(countdown => countdownAt = Time.Now + countdown.Value);
        if (reason is Car or Drone)
            Hang(metres: 1, reason);
        // Without these scratches the fight would end earlier with DamageTimeOut and never reach
        // the level's own limit.
        if (reason == LevelTimeOut)
            KeepFighting(until: () => !Fight.IsStarted, atMostSeconds: 180);
        StepUntil(() => !Fight.IsStarted);

        var scene = reason switch
        {
            Car or Drone => Cameras.DestroyTimeline,
            BossFinishedPath => Cameras.BossFinishedPathTimeline,
            _ => Cameras.TimeoutTimeline,
        };
        Assert.Equal((reason, true), (Fight.CompleteReason, scene.IsPlaying));
        // The level's time-out must fall within 0.1 s of the announced moment. For the other
        // reasons the expected value is 0, so they must not have started a countdown.
        Assert.Equal(reason == LevelTimeOut ? Time.Now : 0, countdownAt, tolerance: 0.1f);
        var (sound, mixer) = (AudioManager.Config, AudioManager.Config.MasterMixer);
        // The music is still at its default level as the cut scene begins; it is the lose screen
        // that turns it down and mutes the helicopter.
        Assert.Equal(sound.MusicSoundDefault, mixer.GetFloat(sound.MainThemeTag));
        StepToScreen(UIScreens.GameOverScreen);
        StepFor(1);
        Assert.Equal(
            (sound.MusicSoundQuiet, sound.MuteValue),
            (mixer.GetFloat(sound.MainThemeTag), mixer.GetFloat(HelicopterSoundController.HelicopterVolumeTag)));
        Assert.Equal((1, 2), (Var.GetGameoversInARowCount(), Var.LevelAttempt));
        Assert.Equal(1, Assert.Single(analytics.Records, record => record.Kind == "level_failed")["number"]);
        Assert.All(Scene.FindAll<BossModeHostage>(), hostage => Assert.False(hostage.Animator.Enabled));
        // The Car row is the one that adds a CrashTower, and there the helicopter has to come down
        // at the tower's crash point.
        if (Arena.BossHelicopterCrashBuilding is { } tower)
            Near.Equal(Cameras.Helicopter.Position, tower.HelicopterCrashPoint.Position, within: 3);

        Press(Shown<LoseScreen>().RestartButton);
        StepToNextScene();
        // The restart loads a new scene, so Giant is a new object below and its health is read
        // only once the new fight has begun.
        StepUntil(() => Data.LevelState.GameStarted && Fight.CanShoot);
        Assert.Equal(Giant.MaxHealth, Giant.CurrentHealth);
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    [InlineData(false, true)]
    public void Of_a_death_and_a_crash_in_one_frame_only_the_first_counts_even_beneath_a_pause(bool giantFirst, bool isPaused)
    {
        PlayArena();
        if (isPaused)
            PauseLogic.PauseGame();
        // Index 0 is the death and index 1 the crash. With giantFirst false the calls run 1, then
        // 0, and no step between them keeps both in one frame.
        Action[] blows = [() => Giant.SetFullDamage(DamageCause.Other), () => EventBus.Dispatch(new BossHelicopterDownEvent(Car))];
        blows[giantFirst ? 0 : 1]();
        blows[giantFirst ? 1 : 0]();
        StepFor(1);
        PauseLogic.ResumeGame();
        // Long enough for the cut scene and the result screen to follow. The wrong screen would
        // have had time to appear as well.
        StepFor(14);

        Assert.Equal((giantFirst, !giantFirst), (IsShown(UIScreens.LevelCompleteScreen), IsShown(UIScreens.GameOverScreen)));
        Assert.Equal(giantFirst ? 2 : 1, Var.CurrentLevel);
    }

    [Theory]
    [InlineData("intro", true)]
    [InlineData("throw", true)]
    [InlineData("death", true)]
    [InlineData("crash", false)]
    [InlineData("time-out", false)]
    public void A_pause_holds_a_cut_scene_or_a_slow_motion_which_then_goes_on_to_one_result(string moment, bool isWon)
    {
        UseArena(""" "acts": [[4.5, "AimRight"], [6, "ThrowCar"]] """);
        Boot();
        // With one shield the thrown car is stopped and the fight goes on; with none it strikes,
        // which is how the crash case gets its crash.
        Var.ShieldBoosterCount = moment == "throw" ? 1 : 0;
        StartFromMenu();
        if (moment != "intro")
        {
            // The slow motion of the throw is the common starting point for every moment but the
            // intro. A scale of 0 is excluded, as that would be a standstill.
            StepUntil(() => Time.Scale is > 0 and < 0.6f);
            Scratch();
        }

        if (moment == "death")
            Giant.SetFullDamage(DamageCause.Other);
        else if (moment == "time-out")
            EventBus.Dispatch(new BossLevelTimeOutEvent());
        // Only the crash has to wait here for the car to strike. For the other moments the
        // condition is true at once.
        StepUntil(() => moment != "crash" || !Fight.IsStarted);
        StepFor(0.3f);

        PauseLogic.PauseGame();
        StepFor(0.1f);
        // Taken a little after the pause began, so that the camera has come to rest before twelve
        // seconds of stillness are demanded of it.
        var eye = Data.SceneLinks.MainCameraTransform.Position;
        StepFor(12);
        Near.Equal(eye, Data.SceneLinks.MainCameraTransform.Position, within: 0.1f);
        Assert.False(IsShown(UIScreens.LevelCompleteScreen) || IsShown(UIScreens.GameOverScreen));
        PauseLogic.ResumeGame();

        if (Fight.IsStarted)
        {
            var held = Track.LapPosition;
            // A fight that outlived the pause must get back its trigger, its full speed and a
            // moving rail. Only then is the giant killed, so that this case also ends in a result.
            KeepFighting(until: () => Fight.CanShoot && Time.Scale == 1 && Track.LapPosition > held + 1);
            Giant.SetFullDamage(DamageCause.Other);
        }

        StepFor(14);
        Assert.Equal((isWon, !isWon), (IsShown(UIScreens.LevelCompleteScreen), IsShown(UIScreens.GameOverScreen)));
    }

    [Fact]
    public void A_volley_leaves_one_number_with_its_sum_which_is_used_again()
    {
        PlayArena();
        HitValueObject? first = null;

        foreach (var damage in (int[])[2, 3])
        {
            // Twelve pellets land without a step between them: at damage 2 the one number must
            // read 24, in the second round at damage 3 it must read 36.
            for (var pellet = 0; pellet < 12; pellet++)
                Giant.SetDamage(damage, DamageCause.Other);
            StepFor(0.3f);

            var number = Assert.Single(Scene.FindAll<HitValueObject>());
            Assert.Equal($"{damage * 12}", number.Text.Text);
            // The first round stores the number and compares it with itself; the second round
            // checks that the same object came back.
            Assert.Same(first ??= number, number);
            // The second volley has to wait until the number has run out, or it would not start a
            // new sum.
            StepUntil(() => !number.IsRunning, atMostSeconds: 3);
        }
    }

    /// <summary>
    /// The empty row gives an empty chunk list, the other one names a chunk that does not exist.
    /// Both must log exactly one error and still load an arena.
    /// </summary>
    [Theory]
    [InlineData]
    [InlineData("nowhere")]
    public void A_level_without_its_chunk_falls_back_to_the_first_arena(params string[] chunks)
    {
        UseArena();
        ListBossLevels(chunks);
        Boot();

        Assert.Contains("cannot be loaded. Falling back to random boss level", Assert.Single(TakeErrors()));
        Assert.StartsWith("boss_", Arena.GetName());
    }

    [Fact]
    public void The_last_shield_stops_all_that_comes_in_its_second_and_nothing_after()
    {
        PlayArena();
        Var.ShieldBoosterCount = 1;
        // Hung pieces stay put in the world, so the rail is stopped to keep the distances of 9 and
        // 1 metres true.
        Hold(this);
        var near = Hang(metres: 9);
        Step(3);
        // The far piece has used up the only shield but has not been touched by it. The next
        // piece, at 1 metre, is then destroyed by the shield that is already up.
        Assert.Equal((0, true, true), (Var.ShieldBoosterCount, Data.SceneLinks.Player.Shield!.Activated, near.Exists));

        var touching = Hang(metres: 1);
        Step(3);
        Assert.Equal((false, true), (touching.Exists, Fight.IsStarted));

        // By now the shield's second is over and none is left, so the same piece at 1 metre ends
        // the fight.
        StepFor(1.1f);
        Hang(metres: 1);
        Step(3);
        Assert.Equal(Car, Fight.CompleteReason);
    }

    [Fact]
    public void A_shield_also_stops_a_piece_that_strikes_before_it_was_seen_near()
    {
        PlayArena();
        Var.ShieldBoosterCount = 1;
        // No piece came near first to raise the shield, so the strike itself has to spend it.
        Hang(metres: 1);
        Step(3);
        Assert.Equal((0, true), (Var.ShieldBoosterCount, Fight.IsStarted));
    }

    [Fact]
    public void A_blast_beside_the_giant_hurts_it_once_however_many_limbs_it_reaches()
    {
        PlayArena(children: """["GasSphere", 5, 0, 3]""");
        var fuel = Arena.Object.GetInChildren<Explosive>()!;

        ShouldExplodeEvent.RaiseFor(fuel);
        StepFor(0.5f);

        // The loss must equal the damage of one blast. If each limb that was reached counted, it
        // would be a multiple of that.
        Assert.Equal(fuel.Damage, Giant.MaxHealth - Giant.CurrentHealth);
    }

    [Theory]
    [MemberData(nameof(PlaythroughTests.Guns), MemberType = typeof(PlaythroughTests))]
    public void Every_gun_shoots_debris_down(int gun)
    {
        UseArena(""" "acts": [[4.5, "Rotate"], [6, "ThrowCar"]] """);
        Var.WeaponSkinInfoId = gun;
        Boot();
        StartFromMenu();
        var hand = new Hand(new QueuedInput());
        hand.BeginLevel();
        KeepFighting(until: () => Scene.FindFirst<IDebris>() is { IsInitialized: true });
        Assert.Equal(gun, Player.GetCurrentGunSkinInfo().Id);

        // Aims anew at the car in each frame. The loop also ends when the fight is lost, so the
        // check after it tells a car shot down from one that struck.
        for (var car = Scene.FindFirst<IDebris>()!; car.IsInitialized && Fight.IsStarted; Step())
            hand.FireAt(Data.SceneLinks.MainCamera.WorldToScreen(car.GetPosition()).XY, Fight.Shooter!.IsContinuousShooting);

        Assert.True(Fight.IsStarted);
    }

    [Fact]
    public void The_automatic_trigger_alone_fells_a_giant()
    {
        PlayArena();
        GlobalSettings.Autoshoot = true;

        // Nothing scratches the giant here, so every hit must come from the automatic trigger; too
        // few would end in another reason than KillBoss.
        StepUntil(() => !Fight.IsStarted, atMostSeconds: 170);

        Assert.Equal(KillBoss, Fight.CompleteReason);
    }

    [Fact]
    public void The_test_player_starts_without_a_menu_and_shoots_what_explodes()
    {
        UseArena(children: """["FuelTank", 3, 0, 12]""");
        // Boots with the bot's scene key in place of Boot and StartFromMenu, and no Hand is made:
        // the bot has to start, shoot and move on to the next scene alone.
        GameBoot.Start(BotInitializationController.SceneKey);
        StepUntil(() => Data.LevelState.GameStarted);
        var tank = Arena.Object.GetInChildren<Explosive>()!;

        StepUntil(() => !Fight.IsStarted);
        Assert.True(tank.IsDestroyed);
        StepToNextScene();
    }
}
