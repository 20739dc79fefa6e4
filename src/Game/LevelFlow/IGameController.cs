namespace Vantors.Game.LevelFlow;

/// <summary>Runs the play of one level, from the end of its start sequence until it is won or lost.</summary>
public interface IGameController
{
    event Action? GameLose;

    event Action? GameWin;

    bool IsStarted { get; }

    bool CanShoot { get; set; }

    /// <summary>The win is decided and about to be announced.</summary>
    bool WinSequenceStarted { get; }

    Task Start();

    void Update();

    void LateUpdate();

    void DeInit();
}
