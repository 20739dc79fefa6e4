/*
 * Keeps the state of one level at a time and builds the publisher's level and chunk records from
 * it. StartLevel stores the chunks and clears both tallies, Count feeds them, and the start,
 * finish, complete and fail methods send records until LeaveLevel empties the list. The list runs
 * from the last chunk to the first, so index 0 is the final chunk and a chunk's number is the
 * count minus its index. Boss has to be set before StartLevel, because the tag and the level data
 * depend on it.
 */
using Vantors.Game.LiveEvents;
using Vantors.Game.Publisher;
using Vantors.Game.State;

namespace Vantors.Game.Analytics;

/// <summary>Counts what happens in a level and sends its level and chunk records.</summary>
internal sealed class LevelReport
{
    private readonly Tally _inLevel = new();
    /// <summary>
    /// Cleared at each chunk start, while the level's tally runs on until the next level.
    /// </summary>
    private readonly Tally _inChunk = new();
    private List<ILoggablePattern> _patterns = [];
    /// <summary>
    /// Used for chunk records; level records ask GlobalSettings again when they are built.
    /// </summary>
    private GlobalSettings.GameDifficulty _difficulty;
    private int _level;
    private float _startTime;

    public BossAnalytics Boss { get; set; } = new(GameMode.AroundTower);

    /// <summary>Where the level was lost. It outlives the level, for the events of the lose screen.</summary>
    public (string Name, int Number) FailedChunk { get; private set; } = ("", -1);

    /// <summary>
    /// The lowest index that play has reached is the newest chunk. With five chunks of which two
    /// are reached, indexes 3 and 4 are not inactive and this gives 3. If none is reached,
    /// FindIndex gives -1 and Max turns it into 0.
    /// </summary>
    private int CurrentChunk => Math.Max(0, _patterns.FindIndex(pattern => !pattern.IsInactive()));

    /// <summary>
    /// Event play outranks a boss level, and a boss level outranks the classic numbering.
    /// </summary>
    private string Tag =>
        Var.IsEventPlayActive ? $"event_{EventUtils.GetCurrentWave()}_{EventUtils.GetCurrentLevelInWave()}"
        : Boss.IsActive ? Boss.GetLevelTag()
        : $"classic_{Var.CurrentLevel}";

    private static bool IsEvent => EventUtils.IsActiveCurrentEvent();

    private static string MatchType => IsEvent ? EventUtils.GetCurrentEventType() : "classic";

    private static int Wave => IsEvent ? EventUtils.GetCurrentWave() : 0;

    /// <summary>
    /// Depends on IsEventPlayActive, as the tag does, whereas match type and wave follow IsEvent.
    /// </summary>
    private static int EventLevel => Var.IsEventPlayActive ? EventUtils.GetTotalLevelIndex() : -1;

    private int SecondsPlayed => (int)(Time.Now - _startTime);

    public void Count(Deed deed)
    {
        _inLevel.Add(deed);
        _inChunk.Add(deed);
    }

    public void StartLevel(int level, List<ILoggablePattern> patterns, GlobalSettings.GameDifficulty difficulty)
    {
        _level = level;
        _patterns = patterns;
        _difficulty = difficulty;
        _startTime = Time.Now;
        _inLevel.Reset();
        _inChunk.Reset();
        FailedChunk = ("", -1);

        // The fields above must be set first, since LevelData reads the chunks and the level
        // number.
        Orvane.trackLevelStarted(Tag, Var.LevelsPlayed, Var.LevelAttempt, LevelData().ToJson());
        // Chunks that are already in play get their start record here.
        foreach (var (index, _) in patterns.Index().Where(entry => !entry.Item.IsInactive()))
            SendChunkStarted(index);
    }

    public void CompleteLevel()
    {
        if (_patterns.Count == 0)
            return;

        // A won level ended with its final chunk, which stands at index 0: of five chunks it has
        // number 5.
        var result = ResultJson(isWin: true, NameAndNumberOf(0), failReason: "");
        Orvane.trackLevelCompleted(Tag, Var.LevelsPlayed, SecondsPlayed, result, Var.LevelAttempt, "");
    }

    public void FailLevel(string? failReason)
    {
        if (_patterns.Count == 0)
            return;

        // Stored and not just sent, because a restart or revive may name this chunk after
        // LeaveLevel has emptied the list.
        FailedChunk = NameAndNumberOf(CurrentChunk);
        var result = ResultJson(isWin: false, FailedChunk, failReason);
        Orvane.trackLevelFailed(Tag, Var.LevelsPlayed, SecondsPlayed, result, Var.LevelAttempt, "");
    }

    public void LeaveLevel()
    {
        Boss = new BossAnalytics(GameMode.AroundTower);
        // With no chunks listed, later reports of a level's end or of a chunk send nothing.
        _patterns = [];
    }

    public void StartChunk()
    {
        // FinishChunk needs these counts, so it has to be called for the old chunk before this.
        _inChunk.Reset();
        if (_patterns.Count > 0)
            SendChunkStarted(CurrentChunk);
    }

    public void FinishChunk(bool isComplete, bool isLastChunk, string? failReason)
    {
        // Unless the level is over, play has already moved on to the next chunk, which stands earlier in the list.
        var index = isLastChunk ? CurrentChunk : CurrentChunk + 1;
        // Covers an empty list, and also a current chunk that is the first one played: at index 4
        // of five, the chunk before it would be 5.
        if (index >= _patterns.Count)
            return;

        var data = ChunkResult(_patterns[index], failReason);
        data["difficulty_chunk"] = ChunkDifficulty(_patterns.Count - index - 1);
        if (IsEvent)
            data["event_number"] = Var.EventNumber;

        if (isComplete)
            Orvane.trackChunkCompleted(data);
        else
            Orvane.trackChunkFailed(data);
    }

