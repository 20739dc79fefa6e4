using Vantors.Game.Debugging;
using Vantors.Game.Debugging.Bot;
using Vantors.Game.LevelFlow;
using Vantors.Game.LevelFlow.Endings;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.Services;
using Vantors.Game.Skins;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Menus;

namespace Vantors.Game.Modes.Classic;

/// <summary>The root of a classic level's scene: brings the level up, steps it, sees to its end, and tears it down.</summary>
public sealed class LevelController : Behaviour, ILevelController
{
    /// <summary>The share of its speed at which the camera drifts on behind the end screens.</summary>
    private const float DriftSpeed = 0.1f;

    private InitGameSequence? _startSequence;

    /// <summary>Null until the intro has ended.</summary>
    public GameController? GameController { get; private set; }

    public LevelControllerDebug DebugComponent => field ??= new LevelControllerVanillaDebug(this);

    /// <summary>The level's services take their step before everything that they serve.</summary>
    protected override int Order => -100;

    private static GlobalEventDispatcher Bus => GlobalEventDispatcher.Instance;

    public void OnGameWin()
    {
        Bus.Dispatch(new LevelWinEvent());
        EndGame();
        LevelServices.TimeController.Clear();
        new CommonWinLogic(GetWinResultData()).OnGameWin();
    }

    public void OnGameLose()
    {
        EndGame();
        new ClassicLoseLogic().OnGameLose();
    }

    protected override void OnStart() => StartLevel().Forget(this);

    protected override void OnUpdate()
    {
        LevelServices.Update();
        if (Data.LevelState.GameStarted)
            GameController?.Update();
    }

    protected override void OnLateUpdate()
    {
        if (Data.LevelState.GameStarted)
            GameController?.LateUpdate();
    }

    protected override void OnAppPause(bool paused) => LevelControllerApplication.OnApplicationPause(paused);

    protected override void OnAppFocus(bool focused) => LevelControllerApplication.OnApplicationFocus(focused);

    protected override void OnDestroy()
    {
        if (Var.LastBonusLevelChoiceLevel == Var.CurrentLevel)
            ResetBoosterWeaponElement.Reset();
        if (Data.LevelState.GameStarted)
            GameController?.DeInit();
        _startSequence?.Break();
        LevelServices.DeInit();
        Data.DeInit();
        ResourcesCleaner.Clear();
    }

    private async Task StartLevel()
    {
        try
        {
            await Data.Init().WaitAsync(Alive);
            LevelInitializer.Init(Data.LevelState.Mode);
            LevelServices.Init(isGameplay: true);
            Bus.AddListener<PauseScreen.HomeButtonPressedEvent>(OnHomeButtonPressed);

            _startSequence = InitGameSequence.Create();
            if (await _startSequence.Start() is { } controller && Exists)
                await StartGame((GameController)controller);
        }
        catch (Exception exception) when (exception is not OperationCanceledException && SceneLoaderWithProgress.IsActive)
        {
            SceneLoaderWithProgress.Fail(exception);
        }
    }

    private Task StartGame(GameController controller)
    {
        GameController = controller;
        BotService.InitializeLevelData(controller);
        controller.GameLose += OnGameLose;
        controller.GameWin += OnGameWin;
        return controller.Start();
    }

    private void EndGame()
    {
        Bus.RemoveListener<PauseScreen.HomeButtonPressedEvent>(OnHomeButtonPressed);
        ScreenManager.Instance.Hide(UIScreens.GameScreen);
        if (GameController is { } controller)
        {
            controller.GameLose -= OnGameLose;
            controller.GameWin -= OnGameWin;
            controller.DeInit();
        }

        BotService.DeInitializeLevelData();
        LevelServices.CameraTransformManager.MoveSpeed *= DriftSpeed;
    }

    private void OnHomeButtonPressed(PauseScreen.HomeButtonPressedEvent pressed)
    {
        EndGame();
        LevelSceneLoader.LoadCurrentLevel();
    }

    private CommonWinLogic.WinResultData GetWinResultData() => GameController is { } played
        ? new(played.SimpleEnemiesCount, played.ArmoredEnemiesCount, played.BossEnemiesCount, played.HostagesCount)
        : default;
}
