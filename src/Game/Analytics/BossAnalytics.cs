/*
 * Collects damage per cause, boss health, activated traps and the way of winning, and writes them
 * into the payloads that LevelReport builds. FillStartData runs for every level payload and
 * FillData only for a result, so facts must be reported before the level is completed or failed.
 * LevelFailed and ChunkFinished only translate the reason and go back through LogAnalytics to that
 * report.
 */
using Vantors.Game.Characters;
using Vantors.Game.LiveEvents;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.Publisher;

namespace Vantors.Game.Analytics;

/// <summary>The steps of a boss event, spelt as they are sent.</summary>
public enum BossEventLog
{
    /// <summary>
    /// StatusChanged sends both the number and the name, so changing either changes the record.
    /// </summary>
    banner_show = 1,
    banner_completed = 2,
    boss_start = 3,
    boss_completed = 4,
}

/// <summary>Gathers the facts of one level's boss fight. Outside the two boss modes it adds nothing to the records.</summary>
public sealed class BossAnalytics(GameMode gameMode)
{
    private readonly Dictionary<DamageCause, int> _damage = [];
    private string _activatedTraps = "";
    private int _bossHealth;
    /// <summary>
    /// Stands when a win comes without a reported reason. The longer name is needed because the
    /// method CompleteReason hides the type here.
    /// </summary>
    private CompleteReason _completeReason = Modes.DestroyBoss.CompleteReason.BossDeath;

    public bool IsActive { get; } = gameMode is GameMode.BossMode or GameMode.DestroyBossMode;

    public int BossLevelNumber => BossEventConfigWrapper.GetPeriodIndex() + 1;

    public string GetLevelTag() => $"boss_{BossLevelNumber}";

    public void LevelFailed(BossModeCompleteReason completeReason) => LogAnalytics.LevelFailed(FailTexts.Boss(completeReason));

    public void ChunkFinished(bool isComplete, bool isLastChunk, BossModeCompleteReason completeReason) =>
        LogAnalytics.ChunkFinished(isComplete, isLastChunk, FailTexts.Boss(completeReason));

    public void AddDamage(DamageCause cause, int damage) => _damage[cause] = _damage.GetValueOrDefault(cause) + damage;

    public void SetHealth(int health) => _bossHealth = health;

    public void CompleteReason(CompleteReason reason) => _completeReason = reason;

    /// <summary>
    /// Adds one entry per call, repeats included: "saw" reported twice with 30 gives
    /// "saw,30;saw,30;".
    /// </summary>
    public void TrapActivated(string name, int damage) => _activatedTraps += $"{name},{damage};";

    public static void StatusChanged(int bossLevelNumber, string bossName, BossEventLog newState) =>
        Orvane.trackTagEvent("boss_status", bossName, (int)newState, bossLevelNumber, newState.ToString(), "");

    public void FillStartData(Payload data, IReadOnlyList<ILoggablePattern> patterns)
    {
        if (!IsActive)
            return;

        NameTheBoss(data);
        // The list runs from the last chunk to the first, so this names the final chunk. An empty
        // list leaves the key out.
        if (patterns is [var first, ..])
            data["level_id"] = first.GetName();
    }

    public void FillData(Payload data, bool isWin)
    {
        if (!IsActive)
            return;

        NameTheBoss(data);
        // Causes that were not reported give 0. Damage by causes other than these three is summed
        // but not sent.
        data["weapon_damage"] = _damage.GetValueOrDefault(DamageCause.Shot);
        data["trap_damage"] = _damage.GetValueOrDefault(DamageCause.Trap);
        data["shield_damage"] = _damage.GetValueOrDefault(DamageCause.Shield);
        data["boss_health"] = _bossHealth;
        data["used_traps"] = _activatedTraps;
        if (isWin)
            data["way_to_win"] = _completeReason.ToString();
    }

    private void NameTheBoss(Payload data)
    {
        data["boss_name"] = UniversalBossLogic.GetBossIdByLevel();
        data["boss_number"] = BossLevelNumber;
    }
}
