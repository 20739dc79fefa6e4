/*
 * Checks when BoosterManager offers a shield or lends a gun before a level. The tests set the
 * player's progress in Var and the rules in Settings, then read CurrentBoosterOffer, which is null
 * when nothing is offered. Progress changes after the manager is built, so the offer has to follow
 * the current state at each read. Tests about guns often give the player a shield first, so that a
 * shield offer can't hide the answer.
 */
using Vantors.Game.Economy.Boosters;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;
using Vantors.Game.Tests.State;

namespace Vantors.Game.Tests.Economy;

public sealed class BoosterTests : GameTest
{
    private readonly BoosterManager _boosters;

    public BoosterTests()
    {
        LoadConfiguration();
        // Set before the manager is built. It ties gun 11 to level 19, which the test of the lent
        // gun relies on.
        Settings.booster_weapon_to_level_mapping = """{"mappings":[{"id":11,"level":19}]}""";
        _boosters = new BoosterManager();
    }

    /// <summary>
    /// The rows probe the edges: level 7 offers a shield without any loss, unless one is owned. Two
    /// losses are enough at level 8 but not at 6, and three are enough at 13 but not at 8.
    /// </summary>
    [Theory]
    [InlineData(6, 0, 2, false)]
    [InlineData(7, 0, 0, true)]
    [InlineData(7, 1, 2, false)]
    [InlineData(8, 0, 2, true)]
    [InlineData(8, 0, 3, false)]
    [InlineData(13, 0, 3, true)]
    public void A_shield_is_offered_to_a_player_without_one_by_level_and_by_losses(int level, int shields, int losses, bool isOffered)
    {
        Var.CurrentLevel = level;
        Var.ShieldBoosterCount = shields;
        Var.SetGameoversInARowCount(losses);

        Assert.Equal(isOffered ? BoosterType.Shield : null, _boosters.CurrentBoosterOffer?.Type);
    }

    [Fact]
    public void A_declined_shield_is_offered_again_a_period_later_however_many_event_levels_and_retries_lie_between()
    {
        List<int> offered = [];
        Var.CurrentLevel = 6;
        while (Var.LevelsPlayed <= 20)
        {
            // Three tries stand for retries of the same level. Each builds a new manager, so a
            // declined offer must be remembered outside the object.
            for (var tries = 0; tries < 3; tries++)
            {
                var boosters = new BoosterManager();
                // Noting the offer has to withdraw it, or this loop would not end. An offer that
                // came back on a retry would put the same level into the list twice.
                for (; boosters.CurrentBoosterOffer is not null; boosters.NoteShieldOffer())
                    offered.Add(Var.LevelsPlayed);
            }

            // Moves on by a main level when the count divides by three and by an event win
            // otherwise, so both kinds must count towards the period of six.
            if (Var.LevelsPlayed % 3 == 0)
                Var.CurrentLevel++;
            else
                Var.TotalEventLevelsWon++;
        }

        Assert.Equal([7, 13, 19], offered);
        // Two losses in a row bring the shield back outside the period, and noting that offer
        // silences it again.
        Var.SetGameoversInARowCount(2);
        Assert.Equal(BoosterType.Shield, _boosters.CurrentBoosterOffer?.Type);
        _boosters.NoteShieldOffer();
        Assert.Null(_boosters.CurrentBoosterOffer);
    }

    [Fact]
    public void A_gun_is_lent_on_its_level_of_the_main_list_puts_the_shield_off_and_is_not_offered_again_once_taken()
    {
        Var.CurrentLevel = 19;
        Var.TotalEventLevelsWon = 6;
        // The same numbers give a shield during event play and the gun outside it, because the gun
        // belongs to level 19 of the main list.
        Var.IsEventPlayActive = true;
        Assert.Equal(BoosterType.Shield, _boosters.CurrentBoosterOffer?.Type);
        Var.IsEventPlayActive = false;
        Assert.Equal(BoosterType.Weapon, _boosters.CurrentBoosterOffer?.Type);

        _boosters.AddBooster(BoosterType.Weapon, isRemove: false);
        Assert.Equal(11, GlobalSettings.BoosterWeaponId);
        // Taking the gun doesn't let the shield move up on the same level; it returns at level 20.
        Assert.Null(_boosters.CurrentBoosterOffer);

        Var.CurrentLevel = 20;
        Assert.Equal(BoosterType.Shield, _boosters.CurrentBoosterOffer?.Type);
    }

    [Fact]
    public void A_player_who_comes_from_a_waves_prizes_is_offered_no_shield_before_the_next_level()
    {
        TestEvent.Enter(wave: 2, levelInWave: 1);
        Var.CurrentLevel = 7;
        // Level 7 alone would earn a shield, as the second row of the theory above shows, so the
        // null here comes from the position in the wave.
        Assert.Null(_boosters.CurrentBoosterOffer);

        Data.Preferences.Events.CurrentLevelInWave = 2;
        Var.TotalEventLevelsWon++;
        Assert.Equal(BoosterType.Shield, _boosters.CurrentBoosterOffer?.Type);
    }

    [Fact]
    public void No_rockets_are_lent_among_hostages_but_one_level_later()
    {
        // With a shield in hand no shield is offered, so null below means that no gun is lent
        // either.
        Var.ShieldBoosterCount = 1;
        Settings.try_gun_sequence = "rocket:1";
        Settings.try_gun_min_level = 27;
        Var.CurrentLevel = 27;
        Assert.Null(_boosters.CurrentBoosterOffer);

        Var.CurrentLevel = 28;
        Assert.Equal(BoosterType.Weapon, _boosters.CurrentBoosterOffer?.Type);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_gun_is_not_lent_where_a_bonus_level_would_replace_it_but_one_level_later(bool isBonusAccepted)
    {
        Var.ShieldBoosterCount = 1;
        Settings.try_gun_min_level = 33;
        Var.CurrentLevel = 33;
        // Level 33 must have a bonus level in the shipped lists, or this line throws.
        Var.CurrentBonusLevel = BonusLevelsConfigWrapper.GetBonusLevel(33)!.Id;
        // A choice recorded for level 33 counts as answered and 0 as unanswered. The next
        // assertion confirms this set-up before the offer is read.
        Var.LastBonusLevelChoiceLevel = isBonusAccepted ? 33 : 0;
        Assert.Equal(isBonusAccepted, !BonusLevelsConfigWrapper.IsBonusUnanswered);
        Assert.Null(_boosters.CurrentBoosterOffer);

        Var.CurrentLevel = 34;
        Assert.Equal(BoosterType.Weapon, _boosters.CurrentBoosterOffer?.Type);
    }
}
