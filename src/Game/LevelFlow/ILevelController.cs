namespace Vantors.Game.LevelFlow;

/// <summary>What a level's scene does about its result.</summary>
public interface ILevelController
{
    void OnGameWin();

    void OnGameLose();
}
