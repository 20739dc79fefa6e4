namespace Vantors.Game.Skins.Ragdolls;

/// <summary>The ragdoll of the gunner and the classic characters. While it does not fall, its limbs can be shot but push nothing.</summary>
public sealed class PlayerSkinRagdoll : BaseSkinRagdoll
{
    public override void Enable(bool isEnable)
    {
        base.Enable(isEnable);
        Body.TriggerHeadCollider(!isEnable);
        foreach (var limb in GetColliders())
            limb.IsTrigger = !isEnable;
    }
}
