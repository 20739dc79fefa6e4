/*
 * Supplies the heavy loads that a shot drops on a giant, and the fuel stores that explode where
 * they stand. A dropped load goes through AddLoad: a hit on the load or on its bullseye activates
 * the catcher, whose Activated event arms the kill zone and removes the sign. The water tower and
 * the crane add handlers of their own to that event, which push the load or collapse its carrier.
 * The fuel stores need none of this and are left to ExplosiveProps with a shared blast.
 */
using Vantors.Content.Buildings.Town;
using Vantors.Content.Buildings.Town.Districts;
using Vantors.Content.Props.Models;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Engine.Tweens;
using Vantors.Game;
using Vantors.Game.ChunkElements.Bodies;
using Vantors.Game.ChunkElements.Breakables;
using Vantors.Game.ChunkElements.Killing;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Boss.Cameras;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;
using Vantors.Game.State;
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Props.SetPieces;

/// <summary>What hurts a giant most: loads that a shot drops on it, and stores of fuel that reach it from where they stand.</summary>
public static class GiantKillers
{
    /// <summary>A load is meant for a giant who stands this far ahead of its foot.</summary>
    public const float Reach = 9;

    /// <summary>
    /// Height of the stilts and also the foot of the tank, so the tank stays seated if it changes.
    /// </summary>
    private const float TowerHeight = 11.5f;
    private const float JibHeight = 19.5f;
    private const int LoadDamage = 60;

    /// <summary>
    /// A copy of the vast blast with its own radius, damage and chaining; the sphere and the wagon
    /// share it.
    /// </summary>
    private static readonly ExplosiveProps.Blast Fuel = ExplosiveProps.Vast with { Radius = 10, Damage = 35, Chains = false };

    private static readonly Model Tank = new(4, 4.4f, 4, Topplers.WaterTank);

    private static readonly Mesh Stilts = Mesh.Build(kit =>
    {
        kit.Lattice(2.4f, TowerHeight, Teal);
        kit.Rod(default, Vector3.Up * TowerHeight, 0.16f, Chrome);
    });

    private static readonly Model Container = new(Docks.ContainerSize, Mesh.Build(kit => Docks.Container(kit, 0xF0302E)));

    private static readonly Mesh Crane = Mesh.Build(kit =>
    {
        kit.Block(default, new(3, 0.8f, 3), Stone, 0.1f);
        kit.Lattice(1.5f, JibHeight, Gold);
        kit.Block(new(0, JibHeight - 2.4f, 1.4f), new(1.8f, 1.9f, 1.6f), White, 0.15f);
        kit.Block(new(0, JibHeight - 1.6f, 1.5f), new(1.85f, 0.8f, 1.5f), Window);
        kit.Block(new(0, JibHeight - 1.2f, -4), new(1.6f, 1.8f, 2), Stone, 0.1f);
        // The cable ends 2.2 below the jib, and BuildCrane puts the container's top at that
        // height. Change both together.
        kit.Rod(new(0, JibHeight, Reach), new(0, JibHeight - 2.2f, Reach), 0.07f, Steel);
        // Comes last because the frame holds to the end of the lambda and would lay down what
        // follows. Pitched by 90, the lattice of 16 m runs from z = -5 to z = 11, two metres past
        // the hook at Reach.
        using var jib = kit.At(new(0, JibHeight + 0.5f, -5), pitch: 90);
        kit.Lattice(1, Reach + 7, Gold);
    });

