/*
 * Connects the outcome of a destroy-boss game to its ending. The game's win and lose events lead
 * into the start methods, which hide the giant's health display and then play the cut-scene or go
 * straight to the lose screen. The results and the win report are read from the current chunk, the
 * fight's data and the stored win reason.
 */
using Vantors.Game.Analytics;
using Vantors.Game.Characters;
using Vantors.Game.LevelFlow.Endings;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.DestroyBoss.Endings;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Modes.DestroyBoss;

/// <summary>The root of a destroy-boss level's scene.</summary>
public sealed class DestroyBossLevelController : LevelControllerBase<DestroyBossGameController>
{
    /// <summary>A win that a developer has asked for is celebrated like the giant's death.</summary>
    private CompleteReason WinReason => GameController?.WinReason ?? CompleteReason.BossDeath;

    protected override void Bind(DestroyBossGameController game)
    {
        // The event's reason is dropped here, because the game stores it in its own WinReason
        // before raising the event.
        game.GameWinWithReason += _ => OnGameWin();
        game.GameLose += OnGameLose;
    }

    protected override void StartWinAnimations()
    {
        ScreenManager.Instance.Hide(UIScreens.DestroyBossHP);
        var animations = Object.Require<DestroyBossWinAnimations>();
        // Subscribed before the start, since a win without a matching timeline raises Finished
        // inside the StartWinAnimation call.
        animations.Finished += StartWinActivity;
        animations.StartWinAnimation(WinReason);
    }

    protected override void StartLoseAnimations()
    {
        ScreenManager.Instance.Hide(UIScreens.DestroyBossHP);
        OnLooseAnimationFinished(new(Progress: 0, ProgressPoints: 0, GameOverReason.Boss, LoseScreen.GameOverLevelType.Boss)).Forget(this);
    }

    protected override CommonWinLogic.WinResultData GetWinResultData()
    {
        var chunk = CoverPatternController.Current;
        // The giant counts as 1 only if it was killed, so a win at the finish with the giant still
        // alive counts 0.
        return new(
            SimpleEnemiesCount: chunk.KilledEnemies,
            HostagesCount: chunk.RunningHostages,
            DestroyBossCount: Data.DestroyBoss!.BossKilled ? 1 : 0,
            CoverModeBigEnemiesCount: chunk.KilledBigEnemies);
    }

    /// <summary>Nothing: a giant that has joined a chase says little about the player's skill at either.</summary>
    protected override void SetupGameDifficulty() { }

    protected override void ReportWin()
    {
        LogAnalytics.CoverModeChunkFinished(isComplete: true, isLastChunk: true, DamageCause.Other);
        LogAnalytics.Boss.CompleteReason(WinReason);
        base.ReportWin();
    }
}
