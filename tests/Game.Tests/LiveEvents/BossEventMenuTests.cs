using Vantors.Game.LiveEvents;
using Vantors.Game.State;
using Vantors.Game.Tests.LevelFlow;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Bosses;
using Vantors.Game.Ui.Menus;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Tests.LiveEvents;

/// <summary>The shipped boss event, whose first period begins at level 14 and asks for three wins.</summary>
public sealed class BossEventMenuTests : LevelTest
{
    private const int Start = 14;

    private static BossEventBanner Banner => Shown<MainMenu>().BossEventBanner;

    [Fact]
    public void The_banner_fills_once_with_the_latest_win_and_explains_itself()
    {
        Data.Preferences.BossEvent.LastMenuProgress = 1 / 3f;
        OpenMenu(wins: 2);
        Assert.Equal(("Wins to go: 2", 1 / 3f), (Banner.ProgressLabel.Text, Banner.ProgressMask.FillAmount));

        StepFor(2);
        Press(Banner.ButtonShow);
        var popup = Shown<BossEventPopup>();
        Assert.Equal(("Wins to go: 1", false), (popup.ProgressLabel.Text, popup.ContinueButton.IsRunning));
        StepFor(1);
        AssertReadableInEveryWindow();
        Press(popup.ButtonClose);
        StepUntil(() => !IsShown(UIScreens.BossEventPopup));

        Assert.Equal(("Wins to go: 1", 2 / 3f), (Banner.ProgressLabel.Text, Banner.ProgressMask.FillAmount));
    }

    [Fact]
    public void A_lost_fight_can_be_left_for_the_level_that_it_stood_in_for_and_stays_on_offer()
    {
        SkipLessons();
        OpenMenu(wins: 3);
        Press(Shown<BossEventPopup>().ContinueButton);
        StepToNextScene();
        StepToScreen(UIScreens.GameOverScreen, atMostSeconds: 200);
        Assert.Equal(GameMode.BossMode, Data.LevelState.Mode);
        Assert.False(Shown<LoseScreen>().BossState.LevelLabel!.Object.ActiveInScene);

        Press(Shown<LoseScreen>().ToTheCityButton);
        StepToNextScene();

        Assert.Equal((Start + 3, false), (Var.CurrentLevel, BossEventConfigWrapper.IsEventActive));
        Assert.Equal((false, true), (IsShown(UIScreens.BossEventPopup), Banner.IsReady));
    }

    private void OpenMenu(int wins)
    {
        UseLevels("default", "guard");
        var saved = Data.Preferences.BossEvent;
        saved.StartLevelIndex = Start;
        saved.StartCountWinLevels = Start;
        Var.CurrentLevel = Start + wins;
        Boot();
    }
}
