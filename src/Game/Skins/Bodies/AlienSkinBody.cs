using Vantors.Engine.Collision;

namespace Vantors.Game.Skins.Bodies;

/// <summary>A body whose big, soft head is made of several colliders, none of which stops a bullet.</summary>
public sealed class AlienSkinBody : BaseSkinBody
{
    public required List<Collider> HeadColliders { get; init; }

    public override bool IsHeadCollider(Collider target) => HeadColliders.Contains(target) || target == NeckCollider;

    public override bool IsSolidCollider(Collider target) => !HeadColliders.Contains(target);

    public override void DisableHeadCollider() => HeadColliders.ForEach(collider => collider.Enabled = false);

    public override void TriggerHeadCollider(bool isTrigger) => HeadColliders.ForEach(collider => collider.IsTrigger = isTrigger);
}
