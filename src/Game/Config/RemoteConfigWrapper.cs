using Vantors.Engine.Storage;
using Vantors.Game.Publisher;

namespace Vantors.Game.Config;

/// <summary>Typed, read-only access to the remotely tuned values. Every read answers from the publisher's current record.</summary>
public static partial class RemoteConfigWrapper
{
    public const string UseLocalConfigKey = "use_local_config";

    /// <summary>Only ever read.</summary>
    internal static readonly OrvaneGameConfig BuiltIn = new();

    public static OrvaneGameConfig RemoteConfig => Orvane.gameConfig;

    public static bool UseLocalConfig => SavedValues.GetInt(UseLocalConfigKey, 1) == 1;

    /// <summary>How far adaptive difficulty moves after the given number of equal results in a row.</summary>
    public static float GetDifficultyStep(bool isWin, bool isShield, int streak)
    {
        var steps = isWin ? VictoryStepSequence : isShield ? ShieldLoseStepSequence : LoseStepSequence;
        if (streak <= 0 || steps is null)
            return 0;

        var step = steps[Math.Min(streak, steps.Count) - 1];
        return isWin ? step : -step;
    }

    /// <summary>The integers of a comma-separated text; null for an empty one.</summary>
    /// <exception cref="FormatException">An item is no integer.</exception>
    public static int[]? StringToIntArray(string? text) =>
        string.IsNullOrEmpty(text) ? null : Array.ConvertAll(RemoteLists.Names(text), RemoteLists.Int);

    /// <summary>The numbers of a comma-separated text, with the fallback for each item that is none; null for an empty text.</summary>
    public static float[]? StringToFloatArray(string? text, float fallback) =>
        string.IsNullOrEmpty(text) ? null : Array.ConvertAll(RemoteLists.Names(text), item => RemoteLists.Float(item) ?? fallback);

    /// <summary>A key's list or table, parsed once for each text that the key has. One that does not parse gives the built-in.</summary>
    internal static T Parsed<T>(string key, Func<string, T> parse)
    {
        var values = Run.State<Memory>().Values;
        var text = RemoteConfig.GetText(key);
        if (!values.TryGetValue(key, out var known) || known.Text != text)
            values[key] = known = new ParsedValue(text, ParseOrBuiltIn(key, text, parse));

        return (T)known.Value!;
    }

    /// <summary>A key's built-in value; for a table, the text of its built-in file.</summary>
    internal static string BuiltInText(string key) =>
        TableKeys.Contains(key) ? Asset.Require<TextAsset>(FileNamedBy(BuiltIn.GetText(key))).Text : BuiltIn.GetText(key);

    private static T ParseOrBuiltIn<T>(string key, string text, Func<string, T> parse)
    {
        try
        {
            return parse(text);
        }
        catch (FormatException exception)
        {
            Log.Error($"The setting \"{key}\" cannot be read ({exception.Message}); its built-in value is used.");
            return parse(BuiltInText(key));
        }
    }

    private sealed record ParsedValue(string Text, object? Value);

    private sealed class Memory
    {
        public Dictionary<string, ParsedValue> Values { get; } = [];

        public bool IsInitialized { get; set; }
    }
}
