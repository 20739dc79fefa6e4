namespace Vantors.Engine.Storage;

/// <summary>
/// Whole numbers, floats and texts that outlive the run. A write is visible at once and reaches the disk in the background: on
/// <see cref="Flush"/>, at a scene change, on losing the focus, at the end of the run, and otherwise about a second later, but always
/// together with all else that its frame writes. A key that is absent or holds another kind of value reads as the fallback.
/// </summary>
public static class SavedValues
{
    /// <summary>False when the data folder cannot be written or belongs to another copy of the game.</summary>
    public static bool IsSaving => Store.IsSaving;

    /// <summary>True from the first time in this run that the values could not be read or written.</summary>
    public static bool HasFailed => Store.HasFailed;

    /// <summary>What the player has lost because save files were damaged.</summary>
    public static SaveLoss Loss => Store.Loss;

    private static SaveStore Store => Run.State<SaveStore>();

    public static IReadOnlyCollection<string> Keys => Store.Keys;

    public static bool Has(string key) => Store.Get(key) != default;

    public static int GetInt(string key, int fallback = 0) => Store.Get(key).Int ?? fallback;

    public static float GetFloat(string key, float fallback = 0) => Store.Get(key).Float ?? fallback;

    public static string GetString(string key, string fallback = "") => Store.Get(key).Text ?? fallback;

    public static void SetInt(string key, int value) => Store.Set(key, new SavedValue(Int: value));

    public static void SetFloat(string key, float value) => Store.Set(key, new SavedValue(Float: value));

    public static void SetString(string key, string value) => Store.Set(key, new SavedValue(Text: value));

    public static void Delete(string key) => Store.Delete(key);

    public static void DeleteAll() => Keys.ToList().ForEach(Delete);

    /// <summary>Starts writing what has changed when the frame ends, without waiting for the disk.</summary>
    public static void Flush() => Store.FlushWithFrame();

    /// <summary>
    /// From now on the disk holds what a coming step would save, in case the process dies before it. The values themselves stay as they
    /// are, so the step may change nothing else. Null takes back what was foreseen.
    /// </summary>
    public static void Foresee(Action? step) => Store.Foresee(step);
}
