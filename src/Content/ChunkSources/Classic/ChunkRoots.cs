using Vantors.Game.Modes.Classic;

namespace Vantors.Content.ChunkSources.Classic;

/// <summary>The templates that a chunk's root is made from.</summary>
internal static class ChunkRoots
{
    public const string StreetRoot = "StreetRoot";

    /// <summary>For a heroic enemy's stretch: the camera arrives where even a tall window shows him.</summary>
    private const string StreetArenaRoot = "StreetArenaRoot";

    public static void Register(AssetCatalog catalog)
    {
        AddStreet(catalog, StreetRoot, startFraction: 0);
        AddStreet(catalog, StreetArenaRoot, startFraction: 0.2f);
    }

    /// <summary>Street chunks stand 14 apart, so that neighbours meet.</summary>
    private static void AddStreet(AssetCatalog catalog, string name, float startFraction) => catalog.AddTemplate(
        $"ChunkRoots/{name}",
        root => root.Add(new StraightPatternBounds { MinX = -7, MaxX = 7, StartFraction = startFraction }));
}
