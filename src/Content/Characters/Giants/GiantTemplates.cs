/*
 * Registers the boss character and two families of giant skins, one for boss levels and one for
 * chases. Both families go through RegisterSkin, which takes the maker of the moves and the
 * builder as arguments, so the registration is written once. Each builder starts with a
 * GiantFrame, adds what its mode needs, and ends with Assemble, which receives the finished
 * costume, animator and ragdoll. The boss character itself holds no body, only camera targets,
 * dust and health settings.
 */
using Vantors.Content.Characters.Giants.Looks;
using Vantors.Content.Characters.Giants.Moves;
using Vantors.Content.Characters.Templates;
using Vantors.Content.Effects;
using Vantors.Engine.Animation;
using Vantors.Engine.Cameras;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Characters.Signs;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Boss.Abilities;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.Skins.Choice;
using Vantors.Game.Skins.Giants;
using Vantors.Game.Skins.Meshes;

namespace Vantors.Content.Characters.Giants;

/// <summary>The character of a boss level, and the skins of all giants under "Characters/Giants/".</summary>
internal static class GiantTemplates
{
    /// <summary>The giant of a boss level is some twelve metres high.</summary>
    private const float BossScale = 6;

    /// <summary>One that chases has to fit into a street, at eight.</summary>
    private const float ChaserScale = 4;

    /// <summary>A load is held this many metres inside the hand, or it would be thrown from outside a tall window.</summary>
    private const float PalmDepth = 1.9f;

