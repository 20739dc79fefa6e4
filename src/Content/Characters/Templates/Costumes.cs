/*
 * Turns a person's frame into a costume: the mesh renderer, and where needed the effects, body and
 * weapon that suit it. The methods add their sources and colliders to the frame's own objects, so
 * each call changes the skin being built and belongs to one build. A costume with no weapon can
 * then go through the arming step, and the frame's assembly takes the finished record. The skin
 * tables for standing and for running both draw on these methods.
 */
using Vantors.Content.Characters.Looks;
using Vantors.Engine.Collision;
using Vantors.Game.Skins.Bodies;
using Vantors.Game.Skins.Choice;
using Vantors.Game.Skins.Effects;
using Vantors.Game.Skins.Meshes;
using Vantors.Game.Skins.Weapons;

namespace Vantors.Content.Characters.Templates;

/// <summary>The ways to dress a person, each with the effects and the body that go with it.</summary>
internal static class Costumes
{
    /// <summary>
    /// Meshes and effects of a delayed death both take this value, so that they wait equally long.
    /// </summary>
    private const float DeathDelay = 0.9f;

    /// <summary>
    /// Members of this block can be called on a frame or as static methods that take one. The
    /// second form lets the skin tables list them by name, as in Costumes.Zombie.
    /// </summary>
    extension(PersonFrame skin)
    {
        /// <summary>One fixed mesh, which is the cheapest to make and to draw.</summary>
        public Costume Whole(Look look, float scale = 1)
        {
            // The scale is set even when it is 1, and on the skin's root, so it replaces whatever
            // scale the root had.
            skin.Root.LocalScale = new Vector3(scale);
            var body = skin.Skeleton.Wear(look.Whole);
            return new(new EnemySimpleSkinMeshRenderer { SkinRoot = skin.BonesRoot, SkinParent = skin.Root, Renderer = body });
        }

        // The source is attached to the skin's root here. Callers therefore create a new one
        // inside each build function rather than share one between skins.
        public Costume InParts(EnemyPartsSourceBase source) => new(new EnemyPartsSkinMeshRenderer
        {
            SkinRoot = skin.BonesRoot,
            SkinParent = skin.Root,
            Source = skin.Root.Add(source),
            IsDeathPlaneColor = true,
        });

        /// <summary>Whatever the record says that the source finds.</summary>
        public Costume ByRecord(ConfigurableSkinSourceBase source) => new(
            new ConfigurableSkinMeshRenderer { SkinRoot = skin.BonesRoot, SkinParent = skin.Root, Source = skin.Root.Add(source) },
            new ConfigurableSkinEffects { Source = source },
            skin.BodyFrom(source));

        // Only the meshes are set here. A caller that wants more replaces it on the copy, as the
        // gunner's skin does with its effects.
        public Costume FromWardrobe(PlayerSkinSourceBase source) =>
            new(new PlayerSkinMeshRenderer { SkinRoot = skin.BonesRoot, SkinParent = skin.Root, SkinSource = skin.Root.Add(source) });

        // The copy keeps the meshes made from the three parts and changes only the effects; body
        // and weapon stay unset.
        public Costume Zombie() => skin.InParts(PartsOf(CreatureLooks.Zombie)) with { Effects = new ZombieSkinEffects() };

        public Costume Robot() => skin.InParts(PartsOf(CreatureLooks.Robot)) with
        {
            Effects = new RobotSkinEffects(),
            Body = new RobotSkinBody
            {
                HeadTransform = skin.Head,
                BodyTransform = skin.Trunk,
                FullCollider = skin.FullCollider,
                HeadCollider = skin.HeadCollider,
            },
        };

        // The alien's body gets two head colliders: the frame's usual one and a new sphere. The
        // sphere is centred 0.42 above the head's origin with radius 0.24, so it covers heights
        // from 0.18 to 0.66 there.
        public Costume Alien() => skin.InParts(PartsOf(CreatureLooks.Alien)) with
        {
            Effects = new AlienSkinEffects(),
            Body = new AlienSkinBody
            {
                HeadTransform = skin.Head,
                BodyTransform = skin.Trunk,
                FullCollider = skin.FullCollider,
                HeadCollider = skin.HeadCollider,
                HeadColliders = [skin.HeadCollider, skin.Head.Add(new SphereCollider { Center = Vector3.Up * 0.42f, Radius = 0.24f })],
            },
        };

        // One source feeds meshes, effects and body, so all three work from the same choice. It
        // must be added to the root before they are made.
        public Costume DelayedDeath()
        {
            var source = skin.Root.Add<ConfigurableSkinSourceNamedFull>();
            var meshes = new DelayedDeathSkinMeshRenderer
            {
                SkinRoot = skin.BonesRoot,
                SkinParent = skin.Root,
                Source = source,
                DeathDelay = DeathDelay,
            };
            var effects = new DelayedDeathSkinEffects { Source = source, DeathDelay = DeathDelay };
            return new(meshes, effects, skin.BodyFrom(source, bursts: true));
        }

        // The body's key is looked up during the build, so the figure parts must be registered by
        // then.
        public Costume HalfBody()
        {
            var source = skin.Root.Add<ConfigurableSkinSourceNamedFull>();
            var meshes = new HalfBodySkinMeshRenderer
            {
                SkinRoot = skin.BonesRoot,
                SkinParent = skin.Root,
                Source = source,
                HalfPrefabs = [Asset.Require<Template>(FigureParts.BodyKey(CreatureLooks.HalfZombie))],
            };
            return new(meshes, new HalfBodySkinEffects { Source = source }, skin.BodyFrom(source, bursts: true));
        }
    }

    /// <summary>Gives a costume that brings no weapon of its own this gun.</summary>
    public static Costume Armed(this Costume costume, SkinFrame skin, EnemyGun gun) => costume with
    {
        Weapon = costume.Weapon ?? new TerroristSkinWeapon { WeaponParents = skin.Hands, WeaponPrefab = Asset.Require<Template>(gun.Key) },
    };

    /// <summary>
    /// Makes a new source at each call, because the caller attaches it to one skin's root. All
    /// three part templates must exist, since each is required by key.
    /// </summary>
    private static EnemyPartsSourceFixed PartsOf(Look look) => new()
    {
        HeadPrefab = Asset.Require<Template>(FigureParts.PartKey(look, "head")),
        BodyPrefab = Asset.Require<Template>(FigureParts.PartKey(look, "body")),
        LegsPrefab = Asset.Require<Template>(FigureParts.PartKey(look, "legs")),
    };
}
