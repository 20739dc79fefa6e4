using Vantors.Game.Shooting;

namespace Vantors.Game.ChunkElements.Breakables;

/// <summary>A prop to which a shot and a blast are the same.</summary>
public abstract class HitCounter : Behaviour, IHitTarget, IExplosionTarget
{
    public void Shoot(float bulletImpulse, Vector3 position, Vector3 direction) => ApplyDamage();

    public void Explode(Explosive bomb, float explosionRadius) => ApplyDamage();

    protected abstract void ApplyDamage();
}
