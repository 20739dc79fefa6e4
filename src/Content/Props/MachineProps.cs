using Vantors.Content.Props.Models;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.ChunkElements.Bodies;
using Vantors.Game.ChunkElements.Breakables;
using Vantors.Game.ChunkElements.Dressing;
using Vantors.Game.ChunkElements.Panes;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;

namespace Vantors.Content.Props;

/// <summary>Machines that break in their own ways.</summary>
internal static class MachineProps
{
    public static void Register(AssetCatalog catalog)
    {
        catalog.AddProp("AirConditioner", BuildAirConditioner);
        catalog.AddProp("CashMachine", BuildCashMachine);
        catalog.AddProp("Television", BuildTelevision);
        catalog.AddProp("VendingMachine", BuildVendingMachine);
        catalog.AddProp("SolarPanel", BuildSolarPanel);
        catalog.AddProp("Hydrant", BuildHydrant);
        catalog.AddProp("Transformer", BuildTransformer);
        catalog.AddProp("FuelStation", BuildFuelStation);
    }

    private static (SceneObject Whole, SceneObject Broken, Collider Box) AddLooks(SceneObject root, Model whole, Mesh broken) =>
        (root.AddLook("Whole", whole.Mesh), root.AddLook("Broken", broken).Hidden(), root.AddBox(whole.Size));

    private static void BuildAirConditioner(SceneObject root)
    {
        root.Layer = Layers.HardCustomInteraction;
        var (whole, broken, _) = AddLooks(root, MachineModels.AirConditioner, MachineModels.BrokenAirConditioner);
        broken.AddBurst(new(0.2f, 0.6f, 0.3f), PoolItemType.CondtionFx, Sounds.DestructBuildingPiece);
        root.Add(new Coditioneer { ObjectToDisable = whole, ObjectToEnable = broken });
    }

    private static void BuildCashMachine(SceneObject root)
    {
        root.Layer = Layers.HardCustomInteraction;
        var (whole, broken, _) = AddLooks(root, MachineModels.CashMachine, MachineModels.BrokenCashMachine);
        broken.AddBurst(new(0, 1, 0.4f), PoolItemType.ParticleMoney, Sounds.MoneyChanged);
        var body = root.Add(new RigidbodyHitActivated { Rigidbody = root.AddFrozenBody(70) });
        root.Add(new ATM { RigidbodyActivated = body, ObjectToDisable = whole, ObjectToEnable = broken });
    }

    private static void BuildTelevision(SceneObject root)
    {
        var (whole, broken, box) = AddLooks(root.Reacting(), HomeModels.Television, HomeModels.BrokenTelevision);
        broken.AddBurst(new(0, 1, 0.1f), PoolItemType.GlassDestroySmall, Sounds.Glass);
        root.Add(new ImmediateStateChanger { ObjectToDisable = whole, ObjectToEnable = broken, Collider = box });
    }

    private static void BuildVendingMachine(SceneObject root)
    {
        root.Reacting(Layers.HardCustomInteraction);
        var (whole, broken, _) = AddLooks(root, MachineModels.VendingMachine, MachineModels.BrokenVendingMachine);
        var cracked = root.AddLook("Cracked", MachineModels.CrackedVendingMachine).Hidden();
        var front = root.AddChild("Front", new(0, 1.2f, 0.45f));
        cracked.Add(new StartSoundEffect { SoundEffect = Sounds.Glass });
        broken.Add(new StartSoundEffect { SoundEffect = Sounds.MoneyChanged });
        root.Add(new StageObject
        {
            Data =
            [
                new(1),
                new(3, new ActivateParticleAction(PoolItemType.GlassDestroySmall, front), new SwitchObjectAction(whole, cracked)),
                new(4, new ActivateParticleAction(PoolItemType.ParticleGold, front), new SwitchObjectAction(cracked, broken)),
            ],
        });
    }