    private static string ChunkDifficulty(int index) => IsEvent ? EventUtils.GetAnalyticsChunkDifficulty(index) : "";

    /// <summary>
    /// A record that passes through here gets exactly one of the two keys.
    /// </summary>
    private static void AddEventNumberOrId(Payload data)
    {
        if (IsEvent)
            data["event_number"] = Var.EventNumber;
        else
            data["id"] = "";
    }

    /// <summary>
    /// An empty list would throw here, so callers make sure that there are chunks.
    /// </summary>
    private (string Name, int Number) NameAndNumberOf(int index) => (_patterns[index].GetName(), _patterns.Count - index);

    private Payload LevelData()
    {
        var data = new Payload
        {
            ["level_tnt"] = _patterns.Sum(pattern => pattern.GetExplosivesCount()),
            ["enemies"] = _patterns.Sum(pattern => pattern.GetEnemiesCount()),
            ["gun_name"] = AnalyticsTexts.GunName,
            ["shields"] = Var.ShieldBoosterCount,
            ["difficulty"] = AnalyticsTexts.Difficulty(GlobalSettings.GetGameDifficulty()),
            ["speed"] = Var.ActiveDifficultyValue,
            ["type"] = AnalyticsTexts.TypeOfLevel(_level),
            ["lvl_num"] = EventLevel,
        };
        if (Boss.IsActive)
        {
            // Boss levels carry the boss's name and number in place of match type, wave and the
            // event fields.
            Boss.FillStartData(data, _patterns);
        }
        else
        {
            data["match_type"] = MatchType;
            AddEventNumberOrId(data);
            data["wave"] = Wave;
            data["difficulty_chunk"] = IsEvent ? EventUtils.GetAnalyticsChunkDifficulty() : "";
        }

        data["fake_lvl"] = Var.CurrentLevel;
        data["lvl_id"] = string.Join(':', _patterns.Select(pattern => pattern.GetName()));
        return data;
    }

    private string ResultJson(bool isWin, (string Name, int Number) lastChunk, string? failReason)
    {
        // Built anew, so gun, shields and speed are those at the end of the level, not at its
        // start.
        var data = LevelData();
        data["last_chunk_name"] = lastChunk.Name;
        data["last_chunk_number"] = lastChunk.Number;
        data["level_tnt_used"] = _inLevel[Deed.Tnt];
        data["shields_lost"] = _inLevel[Deed.ShieldLost];
        data["shots"] = _inLevel[Deed.Shot];
        data["misses"] = _inLevel[Deed.Miss];
        data["fail_reason"] = failReason;
        data["taps"] = _inLevel[Deed.Tap];
        // The boss's name and number are already there from LevelData; writing them again keeps
        // their place, and the damage fields go last.
        Boss.FillData(data, isWin);
        return data.ToJson();
    }

    private void SendChunkStarted(int index)
    {
        var (name, number) = NameAndNumberOf(index);
        var data = new Payload
        {
            ["difficulty"] = AnalyticsTexts.Difficulty(_difficulty),
            ["chunk_tnt"] = _patterns[index].GetExplosivesCount(),
            ["enemies"] = _patterns[index].GetEnemiesCount(),
            ["gun_name"] = AnalyticsTexts.GunName,
            ["shields"] = Var.ShieldBoosterCount,
            ["speed"] = Var.ActiveDifficultyValue,
            ["type"] = AnalyticsTexts.TypeOfLevel(_level),
            ["skin"] = AnalyticsTexts.EnemySkin,
            ["lvl_num"] = EventLevel,
            ["match_type"] = MatchType,
            ["wave"] = Wave,
        };
        AddEventNumberOrId(data);
        data["difficulty_chunk"] = ChunkDifficulty(number);
        Orvane.trackChunkStarted(name, number, data);
    }

    /// <summary>
    /// Multiple kills and headshots go out only with chunk results; the level result leaves them
    /// out.
    /// </summary>
    private Payload ChunkResult(ILoggablePattern chunk, string? failReason) => new()
    {
        ["difficulty"] = AnalyticsTexts.Difficulty(_difficulty),
        ["chunk_tnt"] = chunk.GetExplosivesCount(),
        ["chunk_tnt_used"] = _inChunk[Deed.Tnt],
        ["shields_lost"] = _inChunk[Deed.ShieldLost],
        ["enemies"] = chunk.GetEnemiesCount(),
        ["shots"] = _inChunk[Deed.Shot],
        ["misses"] = _inChunk[Deed.Miss],
        ["gun_name"] = AnalyticsTexts.GunName,
        ["fail_reason"] = failReason,
        ["taps"] = _inChunk[Deed.Tap],
        ["shields"] = Var.ShieldBoosterCount,
        ["speed"] = Var.ActiveDifficultyValue,
        ["kill2x"] = _inChunk[Deed.DoubleKill],
        ["kill3x"] = _inChunk[Deed.TripleKill],
        ["rmpg"] = _inChunk[Deed.Rampage],
        ["head"] = _inChunk[Deed.Headshot],
        ["type"] = AnalyticsTexts.TypeOfLevel(_level),
        ["skin"] = AnalyticsTexts.EnemySkin,
        ["match_type"] = MatchType,
        ["wave"] = Wave,
        ["lvl_num"] = EventLevel,
    };
}
