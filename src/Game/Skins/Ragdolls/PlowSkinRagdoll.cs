using Vantors.Engine.Collision;
using Vantors.Game.ChunkElements.Plowing;
using Vantors.Game.Skins.Bodies;

namespace Vantors.Game.Skins.Ragdolls;

/// <summary>The ragdoll of a character that shoves props aside: only its plow colliders are ever solid.</summary>
public sealed class PlowSkinRagdoll : BaseSkinRagdoll
{
    public required List<Collider> PlowColliders { get; init; }

    public override void Init(BaseSkinBody body)
    {
        base.Init(body);
        body.FullCollider.Object.Add<PlowCollider>();
        body.FullCollider.IsTrigger = true;
    }

    public override void Enable(bool isEnable)
    {
        base.Enable(isEnable);
        foreach (var limb in GetColliders())
            limb.IsTrigger = true;
        PlowColliders.ForEach(collider => collider.IsTrigger = false);
    }
}
