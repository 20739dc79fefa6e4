/*
 * Plays the chest offers of the win screen and checks what reaches the player's saved balances. A
 * test writes a reward table into the settings before Win, since the offer is drawn from it, then
 * opens chests by button and leaves or waits. Most tables come from Table, which makes the
 * contents predictable. Payments are compared with the saved values, not just with the labels,
 * because rewards must survive a hasty exit.
 */
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Tests.Ui.Results;

public sealed class ChestTests : ResultsTest
{
    private const int ChestLevel = 5;

    /// <summary>
    /// Three currencies, four waiting times and two ways of leaving make 24 cases, from leaving at
    /// once to leaving after the animations are over.
    /// </summary>
    public static TheoryData<string, float, bool> Departures =>
    [
        .. from type in (string[])["money", "gears", "shields"]
           from seconds in (float[])[0, 0.8f, 1.5f, 5]
           from closesWindow in (bool[])[false, true]
           select (type, seconds, closesWindow),
    ];

    [Theory]
    [MemberData(nameof(Departures))]
    public void Chosen_chests_pay_exactly_once_however_early_the_player_leaves(string type, float seconds, bool closesWindow)
    {
        Settings.winscreen_chests_rewards = Table(type, type, 100);
        Var.CanShowGearsHeader = true;
        var chests = Win(ChestLevel).ChestOffer;
        Press("Chest2/Buttons/OpenFree");
        // Clicks every chest's video button, some of them twice and in mixed order, while earlier
        // chests may still be opening. Repeated clicks must not pay again.
        foreach (var index in (int[])[0, 0, 1, 2, 1])
            chests.Chests[index].RewardedButton.Button.Click();
        StepFor(seconds);

        if (!closesWindow)
        {
            PressBack();
            StepFor(3);
        }

        CloseAndReturn();
        Assert.Equal((Won("money"), Won("gears"), Won("shields")), (Var.Coins - LevelCoins, Var.Gears, Var.ShieldBoosterCount));

        // Two ordinary chests at 7 and the best reward of 100 make 114 in the chosen currency. The
        // others must stay at 0, so a payment into the wrong balance fails too.
        int Won(string currency) => currency == type ? 7 + 7 + 100 : 0;
    }

    [Fact]
    public void What_a_chest_holds_outlasts_the_death_of_the_process_while_it_opens()
    {
        Settings.winscreen_chests_rewards = Table("money", "helicopter", -1, chances: "");
        Win(ChestLevel);
        Press("OpenFree");
        // Read straight after the press without a frame in between, so the skin must already be
        // owned before the opening animation has run.
        var owned = Var.GetOwnedHelicopters();
        DieAndReturn($"\"ownedHelicopters\": \"{string.Join(',', owned)}\"");

        Assert.Equal(2, owned.Length);
        Assert.Equal(owned, Var.GetOwnedHelicopters());
        // The new skin is also the one in use, and the coins show that the chest paid nothing
        // besides it.
        Assert.Equal((owned[1], LevelCoins), (Var.HelicopterSkinInfoId, Var.Coins));
    }

    [Fact]
    public void One_chest_is_free_and_the_others_need_a_whole_video()
    {
        Settings.winscreen_chests_rewards = Table("money", "helicopter", -1);
        // Win comes first in the tuple, so the count is taken after the screen has appeared but
        // before any chest is opened.
        var (screen, owned) = (Win(ChestLevel), Var.GetOwnedHelicopters().Length);
        StepFor(2);
        // The back key must not leave before the free chest is taken, otherwise the next press
        // would find no button.
        PressBack();
        Press("OpenFree");
        Ads.Rewards = false;
        Press("OpenForVideo");
        StepFor(2);
        Assert.False(CanPress("OpenFree"));
        Assert.Equal("HELICOPTER", screen.ChestOffer.BestOfferIcon.Text);
        // The free chest paid its 7, while the broken-off video paid nothing. Two whole videos
        // then bring another 7 and the skin, which makes 14 coins in all.
        Assert.Equal(LevelCoins + 7, Var.Coins);

        Ads.Rewards = true;
        Press("OpenForVideo");
        Press("OpenForVideo");
        StepFor(3);
        Assert.Equal((LevelCoins + 14, owned + 1), (Var.Coins, Var.GetOwnedHelicopters().Length));
        Assert.NotEmpty(screen.ChestOffer.Chests[2].IconGunContainer.Stage.Children);
        Assert.Equal("CONTINUE", screen.ChestOffer.ContinueButton.Text);
        AssertReadableInEveryWindow();
    }

