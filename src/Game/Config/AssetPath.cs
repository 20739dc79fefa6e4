namespace Vantors.Game.Config;

/// <summary>Turns the project path of an asset into its key.</summary>
public static class AssetPath
{
    private const string ResourcesFolderName = "/DynamicContent/";

    /// <summary>What follows the content folder; empty for a path outside it.</summary>
    public static string ConvertToResourcesPath(string? path) => path?.Split(ResourcesFolderName, 2) is [_, var key] ? key : "";
}
