namespace Vantors.Engine.Assets;

/// <summary>An asset could not be delivered. The message names its key.</summary>
public sealed class AssetException(string key, string problem, Exception? cause = null)
    : Exception($"The asset \"{key}\" {problem}.", cause)
{
    public string Key { get; } = key;

    internal static AssetException Forbidden(string key) => new(key, "is refused: its key must be a plain path inside the game's content");
}
