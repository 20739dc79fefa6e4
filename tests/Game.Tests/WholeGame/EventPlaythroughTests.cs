/*
 * Plays the live events and the boss event with the scripted player, on a clock set to a chosen
 * day. Most tests go through Play, which also refuses errors and stuck attempts. Ambush looks on
 * and runs an action once, when the game has come to a named place: it shifts the event's clock,
 * kills the hostage or quits. The tests of a closed window use two rigs on one data folder; the
 * first must be disposed before the second starts from what was saved.
 */
using Vantors.Game.Characters;
using Vantors.Game.Config;
using Vantors.Game.LevelFlow;
using Vantors.Game.LiveEvents;
using Vantors.Game.Modes.Cover;
using Vantors.Game.State;
using Vantors.Game.Ui.Events;
using Vantors.Game.Ui.Hud;
using Vantors.Game.Ui.Results;
using Vantors.Workbench;
using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>The shipped events, played from the main menu by the scripted player.</summary>
public sealed class EventPlaythroughTests
{
    private const int FirstLevel = 21;

    /// <summary>The coins that the boss event's fight pays without a card.</summary>
    private const int FreeChest = 150;

    private static readonly PlaySettings Joining = new() { From = FirstLevel, JoinsEvents = true, FramesPerSecond = 30 };

    [Theory]
    [InlineData(6, "candy", Temper.Keen)]
    [InlineData(10, "dino", Temper.Monkey)]
    [InlineData(14, "reef", Temper.Keen)]
    public void An_event_is_won_wave_by_wave_and_leaves_the_main_list_where_it_was(int day, string type, Temper temper)
    {
        // A monkey leaves the lobby now and then, and starts a level of the main list before it comes back.
        var settings = Joining with { Clock = new(2026, 1, day, 12, 0, 0), Temper = temper, Count = temper == Temper.Monkey ? 4 : 1 };
        using var rig = new Rig(settings);

        var attempts = Play(rig, settings);

        var won = attempts.FindAll(attempt => attempt is { Event: EventKind.Live, Result: Outcome.Won });
        Assert.All(won, attempt => Assert.Contains(type, attempt.World));
        // Event fights do not move the main list, only the levels counted by Count do: 21 + 1 = 22
        // for the keen player, 21 + 4 = 25 for the monkey.
        Assert.Equal(FirstLevel + settings.Count, Var.CurrentLevel);
        // The exact course is asked of the keen player only. The monkey is held to the right world
        // and to the main list.
        if (temper == Temper.Monkey)
            return;

        // Counts the wins in each wave: three waves of 4, 5 and 6 fights, 15 in all.
        Assert.Equal([4, 5, 6], won.CountBy(attempt => attempt.Wave!.Value).Select(wave => wave.Value));
        Assert.Equal((false, 3, 0), (EventUtils.IsRunningEvent(), Var.EventWaveRewardsGot, Var.EnergyCount));
        Assert.All(Var.InitialEventSkinRewards, part => Assert.True(GlobalSettings.IsCharacterSkinOpen(part)));
    }

    [Fact]
    public void A_player_who_declines_the_event_plays_on_and_collects_its_energy()
    {
        var settings = Joining with { JoinsEvents = false, Clock = new(2026, 1, 6), Count = 5 };
        using var rig = new Rig(settings);

        var attempts = Play(rig, settings);

        Assert.All(attempts, attempt => Assert.Null(attempt.Event));
        // More than the starting stock means that energy was credited on the way, though no
        // attempt belonged to the event.
        Assert.True(attempts[^1].Energy > RemoteConfigWrapper.EventStartEnergy, string.Join(Environment.NewLine, attempts));
    }

    [Fact]
    public void Three_wins_open_the_boss_events_fight_which_pays_its_chests_once()
    {
        var settings = Joining with { From = 14, Count = 5, Clock = new(2026, 1, 5) };
        using var rig = new Rig(settings);

        var won = Play(rig, settings).FindAll(attempt => attempt.Result == Outcome.Won);

        // The label is the level and the kind of event, which is empty for a plain level. The boss
        // fight comes after level 16 and bears the number of the level that follows, hence
        // "17Boss" before "17".
        Assert.Equal(["14", "15", "16", "17Boss", "17", "18"], won.Select(attempt => $"{attempt.Level}{attempt.Event}"));
        // By the order checked above, won[3] is the boss fight and won[2] is level 16 before it,
        // so the rise in coins between them must hold the free chest.
        Assert.True(won[3].Coins >= won[2].Coins + FreeChest && won[3].Boss is not null, $"{won[3]}");
        Assert.Equal(1, Data.Preferences.BossEvent.ChestSequenceIndex);
    }

    [Theory]
    [InlineData("lobby")]
    [InlineData("level")]
    [InlineData("win")]
    [InlineData("prize")]
    public void An_event_that_runs_out_anywhere_leads_back_to_the_main_list_with_what_was_won(string place)
    {
        using var rig = new Rig(Joining);
        // Moves the event's clock on by three days, 259200 seconds, so that the event ends while
        // the player is in it.
        rig.Add(new Ambush(place, () => Data.Preferences.Debug.EventTimeOffset = 3 * 24 * 3600));

        var attempts = Play(rig, Joining);

        Assert.Equal((null, FirstLevel + 1, 0), (attempts[^1].Event, Var.CurrentLevel, Var.EnergyCount));
        // Only at "prize" has a wave's reward been given before the clock moves, and it must still
        // be counted afterwards.
        Assert.Equal((false, place == "prize" ? 1 : 0), (EventUtils.IsRunningEvent(), Var.EventWaveRewardsGot));
    }

