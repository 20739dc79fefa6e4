/*
 * Plays a level to the moment that decides it, leaves by a chosen exit, and compares the saved
 * values in Var before and after. Win and FightBossEvent bring the game to that moment; GoHome and
 * the inherited CloseAndReturn, DieAndReturn and Restart leave it. Amounts that an assertion needs
 * for comparison are read after the deciding blow but before the exit, because a win may still be
 * booked on the way out. Settings and level numbers that a level needs at its start are written
 * before it is started.
 */
using Vantors.Game.Characters;
using Vantors.Game.Characters.Hostages;
using Vantors.Game.Config;
using Vantors.Game.Debugging;
using Vantors.Game.LevelFlow;
using Vantors.Game.LiveEvents;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Tests.Modes.Boss;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Menus;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Tests.LevelFlow;

/// <summary>A player who leaves between the last shot and the win screen.</summary>
public sealed class EarlyExitTests : ArenaTest
{
    [Theory]
    [InlineData("tower", "decided")]
    [InlineData("tower", "killed")]
    [InlineData("tower", "booked")]
    [InlineData("tower", "shown")]
    [InlineData("tower", "home")]
    [InlineData("chase", "decided")]
    [InlineData("chase", "killed")]
    [InlineData("chase", "home")]
    [InlineData("giant", "decided")]
    [InlineData("giant", "killed")]
    [InlineData("giant", "cut-scene")]
    [InlineData("giant", "shown")]
    public void A_win_counts_and_is_paid_once(string level, string exit)
    {
        // Win returns before anything is paid, so the coins read next are the balance without the
        // reward. A payment made earlier would already be in that balance and would make the sum
        // below fail.
        var pay = Win(level);
        var coins = Var.Coins;
        // "decided", "killed" and "home" match no branch and leave on the very frame where Win
        // stopped. The other exits let the win run on to a later point first.
        if (exit == "cut-scene")
            StepFor(3);
        else if (exit == "booked")
            StepUntil(() => Var.CurrentLevel == 2);
        else if (exit == "shown")
            StepToScreen(UIScreens.LevelCompleteScreen);

        // The text handed to DieAndReturn names the level number the test expects afterwards: 2
        // here for a win, 1 in the test of the lost tower.
        if (exit == "home")
            GoHome();
        else if (exit == "killed")
            DieAndReturn("\"level\": 2");
        else
            CloseAndReturn();

        Assert.Equal((2, 1, 0), (Var.CurrentLevel, Var.StartFromChunk, Var.GetGameoversInARowCount()));
        // With 100 coins before and a pay of 20, only 120 passes: 100 would mean a lost win and
        // 140 one that was paid twice.
        Assert.Equal((coins + pay, 1), (Var.Coins, Var.LevelRewardProgress));
    }

    [Theory]
    [InlineData("decided")]
    [InlineData("home")]
    [InlineData("before the chests")]
    [InlineData("a chest opens")]
    [InlineData("its prize flies")]
    public void A_stages_free_chest_is_kept(string exit)
    {
        Var.CurrentLevel = 10;
        Win("tower");
        // "before the chests" leaves as soon as the win screen is up, without opening a chest; the
        // two exits after it also press a button there.
        if (exit is not ("decided" or "home"))
            StepToScreen(UIScreens.LevelCompleteScreen);
        if (exit is "a chest opens" or "its prize flies")
        {
            Press(Shown<WinScreen>().BossChestOffer.Chests[1].OpenFreeButton);
            StepFor(exit == "a chest opens" ? 0.2f : 1.2f);
        }

        if (exit == "home")
            GoHome();
        else
            CloseAndReturn();

        // The prize varies, so a range is checked. Two prizes of this size would come to at least
        // 100 and fall outside it.
        Assert.InRange(Var.Gears, 50, 70);
        Assert.True(Var.CanShowGearsHeader);
        Assert.Empty(Var.OwedChests);
    }

    [Theory]
    [InlineData("home")]
    [InlineData("a chest opens")]
    public void A_win_over_the_boss_events_giant_pays_one_group_of_chests_and_leaves_the_main_list_alone(string exit)
    {
        FightBossEvent();
        Giant.SetFullDamage(DamageCause.Other);
        if (exit == "home")
        {
            GoHome();
        }
        else
        {
            StepToScreen(UIScreens.LevelCompleteScreen);
            Press(Shown<WinScreen>().BossEventChestOffer.Chests[0].OpenFreeButton);
            StepFor(0.2f);
            CloseAndReturn();
        }

        // 17 is the level FightBossEvent sets, and it must not move: the win goes to the event's
        // own count, and the chest sequence advances by one group only.
        Assert.Equal((17, 1, 1), (Var.CurrentLevel, Var.TotalEventLevelsWon, Data.Preferences.BossEvent.ChestSequenceIndex));
        Assert.Empty(Var.OwedChests);
    }

