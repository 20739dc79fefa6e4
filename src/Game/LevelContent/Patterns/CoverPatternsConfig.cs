/*
 * Keeps cover chunks in pools found by id. The visitor asks for one pool's links and draws from
 * them, while a remote configuration can replace the whole set of pools beforehand.
 */
using Vantors.Game.Config;

namespace Vantors.Game.LevelContent.Patterns;

/// <summary>The pools that cover levels draw their one chunk from.</summary>
public sealed class CoverPatternsConfig : PatternsConfig
{
    public IReadOnlyList<CoverLevelsPool> LevelPools { get; set; } = [];

    public override List<TextAsset> Accept(GetPrefabsListVisitor visitor) => visitor.Visit(this);

    /// <summary>Null when no pool has the id.</summary>
    public List<TextAssetLink>? GetPoolLevels(string poolId) =>
        LevelPools.FirstOrDefault(pool => pool.Id == poolId)?.Levels.Select(entry => entry.Level).ToList();

    public List<TextAssetLink> GetAllLevels() => [.. LevelPools.SelectMany(pool => pool.Levels).Select(entry => entry.Level)];

    public override void SyncWithRemoteConfig()
    {
        // The pattern matches only a list with at least one pool, so a null or empty remote list
        // leaves the present pools in place.
        if (ReadRemote<PatternsConfigDataCover>(nameof(OrvaneGameConfig.level_cover_patterns_config)).LevelsPool is [_, ..] pools)
            LevelPools = pools.ConvertAll(ToPool);
    }

    /// <summary>
    /// The index is the entry's place in its pool, counted from 0.
    /// </summary>
    private static CoverLevelsPool ToPool(SerializableLevelsPool pool) => new()
    {
        Id = pool.Id,
        Levels = [.. pool.Levels.Select((entry, index) => new IndexedLevelAssets(index, ChunkLinks.ToTrimmed(entry)))],
    };

    private sealed record PatternsConfigDataCover(int Id = 0, List<SerializableLevelsPool>? LevelsPool = null);
}
