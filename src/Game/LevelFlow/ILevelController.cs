namespace Vantors.Game.LevelFlow;

/// <summary>What a level's scene does about its result.</summary>
public interface ILevelController
{
    /// <summary>Null until the start sequence has made it.</summary>
    IGameController? Game { get; }

    /// <summary>A chase or a fight with a giant is won or lost: nothing calls for a shot any more. A classic level never says so.</summary>
    bool IsDecided => Game is { IsStarted: false };

    void OnGameWin();

    void OnGameLose();
}
