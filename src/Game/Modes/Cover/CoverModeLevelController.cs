using Vantors.Game.Analytics;
using Vantors.Game.Characters;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LevelFlow.Endings;
using Vantors.Game.Modes.Cover.Endings;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover;

/// <summary>The root of a cover level's scene. A win raises the cover difficulty, and the loss of a hostage lowers it.</summary>
public sealed class CoverModeLevelController : LevelControllerBase<CoverModeGameController>
{
    protected override void Bind(CoverModeGameController game)
    {
        game.GameWin += OnGameWin;
        game.GameLoseWithReason += _ => OnGameLose();
    }

    protected override void StartWinAnimations()
    {
        var animations = Object.Require<CoverModeWinAnimations>();
        animations.Finished += StartWinActivity;
        animations.StartWinAnimation();
    }

    protected override void StartLoseAnimations()
    {
        if (GameController?.LoseReason == CoverModeCompleteReason.HelicopterDestroy)
        {
            StartCrash();
            return;
        }

        ChangeDifficulty(-CoverDifficultyConfig.LoseStep);
        var stages = LevelBar?.Floors;
        OnLooseAnimationFinished(new(stages?.Progress ?? 0, stages?.ProgressPoints ?? 0, GameOverReason.HostageDown)).Forget(this);
    }

    protected override CommonWinLogic.WinResultData GetWinResultData()
    {
        var chunk = CoverPatternController.Current;
        return new(
            SimpleEnemiesCount: chunk.KilledEnemies,
            HostagesCount: chunk.RunningHostages,
            CoverModeBigEnemiesCount: chunk.KilledBigEnemies,
            CoverModeStrongEnemiesCount: chunk.KilledStrongEnemies);
    }

    protected override void ReportWin()
    {
        base.ReportWin();
        LogAnalytics.CoverModeChunkFinished(isComplete: true, isLastChunk: true, DamageCause.Other);
    }

    protected override void SetupGameDifficulty() => ChangeDifficulty(CoverDifficultyConfig.WinStep);

    protected override void ExitLevel()
    {
        Var.IsRestarted = true;
        base.ExitLevel();
    }

    private static void ChangeDifficulty(int step)
    {
        if (!Var.IsEventPlayActive && !CoverDifficultyData.PreventDifficultyChange)
            CoverDifficultyData.CurrentDifficulty += step;
    }

    private void StartCrash()
    {
        var animations = Object.Require<CoverModeLooseAnimations>();
        animations.LooseFinished += () =>
            OnLooseAnimationFinished(new(Progress: 0, ProgressPoints: 0, GameOverReason.PlayerKilled)).Forget(this);
        animations.StartHelicopterDestroyAnimations();
    }
}
