using System.Collections.Concurrent;
using System.Runtime.ExceptionServices;

namespace Vantors.Engine.Frames;

/// <summary>Holds the pending waits and, as the run's synchronisation context, keeps every continuation on the frame loop.</summary>
internal sealed class WaitQueue : SynchronizationContext
{
    private readonly List<(FrameWait Wait, Action? Continuation)> _waits = [];
    private readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> _posted = [];
    private ExceptionDispatchInfo? _conditionFailure;

    public int Count => _waits.Count;

    public void Add(FrameWait wait, Action continuation) => _waits.Add((wait, continuation));

    public override void Post(SendOrPostCallback d, object? state) => _posted.Enqueue((d, state));

    /// <summary>Lets the waits that are due at a point go on, and unwinds those whose owner has ended.</summary>
    public void Resume(WaitPoint? point)
    {
        RunPosted();
        for (int i = 0, count = _waits.Count; i < count; i++)
        {
            var (wait, continuation) = _waits[i];
            if (!wait.IsAbandoned && (wait.Point != point || !IsDue(wait)))
                continue;

            _waits[i] = default;
            continuation!();
            RunPosted();
        }

        _waits.RemoveAll(static entry => entry.Continuation is null);
    }

    public void UnwindAbandoned() => Resume(point: null);

    public void ThrowIfConditionFailed()
    {
        var failure = _conditionFailure;
        _conditionFailure = null;
        failure?.Throw();
    }

    private bool IsDue(FrameWait wait)
    {
        try
        {
            return wait.IsDue;
        }
        catch (Exception exception)
        {
            // The failure belongs to whoever awaits the condition, and is thrown there.
            _conditionFailure = wait.IsAbandoned ? null : ExceptionDispatchInfo.Capture(exception);
            return true;
        }
    }

    private void RunPosted()
    {
        while (_posted.TryDequeue(out var work))
        {
            try
            {
                work.Callback(work.State);
            }
            catch (OperationCanceledException)
            {
            }
            catch (Exception exception)
            {
                Log.Error("A task failed.", exception);
            }
        }
    }
}
