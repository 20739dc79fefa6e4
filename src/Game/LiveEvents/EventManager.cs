using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.State;
using Vantors.Game.State.Preferences;

namespace Vantors.Game.LiveEvents;

/// <summary>
/// Follows the timetable and keeps its one current event, which waits until a menu starts it, and lasts until it is won or a menu
/// finds that its time is over.
/// </summary>
public sealed class EventManager
{
    private const int LevelsInOldWave = 10;

    private Event? _runningEvent;
    private bool _isInitialized;

    public static EventManager Instance => Run.State<EventManager>().Init();

    /// <summary>The player has come far enough in the main list to take part.</summary>
    public static bool IsPlayerReady => Data.LevelState.LevelNumber >= RemoteConfigWrapper.EventMinLevel;

    private static EventPlayerPreferences Saved => Data.Preferences.Events;

    private static int Now => EventUtils.GetTimestamp();

    private IReadOnlyList<EventData> OrderedEventData => field ??= RawEventsData.ReadEntries();

    /// <summary>Notes, once for each new remote override id, that the next event is to be replaced.</summary>
    public static void InitOverride()
    {
        if (Saved.ServerOverrideId >= RemoteConfigWrapper.EventOverrideId)
            return;

        Saved.ServerOverrideId = RemoteConfigWrapper.EventOverrideId;
        Saved.IsNeedOverrideEvent = true;
    }

    /// <summary>The started event, also while its time is over and nobody has finished it yet.</summary>
    public Event? GetRunningEvent() => _runningEvent is { EventState: EventState.Started } ? _runningEvent : null;

    public EventData? GetNextEventData()
    {
        var now = Now;
        for (var i = 0; i < OrderedEventData.Count; i++)
        {
            if (OrderedEventData[i].GetStartTimestamp(now) > now)
                return OrderedEventData[i];
        }

        return OrderedEventData is [var first, ..] && first.CommonStartTimestamp < now ? first : null;
    }

    /// <summary>The entry whose turn it is, whether or not the player takes part.</summary>
    public EventData? GetPreviewEventData() => EntryAt(Now);

    public int GetRunningEventSecondsLeft()
    {
        if (GetRunningEvent() is { } running)
            return running.GetSecondsLeft(Now);

        Log.Error("Trying get left time when no event is running");
        return -1;
    }

    public int GetSecondsUntilNextEvent()
    {
        var now = Now;
        return GetRunningEvent() is null && GetNextEventData() is { } next
            ? int.CreateSaturating((long)next.GetFutureStartTimestamp(now) - now)
            : 0;
    }

    public bool DoesEventWaitToFinish() => GetRunningEvent()?.ShouldFinish(Now) ?? false;

    public void UpdateEventsState()
    {
        var now = Now;
        if (_runningEvent is { EventState: EventState.WaitingToStart } waiting && waiting.ShouldFinish(now))
        {
            _runningEvent = null;
            Var.RunningEventId = Var.NoEventRunningId;
        }

        if (_runningEvent is null)
        {
            WavePrize.GiveIfDue();
            OfferEvent(now);
        }
        else if (_runningEvent.ShouldFinish(now))
        {
            EventBus.Dispatch(new EventWaitsToFinish());
        }

        DoOverride();
    }

    /// <summary>False, and without effect, unless an event waits and the player has come far enough.</summary>
    public bool StartWaitingEvent()
    {
        if (_runningEvent is not { EventState: EventState.WaitingToStart } waiting || waiting.ShouldFinish(Now) || !IsPlayerReady)
            return false;

        ResetSavedProgress(waiting);
        DoOverride();
        Remember(waiting);
        waiting.Start();
        Var.CanShowGearsHeader = true;
        EventBus.Dispatch(new EventStarted());
        return true;
    }

    /// <summary>Finishes an event whose time is over, and looks for the next.</summary>
    public void FinishWaitingEvent()
    {
        if (!DoesEventWaitToFinish())
            return;

        FinishRunningEvent("timeout");
        UpdateEventsState();
    }

    public void WinRunningEvent() => FinishRunningEvent("event_finished");

    /// <summary>For a saved game that has been wiped.</summary>
    internal void ForgetEvent() => _runningEvent = null;

    private static void ResetSavedProgress(Event starting)
    {
        Var.EventNumber++;
        Var.EventLoggingStep = 0;
        Var.EventStartType = Var.StartTypeNotSet;
        Var.EventInitialLeftTimeMinutes = starting.GetSecondsLeft(Now) / (int)TimeSpan.SecondsPerMinute;
        Var.EventRewardedWatched = 0;
        Var.EventInapps = 0;
        Var.EventWaveRewardsGot = 0;
        Var.EventScreenShown = false;
        Var.EventWaveStarted = false;
        Var.NeonCityEventLevelOld = 0;
        EventUtils.InitEventWaveAndLevel();
    }

