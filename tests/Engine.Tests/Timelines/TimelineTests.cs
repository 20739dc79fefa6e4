/*
 * Plays timelines through a TimelinePlayer and records its signals and its stop in one list, so
 * that their order can be compared. Play attaches the handlers after the player is added to its
 * object, so a signal at time 0 has to come later than that, while shares and visibility already
 * hold their starting state.
 */
using Vantors.Engine.Timelines;

namespace Vantors.Engine.Tests.Timelines;

public sealed class TimelineTests : RunTest
{
    private readonly List<string> _heard = [];

    [Fact]
    public void A_timeline_plays_in_game_time_from_the_start_each_time_that_it_is_switched_on()
    {
        var (shot, progress) = (new SceneObject("Shot"), -1f);
        var player = Play(new Timeline(1).Signal(1, "last").Signal(0, "first").Show(shot, 0.2f).During(0, 0.5f, share => progress = share));
        Assert.Equal((0, false), (progress, shot.ActiveSelf));

        // Half a second at half speed is 0.25 s of the timeline: half of the 0.5 s span, and past
        // 0.2 s, where the shot appears.
        Time.Scale = 0.5f;
        StepFor(0.5f);
        Assert.Equal(0.5f, progress, 0.02f);
        Assert.True(shot.ActiveSelf);

        StepFor(2);
        Assert.Equal((1, false), (progress, shot.ActiveSelf));
        player.Object.SetActive(false);
        player.Object.SetActive(true);
        Step();
        Assert.Equal(["first", "last", "stopped", "first"], _heard);
    }

    [Fact]
    public void A_long_frame_skips_nothing_but_a_timeline_that_is_switched_off_says_no_more()
    {
        var progress = 0f;
        var player = Play(new Timeline(0.05f).During(0.01f, 0.02f, share => progress = share)
            .Signal(0.01f, "a").Signal(0.02f, "b").Signal(0.03f, "c"));
        // Switching off at "b" must silence "c" and the stop, although the single 0.06 s frame
        // reaches beyond the timeline's end.
        player.Signalled += signal => player.Enabled = signal != "b";
        CurrentRun.Step(0.06f);
        Step(5);
        Assert.Equal(1, progress);
        Assert.Equal(["a", "b"], _heard);
    }

    private TimelinePlayer Play(Timeline timeline)
    {
        var player = new SceneObject("Scene").Add(new TimelinePlayer { Timeline = timeline });
        player.Signalled += _heard.Add;
        player.Stopped += () => _heard.Add("stopped");
        return player;
    }
}
