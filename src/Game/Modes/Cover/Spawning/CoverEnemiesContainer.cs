using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.Cover.Spawning;

/// <summary>The chasers who have been spawned since it was made and still live, oldest first.</summary>
public sealed class CoverEnemiesContainer
{
    public CoverEnemiesContainer(CancellationToken owner)
    {
        GlobalEventDispatcher.Instance.AddListener<EnemySpawnedEvent>(spawn => Enemies.Add(spawn.Enemy), owner);
        GlobalEventDispatcher.Instance.AddListener<EnemyKilled>(kill => Enemies.Remove(kill.Enemy), owner);
        owner.Register(Enemies.Clear);
    }

    public List<EnemyRunnerController> Enemies { get; } = [];
}
