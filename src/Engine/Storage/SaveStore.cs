/*
 * Keeps the saved values in memory and passes snapshots of them to a background writer. The first
 * access to the values takes the lock and reads the file; without the lock, or after a failed
 * read, there is no writer and changes live only in memory. Set and Delete arm a flush time, and
 * EndFrame flushes once it has come. A failed write is noticed in a later EndFrame or in Dispose,
 * and arms the flush again.
 */
using System.Diagnostics.CodeAnalysis;

namespace Vantors.Engine.Storage;

/// <summary>The state behind <see cref="SavedValues"/>. It touches the data folder only once a value is asked for.</summary>
internal sealed class SaveStore : IDisposable
{
    private const float FlushDelay = 1;

    private readonly SaveFile _file = new(Run.Options.DataFolder);
    /// <summary>
    /// What the foreseen step would change, laid over the values when writing. A default value
    /// stands for a deleted key.
    /// </summary>
    private readonly Dictionary<string, SavedValue> _foreseen = [];
    private Dictionary<string, SavedValue>? _values;
    private FileLock? _ownership;
    private SaveWriter? _writer;
    /// <summary>
    /// Null while no write is due.
    /// </summary>
    private float? _flushTime;

    public IReadOnlyCollection<string> Keys => Values.Keys;

    public bool HasFailed { get; private set; }

    public bool IsSaving
    {
        get
        {
            EnsureOpen();
            return _writer is not null;
        }
    }

    public SaveLoss Loss
    {
        get
        {
            EnsureOpen();
            return _file.Loss;
        }
    }

    private Dictionary<string, SavedValue> Values
    {
        get
        {
            EnsureOpen();
            return _values;
        }
    }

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

    public void Foresee(Action? step)
    {
        if (step is null && _foreseen.Count == 0)
            return;

        _foreseen.Clear();
        if (step is not null)
            Rehearse(step);
        // FlushWithFrame only moves a time that is already set, so FlushSoon comes first.
        FlushSoon();
        FlushWithFrame();
    }

    /// <summary>Not at once, since what belongs together is set one by one.</summary>
    public void FlushWithFrame()
    {
        if (_flushTime is not null)
            _flushTime = Time.RealNow;
    }

    /// <summary>Only for between two frames.</summary>
    public void Flush()
    {
        if (_flushTime is null)
            return;

        _flushTime = null;
        // With a=1 and b=2 in memory, and a=3 and b deleted foreseen, only a=3 is written. The new
        // array lets the writer's thread work while the dictionaries change.
        _writer?.Write([.. Values.Where(entry => !_foreseen.ContainsKey(entry.Key)), .. _foreseen.Where(entry => entry.Value != default)]);
    }

    public void EndFrame()
    {
        NoticeFailure();
        if (Time.RealNow >= _flushTime)
            Flush();
    }

    public void Dispose()
    {
        // If the write under way fails, NoticeFailure arms the flush again and Flush gives it one
        // more try. The lock goes last, when no write is running.
        _writer?.WaitUntilIdle();
        NoticeFailure();
        Flush();
        _writer?.WaitUntilIdle();
        NoticeFailure();
        _ownership?.Dispose();
    }

    /// <summary>
    /// Keeps a time already set: changes at 10.0 and 10.6 are both due at 11.0, so steady changes
    /// cannot put off the write.
    /// </summary>
    private void FlushSoon() => _flushTime ??= Time.RealNow + FlushDelay;

    /// <summary>Notes what a step changes, and takes it back.</summary>
    private void Rehearse(Action step)
    {
        var present = Values;
        // The step's own Set and Delete calls go through _values, and so land in this copy.
        var future = _values = new(present);
        try
        {
            step();
        }
        finally
        {
            _values = present;
        }

        foreach (var key in present.Keys.Union(future.Keys).Where(key => future.GetValueOrDefault(key) != present.GetValueOrDefault(key)))
            _foreseen[key] = future.GetValueOrDefault(key);
    }

    /// <summary>
    /// Open must not use Values, since _values stays null until it returns.
    /// </summary>
    [MemberNotNull(nameof(_values))]
    private void EnsureOpen() => _values ??= Open();

    private Dictionary<string, SavedValue> Open()
    {
        TakeOwnership();
        var values = _file.Read(setAsideDamaged: _ownership is not null);
        // Leaving out the writer here keeps files that could not be read from being overwritten.
        if (_file.ReadFailure is { } failure)
            Complain(failure);
        else if (_ownership is not null)
            _writer = new SaveWriter(_file);
        return values;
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
        if (_file.TakeSpareFailure() is { } spare)
            Log.Once(LogLevel.Error, $"Progress is saved, but without a spare copy. ({spare.Message})");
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
