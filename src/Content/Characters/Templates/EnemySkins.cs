using Vantors.Content.Characters.Looks;
using Vantors.Content.Characters.Moves;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.Services.Instancing;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.Skins.Animators;
using Vantors.Game.Skins.Bodies;
using Vantors.Game.Skins.Choice;
using Vantors.Game.Skins.Effects;
using Vantors.Game.Skins.Meshes;
using Vantors.Game.Skins.Weapons;

namespace Vantors.Content.Characters.Templates;

/// <summary>The skins that the enemy tables name, under "Characters/Skins/".</summary>
public static class EnemySkins
{
    private const float ArmoredScale = 1.08f;
    private const float DeathDelay = 0.9f;

    public static void Register(AssetCatalog catalog)
    {
        void Add(string name, Action<SkinFrame> dress, bool isBroad = false) => catalog.AddTemplate(
            $"Characters/Skins/{name}.prefab",
            root => dress(new SkinFrame(root, Layers.Enemy, isBroad ? EnemyMoves.Broad : EnemyMoves.Regular)));

        Add("Uniform", skin => InParts(skin, new EnemyPartsSourceTerroristSkinType()));
        Add("Wardrobe", skin => InParts(skin, new EnemyPartsSourceCustomPlayer()));
        Add("RandomSet", skin => InParts(skin, new EnemyPartsSourceRandomSetPlayer()));
        Add("RandomParts", skin => InParts(skin, new EnemyPartsSourceRandomPartPlayer()));
        Add("Coloured", skin => Arm(skin, new EnemyColoredSkinMeshRenderer { SkinRoot = skin.Skeleton.Root, SkinParent = skin.Root }));
        Add("Named", Named);
        Add("Armored", Armored, isBroad: true);
        Add("Heroic", Heroic, isBroad: true);
        Add("Zombie", skin => InParts(skin, PartsOf(CreatureLooks.Zombie), new ZombieSkinEffects()));
        Add("Robot", Robot);
        Add("Alien", Alien);
        Add("DelayedDeath", DelayedDeath);
        Add("HalfBody", HalfBody);
        Add("Insect", Insect);

        foreach (var gun in EnemyGuns.All)
            catalog.AddTemplate(KeyOf(gun), root => BuildGun(root, gun));
    }

    private static string KeyOf(EnemyGun gun) => $"Characters/Guns/{gun.Name}.prefab";

    private static void BuildGun(SceneObject root, EnemyGun gun)
    {
        root.AddMesh(gun.Mesh, Material.Figure);
        var stats = gun == EnemyGuns.Minigun ? WeaponStats.Enemy with { BurstCount = 3, BurstRate = 0.1f } : WeaponStats.Enemy;
        root.Add(new WeaponData { ShootPoints = [root.AddChild("Muzzle", gun.Muzzle)], Stats = stats });
    }

    private static EnemyPartsSourceFixed PartsOf(Look look) => new()
    {
        HeadPrefab = Asset.Require<Template>(FigureParts.PartKey(look, "head")),
        BodyPrefab = Asset.Require<Template>(FigureParts.PartKey(look, "body")),
        LegsPrefab = Asset.Require<Template>(FigureParts.PartKey(look, "legs")),
    };

    private static void Arm(
        SkinFrame skin, BaseSkinMeshRenderer meshes, BaseSkinEffects? effects = null, BaseSkinBody? body = null, EnemyGun? gun = null)
    {
        var weapon = new TerroristSkinWeapon
        {
            WeaponParents = skin.Hands,
            WeaponPrefab = Asset.Require<Template>(KeyOf(gun ?? EnemyGuns.Carbine)),
        };
        skin.Assemble(meshes, new EnemySkinAnimator { Animator = skin.Animator }, effects, body, weapon);
    }

    private static void InParts(SkinFrame skin, EnemyPartsSourceBase source, BaseSkinEffects? effects = null, BaseSkinBody? body = null)
    {
        var meshes = new EnemyPartsSkinMeshRenderer
        {
            SkinRoot = skin.Skeleton.Root,
            SkinParent = skin.Root,
            Source = skin.Root.Add(source),
            IsDeathPlaneColor = true,
        };
        Arm(skin, meshes, effects, body);
    }

