/*
 * Turns chunk names into asset links by way of the chunk file key, and reports chunks that had to
 * be replaced.
 */
using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LiveEvents;

namespace Vantors.Game.LevelContent.Patterns;

/// <summary>Makes links to chunk files from their bare names.</summary>
public static class ChunkLinks
{
    public static TextAssetLink To(string chunkName) => new(ChunkFile.KeyOf(chunkName));

    public static void ReportFallback(string missing, string fallback)
    {
        // A file that exists was turned down for another reason than absence, so the message tells
        // the two cases apart.
        var fault = Asset.Exists(ChunkFile.KeyOf(missing)) ? "does not fit the level" : "does not exist";
        var message = $"chunk with name {missing} {fault}. Falling back to {fallback}.";
        var source = BossEventConfigWrapper.IsEventActive ? "BossEventConfig" : "OverriddenLevelsConfig";
        Log.Error($"{source}; {message}");
        LogAnalytics.ReportError($"{source};Chunk_not_exists", message);
    }

    /// <summary>
    /// Spaces around a configured name would otherwise become part of the key.
    /// </summary>
    internal static TextAssetLink ToTrimmed(SerializableLevelAssets entry) => To(entry.Level.Trim());

    internal static string Describe(IEnumerable<TextAssetLink> links) => string.Join(", ", links.Select(link => link.GetPath()));
}
