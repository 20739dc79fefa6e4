using Vantors.Game.Config;
using Vantors.Game.LevelContent.Patterns;

namespace Vantors.Game.LevelContent.Tables;

/// <summary>The waves of each live event, by its name. A table whose levels could not be built gives way to the built-in one.</summary>
public sealed class EventLevelsConfig
{
    private readonly IReadOnlyList<RawEventStructure> _events =
        RemoteTable.Read(nameof(EventLevelsConfig), () => Checked(ReadEvents(RemoteConfigWrapper.EventLevelsConfig)))
        ?? ReadEvents(RemoteConfigWrapper.BuiltInText(nameof(OrvaneGameConfig.event_levels_config)));

    public static EventLevelsConfig Instance => Run.State<EventLevelsConfig>();

    private static EventPatternsConfig Chunks => LevelConfigWrapper.Instance.LevelsConfig.EventLevels;

    public bool HasEvent(string eventName) => _events.Any(entry => entry.Name == eventName);

    public EventStructure? GetEventStructure(string eventName)
    {
        if (_events.FirstOrDefault(entry => entry.Name == eventName) is { } found)
            return new EventStructure([.. found.Waves.Select(wave => wave.Levels)]);

        Log.Once(LogLevel.Error, $"Not found event structure for event {eventName}");
        return null;
    }

    private static RawEventStructure[] ReadEvents(string json) => JsonHelper.RequireRows<RawEventStructure>(json);

    private static RawEventStructure[] Checked(RawEventStructure[] events)
    {
        foreach (var entry in events)
        {
            if (entry.Waves.Count == 0 || entry.Waves.Any(wave => wave.Levels.Count == 0))
                throw new DataException("has no levels, or a wave without any", entry.Name);

            foreach (var level in entry.Waves.SelectMany(wave => wave.Levels))
                Check(level, entry.Name);
        }

        return events;
    }

    private static void Check(EventLevel level, string eventName)
    {
        if (level.ChunksType.Count == 0)
            throw new DataException("has a level without chunk types", eventName);
        if (level.ChunksType.FirstOrDefault(type => !Chunks.HasType(type)) is { } unknown)
            throw new DataException($"has a level of the unknown chunk type \"{unknown}\"", eventName);
        if (level.ChunksType.Select(Chunks.IsCover).Distinct().Count() > 1)
            throw new DataException($"has a level that is both a chase and a tower ({string.Join(", ", level.ChunksType)})", eventName);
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