    private static void Named(SkinFrame skin)
    {
        var source = skin.Root.Add<ConfigurableSkinSourceNamedFull>();
        var meshes = new ConfigurableSkinMeshRenderer { SkinRoot = skin.Skeleton.Root, SkinParent = skin.Root, Source = source };
        Arm(skin, meshes, new ConfigurableSkinEffects { Source = source }, skin.BodyFrom(source));
    }

    private static void Armored(SkinFrame skin)
    {
        skin.Root.LocalScale = new Vector3(ArmoredScale);
        var body = skin.Skeleton.Wear(EnemyLooks.Armored.Whole);
        var meshes = new EnemySimpleSkinMeshRenderer { SkinRoot = skin.Skeleton.Root, SkinParent = skin.Root, Renderer = body };
        Arm(skin, meshes, gun: EnemyGuns.Shotgun);
    }

    private static void Heroic(SkinFrame skin) => skin.Assemble(
        new HeroicSkinMeshRenderer { SkinRoot = skin.Skeleton.Root, SkinParent = skin.Root },
        new HeroicSkinAnimator { Animator = skin.Animator },
        new HeroicSkinEffects(),
        weapon: new HeroicSkinWeapon { WeaponParents = skin.Hands });

    private static void Robot(SkinFrame skin) => InParts(skin, PartsOf(CreatureLooks.Robot), new RobotSkinEffects(), new RobotSkinBody
    {
        HeadTransform = skin.Head,
        BodyTransform = skin.Hips,
        FullCollider = skin.FullCollider,
        HeadCollider = skin.HeadCollider,
    });

    private static void Alien(SkinFrame skin) => InParts(skin, PartsOf(CreatureLooks.Alien), new AlienSkinEffects(), new AlienSkinBody
    {
        HeadTransform = skin.Head,
        BodyTransform = skin.Hips,
        FullCollider = skin.FullCollider,
        HeadCollider = skin.HeadCollider,
        HeadColliders = [skin.HeadCollider, skin.Head.Add(new SphereCollider { Center = Vector3.Up * 0.42f, Radius = 0.24f })],
    });

    private static void DelayedDeath(SkinFrame skin)
    {
        var source = skin.Root.Add<ConfigurableSkinSourceNamedFull>();
        var meshes = new DelayedDeathSkinMeshRenderer
        {
            SkinRoot = skin.Skeleton.Root,
            SkinParent = skin.Root,
            Source = source,
            DeathDelay = DeathDelay,
        };
        Arm(skin, meshes, new DelayedDeathSkinEffects { Source = source, DeathDelay = DeathDelay }, skin.BodyFrom(source));
    }

    private static void HalfBody(SkinFrame skin)
    {
        var source = skin.Root.Add<ConfigurableSkinSourceNamedFull>();
        var half = Asset.Require<Template>(FigureParts.BodyKey(CreatureLooks.HalfZombie));
        var meshes = new HalfBodySkinMeshRenderer
        {
            SkinRoot = skin.Skeleton.Root,
            SkinParent = skin.Root,
            Source = source,
            HalfPrefabs = [half],
        };
        Arm(skin, meshes, new HalfBodySkinEffects { Source = source }, skin.BodyFrom(source));
    }

    /// <summary>Has no use for the skeleton but to be hit by, and carries no gun.</summary>
    private static void Insect(SkinFrame skin)
    {
        var shell = skin.Root.AddChild("Shell");
        shell.AddMesh(CreatureLooks.Insect, Material.Figure);
        var drawing = shell.Add<InstanceRenderController>();
        skin.HeadCollider.Enabled = false;
        skin.Assemble(
            new CockroachSkinMeshRenderer { SkinRoot = shell, SkinParent = skin.Root, InstanceRender = drawing },
            new EnemySkinAnimator { Animator = skin.Animator },
            new CockroachSkinEffects { Source = skin.Root.Add<ConfigurableSkinSourceNamedFull>() });
    }
}
