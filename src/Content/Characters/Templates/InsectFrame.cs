/*
 * Builds a beetle's body for the skin system without a person's skeleton: three rigid meshes under
 * one bone root, moved by an animator and handed to an instancing renderer. It fills the same
 * slots as a person's frame, so the shared arming and assembly steps accept it. Its costume ties
 * the renderer made in the constructor to the meshes.
 */
using Vantors.Content.Characters.Looks;
using Vantors.Content.Characters.Moves;
using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.Services.Instancing;
using Vantors.Game.Skins.Choice;
using Vantors.Game.Skins.Effects;
using Vantors.Game.Skins.Meshes;

namespace Vantors.Content.Characters.Templates;

/// <summary>A beetle in three rigid pieces: its shell, and two sets of three legs that take turns.</summary>
internal sealed class InsectFrame : SkinFrame
{
    private readonly InstanceRenderController _drawing;

    public InsectFrame(SceneObject root, AnimatorController moves) : base(root, Layers.Enemy)
    {
        var bones = root.AddChild("Root");
        // The trunk must be set before the head collider and the hands, which are made as its
        // children and so move with the shell. The names of the pieces come from InsectMoves, as
        // do the controllers passed in.
        Trunk = bones.AddChild(InsectMoves.Shell);
        Trunk.AddMesh(InsectLook.Shell, Material.Figure);
        bones.AddChild(InsectMoves.OddLegs).AddMesh(InsectLook.OddLegs, Material.Figure);
        bones.AddChild(InsectMoves.EvenLegs).AddMesh(InsectLook.EvenLegs, Material.Figure);
        _drawing = bones.Add<InstanceRenderController>();

        Animator = bones.Add(new Animator { Controller = moves });
        // The sphere reaches from 0.04 below the root to 0.88 above it.
        FullCollider = root.Add(new SphereCollider { Center = new(0, 0.42f, -0.08f), Radius = 0.46f });
        HeadCollider = Trunk.AddChild("Head", InsectLook.Head).Add(new SphereCollider { Radius = 0.2f, IsTrigger = true });
        // A single mount on the back stands in for hands, so an armed beetle carries its gun
        // there.
        Hands = [Trunk.AddChild("Saddle", new Vector3(0, 0.66f, -0.1f))];

        // It bursts, and leaves nothing to fall.
        Ragdoll = root.Add(new Ragdoll { Limbs = [] });
    }

    public override Animator Animator { get; }

    public override Collider FullCollider { get; }

    public override Collider HeadCollider { get; }

    public override SceneObject Trunk { get; }

    public override SceneObject[] Hands { get; }

    public override Ragdoll Ragdoll { get; }

    /// <summary>
    /// Each call adds another source to the root, so call it once for each frame.
    /// </summary>
    public Costume Costume() => new(
        new CockroachSkinMeshRenderer { SkinRoot = BonesRoot, SkinParent = Root, InstanceRender = _drawing },
        new CockroachSkinEffects { Source = Root.Add<ConfigurableSkinSourceNamedFull>() });
}
