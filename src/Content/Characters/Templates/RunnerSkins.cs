/*
 * Registers the skins of enemies who run in chases: ordinary runners, armored ones who plow
 * through obstacles, and a beetle. A run style is settled for each person at build time; it
 * decides how broad the frame is and which moves the animator plays. The frame is then dressed,
 * given a pistol if the costume has no weapon, and assembled with a ragdoll of the runner's or the
 * plow's kind. Keys lie in their own folder, so names such as "Armored" and "Insect" may also be
 * used for standing skins.
 */
using Vantors.Content.Characters.Behaviours;
using Vantors.Content.Characters.Looks;
using Vantors.Content.Characters.Moves;
using Vantors.Engine.Collision;
using Vantors.Game;
using Vantors.Game.Skins.Animators;
using Vantors.Game.Skins.Choice;
using Vantors.Game.Skins.Effects;
using Vantors.Game.Skins.Meshes;
using Vantors.Game.Skins.Ragdolls;
using Vantors.Game.Skins.Weapons;

namespace Vantors.Content.Characters.Templates;

/// <summary>The skins that the enemy tables name for chases, under "Characters/Skins/Running/".</summary>
public static class RunnerSkins
{
    private const float BruiserScale = 1.2f;
    private const float BomberScale = 1.25f;

    /// <summary>The size of an armored chaser whose look has none of its own.</summary>
    private const float ChampionScale = 1.5f;

    /// <summary>
    /// Sprint fills two of the four places, so an even pick gives it half of the time and the other
    /// two a quarter each.
    /// </summary>
    private static readonly RunStyle[] MobStyles = [RunStyle.Sprint, RunStyle.Sprint, RunStyle.Grab, RunStyle.Rage];

    public static void Register(AssetCatalog catalog)
    {
        void Add(string name, Action<SceneObject> build) => catalog.AddTemplate($"Characters/Skins/Running/{name}.prefab", build);
        // A null style means that one is picked from the mob's at each build, so two skins from
        // the same template can run differently.
        void AddRunner(string name, RunStyle? style, Func<PersonFrame, Costume> dress) =>
            Add(name, root => BuildRunner(root, style ?? Rand.Pick(MobStyles), dress));
        void AddPlow(string name, RunStyle style, Func<PersonFrame, Costume> dress) => Add(name, root => BuildPlow(root, style, dress));

        foreach (var (name, dress) in EnemySkins.Ordinary)
            AddRunner(name, style: null, dress);
        // The look is picked inside the function, hence anew for each skin and not once at
        // registration.
        AddRunner("Mob", style: null, skin => skin.Whole(Rand.Pick(RunnerLooks.Mob)));
        AddRunner("Bruiser", RunStyle.Charge, skin => skin.Whole(RunnerLooks.Bruiser, BruiserScale));
        AddRunner("BruiserNamed", RunStyle.Charge, skin => skin.ByRecord(new ConfigurableSkinSourceNamedFull()));
        AddRunner("Bomber", RunStyle.Waddle, skin => skin.Whole(RunnerLooks.Bomber, BomberScale));
        AddRunner("Armored", RunStyle.Charge, skin => skin.Whole(EnemyLooks.Armored, BruiserScale));
        Add("Insect", root => BuildInsect(new InsectFrame(root, InsectMoves.Running)));

        AddPlow("Ironclad", RunStyle.Stomp, skin => skin.ByRecord(new ConfigurableSkinSourceCoverBoss()));
        AddPlow("IroncladNamed", RunStyle.Stomp, skin => skin.ByRecord(new ConfigurableSkinSourceHeroicNamedFull()));
        AddPlow("Heroic", RunStyle.Charge, Heroic);
        AddPlow("HeroicNamed", RunStyle.Grab, skin => Enlarged(skin, skin.ByRecord(new ConfigurableSkinSourceHeroicNamedFull())));
        AddPlow("HeroicUniform", RunStyle.Rage, skin => Enlarged(skin, skin.InParts(new HeroicPartsSourceTerroristSkinType())));
        AddPlow("HeroicWardrobe", RunStyle.Rage, skin => Enlarged(skin, skin.InParts(new HeroicPartsSourceCustomPlayer())));
        AddPlow("HeroicColoured", RunStyle.Grab, skin =>
            Enlarged(skin, new(new HeroicColoredSkinMeshRenderer { SkinRoot = skin.BonesRoot, SkinParent = skin.Root })));
    }

    /// <summary>
    /// The limbs get no colliders from the frame at the start, unlike those of a plow.
    /// </summary>
    private static void BuildRunner(SceneObject root, RunStyle style, Func<PersonFrame, Costume> dress)
    {
        var skin = Frame(root, style, hasSolidLimbs: false);
        Assemble(skin, dress(skin), style, new RunningSkinRagdoll { Ragdoll = skin.Ragdoll });
    }

    /// <summary>An armored chaser kicks props and the fallen out of his way.</summary>
    private static void BuildPlow(SceneObject root, RunStyle style, Func<PersonFrame, Costume> dress)
    {
        var skin = Frame(root, style, hasSolidLimbs: true);
        // This works only because the frame was asked for solid limbs: without colliders on the
        // bones the requirement could not be met.
        var limbs = skin.Ragdoll.Limbs.Select(limb => limb.Bone.Require<Collider>());
        Assemble(skin, dress(skin), style, new PlowSkinRagdoll { Ragdoll = skin.Ragdoll, PlowColliders = [.. limbs] });
    }

    /// <summary>
    /// The beetle takes the direct way to assembly: it gets no gun, no carried momentum and no run
    /// style.
    /// </summary>
    private static void BuildInsect(InsectFrame skin) =>
        skin.Assemble(skin.Costume(), new RunningSkinAnimator { Animator = skin.Animator });

    private static PersonFrame Frame(SceneObject root, RunStyle style, bool hasSolidLimbs)
    {
        // Relies on the order of the enum's members: Charge and whatever follows it get the broad
        // frame and moves. Inserting or moving a style can change the build of others.
        var isBroad = style >= RunStyle.Charge;
        var skin = new PersonFrame(root, Layers.Enemy, isBroad ? RunnerMoves.Broad : RunnerMoves.Regular, isBroad, hasSolidLimbs);
        root.Add(new Momentum(skin.Ragdoll));
        return skin;
    }

    /// <summary>
    /// The style's number is passed on as the animator's skin index, so renumbering the enum also
    /// changes which run is played. A costume that brings a weapon keeps it: the heroic one never
    /// loads the pistol.
    /// </summary>
    private static void Assemble(PersonFrame skin, Costume costume, RunStyle style, BaseSkinRagdoll ragdoll) => skin.Assemble(
        costume.Armed(skin, EnemyGuns.Pistol), new RunningSkinAnimator { Animator = skin.Animator, SkinIndex = (int)style }, ragdoll);

    private static Costume Heroic(PersonFrame skin) => new(
        new HeroicCoverSkinMeshRenderer { SkinRoot = skin.BonesRoot, SkinParent = skin.Root },
        new HeroicSkinEffects(),
        Weapon: new HeroicCoverSkinWeapon { WeaponParents = skin.Hands });

    /// <summary>
    /// The costume has already been made when this runs, so the champion's size is the one that
    /// stays on the root.
    /// </summary>
    private static Costume Enlarged(PersonFrame skin, Costume costume)
    {
        skin.Root.LocalScale = new Vector3(ChampionScale);
        return costume;
    }
}
