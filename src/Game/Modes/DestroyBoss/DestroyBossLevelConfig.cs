/*
 * Holds the destroy-boss levels as a list of links that the remote config can replace as a whole.
 */
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Patterns;

namespace Vantors.Game.Modes.DestroyBoss;

/// <summary>The chunks that serve as random destroy-boss levels. Their mode takes them straight from the list.</summary>
public sealed class DestroyBossLevelConfig : PatternsConfig
{
    public const string Key = "Configs/Levels/DestroyBossPatternsConfig.asset";

    public IReadOnlyList<TextAssetLink> Levels { get; set; } = [];

    public override List<TextAsset> Accept(GetPrefabsListVisitor visitor) =>
        throw new NotImplementedException("Destroy-boss levels are not chosen by the visitor.");

    /// <summary>
    /// A remote value without levels yields null, and the list already held then stays in use.
    /// </summary>
    public override void SyncWithRemoteConfig() =>
        Levels = ReadRemote<PatternsConfigDataBase>(nameof(OrvaneGameConfig.level_destroy_boss_patterns_config)).GetLevels() ?? Levels;

    private sealed record PatternsConfigDataBase(int Id = 0, List<SerializableLevelAssets>? Levels = null)
    {
        public List<TextAssetLink>? GetLevels()
        {
            // Only a missing list is logged. An empty one is not null, so it passes on and leaves
            // the mode with no levels.
            if (Levels is null)
                Log.Error("Config doesn't contains any levels!");
            return Levels?.ConvertAll(ChunkLinks.ToTrimmed);
        }
    }
}
