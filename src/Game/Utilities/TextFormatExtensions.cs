using System.Globalization;

namespace Vantors.Game.Utilities;

/// <summary>Amounts as the player reads them.</summary>
public static class TextFormatExtensions
{
    private static readonly NumberFormatInfo BlankGroups = new() { NumberGroupSeparator = " " };

    /// <summary>The three leading digits, with a unit from ten thousand on: 1230, 12.3K, 1.23M.</summary>
    public static string ToShortNumberString(this int number)
    {
        var dropped = 1;
        while (number / dropped >= 1000)
            dropped *= 10;

        var rounded = number / dropped * dropped;
        var (unit, suffix) = rounded switch
        {
            >= 1_000_000_000 => (1e9, "B"),
            >= 1_000_000 => (1e6, "M"),
            >= 10_000 => (1e3, "K"),
            _ => (1, ""),
        };
        return (rounded / unit).ToString("0.##", CultureInfo.InvariantCulture) + suffix;
    }

    /// <summary>Groups of three digits with blanks between them; nothing at all for zero or less.</summary>
    public static string ToMoneyString(this int amount) => amount > 0 ? amount.ToString("N0", BlankGroups) : "";
}
