using Vantors.Content.Effects;
using Vantors.Content.Props.Models;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Effects;
using Vantors.Game;
using Vantors.Game.ChunkElements;
using Vantors.Game.ChunkElements.Bodies;
using Vantors.Game.ChunkElements.Breakables;
using Vantors.Game.ChunkElements.Dressing;
using Vantors.Game.ChunkElements.Relays;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting;

namespace Vantors.Content.Props;

/// <summary>Furniture and clutter: one model that flies, falls off its wall or bursts.</summary>
internal static class LooseProps
{
    private static readonly (string Name, Model Model, float Mass)[] Furniture =
    [
        ("Desk", OfficeModels.Desk, 28),
        ("Chair", OfficeModels.Chair, 16),
        ("Shelf", OfficeModels.Shelf, 32),
        ("FileCabinet", OfficeModels.FileCabinet, 26),
        ("WaterCooler", OfficeModels.WaterCooler, 20),
        ("Sofa", HomeModels.Sofa, 30),
        ("Armchair", HomeModels.Armchair, 24),
        ("Plant", HomeModels.Plant, 17),
        ("Table", HomeModels.Table, 20),
        ("Stool", HomeModels.Stool, 15),
        ("Fridge", HomeModels.Fridge, 34),
        ("Lounger", HomeModels.Lounger, 20),
        ("Parasol", HomeModels.Parasol, 20),
        ("Bench", YardModels.Bench, 28),
        ("TrashCan", YardModels.TrashCan, 17),
    ];

    private static readonly (string Name, Model Model, PoolItemType Burst)[] Flimsy =
    [
        ("Pallet", YardModels.Pallet, PoolItemType.PalletFx),
        ("GarbageBag", YardModels.GarbageBag, PoolItemType.GarbageBag),
        ("GoldStack", OfficeModels.GoldStack, PoolItemType.ParticleGold),
    ];

    public static void Register(AssetCatalog catalog)
    {
        foreach (var (name, model, mass) in Furniture)
            catalog.AddProp(name, root => MarkAsFurniture(AddLoose(root, model, mass)));
        foreach (var (name, model, burst) in Flimsy)
            catalog.AddProp(name, root => AddFlimsy(root, model, burst));

        catalog.AddProp("Crate", root => AddLoose(root, YardModels.Crate, 20));
        catalog.AddProp("Snowman", root => AddLoose(root, HomeModels.Snowman, 24).Add(new WorldSceneObject { WorldId = "winter" }));
        catalog.AddProp("WallPicture", root => AddDecor(root, OfficeModels.Picture));
        catalog.AddProp("WallClock", root => AddDecor(root, OfficeModels.Clock));
        catalog.AddProp("Safe", root => root.Reacting(Layers.HardCustomInteraction)
            .Add(new RigidbodyExplosionActivated { Rigidbody = root.AddSolid(OfficeModels.Safe, 50) }));
        catalog.AddProp("Barricade", root => root.OnLayer(Layers.HardCustomInteraction).AddSolid(YardModels.Barricade, 40).Object
            .Add<HitAbsorber>());
        catalog.AddProp("Grill", BuildGrill);
        catalog.AddProp("CardboardBox", BuildCardboardBox);
        catalog.AddProp("PaperStack", BuildPaperStack);
        catalog.AddProp("MoneyBag", BuildMoneyBag);
        catalog.AddProp("TrafficCone", BuildTrafficCone);
        catalog.AddProp("BeachBall", BuildBeachBall);
        catalog.AddProp("Bush", BuildBush);
    }

    /// <summary>Its sphere reaches just over its top, so that whatever stands on it comes along.</summary>
    private static SceneObject AddLoose(SceneObject root, Model model, float mass) => root.Reacting().Add(new RigidbodyAnyActivated
    {
        Rigidbody = root.AddSolid(model, mass),
        ActivationCenter = Vector3.Up * model.Size.Y,
        ActivationRadius = MathF.Max(model.Size.X, model.Size.Z) / 2,
    }).Object;

    private static void MarkAsFurniture(SceneObject root) =>
        root.Add(new WorldLogicObject { IsSimpleFurniture = true, IsCoverModeSimpleFurniture = true });

