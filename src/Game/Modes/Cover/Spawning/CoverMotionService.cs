using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Services;
using Vantors.Game.Skins.Animators;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Spawning;

/// <summary>Serves the two debug switches for crowds: twice the waves, or one huge wave of runners that are made cheap.</summary>
public sealed class CoverMotionService : IMotionService
{
    public void Init()
    {
        if (GlobalSettings.HugeCrowds)
            StartHugeCrowds(Scene.FindAll<Spawner>());
        else if (GlobalSettings.EnemiesSpawnCountX2)
            DoubleWaves(Scene.FindAll<Spawner>());
    }

    public void DeInit() => EventBus.RemoveListener<EnemySpawnedEvent>(Lighten);

    private static void DoubleWaves(List<Spawner> spawners)
    {
        foreach (var spawner in spawners.Where(spawner => !spawner.IsArmored))
            spawner.SetupSpawnCount(spawner.SpawnCount * 2, spawner.SpawnEnemiesCount);
    }

    private static void StartHugeCrowds(List<Spawner> spawners)
    {
        EventBus.AddListener<EnemySpawnedEvent>(Lighten, Scene.Alive);
        foreach (var spawner in spawners.Where(spawner => !spawner.IsArmored))
        {
            spawner.SetupSpawnCount(1, GlobalSettings.CrowdSize / spawners.Count);
            spawner.Object.GetOrAdd<SpawnerPath>();
        }
    }

    private static void Lighten(EnemySpawnedEvent spawned)
    {
        var runner = spawned.Enemy;
        runner.CanFall = false;
        (runner.Enemy as CoverEnemy)?.DisableSecondaryColliders();
        runner.Rigidbody.Enabled = false;
        FreezeWhenFar(runner).Forget(runner);
    }

    private static async Task FreezeWhenFar(EnemyRunnerController runner)
    {
        await Wait.Until(() => runner.Animator is not null, runner.Alive);
        if (runner.Enemy is Killable character)
            runner.Object.Add<AnimatorDistanceController>().Init(runner.Animator!, character);
    }
}
