namespace Vantors.Game.LiveEvents;

/// <summary>Whether the player has been told of an event yet.</summary>
public enum EventState
{
    WaitingToStart,
    Started,
}

/// <summary>One turn of a timetable's entry. Its id and its end are fixed when it is made, whatever the clock does afterwards.</summary>
/// <param name="moment">Any moment within the turn.</param>
public abstract class Event(EventData data, int moment, bool alreadyStarted)
{
    public EventState EventState { get; private set; } = alreadyStarted ? EventState.Started : EventState.WaitingToStart;

    public EventData ConnectedEventData => data;

    public string Id { get; } = data.GetEventId(moment);

    public int EndTimestamp { get; } = data.GetEndTimestamp(moment);

    public bool ShouldFinish(int now) => now >= EndTimestamp;

    /// <summary>Negative after the end.</summary>
    public int GetSecondsLeft(int now) => int.CreateSaturating((long)EndTimestamp - now);

    public void Start()
    {
        if (EventState != EventState.WaitingToStart)
        {
            Log.Error("Can't start already started event");
            return;
        }

        EventState = EventState.Started;
        OnStarted();
    }

    public abstract void Finish();

    /// <summary>Chooses what the waves pay.</summary>
    public abstract void UpdateRewards();

    protected abstract void OnStarted();
}
