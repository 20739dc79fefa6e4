namespace Vantors.Engine.Storage;

/// <summary>Writes the save file on another thread. While the disk is busy, only the newest state waits its turn.</summary>
internal sealed class SaveWriter(SaveFile file)
{
    private KeyValuePair<string, SavedValue>[]? _waiting;
    private Exception? _failure;
    private Task _work = Task.CompletedTask;

    public void Write(KeyValuePair<string, SavedValue>[] values)
    {
        if (Interlocked.Exchange(ref _waiting, values) is null)
            _work = _work.ContinueWith(_ => WriteWaiting(), TaskScheduler.Default);
    }

    public void WaitUntilIdle() => _work.Wait();

    /// <summary>Why a write has failed since the last call, if one has.</summary>
    public Exception? TakeFailure() => Interlocked.Exchange(ref _failure, null);

    private void WriteWaiting()
    {
        try
        {
            file.Write(Interlocked.Exchange(ref _waiting, null)!);
        }
        catch (Exception exception)
        {
            Volatile.Write(ref _failure, exception);
        }
    }
}
