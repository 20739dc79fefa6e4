using System.Diagnostics;

namespace Vantors.Engine.Storage;

/// <summary>How an attempt to take the right to save has ended.</summary>
public enum SaveClaim
{
    Taken,

    /// <summary>Another copy of the game has it.</summary>
    HeldElsewhere,

    /// <summary>The folder cannot be written, by this copy or by any other.</summary>
    Unwritable,
}

/// <summary>
/// The sole right to write a file, among all copies of the game. Making one creates the folder, and throws when the folder cannot be
/// written or the right is taken. The system gives it back when its process dies.
/// </summary>
public sealed class FileLock : IDisposable
{
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(50);

    private readonly FileStream _marker;

    public FileLock(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        _marker = new FileStream(path + ".lock", FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
    }

    /// <summary>
    /// Claims the right to save in a data folder, ahead of the run that gets it as <see cref="RunOptions.SaveLock"/>. Another copy of the
    /// game may give it back until the patience ends.
    /// </summary>
    public static SaveClaim ClaimSaves(string dataFolder, TimeSpan patience, out FileLock? taken)
    {
        taken = null;
        for (var start = Stopwatch.GetTimestamp(); ; Thread.Sleep(Pause))
        {
            try
            {
                taken = new FileLock(new SaveFile(dataFolder).Latest);
                return SaveClaim.Taken;
            }
            catch (IOException exception) when (IsTaken(exception))
            {
                if (Stopwatch.GetElapsedTime(start) >= patience)
                    return SaveClaim.HeldElsewhere;
            }
            catch (Exception exception) when (DataFolders.IsFileTrouble(exception))
            {
                return SaveClaim.Unwritable;
            }
        }
    }

    public void Dispose() => _marker.Dispose();

    /// <summary>What Windows, Linux and macOS answer when another process has the file.</summary>
    private static bool IsTaken(IOException exception) => exception.HResult is unchecked((int)0x80070020) or 11 or 35;
}
