namespace Vantors.Game.LevelFlow;

/// <summary>Runs the play of one level, from the end of its start sequence until it is won or lost.</summary>
public interface IGameController
{
    event Action? GameLose;

    event Action? GameWin;

    bool IsStarted { get; }

    bool CanShoot { get; set; }

    /// <summary>The level is won or lost: nothing calls for a shot any more.</summary>
    bool IsDecided { get; }

    /// <summary>The win is about to be announced. A classic level can still be lost until then.</summary>
    bool WinSequenceStarted { get; }

    Task Start();

    void Update();

    void LateUpdate();

    void DeInit();
}
