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
    private string? _found;

    public string Latest { get; } = Path.Combine(folder, "save.json");

    public SaveLoss Loss { get; private set; }

    private string Previous { get; } = Path.Combine(folder, "save.previous.json");

    private string Older { get; } = Path.Combine(folder, "save.older.json");

    /// <summary>The values of the newest whole file. Only the folder's owner may move damaged files out of the way.</summary>
    public Dictionary<string, SavedValue> Read(bool setAsideDamaged)
    {
        var damage = new List<string>();
        foreach (var path in new[] { Latest, Previous, Older }.Where(File.Exists))
        {
            if (SaveFormat.Read(File.ReadAllBytes(path)) is { } values)
            {
                _found = path;
                Report(damage, "The one before it is used.", path == Older ? SaveLoss.Session : SaveLoss.None);
                return values;
            }

            damage.Add($"The save file \"{path}\" is damaged{(setAsideDamaged ? $" and was set aside as \"{SetAside(path)}\"" : "")}.");
        }

        Report(damage, "The game starts from the beginning.", SaveLoss.Everything);
        return [];
    }

    public void Write(KeyValuePair<string, SavedValue>[] values)
    {
        KeepWhatWasFound();
        var fresh = Latest + ".new";
        using (var stream = File.Create(fresh))
        {
            SaveFormat.Write(stream, values);
            stream.Flush(flushToDisk: true);
        }

        if (File.Exists(Latest))
            File.Move(Latest, Previous, overwrite: true);
        File.Move(fresh, Latest, overwrite: true);
    }

    private void Report(List<string> damage, string outcome, SaveLoss loss)
    {
        if (damage.Count == 0)
            return;

        Loss = loss;
        Log.Error($"{string.Join(' ', damage)} {outcome}");
    }

    private void KeepWhatWasFound()
    {
        if (_found is not null && _found != Older)
        {
            var copy = Older + ".new";
            File.Copy(_found, copy, overwrite: true);
            File.Move(copy, Older, overwrite: true);
        }

        _found = null;
    }

    private static string SetAside(string path)
    {
        var free = Enumerable.Range(1, int.MaxValue).Select(number => $"{path}.damaged-{number}").First(name => !Path.Exists(name));
        File.Move(path, free);
        return Path.GetFileName(free);
    }
}
