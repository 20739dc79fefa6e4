/*
 * Checks that a new attempt is paid for with energy exactly once, and that a video can supply what
 * is missing. The constructor enters the event, sets the prices and shows the screen, so a test
 * only has to set its energy before it clicks.
 */
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Tests.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Tests.Ui.Results;

/// <summary>The lose screen of a live event's level, where another try costs energy.</summary>
public sealed class EventRestartTests : ResultsTest
{
    private readonly LoseScreen _screen;

    public EventRestartTests()
    {
        TestEvent.Enter(wave: 2, levelInWave: 1);
        Settings.event_level_energy_cost = 5;
        Settings.event_free_energy_count = 10;
        Var.CurrentLevel = 7;
        // Nine losses in a row would offer a skip on an ordinary level. The first test shows that
        // an event does not.
        Var.SetGameoversInARowCount(9);
        // Keeps the gameplay scene from ever finishing its load, so a restart stays under way and
        // can be observed.
        Catalog.Latency = key => key == LevelSceneLoader.GameplayScene ? int.MaxValue : 0;
        _screen = Finish(ScreenManager.Instance.Show<LoseScreen>(UIScreens.GameOverScreen));
        _screen.SetGameOverInfo(new LoseScreen.GameOverInfo(1, 3, GameOverReason.PlayerKilled, LoseScreen.GameOverLevelType.Event));
    }

    [Fact]
    public void A_restart_is_paid_once_however_often_it_is_clicked()
    {
        Var.EnergyCount = 12;
        StepFor(2);
        // The back key must not spend anything here: of the 12 energy exactly one restart is paid
        // below, leaving 7.
        PressBack();
        Assert.Contains("WAVE 2 - LEVEL 1", Texts);
        Assert.Equal("TRY AGAIN <sprite index=1>5", _screen.RestartText.Text);
        Assert.Equal((false, true), (CanPress("Skip"), CanPress("ToTheCity")));
        AssertReadableInEveryWindow();

        var restarts = 0;
        _screen.EventRestartButtonClicked += () => restarts++;
        for (var i = 0; i < 3; i++)
            _screen.RestartButton.Click();

        Assert.Equal((7, true, 1), (Var.EnergyCount, SceneChange.IsUnderWay, restarts));
        Assert.False(IsShown(UIScreens.EventNoEnergy));
    }

    [Fact]
    public void Without_energy_a_video_is_offered_and_the_buttons_work_afterwards()
    {
        Var.EnergyCount = 4;
        Press("Restart");
        // A broken-off video gives no energy and starts nothing. The offer has to stay usable for
        // the second try.
        Ads.Rewards = false;
        Press("FreeEnergy");
        StepFor(1);
        AssertReadableInEveryWindow();
        Assert.Equal((4, false), (Var.EnergyCount, SceneChange.IsUnderWay));

        Ads.Rewards = true;
        Press("FreeEnergy");
        Press("Restart");

        // The 4 left over plus 10 from the video cover the price of 5, leaving 9. The restart
        // needs its own press after the video.
        Assert.Equal((4 + 10 - 5, true, 1), (Var.EnergyCount, SceneChange.IsUnderWay, Var.EventRewardedWatched));
    }
}
