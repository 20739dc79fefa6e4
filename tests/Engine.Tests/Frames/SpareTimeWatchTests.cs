namespace Vantors.Engine.Tests.Frames;

public sealed class SpareTimeWatchTests
{
    private readonly SpareTimeWatch _watch = new();

    [Fact]
    public void Only_a_long_stretch_counts_in_which_hardly_any_frame_is_hard()
    {
        Assert.False(HasSpareTimeAfter(seconds: 120, frameSeconds: 0.015f));
        Assert.False(HasSpareTimeAfter(seconds: 50, frameSeconds: 0.008f));
        _watch.Add(1 / 60f, expectedSeconds: 0.2f, wantedRate: 60);
        Assert.True(HasSpareTimeAfter(seconds: 11, frameSeconds: 0.008f));
        Assert.False(HasSpareTimeAfter(seconds: 1, frameSeconds: 0.015f));
    }

    [Fact]
    public void Only_a_machine_that_fails_its_trial_is_tried_again_much_later()
    {
        _watch.GiveUp();
        Assert.True(HasSpareTimeAfter(seconds: 61, frameSeconds: 0.008f));

        _watch.BeginTrial();
        HasSpareTimeAfter(seconds: 601, frameSeconds: 0.015f);
        _watch.GiveUp();
        Assert.True(HasSpareTimeAfter(seconds: 61, frameSeconds: 0.008f));

        _watch.BeginTrial();
        Assert.False(_watch.HasSpareTime);
        _watch.GiveUp();
        Assert.False(HasSpareTimeAfter(seconds: 230, frameSeconds: 0.008f));
        Assert.True(HasSpareTimeAfter(seconds: 11, frameSeconds: 0.008f));
    }

    private bool HasSpareTimeAfter(int seconds, float frameSeconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
            _watch.Add(1 / 60f, frameSeconds, wantedRate: 60);
        return _watch.HasSpareTime;
    }
}
