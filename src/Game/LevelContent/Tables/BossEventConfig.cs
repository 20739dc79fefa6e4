using Vantors.Game.Config;

namespace Vantors.Game.LevelContent.Tables;

/// <summary>
/// The main level list and the boss event's schedule and fights. Indices count from 0 and loop past the main list's end. What a
/// missing list would have said reads as empty.
/// </summary>
public sealed class BossEventConfig
{
    private readonly BossEventData? _schedule =
        RemoteTable.ReadRecord<BossEventData>("BossEventConfig", RemoteConfigWrapper.BossEventConfig);

    private readonly BossLevelsData _levels =
        RemoteTable.ReadRecord<BossLevelsData>("MainLevelsConfig", RemoteConfigWrapper.MainLevelsConfig) ?? new();

    private readonly BossLevelsEventData _fights =
        RemoteTable.ReadRecord<BossLevelsEventData>("BossLevelsConfig", RemoteConfigWrapper.BossLevelsConfig) ?? new();

    /// <summary>While boss levels are off, every level is a plain one; chases and the bosses' own levels are left out.</summary>
    public IReadOnlyList<BossLevelData> Levels => field ??= RemoteConfigWrapper.BossLevelsEnabled
        ? _levels.LevelsInfo
        : [.. _levels.LevelsInfo.Where(level =>
            ParseType(level.Type) is not (LevelType.CoverMode or LevelType.BossMode or LevelType.DestroyBossMode))];

    public IReadOnlyList<BossEventLevelData> Fights => _fights.BossLevelsInfo;

    /// <summary>A level type from its name, in any case, or from its number.</summary>
    public static LevelType? ParseType(string? text) =>
        Enum.TryParse<LevelType>(text, ignoreCase: true, out var type) && Enum.IsDefined(type) ? type : null;

    /// <summary>Without a schedule the event never starts.</summary>
    public int GetStartLevelIndex() => _schedule?.StartLevelIndex ?? int.MaxValue;

    public int GetLevelPeriod() => _schedule?.Period ?? 0;

    public int GetCountLevelsLastChance() => _schedule?.CountLevelsLastChance ?? 0;

    public int GetReadyProgress() => _schedule?.CountWins ?? 0;

    public BossEventChestGroup? GetChestsGroup(int index) => _schedule?.Chests is [_, ..] groups ? groups[index % groups.Count] : null;

    public int GetLevelLoopedIndex(int index)
    {
        if (index < Levels.Count || Levels.Count == 0)
            return index;

        var playedOnce = _levels.TutorialsCount < Levels.Count ? Math.Max(0, _levels.TutorialsCount) : 0;
        return playedOnce + (index - playedOnce) % (Levels.Count - playedOnce);
    }

    public BossLevelData? GetLevelData(int index) => Levels.ElementAtOrDefault(GetLevelLoopedIndex(index));

    public string GetBossId(int index) => GetLevelData(index)?.BossId ?? "";

    public string GetWorldId(int index) => GetLevelData(index)?.WorldId ?? "";

    public IReadOnlyList<string> GetLevelChunks(int index) => GetLevelData(index)?.Chunks ?? [];

    /// <summary>The type of a boss-event fight; the main list speaks only for a fight that names none.</summary>
    public LevelType GetType(int index) => ParseType(GetFight(index)?.Type) ?? ParseType(GetLevelData(index)?.Type) ?? LevelType.Simple;

    public string GetBossEventId(int index) => GetFight(index)?.BossId ?? "";

    public string GetWorldEventId(int index) => GetFight(index)?.WorldId ?? "";

    public string GetLevelEventChunk(int index) => GetFight(index)?.Level ?? "";

    private BossEventLevelData? GetFight(int index) => Fights.ElementAtOrDefault(GetLevelLoopedIndex(index));
}
