/*
 * Connects the result of the fight to the cut-scenes and the result screens. Both starters
 * subscribe to the animations' finish event before they start them, and the handler then moves on
 * to the win activity or the lose screen. The kill counts of the win result come from the chunk's
 * pattern controller.
 */
using Vantors.Game.Analytics;
using Vantors.Game.LevelFlow.Endings;
using Vantors.Game.Modes.Boss.Endings;
using Vantors.Game.Modes.Classic;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Modes.Boss;

/// <summary>The root of a boss level's scene.</summary>
public sealed class BossModeLevelController : LevelControllerBase<BossModeGameController>
{
    private BossModeFinalAnimations Animations => Object.Require<BossModeFinalAnimations>();

    protected override void StartWinAnimations()
    {
        Animations.WinFinished += StartWinActivity;
        Animations.StartWinAnimation();
    }

    protected override void StartLoseAnimations()
    {
        var reason = GameController!.CompleteReason;
        // Both time limits show as TimeOut; every other reason, such as Car or BossFinishedPath,
        // shows as Boss. The exact reason still goes to the animations, which tell more cases
        // apart.
        var shown = reason is BossModeCompleteReason.LevelTimeOut or BossModeCompleteReason.DamageTimeOut
            ? GameOverReason.TimeOut
            : GameOverReason.Boss;
        Animations.LooseFinished += () =>
            OnLooseAnimationFinished(new(Progress: 0, ProgressPoints: 0, shown, LoseScreen.GameOverLevelType.Boss)).Forget(this);
        Animations.StartLooseAnimation(reason);
    }

    protected override CommonWinLogic.WinResultData GetWinResultData() => new(
        SimpleEnemiesCount: BossPatternController.Current.KilledEnemies,
        BossCount: 1,
        CoverModeBigEnemiesCount: BossPatternController.Current.KilledBigEnemies);

    protected override void SetupGameDifficulty() => DifficultyController.CountWin();

    protected override void ReportWin()
    {
        base.ReportWin();
        LogAnalytics.Boss.ChunkFinished(isComplete: true, isLastChunk: true, BossModeCompleteReason.KillBoss);
    }
}
