using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;
using Vantors.Game.Ui.Currencies;
using Vantors.Game.Ui.Results.Plates;
using static Vantors.Game.Ui.Results.WinSequence;

namespace Vantors.Game.Tests.Ui.Results;

public sealed class WinScreenTests : ResultsTest
{
    [Theory]
    [InlineData("x3,x3,chests,x3,x3,x3,x3", 1, ScreenType.None)]
    [InlineData("x3,x3,chests,x3,x3,x3,x3", 4, ScreenType.MoneyX3)]
    [InlineData("x3,x3,chests,x3,x3,x3,x3", 5, ScreenType.Chests)]
    [InlineData("x3,x3,chests,x3,x3,x3,x3", 12, ScreenType.Chests)]
    [InlineData("x3, ,gunshop", 4, ScreenType.GunShop)]
    [InlineData("X3", 4, ScreenType.None)]
    [InlineData("", 4, ScreenType.None)]
    public void Wins_walk_through_the_sequence(string sequence, int wonLevel, ScreenType expected)
    {
        Settings.winscreen_sequence = sequence;
        Var.CurrentLevel = wonLevel + 1;
        Assert.Equal(expected, GetCurrentScreenType());
    }

    [Fact]
    public void The_coins_fly_to_the_header_and_continuing_closes_once()
    {
        var (screen, closings) = (Win(level: 1), 0);
        screen.onClose += _ => closings++;
        PressBack();
        StepFor(4);
        Assert.Equal($"{LevelCoins}", screen.Object.GetInChildren<ConsumeHeader_Money>()!.ValueText.Text);
        Assert.Contains("LEVEL 1", Texts);
        AssertReadableInEveryWindow();

        Press("Continue");
        PressBack();
        StepFor(1);
        Assert.Equal((1, LevelCoins), (closings, Var.Coins));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2.4f)]
    [InlineData(3.2f)]
    [InlineData(8)]
    public void Closing_the_window_at_any_moment_pays_the_level_once(float seconds)
    {
        Settings.clothes_customize_start_level = 1;
        Win(level: 4);
        StepFor(seconds);
        CloseAndReturn();
        Assert.Equal(LevelCoins, Var.Coins);
    }

    [Fact]
    public void A_bonus_level_pays_its_own_reward_under_its_own_title()
    {
        var screen = Win(level: 2, LevelType.Boss, new BonusLevel { Reward = 12500 });
        StepFor(2);
        Assert.Equal(12500, Var.Coins);
        Assert.Equal((true, false), (screen.Header.HeaderSpecial.ActiveSelf, screen.Header.HeaderBoss.ActiveSelf));
        AssertReadableInEveryWindow();
    }

    [Theory]
    [InlineData(0, true, 1, 120, 0)]
    [InlineData(1, true, 2, 200, 0)]
    [InlineData(2, true, 2, 200, 30)]
    [InlineData(2, false, 2, 200, 0)]
    [InlineData(3, true, 1, 120, 30)]
    [InlineData(3, false, 1, 120, 0)]
    [InlineData(4, true, 2, 240, 0)]
    [InlineData(5, true, 2, 240, 30)]
    [InlineData(6, true, 1, 120, 0)]
    public void Each_plate_gives_what_it_offers_and_then_no_more(int plate, bool areGearsUnlocked, int coinVideos, int coins, int gears)
    {
        Settings.winscreen_bossmode_type = plate;
        Var.GearsOfferUnlocked = areGearsUnlocked;
        Settings.winscreen_gears_reward_count = 30;
        Settings.winscreen_soft_reward_count = 100;
        Settings.winscreen_double_reward_enabled = 1;
        Win(level: 4);
        StepFor(1);
        AssertReadableInEveryWindow();
        Ads.Rewards = false;
        Press("ExtraCoins");
        Ads.Rewards = true;

        for (var i = 0; i < coinVideos; i++)
            Press("ExtraCoins");
        if (CanPress("ExtraGears"))
            Press("ExtraGears");
        StepFor(2);

        Assert.False(CanPress("ExtraCoins") || CanPress("ExtraGears"));
        Assert.Equal((coins, gears), (Var.Coins, Var.Gears));
        Assert.Contains($"+{coins}", Texts);
    }

    [Fact]
    public void A_video_before_the_plate_has_settled_is_not_paid_twice()
    {
        var screen = Win(level: 4);
        StepUntil(() => screen.MoneyPlate.IsRunning);
        screen.Object.GetInChildren<RewardPlateBase>()!.ExtraButton.Button.Click();
        Assert.Equal(2 * LevelCoins, Var.Coins);
        StepFor(3);
        Assert.Equal(3 * LevelCoins, Var.Coins);
    }

    [Fact]
    public void What_a_video_gives_outlasts_the_death_of_the_process()
    {
        Win(level: 4);
        StepFor(3);
        Press("ExtraCoins");
        DieAndReturn($"\"coins\": {3 * LevelCoins}");
        Assert.Equal(3 * LevelCoins, Var.Coins);
    }

    [Fact]
    public void A_rewarded_button_plays_one_video_a_click_or_says_that_there_is_none()
    {
        var screen = Win(level: 4);
        WaitFor("ExtraCoins");
        var button = screen.Object.GetInChildren<RewardPlateBase>()!.ExtraButton;
        button.Init("again");
        Ads.IsAvailable = false;
        StepFor(1.1f);
        Assert.True(button.WatchAdLoadingObject!.ActiveSelf);

        Press("ExtraCoins");
        Assert.Contains("No reward right now", Texts);
        Ads.IsAvailable = true;
        Press("ExtraCoins");
        Assert.Equal(["again"], Ads.Shown);
        StepFor(2);
        Assert.DoesNotContain("No reward right now", Texts);
    }
}
