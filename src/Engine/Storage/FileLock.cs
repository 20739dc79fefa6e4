namespace Vantors.Engine.Storage;

/// <summary>
/// The sole right to write a file, among all copies of the game. Making one creates the folder, and throws when the folder cannot be
/// written or the right is taken. The system gives it back when its process dies.
/// </summary>
internal sealed class FileLock : IDisposable
{
    private readonly FileStream _marker;

    public FileLock(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        _marker = new FileStream(path + ".lock", FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
    }

    public void Dispose() => _marker.Dispose();
}
