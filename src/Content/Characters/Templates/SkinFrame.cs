using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Game;
using Vantors.Game.Skins;
using Vantors.Game.Skins.Animators;
using Vantors.Game.Skins.Bodies;
using Vantors.Game.Skins.Choice;
using Vantors.Game.Skins.Effects;
using Vantors.Game.Skins.Ragdolls;

namespace Vantors.Content.Characters.Templates;

/// <summary>
/// What all skins have in common: bones, the colliders of the living body, and a ragdoll. Each build of body has a frame of its own.
/// </summary>
public abstract class SkinFrame
{
    protected SkinFrame(SceneObject root, int layer)
    {
        root.Layer = layer;
        root.Tag = Tags.KillableRagdoll;
        Root = root;
    }

    public SceneObject Root { get; }

    /// <summary>Stands on the root of the bones.</summary>
    public abstract Animator Animator { get; }

    public abstract Collider FullCollider { get; }

    /// <summary>Sits on the bone of the head.</summary>
    public abstract Collider HeadCollider { get; }

    /// <summary>The bone that a shot at the body pushes.</summary>
    public abstract SceneObject Trunk { get; }

    /// <summary>Where guns go, the first gun's place first.</summary>
    public abstract SceneObject[] Hands { get; }

    public abstract Ragdoll Ragdoll { get; }

    public SceneObject BonesRoot => Animator.Object;

    public SceneObject Head => HeadCollider.Object;

    protected virtual SceneObject? ShieldSocket => null;

    public BaseSkinBody PlainBody() => new()
    {
        HeadTransform = Head,
        BodyTransform = Trunk,
        FullCollider = FullCollider,
        HeadCollider = HeadCollider,
        TransformForShield = ShieldSocket,
    };

    public ConfigurableSkinBody BodyFrom(ConfigurableSkinSourceBase source, bool bursts = false) => new()
    {
        HeadTransform = Head,
        BodyTransform = Trunk,
        FullCollider = FullCollider,
        HeadCollider = HeadCollider,
        Source = source,
        Bursts = bursts,
    };

    /// <summary>Puts the parts on the skin and links them in its container.</summary>
    public void Assemble(Costume costume, BaseSkinAnimator animator, BaseSkinRagdoll? ragdoll = null)
    {
        var parts = Root.AddChild("Parts");
        Root.Add(new SkinContainer
        {
            Body = parts.Add(costume.Body ?? PlainBody()),
            MeshRenderer = parts.Add(costume.Meshes),
            Effects = parts.Add(costume.Effects ?? new BaseSkinEffects()),
            SkinAnimator = parts.Add(animator),
            Ragdoll = parts.Add(ragdoll ?? new PlayerSkinRagdoll { Ragdoll = Ragdoll }),
            Weapon = costume.Weapon is { } weapon ? parts.Add(weapon) : null,
        });
    }
}
