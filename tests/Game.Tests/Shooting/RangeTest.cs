/*
 * Sets up a playable shooting scene for the tests that derive from it: scene links, level
 * services, a floor, an explosion manager and the shooter of the wanted mode. The constructor does
 * this in a fixed order and then lets a second pass, so a derived test starts with the game under
 * way. From there a test arms the shooter through Equip, calls ShootAt or Launch and steps the
 * run, while Pump carries each step on to the camera and the shooter. Bullet hits come back over
 * the event bus to SetOff, which blows up barrels.
 */
using Vantors.Content.Characters.Templates;
using Vantors.Engine.Animation;
using Vantors.Engine.Cameras;
using Vantors.Engine.Collision;
using Vantors.Engine.Screens;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.LevelFlow;
using Vantors.Game.Services;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting;
using Vantors.Game.Shooting.Projectiles;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.Skins;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Shooting;

/// <summary>A test on a firing range: a floor around the origin, the gunner 13 m before it, and the camera behind him.</summary>
public abstract class RangeTest : GameTest
{
    protected const float FloorHeight = 4;

    /// <summary>
    /// At 60 steps a second the ShootRate of 0.5 s makes a held trigger fire every 30 steps.
    /// </summary>
    protected static readonly WeaponStats Plain = new()
    {
        BulletPrefab = PoolItemType.PlayerPistolBullet,
        ShootEffect = PoolItemType.None,
        BulletSpeed = 60,
        Damage = 1,
        ShootRate = 0.5f,
    };

    protected RangeTest(GameMode mode = GameMode.AroundTower)
    {
        LoadConfiguration();
        SceneObject.Build("Range", parent: null, BuildRange);
        Data.SceneLinks.Init(GameMode.AroundTower);
        // Links and services are set up as for AroundTower whatever mode is asked for. The wanted
        // mode goes in only after LevelServices.Init, in time for the choice of the shooter.
        Data.LevelState.Mode = GameMode.AroundTower;
        LevelServices.Init(isGameplay: true);
        Data.LevelState.Mode = mode;
        LevelServices.CameraTransformManager.MoveSpeed = 0;
        // The box is 1 m thick with its centre half a metre down, so its top lies at height 0. It
        // reaches 8 m from the origin along x and z.
        AddBox(Vector3.Down * 0.5f, new(16, 1, 16)).Tag = Tags.Floor;

        Explosions = new ExplosionManager(Camera, [(-0.5f, FloorHeight + 0.5f), (FloorHeight, FloorHeight)]);
        // SetOff is virtual, so an override in a derived test gets the hits although the listener
        // is added here.
        EventBus.AddListener<BulletCollideObjectEvent>(SetOff);
        Shooter = ShooterFabric.GetShooter(mode);
        // The pump has to be in the scene before the steps below, since it is what passes them on
        // to the shooter.
        new SceneObject("Pump").Add(new Pump(Shooter));
        Data.SceneLinks.Player.StartGame();
        StepFor(1);
    }

    protected static Camera Camera => Data.SceneLinks.MainCamera;

    protected DirectShooter Shooter { get; }

    protected ExplosionManager Explosions { get; }

    protected static SceneObject AddBox(Vector3 center, Vector3 size, int layer = Layers.Hard)
    {
        var box = new SceneObject("Box") { Position = center, Layer = layer };
        box.Add(new BoxCollider { Size = size });
        return box;
    }

    /// <summary>
    /// With its centre at height 2 and a height of 4 the wall stands right on the floor, and it is
    /// as wide as the floor.
    /// </summary>
    protected static SceneObject AddWall(float z) => AddBox(new(0, 2, z), new(16, 4, 0.2f));

    protected static Explosive AddBarrel(Vector3 position, bool forcesChains = false)
    {
        var barrel = AddBox(position, Vector3.One, Layers.Explosive);
        // A kinematic body is not moved by gravity or blasts, so the barrel stays where the test
        // put it.
        barrel.Add(new RigidBody { IsKinematic = true });
        return barrel.Add(new Explosive
        {
            ExplosionRadius = 3,
            ExplosionForce = 9000,
            Damage = 3,
            ExplosionPrefabSerialized = PoolItemType.BarrelExplosion,
            ForceTriggerSequence = forcesChains,
        });
    }

