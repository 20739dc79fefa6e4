using Vantors.Game.Economy.Rewards;
using Vantors.Game.State;
using Vantors.Game.Ui.Results.Prizes;

namespace Vantors.Game.Tests.Ui.Results;

public sealed class PrizeTests : ResultsTest
{
    public PrizeTests()
    {
        Settings.clothes_customize_start_level = 1;
        Settings.level_ball_unlock_steps_1 = 4;
    }

    [Fact]
    public void A_win_fills_the_bar_by_a_step_that_is_saved_at_once()
    {
        var screen = Win(level: 2);
        StepUntil(() => screen.Progress.IsRunning);
        Assert.Equal(1, Var.LevelRewardProgress);
        StepUntil(() => Texts.Contains("25%"));
        AssertReadableInEveryWindow();
        WaitFor("Continue");
    }

    [Theory]
    [InlineData("Get", true)]
    [InlineData("GetFree", true)]
    [InlineData("NoThanks", false)]
    public void The_prize_is_taken_or_declined_and_never_both(string button, bool isTaken)
    {
        Var.LevelRewardProgress = 3;
        Settings.free_customization = button == "GetFree" ? 1 : 0;
        var (part, finishes) = (RewardResolver.NextCharacterSkinId()!, 0);
        Win(level: 2).Progress.Finished += () => finishes++;
        WaitFor(button == "GetFree" ? button : "Get");
        PressBack();
        StepFor(2.5f);
        AssertReadableInEveryWindow();

        Press(button);
        PressBack();
        WaitFor("Continue");

        Assert.Equal((isTaken, isTaken), (GlobalSettings.IsCharacterSkinOpen(part.Id), part.IsSelected()));
        Assert.Equal(isTaken ? [] : [part.Id], Var.GetSkipCharacters());
        Assert.Equal((1, 0, 1), (finishes, Var.LevelRewardProgress, Var.LevelRewardsCount));
    }

    [Fact]
    public void An_offer_without_an_answer_comes_again_with_the_next_win()
    {
        Var.LevelRewardProgress = 3;
        Win(level: 2);
        WaitFor("Get");
        CloseAndReturn();
        Assert.Equal((3, 0), (Var.LevelRewardProgress, Var.LevelRewardsCount));
    }

    [Fact]
    public void A_helicopter_comes_after_three_parts_and_then_after_every_five()
    {
        Settings.winscreen_helicopter_start_after = 3;
        Settings.winscreen_helicopter_frequency = 5;
        var turns = new List<int>();
        for (var parts = 0; parts < 15; parts++)
        {
            HelicopterProgressBehaviour.NoteMissedTurns();
            if (HelicopterProgressBehaviour.IsHelicopter())
            {
                turns.Add(parts);
                new HelicopterProgressBehaviour().SkipReward();
                Assert.False(HelicopterProgressBehaviour.IsHelicopter());
            }

            Var.SetSkipCharacter(RewardResolver.NextCharacterSkinId()!.Id);
        }

        Assert.Equal([3, 8, 13], turns);
    }

    [Theory]
    [InlineData(3, 0, false)]
    [InlineData(0, 1, true)]
    [InlineData(3, 1, true)]
    public void A_bar_that_has_begun_is_filled_before_the_other_whatever_is_won_elsewhere(int outfit, int helicopter, bool isHelicopter)
    {
        Settings.winscreen_helicopter_start_after = 0;
        Settings.winscreen_helicopter_frequency = 2;
        Var.LevelRewardProgress = outfit;
        Var.HelicopterRewardProgress = helicopter;
        for (var parts = 0; parts < 5; parts++)
        {
            Assert.Equal(isHelicopter, HelicopterProgressBehaviour.IsHelicopter());
            Var.SetOwnedCharacter(RewardResolver.NextCharacterSkinId()!.Id);
        }
    }

    [Fact]
    public void With_no_outfit_left_the_bar_leads_to_a_helicopter()
    {
        foreach (var part in GlobalSettings.GetCharacterInfos())
            Var.SetOwnedCharacter(part.Id);
        Var.HelicopterRewardProgress = Settings.winscreen_helicopter_steps - 1;
        var helicopter = RewardResolver.NextHelicopterSkinId()!.Id;
        Win(level: 2);
        WaitFor("NoThanks");
        AssertReadableInEveryWindow();
        Press("Get");

        Assert.Equal(["ad_rewarded_winscreen_get_helicopter"], Ads.Shown);
        Assert.True(GlobalSettings.IsHelicopterSkinOpen(helicopter));
        Assert.Equal((helicopter, 0), (Var.HelicopterSkinInfoId, Var.HelicopterRewardProgress));
    }
}
