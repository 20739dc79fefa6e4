using Vantors.Game.Config.Worlds;
using Vantors.Game.Services;

namespace Vantors.Game.State;

/// <summary>What is known about the current level and never saved. Mode and world stay until the next level's are chosen.</summary>
public sealed class LevelState
{
    public GameMode Mode { get; set; }

    public int LevelNumber { get; set; }

    /// <summary>True from the level's start to the end of its scene.</summary>
    public bool LevelStarted { get; private set; }

    /// <summary>True while the level is being played, as opposed to its menu.</summary>
    public bool GameStarted { get; private set; }

    /// <summary>The level's intro animation has been triggered.</summary>
    public bool LevelStartAnimation { get; private set; }

    public int CountKillEnemyCameras { get; set; }

    public IWorldInfo? World { get; set; }

    public void InitLevel()
    {
        LevelStarted = true;
        LevelNumber = Var.CurrentLevel;
        CountKillEnemyCameras = 0;
        GlobalEventDispatcher.Instance.Dispatch(new LevelStartedEvent());
    }

    public void DeInitLevel() => (LevelStarted, LevelStartAnimation) = (false, false);

    public void InitGame() => GameStarted = true;

    public void DeInitGame() => GameStarted = false;

    public void OnLevelStartAnimation() => LevelStartAnimation = true;

    /// <summary>Ends with the scene, so that nothing of one level waits for the next one's game.</summary>
    public async Task WaitForGameStart() => await Wait.Until(() => GameStarted, Scene.Alive);
}
