namespace Vantors.Engine.Frames;

/// <summary>Plays a run's first frames on another thread while this one opens the window, which then has something to show.</summary>
public sealed class HeadStart : IDisposable
{
    private const float FrameSeconds = 1 / 60f;

    /// <summary>Unseen frames follow one another at once, so after many of them a notice would be gone before anybody reads it.</summary>
    private const int MostFrames = 120;

    private readonly Task<Run> _run;
    private volatile bool _isOver;

    /// <summary>Begins the run on the other thread, and plays it until it is ready to be shown.</summary>
    public HeadStart(Func<Run> begin, Func<bool> isReady) => _run = Task.Run(() => Play(begin(), isReady));

    /// <summary>Hands the run over to this thread once it is ready, or when the patience has run out.</summary>
    public Run Finish(TimeSpan patience)
    {
        Task.WaitAny([_run], patience);
        _isOver = true;
        var run = _run.GetAwaiter().GetResult();
        run.MoveToThisThread();
        return run;
    }

    /// <summary>Ends the run, wherever it is played.</summary>
    public void Dispose()
    {
        _isOver = true;
        Task.WaitAny(_run);
        if (_run.IsCompletedSuccessfully)
            _run.Result.Dispose();
    }

    private Run Play(Run run, Func<bool> isReady)
    {
        try
        {
            for (var frame = 0; frame < MostFrames && !_isOver && !isReady(); frame++)
                run.Step(FrameSeconds);
            return run;
        }
        catch
        {
            run.Dispose();
            throw;
        }
    }
}
