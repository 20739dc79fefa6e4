/*
 * Holds named chunk lists for random classic levels. The visitor asks for a list by name for each
 * kind of floor and draws from it, and a remote configuration can replace all lists together.
 */
using Vantors.Game.Config;

namespace Vantors.Game.LevelContent.Patterns;

/// <summary>A named list of chunks.</summary>
public sealed record RandomPatternsData(string Name, IReadOnlyList<TextAssetLink> Chunks)
{
    /// <summary>
    /// A record's generated text would show the collection's type instead of its chunks.
    /// </summary>
    public override string ToString() => $"[RandomPatternsData Name={Name} Chunks=[{ChunkLinks.Describe(Chunks)}]]";
}

/// <summary>The lists that random classic levels draw their floors from.</summary>
public sealed class RandomPatternsConfig : PatternsConfig
{
    public IReadOnlyList<RandomPatternsData> RandomPatterns { get; set; } = [];

    public override List<TextAsset> Accept(GetPrefabsListVisitor visitor) => visitor.Visit(this);

    public IReadOnlyList<TextAssetLink> GetChunksByName(string name)
    {
        // Names must match exactly, and the first of two equal names wins. A miss is logged and
        // gives an empty list, so callers never get null.
        if (RandomPatterns.FirstOrDefault(list => list.Name == name) is { } found)
            return found.Chunks;

        Log.Error($"There is no list with name {name} in Random Patterns Config!");
        return [];
    }

    public override void SyncWithRemoteConfig()
    {
        // A null remote list keeps the present lists, whereas an empty one replaces them, after
        // which every lookup by name misses.
        if (ReadRemote<PatternsConfigDataRandom>(nameof(OrvaneGameConfig.level_random_patterns_config)).RandomPatterns is { } lists)
            RandomPatterns = lists.ConvertAll(list => list.ToPatterns());
    }

    private sealed record PatternsConfigDataRandom(int Id = 0, List<RandomPatternsWrapper>? RandomPatterns = null);

    private sealed record RandomPatternsWrapper(string Name, List<SerializableLevelAssets> Levels)
    {
        public RandomPatternsData ToPatterns() => new(Name, Levels.ConvertAll(entry => ChunkLinks.To(entry.Level)));
    }
}
