namespace Vantors.Game.LevelFlow;

/// <summary>Runs the play phase of a level and decides how it ends.</summary>
public interface IGameController
{
    event Action? GameLose;

    event Action? GameWin;

    /// <summary>Its start has completed.</summary>
    bool IsStarted { get; }

    bool CanShoot { get; set; }

    /// <summary>The win is decided, and will be announced in a moment.</summary>
    bool WinSequenceStarted { get; }

    Task Start();

    void Update();

    void LateUpdate();

    void DeInit();
}
