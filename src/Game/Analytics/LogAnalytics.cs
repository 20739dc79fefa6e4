/*
 * Gives the game static calls that lead to the run's LevelReport, where the state lives. A level
 * goes through Init, LevelStarted, then chunk starts, deeds and chunk ends, then LevelComplete or
 * a failure, and last DeInit. Failures of the classic and cover modes get their text from
 * FailTexts here, while boss fights come in through BossAnalytics with the text already made.
 */
using Vantors.Game.Characters;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Analytics;

/// <summary>A chunk has been won or lost.</summary>
public sealed record ChunkCompletedEvent : GameEvent;

/// <summary>The game reports facts here, and this turns them into the publisher's analytics records.</summary>
public static partial class LogAnalytics
{
    /// <summary>The boss fight's part of the records. It is made anew for each level, and is inactive outside boss levels.</summary>
    public static BossAnalytics Boss => Report.Boss;

    private static LevelReport Report => Run.State<LevelReport>();

    /// <summary>
    /// Must run before LevelStarted, whose record already asks whether a boss fight is active.
    /// </summary>
    public static void Init(GameMode gameMode) => Report.Boss = new BossAnalytics(gameMode);

    public static void DeInit() => Report.LeaveLevel();

    /// <summary>The chunks are listed from the last one that is played to the first.</summary>
    public static void LevelStarted(int currentLevel, IEnumerable<ILoggablePattern> patterns, GlobalSettings.GameDifficulty difficulty) =>
        Report.StartLevel(currentLevel, [.. patterns], difficulty);

    public static void LevelComplete() => Report.CompleteLevel();

    public static void LevelFailed(string? failReason) => Report.FailLevel(failReason);

    public static void ClassicLevelFailed(IKillable? failCharacter, bool isExplosion) =>
        LevelFailed(FailTexts.Classic(failCharacter, isExplosion));

    /// <summary>
    /// The damage cause is first turned into a complete reason, so both overloads share the same
    /// texts.
    /// </summary>
    public static void CoverModeLevelFailed(DamageCause damageCause, EnemyRunnerType enemyRunnerType = EnemyRunnerType.Other) =>
        LevelFailed(FailTexts.Cover(damageCause.ToCompleteReason(), enemyRunnerType));

    /// <summary>
    /// With no runner given, Eaten is sent as "eaten other".
    /// </summary>
    public static void CoverModeLevelFailed(CoverModeCompleteReason completeReason) => LevelFailed(FailTexts.Cover(completeReason));

    public static void ChunkStarted() => Report.StartChunk();

    public static void ChunkFinished(bool isComplete, bool isLastChunk, string? failReason)
    {
        // The record goes first, so a listener that starts the next chunk can't clear the counts
        // it needs. The event is dispatched even when the report had no chunk to send.
        Report.FinishChunk(isComplete, isLastChunk, failReason);
        EventBus.Dispatch(new ChunkCompletedEvent());
    }

    /// <summary>
    /// When no killer is given, the fail reason is an empty text.
    /// </summary>
    public static void ClassicChunkFinished(bool isComplete, bool isLastChunk, IKillable? killer = null, bool killedByExplosion = false) =>
        ChunkFinished(isComplete, isLastChunk, FailTexts.Classic(killer, killedByExplosion));

    public static void CoverModeChunkFinished(bool isComplete, bool isLastChunk, DamageCause damageCause) =>
        ChunkFinished(isComplete, isLastChunk, FailTexts.Cover(damageCause.ToCompleteReason()));

    /// <summary>
    /// This and the reports below go into both tallies, the level's and the chunk's, so one call
    /// per deed is enough.
    /// </summary>
    public static void TntUsed() => Report.Count(Deed.Tnt);

    public static void ShieldLost() => Report.Count(Deed.ShieldLost);

    public static void ShotPerformed() => Report.Count(Deed.Shot);

    public static void LogTap() => Report.Count(Deed.Tap);

    public static void PlayerShotMissed() => Report.Count(Deed.Miss);

    public static void LogDoubleKill() => Report.Count(Deed.DoubleKill);

    public static void LogTrippleKill() => Report.Count(Deed.TripleKill);

    public static void LogHeadshot() => Report.Count(Deed.Headshot);

    public static void LogRampage() => Report.Count(Deed.Rampage);
}
