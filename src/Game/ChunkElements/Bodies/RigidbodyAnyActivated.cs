using Vantors.Game.Shooting;

namespace Vantors.Game.ChunkElements.Bodies;

/// <summary>A prop that a shot, a blast or a neighbour wakes, so that a stack comes down as one.</summary>
public sealed class RigidbodyAnyActivated : RigidbodyActivatedBase, IHitTarget, IExplosionTarget, IChainLink
{
    public float ActivationRadius { get; init; }

    /// <summary>In the prop's own space.</summary>
    public Vector3 ActivationCenter { get; init; }

    public void Shoot(float bulletImpulse, Vector3 position, Vector3 direction)
    {
        Activate();
        Rigidbody.AddShot(bulletImpulse, position, direction);
    }

    public void Explode(Explosive bomb, float explosionRadius)
    {
        Activate();
        Rigidbody.AddBlast(bomb);
    }

    void IChainLink.Activate() => Activate();

    protected override void OnActivated()
    {
        Run.State<ChainReaction<RigidbodyAnyActivated>>().Spread(Object.TransformPoint(ActivationCenter), ActivationRadius);
        base.OnActivated();
    }
}
