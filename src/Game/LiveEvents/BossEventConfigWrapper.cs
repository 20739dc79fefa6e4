/*
 * Works out from the current level, the count of won event levels and the saved period data
 * whether the boss fight is closed, being earned or open. The constructor starts a period that is
 * due, takes a snapshot of the state and logs a change since the last saved status. GetState and
 * the progress getters answer from that snapshot, while HasNews computes the state afresh and so
 * notices a win that came after construction. Enter and Exit switch the fight on and off for the
 * session; Attack and Complete record its course in the saved preferences.
 */
using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;
using Vantors.Game.State.Preferences;

namespace Vantors.Game.LiveEvents;

/// <summary>
/// The boss event as it stands at the start of a level. In each period of levels, enough wins inside a window open a fight with the
/// period's boss. Making a wrapper begins a new period when one is due.
/// </summary>
public sealed class BossEventConfigWrapper
{
    /// <summary>
    /// Snapshot from construction, which only Complete changes later. It stays Disabled when the
    /// constructor leaves early.
    /// </summary>
    private BossEventState _currentState = BossEventState.Disabled;

    public BossEventConfigWrapper()
    {
        if (Level < Config.GetStartLevelIndex() || !RemoteConfigWrapper.BossEventEnabled)
            return;

        // Must come before the state is read, because the state counts from saved values that a
        // new period replaces.
        if (IsNewPeriod())
            BeginPeriod();

        _currentState = LatestState;
        // Another wrapper made in the same state stops here, so a status is logged on entering it
        // and not at every level start.
        if (_currentState == Saved.LastStatus)
            return;

        if (_currentState == BossEventState.InProgress)
            LogStatus(BossEventLog.banner_show);
        if (_currentState == BossEventState.Ready)
            LogStatus(BossEventLog.banner_completed);
        Saved.LastStatus = _currentState;
    }

    /// <summary>True while the period's fight replaces the current level.</summary>
    public static bool IsEventActive => Data.Session.IsBossEventStarted && !Saved.IsCompleted;

    public bool IsOfferShown => Saved.IsOfferShown;

    public bool IsComplete => Saved.IsCompleted;

    /// <summary>This level's win has opened the fight, or has left only one more chance to take it up.</summary>
    public bool HasNews => _currentState != BossEventState.Disabled && LatestState != _currentState
        && LatestState is BossEventState.Ready or BossEventState.LastChance;

    private static BossEventConfig Config => Data.Configs.BossEventConfig;

    private static BossEventPlayerPreferences Saved => Data.Preferences.BossEvent;

    private static int Level => Data.LevelState.LevelNumber;

    private static int PeriodStart => Config.GetStartLevelIndex() + Config.GetLevelPeriod() * GetPeriodIndex();

    private static BossEventState LatestState => StateAfter(passed: EventWins + Level - PeriodStart);

    private static int EventWins => Var.TotalEventLevelsWon - Saved.StartCountEventWinLevels;

    /// <summary>
    /// Counts from the level at which the period was first seen, whereas the count passed to
    /// StateAfter runs from the period's nominal start.
    /// </summary>
    private static int Wins => EventWins + Level - Saved.StartCountWinLevels;

    /// <summary>
    /// With start level 10 and period 20, level 37 gives (37 - 10) / 20 = 1, so PeriodStart is 30.
    /// Levels before the start fall into period 0, and a period length of zero gives 0 instead of a
    /// division by zero.
    /// </summary>
    public static int GetPeriodIndex() =>
        Config.GetLevelPeriod() == 0 ? 0 : Math.Max(0, (Level - Config.GetStartLevelIndex()) / Config.GetLevelPeriod());

    public static string GetBossId() => Config.GetBossEventId(GetPeriodIndex());

    public static string GetLevelEventChunks() => Config.GetLevelEventChunk(GetPeriodIndex());

    public static string GetWorldEventId() => Config.GetWorldEventId(GetPeriodIndex());

    public static LevelType GetLevelType() => Config.GetType(GetPeriodIndex());

