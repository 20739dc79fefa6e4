using System.Globalization;

namespace Vantors.Game.State;

/// <summary>Timestamps as the game saves them: whole seconds since 1970-01-01 00:00:00 UTC.</summary>
public static class DateTimeExtension
{
    /// <summary>A moment beyond the range of a timestamp gives the largest one.</summary>
    public static int ToTimestamp(this DateTime utc) => int.CreateSaturating((utc - DateTime.UnixEpoch).TotalSeconds);

    /// <summary>Reads exactly the form "yyyy-MM-dd HH:mm:ss", as UTC.</summary>
    public static int GetTimestamp(string text) =>
        DateTime.ParseExact(text, "yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture).ToTimestamp();
}
