using Vantors.Engine.Storage;

namespace Vantors.Game.State;

/// <summary>The health that a character, known by its full path in the scene, starts with after a revive.</summary>
public sealed record PersistentHealth(string Path, int Health);

/// <summary>Keeps <see cref="Var.HealthList"/> in a file of its own: a count, then that many pairs of health and path.</summary>
internal sealed class HealthListFile
{
    private readonly string _path = Path.Combine(Run.Options.DataFolder, "healthList.txt");
    private List<PersistentHealth>? _cache;

    public List<PersistentHealth>? Read() => _cache ??= Var.HealthListSaved && File.Exists(_path) ? Load() : null;

    public void Write(List<PersistentHealth> list)
    {
        _cache = list;
        Var.HealthListSaved = false;
        if (!SavedValues.IsSaving)
            return;

        try
        {
            Save(list, _path + ".new");
            File.Move(_path + ".new", _path, overwrite: true);
            Var.HealthListSaved = true;
        }
        catch (Exception exception) when (DataFolders.IsFileTrouble(exception))
        {
            Log.Error("Error on save health: " + exception.Message);
        }
    }

    private static void Save(List<PersistentHealth> list, string path)
    {
        using var writer = new BinaryWriter(File.Create(path));
        writer.Write(list.Count);
        foreach (var entry in list)
        {
            writer.Write(entry.Health);
            writer.Write(entry.Path);
        }
    }

    private List<PersistentHealth>? Load()
    {
        try
        {
            using var reader = new BinaryReader(File.OpenRead(_path));
            var list = new List<PersistentHealth>();
            for (var left = reader.ReadUInt32(); left > 0; left--)
                list.Add(new PersistentHealth(Health: reader.ReadInt32(), Path: reader.ReadString()));
            return list;
        }
        catch (Exception exception) when (DataFolders.IsFileTrouble(exception) || exception is FormatException)
        {
            Log.Once(LogLevel.Error, $"\"{_path}\" cannot be read, so armored enemies start with full health: {exception.Message}");
            return null;
        }
    }
}