    /// <summary>
    /// A new giant goes into one of these two lists, which decides its scale, its layer and its
    /// moves.
    /// </summary>
    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate("Characters/Giant", root => AddBoss(root));
        foreach (var giant in (Giant[])[Golem.Giant, Furnace.Giant, Plush.Giant])
            RegisterSkin(catalog, giant, BossMoves.Of, BuildBossSkin);
        foreach (var giant in (Giant[])[Gorehorn.Giant, Dravok.Giant])
            RegisterSkin(catalog, giant, ChaserMoves.Of, BuildChaserSkin);
    }

    public static BossEnemy AddBoss(SceneObject root)
    {
        root.Layer = Layers.Enemy;
        // This root isn't scaled, unlike that of a skin, so the scale is multiplied in by hand:
        // 1.45 * 6 puts the target 8.7 up.
        var target = root.AddChild("Camera target", Vector3.Up * 1.45f * BossScale);
        var group = root.AddChild("Camera target group", target.LocalPosition).Add<CameraTargetGroup>();
        // As a mere point, so that thrown debris draws the picture its way.
        group.Add(target, weight: 1, radius: 0);
        var dust = GiantFrame.AddEffect(root, "Rotation dust", Vector3.Zero, GiantEffects.Scuffing);
        // For the same reason the dust is enlarged here; effects inside a skin grow with the
        // skin's root.
        dust.Object.LocalScale = new Vector3(BossScale);
        root.Add(new HitTally { Scale = 1.4f });
        return root.Add(new BossEnemy
        {
            HealthType = HealthType.BossModeGiant,
            CameraTarget = target,
            CameraTargetGroup = group,
            RotationDustEffect = dust,
        });
    }

    private static void RegisterSkin(
        AssetCatalog catalog, Giant giant, Func<Giant, AnimatorController> animate, Action<SceneObject, Giant, AnimatorController> build)
    {
        // The controller is made when a skin of this giant is first built, and later skins share
        // it. Registering stays cheap, and a giant that never appears costs no animation.
        var moves = new Lazy<AnimatorController>(() => animate(giant));
        catalog.AddTemplate($"Characters/Giants/{giant.Name}.prefab", root => build(root, giant, moves.Value));
        // Only the mesh, with no skeleton of its own: the link names the bones to bind to. The
        // names are in the order of GiantBone, the same in which GiantFrame keeps its bones.
        catalog.AddTemplate($"Characters/Giants/Bodies/{giant.Name}.prefab", root => root.Add(
            new CharacterSkinLink { Renderer = root.Add(new SkinnedMeshRenderer { Mesh = giant.Mesh }), BonesNames = GiantBones.Names }));
    }

    private static void BuildBossSkin(SceneObject root, Giant giant, AnimatorController moves)
    {
        var skin = new GiantFrame(root, Layers.Enemy, giant, moves, BossScale);
        // The grips have to exist before the body, whose attack links point to them. A two-handed
        // attack has one link for each hand.
        var (right, left) = (AddGrip(skin[GiantBone.HandR], giant), AddGrip(skin[GiantBone.HandL], giant));
        var (chest, crumbs) = (giant.Physique.Chest.Center, GiantEffects.Crumbling(giant.Crumbs));
        var body = new BossSkinBody
        {
            HeadTransform = skin.Head,
            BodyTransform = skin.Trunk,
            FullCollider = skin.FullCollider,
            HeadCollider = skin.HeadCollider,
            AttackAbilityLinks =
            [
                new(AttackType.OneHand, left),
                new(AttackType.TwoHands, right), new(AttackType.TwoHands, left),
                new(AttackType.OneHandTwice, left), new(AttackType.OneHandTwice, left),
            ],
        };
        var effects = new GiantSkinEffects
        {
            DamageHeadEffect = GiantFrame.AddEffect(skin.Head, "Head crumbs", giant.Physique.Skull.Center, GiantEffects.SeeingStars),
            DamageBodyEffect = GiantFrame.AddEffect(skin.Trunk, "Body crumbs", chest, crumbs),
            DeathEffect = GiantFrame.AddEffect(skin.Trunk, "Death", chest, GiantEffects.Bursting(giant.Crumbs)),
        };
        // The mesh finds its bones by position in this list, so the list has to keep the order of
        // GiantBone.
        var mesh = root.AddChild("Mesh").Add(new SkinnedMeshRenderer { Mesh = giant.Mesh, Bones = [.. skin.Bones] });
        root.AddChild("Dance target", Vector3.Up * 1.2f).Add<BossSkinDanceCameraTarget>();
        // Comes last, as it takes the renderer, effects and body made above.
        skin.Assemble(
            new Costume(new GiantSkinMeshRenderer { SkinRoot = skin.BonesRoot, SkinParent = root, Renderer = mesh }, effects, body),
            new BossSkinAnimator { Animator = skin.Animator },
            new GiantSkinRagdoll { Ragdoll = skin.Ragdoll });
    }

    /// <summary>What is held there keeps its own size.</summary>
    private static SceneObject AddGrip(SceneObject hand, Giant giant)
    {
        // This offset is still in the hand's enlarged units: a fist of 0.2 gives 0.28, which is
        // 1.68 in the world at a scale of 6.
        var grip = hand.AddChild("Grip", Vector3.Down * 1.4f * giant.Physique.Fist);
        // Cancels the scale of the root, 6 * 1/6 = 1, as long as the bones between them aren't
        // scaled.
        grip.LocalScale = new Vector3(1 / BossScale);
        // A child of the grip, so that PalmDepth counts in real metres; on the hand itself 1.9
        // would become 11.4.
        return grip.AddChild("Palm", Vector3.Forward * PalmDepth);
    }

    private static void BuildChaserSkin(SceneObject root, Giant giant, AnimatorController moves)
    {
        var skin = new GiantFrame(root, Layers.DestroyBoss, giant, moves, ChaserScale);
        // Meshes and effects are given this same source, so both draw on one choice of skin.
        var source = root.Add<ConfigurableSkinSourceNamedFull>();
        var body = new DestroyBossSkinBody
        {
            HeadTransform = skin.Head,
            BodyTransform = skin.Trunk,
            FullCollider = skin.FullCollider,
            HeadCollider = skin.HeadCollider,
            SweepSpheres = [.. skin.Hands.Select(hand => hand.Add(new SweepSphere(radius: 0.25f)))],
        };
        var meshes = new DestroyBossSkinMeshRenderer { SkinRoot = skin.BonesRoot, SkinParent = root, Source = source };
        var death = GiantFrame.AddEffect(skin.Trunk, "Death", giant.Physique.Chest.Center, GiantEffects.Bursting(giant.Crumbs));
        // The boss hands its death effect to GiantSkinEffects; here the clip's Kill occasion sets
        // it off instead.
        skin.On(BossSkinEffectSoundType.Kill, death.Play);
        // Needs the finished frame, because it hangs effects on the head and hands and listens to
        // the animator.
        skin.AddMoods(giant.Physique);
        skin.Assemble(
            new Costume(meshes, new DestroyBossSkinEffects { Source = source }, body),
            new DestroyBossSkinAnimator { Animator = skin.Animator },
            new GiantSkinRagdoll { Ragdoll = skin.Ragdoll });
    }
}
