using Vantors.Game.Services.Pooling;

namespace Vantors.Game.ChunkElements.Dressing;

/// <summary>Shows a pooled effect the first time that its object shows.</summary>
public sealed class StartParticleEffect : Behaviour
{
    public required PoolItemType Effect { get; init; }

    protected override void OnEnable()
    {
        PoolManager.SpawnObject(Effect, Object.Position, Quaternion.Identity).Forget(this);
        Destroy();
    }
}
