using Vantors.Engine.Storage;
using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.Presentation;

namespace Vantors.Game.State;

/// <summary>The player's saved progress. Every member goes straight to the store; its key and kind must never change.</summary>
public static partial class Var
{
    private const string GameoversKey = "gameoversInArow";
    private const string LevelRewardsKey = "level_reward_count";
    private const string SeedKey = "generationSeed";
    private const string KeepSeedKey = "debugRestarted";

    private static readonly SavedGroup Saved = new();

    /// <summary>The level of the main progression, from 1.</summary>
    public static int CurrentLevel
    {
        get => Math.Max(1, Saved.Int(1, "level"));
        set
        {
            if (value != CurrentLevel)
                LevelAttempt = 1;
            Saved.Set(value, "level");
        }
    }

    /// <summary>The number of the level in all that the player has played, with the won levels of events counted in.</summary>
    public static int LevelsPlayed => CurrentLevel + TotalEventLevelsWon;

    /// <summary>Counts the tries of the current level, from 1.</summary>
    public static int LevelAttempt { get => Saved.Int(1); set => Saved.Set(value); }

    /// <summary>The checkpoint within a classic level: the number of the chunk that it starts from.</summary>
    public static int StartFromChunk { get => Saved.Int(1); set => Saved.Set(value); }

    /// <summary>How many levels the main list had when the game last ran.</summary>
    public static int MainListLength { get => Saved.Int(); set => Saved.Set(value); }

    public static int RegenerateStageStructureOnLevel { get => Saved.Int(1); set => Saved.Set(value); }

    public static List<LevelType> StageStructure
    {
        get => [.. Saved.Ints().Select(type => (LevelType)type).Where(Enum.IsDefined)];
        set => Saved.SetList(value.Select(type => (int)type));
    }

    public static List<string> CoverStageStructure { get => [.. Saved.Texts()]; set => Saved.SetList(value); }

    /// <summary>The index within the stage of the simple level that is played over cottages; -1 for none.</summary>
    public static int CottageRandomLevel { get => Saved.Int(-1); set => Saved.Set(value); }

    public static int CurrentCoverLevel { get => Saved.Int(1); set => Saved.Set(value); }

    /// <summary>The name of the bonus level being played; empty for none.</summary>
    public static string CurrentBonusLevel { get => Saved.Text(); set => Saved.Set(value); }

    public static bool CurrentBonusLevelSkipped { get => Saved.Bool(OnWhen.NonZero); set => Saved.Set(value); }
    public static int LastBonusLevelChoiceLevel { get => Saved.Int(); set => Saved.Set(value); }
    public static int BonusLevelRotationIndex { get => Saved.Int(); set => Saved.Set(value); }
    public static int BonusLevelStage { get => Saved.Int(); set => Saved.Set(value); }

    public static int WinStreak { get => Saved.Int(0, "winStreak"); set => Saved.Set(value, "winStreak"); }
    public static int LoseStreak { get => Saved.Int(0, "loseStreak"); set => Saved.Set(value, "loseStreak"); }
    public static int ShieldLoseStreak { get => Saved.Int(); set => Saved.Set(value); }

    public static int LevelRewardProgress
    {
        get => Saved.Int(0, "level_reward_progress");
        set => Saved.Set(value, "level_reward_progress");
    }

    public static int LevelRewardsCount => Saved.Int(0, LevelRewardsKey);

    /// <summary>The world of the level that was started last. Every write is reported as a change of world.</summary>
    public static string CurrentWorld
    {
        set
        {
            LogAnalytics.LogWorldChange(value, Saved.Text(RemoteConfigWrapper.WorldDefault));
            Saved.Set(value);
        }
    }

    /// <summary>The adaptive difficulty of normal play.</summary>
    public static float GameDifficultyValue
    {
        get => SavedDifficulty("difficulty_speed");
        set => Saved.Set(value, "difficulty_speed");
    }

    public static float EventGameDifficultyValue { get => SavedDifficulty(nameof(EventGameDifficultyValue)); set => Saved.Set(value); }

    /// <summary>The adaptive difficulty of what is being played: a live event or the main progression.</summary>
    public static float ActiveDifficultyValue => IsEventPlayActive ? EventGameDifficultyValue : GameDifficultyValue;

    public static bool BombTutorialShown
    {
        get => Saved.Bool(OnWhen.Positive, key: "bombTutorialShown");
        set => Saved.Set(value, "bombTutorialShown");
    }

    private static int CompleteTutorials { get => Saved.Int(); set => Saved.Set(value); }

    public static void ResetStartFromChunk() => SavedValues.Delete(nameof(StartFromChunk));

    public static int GetGameoversInARowCount() => Saved.Int(0, GameoversKey);

    public static void SetGameoversInARowCount(int count) => Saved.Set(count, GameoversKey);

    public static void NextLevelReward()
    {
        Saved.Set(LevelRewardsCount + 1, LevelRewardsKey);
        LevelRewardProgress = 0;
        SavedValues.Flush();
    }

    /// <summary>The next classic level's seed: the time, unless <see cref="SetDebugRestarted"/> asked for the last one.</summary>
    public static int GetGenerationSeed()
    {
        var now = Time.UtcNow.ToTimestamp();
        if (Saved.Bool(key: KeepSeedKey))
            Saved.Set(false, KeepSeedKey);
        else
            Saved.Set(now, SeedKey);

        return Saved.Int(now, SeedKey);
    }

    public static void SetDebugRestarted() => Saved.Set(true, KeepSeedKey);

    public static bool IsTutorialComplete(TutorialType type) => (CompleteTutorials & (1 << (int)type)) != 0;

    public static void CompleteTutorial(TutorialType type) => CompleteTutorials |= 1 << (int)type;

    public static void ResetTutorial(TutorialType type) => CompleteTutorials &= ~(1 << (int)type);

    /// <summary>The difficulty is the helicopter's speed, and at a senseless one no level could be finished.</summary>
    private static float SavedDifficulty(string key)
    {
        var usual = RemoteConfigWrapper.MovementSpeedDefault;
        var (slowest, fastest) = (RemoteConfigWrapper.DifficultyMin, RemoteConfigWrapper.DifficultyMax);
        return Math.Clamp(Saved.Float(usual, key), MathF.Min(usual, slowest), MathF.Max(usual, fastest));
    }
}
