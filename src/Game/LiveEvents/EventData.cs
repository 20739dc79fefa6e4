using System.Globalization;
using Vantors.Game.State;

namespace Vantors.Game.LiveEvents;

/// <summary>
/// One entry of the timetable: an event that comes round once in every cycle. Its name picks its waves, and its type its looks.
/// All moments are seconds of <see cref="EventUtils.GetTimestamp"/>.
/// </summary>
public sealed class EventData
{
    private const string DefaultName = "vanilla_default";

    /// <summary>Empty where the id follows from the moment.</summary>
    private readonly string _id = "";

    /// <summary>Not above zero where the start follows from the moment.</summary>
    private readonly int _startTimestamp = -1;

    private readonly string _name;
    private readonly string _eventType;
    private readonly int _eventIndex;
    private readonly int _pauseSeconds;
    private readonly long _allEventsDuration;
    private readonly int _startEventId = -1;

    /// <summary>An event outside any cycle, which runs once.</summary>
    public EventData(string id, string eventType, string name, int start, int duration) =>
        (_id, _eventType, _name, _startTimestamp, DurationInSeconds) = (id, eventType, name, start, duration);

    public EventData(string id, string eventType, int start, int duration) : this(id, eventType, DefaultName, start, duration) { }

    internal EventData(RawEventsData timetable, int eventIndex)
    {
        (_name, _eventType) = timetable.EventItems[eventIndex];
        _eventIndex = eventIndex;
        _startEventId = timetable.StartEventId;
        DurationInSeconds = timetable.DurationSeconds;
        _pauseSeconds = timetable.PauseSeconds;
        _allEventsDuration = SlotSeconds * timetable.EventItems.Count;
        CommonStartTimestamp = DateTimeExtension.GetTimestamp(timetable.StartDateTime);
    }

    public int DurationInSeconds { get; }

    /// <summary>When the timetable's first cycle begins.</summary>
    public int CommonStartTimestamp { get; }

    private long SlotSeconds => (long)DurationInSeconds + _pauseSeconds;

    public string GetName() => _name;

    public string GetEventType() => _eventType;

    /// <summary>The start within the cycle that holds the moment; it may lie before or after it.</summary>
    public int GetStartTimestamp(int now) => _startTimestamp > 0 ? _startTimestamp
        : now < CommonStartTimestamp ? CommonStartTimestamp
        : Saturated(now - Elapsed(now) % _allEventsDuration + _eventIndex * SlotSeconds);

    public int GetEndTimestamp(int now) => Saturated((long)GetStartTimestamp(now) + DurationInSeconds);

    public int GetFutureStartTimestamp(int now) =>
        GetStartTimestamp(now) is var start && start < now ? Saturated(start + _allEventsDuration) : start;

    public bool IsTimestampInEventBounds(int now) => GetStartTimestamp(now) <= now && now < GetEndTimestamp(now);

    /// <summary>The id of the slot that covers the moment, whichever entry is asked. Ids count up through the cycles.</summary>
    public string GetEventId(int now) => _id.Length > 0 ? _id
        : now < CommonStartTimestamp || Elapsed(now) % SlotSeconds > DurationInSeconds ? Var.NoEventRunningId
        : (_startEventId + Elapsed(now) / SlotSeconds).ToString(CultureInfo.InvariantCulture);

    /// <summary>The id that the entry's next turn will have.</summary>
    public string GetFutureEventId(int now) => GetEventId(GetFutureStartTimestamp(now));

    public override string ToString() =>
        $"[EventData _id={_id} _name={_name} _eventType={_eventType} _startTimestamp={_startTimestamp}"
        + $" _durationInSeconds={DurationInSeconds} _commonStartTimestamp={CommonStartTimestamp} _eventIndex={_eventIndex}"
        + $" _pauseSeconds={_pauseSeconds} _allEventsDuration={_allEventsDuration} _startEventId={_startEventId}]";

    private static int Saturated(long timestamp) => int.CreateSaturating(timestamp);

    private long Elapsed(int now) => (long)now - CommonStartTimestamp;
}
