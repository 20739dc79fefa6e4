/*
 * Fits a person's skeleton with what a skin needs: animator, colliders, ragdoll and weapon mounts.
 * The constructor makes the skeleton first, since the rest hangs on its bones, and then listens
 * for the ragdoll's fall to close the eyes and start the sprawl.
 */
using Vantors.Content.Characters.Behaviours;
using Vantors.Engine.Animation;
using Vantors.Engine.Collision;

namespace Vantors.Content.Characters.Templates;

/// <summary>The frame of a skin on the <see cref="Characters.Skeleton"/> of a person.</summary>
public sealed class PersonFrame : SkinFrame
{
    /// <param name="hasSolidLimbs">Gives the limbs their colliders for life, and not only from the first fall.</param>
    public PersonFrame(SceneObject root, int layer, AnimatorController moves, bool isBroad = false, bool hasSolidLimbs = false)
        : base(root, layer)
    {
        Skeleton = new Skeleton(root);
        Animator = Skeleton.Animate(moves);
        FullCollider = root.Add(Skeleton.FullCollider(isBroad ? 0.38f : 0.32f));
        HeadCollider = Skeleton[Bone.Head].Add(Skeleton.HeadCollider());
        // With solid limbs, each limb is given its collider now. The plowing skins depend on that,
        // because they require a collider on every limb's bone while they are built.
        Ragdoll = root.Add(new Ragdoll { Limbs = hasSolidLimbs ? Skeleton.Limbs().ConvertAll(limb => limb.Shaped()) : Skeleton.Limbs() });
        root.Add(new BodyFit(FullCollider, Head));
        Ragdoll.Fell += PassOut;
    }

    public Skeleton Skeleton { get; }

    public override Animator Animator { get; }

    public override CapsuleCollider FullCollider { get; }

    public override Collider HeadCollider { get; }

    public override SceneObject Trunk => Skeleton[Bone.Chest];

    /// <summary>
    /// The right hand comes first. Each read makes a new array.
    /// </summary>
    public override SceneObject[] Hands => [Skeleton.WeaponR, Skeleton.WeaponL];

    public override Ragdoll Ragdoll { get; }

    protected override SceneObject ShieldSocket => Skeleton.ShieldSocket;

    private void PassOut()
    {
        Skeleton.CloseEyes();
        Root.Add(new Sprawl(Ragdoll, Skeleton));
    }
}
