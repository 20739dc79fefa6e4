using Vantors.Game.LevelFlow;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Services;
using Vantors.Game.Shooting;
using Vantors.Game.Shooting.Aiming;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Modes;

/// <summary>The play of a level that brings its own cameras. It is decided once: a win or a loss rules out every later one.</summary>
public abstract class ModeGameController : IGameController
{
    private readonly CancellationTokenSource _playing = new();
    private GameControllerShooting? _shooting;
    private bool _isGameOver;

    public event Action? GameLose;

    public event Action? GameWin;

    public bool IsStarted { get; private set; }

    public bool CanShoot { get; set; }

    public bool WinSequenceStarted { get; private set; }

    public bool IsDecided => _isGameOver || WinSequenceStarted;

    /// <summary>The gun in play; null before the start.</summary>
    public DirectShooter? Shooter => ShootComponent?.Shooter;

    /// <summary>Owns what ends with <see cref="DeInit"/>.</summary>
    protected CancellationToken Playing => _playing.Token;

    protected BaseShootComponent? ShootComponent => _shooting?.Component;

    public Task Start()
    {
        GameServices.Init();
        Data.SceneLinks.WeaponHolder.SetCoverModeCustomPosition();
        Begin();
        new GameControllerExplosions().Listen(Playing);
        _shooting = new GameControllerShooting(CreateShootComponent, Playing);
        RuntimePerformance.StartGame();

        // Last, so that a start that fails leaves no game to be stepped.
        Data.LevelState.InitGame();
        IsStarted = true;
        return Task.CompletedTask;
    }

    /// <summary>Lets the player shoot, and shows what they aim with.</summary>
    public void OpenFire()
    {
        if (IsDecided || Playing.IsCancellationRequested)
            return;

        CanShoot = true;
        AimScreens.ShowCrosshair();
        AimScreens.ShowAimCursor();
    }

    public void Update()
    {
        if (!IsStarted)
            return;

        GameServices.Update();
        ShootComponent?.Update();
        RuntimePerformance.UpdateGame();
    }

    public void LateUpdate() => ShootComponent?.LateUpdate();

    public void DeInit()
    {
        CanShoot = false;
        IsStarted = false;
        _playing.Cancel();
        GameServices.DeInit();
        Data.LevelState.DeInitGame();
        RuntimePerformance.EndGame();
    }

    /// <summary>Sets up what the mode adds, and listens, while <see cref="Playing"/>, for what decides its level.</summary>
    protected abstract void Begin();

    protected abstract BaseShootComponent CreateShootComponent(bool isAutomatic);

    /// <summary>Ends the play as won, unless it is decided.</summary>
    protected bool TryWin()
    {
        if (IsDecided)
            return false;

        WinSequenceStarted = true;
        EndGame();
        return true;
    }

    /// <summary>Ends the play as lost, unless it is decided.</summary>
    protected bool TryLose()
    {
        if (IsDecided)
            return false;

        _isGameOver = true;
        EndGame();
        return true;
    }

    /// <summary>A result that comes beneath a pause waits for its end, and comes to nothing if the player has left the level.</summary>
    protected void Announce(Action result) => PauseLogic.WhenResumed(() =>
    {
        if (!Playing.IsCancellationRequested)
            result();
    });

    protected void InvokeGameWin() => GameWin?.Invoke();

    protected virtual void InvokeGameLose() => GameLose?.Invoke();

    protected virtual void EndGame()
    {
        CanShoot = false;
        IsStarted = false;
        ShootComponent?.EndGame();
        AimScreens.Hide();
        Replay.StopAll();
    }
}
