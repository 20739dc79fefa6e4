namespace Vantors.Game.LevelFlow;

/// <summary>What a level's scene does about its result.</summary>
public interface ILevelController
{
    /// <summary>Null until the start sequence has made it.</summary>
    IGameController? Game { get; }

    void OnGameWin();

    void OnGameLose();
}
