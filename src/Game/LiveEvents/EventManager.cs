using Vantors.Game.Config;
using Vantors.Game.State;

namespace Vantors.Game.LiveEvents;

/// <summary>Keeps the running live event. The game has no schedule of live events yet, so nothing starts one.</summary>
public sealed class EventManager
{
    public static EventManager Instance => Run.State<EventManager>();

    public EventData? RunningEvent { get; internal set; }

    /// <summary>Notes, once for each new remote override id, that the next event is to be replaced.</summary>
    public static void InitOverride()
    {
        var saved = Data.Preferences.Events;
        if (saved.ServerOverrideId >= RemoteConfigWrapper.EventOverrideId)
            return;

        saved.ServerOverrideId = RemoteConfigWrapper.EventOverrideId;
        saved.IsNeedOverrideEvent = true;
    }
}
