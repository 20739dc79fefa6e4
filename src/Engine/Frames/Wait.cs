namespace Vantors.Engine.Frames;

/// <summary>
/// Waits on the frame loop. Each belongs to an owner (<see cref="Behaviour.Alive"/>, <see cref="Behaviour.WhileActive"/>,
/// <see cref="Scene.Alive"/> or <see cref="Run.Alive"/>) and ends with it by an <see cref="OperationCanceledException"/>, so that
/// nothing after the wait runs.
/// </summary>
public static class Wait
{
    public static FrameWait NextFrame(CancellationToken owner) => Frames(1, owner);

    public static FrameWait Frames(int count, CancellationToken owner) => new(owner) { Frame = Time.FrameCount + count };

    /// <summary>Waits for at least one frame, and until the time has passed on the clock.</summary>
    public static FrameWait Seconds(float seconds, CancellationToken owner, Clock clock = Clock.Scaled) =>
        new(owner) { Frame = Time.FrameCount + 1, Clock = clock, Deadline = Run.State<Clocks>().Read(clock) + seconds };

    /// <summary>Goes on at once if the condition holds, else tests it once a frame.</summary>
    public static FrameWait Until(Func<bool> condition, CancellationToken owner) => new(owner) { Condition = condition };

    /// <summary>Waits until the late updates are done.</summary>
    public static FrameWait EndOfFrame(CancellationToken owner) => new(owner) { Point = WaitPoint.EndOfFrame };

    /// <summary>How many waits are under way.</summary>
    public static int PendingCount => Run.State<WaitQueue>().Count;

    /// <summary>Lets a task run with nobody awaiting it. A failure is logged; the end of its owner is no failure.</summary>
    public static void Forget(this Task task, Behaviour? source = null) => _ = LogFailure(task, source);

    private static async Task LogFailure(Task task, Behaviour? source)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception exception)
        {
            Log.Error(source is null ? "A task failed." : $"A task of {source} failed.", exception);
        }
    }
}
