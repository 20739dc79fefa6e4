using Vantors.Engine.Storage;

namespace Vantors.Engine.Frames;

/// <summary>What a <see cref="Run"/> is given by whoever starts it.</summary>
public sealed record RunOptions
{
    /// <summary>The folder that holds the player's saved values and the log.</summary>
    public required string DataFolder { get; init; }

    /// <summary>The right to save in that folder, if the host has taken it already. The run gives it back.</summary>
    public FileLock? SaveLock { get; init; }

    public AssetCatalog Assets { get; init; } = new();

    public int Seed { get; init; } = Random.Shared.Next();

    /// <summary>The size of the picture in pixels, until the host reports another.</summary>
    public (int Width, int Height) Size { get; init; } = (1280, 720);

    /// <summary>Hears every line of the log.</summary>
    public Action<LogEntry>? LogSink { get; init; }

    /// <summary>The date and time at the first frame, from which the frames count on. Unset, the machine's clock rules.</summary>
    public DateTime? StartTimeUtc { get; init; }
}
