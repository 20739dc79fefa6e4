namespace Vantors.Engine.Storage;

/// <summary>Keeps the newest lines of the log in "log.txt" in the data folder. <see cref="Write"/> is a run's log sink.</summary>
public sealed class LogFile(string dataFolder) : IDisposable
{
    private const int MaxBytes = 512 * 1024;

    private readonly RollingFile _file = new(Path.Combine(dataFolder, "log.txt"), MaxBytes);

    public void Write(LogEntry entry) => _file.WriteLine(FormattableString.Invariant($"{DateTime.UtcNow:yyyy-MM-dd HH:mm:ss}Z {entry}"));

    public void Dispose() => _file.Dispose();
}