    public static IReadOnlyList<string> GetLevelChunks() => Config.GetLevelChunks(GetPeriodIndex());

    public static string GetWorldId() => Config.GetWorldId(GetPeriodIndex());

    /// <summary>
    /// Takes a number counted from 1, as GetLevelNumber returns it, while the config counts from 0.
    /// </summary>
    public static IReadOnlyList<string> GetChunksByLevel(int level) => Config.GetLevelChunks(level - 1);

    public static string GetBossIdByLevel(int level) => Config.GetBossId(level - 1);

    public static string GetWorldIdByLevel(int level) => Config.GetWorldId(level - 1);

    public BossEventState GetState() => _currentState;

    public int GetLevelNumber() => GetPeriodIndex() + 1;

    /// <summary>
    /// Zero once the fight is open, too, so readiness has to be read from GetState.
    /// </summary>
    public int GetProgress() => _currentState == BossEventState.InProgress ? Wins : 0;

    /// <summary>
    /// A fraction, not a percentage: 2 wins of 5 give 0.4. The cast prevents an integer division.
    /// </summary>
    public float GetProgressPercent() => (float)GetProgress() / Config.GetReadyProgress();

    public int GetReadyLevelsLeft() => Config.GetReadyProgress() - GetProgress();

    public float GetPreviousProgressPercent() => Saved.LastMenuProgress;

    public BossEventChestGroup? GetChestsGroup() => Config.GetChestsGroup(Saved.ChestSequenceIndex);

    public void NextChestsGroup() => Saved.ChestSequenceIndex++;

    public void ShowOffer() => Saved.IsOfferShown = true;

    public void Enter() => Data.Session.IsBossEventStarted = true;

    public void Exit() => Data.Session.IsBossEventStarted = false;

    public void Attack()
    {
        // The saved flag limits the log entry to one per period, since BeginPeriod clears it.
        if (!Data.Session.IsBossEventStarted || Saved.IsAttacked)
            return;

        LogStatus(BossEventLog.boss_start);
        Saved.IsAttacked = true;
    }

    public void Complete()
    {
        Saved.IsCompleted = true;
        // Keeps HasNews false on this wrapper from here on.
        _currentState = BossEventState.Disabled;
        if (Data.Session.IsBossEventStarted)
            LogStatus(BossEventLog.boss_completed);
    }

    private static bool IsNewPeriod() =>
        Level == Config.GetStartLevelIndex()
        || Level < Saved.StartLevelIndex
        || Level >= Saved.StartLevelIndex + Config.GetLevelPeriod()
        || Saved.StartLevelIndex < PeriodStart;

    private static void BeginPeriod()
    {
        Data.Session.IsBossEventStarted = false;
        Saved.StartLevelIndex = PeriodStart;
        // The actual level, not PeriodStart, so levels passed before the period was first seen
        // don't count as wins.
        Saved.StartCountWinLevels = Level;
        Saved.StartCountEventWinLevels = Var.TotalEventLevelsWon;
        Saved.IsOfferShown = false;
        Saved.IsCompleted = false;
        Saved.IsAttacked = false;
    }

    /// <summary>A period that was first seen too late for the wins to fit into its window offers no fight.</summary>
    private static BossEventState StateAfter(int passed)
    {
        var (window, winsNeeded) = (Config.GetCountLevelsLastChance(), Config.GetReadyProgress());
        // The difference passed - Wins is how many levels late the period was first seen. With a
        // window of 10 and 5 wins needed, 5 levels late still leaves enough room, but 6 closes the
        // fight.
        if (passed > window || passed - Wins > window - winsNeeded || Saved.IsCompleted)
            return BossEventState.Disabled;
        if (Wins < winsNeeded)
            return BossEventState.InProgress;

        // Anything beyond the window was turned away above, so equality marks its last step: with
        // a window of 10, the tenth.
        return passed == window ? BossEventState.LastChance : BossEventState.Ready;
    }

    private void LogStatus(BossEventLog status) => BossAnalytics.StatusChanged(GetLevelNumber(), GetBossId(), status);
}
