namespace Vantors.Game.ChunkElements;

/// <summary>Timers that are a plain number of seconds.</summary>
internal static class Countdown
{
    /// <summary>Takes time off a running timer, and is true for the one call in which it ends.</summary>
    public static bool RunsOut(ref float remaining, float seconds) => remaining > 0 && (remaining -= seconds) <= 0;
}