    [Fact]
    public void A_free_chest_can_dress_the_gunner_before_he_stands_in_the_next_level()
    {
        Var.CurrentLevel = 10;
        // With a single entry in the list the best reward can only be a character, so the test
        // does not depend on a draw.
        Settings.winscreen_boss_golden_chests_rewards =
            """{ "config": [{ "p": 1, "best_reward": { "type": "character", "value": -1, "chests_p": [1] } }] }""";
        Win("chase");
        // Counted after the win but before the exit, so the one extra character must come from
        // leaving.
        var owned = Var.GetOwnedCharacters()!.Length;
        GoHome();
        Assert.Equal(owned + 1, Var.GetOwnedCharacters()!.Length);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tower_that_was_lost_after_its_last_kill_is_not_won(bool isKilled)
    {
        Play("default", "guard_hstg_");
        Var.CurrentLevel = Data.LevelState.LevelNumber;
        // The order matters: the last enemy falls first, the step lets the win begin, and only
        // then does the hostage die. The loss therefore meets a win that is decided but not yet
        // booked.
        ClearChunk();
        Step();
        Scene.FindFirst<Hostage>()!.SetFullDamage(DamageCause.Explosion);
        var coins = Var.Coins;

        if (isKilled)
            DieAndReturn("\"level\": 1");
        else
            Restart();

        Assert.Equal((1, coins), (Var.CurrentLevel, Var.Coins));
    }

    [Fact]
    public void A_developer_who_has_jumped_to_another_level_stays_there()
    {
        // The tower's win is still unbooked when the jump to level 10 comes. If the restart booked
        // it after all, the level number would no longer be 10.
        Win("tower");
        LevelJumps.NextStage();
        Step(2);

        Restart();

        Assert.Equal(10, Var.CurrentLevel);
    }

    /// <summary>Plays up to the frame that decides the level, and gives what its win is worth.</summary>
    private int Win(string level)
    {
        // The multiplier is returned as it stands, which equals the pay only while the level
        // counts one guard, one hostage or one boss. Chunks with more of them would need a product
        // here. "giant" has no case of its own and takes the default.
        switch (level)
        {
            case "tower":
                Play("default", "guard");
                ClearChunk();
                Step();
                return RemoteConfigWrapper.EnemiesToMoneyMultiplier;
            case "chase":
                PlayStreet("");
                Chase.CompleteLevel();
                return RemoteConfigWrapper.HostagesToMoneyMultiplierCover;
            default:
                PlayArena();
                Giant.SetFullDamage(DamageCause.Other);
                return RemoteConfigWrapper.BossModeBossToMoneyMultiplier;
        }
    }

    /// <summary>Plays up to the end of the intro, in the place of a tower.</summary>
    private void FightBossEvent()
    {
        UseArena();
        UseLevels("default", "guard");
        // The doubled dollar sign keeps single braces as plain JSON and inserts Lane only where
        // the braces are doubled.
        Settings.boss_levels_config = $$"""
            { "boss_levels_info": [{ "type": "BossMode", "level": "{{Lane}}", "boss_id": "giant", "world_id": "boss_mode_default" }] }
            """;
        Data.Preferences.BossEvent.StartLevelIndex = 14;
        Data.Preferences.BossEvent.StartCountWinLevels = 14;
        Var.CurrentLevel = 17;
        Boot();
        EventPlay.GoToBattle();
        // The new scene has to come first, because the condition below reads LevelServices.Boss as
        // if it were there.
        StepToNextScene();
        StepUntil(() => LevelServices.Boss!.TimeManager.Resolvers is not null);
    }

    private void GoHome()
    {
        // The pause comes before its screen, and Finish waits for the screen to load, so the home
        // button exists when it is pressed.
        PauseLogic.PauseGame();
        var pause = Finish(ScreenManager.Instance.Show<PauseScreen>(UIScreens.PauseScreen));
        Press(pause.HomeButton);
        StepToScreen(UIScreens.MainMenu);
    }
}
