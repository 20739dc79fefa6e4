/*
 * Works out from the level, fight and event lists which bonus levels, giants, worlds and chunks a
 * player can come to. Worlds draws on Events, and Chunks on both, since the roofs of a played
 * world are chunks too. Each property is worked out anew when it is read, so the configuration has
 * to be loaded before, and callers that need a result twice do well to keep it.
 */
using Vantors.Game.Config.Events;
using Vantors.Game.Config.Worlds;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LiveEvents;
using Vantors.Game.State;

namespace Vantors.Game.Tests.ShippedContent;

/// <summary>Where the shipped levels, live events and boss events lead, by their lists.</summary>
internal static class PlayedPlaces
{
    /// <summary>The floor and the cottage that teach the energy sphere take the place of another.</summary>
    private static readonly string[] EnergyLessons = ["Tutorial_event_An_midl_20", "Tutorial_event_An_cot_116"];

    public static IReadOnlyList<EventTypeConfig.EventType> Events => EventUtils.GetEventTypeConfig().Types;

    /// <summary>
    /// A bonus level that several levels name is yielded once.
    /// </summary>
    public static IEnumerable<BonusLevel> BonusLevels =>
        BonusLevelsConfig.Instance.Levels.IntersectBy(Lists.Levels.Select(level => level.BonusLevel), bonus => bonus.Id);

    /// <summary>
    /// An empty id means that the level has no giant. The same giant may be yielded more than once.
    /// </summary>
    public static IEnumerable<string> Giants =>
        Lists.Levels.Select(level => level.BossId).Concat(Lists.Fights.Select(fight => fight.BossId)).Where(id => id.Length > 0);

    public static List<WorldInfoBase> Worlds
    {
        get
        {
            string[] ids =
            [
                .. Lists.Levels.Select(level => level.WorldId), .. Lists.Fights.Select(fight => fight.WorldId),
                .. Events.Select(type => type.WorldVanilla), .. Events.Select(type => type.WorldCover),
            ];
            // Goes through the configured worlds, not the ids: a world named by many lists appears
            // once, and an id without a world is dropped silently.
            return [.. Asset.Require<WorldsConfig>(WorldsConfig.Key).Infos.Cast<WorldInfoBase>().IntersectBy(ids, world => world.Id)];
        }
    }

    /// <summary>The keys of the chunks.</summary>
    public static HashSet<string> Chunks =>
    [
        .. Lists.Levels.SelectMany(level => level.Chunks).Concat(Lists.Fights.Select(fight => fight.Level)).Concat(EnergyLessons)
            .Select(ChunkFile.KeyOf),
        .. Worlds.OfType<WorldInfoAroundTower>().SelectMany(world => world.Roofs).Select(roof => roof.Key),
        .. from type in Events
        let waves = EventLevelsConfig.Instance.GetEventStructure(type.Type)!
        from wave in Enumerable.Range(1, waves.GetCountWaves())
        from level in Enumerable.Range(1, waves.GetWaveLength(wave))
        from kind in waves.GetLevelChunksType(wave, level)
        from chunk in LevelConfigWrapper.Instance.LevelsConfig.EventLevels.GetPatterns(kind)
        select chunk.Key,
    ];

    private static BossEventConfig Lists => Data.Configs.BossEventConfig;
}
