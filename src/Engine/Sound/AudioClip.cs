namespace Vantors.Engine.Sound;

/// <summary>A recording that knows its length without its samples, which are loaded only when a device is there to play them.</summary>
public sealed record AudioClip
{
    /// <summary>The key of its <see cref="Waveform"/>.</summary>
    public required string Key { get; init; }

    public required float Seconds { get; init; }
}
