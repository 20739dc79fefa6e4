/*
 * Turns the events of the fight into a single result. Begin ties the listeners to Playing, and
 * each of them passes through TryWin or TryLose, whose refusal drops the event. An accepted result
 * is stored in CompleteReason before it is announced, because the level controller reads the
 * reason from there when it picks the losing cut-scene.
 */
using Vantors.Game.Analytics;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Modes.Boss.Abilities;
using Vantors.Game.Modes.Boss.Shooting;
using Vantors.Game.Shooting.Aiming;
using Vantors.Game.Ui;

namespace Vantors.Game.Modes.Boss;

/// <summary>The play of a boss level: won when the giant dies, and lost when the helicopter, the time or the roof is gone.</summary>
public sealed class BossModeGameController : ModeGameController
{
    public BossModeCompleteReason CompleteReason { get; private set; }

    private static BossEnemy Boss => BossPatternController.Current.Boss;

    protected override void Begin()
    {
        EventBus.AddListener<EnemyDownEvent>(OnEnemyDown, Playing);
        EventBus.AddListener<BossLevelTimeOutEvent>(_ => LoseGame(BossModeCompleteReason.LevelTimeOut), Playing);
        EventBus.AddListener<BossDamageTimeOutEvent>(_ => LoseGame(BossModeCompleteReason.DamageTimeOut), Playing);
        EventBus.AddListener<BossHelicopterDownEvent>(down => LoseGame(down.CompleteReason), Playing);
        EventBus.AddListener<BossModeFinishedPath>(_ => LoseGame(BossModeCompleteReason.BossFinishedPath), Playing);
    }

    protected override BaseShootComponent CreateShootComponent(bool isAutomatic) =>
        isAutomatic ? new BossShootComponentAuto(this) : new BossShootComponentNormal(this);

    protected override void EndGame()
    {
        base.EndGame();
        // A giant without abilities has no such controller, and then there is nothing to stop.
        Boss.Object.GetInChildren<BossAbilityController>()?.Stop();
        ScreenManager.Instance.Hide(UIScreens.BossModeHP);
    }

    private void OnEnemyDown(EnemyDownEvent down)
    {
        // Minions may raise this event too, so the object is compared first: TryWin is asked only
        // for the giant's own death.
        if (down.EnemyObj != Boss.Object || !TryWin())
            return;

        CompleteReason = BossModeCompleteReason.KillBoss;
        Announce(InvokeGameWin);
        LogAnalytics.Boss.ChunkFinished(isComplete: true, isLastChunk: true, CompleteReason);
    }

    private void LoseGame(BossModeCompleteReason reason)
    {
        if (!TryLose())
            return;

        CompleteReason = reason;
        LogAnalytics.Boss.ChunkFinished(isComplete: false, isLastChunk: false, reason);
        LogAnalytics.Boss.LevelFailed(reason);
        Announce(InvokeGameLose);
        // At the end of its path the giant still has to smash the building in the cut-scene, so it
        // is not told to win here.
        if (reason != BossModeCompleteReason.BossFinishedPath)
            Boss.Win();
    }
}
