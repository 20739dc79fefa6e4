/*
 * Registers the skins of standing enemies and the guns that enemies carry. Each build makes a
 * frame, dresses it, arms it if the costume has no weapon, and assembles it with an animator. The
 * table of ordinary costumes is kept apart from the standing builds because the running skins go
 * through it too. Guns are templates under their own keys, which the arming step looks up when a
 * skin is built.
 */
using Vantors.Content.Characters.Looks;
using Vantors.Content.Characters.Moves;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.Skins.Animators;
using Vantors.Game.Skins.Choice;
using Vantors.Game.Skins.Effects;
using Vantors.Game.Skins.Meshes;
using Vantors.Game.Skins.Weapons;

namespace Vantors.Content.Characters.Templates;

/// <summary>The skins that the enemy tables name for the classic modes, under "Characters/Skins/".</summary>
public static class EnemySkins
{
    /// <summary>
    /// Enlarges the armored enemy by 8 percent through the scale of his skin's root.
    /// </summary>
    private const float ArmoredScale = 1.08f;

    /// <summary>The costumes of ordinary enemies, which serve for standing and for running.</summary>
    internal static (string Name, Func<PersonFrame, Costume> Dress)[] Ordinary =>
    [
        ("Uniform", skin => skin.InParts(new EnemyPartsSourceTerroristSkinType())),
        ("Wardrobe", skin => skin.InParts(new EnemyPartsSourceCustomPlayer())),
        ("RandomSet", skin => skin.InParts(new EnemyPartsSourceRandomSetPlayer())),
        ("RandomParts", skin => skin.InParts(new EnemyPartsSourceRandomPartPlayer())),
        ("Coloured", skin => new(new EnemyColoredSkinMeshRenderer { SkinRoot = skin.BonesRoot, SkinParent = skin.Root })),
        ("Named", skin => skin.ByRecord(new ConfigurableSkinSourceNamedFull())),
        ("Zombie", Costumes.Zombie),
        ("Robot", Costumes.Robot),
        ("Alien", Costumes.Alien),
        ("DelayedDeath", Costumes.DelayedDeath),
        ("HalfBody", Costumes.HalfBody),
    ];

    public static void Register(AssetCatalog catalog)
    {
        // The name becomes part of the key: "Robot" is found under
        // "Characters/Skins/Robot.prefab".
        void Add(string name, Action<SceneObject> build) => catalog.AddTemplate($"Characters/Skins/{name}.prefab", build);

        foreach (var (name, dress) in Ordinary)
            Add(name, root => Stand(new PersonFrame(root, Layers.Enemy, EnemyMoves.Regular), dress, EnemyGuns.Carbine));
        Add("Armored", root => Stand(Broad(root), skin => skin.Whole(EnemyLooks.Armored, ArmoredScale), EnemyGuns.Shotgun));
        Add("Heroic", root => BuildHeroic(Broad(root)));
        Add("Insect", root => Stand(new InsectFrame(root, InsectMoves.Standing), skin => skin.Costume(), EnemyGuns.Pistol));

        foreach (var gun in EnemyGuns.All)
            catalog.AddTemplate(gun.Key, root => BuildGun(root, gun));
    }

    /// <summary>
    /// The broad frame has its own moves and a wider full collider, with radius 0.38 instead of
    /// 0.32.
    /// </summary>
    private static PersonFrame Broad(SceneObject root) => new(root, Layers.Enemy, EnemyMoves.Broad, isBroad: true);

    /// <summary>
    /// Generic, so that the dress function sees the exact frame type: a person's costumes need a
    /// skeleton, while an insect makes its own. Dressing comes before arming, because arming must
    /// see whether a weapon is already set.
    /// </summary>
    private static void Stand<T>(T skin, Func<T, Costume> dress, EnemyGun gun) where T : SkinFrame =>
        skin.Assemble(dress(skin).Armed(skin, gun), new EnemySkinAnimator { Animator = skin.Animator });

    /// <summary>
    /// Does not go through the common path, because this skin needs its own animator and its weapon
    /// is given the hands but no gun template.
    /// </summary>
    private static void BuildHeroic(PersonFrame skin)
    {
        var meshes = new HeroicSkinMeshRenderer { SkinRoot = skin.BonesRoot, SkinParent = skin.Root };
        skin.Assemble(
            new Costume(meshes, new HeroicSkinEffects(), Weapon: new HeroicSkinWeapon { WeaponParents = skin.Hands }),
            new HeroicSkinAnimator { Animator = skin.Animator });
    }

    private static void BuildGun(SceneObject root, EnemyGun gun)
    {
        root.AddMesh(gun.Mesh, Material.Figure);
        // The copy leaves the shared enemy stats untouched; only the minigun gets bursts of 3 at a
        // rate of 0.1.
        var stats = gun == EnemyGuns.Minigun ? WeaponStats.Enemy with { BurstCount = 3, BurstRate = 0.1f } : WeaponStats.Enemy;
        // The muzzle child is made while the initializer runs, and it is the gun's only shoot
        // point.
        root.Add(new WeaponData { ShootPoints = [root.AddChild("Muzzle", gun.Muzzle)], Stats = stats });
    }
}
