using Vantors.Game.Config;
using Vantors.Game.LevelContent.Tables;

namespace Vantors.Game.LevelContent.Patterns;

/// <summary>A fixed level: a tutorial, or a level that the remote configuration overrides.</summary>
public sealed class TutorialPatternsConfig : PatternsConfig
{
    /// <summary>The lowest floor, which is played last, comes first.</summary>
    public IReadOnlyList<TextAssetLink> PatternsSequence { get; init; } = [];

    public LevelType LevelType { get; init; }

    /// <summary>The id of the world that the level is tied to, or empty.</summary>
    public string World { get; set; } = "";

    public BonusLevel? BonusLevel { get; init; }

    /// <summary>The one chunk of a cover, boss or destroy-boss level.</summary>
    public TextAssetLink? CoverModeLevelName { get; init; }

    public static TutorialPatternsConfig CreateInstance(
        IReadOnlyList<TextAssetLink> patternsSequence, LevelType levelType, string bonusLevel, string world) => new()
        {
            PatternsSequence = patternsSequence,
            LevelType = levelType,
            BonusLevel = BonusLevelsConfig.Instance.GetBonusLevel(bonusLevel),
            World = world,
        };

    public static TutorialPatternsConfig CreateInstanceForCoverMode(string path, string world) =>
        OfOneChunk(LevelType.CoverMode, path, world);

    public static TutorialPatternsConfig CreateInstanceForBossMode(string path, string world) =>
        OfOneChunk(LevelType.BossMode, path, world);

    public static TutorialPatternsConfig CreateInstanceForDestroyBossMode(string path, string world) =>
        OfOneChunk(LevelType.DestroyBossMode, path, world);

    public override List<TextAsset> Accept(GetPrefabsListVisitor visitor) => visitor.Visit(this);

    private static TutorialPatternsConfig OfOneChunk(LevelType type, string path, string world) =>
        new() { LevelType = type, CoverModeLevelName = new TextAssetLink(path), World = world };
}
