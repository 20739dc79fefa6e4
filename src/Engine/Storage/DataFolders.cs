namespace Vantors.Engine.Storage;

/// <summary>Where a player's files belong on each system.</summary>
public static class DataFolders
{
    /// <summary>
    /// A program's own folder below "%LOCALAPPDATA%" on Windows, "~/Library/Application Support" on macOS, and "$XDG_DATA_HOME" or
    /// else "~/.local/share" on Linux. It need not exist yet.
    /// </summary>
    public static string DefaultFor(string programName) => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        programName);

    /// <summary>Whether an exception tells of the file system, as opposed to a mistake in the code.</summary>
    public static bool IsFileTrouble(Exception exception) => exception is IOException or UnauthorizedAccessException;
}
