using System.Globalization;

namespace Vantors.Game.Config;

/// <summary>The forms in which the game settings write lists. They differ in what an empty text gives and in how blanks count.</summary>
internal static class RemoteLists
{
    public static int Int(string item) => int.TryParse(item, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number)
        ? number
        : throw new FormatException($"\"{item}\" is no whole number");

    public static float? Float(string item) =>
        float.TryParse(item, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number) ? number : null;

    public static int[] Ints(string text) => Array.ConvertAll(text.Split(','), Int);

    public static int[] IntsOrEmpty(string text) => text.Length == 0 ? [] : Ints(text);

    public static float[]? Steps(string text) => RemoteConfigWrapper.StringToFloatArray(text, fallback: 1);

    public static string[] Names(string text) => text.Trim().Replace(" ", "").Split(',');

    public static string[]? NamesOrNone(string text) => text.Length == 0 ? null : Names(text);

    public static string[] NamesOrEmpty(string text) => text.Length == 0 ? [] : text.Replace(" ", "").Split(',');

    public static string[] ExactNamesOrEmpty(string text) => text.Length == 0 ? [] : text.Split(',');

    public static string[][] NameGroups(string text) =>
        Array.ConvertAll(text.Trim().Replace(" ", "").Split(';'), group => group.Split(','));
}
