using Vantors.Game.Shooting;

namespace Vantors.Game.ChunkElements.Bodies;

/// <summary>A prop that a shot wakes and pushes.</summary>
public sealed class RigidbodyHitActivated : RigidbodyActivatedBase, IHitTarget
{
    public void Shoot(float bulletImpulse, Vector3 position, Vector3 direction)
    {
        Activate();
        Rigidbody.AddShot(bulletImpulse, position, direction);
    }
}
