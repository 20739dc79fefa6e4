using System.Globalization;
using Vantors.Game.Config;
using Vantors.Game.Config.Events;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;
using Vantors.Game.State.Preferences;

namespace Vantors.Game.LiveEvents;

/// <summary>
/// What the game asks about the running live event, and the player's place in its waves. Waves and levels count from 1. Most questions
/// are valid only while an event runs.
/// </summary>
public static class EventUtils
{
    public const string LobbyScene = "City";

    private static EventPlayerPreferences Saved => Data.Preferences.Events;

    private static Event? Running => EventManager.Instance.GetRunningEvent();

    /// <summary>An event whose levels the settings have exchanged for unknown ones is played with its own.</summary>
    private static EventStructure Structure => GetCurrentEventStructure()
        ?? EventLevelsConfig.Instance.GetEventStructure(GetCurrentEventData().GetName())
        ?? throw new InvalidOperationException("The running live event has no levels.");

    /// <summary>The events' clock: seconds since 1970 on the player's wall clock, whatever its time zone.</summary>
    public static int GetTimestamp() => int.CreateSaturating((long)Time.LocalNow.ToTimestamp() + Data.Preferences.Debug.EventTimeOffset);

    public static bool IsRunningEvent() => Running is not null;

    /// <summary>True while a level of the running event is being played.</summary>
    public static bool IsActiveCurrentEvent() => Var.IsEventPlayActive && IsRunningEvent();

    public static EventData GetCurrentEventData() =>
        Running?.ConnectedEventData ?? throw new InvalidOperationException("No live event is running.");

    /// <summary>The type that the entry has as the running event.</summary>
    public static string GetEventType(EventData data) => TypeOf(data, Running?.Id);

    /// <summary>The type that the entry will have in its next turn.</summary>
    public static string GetFutureEventType(EventData data) => TypeOf(data, data.GetFutureEventId(GetTimestamp()));

    public static string GetCurrentEventType() => GetEventType(GetCurrentEventData());

    public static string GetCurrentEventName() => Running is not { } running ? Var.NoEventRunningId
        : IsOverridden(running.Id) ? RemoteConfigWrapper.EventOverrideName
        : running.ConnectedEventData.GetName();

    public static EventStructure? GetCurrentEventStructure() => EventLevelsConfig.Instance.GetEventStructure(GetCurrentEventName());

    public static EventTypeConfig GetEventTypeConfig() => Asset.Require<EventTypeConfig>(EventTypeConfig.Key);

    /// <summary>The pictures, skins and worlds of the running event.</summary>
    public static EventTypeConfig.EventType GetCurrentLooks() => GetEventTypeConfig().GetEventType(GetCurrentEventType());

    public static int GetCurrentWave() => Saved.CurrentWave;

    public static int GetCurrentLevelInWave() => Saved.CurrentLevelInWave;

    public static bool IsFirstLevel() => (GetCurrentWave(), GetCurrentLevelInWave()) == (1, 1);

    public static int GetCountWaves() => Structure.GetCountWaves();

    public static int GetCountLevelsInWave() => Structure.GetWaveLength(GetCurrentWave());

    public static int GetLastLevelInWave() => GetCountLevelsInWave();

    public static bool IsLastLevelOnWave() => Structure.IsLastLevelOnWave(GetCurrentWave(), GetCurrentLevelInWave());

    /// <summary>The current level's number counted through all waves.</summary>
    public static int GetTotalLevelIndex() => Structure.GetTotalLevelIndex(GetCurrentWave(), GetCurrentLevelInWave());

    public static int GetPrevLevelWave() => GetCurrentLevelInWave() == 1 ? Math.Max(1, GetCurrentWave() - 1) : GetCurrentWave();

    public static int GetPrevLevelInWave() => GetCurrentLevelInWave() == 1 ? GetPrevCountLevelsInWave() : GetCurrentLevelInWave() - 1;

    public static int GetPrevCountLevelsInWave() => Structure.GetWaveLength(GetPrevLevelWave());

    public static IReadOnlyList<string> GetCurrentLevelChunksType() =>
        Structure.GetLevelChunksType(GetCurrentWave(), GetCurrentLevelInWave());

