using Vantors.Engine.Collision;
using Vantors.Game.Skins.Bodies;

namespace Vantors.Game.Skins.Ragdolls;

/// <summary>Switches a skin between animation and physics. The limbs' bodies and joints are data until the first fall.</summary>
public abstract class BaseSkinRagdoll : Behaviour
{
    public required Ragdoll Ragdoll { get; init; }

    /// <summary>A limb is held fast, as by a bolt.</summary>
    public bool IsHung => Ragdoll.Bodies.Any(static limb => limb.IsPinned);

    protected BaseSkinBody Body { get; private set; } = null!;

    public virtual void Init(BaseSkinBody body) => Body = body;

    public virtual void Enable(bool isEnable)
    {
        if (isEnable)
            Ragdoll.Fall();
        else
            Ragdoll.Freeze(keepColliders: true);
    }

    /// <summary>Stops the fall, and answers whether the body had come to rest.</summary>
    public virtual bool Deactivate()
    {
        Enable(false);
        return true;
    }

    public void SetVelocity(Vector3 velocity) => Ragdoll.SetVelocity(velocity);

    public IReadOnlyList<RigidBody> GetRigidbodies() => Ragdoll.Bodies;

    public IReadOnlyList<Collider> GetColliders() => Ragdoll.Colliders;
}
