namespace Vantors.Engine.Logging;

/// <summary>How much a log line matters.</summary>
public enum LogLevel
{
    Info,
    Error,
}

/// <summary>One line of the log.</summary>
public readonly record struct LogEntry(LogLevel Level, string Message, Exception? Exception = null)
{
    public override string ToString() => Exception is null ? $"{Level}: {Message}" : $"{Level}: {Message}{Environment.NewLine}{Exception}";
}

/// <summary>The run's log, written for a bug report: what happened, where, and what the game did instead.</summary>
public static class Log
{
    /// <summary>Lines below this level are dropped.</summary>
    public static LogLevel Threshold
    {
        get => Current.Threshold;
        set => Current.Threshold = value;
    }

    private static Journal Current => Run.State<Journal>();

    public static void Info(string message) => Write(new LogEntry(LogLevel.Info, message));

    public static void Error(string message, Exception? exception = null) => Write(new LogEntry(LogLevel.Error, message, exception));

    /// <summary>Logs a message only the first time that it comes up in this run.</summary>
    public static void Once(LogLevel level, string message, Exception? exception = null)
    {
        if (Current.Said.Add(message))
            Write(new LogEntry(level, message, exception));
    }

    private static void Write(LogEntry entry)
    {
        if (entry.Level >= Threshold)
            Run.Options.LogSink?.Invoke(entry);
    }

    private sealed class Journal
    {
        public LogLevel Threshold { get; set; }

        public HashSet<string> Said { get; } = [];
    }
}
