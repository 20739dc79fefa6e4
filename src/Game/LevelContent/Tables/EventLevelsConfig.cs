using Vantors.Game.Config;

namespace Vantors.Game.LevelContent.Tables;

/// <summary>The waves of each live event, by the event's name.</summary>
public sealed class EventLevelsConfig
{
    private readonly IReadOnlyList<RawEventStructure> _events =
        RemoteTable.ReadRows<RawEventStructure>(nameof(EventLevelsConfig), RemoteConfigWrapper.EventLevelsConfig);

    public static EventLevelsConfig Instance => Run.State<EventLevelsConfig>();

    public bool HasEvent(string eventName) => _events.Any(entry => entry.Name == eventName);

    public EventStructure? GetEventStructure(string eventName)
    {
        if (_events.FirstOrDefault(entry => entry.Name == eventName) is { } found)
            return new EventStructure([.. found.Waves.Select(wave => wave.Levels)]);

        Log.Error($"Not found event structure for event {eventName}");
        return null;
    }

    private sealed class RawEventStructure
    {
        public string Name { get; init; } = "";

        public IReadOnlyList<RawEventWave> Waves { get; init; } = [];
    }

    private sealed class RawEventWave
    {
        public IReadOnlyList<EventLevel> Levels { get; init; } = [];
    }
}

/// <summary>One level of a live event's wave.</summary>
public sealed class EventLevel
{
    public IReadOnlyList<string> ChunksType { get; init; } = [];

    public float Difficulty { get; set; } = RemoteConfigWrapper.MovementSpeedDefault;
}
