/*
 * Describes how each kind of shot is assembled and registers those recipes in the asset catalog.
 * Register walks All, which pairs a pool kind with a delegate that fills an empty root object with
 * a body, a trail and the controller that will drive it. Factories such as Bullet, Beam and Rocket
 * return such delegates with their settings captured, while one-off shots have a Build method of
 * their own. The small Add helpers at the end attach the visible parts and return what the
 * controller needs to hold. Object initialisers run before root.Add is called, so these parts
 * exist by the time the controller is attached.
 */
using Vantors.Content.Effects;
using Vantors.Content.Weapons.Models;
using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Effects;
using Vantors.Game;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting.Projectiles;
using static Vantors.Content.Weapons.Models.Enamels;
using static Vantors.Game.Services.Pooling.PoolItemType;

namespace Vantors.Content.Weapons;

/// <summary>Everything that is fired; the key of each is "Projectiles/" and the name of its pool kind.</summary>
internal static class ProjectileTemplates
{
    private const int Tracer = 0xFFA818;
    private const string CatPath = "Body";

    /// <summary>
    /// Made once and shared by the cats that are built; it holds states and clips, while each cat
    /// has its own Animator.
    /// </summary>
    private static readonly AnimatorController CatMoves = MakeCatMoves();
    private static readonly Template Sheep = new("Sheep", BuildSheep);

    /// <summary>
    /// A property, so each read makes the list anew, with new grenade and rocket meshes and Blast
    /// templates. Register reads it once; other code should not read it in a loop. The delegates
    /// are only created here, not run. A kind should appear once, because its name becomes the
    /// catalog key.
    /// </summary>
    private static (PoolItemType Kind, Action<SceneObject> Build)[] All =>
    [
        (PlayerPistolBullet, Bullet(Tracer, 0.18f)),
        (BulletPistol02, Bullet(Ember, 0.22f)),
        (BulletPistol03, Bullet(Teal, 0.18f)),
        (BulletPistol04, Bullet(Red, 0.29f)),
        (BulletPistol05, EnergyBullet(RayBlue, 0.29f, BulletHitLaser2)),
        (BulletPistolPremium, EnergyBullet(Brass, 0.29f, BulletHitLaserPremium)),
        (BulletSMG01, Bullet(Tracer, 0.13f)),
        (BulletSMG02, Bullet(Ember, 0.14f)),
        (BulletSMG03, Bullet(Lime, 0.14f)),
        (BulletSMGPremium, EnergyBullet(Ember, 0.16f, BulletHitLaserPremium)),
        (BulletRifle01, Bullet(Tracer, 0.18f)),
        (BulletRifle02, Bullet(Ember, 0.19f)),
        (BulletRifle03, Bullet(Red, 0.22f)),
        (SuperBullet, Bullet(Snow, 0.26f, trailTime: 0.3f)),
        (BulletRiflePremium, EnergyBullet(RayBlue, 0.24f, BulletHitLaser2)),
        (BulletShotgun01, Bullet(Tracer, 0.11f)),
        (BulletShotgun03, Bullet(Ember, 0.13f)),
        (BulletShotgun05, EnergyBullet(RayGreen, 0.14f, BulletHitLaser3)),
        (BulletShotgunPremium, EnergyBullet(Ember, 0.15f, BulletHit)),
        (BulletMinigun, Bullet(Ember, 0.16f)),

        (PlayerLaserBullet, Beam(RayRed, 0.1f, BulletHitLaser, interval: 0.115f)),
        (PlayerLaser2Bullet, Beam(RayBlue, 0.14f, BulletHitLaser2, interval: 0.115f)),
        (PlayerLaser3Bullet, Beam(RayGreen, 0.18f, BulletHitLaser3, interval: 0.13f)),
        (PlayerLaser4Bullet, Beam(RayViolet, 0.26f, BulletHitLaser4, interval: 0.1f)),

        (BulletGrenade0, Grenade(Missiles.Grenade(Green, Yellow), Blast(1.7f, 5000, 1, GrenadeGunBulletHit))),
        (BulletGrenade1, Grenade(Missiles.Grenade(Orange, Dark), Blast(2, 5500, 1, GrenadeGunBulletHit))),
        (BulletGrenade2, Grenade(Missiles.Grenade(Iron, Iron), Blast(2.5f, 8000, 3, BarrelSmallExplosion))),
        (BulletGrenade3, Grenade(Missiles.Grenade(Paint.Glow(RayGreen), Dark), Blast(3, 9000, 3, RadioactiveExplosion))),
        (BulletRocketLauncher, Rocket(Missiles.Rocket(Red, Snow), Blast(2.6f, 8000, 3, BarrelSmallExplosion))),
        (BulletRocketLauncher2, Rocket(Missiles.Rocket(Blue, Azure), Blast(3.2f, 10000, 4, BarrelExplosion))),
        (BulletRocketLauncher3, Rocket(Missiles.Rocket(Red, Brass), Blast(2.6f, 7000, 3, BarrelSmallExplosion))),

        (BulletCrossbowBolt01, Bolt(Missiles.Bolt, Snow)),
        (BulletNail, Bolt(Missiles.Nail, Silver)),
        (BulletStake, Bolt(Missiles.Stake, Red)),
        (BulletCrossbowPremium, Bolt(Missiles.FireBolt, Ember)),

        (BulletColorBall, BuildPaintBall),
        (BulletCat, BuildCat),
        (BulletSheepGun, BuildSheepShot),
        (Shield, BuildShield),
        (EnemyPistolBullet, BuildEnemyShot),
    ];

