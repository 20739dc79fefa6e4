using Vantors.Engine.Drawing.Effects;

namespace Vantors.Game.Services.Pooling;

/// <summary>A pooled effect: it starts its particles at every spawn, at the scale that it was made with.</summary>
public sealed class PoolItemParticleSystem : PoolItemTime
{
    private Vector3 _localScale;

    /// <summary>Whether a spawn plays the systems, or only emits one particle from each.</summary>
    public bool PlayFullTime { get; init; } = true;

    public required ParticleSystem[] ParticleSystems { get; init; }

    public override void PrepareSpawn()
    {
        base.PrepareSpawn();
        Object.LocalScale = _localScale;
        foreach (var system in ParticleSystems)
        {
            if (PlayFullTime)
                system.Play();
            else
                system.Emit(1);
        }
    }

    public override void ReturnToPool()
    {
        foreach (var system in ParticleSystems)
            system.Clear();
        base.ReturnToPool();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _localScale = Object.LocalScale;
    }
}
