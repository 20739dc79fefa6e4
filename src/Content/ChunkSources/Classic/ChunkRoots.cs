using Vantors.Game.Modes.Classic;

namespace Vantors.Content.ChunkSources.Classic;

/// <summary>The templates that a chunk's root is made from.</summary>
internal static class ChunkRoots
{
    public const string StreetRoot = "StreetRoot";

    /// <summary>Street chunks stand 14 apart, so that neighbours meet.</summary>
    public static void Register(AssetCatalog catalog) => catalog.AddTemplate(
        $"ChunkRoots/{StreetRoot}",
        root => root.Add(new StraightPatternBounds { MinX = -7, MaxX = 7, StartFraction = 0.1f }));
}
