using Vantors.Engine.Collision;
using Vantors.Game.Shooting;

namespace Vantors.Game.ChunkElements.Bodies;

/// <summary>One stone of a statue. The statue collapses from the stone that is hit.</summary>
public sealed class StatuePiece : Behaviour, IHitTarget, IExplosionTarget, IChainLink
{
    public required RigidBody Rigidbody { get; init; }

    public float ActivationRadius { get; init; }

    /// <summary>In the piece's own space.</summary>
    public Vector3 ActivationCenter { get; init; }

    /// <summary>While this key piece stands, the piece falls alone.</summary>
    public StatuePiece? ConnectedPieceToActivateOthers { get; init; }

    public bool IsActivated { get; private set; }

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

    public void Activate()
    {
        if (IsActivated)
            return;

        IsActivated = true;
        Rigidbody.Release();
        if (ConnectedPieceToActivateOthers is not { IsActivated: false })
            Run.State<ChainReaction<StatuePiece>>().Spread(Object.TransformPoint(ActivationCenter), ActivationRadius);
    }
}
