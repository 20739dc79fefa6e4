using System.Runtime.CompilerServices;

namespace Vantors.Engine.Frames;

/// <summary>A wait made by <see cref="Wait"/>. It does nothing until it is awaited, and allocates nothing.</summary>
public readonly struct FrameWait(CancellationToken owner) : INotifyCompletion
{
    public bool IsCompleted => IsAbandoned || (Point == WaitPoint.AfterUpdate && IsDue);

    internal WaitPoint Point { get; init; }

    internal int Frame { get; init; }

    internal Clock Clock { get; init; }

    internal double Deadline { get; init; }

    internal Func<bool>? Condition { get; init; }

    internal bool IsAbandoned => owner.IsCancellationRequested;

    internal bool IsDue => Time.FrameCount >= Frame && Run.State<Clocks>().Read(Clock) >= Deadline && Condition?.Invoke() != false;

    public FrameWait GetAwaiter() => this;

    public void OnCompleted(Action continuation) => Run.State<WaitQueue>().Add(this, continuation);

    public void GetResult()
    {
        owner.ThrowIfCancellationRequested();
        Run.State<WaitQueue>().ThrowIfConditionFailed();
    }
}

/// <summary>The places in a frame where waits go on.</summary>
internal enum WaitPoint
{
    AfterUpdate,
    EndOfFrame,
}
