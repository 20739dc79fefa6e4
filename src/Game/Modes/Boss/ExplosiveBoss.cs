using Vantors.Game.ChunkElements;
using Vantors.Game.Services;
using Vantors.Game.Services.Pooling;

namespace Vantors.Game.Modes.Boss;

/// <summary>An explosive of an arena, which has a lamp only now and then.</summary>
public sealed class ExplosiveBoss : Explosive
{
    public override PoolItemType GetExplosionPrefab() =>
        LevelServices.Mode?.ExplosionLight.GetPrefab(base.GetExplosionPrefab()) ?? base.GetExplosionPrefab();
}
