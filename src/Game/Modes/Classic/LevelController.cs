/*
 * Turns the outcome of a classic game into what follows it: the booking of a win, the lose logic,
 * or a plain reload on exit. Bind connects the game's events to the two outcome handlers. Both
 * handlers and ExitLevel call EndGame first, which cuts those events and shuts the game down
 * before anything else is booked or loaded.
 */
using Vantors.Game.Debugging;
using Vantors.Game.Debugging.Bot;
using Vantors.Game.LevelFlow;
using Vantors.Game.LevelFlow.Endings;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.Services;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;

namespace Vantors.Game.Modes.Classic;

/// <summary>The root of a classic level's scene. It sees to the level's end.</summary>
public sealed class LevelController : LevelSceneController<GameController>
{
    /// <summary>The share of its speed at which the camera drifts on behind the end screens.</summary>
    private const float DriftSpeed = 0.1f;

    public LevelControllerDebug DebugComponent => field ??= new LevelControllerVanillaDebug(this);

    public override void OnGameWin()
    {
        EventBus.Dispatch(new LevelWinEvent());
        EndGame();
        LevelServices.TimeController.Clear();
        BookWin();
    }

    public override void OnGameLose()
    {
        EndGame();
        new ClassicLoseLogic().OnGameLose();
    }

    protected override void Bind(GameController game)
    {
        game.GameLose += OnGameLose;
        game.GameWin += OnGameWin;
    }

    protected override void ExitLevel()
    {
        // Leaving counts as neither win nor loss, so the difficulty streaks stay as they are.
        EndGame();
        LevelSceneLoader.LoadCurrentLevel();
    }

    /// <summary>
    /// Takes the same path as a real win, through GameWin to OnGameWin, and does nothing if the
    /// level is already decided. A game must exist.
    /// </summary>
    protected override void HurryWin() => GameController!.AnnounceWin();

    protected override void OnDestroy()
    {
        if (Var.LastBonusLevelChoiceLevel == Var.CurrentLevel)
            ResetBoosterWeaponElement.Reset();
        base.OnDestroy();
    }

    protected override CommonWinLogic.WinResultData GetWinResultData() => GameController is { } played
        ? new(played.SimpleEnemiesCount, played.ArmoredEnemiesCount, played.BossEnemiesCount, played.HostagesCount)
        : default;

    protected override void SaveWinForMode()
    {
        Var.ResetStartFromChunk();
        DifficultyController.CountWin();
    }

    private void EndGame()
    {
        StopHearingHomeButton();
        ScreenManager.Instance.Hide(UIScreens.GameScreen);
        // Unsubscribed before the shutdown, while the controller can still be reached.
        GameController?.GameLose -= OnGameLose;
        GameController?.GameWin -= OnGameWin;
        DeInitGameController();
        BotService.DeInitializeLevelData();
        // Multiplies the current speed, so this must run once per level; a second call would leave
        // 0.01 of it.
        LevelServices.CameraTransformManager.MoveSpeed *= DriftSpeed;
    }
}
