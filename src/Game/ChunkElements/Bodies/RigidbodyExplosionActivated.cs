using Vantors.Game.Shooting;

namespace Vantors.Game.ChunkElements.Bodies;

/// <summary>A prop that only a blast wakes.</summary>
public sealed class RigidbodyExplosionActivated : RigidbodyActivatedBase, IExplosionTarget
{
    public bool IgnoreExplosionForce { get; init; }

    /// <summary>Grenades and rockets leave it alone.</summary>
    public bool IgnoreExplosionFromBullets { get; init; }

    public void Explode(Explosive bomb, float explosionRadius)
    {
        if (IgnoreExplosionFromBullets && bomb.IsBulletExplosion)
            return;

        Activate();
        if (!IgnoreExplosionForce)
            Rigidbody.AddBlast(bomb);
    }
}
