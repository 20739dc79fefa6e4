namespace Vantors.Engine.Tests.Frames;

public sealed class SlowFrameWatchTests
{
    [Theory]
    [InlineData(0.0167f, 60, false)]
    [InlineData(0.0333f, 30, false)]
    [InlineData(0.0333f, 60, true)]
    public void Only_a_steady_miss_of_the_wanted_rate_counts_and_hitches_do_not(float usualSeconds, float rate, bool isTooSlow)
    {
        var watch = new SlowFrameWatch();

        Assert.Equal(isTooSlow, Enumerable.Range(0, 300).Any(frame => watch.IsTooSlow(frame % 10 == 0 ? 2 : usualSeconds, rate)));
    }
}
