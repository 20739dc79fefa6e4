using Vantors.Content.Buildings;
using Vantors.Content.Props;
using Vantors.Content.Props.Models;
using Vantors.Engine.Animation;
using Vantors.Engine.Drawing;
using Vantors.Engine.Navigation;
using Vantors.Game;
using Vantors.Game.ChunkElements.Killing;
using Vantors.Game.ChunkElements.Relays;
using Vantors.Game.Modes.Cover.Obstacles;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Gadgets;

/// <summary>Three bridges for the same gap in a road, each of two leaves that are hinged at the banks.</summary>
internal static class Bridges
{
    private const float Leaf = 4;
    private const float Width = 6;
    private const float Thickness = 0.35f;
    private const float Raised = 58;
    private const float MastHeight = 4.6f;

    /// <summary>The hostage waits this far from the edge, and the leaves are down before it gets there.</summary>
    private const float WaitingRoom = 2.6f;

    private static readonly Vector3 LeafSize = new(Leaf, Thickness, Width);
    private static readonly Vector3 LeafFoot = new(Leaf / 2, -Thickness, 0);
    private static readonly Mesh Piers = Mesh.Build(Abutments);
    private static readonly Mesh Cable = MeshShapes.Shadowless(kit => kit.Rod(Vector3.Back, Vector3.Forward, 0.05f, Gold, sides: 5));

    private static readonly AnimatorController Lowering = GadgetTemplates.OneMove(
        nameof(Lowering),
        Leaves(Raised),
        ObstacleLogicBridge.StartTrigger,
        new Clip(Leaves(Raised)).To(Leaves(0), 0.42f, Ease.InQuad).To(Leaves(3), 0.09f, Ease.OutQuad).To(Leaves(0), 0.09f, Ease.InQuad));

