using Vantors.Game.Services;

namespace Vantors.Game.LiveEvents;

/// <summary>Moves the live events on by the clock: in the next frame, and then once a second for as long as the scene lasts.</summary>
public sealed class EventStateUpdater
{
    private const float EventsUpdateRate = 1;

    private float _eventsCurrentUpdateTime = EventsUpdateRate;

    /// <summary>Needs the level services.</summary>
    public static void Start() => LevelServices.Timer!.AddUpdateListener(new EventStateUpdater().Update);

    private void Update()
    {
        _eventsCurrentUpdateTime += Time.UnscaledDelta;
        if (_eventsCurrentUpdateTime < EventsUpdateRate)
            return;

        _eventsCurrentUpdateTime = 0;
        EventManager.Instance.UpdateEventsState();
    }
}
