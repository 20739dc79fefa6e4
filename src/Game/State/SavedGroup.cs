using System.Runtime.CompilerServices;
using Vantors.Engine.Storage;

namespace Vantors.Game.State;

/// <summary>Which stored numbers a switch reads as on. The game itself only ever stores 0 and 1.</summary>
internal enum OnWhen
{
    One,
    Positive,
    NonZero,
}

/// <summary>
/// Turns a property into a saved value. Its key is the group's prefix followed by the name given, or else by the property's own name:
/// to rename such a property without losing what players have saved, pass its old name.
/// </summary>
internal sealed class SavedGroup(string prefix = "")
{
    private readonly Dictionary<string, string> _keys = [];

    public int Int(int fallback = 0, [CallerMemberName] string key = "") => SavedValues.GetInt(FullKey(key), fallback);

    /// <summary>An amount below zero makes no sense and reads as none.</summary>
    public int Amount([CallerMemberName] string key = "") => Math.Max(0, Int(0, key));

    /// <summary>What is no finite number reads as the fallback.</summary>
    public float Float(float fallback = 0, [CallerMemberName] string key = "") =>
        SavedValues.GetFloat(FullKey(key), fallback) is var stored && float.IsFinite(stored) ? stored : fallback;

    public string Text(string fallback = "", [CallerMemberName] string key = "") => SavedValues.GetString(FullKey(key), fallback);

    public bool Bool(OnWhen test = OnWhen.One, bool fallback = false, [CallerMemberName] string key = "")
    {
        var stored = Int(fallback ? 1 : 0, key);
        return test switch
        {
            OnWhen.One => stored == 1,
            OnWhen.Positive => stored > 0,
            _ => stored != 0,
        };
    }

    public string[] Texts(string fallback = "", [CallerMemberName] string key = "") =>
        Text(fallback, key) is { Length: > 0 } text ? text.Split(',') : [];

    /// <summary>Skips the pieces that are no numbers.</summary>
    public int[] Ints(string fallback = "", [CallerMemberName] string key = "") =>
        [.. Texts(fallback, key).Where(piece => int.TryParse(piece, out _)).Select(int.Parse)];

    public void Set(int value, [CallerMemberName] string key = "") => SavedValues.SetInt(FullKey(key), value);

    public void Set(float value, [CallerMemberName] string key = "") => SavedValues.SetFloat(FullKey(key), value);

    public void Set(string value, [CallerMemberName] string key = "") => SavedValues.SetString(FullKey(key), value);

    public void Set(bool value, [CallerMemberName] string key = "") => Set(value ? 1 : 0, key);

    public void SetList<T>(IEnumerable<T> items, [CallerMemberName] string key = "") => Set(string.Join(',', items), key);

    public void Append(int item, string key) => SetList(Texts(key: key).Append($"{item}"), key);

    public void AppendIfAbsent(int item, string key)
    {
        if (!Ints(key: key).Contains(item))
            Append(item, key);
    }

    public void RemoveAll(int item, string key)
    {
        if (Text(key: key).Trim() is { Length: > 0 } text)
            SetList(text.Split(',').Where(piece => piece != $"{item}"), key);
    }

    private string FullKey(string key)
    {
        if (prefix.Length == 0)
            return key;

        return _keys.TryGetValue(key, out var known) ? known : _keys[key] = prefix + key;
    }
}
