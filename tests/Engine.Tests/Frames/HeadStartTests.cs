namespace Vantors.Engine.Tests.Frames;

public sealed class HeadStartTests : IDisposable
{
    private static readonly TimeSpan Long = TimeSpan.FromMinutes(1);

    private readonly string _folder = Directory.CreateTempSubdirectory("vantors-test-").FullName;
    private readonly List<int> _threads = [];

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_run_goes_on_in_the_thread_that_takes_it_over()
    {
        using var headStart = new HeadStart(Begin, () => Time.FrameCount == 3);
        var run = headStart.Finish(Long);
        run.Step(0.1f);

        var here = Environment.CurrentManagedThreadId;
        Assert.Equal(4, _threads.Count);
        Assert.DoesNotContain(here, _threads.Take(3));
        Assert.Equal(here, _threads[3]);
    }

    [Fact]
    public void Whoever_waits_no_longer_gets_the_run_as_it_is()
    {
        using var headStart = new HeadStart(Begin, () => false);
        headStart.Finish(TimeSpan.Zero);
        var frames = Time.FrameCount;

        // Nobody else plays it any more.
        Thread.Sleep(20);
        Assert.Equal(frames, Time.FrameCount);
    }

    [Fact]
    public void A_frame_that_fails_ends_the_run_and_tells_whoever_wants_it()
    {
        using (var headStart = new HeadStart(Begin, () => throw new InvalidOperationException("no level")))
            Assert.Equal("no level", Assert.Throws<InvalidOperationException>(() => headStart.Finish(Long)).Message);

        Begin().Dispose();
    }

    private Run Begin()
    {
        var run = new Run(new RunOptions { DataFolder = _folder });
        NoteThreads().Forget();
        return run;
    }

    private async Task NoteThreads()
    {
        while (true)
        {
            await Wait.NextFrame(Run.Alive);
            _threads.Add(Environment.CurrentManagedThreadId);
        }
    }
}