    private static ImmediateParticleDestroyer AddFlimsy(SceneObject root, Model model, PoolItemType burst)
    {
        root.Reacting().AddMesh(model.Mesh);
        root.AddBox(model.Size);
        return root.Add(new ImmediateParticleDestroyer { BreakParticles = burst, ParticlePositionOffset = model.Center });
    }

    private static void BuildGrill(SceneObject root)
    {
        MarkAsFurniture(AddLoose(root, HomeModels.Grill, 18));
        var smoke = root.AddChild("Smoke", Vector3.Up * HomeModels.Grill.Size.Y).Hidden();
        smoke.Add(new ParticleSystem(EffectLayers.Haze(5, 0.18f, 1.1f, 1.4f, 0xFFFFFF).Rising(15).Lasting(float.PositiveInfinity)));
        root.Add(new PerformanceAction { OnHighConfigPerformance = () => smoke.SetActive(true) });
        root.Require<RigidbodyAnyActivated>().Activated += () => smoke.SetActive(false);
    }

    /// <summary>It also bursts under a falling figure.</summary>
    private static void BuildCardboardBox(SceneObject root)
    {
        var box = AddFlimsy(root, YardModels.CardboardBox, PoolItemType.BoxFx);
        AddFeeler(root, YardModels.CardboardBox, LayerMaskCustom.Enemy)
            .Add(new CharacterCollisionEvent { LayerMask = LayerMaskCustom.Enemy, OnCharacterCollision = () => Burst(box) });
    }

    /// <summary>It is also scattered by shards and rubble.</summary>
    private static void BuildPaperStack(SceneObject root)
    {
        var stack = AddFlimsy(root, OfficeModels.PaperStack, PoolItemType.Papers);
        AddFeeler(root, OfficeModels.PaperStack, LayerMaskCustom.Soft)
            .Add(new CollisionHandler { LayerMask = LayerMaskCustom.Soft, OnCollision = () => Burst(stack) });
    }

    /// <summary>A trigger a little larger than the model, so that a body meets it before it bounces off.</summary>
    private static SceneObject AddFeeler(SceneObject root, Model model, int mask)
    {
        var feeler = root.AddChild("Feeler").OnLayer(Layers.IgnoreRaycast);
        feeler.AddBox(model.Size + new Vector3(0.1f), isTrigger: true).TriggerMask = mask;
        return feeler;
    }

    private static void Burst(IHitTarget flimsy) => flimsy.Shoot(0, Vector3.Zero, Vector3.Zero);

    /// <summary>It is heavy because a shot pulls at it twice as hard as at other things.</summary>
    private static void AddDecor(SceneObject root, Model model)
    {
        root.Reacting().AddSolid(model, 70);
        root.Add<WallDecor>();
    }

    private static void BuildMoneyBag(SceneObject root)
    {
        root.Layer = Layers.SoftCustomInteraction;
        var bag = root.Add(new RigidbodyHitActivated { Rigidbody = root.AddSolid(OfficeModels.MoneyBag, 20) });
        root.Add<NotReallyActivatedRigidbody>();
        var burst = root.AddChild("Spilt").Hidden();
        burst.AddBurst(OfficeModels.MoneyBag.Center, PoolItemType.ParticleMoney);
        bag.Activated += () => burst.SetActive(true);
    }

    private static void BuildTrafficCone(SceneObject root)
    {
        root.OnLayer(Layers.Soft).AddSolid(YardModels.TrafficCone, 14);
        root.Add<ActivatedRigidbody>();
        root.Add<SnapToFloor>();
    }

    private static void BuildBeachBall(SceneObject root)
    {
        root.OnLayer(Layers.SoftCustomInteraction).AddMesh(HomeModels.BeachBall.Mesh);
        root.Add(new SphereCollider { Center = HomeModels.BeachBall.Center, Radius = 0.3f });
        root.Add(new RigidbodyHitActivated { Rigidbody = root.Add(new RigidBody { Mass = 12, Bounciness = 0.75f, IsKinematic = true }) });
        root.Add<ActivatedRigidbody>();
    }

    private static void BuildBush(SceneObject root)
    {
        root.Reacting(Layers.IgnoreRaycast).AddMesh(YardModels.Bush.Mesh);
        root.AddBox(YardModels.Bush.Size, isTrigger: true);
        root.Add<ExplosionDestroyer>();
    }
}
