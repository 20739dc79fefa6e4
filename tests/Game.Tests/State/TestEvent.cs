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
            """{ "EventLevels": [{ "Name": "T", "Prefabs": [] }, { "Name": "C", "Prefabs": [], "IsCover": true }] }""";
        Orvane.gameConfig.event_levels_config = """
            { "config": [{ "name": "lights", "waves": [
              { "levels": [{ "chunks_type": ["T"] }, { "chunks_type": ["C"] }] },
              { "levels": [{ "chunks_type": ["T", "U", "V"], "difficulty": 1.5 }] } ] }] }
            """;
        LevelConfigWrapper.Instance.LevelsConfig.EventLevels.SyncWithRemoteConfig();
        EventManager.Instance.RunningEvent = new EventData("7", "neon", "lights", 5400);
        (Data.Preferences.Events.CurrentWave, Data.Preferences.Events.CurrentLevelInWave) = (wave, levelInWave);
        (Var.IsEventPlayActive, Var.EventNumber) = (true, 4);
    }
}
