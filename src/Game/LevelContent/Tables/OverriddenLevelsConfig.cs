using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Patterns;

namespace Vantors.Game.LevelContent.Tables;

/// <summary>Gives one level number fixed chunks, listed from the top down, and a type and a world.</summary>
public sealed class OverriddenLevel
{
    public int Level { get; init; }

    public string Type { get; init; } = "";

    public IReadOnlyList<string> Chunks { get; init; } = [];

    public string BonusLevel { get; init; } = "";

    public string World { get; init; } = "";
}

/// <summary>The levels that the remote configuration fixes by their number.</summary>
public sealed class OverriddenLevelsConfig
{
    private static readonly Dictionary<string, LevelType> TypesByName = new()
    {
        ["simple"] = LevelType.Simple,
        ["hostage"] = LevelType.Hostage,
        ["boss"] = LevelType.Boss,
        ["hard"] = LevelType.Hard,
        ["cover_mode"] = LevelType.CoverMode,
        ["boss_mode"] = LevelType.BossMode,
        ["destroy_boss"] = LevelType.DestroyBossMode,
    };

    private readonly Dictionary<int, TutorialPatternsConfig> _levels = [];

    public OverriddenLevelsConfig()
    {
        foreach (var entry in RemoteTable.ReadRows<OverriddenLevel>(nameof(OverriddenLevelsConfig), RemoteConfigWrapper.OverriddenLevels))
            _levels[entry.Level] = ToFixedLevel(entry);
    }

    public static OverriddenLevelsConfig Instance => Run.State<OverriddenLevelsConfig>();

    public TutorialPatternsConfig? GetPatternsConfig(int level) => _levels.GetValueOrDefault(level);

    private static TutorialPatternsConfig ToFixedLevel(OverriddenLevel entry)
    {
        var links = entry.Chunks.Select(ChunkLinks.To).ToList();
        var firstPath = links.FirstOrDefault()?.GetPath() ?? "";
        return TypeOf(entry) switch
        {
            LevelType.CoverMode => TutorialPatternsConfig.CreateInstanceForCoverMode(firstPath, entry.World),
            LevelType.BossMode => TutorialPatternsConfig.CreateInstanceForBossMode(firstPath, entry.World),
            LevelType.DestroyBossMode => TutorialPatternsConfig.CreateInstanceForDestroyBossMode(firstPath, entry.World),
            var type => TutorialPatternsConfig.CreateInstance([.. Enumerable.Reverse(links)], type, entry.BonusLevel, entry.World),
        };
    }

    private static LevelType TypeOf(OverriddenLevel entry)
    {
        if (TypesByName.TryGetValue(entry.Type, out var type))
            return type;

        var fallback = entry.Level % RemoteConfigWrapper.LevelsOnStage == 0 ? LevelType.Boss : LevelType.Simple;
        var details = $"{entry.Type}, level: {entry.Level}, falling back to {fallback}";
        Log.Error($"OverriddenLevelsConfig; Level type is incorrect: {details}");
        LogAnalytics.ReportError("OverriddenLevelsConfig;Incorrect_level_type", $"type: {details}");
        return fallback;
    }
}
