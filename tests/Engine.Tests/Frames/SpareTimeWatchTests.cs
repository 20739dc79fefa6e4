namespace Vantors.Engine.Tests.Frames;

public sealed class SpareTimeWatchTests
{
    private readonly SpareTimeWatch _watch = new();

    [Fact]
    public void Only_a_long_stretch_of_easy_frames_counts_and_a_disappointment_makes_it_longer()
    {
        Assert.False(HasSpareTimeAfter(seconds: 30, frameSeconds: 0.015f));
        Assert.False(HasSpareTimeAfter(seconds: 5, frameSeconds: 0.008f));
        Assert.True(HasSpareTimeAfter(seconds: 20, frameSeconds: 0.008f));
        Assert.False(HasSpareTimeAfter(seconds: 1, frameSeconds: 0.015f));

        _watch.Distrust();
        Assert.False(HasSpareTimeAfter(seconds: 30, frameSeconds: 0.008f));
        Assert.True(HasSpareTimeAfter(seconds: 60, frameSeconds: 0.008f));
    }

    private bool HasSpareTimeAfter(int seconds, float frameSeconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
            _watch.Add(frameSeconds, wantedRate: 60);
        return _watch.HasSpareTime;
    }
}