    /// <summary>
    /// The half turn makes the character look along -z, towards the gunner. Activation is finished
    /// before the return, so the caller can shoot at once.
    /// </summary>
    protected Killable InPlay(string name, Vector3 position = default)
    {
        var character = Asset.Require<Template>($"Characters/{name}").Instantiate(position, Quaternion.Yaw(180)).Require<Killable>();
        Finish(character.Activate());
        return character;
    }

    /// <summary>Lends the gunner a shipped gun, ready to fire.</summary>
    protected void Equip(string name)
    {
        // Single throws if no gun or more than one bears the name, so a misspelt name fails here
        // and not later as a missing shot.
        GlobalSettings.BoosterWeaponId = GlobalSettings.GetWeaponInfos().Single(gun => gun.Name == name).Id;
        Data.SceneLinks.Player.UpdateGunPose();
        StepFor(1);
    }

    /// <summary>Gives the shooter a gun of the test's own, with its muzzle at (0, 1, -10).</summary>
    protected static void Equip(WeaponStats stats)
    {
        var gun = new SceneObject("Gun") { Position = new(0, 1, -10) };
        gun.Add(new WeaponData { ShootPoints = [gun], Stats = stats });
        // The gun is handed over by this event alone and no time passes, unlike in the overload
        // that takes a name.
        EventBus.Dispatch(new WeaponsUpdatedEvent([gun]));
    }

    protected void ShootAt(Vector3 point) => Shooter.Shoot(new Hit { Point = point }, default);

    /// <summary>Sends a projectile along +z, from 1 m above the floor and 3 m before the origin.</summary>
    protected BulletController Launch(PoolItemType kind, float speed = 60, WeaponStats? stats = null)
    {
        // At the default speed of 60 the bullet covers the 3 m to the origin in 0.05 s, or three
        // steps.
        var bullet = Finish(PoolManager.SpawnObject(kind, new Vector3(0, 1, -3), Quaternion.Identity))!.Require<BulletController>();
        bullet.Init(Vector3.Forward * speed, stats ?? Plain, secondary: false);
        return bullet;
    }

    protected virtual void SetOff(BulletCollideObjectEvent hit)
    {
        if (hit.Other.Get<Explosive>() is { } explosive)
            Explosions.ExplodeExplosive(explosive, explosive.IsBulletExplosion);
    }

    private static void BuildRange(SceneObject root)
    {
        var pivot = root.AddChild("Pivot");
        var holder = pivot.AddChild("Holder");
        holder.Add(new Animator { Controller = StillCamera() });
        var gunner = pivot.AddChild("Seat", new Vector3(-1, 1, -13)).AddChild("Player");
        var skin = FriendlySkins.BuildGunner(gunner);
        gunner.Add(new WeaponHolder { WeaponParent = skin.Hands[0], SecondWeaponParent = skin.Hands[1], ShooterAnimator = skin.Animator });
        // Player requires a SkinContainer on the gunner, so he must be dressed before this point.
        // The kill curve is 1 from end to end, which keeps a kill from slowing the time the tests
        // measure.
        root.Add(new SceneLinksAdapter
        {
            MainCamera = holder.AddChild("Node", new Vector3(0, 2, -16)).AddChild("Camera").Add<Camera>(),
            GameRoot = root,
            Canvas = root.AddChild("Canvas").Add<Canvas>(),
            Player = gunner.Add(new Player
            {
                SkinContainer = gunner.Require<SkinContainer>(),
                ShieldPrefab = Asset.Require<Template>(ShieldBooster.TemplateKey),
                KillTimescaleCurve = AnimationCurve.Linear((0, 1), (1, 1)),
                KillTime = 1,
            }),
        });
    }

    private static AnimatorController StillCamera()
    {
        // A single state without motion leaves the holder's position to the code under test.
        var still = new AnimatorController("Still").Parameter("Aspect43").Parameter("Kill");
        still.Base.State("Still");
        return still;
    }

    /// <summary>
    /// Bullets and blasts go into the same counter, so a test that needs to tell them apart must
    /// send only one kind.
    /// </summary>
    protected sealed class HitCount : Behaviour, IHitTarget, IExplosionTarget
    {
        public int Hits { get; private set; }

        public void Shoot(float bulletImpulse, Vector3 position, Vector3 direction) => Hits++;

        public void Explode(Explosive bomb, float explosionRadius) => Hits++;
    }

    private sealed class Pump(DirectShooter shooter) : Behaviour
    {
        protected override void OnUpdate()
        {
            LevelServices.CameraTransformManager.Update();
            shooter.Update();
        }
    }
}
