using Vantors.Game.Config;
using Vantors.Game.LevelContent.Tables;

namespace Vantors.Game.LiveEvents;

/// <summary>The timetable as it is written: a cycle of events of one length, each followed by a pause, that repeats for ever.</summary>
internal sealed class RawEventsData
{
    public string StartDateTime { get; init; } = "";

    public int StartEventId { get; init; }

    public int DurationSeconds { get; init; }

    public int PauseSeconds { get; init; }

    public required IReadOnlyList<EventItem> EventItems { get; init; }

    /// <summary>A timetable that cannot be followed is logged and has no entries, so that the game goes on without events.</summary>
    public static IReadOnlyList<EventData> ReadEntries()
    {
        try
        {
            return DataFile.Read<RawEventsData>(RemoteConfigWrapper.EventDataConfigNew).ToEntries();
        }
        catch (FormatException exception)
        {
            Log.Error("The timetable of the live events cannot be read; no event will run.", exception);
            return [];
        }
    }

    public override string ToString() => $"[RawEventsData startDateTime={StartDateTime} durationSeconds={DurationSeconds} "
        + $"pauseSeconds={PauseSeconds} eventItems=[{(EventItems.Count > 0 ? string.Join(", ", EventItems) : "NULL")}]]";

    private EventData[] ToEntries()
    {
        if (DurationSeconds <= 0 || PauseSeconds < 0)
            throw new FormatException($"An event needs a duration, and its pause cannot be negative: {this}");
        if (EventItems.FirstOrDefault(item => !EventLevelsConfig.Instance.HasEvent(item.Name)) is { } unknown)
            throw new FormatException($"The event \"{unknown.Name}\" has no waves.");

        return [.. Enumerable.Range(0, EventItems.Count).Select(index => new EventData(this, index))];
    }

    /// <summary>One turn of the cycle.</summary>
    public sealed record EventItem(string Name = "", string EventType = "")
    {
        public override string ToString() => $"[EventItem name={Name} eventType={EventType}]";
    }
}
