namespace Vantors.Engine.Assets;

/// <summary>The rules for asset keys, which are paths with forward slashes below the content root.</summary>
public static class AssetKey
{
    /// <summary>False for a key that is empty or could lead out of the content root.</summary>
    public static bool IsConfined(string key) =>
        key.Length > 0 && key[0] != '/' && !key.Contains("..") && key.AsSpan().IndexOfAny('\\', ':', '\0') < 0;

    /// <summary>The key without its folders and its ending.</summary>
    public static string NameOf(string key) => Path.GetFileNameWithoutExtension(key);
}
