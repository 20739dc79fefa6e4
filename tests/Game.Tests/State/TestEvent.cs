using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LiveEvents;
using Vantors.Game.Publisher;
using Vantors.Game.State;

namespace Vantors.Game.Tests.State;

/// <summary>A live event of 90 minutes: a tower level and a cover level in its first wave, three chunks in its second.</summary>
internal static class TestEvent
{
    /// <summary>Needs the loaded configuration.</summary>
    public static void Enter(int wave, int levelInWave)
    {
        Orvane.gameConfig.level_event_patterns_config =
            """
            { "EventLevels": [
              { "Name": "T", "Prefabs": [] }, { "Name": "U", "Prefabs": [] }, { "Name": "V", "Prefabs": [] },
              { "Name": "C", "Prefabs": [], "IsCover": true }] }
            """;
        Orvane.gameConfig.event_levels_config = """
            { "config": [{ "name": "lights", "waves": [
              { "levels": [{ "chunks_type": ["T"] }, { "chunks_type": ["C"] }] },
              { "levels": [{ "chunks_type": ["T", "U", "V"], "difficulty": 1.5 }] } ] }] }
            """;
        LevelConfigWrapper.Instance.LevelsConfig.EventLevels.SyncWithRemoteConfig();
        Start("lights");
        Data.Preferences.Events.CurrentWave = wave;
        Data.Preferences.Events.CurrentLevelInWave = levelInWave;
        Var.IsEventPlayActive = true;
        Var.EventNumber = 4;
    }

    /// <summary>Starts an event with the id 7 and the waves of this name.</summary>
    public static void Start(string name)
    {
        Orvane.gameConfig.event_data_config_new = $$"""
            { "startDateTime": "2026-01-05 12:00:00", "startEventId": 7, "durationSeconds": 5400, "pauseSeconds": 600,
              "eventItems": [{ "name": "{{name}}", "eventType": "candy" }] }
            """;
        Orvane.gameConfig.event_min_level = 0;
        Orvane.gameConfig.event_override_id = 0;
        EventManager.Instance.UpdateEventsState();
        EventManager.Instance.StartWaitingEvent();
    }
}
