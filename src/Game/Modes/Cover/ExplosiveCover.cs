using Vantors.Game.ChunkElements;

namespace Vantors.Game.Modes.Cover;

/// <summary>An explosive of a chase, where many go off together: each in its own time.</summary>
public sealed class ExplosiveCover : Explosive
{
    private const float NextExplosionDelayBias = 0.1f;

    public override float GetExplosionDelay() => ExplosionDelay + Rand.Range(-NextExplosionDelayBias, NextExplosionDelayBias);
}
