using Vantors.Engine.Animation;
using Vantors.Engine.Drawing;
using Vantors.Game.ChunkElements.Relays;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Hostages;
using Vantors.Game.Modes.Cover.Obstacles;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Modes.DestroyBoss.Floors;
using Vantors.Game.Modes.DestroyBoss.Services;
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Gadgets;

/// <summary>What the hostage sets off by running past.</summary>
internal static class Waymarks
{
    private const float HalfRoad = 4;
    private const float PoleHeight = 4.4f;
    private const string Hoist = "Hoist";

    private static readonly Mesh CheckpointLine = Mesh.Build(LineModel);
    private static readonly Mesh FlagPole = Mesh.Build(PoleModel);
    private static readonly Mesh Flag = Mesh.Build(FlagModel);
    private static readonly Mesh Boom = Mesh.Build(BoomModel);

    private static readonly Mesh BoomPost = Mesh.Build(kit =>
    {
        kit.Block(Vector3.Forward * HalfRoad, new(0.7f, 1.35f, 0.7f), Gold, 0.1f);
        kit.Ball(new(0, 1.45f, HalfRoad), 0.36f, Ember, sides: 8);
    });

    private static readonly Pose Furled = Flown(1.3f, 0.45f);
    private static readonly Pose Hoisted = Flown(PoleHeight - 0.55f, 0.75f);

    /// <summary>It is soon struck again, or it would hide those who come next.</summary>
    private static readonly AnimatorController Hoisting = GadgetTemplates.OneMove(
        nameof(Hoisting), Furled, Hoist, new Clip(Furled).To(Hoisted, 0.4f, Ease.OutBack).Hold(0.35f).To(Furled, 0.25f));

    private static readonly AnimatorController Lifting = GadgetTemplates.OneMove(
        nameof(Lifting), Lifted(0), AnimationTrigger.TriggerEnter, new Clip(Lifted(0)).To(Lifted(80), 0.7f, Ease.OutBack));

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddGadget("Checkpoint", BuildCheckpoint);
        catalog.AddGadget("Barrier", BuildBarrier);
        catalog.AddGadget("HostageSpot", root => root.Add<SecondaryHostageSpawner>());
        catalog.AddGadget("Annihilator", root => root.AsGate().Add(new Annihilator { Distance = 14 }));
        catalog.AddGadget("SteadyCamera", root => AddCameraSwitch(root, isLeading: false));
        catalog.AddGadget("LeadingCamera", root => AddCameraSwitch(root, isLeading: true));
    }

    private static void AddCameraSwitch(SceneObject root, bool isLeading) =>
        root.Add(new CameraDumpActivator { ObstacleTrigger = root.AsGate().Add<ObstacleTrigger>(), Activate = isLeading });

    private static void BuildCheckpoint(SceneObject root)
    {
        root.AddChild("Line").AddMesh(CheckpointLine).Object.Add<FloorObject>();
        root.AddMesh(FlagPole);
        root.AddChild("Flag", new(0, 1.3f, HalfRoad)).AddMesh(Flag);
        var animator = root.Add(new Animator { Controller = Hoisting });
        root.AsGate().Add(new CoverModeCheckpoint
        {
            AdditionalLogic = [root.Add<DestroyBossCheckPointLogic>()],
            Taken = () => animator.SetTrigger(Hoist),
        });
    }

    private static void BuildBarrier(SceneObject root)
    {
        root.AddMesh(BoomPost);
        root.AddChild("Boom", new(0.45f, 1.05f, HalfRoad)).AddMesh(Boom);
        var animator = root.Add(new Animator { Controller = Lifting });
        root.AddChild("Trigger", Vector3.Left * 4).AsGate().Add(new AnimationTrigger { Animators = [animator] });
    }

    private static Pose Flown(float height, float size) => new Pose().Position(new(0, height, HalfRoad), "Flag").Scale(size, "Flag");

    private static Pose Lifted(float angle) => new Pose().Rotation(Quaternion.Euler(angle, 0, 0), "Boom");

    private static void LineModel(MeshKit kit)
    {
        const float Square = 0.5f;

        // Above the pavings, which lie on one another.
        const float LineHeight = 0.05f;
        for (var i = 0; i < 3 * 2 * HalfRoad / Square; i++)
        {
            Vector3 place = new((i % 3 - 1) * Square, LineHeight, (i / 3 + 0.5f) * Square - HalfRoad);
            kit.Patch(place, Square, Square, i % 2 == 0 ? Cream : Green);
        }
    }

    private static void PoleModel(MeshKit kit)
    {
        using var pole = kit.At(Vector3.Forward * HalfRoad);
        kit.Block(Vector3.Zero, new(0.8f, 0.5f, 0.8f), Green, 0.1f, taper: 0.7f);
        kit.Rod(Vector3.Zero, Vector3.Up * PoleHeight, 0.09f, White);
        kit.Ball(Vector3.Up * (PoleHeight + 0.1f), 0.4f, Gold);
    }

    /// <summary>A swallow-tail with a tick, which streams the way of the run.</summary>
    private static void FlagModel(MeshKit kit)
    {
        using var wind = kit.At(yaw: -25);
        kit.Prism([new(0, -0.65f), new(2.1f, -0.65f), new(1.6f, 0), new(2.1f, 0.65f), new(0, 0.65f)], 0.08f, Paint.Glow(0x2FC868));
        kit.Beam(new(0.4f, 0.02f, 0), new(0.72f, -0.33f, 0), 0.17f, White);
        kit.Beam(new(0.66f, -0.33f, 0), new(1.25f, 0.36f, 0), 0.17f, White);
    }

    private static void BoomModel(MeshKit kit)
    {
        for (var i = 0; i < 8; i++)
            kit.Box(Vector3.Back * (i + 0.5f) * 0.9f, new(0.14f, 0.26f, 0.9f), i % 2 == 0 ? Orange : White, 0.02f);
        kit.Box(Vector3.Forward * 0.4f, new(0.24f, 0.5f, 0.8f), Steel);
    }
}
