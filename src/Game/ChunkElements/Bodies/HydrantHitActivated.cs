using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting;

namespace Vantors.Game.ChunkElements.Bodies;

/// <summary>A hydrant that a shot or a blast knocks off its jet of water.</summary>
public sealed class HydrantHitActivated : RigidbodyActivatedBase, IHitTarget, IExplosionTarget
{
    public required PoolItemType WaterFx { get; init; }

    /// <summary>Where the water comes out. It looks along the jet.</summary>
    public required SceneObject ParticleSpawnPos { get; init; }

    public float ForcePower { get; init; } = 5;

    public void Shoot(float bulletImpulse, Vector3 position, Vector3 direction)
    {
        Activate();
        Rigidbody.AddShot(ForcePower, Rigidbody.Object.Position, ParticleSpawnPos.Forward);
    }

    public void Explode(Explosive bomb, float explosionRadius)
    {
        Activate();
        Rigidbody.AddBlast(bomb, upwardModifier: 0);
    }

    protected override void OnActivated() => Gush().Forget(this);

    private async Task Gush()
    {
        await ParticleSpawnPos.SpawnEffect(WaterFx).WaitAsync(Alive);
        base.OnActivated();
    }
}
