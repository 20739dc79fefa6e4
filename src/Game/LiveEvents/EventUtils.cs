using Vantors.Game.Config;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;

namespace Vantors.Game.LiveEvents;

/// <summary>What the level tables ask about the running live event. Questions about its levels are valid only while one runs.</summary>
public static class EventUtils
{
    private static EventStructure Structure =>
        EventLevelsConfig.Instance.GetEventStructure(EventManager.Instance.RunningEventName ?? Var.NoEventRunningId)
        ?? throw new InvalidOperationException("No live event with levels is running.");

    public static bool IsRunningEvent() => EventManager.Instance.RunningEventName is not null;

    /// <summary>True while a level of the running event is being played.</summary>
    public static bool IsActiveCurrentEvent() => Var.IsEventPlayActive && IsRunningEvent();

    public static int GetCurrentWave() => Data.Preferences.Events.CurrentWave;

    public static int GetCurrentLevelInWave() => Data.Preferences.Events.CurrentLevelInWave;

    public static IReadOnlyList<string> GetCurrentLevelChunksType() =>
        Structure.GetLevelChunksType(GetCurrentWave(), GetCurrentLevelInWave());

    public static float GetCurrentCoverDifficulty() => Var.CurrentLevel <= RemoteConfigWrapper.StartLevelUseDifficultyEventCover
        ? CoverDifficultyConfig.MinDifficulty
        : Structure.GetLevelDifficulty(GetCurrentWave(), GetCurrentLevelInWave());

    public static bool IsCoverLevel() => IsCoverLevel(GetCurrentLevelInWave(), GetCurrentWave());

    public static bool IsCoverPrevLevel()
    {
        if (GetCurrentLevelInWave() != 1)
            return IsCoverLevel(GetCurrentLevelInWave() - 1, GetCurrentWave());

        var wave = Math.Max(1, GetCurrentWave() - 1);
        return IsCoverLevel(Structure.GetWaveLength(wave), wave);
    }

    /// <summary>Leaves event play.</summary>
    public static void ResetEvent()
    {
        Var.IsEventPlayActive = false;
        Var.StartFromChunk = 1;
    }

    private static bool IsCoverLevel(int level, int wave) =>
        LevelConfigWrapper.Instance.LevelsConfig.EventLevels.IsCover(Structure.GetLevelChunksType(wave, level)[0]);
}
