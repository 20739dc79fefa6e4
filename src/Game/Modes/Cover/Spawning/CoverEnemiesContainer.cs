using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.Cover.Spawning;

/// <summary>The chasers who have been spawned since it was made and still live, oldest first.</summary>
public sealed class CoverEnemiesContainer
{
    public CoverEnemiesContainer()
    {
        Bus.AddListener<EnemySpawnedEvent>(OnSpawned);
        Bus.AddListener<EnemyKilled>(OnKilled);
    }

    public List<EnemyRunnerController> Enemies { get; } = [];

    private static GlobalEventDispatcher Bus => GlobalEventDispatcher.Instance;

    public void DeInit()
    {
        Bus.RemoveListener<EnemySpawnedEvent>(OnSpawned);
        Bus.RemoveListener<EnemyKilled>(OnKilled);
        Enemies.Clear();
    }

    private void OnSpawned(EnemySpawnedEvent spawn) => Enemies.Add(spawn.Enemy);

    private void OnKilled(EnemyKilled kill) => Enemies.Remove(kill.Enemy);
}