    /// <summary>
    /// The enum member's name goes into the key, as in "Projectiles/BulletNail", so renaming a
    /// member also changes the key under which its shot is found.
    /// </summary>
    public static void Register(AssetCatalog catalog)
    {
        foreach (var (kind, build) in All)
            catalog.AddTemplate($"Projectiles/{kind}", build);
    }

    /// <summary>
    /// Width sets both trail and halo: 0.18 gives a halo of 0.54. The trail's lifetime is also used
    /// as AfterDeatTime, so the two stay equal. Without effects, the default is fetched for each
    /// object built; effects passed in are made once, when the list is read, and reused by each
    /// object from that recipe.
    /// </summary>
    private static Action<SceneObject> Bullet(
        int color, float width, float trailTime = 0.15f, PoolItemType hit = BulletHit, PlayerBulletEffect? effects = null) =>
        root => root.Add(new BulletController
        {
            Body = AddHalo(AddBody(root, Missiles.Slug), color, width * 3),
            Trail = AddTrail(root, color, width, trailTime, heat: 0.7f),
            AfterDeatTime = trailTime,
            HitEffect = hit,
            Effects = effects ?? PlayerBulletEffect.GetDefault(),
        });

    /// <summary>Whom it kills burns away in its colour.</summary>
    private static Action<SceneObject> EnergyBullet(int color, float width, PoolItemType hit) =>
        Bullet(color, width, trailTime: 0.19f, hit, Dissolving(color));

    /// <summary>
    /// A beam has no mesh: its body carries the line and a halo of four widths, and a child at the
    /// tip carries one of eight. For a width of 0.1 these are 0.4 and 0.8. The body is made first
    /// because the line and the tip are attached to it.
    /// </summary>
    private static Action<SceneObject> Beam(int color, float width, PoolItemType hit, float interval) => root =>
    {
        var body = AddHalo(root.AddChild("Body"), color, width * 4);
        root.Add(new BulletControllerLaser
        {
            Body = body,
            LineRenderer = body.Add(new LineRenderer { Color = Color.Hex(color), Width = width, Heat = 0.9f }),
            TipTransform = AddHalo(body.AddChild("Tip"), color, width * 8),
            MaxLaserLenght = 45,
            DamageInterval = interval,
            HitEffect = hit,
            Effects = Dissolving(color),
            HasKillcam = false,
        });
    };

    /// <summary>
    /// Mesh and blast are captured, so grenades of one kind share them. The controller gets no
    /// HitEffect, since the blast template names its own explosion.
    /// </summary>
    private static Action<SceneObject> Grenade(Mesh mesh, Template blast) => root => root.Add(new GrenadeController
    {
        Body = AddBody(root, mesh),
        Trail = AddTrail(root, Snow, 0.2f, 0.25f, heat: 0),
        AfterDeatTime = 0.25f,
        ExplosivePrefab = blast,
        HasKillcam = false,
    });

    private static Action<SceneObject> Rocket(Mesh mesh, Template blast) => root =>
    {
        var body = AddBody(root, mesh);
        // Placed on the body just behind the fins, which end at -0.38. The exhaust has a short hot
        // trail of its own that the controller is not given; the long smoke trail on the root is
        // the one it holds.
        var exhaust = AddHalo(body.AddChild("Exhaust", new Vector3(0, 0, -0.4f)), Ember, 0.9f);
        AddTrail(exhaust, Ember, 0.26f, 0.07f);
        root.Add(new RocketController
        {
            Body = body,
            Trail = AddTrail(root, Snow, 0.36f, 0.45f, heat: 0),
            AfterDeatTime = 0.45f,
            ExplosivePrefab = blast,
            HasKillcam = false,
        });
    };

