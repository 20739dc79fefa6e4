using System.Globalization;
using Vantors.Game.Config;
using Vantors.Game.Config.Events;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;

namespace Vantors.Game.LiveEvents;

/// <summary>What the game asks about the running live event. Most questions are valid only while one runs.</summary>
public static class EventUtils
{
    private static EventStructure Structure => EventLevelsConfig.Instance.GetEventStructure(GetCurrentEventName())
        ?? throw new InvalidOperationException("No live event with levels is running.");

    public static bool IsRunningEvent() => EventManager.Instance.RunningEvent is not null;

    /// <summary>True while a level of the running event is being played.</summary>
    public static bool IsActiveCurrentEvent() => Var.IsEventPlayActive && IsRunningEvent();

    public static EventData GetCurrentEventData() =>
        EventManager.Instance.RunningEvent ?? throw new InvalidOperationException("No live event is running.");

    public static string GetEventType(EventData data) => IsOverridden(data) ? RemoteConfigWrapper.EventOverrideType : data.EventType;

    public static string GetCurrentEventType() => GetEventType(GetCurrentEventData());

    public static string GetCurrentEventName() => EventManager.Instance.RunningEvent switch
    {
        null => Var.NoEventRunningId,
        var data => IsOverridden(data) ? RemoteConfigWrapper.EventOverrideName : data.Name,
    };

    public static EventTypeConfig GetEventTypeConfig() => Asset.Require<EventTypeConfig>(EventTypeConfig.Key);

    public static int GetCurrentWave() => Data.Preferences.Events.CurrentWave;

    public static int GetCurrentLevelInWave() => Data.Preferences.Events.CurrentLevelInWave;

    /// <summary>The current level's number counted through all waves.</summary>
    public static int GetTotalLevelIndex() => Structure.GetTotalLevelIndex(GetCurrentWave(), GetCurrentLevelInWave());

    public static IReadOnlyList<string> GetCurrentLevelChunksType() =>
        Structure.GetLevelChunksType(GetCurrentWave(), GetCurrentLevelInWave());

    public static float GetCurrentLevelDifficulty() => Structure.GetLevelDifficulty(GetCurrentWave(), GetCurrentLevelInWave());

    public static float GetCurrentCoverDifficulty() => Var.CurrentLevel <= RemoteConfigWrapper.StartLevelUseDifficultyEventCover
        ? CoverDifficultyConfig.MinDifficulty
        : GetCurrentLevelDifficulty();

    /// <summary>The current level's chunk types and its difficulty, such as "street,roof,1.5".</summary>
    public static string GetAnalyticsChunkDifficulty() => WithDifficulty(GetCurrentLevelChunksType());

    /// <summary>The same for one chunk type; an index past the end takes the last.</summary>
    public static string GetAnalyticsChunkDifficulty(int index) => WithDifficulty(GetCurrentLevelChunksType().Take(index + 1).TakeLast(1));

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

    private static bool IsOverridden(EventData data) => data.Id == Data.Preferences.Events.OverrideEventId;

    private static string WithDifficulty(IEnumerable<string> chunkTypes) =>
        string.Join(',', chunkTypes.Append(GetCurrentLevelDifficulty().ToString(CultureInfo.InvariantCulture)));

    private static bool IsCoverLevel(int level, int wave) =>
        LevelConfigWrapper.Instance.LevelsConfig.EventLevels.IsCover(Structure.GetLevelChunksType(wave, level)[0]);
}