    private static void Remember(Event started)
    {
        Var.RunningEventId = started.Id;
        Var.LastStartedEventId = started.Id;
        Var.LastStartedEventFinishTime = started.EndTimestamp;
    }

    /// <summary>An older version saved one level number for all waves.</summary>
    private static void DoMigration()
    {
        var (wave, level) = (Saved.CurrentWave, Saved.CurrentLevelInWave);
        if (Var.NeonCityEventLevelOld is > 0 and var old)
        {
            wave = (old - 1) / LevelsInOldWave + 1;
            level = (old - 1) % LevelsInOldWave + 1;
            Var.NeonCityEventLevelOld = 0;
        }

        // After the last wave the player stands in one that the event does not have.
        if (wave <= 0 || level <= 0 || wave > EventUtils.GetCountWaves() + 1)
        {
            wave = 1;
            level = 1;
        }

        Saved.CurrentWave = wave;
        Saved.CurrentLevelInWave = Math.Min(level, EventUtils.GetCountLevelsInWave());
    }

    /// <summary>
    /// Whether the event's start lies so far ahead that only a wrong clock can have reached it. That clock may also be the present one,
    /// so it takes two program starts in a row to say so.
    /// </summary>
    private static bool IsOfAnotherTime(Event restored)
    {
        var isAhead = restored.GetSecondsLeft(Now) - restored.ConnectedEventData.DurationInSeconds > TimeSpan.SecondsPerDay;
        var wasAhead = Saved.EventIdAheadOfClock == restored.Id;
        Saved.EventIdAheadOfClock = isAhead ? restored.Id : "";
        return isAhead && wasAhead;
    }

    private EventManager Init()
    {
        if (_isInitialized)
            return this;

        _isInitialized = true;
        if (Var.RunningEventId != Var.NoEventRunningId)
            Restore();
        return this;
    }

    private void Restore()
    {
        // The clock may have been set back to before the event, which lasts until its end all the same.
        _runningEvent = SavedEventAt(Math.Max(Now, Var.LastStartedEventFinishTime - 1));
        if (_runningEvent is { } restored && IsOfAnotherTime(restored))
        {
            Log.Info($"The live event {restored.Id} was started by a clock that ran ahead, and is dropped.");
            Var.LastStartedEventId = Var.NoEventRunningId;
            _runningEvent = null;
        }

        if (_runningEvent is null)
        {
            Var.RunningEventId = Var.NoEventRunningId;
            return;
        }

        Remember(_runningEvent);
        DoMigration();
        DoOverride();
    }

    private NeonCityEvent? SavedEventAt(int moment) => EntryAt(moment) is { } entry && entry.GetEventId(moment) == Var.RunningEventId
        ? new NeonCityEvent(entry, moment, alreadyStarted: true)
        : null;

    private EventData? EntryAt(int moment)
    {
        for (var i = 0; i < OrderedEventData.Count; i++)
        {
            if (OrderedEventData[i].IsTimestampInEventBounds(moment))
                return OrderedEventData[i];
        }

        return null;
    }

    /// <summary>An event that was won early is not offered again in its turn.</summary>
    private void OfferEvent(int now)
    {
        if (EntryAt(now) is not { } entry || (entry.GetEventId(now) == Var.LastStartedEventId && now <= Var.LastStartedEventFinishTime))
            return;

        _runningEvent = new NeonCityEvent(entry, now, alreadyStarted: false);
        EventBus.Dispatch(new NewWaitingEventAppeared());
    }

    private void FinishRunningEvent(string reportedStep)
    {
        if (GetRunningEvent() is not { } running)
            return;

        LogAnalytics.LogEventStatus(reportedStep);
        running.Finish();
        _runningEvent = null;
        Var.RunningEventId = Var.NoEventRunningId;
        Var.IsEventPlayActive = false;
        Var.EventRewardsIndex++;
        EventBus.Dispatch(new EventFinished());
    }

    /// <summary>A pending override falls on the current event while none of it has been won, else on the next.</summary>
    private void DoOverride()
    {
        if (!Saved.IsNeedOverrideEvent || !IsPlayerReady)
            return;

        Saved.IsNeedOverrideEvent = false;
        if (_runningEvent is not { } current || (current.EventState == EventState.Started && !EventUtils.IsFirstLevel()))
        {
            Saved.OverrideEventId = GetNextEventData() is { } next ? next.GetFutureEventId(Now) : "";
        }
        else if (current.Id != Saved.OverrideEventId)
        {
            Saved.OverrideEventId = current.Id;
            GetRunningEvent()?.UpdateRewards();
        }
    }
}
