using Vantors.Game.LevelContent.Patterns;

namespace Vantors.Game.LevelContent.Tables;

/// <summary>Every source of chunks: the fixed levels that open the progression, and the lists that later levels draw from.</summary>
public sealed class LevelsConfig
{
    public IReadOnlyList<TutorialPatternsConfig> TutorialLevels { get; init; } = [];

    public RandomPatternsConfig RandomLevels { get; init; } = new();

    public EventPatternsConfig EventLevels { get; init; } = new();

    public CoverPatternsConfig CoverLevels { get; init; } = new();

    public BossPatternsConfig BossLevels { get; init; } = new();

    public static string KeyOf(string name) => $"Configs/Levels/{name}.asset";
}