    [Fact]
    public void An_ordinary_opening_shows_no_skin_that_it_does_not_give()
    {
        Settings.winscreen_chests_rewards = Table("helicopter", "money", 100);
        // With the default chances the best reward waits for the third opening, so this first one
        // must not show the skin in any chest.
        var chests = Win(ChestLevel).ChestOffer.Chests;
        Press("OpenFree");
        StepFor(3);
        Assert.Contains(chests, chest => chest.BackOrange.ActiveSelf);
        Assert.All(chests, chest => Assert.Empty(chest.IconGunContainer.Stage.Children));
    }

    [Fact]
    public void A_skin_that_cannot_be_won_is_made_up_for_in_shields()
    {
        Settings.winscreen_chests_rewards = Table("shields", "helicopter", -1, chances: "");
        // Takes away every skin that could still be won, so the offer has to announce a surprise
        // and pay 21 shields instead.
        foreach (var helicopter in GlobalSettings.GetHelicopterInfos().Where(helicopter => !helicopter.IsOnLoan))
            Var.SetOwnedHelicopters(helicopter.Id);
        var chests = Win(ChestLevel).ChestOffer;
        Press("OpenFree");
        Assert.Equal("SURPRISE", chests.BestOfferIcon.Text);
        StepFor(3);
        Assert.Equal(21, Var.ShieldBoosterCount);
        Assert.Contains("+21", Texts);
    }

    [Theory]
    [InlineData(10, true)]
    [InlineData(30, false)]
    [InlineData(130, true)]
    public void A_stage_ends_with_its_own_chests_before_the_coins(int level, bool isGolden)
    {
        // The two tables pay different amounts, 50 and 20, so the balance reveals which one was
        // used. Levels 10 and 130 get the golden chests, level 30 the blue ones.
        Settings.winscreen_boss_golden_chests_rewards = Table("gears", "gears", 50, chances: "");
        Settings.winscreen_boss_blue_chests_rewards = Table("gears", "gears", 20, chances: "");
        var chests = Win(level, LevelType.Boss).BossChestOffer;
        Press("OpenFree");
        StepFor(3);
        Assert.Equal((isGolden, true), (chests.GoldenChests[0].IsRunning, chests.StarParticles[0].ActiveSelf));
        AssertReadableInEveryWindow();

        // Closes the offer to further videos, and the coins of the level have to arrive after it.
        Press("NoThanks");
        Assert.False(CanPress("OpenForVideo"));
        StepFor(2);
        Assert.Equal((isGolden ? 50 : 20, LevelCoins), (Var.Gears, Var.Coins));
    }

    [Fact]
    public void A_boss_events_chests_pay_in_order_and_a_queued_one_cannot_be_queued_again()
    {
        var screen = Finish(ScreenManager.Instance.Show<WinScreen>(UIScreens.LevelCompleteScreen));
        screen.ChestOffer.Object.SetActive(true);
        screen.ChestOffer.Init(screen, default, new BossEventChestGroup { Group = [new("gears", 5), new("money", 60), new("shields", 2)] });

        // Asks for chest 0 twice before the first has opened. The openings run one after another
        // in the order of the calls, so chest 0 is still blank when chest 2 shows its 5 gears.
        Array.ForEach([2, 0, 0, 1], screen.ChestOffer.OpenChest);
        StepUntil(() => Shown(2, "gears") == "+5");
        Assert.Equal("", Shown(0, "money"));
        StepFor(5);

        // No level was won here, so the 60 coins stand alone. A second payment from chest 0 would
        // make them 120.
        Assert.Equal((5, 60, 2), (Var.Gears, Var.Coins, Var.ShieldBoosterCount));
        Assert.Equal(("+60", "+2"), (Shown(0, "money"), Shown(1, "shields")));

        string Shown(int chest, string currency) => screen.ChestOffer.Chests[chest].Amounts[currency].Text;
    }

    [Fact]
    public void A_table_without_sets_does_not_trap_the_player()
    {
        Settings.winscreen_chests_rewards = """{ "config": [] }""";
        var screen = Win(ChestLevel);
        // Without a usable set the screen has to close by itself. One error is reported, and the
        // coins of the level are still paid.
        StepUntil(() => !screen.Exists);
        Assert.Single(TakeErrors());
        Assert.Equal(LevelCoins, Var.Coins);
    }

    /// <summary>One set with 7 in every ordinary chest. With the given chances, the best reward is in the third.</summary>
    private static string Table(string type, string bestType, int bestValue, string chances = "-1, -1") => $$"""
        { "config": [{ "p": 1, "default_reward_type": "{{type}}", "chests": [7, 7, 7],
          "best_reward": { "type": "{{bestType}}", "value": {{bestValue}}, "chests_p": [{{chances}}] } }] }
        """;
}
