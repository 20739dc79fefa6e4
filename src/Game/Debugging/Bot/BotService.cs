using Vantors.Game.LevelFlow;
using Vantors.Game.State;

namespace Vantors.Game.Debugging.Bot;

/// <summary>The automatic test player: arms each level, answers its win or loss, and quits the game when its time is up.</summary>
public sealed class BotService : Behaviour
{
    private BotConfig _botConfig = null!;
    private IGameController? _controller;
    private float _startUpTime;

    public static bool IsActive => Instance is not null;

    private static BotService? Instance => Run.State<Seat>().Service is { Exists: true } service ? service : null;

    /// <summary>Call before the level subscribes its own handlers: the test player judges a loss before it has been counted.</summary>
    public static void InitializeLevelData(IGameController gameController) => Instance?.Bind(gameController);

    public static void DeInitializeLevelData() => Instance?.Unbind();

    protected override void OnCreate()
    {
        if (IsActive)
        {
            Enabled = false;
            Object.Destroy();
            return;
        }

        Run.State<Seat>().Service = this;
        Object.SurvivesSceneChange = true;
        _botConfig = GlobalSettings.GetBotConfig();
        _startUpTime = Time.Now;
    }

    protected override void OnUpdate()
    {
        _startUpTime += Time.Delta;
        if (_startUpTime >= _botConfig.Time)
            new TimeoutCommand().Execute();
    }

    private void Bind(IGameController controller)
    {
        _controller = controller;
        controller.GameWin += OnGameWin;
        controller.GameLose += OnGameLose;
        new SetupPlayerCommand(Data.LevelState.Mode).Execute();
    }

    private void Unbind()
    {
        new CleanupPlayerCommand(Data.LevelState.Mode).Execute();
        _controller?.GameWin -= OnGameWin;
        _controller?.GameLose -= OnGameLose;
        _controller = null;
    }

    private void OnGameWin()
    {
        TopUpShields();

        // A classic level's own win logic goes on to the next level; a second step here would skip one.
        if (!Data.LevelState.Mode.IsClassic)
            new StartNextLevelCommand().Execute();
    }

    private void OnGameLose()
    {
        TopUpShields();
        IBotCommand wayOut = Var.LevelAttempt > _botConfig.Attempt ? new SkipCommand() : new RestartLevelCommand();
        wayOut.Execute();
    }

    private void TopUpShields()
    {
        if (Var.ShieldBoosterCount == 0)
            new AddShieldCommand(_botConfig.ShieldsNumber).Execute();
    }

    private sealed class Seat
    {
        public BotService? Service { get; set; }
    }
}
