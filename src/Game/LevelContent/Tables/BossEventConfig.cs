using Vantors.Game.Config;
using Vantors.Game.Modes.DestroyBoss;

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

    public BossEventConfig()
    {
        foreach (var (index, level) in _levels.LevelsInfo.Index())
        {
            foreach (var fault in FaultsIn(level))
                Log.Error($"Level {index + 1} of \"main_levels_config\" has {fault}.");
        }
    }

    /// <summary>While boss levels are off, every level is a plain one; chases and the bosses' own levels are left out.</summary>
    public IReadOnlyList<BossLevelData> Levels => field ??= RemoteConfigWrapper.BossLevelsEnabled
        ? _levels.LevelsInfo
        : [.. _levels.LevelsInfo.Where(level =>
            ParseType(level.Type) is not (LevelType.CoverMode or LevelType.BossMode or LevelType.DestroyBossMode))];

    public IReadOnlyList<BossEventLevelData> Fights { get; } = ReadFights();

    /// <summary>A level type from its name, in any case, or from its number.</summary>
    public static LevelType? ParseType(string? text) =>
        Enum.TryParse<LevelType>(text, ignoreCase: true, out var type) && Enum.IsDefined(type) ? type : null;

    /// <summary>Without a schedule the event never starts.</summary>
    public int GetStartLevelIndex() => _schedule?.StartLevelIndex ?? int.MaxValue;

    public int GetLevelPeriod() => _schedule?.Period ?? 0;

    public int GetCountLevelsLastChance() => _schedule?.CountLevelsLastChance ?? 0;

    /// <summary>A fight is never open from the start.</summary>
    public int GetReadyProgress() => Math.Max(1, _schedule?.CountWins ?? 0);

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

    /// <summary>The type of a boss-event fight.</summary>
    public LevelType GetType(int index) => ParseType(GetFight(index).Type) ?? LevelType.BossMode;

    public string GetBossEventId(int index) => GetFight(index).BossId;

    public string GetWorldEventId(int index) => GetFight(index).WorldId;

    public string GetLevelEventChunk(int index) => GetFight(index).Level;

    private static IEnumerable<string> FaultsIn(BossLevelData level)
    {
        var type = ParseType(level.Type);
        if (type is null && level.Type.Length > 0)
            yield return $"the unknown type \"{level.Type}\"";

        var namesGiant = type is LevelType.BossMode or LevelType.DestroyBossMode && level.BossId.Length > 0;
        if (namesGiant && !UniversalBossLogic.HasGiant(type, level.BossId))
            yield return $"the boss_id \"{level.BossId}\", but no such giant fights in a level of its type; another comes";

        if (level.BonusLevel.Length > 0 && BonusLevelsConfig.Instance.GetBonusLevel(level.BonusLevel) is null)
            yield return $"the unknown bonuslevel \"{level.BonusLevel}\"; it offers none";
    }

    /// <summary>In place of a fight that is missing, or whose giant fights in no level of its type, comes the built-in one.</summary>
    private static IReadOnlyList<BossEventLevelData> ReadFights()
    {
        var builtIn = DataFile.Read<BossLevelsEventData>(RemoteConfigWrapper.BuiltInText(nameof(OrvaneGameConfig.boss_levels_config)))
            .BossLevelsInfo;
        var own = (RemoteTable.ReadRecord<BossLevelsEventData>("BossLevelsConfig", RemoteConfigWrapper.BossLevelsConfig) ?? new())
            .BossLevelsInfo;
        return
        [
            .. own.Select((fight, index) => IsFight(fight, index) ? fight : builtIn[index % builtIn.Count]),
            .. builtIn.Skip(own.Count),
        ];
    }

    private static bool IsFight(BossEventLevelData fight, int index)
    {
        if (UniversalBossLogic.HasGiant(ParseType(fight.Type), fight.BossId))
            return true;

        Log.Error($"Fight {index + 1} of \"boss_levels_config\" is of the type \"{fight.Type}\", in which no giant with the boss_id " +
            $"\"{fight.BossId}\" fights; a built-in one comes.");
        return false;
    }

    private BossEventLevelData GetFight(int index) => Fights[GetLevelLoopedIndex(index) % Fights.Count];
}
