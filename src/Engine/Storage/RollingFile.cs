using System.Text;

namespace Vantors.Engine.Storage;

/// <summary>
/// A file of lines that never grows beyond a size: when it is full it replaces its one predecessor ("name.previous.ext") and starts
/// anew. Lines are dropped in silence when the file cannot be written or another copy of the game is writing it.
/// </summary>
public sealed class RollingFile(string path, int maxBytes) : IDisposable
{
    private FileLock? _ownership;
    private FileStream? _stream;
    private bool _isClosed;

    public void WriteLine(string line)
    {
        if (_isClosed)
            return;

        try
        {
            var bytes = Encoding.UTF8.GetBytes(line + '\n');
            var length = Math.Min(bytes.Length, maxBytes);
            StreamWithRoomFor(length).Write(bytes, 0, length);
        }
        catch (Exception exception) when (DataFolders.IsFileTrouble(exception))
        {
            Dispose();
        }
    }

    public void Dispose()
    {
        _isClosed = true;
        LetGo();
    }

    private void LetGo()
    {
        _stream?.Dispose();
        _stream = null;
        _ownership?.Dispose();
        _ownership = null;
    }

    private FileStream StreamWithRoomFor(int length)
    {
        // Where an open file can be deleted, alone or with its folder, all further lines would go with it.
        if (_stream is not null && !File.Exists(path))
            LetGo();

        _ownership ??= new FileLock(path);
        _stream ??= Open();
        if (_stream.Position + length <= maxBytes)
            return _stream;

        _stream.Dispose();
        File.Move(path, Path.ChangeExtension(path, ".previous" + Path.GetExtension(path)), overwrite: true);
        return _stream = Open();
    }

    // Unbuffered, so that the last lines before a crash are there.
    private FileStream Open() => new(path, FileMode.Append, FileAccess.Write, FileShare.Read, bufferSize: 0);
}
