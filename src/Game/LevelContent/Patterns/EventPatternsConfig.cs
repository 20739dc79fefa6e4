/*
 * Maps a chunk type's name to its chunks and its cover flag. Lookups go through Find, which logs
 * an unknown type and lets callers fall back to an empty list or false. A remote configuration
 * replaces all types at once.
 */
using Vantors.Game.Config;

namespace Vantors.Game.LevelContent.Patterns;

/// <summary>The chunks of live-event levels, by chunk type.</summary>
public sealed class EventPatternsConfig : PatternsConfig
{
    public IReadOnlyList<PatternsPrefabs> LevelPatterns { get; set; } = [];

    public override List<TextAsset> Accept(GetPrefabsListVisitor visitor) => visitor.Visit(this);

    public IReadOnlyList<TextAssetLink> GetPatterns(string chunkType) => Find(chunkType)?.Prefabs ?? [];

    /// <summary>
    /// Asks the list directly instead of using Find, so testing for an absent type logs no error.
    /// </summary>
    public bool HasType(string chunkType) => LevelPatterns.Any(entry => entry.Name == chunkType);

    public bool IsCover(string chunkType) => Find(chunkType)?.IsCover ?? false;

    public override void SyncWithRemoteConfig()
    {
        // Only null keeps the present types; an empty remote list replaces them and leaves no type
        // at all.
        if (ReadRemote<EventPatternsConfigData>(nameof(OrvaneGameConfig.level_event_patterns_config)).EventLevels is { } types)
            LevelPatterns = types.ConvertAll(type => type.ToPatterns());
    }

    private PatternsPrefabs? Find(string chunkType)
    {
        // The first entry wins when two share a name.
        var found = LevelPatterns.FirstOrDefault(entry => entry.Name == chunkType);
        if (found is null)
            Log.Error($"EventPatternsConfig: not found patterns for type {chunkType}");
        return found;
    }

    /// <summary>The chunks of one chunk type.</summary>
    public sealed record PatternsPrefabs(string Name, IReadOnlyList<TextAssetLink> Prefabs, bool IsCover = false)
    {
        public override string ToString() => $"[PatternsPrefabs Name={Name} IsCover={IsCover} Prefabs=[{ChunkLinks.Describe(Prefabs)}]";
    }

    private sealed record EventPatternsConfigData(int Id = 0, List<SerializablePatternsPrefabs>? EventLevels = null);

    private sealed record SerializablePatternsPrefabs(string Name, List<SerializableLevelAssets> Prefabs, bool IsCover = false)
    {
        /// <summary>
        /// Names are trimmed on the way to links, but the type's own Name is kept as given and must
        /// equal the requested type exactly.
        /// </summary>
        public PatternsPrefabs ToPatterns() => new(Name, Prefabs.ConvertAll(ChunkLinks.ToTrimmed), IsCover);
    }
}