    private static readonly Model Sphere = new(3.6f, 4.4f, 3.6f, kit =>
    {
        kit.Around(5, _ => kit.Rod(new(0, 0, 1.75f), new(0, 2.4f, 1.7f), 0.14f, Steel));
        kit.Ball(Vector3.Up * 2.5f, 3.6f, Red, 16);
        kit.Drum(Vector3.Up * 2.05f, 1.83f, 0.9f, Cream, 16);
        kit.Drum(Vector3.Up * 4.2f, 0.4f, 0.35f, Gold);
        kit.Around(4, _ => kit.FlameSign(new(0, 2.5f, 1.82f), 0.85f));
    });

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddProp("TallWaterTower", BuildWaterTower);
        catalog.AddProp("LoadedCrane", BuildCrane);
        catalog.AddProp("GasSphere", root => ExplosiveProps.Build(root, Sphere, 900, Fuel, isFixed: true));
        catalog.AddProp("FuelWagon", root => ExplosiveProps.Build(root, ExplosiveModels.Tanker, 900, Fuel, isFixed: true));
    }

    private static void BuildWaterTower(SceneObject root)
    {
        var stilts = root.AddLook("Stilts", Stilts);
        var tank = AddLoad(root, Tank, Vector3.Up * TowerHeight, bullseye: Vector3.Up * 7.5f, PoolItemType.WatterTowerExplosionEffect);
        // The tank starts above its own foot, not above the giant, so it has to be thrown forward:
        // at 7 m/s it covers the 9 m of Reach in about 1.3 seconds. The crane's container already
        // hangs at Reach and gets no such push.
        tank.StartVelocity = new(0, 1.5f, 7);
        // AddLoad sets RigidbodyActivated, so it can't be null here.
        tank.RigidbodyActivated!.Activated += () =>
        {
            // The root's right as a world direction, so the tank rolls forward whichever way the
            // prop is turned.
            tank.Rigidbody.AngularVelocity = root.Right * 1.1f;
            Tween.RotateLocalBy(stilts, Vector3.Right * 14, 0.6f);
            // Scales, not metres: 11.5 m of stilts shrink to about 1.6 m and spread by 1.3.
            Collapse(stilts, new(1.3f, 0.14f, 1.3f));
        };
    }

    private static void BuildCrane(SceneObject root)
    {
        var crane = root.AddLook("Crane", Crane);
        var place = new Vector3(0, JibHeight - 2.2f - Container.Size.Y, Reach);
        var container = AddLoad(root, Container, place, bullseye: new(0, 8, 0), PoolItemType.CraneExplosion);
        // The height falls from 19.5 m to about 1.6 m, and z is cut to 0.3 so that the jib, which
        // reaches 11 m forward, ends about 3.3 m out.
        container.RigidbodyActivated!.Activated += () => Collapse(crane, new(1.3f, 0.08f, 0.3f));
        // A second way to drop the container. It calls the same activator as a shot, so the zone,
        // the sign and the collapse follow in the same way.
        root.Add(new GivesWay { LetGo = container.Object.Require<RigidbodyScriptActivated>().DoActivate });
    }

    /// <summary>What carried a load sinks into a heap, or it would stand before the giant for the rest of the fight.</summary>
    private static void Collapse(SceneObject carrier, Vector3 remains)
    {
        // The wait of 0.3 seconds lets the load get clear first; the dust below isn't delayed and
        // covers the start of the shrinking.
        Tween.Scale(carrier, remains, 0.6f).SetDelay(0.3f).SetEase(Ease.InCubic);
        var dust = GlobalSettings.Worlds.GetLevelEffect(PoolItemType.DebrisPices);
        PoolManager.SpawnObject(dust, carrier.Position + Vector3.Up, Quaternion.Identity).Forget();
    }

    /// <summary>
    /// A shot at the load, or at the bullseye on what carries it, lets it go. All of it is out of the picture once the giant dies.
    /// </summary>
    private static KillingBoss AddLoad(SceneObject root, Model model, Vector3 place, Vector3 bullseye, PoolItemType effect)
    {
        var load = root.AddChild("Load", place).OnLayer(Layers.SoftCustomInteraction);
        var catcher = load.Add(new RigidbodyScriptActivated { Rigidbody = load.AddSolid(model, mass: 2000) });
        load.Add(new HitHandler { OnHit = catcher.DoActivate });
        // The zone is 0.6 larger than the load in each dimension, so it reaches a little past the
        // surface.
        var zone = load.AddKillZone(model.Size + new Vector3(0.6f), model.Center);
        var sign = root.AddChild("Sign", bullseye).OnLayer(Layers.SoftCustomInteraction);
        // A trigger, so it can be hit without being a solid obstacle, and wide enough to be an
        // easier target than the disc alone.
        sign.Add(new SphereCollider { Radius = 1.7f, IsTrigger = true });
        var target = sign.Add(new HitHandler { OnHit = catcher.DoActivate });
        EventBus.AddListener<BossDownEvent>(_ => root.SetActive(false), target.Alive);
        var face = sign.AddChild("Face");
        // The turning is on the face and not on the bullseye, so the disc circles the sign at 1.8
        // m and stays in front of the carrier instead of inside it.
        face.Add<PointOnCamera>();
        face.AddChild("Bullseye", Vector3.Forward * 1.8f).AddMesh(SetPiece.Bullseye).Object.Add<Throbbing>();
        // Added before the builders' handlers, so the zone is armed before the carrier collapses.
        // Hiding the sign also takes its collider and hit handler out of play.
        catcher.Activated += () =>
        {
            zone.SetActive(true);
            sign.SetActive(false);
            AudioManager.Play(Sounds.DestructBuildingShort);
        };
        // Returned so that the builders can set the start velocity and reach the body and the
        // activator.
        return load.Add(new KillingBoss
        {
            Rigidbody = catcher.Rigidbody,
            RigidbodyActivated = catcher,
            Damage = LoadDamage,
            DestroyEffect = effect,
        });
    }
}