    /// <summary>The leaves follow those whom they throw; any quicker, and they would cut through them.</summary>
    private static readonly AnimatorController Flipping = GadgetTemplates.OneMove(
        nameof(Flipping),
        Leaves(0),
        ObstacleLogicBridge.StartTrigger,
        new Clip(Leaves(0)).Hold(0.1f).To(Leaves(58), 0.45f, Ease.InOutSine).To(Leaves(50), 0.2f));

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddGadget("FixedBridge", root => AddSpan(root, Blue, angle: 0));
        catalog.AddGadget("Drawbridge", BuildDrawbridge);
        catalog.AddGadget("FlipBridge", BuildFlipBridge);
        catalog.AddGadget("GlassGirders", root => root.AddMesh(Mesh.Shared("glass girders", Girders)));
    }

    private static void BuildDrawbridge(SceneObject root)
    {
        var walkway = AddSpan(root, Teal, Raised);
        var buttonFoot = new Vector3(-Leaf - WaitingRoom - 5.5f, 0, Width / 2 + 0.2f);
        var button = root.AddButton(buttonFoot);
        AddCable(root, buttonFoot + Vector3.Up * 2.4f);

        var thud = root.AddChild("Thud").Hidden();
        thud.AddBurst(Vector3.Zero, PoolItemType.DustLow, Sounds.DestructBuildingShort);
        var timer = root.Add(new DelayHandler { OnDelay = () => thud.SetActive(true) });
        button.Activated += () => timer.Delay(0.42f);
        root.Add(new ObstacleLogicBridge
        {
            Trigger = root.AddChild("Trigger", Vector3.Left * (Leaf + WaitingRoom - 0.8f)).AsStopLine(),
            Button = button,
            HiddenObject = walkway,
            BridgeAnimator = root.Add(new Animator { Controller = Lowering }),
        });
    }

    /// <summary>
    /// A trap: it throws off whoever is on it, and those who follow run into the gap. It can be sprung only once the last hostage is over.
    /// </summary>
    private static void BuildFlipBridge(SceneObject root)
    {
        AddSpan(root, Orange, angle: 0);
        var animator = root.Add(new Animator { Controller = Flipping });
        var zone = root.AddChild("Zone").OnLayer(Layers.IgnoreRaycast).Hidden();
        zone.AddBurst(Vector3.Zero, PoolItemType.DustLow, Sounds.KillingPlatform);
        var thrower = zone.Add(new KillingKinematic
        {
            Collider = zone.AddBox(new Vector3(Leaf * 2, 1.5f, Width), isTrigger: true),
            ObjectType = KillingObjectType.Bridge,
            Damage = 100,
        });
        root.Add(new BridgeImpulse { Target = thrower, Impulse = 330, Direction = new Vector3(-0.3f, 1, 0.15f).Normalized });

        var timer = root.Add(new DelayHandler { OnDelay = () => zone.SetActive(false) });
        var buttonFoot = new Vector3(Leaf + 1.6f, 0, Width / 2 + 0.5f);
        AddCable(root, buttonFoot + Vector3.Up * 2.4f);
        var showButton = root.AddTrapButton(buttonFoot, () =>
        {
            animator.SetTrigger(ObstacleLogicBridge.StartTrigger);
            zone.SetActive(true);
            timer.Delay(0.25f);
        });
        root.Add(new HostagesPassedEvent { Distance = Leaf + 1, OnPassed = showButton });
    }

    /// <summary>Answers the object by which runners believe the bridge to be down.</summary>
    private static SceneObject AddSpan(SceneObject root, Paint paint, float angle)
    {
        root.AddMesh(Piers);
        foreach (var (name, side) in new[] { ("Near", -1), ("Far", 1) })
        {
            var leaf = root.AddChild(name, Vector3.Right * side * Leaf, new(0, side < 0 ? 0 : 180, angle));
            leaf.AddMesh(Mesh.Shared(("bridge leaf", paint), kit => LeafModel(kit, paint)));
            leaf.Add<NavIgnore>();
            Solid.Floor(LeafFoot, LeafSize).AddTo(leaf);
        }

        var deck = new NavFloor { Center = Vector3.Down * Thickness / 2, Size = new(Leaf * 2 + 0.4f, Thickness, Width - 0.4f) };
        return root.AddChild("Walkway").Add(deck).Object;
    }

    /// <summary>From a button to the nearest mast, which shows what the button works.</summary>
    private static void AddCable(SceneObject root, Vector3 from)
    {
        var mast = root.AddChild("Mast", new(MathF.CopySign(Leaf + 0.2f, from.X), MastHeight - 0.6f, Width / 2 + 0.5f));
        var plug = root.AddChild("Plug", from);
        plug.AddLook("Cable", Cable).Add(new CableScaler { StartTransform = plug, EndTransform = mast });
    }

    private static Pose Leaves(float angle) =>
        new Pose().Rotation(Quaternion.Euler(0, 0, angle), "Near").Rotation(Quaternion.Euler(0, 180, angle), "Far");

    private static void LeafModel(MeshKit kit, Paint paint)
    {
        const float Plank = 0.5f;
        for (var i = 0; i < Leaf / Plank; i++)
            kit.Box(new((i + 0.5f) * Plank, -0.07f, 0), new(Plank - 0.02f, 0.16f, Width - 0.3f), i % 2 == 0 ? Wood : LightWood, 0.02f);
        for (var i = 0; i < 4; i++)
            kit.Box(new(i + 0.5f, -0.27f, 0), new(0.22f, 0.26f, Width - 0.3f), paint);
        using (kit.At(new Vector3(Leaf - 0.27f, 0.01f, 0), yaw: 90, pitch: -90))
            kit.HazardBand(Vector3.Zero, Width - 0.4f, 0.5f);

        foreach (var side in MeshKit.Sides)
        {
            using var girder = kit.At(new Vector3(0, 0, side * (Width / 2 - 0.1f)));
            kit.Prism([new(0, -0.95f), new(1.6f, -0.5f), new(Leaf, -0.3f), new(Leaf, 0.14f), new(0, 0.14f)], 0.3f, paint, 0.04f);
            kit.Beam(new(0.2f, 0.95f, 0), new(Leaf - 0.1f, 0.95f, 0), 0.13f, White);
            for (var i = 0; i < 4; i++)
            {
                kit.Beam(new(0.25f + i * 1.2f, 0.1f, 0), new(0.25f + i * 1.2f, 0.95f, 0), 0.11f, White);
                kit.Ball(new(0.4f + i * 1.05f, -0.08f, side * 0.15f), 0.16f, Gold, sides: 6);
            }
        }
    }

    /// <summary>Six metres of the trusses between which glass floors lie.</summary>
    private static void Girders(MeshKit kit) => kit.Around(2, _ =>
    {
        const float Edge = Width / 2 + 0.15f;
        kit.Box(new(0, -0.1f, Edge), new(6, 0.4f, 0.34f), Teal);
        kit.Box(new(0, -1.5f, Edge), new(6, 0.22f, 0.22f), Teal);
        for (var x = -3f; x < 3; x += 1.5f)
        {
            kit.Beam(new(x, -0.2f, Edge), new(x + 0.75f, -1.5f, Edge), 0.13f, White);
            kit.Beam(new(x + 1.5f, -0.2f, Edge), new(x + 0.75f, -1.5f, Edge), 0.13f, White);
        }
    });

    /// <summary>Only the far side has masts, so that nothing stands before the hostage.</summary>
    private static void Abutments(MeshKit kit)
    {
        kit.Around(2, _ => Pier(kit));
        kit.Mirrored(() =>
        {
            using var mast = kit.At(new Vector3(Leaf + 0.2f, 0, Width / 2 + 0.5f));
            kit.Block(Vector3.Up * 0.6f, new(0.6f, MastHeight - 1.2f, 0.6f), White, 0.06f, taper: 0.6f);
            kit.Ball(Vector3.Up * (MastHeight - 0.3f), 0.6f, Lit);
            kit.Rod(Vector3.Up * (MastHeight - 0.1f), Vector3.Up * (MastHeight + 0.5f), 0.45f, Teal, endRadius: 0.03f);
        });
    }

    private static void Pier(MeshKit kit)
    {
        foreach (var side in MeshKit.Sides)
        {
            using var corner = kit.At(new Vector3(-Leaf - 0.2f, 0, side * (Width / 2 + 0.5f)));
            kit.Block(Vector3.Down * 3, new(1.3f, 3.5f, 1), Paint.Bricks(Stone), 0.08f);
            kit.Block(Vector3.Up * 0.5f, new(1.45f, 0.18f, 1.15f), White, 0.06f);
            using (kit.At(new Vector3(0.2f, -0.3f, side * 0.5f), pitch: side * 90))
            {
                kit.Rod(Vector3.Zero, Vector3.Up * 0.16f, 0.62f, Gold, sides: 12);
                kit.Around(10, _ => kit.Box(new(0, 0.08f, 0.68f), new(0.2f, 0.16f, 0.22f), Gold, 0.02f));
                kit.Rod(Vector3.Zero, Vector3.Up * 0.26f, 0.2f, Steel);
            }
        }
    }
}
