namespace Vantors.Game.Shooting;

/// <summary>Something that reacts to a projectile and is not a character. It sits on the object of the collider that is hit.</summary>
public interface IHitTarget
{
    void Shoot(float bulletImpulse, Vector3 position, Vector3 direction);
}
