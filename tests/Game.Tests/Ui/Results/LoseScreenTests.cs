/*
 * Checks what the lose screen tells the player and which ways out it allows. Lose prepares the
 * saved state, shows the screen and records its restart and skip events in _answers, which the
 * tests then compare. Ways out are tried through buttons, the back key and videos.
 */
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Tests.Ui.Results;

public sealed class LoseScreenTests : ResultsTest
{
    /// <summary>
    /// Keeps the answers in order and with repeats, so a second answer to the same loss is noticed.
    /// </summary>
    private readonly List<string> _answers = [];

    /// <summary>
    /// Two losses are too few for a skip, and on level 1 even three do not bring one. Level 20 is a
    /// boss level, where running out of time gets a title of its own.
    /// </summary>
    [Theory]
    [InlineData(3, GameOverReason.PlayerKilled, 2, "SHOT DOWN!", false)]
    [InlineData(3, GameOverReason.HostageDown, 3, "HOSTAGE DOWN!", true)]
    [InlineData(1, GameOverReason.TimeOut, 3, "TIME'S UP!", false)]
    [InlineData(10, GameOverReason.HostageDown, 3, "HOSTAGE DOWN!", true)]
    [InlineData(20, GameOverReason.TimeOut, 3, "THE BOSS WINS!", true)]
    public void The_screen_says_why_and_offers_a_skip_from_the_third_loss(
        int level, GameOverReason reason, int losses, string title, bool skips)
    {
        Lose(level, reason, losses);
        StepFor(2);
        Assert.Contains(title, Texts);
        Assert.Equal((true, skips), (CanPress("Restart"), CanPress("Skip")));
        AssertReadableInEveryWindow();
    }

    [Theory]
    [InlineData(GameMode.AroundTower, "Keep the hostages out of danger")]
    [InlineData(GameMode.Cover, "Shoot whoever is closest to the hostage")]
    public void Advice_on_a_lost_hostage_fits_the_mode(GameMode mode, string advice)
    {
        // Must be set before the screen appears, because the advice is chosen for the mode.
        Data.LevelState.Mode = mode;
        Lose(level: 3, GameOverReason.HostageDown, losses: 1);
        StepFor(1);
        Assert.Contains(advice, Texts);
    }

    [Fact]
    public void The_back_key_restarts_at_once_and_only_once()
    {
        Lose(level: 3, GameOverReason.PlayerKilled, losses: 3);
        // No frame is stepped after Lose, so the key has to work while the screen is still
        // arriving, and the second press must find the matter settled.
        PressBack();
        PressBack();
        Assert.Equal(["restart"], _answers);
    }

    [Fact]
    public void In_an_event_the_back_key_spends_no_energy()
    {
        Var.IsEventPlayActive = true;
        Lose(level: 3, GameOverReason.PlayerKilled, losses: 1);
        PressBack();
        Assert.Empty(_answers);
    }

    [Fact]
    public void Only_a_whole_video_skips_the_level()
    {
        Lose(level: 3, GameOverReason.PlayerKilled, losses: 3);
        Ads.Rewards = false;
        Press("Skip");
        Assert.Empty(_answers);

        Ads.Rewards = true;
        Press("Skip");
        // After the skip has been granted, the back key must not add a restart to it.
        PressBack();
        Assert.Equal(["skip"], _answers);
    }

    /// <summary>
    /// The level and the number of losses are saved before the screen is shown, and the reason is
    /// handed over afterwards. The listeners come last, so a restart or skip raised earlier would
    /// not be recorded.
    /// </summary>
    private void Lose(int level, GameOverReason reason, int losses)
    {
        Var.CurrentLevel = level;
        Var.SetGameoversInARowCount(losses);
        var screen = Finish(ScreenManager.Instance.Show<LoseScreen>(UIScreens.GameOverScreen));
        screen.SetGameOverInfo(new LoseScreen.GameOverInfo(Progress: 1, ProgressPoints: 3, reason));
        screen.RestartButtonClicked += () => _answers.Add("restart");
        screen.SkipButtonVideoSuccess += () => _answers.Add("skip");
    }
}
