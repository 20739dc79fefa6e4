/*
 * Builds the car, truck and bus props and registers each under its own name. A builder makes an
 * intact look and a hidden, sooty wreck of the same model, then gives both to the component that
 * runs the vehicle's damage. Cars and truck share a hull of two layers, while the bus has plain
 * boxes and goes through stages. The wreck has to exist before that component, which refers to it
 * and hides its blast effect beneath it.
 */
using Vantors.Content.Props.Models;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements.Breakables;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Utilities;

namespace Vantors.Content.Props;

/// <summary>Cars, a fuel truck and a bus, nose along +z.</summary>
internal static class VehicleProps
{
    /// <summary>
    /// The sideways bounds run both ways, but the upright ones stay above zero, so a shake lifts
    /// the body and does not press it into the road.
    /// </summary>
    private static readonly Range<Vector3> Shake = new(new(-0.08f, 0.03f, -0.08f), new(0.08f, 0.1f, 0.08f));

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddProp("Car", root => BuildCar(root, PropPaints.Blue));
        catalog.AddProp("CarYellow", root => BuildCar(root, PropPaints.Gold));
        catalog.AddProp("CarGreen", root => BuildCar(root, PropPaints.Green));
        catalog.AddProp("TruckCar", BuildTruck);
        catalog.AddProp("Bus", BuildBus);
    }

    private static void BuildCar(SceneObject root, Paint paint)
    {
        var whole = root.AddLook("Whole", VehicleModels.Car(paint));
        var wreck = AddWreck(root, VehicleModels.Car(PropPaints.Soot), hop: 1.3f);
        wreck.AddBurst(new(0, 0.8f, 1.3f), PoolItemType.FireOnFloor);
        // A node of its own, so that the bonnet can tilt alone, yet below the intact look, so that
        // it goes when that is hidden. Dents set its angles outright and do not add up: two dents
        // give (-1.1, 0, 0.3), whatever the angles were before.
        var bonnet = whole.AddChild("Bonnet", new(0, 0.94f, 0.92f)).AddMesh(VehicleModels.Bonnet(paint)).Object;
        AddHull(root, new Vector3(1.8f, 1, 3.9f), root.Add(new DestructibleCar
        {
            MaxHealth = 4,
            NotDestroyedCar = whole,
            DestroyedCar = wreck,
            ShakeObject = whole,
            ShakeAmplitudeRange = Shake,
            ShowDents = dents => bonnet.LocalEulerAngles = new Vector3(-0.55f, 0, 0.15f) * dents,
            CarHitFx = PoolItemType.CarSparks,
            CarGlasses = [AddWindows(root, VehicleModels.CarWindows, new(0, 1, -0.25f), new(1.6f, 0.5f, 2.2f))],
            FakeExplosion = ExplosiveProps.AddHidden(wreck, 0.9f, ExplosiveProps.Medium with { Radius = 4 }),
        }));
    }

    private static void BuildTruck(SceneObject root)
    {
        var whole = root.AddLook("Whole", VehicleModels.Truck(PropPaints.Orange));
        var wreck = AddWreck(root, VehicleModels.Truck(PropPaints.Soot), hop: 0.8f);
        wreck.AddBurst(new(0, 0.9f, -1.1f), PoolItemType.FireOnFloor);
        // Hangs on the root and not on the intact look, so the dents that tilt the body leave the
        // tank level. The wreck's fire burns at the same z of -1.1.
        var tank = root.AddChild("Tank", new(0, 0.95f, -1.1f), new(0, 90, 0));
        AddHull(root, new Vector3(2.1f, 0.95f, 5.3f), root.Add(new DestructibleTruckCar
        {
            MaxHealth = 8,
            NotDestroyedCar = whole,
            DestroyedCar = wreck,
            ShakeObject = whole,
            ShakeAmplitudeRange = Shake,
            ShowDents = dents => whole.LocalEulerAngles = new Vector3(0.01f, 0, 0.03f) * dents,
            CarHitFx = PoolItemType.CarSparks,
            CarGlasses = [AddWindows(root, VehicleModels.TruckWindows, new(0, 1.38f, 1.25f), new(1.9f, 0.7f, 1.2f))],
            TruckExplosive = ExplosiveProps.Build(tank, ExplosiveModels.FuelTank, 200, ExplosiveProps.Great, isFixed: true),
            FakeExplosion = ExplosiveProps.AddHidden(wreck, 1, ExplosiveProps.Medium with { Radius = 4 }),
        }));
    }

    private static void BuildBus(SceneObject root)
    {
        var wreck = AddWreck(root, VehicleModels.Bus(PropPaints.Soot), hop: 0.6f);
        var size = new Vector3(2.4f, 2.75f, 7);
        root.Reacting(Layers.HardCustomInteraction).AddBox(size);
        // The wreck brings its own, lower box, which keeps the length and width of the bus.
        wreck.OnLayer(Layers.Hard).AddBox(size with { Y = 1.5f });
        root.Add(new Bus
        {
            ShootToFirstStage = 1,
            ShootToSecondStage = 3,
            ShootToThirdStage = 5,
            FirstStage = root.AddLook("Whole", VehicleModels.Bus(PropPaints.Gold)),
            SecondStage = wreck,
            ActivationFxFirstStage = PoolItemType.BusStage1,
            ActivationFxSecondStage = PoolItemType.BusStage2,
            ActivationFxThirdStage = PoolItemType.BusStage3,
            FakeExplosion = ExplosiveProps.AddHidden(wreck, 1.8f, ExplosiveProps.Great with { Radius = 5.5f }),
        });
    }

    /// <summary>
    /// Only the inner shell hops. What callers add to the returned node, such as fire, blast or a
    /// box, stays in place meanwhile.
    /// </summary>
    private static SceneObject AddWreck(SceneObject root, Mesh mesh, float hop)
    {
        var wreck = root.AddChild("Wreck").Hidden();
        // This sunken, twisted pose is where the shell comes to rest: WreckHop reads it at its
        // start, adds the lift to it and ends with a lift of zero.
        wreck.AddChild("Shell", Vector3.Down * 0.12f, new(1.5f, 4, 3)).AddMesh(mesh).Object.Add(new WreckHop { Height = hop });
        return wreck;
    }

    /// <summary>
    /// The panes hang on the root, so hiding or tilting the intact look does not touch them. The
    /// vehicle reaches them through CarGlasses.
    /// </summary>
    private static ImmediateParticleDestroyer AddWindows(SceneObject root, Mesh mesh, Vector3 position, Vector3 size)
    {
        var windows = root.AddChild("Windows", position).Reacting();
        windows.AddMesh(mesh);
        windows.AddBox(size);
        return windows.Add(new ImmediateParticleDestroyer { BreakParticles = PoolItemType.GlassDestroySmall });
    }

    /// <summary>Shots find a car on the enemies' layer. A solid core within stops them, carries bodies and takes the blasts.</summary>
    private static void AddHull(SceneObject root, Vector3 size, DestructibleCar car)
    {
        // A separate object, because the root itself goes on another layer below.
        var core = root.AddChild("Core").Reacting(Layers.HardCustomInteraction);
        // A little smaller, so that shots meet the skin first: a car's 1.8 by 1 by 3.9 leaves 1.7
        // by 0.95 by 3.8.
        core.AddBox(size - new Vector3(0.1f, 0.05f, 0.1f));
        core.Add(new ExplosionHandler { OnExplosion = () => car.SetFullDamage(DamageCause.Explosion) });
        var skin = root.OnLayer(Layers.Enemy).AddBox(size);
        // Relies on IsKilled being up to date when Damaged is raised. A killed car loses its skin
        // but keeps its core, so the wreck stays solid.
        car.Damaged += (_, _) => skin.Enabled = !car.IsKilled;
    }
}
