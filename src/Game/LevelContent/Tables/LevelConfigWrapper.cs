using Vantors.Game.Config;
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.LiveEvents;
using Vantors.Game.State;

namespace Vantors.Game.LevelContent.Tables;

/// <summary>Answers, for a level number counted from 1, which type the level has and where its chunks come from.</summary>
public sealed class LevelConfigWrapper
{
    private LevelsConfig? _levelsConfig;

    public static LevelConfigWrapper Instance => Run.State<LevelConfigWrapper>();

    public LevelsConfig LevelsConfig => _levelsConfig ?? throw new InvalidOperationException("The level tables are not loaded yet.");

    /// <summary>An entry that the remote mask forbids uses up no level number.</summary>
    private IEnumerable<TutorialPatternsConfig> AllowedTutorials =>
        LevelsConfig.TutorialLevels.Where((_, index) => GlobalSettings.IsAllowedTutorialLevel(index));

    public static Task Init() => Instance._levelsConfig is null ? Instance.LoadLevelConfig() : Task.CompletedTask;

    public async Task LoadLevelConfig()
    {
        var (key, start) = (LevelsConfig.KeyOf(GlobalSettings.LevelConfigPath), Time.RealNow);
        _levelsConfig = await Asset.LoadAsync<LevelsConfig>(key);
        Log.Info($"LoadLevelConfig {key} in {Time.RealNow - start} sec");
    }

    public int GetTutorialPatternsCount() => AllowedTutorials.Count();

    public TutorialPatternsConfig? GetTutorialLevel(int level) => AllowedTutorials.ElementAtOrDefault(level - 1);

    public TutorialPatternsConfig? GetLevelOverride(int level) =>
        OverriddenLevelsConfig.Instance.GetPatternsConfig(level) ?? GetTutorialLevel(level);

    public PatternsConfig GetPatterns(int level)
    {
        if (Var.IsEventPlayActive)
            return LevelsConfig.EventLevels;
        if (GlobalSettings.CustomLevel is { } custom)
            return custom;

        // An overridden level that names no world is made of tower floors, which do not fit the cottages.
        var overridden = OverriddenLevelsConfig.Instance.GetPatternsConfig(level);
        if (overridden is not null && (overridden.World != "" || Data.LevelState.World?.GameMode != GameMode.Cottages))
            return overridden;

        return GetTutorialLevel(level) ?? (PatternsConfig)LevelsConfig.RandomLevels;
    }

    /// <summary>The level's type in the main list, whatever a developer forces on it.</summary>
    public static LevelType? GetListedType(int level) =>
        BossEventConfig.ParseType(Data.Configs.BossEventConfig.GetLevelData(level - 1)?.Type);

    /// <summary>During a live event, <paramref name="isPrev"/> asks about the event level before the current one.</summary>
    public LevelType GetLevelType(int level, bool isPrev = false)
    {
        // An event picks its own scene and world, in which a forced level of another mode could not start.
        if (EventUtils.IsActiveCurrentEvent())
            return (isPrev ? EventUtils.IsCoverPrevLevel() : EventUtils.IsCoverLevel()) ? LevelType.CoverMode : LevelType.Simple;
        if (BossEventConfigWrapper.IsEventActive)
            return BossEventConfigWrapper.GetLevelType();
        if (!RemoteConfigWrapper.BossLevelsEnabled)
            return LevelType.Simple;
        if (Data.Preferences.DebugCoverLevelIndex >= 0)
            return LevelType.CoverMode;
        if (Data.Preferences.DebugBossLevelIndex >= 0)
            return LevelType.BossMode;
        if (Data.Preferences.DestroyBoss.DebugEnableMode)
            return LevelType.DestroyBossMode;
        if (GetListedType(level) is { } listed)
            return listed;

        return GetLevelOverride(level)?.LevelType ?? StageStructureManager.GetCurrentStageStructure()[StageStructureManager.SlotOf(level)];
    }

    /// <summary>The type as screens show it: a cover level looks like a hostage level.</summary>
    public LevelType GetVisualLevelType(int level) => GetLevelType(level) switch
    {
        LevelType.CoverMode => LevelType.Hostage,
        var type => type,
    };

    public bool LevelContainsChest(int level)
    {
        var rewards = RemoteConfigWrapper.WinscreenSequence.Replace(" ", "").Split(',');
        var turn = (level + Var.TotalEventLevelsWon - RemoteConfigWrapper.WinscreenSequenceStart) % rewards.Length;
        return rewards[turn < 0 ? turn + rewards.Length : turn] == "chests" && level - 1 >= RemoteConfigWrapper.ChestsStartLevel;
    }
}
