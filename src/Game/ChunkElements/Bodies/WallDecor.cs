using Vantors.Engine.Collision;
using Vantors.Game.Shooting;

namespace Vantors.Game.ChunkElements.Bodies;

/// <summary>A picture or a sign, which a shot pulls off its wall toward the shooter.</summary>
public sealed class WallDecor : Behaviour, IHitTarget, IExplosionTarget
{
    public void Shoot(float bulletImpulse, Vector3 position, Vector3 direction) => Free().AddShot(2 * bulletImpulse, position, -direction);

    public void Explode(Explosive bomb, float explosionRadius) => Free().AddBlast(bomb, upwardModifier: 0, ForceMode.Impulse);

    private RigidBody Free()
    {
        var body = Object.Require<RigidBody>();
        body.Release();
        return body;
    }
}