    /// <summary>
    /// Wraps the explosion in a template, so that the controller receives a recipe and not a live
    /// object. Only reach, force, damage and the main effect vary; the remaining settings are
    /// common to grenades and rockets.
    /// </summary>
    private static Template Blast(float radius, float force, int damage, PoolItemType effect) => new("Blast", root => root.Add(new Explosive
    {
        ExplosionRadius = radius,
        ExplosionForce = force,
        Damage = damage,
        ExplosionPrefabSerialized = effect,
        ExplosionPrefabNonLetal = NonLetalExplosionSmall,
        HapticPower = ExplosionHapticPower.Grenade,
        ForceTriggerSequence = true,
        BurnsFloor = false,
        SlowTime = false,
    }));

    /// <summary>Its tip reaches through a body, so that it meets a wall before the body does.</summary>
    private static Action<SceneObject> Bolt(Mesh mesh, int color) => root => root.Add(new BoltController
    {
        Body = AddBody(root, mesh, scale: 2),
        Arrowhead = root.AddChild("Arrowhead", new Vector3(0, 0, 0.7f)),
        Trail = AddTrail(root, color, 0.07f, 0.14f, heat: 0.3f),
        LifeEffects = [AddHalo(root.AddChild("Glint"), color, 0.5f)],
        AfterDeatTime = 5,
        HitEffect = BulletHit,
    });

    private static void BuildPaintBall(SceneObject root)
    {
        // One MaterialProps object goes to both the renderer and the controller, so a colour the
        // controller writes there tints this ball alone while the white mesh stays shared. AddBody
        // has to come first, because Require looks for the renderer that it adds.
        var (body, paint) = (AddBody(root, Missiles.PaintBall), new MaterialProps());
        body.Require<MeshRenderer>().Props = paint;
        root.Add(new ColorSphereBulletController
        {
            Body = body,
            Paint = paint,
            Trail = AddTrail(root, Snow, 0.18f, 0.12f, heat: 0),
            ParticleSystems = [body.Add(new ParticleSystem(EffectLayers.Drops(40, 0.05f, 1.5f, 0.35f, Snow).Lasting(1)))],
            AvailableColors = EffectLayers.Colors(Missiles.BallColors),
            AfterDeatTime = 0.12f,
            HitEffect = ColorExplosion,
            DestroyOnCharacterHit = true,
            Effects = Dissolving(Snow),
        });
    }

    private static void BuildCat(SceneObject root)
    {
        root.Layer = Layers.IgnoreRaycast;
        root.Add(new BoxCollider { Size = new Vector3(0.4f, 0.4f, 0.6f) });
        // The child's name has to equal the path used in the cat's poses, or the clips would not
        // find it. AddBody is not used, as the figure needs another material and its scale is set
        // by the poses.
        var body = root.AddChild(CatPath);
        body.AddMesh(Animals.Cat, Material.Figure);
        root.Add(new BulletControllerCat
        {
            Body = body,
            Rigidbody = root.Add(new RigidBody { Mass = 4, IsKinematic = true }),
            Animator = root.Add(new Animator { Controller = CatMoves }),
            Trail = AddTrail(root, Pink, 0.25f, 0.16f, heat: 0.2f),
            Effects = PlayerBulletEffect.GetCustom(),
        });
    }

    /// <summary>Cats stay wherever they cling, and full-grown ones would soon cover a giant's face.</summary>
    private static AnimatorController MakeCatMoves()
    {
        const string Hanging = "Hanging";
        // Poses give pitch, roll and stretch along z. The leap starts at 1.3 x 1.2 = 1.56 long,
        // rolls from -25 to 25, and settles after 0.15 + 0.3.
        var leap = new Clip(Cat(0, -25, 1.3f)).To(Cat(0, 25, 1.2f), 0.15f).To(Cat(0, 0, 1), 0.3f);
        // Clings at a pitch of -70, swings once each way, then shrinks from 1.2 to 0.6. It ends in
        // Kitten(9), the first pose of the hanging loop, so there is no jump when that takes over.
        var cling = new Clip(Cat(-70, -9, 1)).To(Cat(-70, 9, 1), 0.15f).To(Cat(-70, -9, 1), 0.15f).To(Kitten(9), 0.4f);
        var moves = new AnimatorController("Cat");
        moves.Base.State("Ready", Cat(0, 0, 1));
        // Starts and ends on the same pose, so that the loop closes without a jerk.
        moves.Base.State(Hanging, new Clip(Kitten(9)).To(Kitten(-9), 0.15f).To(Kitten(9), 0.15f).Loop());
        moves.Base.Triggered(BulletControllerCat.FlyTrigger, leap);
        moves.Base.Triggered(BulletControllerCat.HitEnemyTrigger, cling).Then(Hanging);
        return moves;

        static Pose Kitten(float roll) => Cat(-70, roll, 1, size: 0.6f);

        static Pose Cat(float pitch, float roll, float stretch, float size = 1.2f) =>
            new Pose().Rotation(Quaternion.Euler(pitch, 0, roll), CatPath).Scale(new Vector3(1, 1, stretch) * size, CatPath);
    }

