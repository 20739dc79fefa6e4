using Vantors.Game.ChunkElements;
using Vantors.Game.Services;
using Vantors.Game.Services.Pooling;

namespace Vantors.Game.Modes.Cover;

/// <summary>An explosive of a chase, where many go off together: each in its own time, and only now and then with a lamp.</summary>
public sealed class ExplosiveCover : Explosive
{
    private const float NextExplosionDelayBias = 0.1f;

    public override float GetExplosionDelay() => ExplosionDelay + Rand.Range(-NextExplosionDelayBias, NextExplosionDelayBias);

    public override PoolItemType GetExplosionPrefab() =>
        LevelServices.Mode?.ExplosionLight.GetPrefab(base.GetExplosionPrefab()) ?? base.GetExplosionPrefab();
}
