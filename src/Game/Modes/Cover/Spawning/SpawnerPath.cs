using Vantors.Engine.Collision;
using Vantors.Engine.Navigation;
using Vantors.Game.Modes.Cover.Runners;

namespace Vantors.Game.Modes.Cover.Spawning;

/// <summary>Finds one path from its spawner to the finish and gives it to all of that spawner's chasers, for huge crowds.</summary>
public sealed class SpawnerPath : Behaviour
{
    private const float ObstacleDisableRadius = 4;
    private const int MostColliders = 64;

    private readonly NavPath _path = new();

    protected override void OnStart() => FindPath(Object.Require<Spawner>()).Forget(this);

    private async Task FindPath(Spawner spawner)
    {
        spawner.OnSpawn += OnSpawn;
        Log.Info($"Spawner: {Object.Name} disable {DisableObstacles()} obstacles");
        await Wait.NextFrame(Alive);

        var finish = Object.GetInParents<CoverPatternController>()!.Finish.Object.Position;
        if (NavMesh.SamplePosition(spawner.SpawnPosition, 1, out var from) && NavMesh.SamplePosition(finish, 2, out var to))
            NavMesh.CalculatePath(from, to, _path);
        Log.Info($"Spawner: {Object.Name} find path with {_path.Corners.Count} corners");
    }

    private int DisableObstacles()
    {
        var near = new Collider[MostColliders];
        var obstacles = near.Take(Physics.OverlapSphere(Object.Position, ObstacleDisableRadius, near))
            .Select(collider => collider.Object.Get<NavObstacle>())
            .Where(obstacle => obstacle is { Enabled: true })
            .Distinct()
            .ToList();
        obstacles.ForEach(obstacle => obstacle!.Enabled = false);
        return obstacles.Count;
    }

    private void OnSpawn(EnemyRunnerController runner)
    {
        if (Exists && _path.Corners.Count > 0)
            runner.SetNavMeshPath(_path);
    }
}
