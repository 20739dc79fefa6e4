using Vantors.Game.Modes.Cover.Runners;

namespace Vantors.Game.Modes.Cover.Spawning;

/// <summary>The chasers who have been spawned since it was made and still live, oldest first.</summary>
public sealed class CoverEnemiesContainer
{
    public CoverEnemiesContainer(CancellationToken owner)
    {
        EventBus.AddListener<EnemySpawnedEvent>(spawn => Enemies.Add(spawn.Enemy), owner);
        EventBus.AddListener<EnemyKilled>(kill => Enemies.Remove(kill.Enemy), owner);
        owner.Register(Enemies.Clear);
    }

    public List<EnemyRunnerController> Enemies { get; } = [];
}
