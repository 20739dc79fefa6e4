using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Modes.DestroyBoss.Services;

namespace Vantors.Game.Modes.DestroyBoss.Floors;

/// <summary>Makes the dead chasers fall with the street.</summary>
public sealed class DeadEnemyFallService : IDestroyBossService
{
    public void Init() => EventBus.AddListener<EnemyKilled>(dead => dead.Enemy.Object.Add<FloorObject>(), Scene.Alive);
}
