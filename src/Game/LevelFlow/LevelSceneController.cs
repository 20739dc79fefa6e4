using Vantors.Engine.Storage;
using Vantors.Game.Config;
using Vantors.Game.Debugging.Bot;
using Vantors.Game.LevelFlow.Endings;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.Services;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui.Menus;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.LevelFlow;

/// <summary>The root of a level's scene, in any mode: starts the game that the start sequence makes, steps it, and pauses it.</summary>
public abstract class LevelSceneController<TGame> : SceneController, ILevelController where TGame : class, IGameController
{
    private bool _isGameRunning;
    private bool _isLeaving;
    private bool _isWinForeseen;
    private CommonWinLogic? _win;

    /// <summary>Null until the start sequence has ended.</summary>
    public TGame? GameController { get; private set; }

    IGameController? ILevelController.Game => GameController;

    private bool HasWinToTakeAlong => GameController is { WinSequenceStarted: true } && !IsNextLevelChosen;

    /// <summary>The test player and the debug tools choose it themselves.</summary>
    private bool IsNextLevelChosen => BotService.IsActive || SceneChange.IsUnderWay
        || (_win is null && Data.LevelState.LevelNumber != Var.CurrentLevel);

    public abstract void OnGameWin();

    public abstract void OnGameLose();

    /// <summary>Listens for the game's result.</summary>
    protected abstract void Bind(TGame game);

    /// <summary>The player gives the level up from the pause screen.</summary>
    protected abstract void ExitLevel();

    /// <summary>Leads a decided win to <see cref="BookWin"/> at once, unless it has been there.</summary>
    protected abstract void HurryWin();

    protected abstract CommonWinLogic.WinResultData GetWinResultData();

    /// <summary>Saves what a win changes in this mode alone, and touches nothing but saved values.</summary>
    protected abstract void SaveWinForMode();

    protected void BookWin()
    {
        SavedValues.Foresee(null);
        _win = CreateWin();
        _win.OnGameWin(showsScreen: !_isLeaving);
    }

    protected override async Task BringUp()
    {
        await Wait.Until(() => RemoteConfigWrapper.IsInitialized, Alive);
        await Data.Init().WaitAsync(Alive);
        StartServices(isGameplay: true);
        WinDues.PayAll();
        EventBus.AddListener<PauseScreen.HomeButtonPressedEvent>(OnPauseMenuHomeButtonClicked, Alive);

        Log.Info("Creating game sequence");
        if (await RunSequence(InitGameSequence.Create()) is { } game && Exists)
            await StartGame((TGame)game);
    }

    protected void DeInitGameController()
    {
        if (!_isGameRunning)
            return;

        _isGameRunning = false;
        GameController!.DeInit();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Data.LevelState.GameStarted)
            GameController?.Update();
    }

    protected override void OnLateUpdate()
    {
        if (Data.LevelState.GameStarted)
            GameController?.LateUpdate();
        ForeseeWin();
    }

    protected override void OnAppPause(bool paused) => LevelControllerApplication.OnApplicationPause(paused);

    protected override void OnAppFocus(bool focused) => LevelControllerApplication.OnApplicationFocus(focused);

    protected override void OnAppQuit() => TakeWinAlong();

    protected override void OnDestroy()
    {
        SavedValues.Foresee(null);
        DeInitGameController();
        BotService.DeInitializeLevelData();
        base.OnDestroy();
    }

    protected void StopHearingHomeButton() => EventBus.RemoveListener<PauseScreen.HomeButtonPressedEvent>(OnPauseMenuHomeButtonClicked);

    private async Task StartGame(TGame game)
    {
        GameController = game;
        _isGameRunning = true;
        BotService.InitializeLevelData(game);
        Bind(game);
        await game.Start();

        // The window may have been left during the fly-in, which does not pause.
        await Data.LevelState.WaitForGameStart();
        LevelControllerApplication.OnApplicationFocus(Run.IsAttended);
    }

    private void OnPauseMenuHomeButtonClicked(PauseScreen.HomeButtonPressedEvent _)
    {
        StopHearingHomeButton();
        if (!TakeWinAlong())
        {
            ExitLevel();
            return;
        }

        // Not before the win is booked, or one over the boss event's giant would count for the main list.
        LevelServices.BossEventConfigWrapper.Exit();
        LevelSceneLoader.LoadCurrentLevel();
    }

    private CommonWinLogic CreateWin() => new(GetWinResultData(), SaveWinForMode);

    /// <summary>A decided win outlasts the death of the process as it does a closed window. A tower can still be lost after it.</summary>
    private void ForeseeWin()
    {
        var isDue = _win is null && HasWinToTakeAlong;
        if (isDue == _isWinForeseen)
            return;

        _isWinForeseen = isDue;
        SavedValues.Foresee(isDue ? CreateWin().Save : null);
    }

    /// <summary>Books a decided win whose player leaves before its screen is up. False if there is none.</summary>
    private bool TakeWinAlong()
    {
        if (!HasWinToTakeAlong)
            return false;

        _isLeaving = true;
        HurryWin();
        return true;
    }
}
