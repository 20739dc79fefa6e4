namespace Vantors.Engine.Storage;

/// <summary>The state behind <see cref="SavedValues"/>. It touches the data folder only once a value is asked for.</summary>
internal sealed class SaveStore : IDisposable
{
    private const float FlushDelay = 1;

    private readonly SaveFile _file = new(Run.Options.DataFolder);
    private Dictionary<string, SavedValue>? _values;
    private FileLock? _ownership;
    private SaveWriter? _writer;
    private float? _flushTime;

    public IReadOnlyCollection<string> Keys => Values.Keys;

    public bool IsSaving => Values is not null && _writer is not null;

    public bool HasFailed { get; private set; }

    public SaveLoss Loss => Values is null ? default : _file.Loss;

    private Dictionary<string, SavedValue> Values => _values ??= Open();

    public SavedValue Get(string key) => Values.GetValueOrDefault(key);

    public void Set(string key, SavedValue value)
    {
        if (Get(key) == value)
            return;

        Values[key] = value;
        FlushSoon();
    }

    public void Delete(string key)
    {
        if (Values.Remove(key))
            FlushSoon();
    }

    public void Flush()
    {
        if (_flushTime is null)
            return;

        _flushTime = null;
        _writer?.Write([.. Values]);
    }

    public void EndFrame()
    {
        NoticeFailure();
        if (Time.RealNow >= _flushTime)
            Flush();
    }

    public void Dispose()
    {
        _writer?.WaitUntilIdle();
        NoticeFailure();
        Flush();
        _writer?.WaitUntilIdle();
        NoticeFailure();
        _ownership?.Dispose();
    }

    private void FlushSoon() => _flushTime ??= Time.RealNow + FlushDelay;

    private Dictionary<string, SavedValue> Open()
    {
        TakeOwnership();
        try
        {
            var values = _file.Read(setAsideDamaged: _ownership is not null);
            _writer = _ownership is null ? null : new SaveWriter(_file);
            return values;
        }
        catch (Exception exception) when (DataFolders.IsFileTrouble(exception))
        {
            // A file that could not be read may well be whole, so this run must not replace it.
            Complain(exception);
            return [];
        }
    }

    private void TakeOwnership()
    {
        try
        {
            _ownership = Run.Options.SaveLock ?? new FileLock(_file.Latest);
        }
        catch (Exception exception) when (DataFolders.IsFileTrouble(exception))
        {
            Complain(exception);
        }
    }

    /// <summary>A failed write is tried again, since a full disk may have room later.</summary>
    private void NoticeFailure()
    {
        if (_writer?.TakeFailure() is not { } failure)
            return;

        Complain(failure);
        FlushSoon();
    }

    private void Complain(Exception cause)
    {
        if (HasFailed)
            return;

        HasFailed = true;
        Log.Error($"Progress cannot be saved in \"{Run.Options.DataFolder}\": the folder cannot be written, or another copy of the game " +
            $"is using it. The game goes on without saving. ({cause.Message})");
    }
}