    private static void BuildSolarPanel(SceneObject root)
    {
        root.AddMesh(MachineModels.SolarStand);
        var panel = root.AddChild("Panel", new(0, 0.76f, 0), new(-55, 0, 0)).Reacting(Layers.HardCustomInteraction);
        var (whole, pieces) = (panel.AddChild("Whole"), panel.AddChild("Pieces").Hidden());
        pieces.AddBurst(Vector3.Zero, PoolItemType.GlassDestroySmall);
        for (var i = 0; i < 12; i++)
        {
            var place = new Vector3((i % 4 - 1.5f) * 0.5f, (i / 4 - 1) * 0.48f, 0);
            whole.AddChild("Cell", place).AddMesh(MachineModels.SolarCell);
            var cell = pieces.AddChild("Cell", place).AddMesh(MachineModels.SolarCell).Object;
            cell.AsFragment(new Vector3(0.44f, 0.42f, 0.05f), mass: 16);
            cell.Add<SolarPanelPiece>();
        }

        panel.Add(new SolarPanelDestroyer
        {
            FullGlass = whole,
            HitCollider = panel.Add(new BoxCollider { Size = new Vector3(2, 1.44f, 0.1f) }),
            PiecesRoot = pieces,
            ExplosionDistance = 0.5f,
            ExplosionRadius = 2.5f,
        });
    }

    private static void BuildHydrant(SceneObject root)
    {
        var hydrant = root.AddChild("Hydrant").Reacting();
        hydrant.Add(new HydrantHitActivated
        {
            Rigidbody = hydrant.AddSolid(YardModels.Hydrant, 20),
            WaterFx = PoolItemType.WaterFlowFx,
            ParticleSpawnPos = root.AddChild("Jet", Vector3.Zero, new(-82, 0, 0)),
            ForcePower = 150,
        });
    }

    private static void BuildTransformer(SceneObject root)
    {
        root.Layer = Layers.HardCustomInteraction;
        var (whole, broken, _) = AddLooks(root, MachineModels.Transformer, MachineModels.BrokenTransformer);
        for (var i = -1; i <= 1; i++)
        {
            var place = new Vector3(i * 0.4f, 1.6f, 0);
            whole.AddChild("Insulator", place).AddMesh(MachineModels.Insulator.Mesh);
            AddFlyingPart(broken, MachineModels.Insulator, place).Add(new TransformerPiece { Force = 110 });
        }

        root.Add(new TransformerDestroyer
        {
            ShootToFirstStage = 1,
            ShootToSecondStage = 3,
            FirstStage = whole,
            SecondStage = broken,
            ActivationFxFirstStage = PoolItemType.TransformatorFx,
            ActivationFxSecondStage = PoolItemType.TransformatorDestroyFx,
            FakeExplosion = ExplosiveProps.AddHidden(broken, 1, ExplosiveProps.Medium),
        });
    }

    private static void BuildFuelStation(SceneObject root)
    {
        root.Reacting(Layers.HardCustomInteraction).AddMesh(MachineModels.Forecourt);
        var (whole, burnt) = (root.AddLook("Whole", MachineModels.Station), root.AddLook("Burnt", MachineModels.BurntStation).Hidden());
        whole.OnLayer(Layers.Hard).Add(new BoxCollider { Center = Vector3.Up * 3.35f, Size = new Vector3(5, 0.5f, 3) });
        foreach (var side in MeshKit.Sides)
        {
            AddFlyingPart(burnt, MachineModels.Pump, new(side * 0.75f, 0.9f, side * 0.3f)).Add(new GasStationParts { Force = 150 });
            burnt.AddBurst(new(side * 0.75f, 0.6f, 0), PoolItemType.FireOnFloor);
        }

        root.Add(new GasStation
        {
            FirstStage = whole,
            SecondStage = burnt,
            Colliders = [root.AddBox(new Vector3(2.4f, 1.9f, 0.7f))],
            FakeExplosion = ExplosiveProps.AddHidden(burnt, 0.4f, ExplosiveProps.Great with { Radius = 5.5f }),
        });
    }

    private static SceneObject AddFlyingPart(SceneObject wreck, Model model, Vector3 position)
    {
        var part = wreck.AddChild("Part", position).Reacting(Layers.Soft);
        part.AddSolid(model, 12).Release();
        part.Add(new FloorSoundEffect { CheckDistance = 0.4f, SoundEffect = Sounds.DestructBuildingPiece });
        return part;
    }
}