    [Theory]
    [InlineData("level", 0, 1, 0)]
    [InlineData("last kill", 1, 1, 5)]
    [InlineData("win", 1, 1, 5)]
    [InlineData("prize", 4, 4, 5 + 20)]
    public void A_window_that_is_closed_in_an_event_costs_one_start_and_no_prize(string place, int wins, int starts, int gears)
    {
        using var data = new ScratchFolder();
        var settings = Joining with { DataFolder = data.Path };
        using (var rig = new Rig(settings))
        {
            rig.Add(new Ambush(place, () => Run.Quit(0)));
            // No attempt may be reported as lost, not even the one that was cut off. An empty list
            // passes.
            Assert.All(new ScriptedPlayer(rig, settings).Play(), attempt => Assert.Equal(Outcome.Won, attempt.Result));
        }

        // Without a level to start from, the second game goes on from what the folder holds.
        using var next = new Rig(settings with { From = null });
        next.StepToFirstLevel();

        Assert.Equal((FirstLevel, 1, false), (Var.CurrentLevel, Var.StartFromChunk, Var.IsEventPlayActive));
        // Each start costs 5 of 30 energy. At "prize", four wins from four starts lead to event
        // level 5 and leave 10. At "level", the fight that was cut off is paid for but not won,
        // which leaves 25 and event level 1.
        Assert.Equal((wins + 1, 30 - 5 * starts), (EventUtils.GetTotalLevelIndex(), Var.EnergyCount));
        Assert.Equal(gears, Var.Gears);
    }

    [Theory]
    [InlineData("giant's death")]
    [InlineData("chests")]
    public void A_window_that_is_closed_on_a_won_fight_of_the_boss_event_keeps_the_free_chest(string place)
    {
        using var data = new ScratchFolder();
        var (settings, coins) = (Joining with { From = 14, Count = 5, Clock = new(2026, 1, 5), DataFolder = data.Path }, 0);
        using (var rig = new Rig(settings))
        {
            rig.Add(new Ambush(place, () =>
            {
                // Read just before the quit, so that the next game must show this sum and the free
                // chest on top.
                coins = Var.Coins;
                Run.Quit(0);
            }));
            // ToList plays the run to its end first, so a search that is satisfied at level 16
            // cannot stop it short of the boss fight.
            Assert.Contains(new ScriptedPlayer(rig, settings).Play().ToList(), attempt => attempt.Level == 16);
        }

        using var next = new Rig(settings with { From = null });
        next.StepToFirstLevel();

        Assert.Equal((17, coins + FreeChest, true), (Var.CurrentLevel, Var.Coins, Data.Preferences.BossEvent.IsCompleted));
    }

    [Fact]
    public void A_lost_chase_is_paid_for_again_and_a_clock_that_jumps_years_ahead_in_it_leads_home()
    {
        using var rig = new Rig(Joining);
        rig.Add(new Ambush("chase", () =>
        {
            CoverPatternController.Current.Agent.Hostage.SetFullDamage(DamageCause.Other);
            // 4 * 364 days are 208 full weeks, and three days come on top: 1459 days in all.
            Data.Preferences.Debug.EventTimeOffset = 4 * 364 * 24 * 3600 + 3 * 24 * 3600;
        }));

        var attempts = Play(rig, Joining);

        var lost = attempts.FindIndex(attempt => attempt is { Mode: nameof(GameMode.Cover), Result: Outcome.Lost });
        // Up to the loss there were lost + 1 starts, and the retry is one more. A loss at index 2
        // leaves 30 - 5 * 4 = 10 energy.
        Assert.Equal((EventKind.Live, 30 - 5 * (lost + 2)), (attempts[lost + 1].Event, attempts[lost + 1].Energy));
        Assert.Equal((null, FirstLevel + 1, false), (attempts[^1].Event, Var.CurrentLevel, EventUtils.IsRunningEvent()));
    }

    private static List<AttemptReport> Play(Rig rig, PlaySettings settings)
    {
        var attempts = new ScriptedPlayer(rig, settings).Play().ToList();
        rig.AssertNoErrors();
        Assert.DoesNotContain(attempts, attempt => attempt.Result == Outcome.Stuck);
        return attempts;
    }

    /// <summary>Strikes once, when the player has reached a place of the event.</summary>
    private sealed class Ambush(string place, Action strike) : IOnlooker
    {
        private bool _hasStruck;

        /// <summary>
        /// The comparison with true makes a missing level or game count as undecided.
        /// </summary>
        private static bool IsWinDecided => Scene.FindFirst<ILevelController>()?.Game?.WinSequenceStarted == true;

        /// <summary>
        /// The last arm serves "prize", and would also take any name that is not listed, so a new
        /// place needs an arm of its own.
        /// </summary>
        private bool IsThere => place switch
        {
            "last kill" => Var.IsEventPlayActive && IsWinDecided,
            "giant's death" => BossEventConfigWrapper.IsEventActive && IsWinDecided,
            "lobby" => Scene.FindFirst<EventMainMenu>() is not null,
            "level" => Var.IsEventPlayActive && Scene.FindFirst<LevelBar>()?.Floors?.Progress > 0,
            "win" => Var.IsEventPlayActive && Scene.FindFirst<WinScreen>() is not null,
            "chase" => Var.IsEventPlayActive && Data.LevelState is { Mode: GameMode.Cover, GameStarted: true }
                && CoverPatternController.Current.Agent.Hostage.IsAlive,
            "chests" => Scene.FindFirst<WinScreen>()?.BossEventChestOffer.IsRunning == true,
            _ => Var.EventWaveRewardsGot > 0,
        };

        public void Frame(Run run, Action step)
        {
            step();
            if (_hasStruck || !IsThere)
                return;

            // Set before the strike, so that the ambush is spent even if the strike does not
            // return normally.
            _hasStruck = true;
            strike();
        }
    }
}
