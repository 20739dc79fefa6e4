using System.Globalization;
using Vantors.Game.State;

namespace Vantors.Game.LiveEvents;

/// <summary>
/// One entry of the timetable: an event that comes round once in every cycle. Its name picks its waves, and its type its looks.
/// All moments are seconds of <see cref="EventUtils.GetTimestamp"/>.
/// </summary>
public sealed class EventData
{
    private readonly RawEventsData _timetable;
    private readonly int _eventIndex;

    internal EventData(RawEventsData timetable, int eventIndex)
    {
        (_timetable, _eventIndex) = (timetable, eventIndex);
        CommonStartTimestamp = DateTimeExtension.GetTimestamp(timetable.StartDateTime);
    }

    public int DurationInSeconds => _timetable.DurationSeconds;

    /// <summary>When the timetable's first cycle begins.</summary>
    public int CommonStartTimestamp { get; }

    private long SlotSeconds => (long)DurationInSeconds + _timetable.PauseSeconds;

    private long CycleSeconds => SlotSeconds * _timetable.EventItems.Count;

    public string GetName() => _timetable.EventItems[_eventIndex].Name;

    public string GetEventType() => _timetable.EventItems[_eventIndex].EventType;

    /// <summary>The start within the cycle that holds the moment; it may lie before or after it.</summary>
    public int GetStartTimestamp(int now) =>
        now < CommonStartTimestamp ? CommonStartTimestamp : Saturated(now - Elapsed(now) % CycleSeconds + _eventIndex * SlotSeconds);

    public int GetEndTimestamp(int now) => Saturated((long)GetStartTimestamp(now) + DurationInSeconds);

    public int GetFutureStartTimestamp(int now) =>
        GetStartTimestamp(now) is var start && start < now ? Saturated(start + CycleSeconds) : start;

    public bool IsTimestampInEventBounds(int now) => GetStartTimestamp(now) <= now && now < GetEndTimestamp(now);

    /// <summary>The id of the slot that covers the moment, whichever entry is asked. Ids count up through the cycles.</summary>
    public string GetEventId(int now) => now < CommonStartTimestamp || Elapsed(now) % SlotSeconds > DurationInSeconds
        ? Var.NoEventRunningId
        : (_timetable.StartEventId + Elapsed(now) / SlotSeconds).ToString(CultureInfo.InvariantCulture);

    private static int Saturated(long timestamp) => int.CreateSaturating(timestamp);

    private long Elapsed(int now) => (long)now - CommonStartTimestamp;
}
