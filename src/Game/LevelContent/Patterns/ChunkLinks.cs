using Vantors.Game.Config;
using Vantors.Game.LevelContent.Chunks;

namespace Vantors.Game.LevelContent.Patterns;

/// <summary>Makes links to chunk files from their bare names.</summary>
public static class ChunkLinks
{
    public static TextAssetLink To(string chunkName) => new(ChunkFile.KeyOf(chunkName));

    internal static TextAssetLink ToTrimmed(SerializableLevelAssets entry) => To(entry.Level.Trim());

    internal static string Describe(IEnumerable<TextAssetLink> links) => string.Join(", ", links.Select(link => link.GetPath()));
}
