using Vantors.Content.Characters.Moves;
using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Game;
using Vantors.Game.Skins;
using Vantors.Game.Skins.Animators;
using Vantors.Game.Skins.Bodies;
using Vantors.Game.Skins.Choice;
using Vantors.Game.Skins.Effects;
using Vantors.Game.Skins.Meshes;
using Vantors.Game.Skins.Ragdolls;
using Vantors.Game.Skins.Weapons;

namespace Vantors.Content.Characters.Templates;

/// <summary>What all skins have in common: a skeleton, the colliders of the living body, and a ragdoll.</summary>
public sealed class SkinFrame
{
    public SkinFrame(SceneObject root, int layer, AnimatorController moves)
    {
        (root.Layer, root.Tag) = (layer, Tags.KillableRagdoll);
        Root = root;
        Skeleton = new Skeleton(root);
        Animator = Skeleton.Animate(moves);
        FullCollider = root.Add(Skeleton.FullCollider(moves == EnemyMoves.Broad ? 0.38f : 0.32f));
        HeadCollider = Head.Add(Skeleton.HeadCollider());
        root.Add(new BodyFit(FullCollider, Head));
    }

    public SceneObject Root { get; }

    public Skeleton Skeleton { get; }

    public Animator Animator { get; }

    public CapsuleCollider FullCollider { get; }

    public Collider HeadCollider { get; }

    public SceneObject Head => Skeleton[Bone.Head];

    public SceneObject Hips => Skeleton[Bone.Hips];

    public SceneObject[] Hands => [Skeleton.WeaponR, Skeleton.WeaponL];

    public BaseSkinBody PlainBody() => new()
    {
        HeadTransform = Head,
        BodyTransform = Hips,
        FullCollider = FullCollider,
        HeadCollider = HeadCollider,
        TransformForShield = Skeleton.ShieldSocket,
    };

    public ConfigurableSkinBody BodyFrom(ConfigurableSkinSourceBase source) =>
        new() { HeadTransform = Head, BodyTransform = Hips, FullCollider = FullCollider, HeadCollider = HeadCollider, Source = source };

    /// <summary>Puts the parts on the skin and links them in its container.</summary>
    public void Assemble(
        BaseSkinMeshRenderer meshes,
        BaseSkinAnimator animator,
        BaseSkinEffects? effects = null,
        BaseSkinBody? body = null,
        BaseSkinWeapon? weapon = null)
    {
        var ragdoll = Root.Add(new Ragdoll { Limbs = Skeleton.Limbs() });
        var parts = Root.AddChild("Parts");
        Root.Add(new SkinContainer
        {
            Body = parts.Add(body ?? PlainBody()),
            MeshRenderer = parts.Add(meshes),
            Effects = parts.Add(effects ?? new BaseSkinEffects()),
            SkinAnimator = parts.Add(animator),
            Ragdoll = parts.Add(new PlayerSkinRagdoll { Ragdoll = ragdoll }),
            Weapon = weapon is null ? null : parts.Add(weapon),
        });
    }
}
