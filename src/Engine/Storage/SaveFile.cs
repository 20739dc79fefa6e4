namespace Vantors.Engine.Storage;

/// <summary>The save file and its predecessor. Whenever the game is killed, one of the two is whole.</summary>
internal sealed class SaveFile(string folder)
{
    public string Latest { get; } = Path.Combine(folder, "save.json");

    private string Previous { get; } = Path.Combine(folder, "save.previous.json");

    /// <summary>The values of the newest whole file. Only the folder's owner may move damaged files out of the way.</summary>
    public Dictionary<string, SavedValue> Read(bool setAsideDamaged)
    {
        Dictionary<string, SavedValue>? values = null;
        var damage = new List<string>();
        foreach (var path in new[] { Latest, Previous }.Where(File.Exists))
        {
            values = SaveFormat.Read(File.ReadAllBytes(path));
            if (values is not null)
                break;

            damage.Add($"The save file \"{path}\" is damaged{(setAsideDamaged ? $" and was set aside as \"{SetAside(path)}\"" : "")}.");
        }

        var outcome = values is null ? "The game starts from the beginning." : "The one before it is used.";
        if (damage.Count > 0)
            Log.Error($"{string.Join(' ', damage)} {outcome}");
        return values ?? [];
    }

    public void Write(KeyValuePair<string, SavedValue>[] values)
    {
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

    private static string SetAside(string path)
    {
        var free = Enumerable.Range(1, int.MaxValue).Select(number => $"{path}.damaged-{number}").First(name => !Path.Exists(name));
        File.Move(path, free);
        return Path.GetFileName(free);
    }
}
