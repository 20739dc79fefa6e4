namespace Vantors.Engine.Tests.Frames;

public sealed class SlowFrameWatchTests
{
    [Theory]
    [InlineData(0.0167f, 0.016f, 60, false)]
    [InlineData(0.0333f, 0.033f, 30, false)]
    [InlineData(0.0333f, 0.017f, 60, true)]
    [InlineData(1, 0.012f, 60, false)]
    [InlineData(1, 0.05f, 60, false)]
    [InlineData(1, 0.9f, 60, true)]
    public void Only_work_that_steadily_misses_the_wanted_rate_counts_and_hitches_do_not(
        float usualSeconds, float workSeconds, float rate, bool isTooSlow)
    {
        var watch = new SlowFrameWatch();

        Assert.Equal(isTooSlow, Enumerable.Range(0, 300).Any(frame => IsTooSlow(frame % 10 == 0)));

        bool IsTooSlow(bool isHitch) => watch.IsTooSlow(isHitch ? 2 : usualSeconds, isHitch ? 2 : workSeconds, rate);
    }
}
