namespace Vantors.Engine.Storage;

/// <summary>How much of a player's progress was on damaged files.</summary>
public enum SaveLoss
{
    /// <summary>Nothing, or the last moment.</summary>
    None,

    /// <summary>All since the last session began.</summary>
    Session,

    Everything,
}

/// <summary>
/// The save file and its predecessor, one of which is whole whenever the game is killed; and a copy of what the last session that saved
/// had found.
/// </summary>
internal sealed class SaveFile(string folder)
{
    private bool _isCopyDue;
    private Exception? _spareFailure;

    public string Latest { get; } = Path.Combine(folder, "save.json");

    public SaveLoss Loss { get; private set; }

    /// <summary>Why a file could not be read, if one could not. It may well be whole, so nothing may take its place.</summary>
    public Exception? ReadFailure { get; private set; }

    private string Previous { get; } = Path.Combine(folder, "save.previous.json");

    private string Older { get; } = Path.Combine(folder, "save.older.json");

    /// <summary>The values of the newest whole file. Only the folder's owner may move damaged ones out of the way.</summary>
    public Dictionary<string, SavedValue> Read(bool setAsideDamaged)
    {
        var damage = new List<string>();
        foreach (var path in new[] { Latest, Previous, Older }.Where(File.Exists))
        {
            try
            {
                if (SaveFormat.Read(File.ReadAllBytes(path)) is { } values)
                {
                    _isCopyDue = path != Older;
                    Report(damage, "The one before it is used.", path == Older ? SaveLoss.Session : SaveLoss.None);
                    return values;
                }

                var isMoved = setAsideDamaged && ReadFailure is null;
                damage.Add($"The save file \"{path}\" is damaged{(isMoved ? $" and was set aside as \"{SetAside(path)}\"" : "")}.");
            }
            catch (Exception exception) when (DataFolders.IsFileTrouble(exception))
            {
                ReadFailure ??= exception;
            }
        }

        Report(damage, "The game starts from the beginning.", SaveLoss.Everything);
        return [];
    }

    public void Write(KeyValuePair<string, SavedValue>[] values)
    {
        // The player may have deleted the folder during play.
        Directory.CreateDirectory(folder);
        var fresh = Latest + ".new";
        using (var stream = File.Create(fresh))
        {
            SaveFormat.Write(stream, values);
            stream.Flush(flushToDisk: true);
        }

        TryToSpare(KeepPrevious);
        File.Move(fresh, Latest, overwrite: true);
        TryToSpare(KeepWhatWasFound);
    }

    /// <summary>Why a spare copy could not be kept since the last call, if one could not. The save itself does without.</summary>
    public Exception? TakeSpareFailure() => Interlocked.Exchange(ref _spareFailure, null);

    private void TryToSpare(Action keep)
    {
        try
        {
            keep();
        }
        catch (Exception exception) when (DataFolders.IsFileTrouble(exception))
        {
            Volatile.Write(ref _spareFailure, exception);
        }
    }

    private void Report(List<string> damage, string outcome, SaveLoss loss)
    {
        if (damage.Count == 0)
            return;

        Loss = loss;
        Log.Error($"{string.Join(' ', damage)} {outcome}");
    }

    private void KeepPrevious()
    {
        if (File.Exists(Latest))
            File.Move(Latest, Previous, overwrite: true);
    }

    /// <summary>What the session had found is, after its first write, the predecessor.</summary>
    private void KeepWhatWasFound()
    {
        var isDue = _isCopyDue && File.Exists(Previous);
        _isCopyDue = false;
        if (!isDue)
            return;

        var copy = Older + ".new";
        File.Copy(Previous, copy, overwrite: true);
        File.Move(copy, Older, overwrite: true);
    }

    private static string SetAside(string path)
    {
        var free = Enumerable.Range(1, int.MaxValue).Select(number => $"{path}.damaged-{number}").First(name => !Path.Exists(name));
        File.Move(path, free);
        return Path.GetFileName(free);
    }
}
