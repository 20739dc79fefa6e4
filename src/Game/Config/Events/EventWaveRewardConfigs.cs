namespace Vantors.Game.Config.Events;

/// <summary>What the waves of the live events pay, read on first use and kept for the run.</summary>
public sealed class EventWaveRewardConfigs
{
    private readonly Dictionary<string, IReadOnlyList<EventWavesRewards>> _rewardsByType = [];

    public EventWaveRewardConfigs()
    {
        WavesRewards = RowsOf<EventWavesRewards>(nameof(OrvaneGameConfig.event_wave_rewards_config));
        foreach (var row in RowsOf<EventTypeRewards>(nameof(OrvaneGameConfig.event_wave_rewards_override_config)))
            _rewardsByType[row.EventType] = row.Rewards;
    }

    public static EventWaveRewardConfigs Instance => Run.State<EventWaveRewardConfigs>();

    /// <summary>The rewards of every event type that has none of its own.</summary>
    public IReadOnlyList<EventWavesRewards> WavesRewards { get; }

    public IReadOnlyList<EventWavesRewards>? TryGetRewards(string eventType) => _rewardsByType.GetValueOrDefault(eventType);

    private static T[] RowsOf<T>(string key) => RemoteConfigWrapper.Parsed(key, JsonHelper.RequireRows<T>);
}

/// <summary>One set of rewards: an outfit part for each wave, or -1 for coins.</summary>
public sealed class EventWavesRewards
{
    public IReadOnlyList<int> Skins { get; init; } = [];
}

/// <summary>The reward sets that one event type has of its own.</summary>
public sealed class EventTypeRewards
{
    public string EventType { get; init; } = "";

    public IReadOnlyList<EventWavesRewards> Rewards { get; init; } = [];
}
