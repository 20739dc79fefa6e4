/*
 * Registers traps that hang, stand or lie in wait until a shot sets them off. Hanging loads and
 * the billboard share one scheme: a body is held still, an activator wakes it, and the kill zone,
 * the killing component and the landing sound all hang on that same activator. AddHanging builds
 * the load and AddCrushing makes it deadly, while BurstOnLanding adds boards for a load that
 * breaks on the floor. The fuse box has no falling body; its hit handler switches a deadly area on
 * and a timer switches it off.
 */
using Vantors.Content.Props.Models;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.ChunkElements.Bodies;
using Vantors.Game.ChunkElements.Breakables;
using Vantors.Game.ChunkElements.Dressing;
using Vantors.Game.ChunkElements.Killing;
using Vantors.Game.ChunkElements.Relays;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;

namespace Vantors.Content.Props;

/// <summary>Things that kill those beneath or beside them once they are shot. What is red on them is the hint.</summary>
internal static class TrapProps
{
    /// <summary>Dealt for each of a figure's colliders that is touched, so mostly twice.</summary>
    private const int Damage = 7;

    /// <summary>How far a load's underside hangs below its ceiling.</summary>
    private const float Drop = 1.1f;

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddProp("HangingGirders", root => AddHanging(root, LoadModels.Girders, KillingObjectType.Loader, 0.96f));
        catalog.AddProp("HangingWeight", root => AddHanging(root, LoadModels.Weight, KillingObjectType.Loader, Drop));
        catalog.AddProp("Chandelier", root => AddHanging(root, LoadModels.Chandelier, KillingObjectType.Wreckage, Drop));
        // AddHanging returns the load and not the root, because the body, the collider and the
        // mesh that BurstOnLanding needs are on the load.
        catalog.AddProp("HangingCargo", root => BurstOnLanding(AddHanging(root, LoadModels.Cargo, KillingObjectType.Loader, Drop)));
        catalog.AddProp("Billboard", BuildBillboard);
        catalog.AddProp("FuseBox", BuildFuseBox);
    }

    /// <summary>The origin is on the ceiling. A shot anywhere on the shackle or the load drops it.</summary>
    private static SceneObject AddHanging(SceneObject root, Model model, KillingObjectType type, float drop)
    {
        var load = root.Reacting().AddChild("Load", Vector3.Down * drop).OnLayer(Layers.Soft);
        // Kinematic, so that it hangs without a joint until the activator lets it go.
        var body = load.Add(new RigidBody { Mass = 120, IsKinematic = true });
        var release = load.Add(new RigidbodyScriptActivated { Rigidbody = body });
        load.AddLook("Whole", model.Mesh);
        load.AddBox(model.Size);
        AddCrushing(release, model.Size, type);

        root.AddMesh(LoadModels.Shackle);
        // Covers the gap from the ceiling to the load's underside: with a drop of 1.1 its centre
        // is at -0.55. It is a trigger on the root, so it does not fall with the load.
        var catchBox = root.AddBox(model.Size with { Y = drop }, isTrigger: true);
        catchBox.Center = Vector3.Down * drop / 2;
        root.Add(new ActivatedByHitInsideCollider { UseOnce = true, LayerMask = LayerMaskCustom.Soft, ActivateCollider = catchBox });
        // The box stays at the ceiling when the load is gone, so it is switched off to stop taking
        // part in hits.
        release.Activated += () => catchBox.Enabled = false;
        return load;
    }

    private static void AddCrushing(RigidbodyActivatedBase release, Vector3 size, KillingObjectType type)
    {
        var load = release.Object;
        // The zone is 0.15 wider on each side, but all of its extra height is below. For a load 1
        // high it is 1.3 high around 0.35, so it reaches from -0.3 to 1 and touches a figure
        // before the solid box does.
        AddKillZone(release, size + new Vector3(0.3f, 0.3f, 0.3f), Vector3.Up * (size.Y / 2 - 0.15f));
        var killer = load.Add(new KillingRigidbody
        {
            Rigidbody = release.Rigidbody,
            RigidbodyActivated = release,
            StartVelocity = Vector3.Down * 2,
            ObjectType = type,
            Impulse = 90,
            Damage = Damage,
        });
        load.Add(new RigidbodyKillHandler { KillingRigidbody = killer }).OnKillImmediately =
            () => AudioManager.Play(Sounds.KillingPlatform);
        load.Add(new FloorRigidbodyActivatedSoundEffect
        {
            ActivatedRigidbody = release,
            CheckDistance = size.Y + 0.2f,
            SoundEffect = Sounds.DestructBuildingShort,
            AdditionalPoints = [load.AddChild("Top", Vector3.Up * size.Y / 2)],
        });
        load.Add(new CollisionEffectSpawner
        {
            LayerMask = LayerMaskCustom.HardAll,
            EffectTemplate = PoolItemType.DustLow,
            ImpulseFilter = 60,
            MaxSpawnCount = 3,
        });
    }

    /// <summary>The zone opens only when the prop wakes, so that a tall figure who stood in it all along still enters it.</summary>
    private static void AddKillZone(RigidbodyActivatedBase prop, Vector3 size, Vector3 center)
    {
        var zone = prop.Object.AddKillZone(size, center);
        prop.Activated += () => zone.SetActive(true);
    }

    private static void BurstOnLanding(SceneObject load)
    {
        // Hidden until the load reaches the floor, when DestroyerByFloor has these to put in place
        // of the whole.
        var parts = load.AddChild("Parts").Hidden();
        parts.AddBurst(Vector3.Up * 0.3f, PoolItemType.PalletFx);
        for (var i = 0; i < 8; i++)
        {
            // The boards form a rising ring of radius 0.6, one every 45 degrees, from a height of
            // 0.2 for the first to 0.83 for the last.
            var place = Quaternion.Yaw(i * 45) * new Vector3(0, 0.2f + i * 0.09f, 0.6f);
            var board = parts.AddChild("Board", place, new(Scatter.Wobble(i) * 40, i * 45, 0));
            board.AddMesh(LoadModels.Board.Mesh);
            board.AsFragment(LoadModels.Board.Size, mass: 12);
        }

        load.Add(new DestroyerByFloor
        {
            Rigidbody = load.Require<RigidBody>(),
            Collider = load.Require<Collider>(),
            FullObject = load.Find("Whole")!,
            PartsObject = parts,
        });
    }

    /// <summary>It topples toward +z.</summary>
    private static void BuildBillboard(SceneObject root)
    {
        var model = YardModels.Billboard;
        var board = root.AddChild("Board").Reacting();
        var prop = board.Add(new RigidbodyAnyActivated { Rigidbody = board.AddSolid(model, 100) });
        // Thin and moved 0.25 toward +z, so it reaches 0.6 ahead of the board's middle and only
        // 0.1 behind. It therefore leads the fall, and those behind the board are mostly spared.
        AddKillZone(prop, model.Size with { Z = 0.7f }, model.Center + Vector3.Forward * 0.25f);
        // Unlike a SetPiece mover, which is started by its Shot event, this one is tied to the
        // activator. It stops at 84 degrees and 0.12 up, not quite flat on the ground.
        board.Add(new KillingRigidbodyAnimated
        {
            Rigidbody = prop.Rigidbody,
            RigidbodyActivated = prop,
            TargetPosition = Vector3.Up * 0.12f,
            TargetRotation = Vector3.Right * 84,
            Speed = 0.3f,
            Acceleration = 3.5f,
            ObjectType = KillingObjectType.Wreckage,
            Impulse = 140,
            Damage = Damage,
        });
        // The point rides on the upper edge, which comes down last. Measured from the board's
        // foot, the floor would be within 0.7 from the beginning.
        board.AddChild("Top", Vector3.Up * model.Size.Y).Add(new FloorRigidbodyActivatedSoundEffect
        {
            ActivatedRigidbody = prop,
            CheckDistance = 0.7f,
            SoundEffect = Sounds.DestructBuildingShort,
        });
    }

    /// <summary>A shot on the box makes the puddle before it deadly for a moment.</summary>
    private static void BuildFuseBox(SceneObject root)
    {
        root.Reacting().AddMesh(MachineModels.FuseBox.Mesh);
        root.AddBox(MachineModels.FuseBox.Size);
        var puddle = root.AddChild("Puddle", Vector3.Forward * 1.5f).AddMesh(MachineModels.Puddle).Object;
        // The arcs, the burst and the deadly box are all on this one hidden object, so a single
        // switch turns them on and off together.
        var shock = puddle.AddLook("Shock", MachineModels.Arcs).OnLayer(Layers.IgnoreRaycast).Hidden();
        shock.AddBurst(Vector3.Up * 0.3f, PoolItemType.TransformatorDestroyFx, Sounds.ShotLaser);
        shock.Add(new KillingKinematic
        {
            Collider = shock.AddBox(new Vector3(2.4f, 0.6f, 2.2f), isTrigger: true),
            ObjectType = KillingObjectType.Trap,
            Impulse = 130,
            Damage = 1,
        });

        // The timer sits on the root, which stays active, and not on the shock that it switches
        // off. The handler below fires once, so a running delay is never started again.
        var timer = root.Add(new DelayHandler { OnDelay = () => shock.SetActive(false) });
        root.Add(new HitHandler { UseOnce = true, OnHit = Discharge });

        void Discharge()
        {
            shock.SetActive(true);
            timer.Delay(0.3f);
        }
    }
}