    public static IReadOnlyList<string> GetPrevLevelChunksType() => Structure.GetLevelChunksType(GetPrevLevelWave(), GetPrevLevelInWave());

    public static float GetCurrentLevelDifficulty() => Structure.GetLevelDifficulty(GetCurrentWave(), GetCurrentLevelInWave());

    public static float GetCurrentCoverDifficulty() => Var.CurrentLevel <= RemoteConfigWrapper.StartLevelUseDifficultyEventCover
        ? CoverDifficultyConfig.MinDifficulty
        : GetCurrentLevelDifficulty();

    /// <summary>The current level's chunk types and its difficulty, such as "street,roof,1.5".</summary>
    public static string GetAnalyticsChunkDifficulty() => WithDifficulty(GetCurrentLevelChunksType());

    /// <summary>The same for one chunk type; an index past the end takes the last.</summary>
    public static string GetAnalyticsChunkDifficulty(int index) => WithDifficulty(GetCurrentLevelChunksType().Take(index + 1).TakeLast(1));

    public static bool IsCoverLevel() => IsCover(GetCurrentLevelChunksType());

    public static bool IsCoverPrevLevel() => IsCover(GetPrevLevelChunksType());

    public static IEnumerable<(int Wave, int Level)> GetCoverLevels() =>
        from wave in Enumerable.Range(1, GetCountWaves())
        from level in Enumerable.Range(1, Structure.GetWaveLength(wave))
        where IsCover(Structure.GetLevelChunksType(wave, level))
        select (wave, level);

    /// <summary>True until the lobby has shown the way to the current level.</summary>
    public static bool ShouldShowCurrentLevelAnimation() => !Saved.CurrentLevelAnimationShown;

    public static void InitEventWaveAndLevel() => MoveTo(wave: 1, level: 1);

    public static void NextLevel()
    {
        if (IsLastLevelOnWave())
            FinishWave();
        else
            MoveTo(GetCurrentWave(), GetCurrentLevelInWave() + 1);
    }

    /// <summary>After the last wave the player stands in a wave that the event does not have.</summary>
    public static void FinishWave() => MoveTo(GetCurrentWave() + 1, level: 1);

    public static void GoToLastLevelOfWave() => Saved.CurrentLevelInWave = GetLastLevelInWave();

    /// <summary>Leaves event play.</summary>
    public static void ResetEvent()
    {
        Var.IsEventPlayActive = false;
        Var.StartFromChunk = 1;
    }

    /// <summary>The skin of an event level's hostages, if its kind of level has any of its own.</summary>
    public static string? TryGetHostageSkin() =>
        IsActiveCurrentEvent() && GetEventTypeConfig().TryGetHostageSkins(GetCurrentLevelChunksType()[0]) is { Count: > 0 } skins
            ? skins[GetTotalLevelIndex() % skins.Count]
            : null;

    /// <summary>The event's own helicopter during its levels. The setting lists types and skin ids in turn.</summary>
    public static int OverrideHelicopterSkin(int skinId) => IsActiveCurrentEvent()
        && RemoteConfigWrapper.EventHelicopter.Split(',').Chunk(2).FirstOrDefault(pair => pair[0] == GetCurrentEventType()) is [_, var id]
        && int.TryParse(id, CultureInfo.InvariantCulture, out var own) ? own : skinId;

    private static bool IsOverridden(string? id) => id == Saved.OverrideEventId;

    private static string TypeOf(EventData data, string? id) =>
        IsOverridden(id) ? RemoteConfigWrapper.EventOverrideType : data.GetEventType();

    private static void MoveTo(int wave, int level)
    {
        Saved.CurrentWave = wave;
        Saved.CurrentLevelInWave = level;
        Saved.CurrentLevelAnimationShown = false;
    }

    private static string WithDifficulty(IEnumerable<string> chunkTypes) =>
        string.Join(',', chunkTypes.Append(GetCurrentLevelDifficulty().ToString(CultureInfo.InvariantCulture)));

    private static bool IsCover(IReadOnlyList<string> chunkTypes) =>
        LevelConfigWrapper.Instance.LevelsConfig.EventLevels.IsCover(chunkTypes[0]);
}
