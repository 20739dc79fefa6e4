using Vantors.Engine.Collision;

namespace Vantors.Content.Characters.Behaviours;

/// <summary>
/// A person's last effort: for a moment after the fall begins, the muscles throw arms and legs wide and arch the back. Without it
/// a body that is pushed in the middle folds up like a towel.
/// </summary>
internal sealed class Sprawl(Ragdoll ragdoll, Skeleton skeleton) : Behaviour
{
    private const float Seconds = 1.5f;

    /// <summary>The share of the way to the pose that a joint wants to go in a second.</summary>
    private const float Haste = 16;

    /// <summary>How quickly, per second, the muscles win over the swing that a limb has.</summary>
    private const float Strength = 90;

    private static readonly (Bone Bone, Quaternion Turn)[] Spread =
    [
        (Bone.Chest, Quaternion.Euler(-14, 0, 0)),
        (Bone.Head, Quaternion.Euler(-16, 0, 0)),
        (Bone.UpperArmR, Quaternion.Euler(-15, 0, 115)),
        (Bone.UpperArmL, Quaternion.Euler(-15, 0, -95)),
        (Bone.LowerArmR, Quaternion.Euler(-35, 0, 0)),
        (Bone.LowerArmL, Quaternion.Euler(-20, 0, 0)),
        (Bone.UpperLegR, Quaternion.Euler(-16, 0, 20)),
        (Bone.UpperLegL, Quaternion.Euler(10, 0, -20)),
        (Bone.LowerLegR, Quaternion.Euler(40, 0, 0)),
        (Bone.LowerLegL, Quaternion.Euler(18, 0, 0)),
    ];

    private float _age;

    protected override void OnPhysicsStep()
    {
        _age += Time.FixedStep;
        if (_age >= Seconds || !ragdoll.IsFalling)
        {
            Destroy();
            return;
        }

        var effort = 1 - MathF.Exp(-Strength * (1 - Ease.InQuad.At(_age / Seconds)) * Time.FixedStep);
        foreach (var (bone, turn) in Spread)
        {
            // A limb that is pinned to a thing goes with it when that thing bursts.
            if (skeleton[bone].Get<RigidBody>() is not { } limb || skeleton[bone.Parent!.Value].Get<RigidBody>() is not { } holder)
            {
                Destroy();
                return;
            }

            Strain(limb, holder, turn, effort);
        }
    }

    /// <summary>Turns a limb against the one that it hangs on, the lighter of the two more.</summary>
    private static void Strain(RigidBody limb, RigidBody holder, Quaternion turn, float effort)
    {
        var way = holder.Object.Rotation * turn * limb.Object.Rotation.Inverted;
        var wanted = way.AsVector4().AsVector3() * float.CopySign(2 * Haste, way.W);
        var change = (wanted - (limb.AngularVelocity - holder.AngularVelocity)) * effort / (limb.Mass + holder.Mass);
        limb.AngularVelocity += change * holder.Mass;
        holder.AngularVelocity -= change * limb.Mass;
    }
}