    /// <summary>
    /// Flies as a white ball with a blue halo, 0.26 x 1.3 = 0.338 wide. The sheep itself is not
    /// part of this object; the controller is handed the shared template for it.
    /// </summary>
    private static void BuildSheepShot(SceneObject root) => root.Add(new BulletControllerSheep
    {
        Body = AddHalo(AddBody(root, Missiles.PaintBall, scale: 1.3f), Azure, 1),
        Trail = AddTrail(root, Azure, 0.26f, 0.16f),
        AfterDeatTime = 0.16f,
        HitEffect = SheepGunBulletHit,
        DestroyOnCharacterHit = true,
        Effects = PlayerBulletEffect.GetCustom(),
        SheepPrefab = Sheep,
    });

    /// <summary>So light that the hop's impulse lifts it a metre.</summary>
    private static void BuildSheep(SceneObject root)
    {
        root.Layer = Layers.Soft;
        root.AddMesh(Animals.Sheep, Material.Figure);
        // The box reaches from 0.42 - 0.4 = 0.02 to 0.82 above the root, so the root lies
        // practically at the sheep's feet.
        root.Add(new BoxCollider { Center = new Vector3(0, 0.42f, 0), Size = new Vector3(0.7f, 0.8f, 1) });
        root.Add(new RigidBody { Mass = 1.1f, Bounciness = 0.4f });
    }

    /// <summary>
    /// Tripling the buckler gives a disc of radius 0.54 with its dome at 0.15. Box is typed in
    /// separately and does not follow the scale, so both must be adjusted together.
    /// </summary>
    private static void BuildShield(SceneObject root) => root.Add(new BulletControllerShield
    {
        Body = AddBody(root, Missiles.Buckler, scale: 3),
        Trail = AddTrail(root, Yellow, 0.5f, 0.14f, heat: 0.4f),
        Box = Bounds.Around(new Vector3(0, 0.14f, 0), new Vector3(0.55f, 0.06f, 0.1f)),
        FlightTime = 0.9f,
        HasKillcam = false,
    });

    private static void BuildEnemyShot(SceneObject root)
    {
        var body = AddHalo(AddBody(root, Missiles.EnemyShot), 0xFF3018, 1.3f);
        // AddSprite is called directly here because SeedSpeed has to be set on the renderer,
        // whereas AddHalo returns the object.
        AddSprite(body, SpriteShape.Flash, Color.Hex(0xFF4020), 0.75f).SeedSpeed = 3;
        root.Add(new EnemyBulletController { Trail = AddTrail(root, 0xFF3820, 0.22f, 0.22f, heat: 0.5f) });
    }

    /// <summary>
    /// Copies the custom effect with a death that takes 1.3 and ends in the shot's colour; the
    /// result of GetCustom is left unchanged.
    /// </summary>
    private static PlayerBulletEffect Dissolving(int color) =>
        PlayerBulletEffect.GetCustom() with { IsCustomDeath = true, DeathTime = 1.3f, TargetColor = Color.Hex(color) };

    /// <summary>
    /// Scale is set on the child only, so trails and colliders on the root keep their own sizes,
    /// while halos put on the body grow with it.
    /// </summary>
    private static SceneObject AddBody(SceneObject root, Mesh mesh, float scale = 1)
    {
        var body = root.AddChild("Body");
        body.LocalScale = new Vector3(scale);
        body.AddMesh(mesh);
        return body;
    }

    /// <summary>
    /// Returns the object that carries the sprite, not the sprite, so the call can be wrapped
    /// around AddBody or AddChild where a body is expected.
    /// </summary>
    private static SceneObject AddHalo(SceneObject owner, int color, float size) =>
        AddSprite(owner, SpriteShape.Glow, Color.Hex(color, 0.8f), size).Object;

    private static SpriteRenderer AddSprite(SceneObject owner, SpriteShape shape, Color color, float size) =>
        owner.Add(new SpriteRenderer { Shape = shape, Size = new Vector2(size), Color = color, FacesCamera = true });

    /// <summary>A trail without heat is smoke, and can be seen through.</summary>
    private static TrailRenderer AddTrail(SceneObject owner, int color, float width, float seconds, float heat = 0.8f) =>
        owner.Add(new TrailRenderer { Color = Color.Hex(color, heat > 0 ? 1 : 0.7f), Width = width, Lifetime = seconds, Heat = heat });
}
