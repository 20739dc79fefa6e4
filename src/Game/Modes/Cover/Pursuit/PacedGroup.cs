using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Modes.Cover.Runners;

namespace Vantors.Game.Modes.Cover.Pursuit;

/// <summary>The chasers of one kind, and those among them who are speeding up.</summary>
internal sealed class PacedGroup(EnemyReachController reach) : IComparer<EnemyRunnerController>
{
    private readonly List<EnemyRunnerController> _queue = [];
    private readonly Dictionary<EnemyRunnerController, EnemyAccelerationData> _accelerated = [];

    public void Add(EnemyRunnerController enemy) => _queue.Add(enemy);

    /// <summary>Whoever stops speeding up keeps the speed that it has reached.</summary>
    public void Remove(EnemyRunnerController enemy)
    {
        _queue.Remove(enemy);
        _accelerated.Remove(enemy);
    }

    /// <summary>Nearest to the hostage first, and those who have no path last.</summary>
    public int Compare(EnemyRunnerController? a, EnemyRunnerController? b) => PlaceOf(a!).CompareTo(PlaceOf(b!));

    public void UpdateAcceleratedEnemies(int maxCount, float reachTime)
    {
        var range = CoverDifficultyConfig.AccelerateHostageDistance;
        foreach (var enemy in _accelerated.Keys)
        {
            if (enemy.IsStun() || GetDistanceToAgent(enemy) > range)
                _accelerated.Remove(enemy);
        }

        _queue.Sort(this);
        foreach (var enemy in _queue)
        {
            var distance = GetDistanceToAgent(enemy);
            if (distance > range || _accelerated.Count >= maxCount)
                break;

            var gapThen = distance + (reach.Agents[0].NavMeshAgent.Speed - enemy.NavMeshAgent.Speed) * reachTime;
            if (!enemy.IsStun())
                _accelerated.TryAdd(enemy, new EnemyAccelerationData(2 * gapThen / (reachTime * reachTime), Time.FrameCount));
        }
    }

    public void UpdateEnemiesSpeed(float maxSpeed)
    {
        foreach (var (enemy, (acceleration, chosenFrame)) in _accelerated)
        {
            if (acceleration > 0 && chosenFrame != Time.FrameCount && !enemy.IsStun())
                enemy.NavMeshAgent.Speed = MathF.Min(enemy.NavMeshAgent.Speed + acceleration * Time.Delta, maxSpeed);
        }
    }

    private float GetDistanceToAgent(EnemyRunnerController enemy) => reach.GetDistanceToMainAgent(enemy);

    private float PlaceOf(EnemyRunnerController enemy) => enemy.NavMeshAgent.HasPath ? GetDistanceToAgent(enemy) : float.MaxValue;

    private readonly record struct EnemyAccelerationData(float Acceleration, int ChosenFrame);
}
