using Vantors.Engine.Collision;

namespace Vantors.Game.Skins.Bodies;

/// <summary>Where a skin's head and trunk are, and what a hit on each of its colliders means.</summary>
public class BaseSkinBody : Behaviour
{
    public required SceneObject HeadTransform { get; init; }

    /// <summary>The bone that carries the whole body's weight in a fall.</summary>
    public required SceneObject BodyTransform { get; init; }

    /// <summary>Stands for the living body, up to the neck.</summary>
    public required Collider FullCollider { get; init; }

    public required Collider HeadCollider { get; init; }

    public Collider? NeckCollider { get; init; }

    public SceneObject? TransformForShield { get; init; }

    /// <summary>None until the first fall.</summary>
    public RigidBody? HeadRigidbody => HeadTransform.Get<RigidBody>();

    /// <summary>None until the first fall.</summary>
    public RigidBody? BodyRigidbody => BodyTransform.Get<RigidBody>();

    public virtual void Init() { }

    public virtual bool IsHeadCollider(Collider target) => target.Object == HeadTransform || target.Object == NeckCollider?.Object;

    /// <summary>Whether a bullet stops in this collider.</summary>
    public virtual bool IsSolidCollider(Collider target) => true;

    public virtual void DisableHeadCollider() => HeadCollider.Enabled = false;

    public virtual void TriggerHeadCollider(bool isTrigger) => HeadCollider.IsTrigger = isTrigger;
}
