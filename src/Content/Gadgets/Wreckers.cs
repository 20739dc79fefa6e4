using Vantors.Content.Props;
using Vantors.Content.Props.Models;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.ChunkElements.Plowing;
using Vantors.Game.ChunkElements.Relays;
using Vantors.Game.Modes.Cover.Obstacles;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Gadgets;

/// <summary>What goes to pieces in the hostage's wake.</summary>
internal static class Wreckers
{
    /// <summary>The wire lies this far past its charge, which so spares the hostage and those who follow it.</summary>
    private const float Fuse = 9;

    private static readonly Mesh Wire = MeshShapes.Shadowless(kit =>
    {
        kit.Pipe([new(0, 0.06f, 2), new(2, 0.06f, 3.2f), new(Fuse - 2, 0.06f, 3.4f), new(Fuse, 0.06f, 3.5f)], 0.05f, Gold);
        kit.Rod(new(Fuse, 0.25f, -3.5f), new(Fuse, 0.25f, 3.5f), 0.04f, Gold, sides: 5);
        foreach (var side in MeshKit.Sides)
            kit.Block(new(Fuse, 0, side * 3.5f), new(0.25f, 0.45f, 0.25f), Ink);
    });

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddGadget("Tripwire", BuildTripwire);
        catalog.AddGadget("Plow", root => root.Add(new Plow { ColliderSize = new(5, 3, 1), ParentDistance = 6, ChildDistance = 7 }));
        catalog.AddGadget("PlowFence", root => AddFlimsy(root, "PlowFence", new(3.2f, 1.5f, 0.3f), [.. Fence()]));
        catalog.AddGadget("PlowKiosk", root => AddFlimsy(root, "PlowKiosk", new(2.8f, 3, 1.8f), [.. Kiosk()]));
    }

    private static void BuildTripwire(SceneObject root)
    {
        root.AddMesh(Wire);
        var place = root.AddChild("Charge", Vector3.Forward * 2);
        var charge = ExplosiveProps.Build(place, ExplosiveModels.Charge, 30, ExplosiveProps.Medium, isFixed: true);
        root.AddChild("Trigger", Vector3.Right * Fuse).AsGate().Add(new ExplosionTrigger { Explosives = [charge] });
    }

    private static void AddFlimsy(SceneObject root, string name, Vector3 size, Board[] boards)
    {
        var mesh = Mesh.Shared(name, kit => Array.ForEach(boards, board => kit.Box(board.Center, board.Size, board.Paint)));
        var whole = root.AddLook("Whole", mesh);
        var pieces = root.AddChild("Pieces").Hidden();
        pieces.AddBurst(Vector3.Up * size.Y / 2, PoolItemType.PalletFx, Sounds.DestructBuildingPiece);
        foreach (var (index, board) in boards.Index())
        {
            // The tilt lets a board fall over instead of standing on its end.
            var piece = pieces.AddChild("Board", board.Center, new Vector3(14, 20, 10) * Scatter.Wobble(index) + Vector3.Right * 12);
            piece.OnLayer(Layers.Soft).AddMesh(Mesh.Shared((name, index), kit => kit.Box(Vector3.Zero, board.Size, board.Paint)));
            piece.Add(new BoxCollider { Size = board.Size });
            piece.Add(new ActivatedByPlowChild { Rigidbody = piece.AddFrozenBody(6), ActivationRandomTime = 0.12f, LifeTime = 4 });
        }

        var box = root.OnLayer(Layers.Hard).AddBox(size);
        var parent = root.Add(new ActivatedByPlowParent { Collider = box, FullObject = whole, Children = [pieces] });
        root.Add(new ActivatedByPlowInsideCollider { LayerMask = LayerMaskCustom.Soft, BoxCollider = box, PlowActivator = parent });
    }

    private static IEnumerable<Board> Fence() => Enumerable.Range(0, 6)
        .Select(i => new Board(new((i - 2.5f) * 0.52f, 0.7f, 0), new(0.4f, 1.4f, 0.1f), i % 2 == 0 ? Cream : Teal))
        .Append(new(new(0, 0.8f, -0.1f), new(3.2f, 0.18f, 0.08f), Wood));

    private static IEnumerable<Board> Kiosk()
    {
        yield return new(new(0, 0.5f, 0.3f), new(2.4f, 1, 0.9f), Paint.Planks(Wood));
        foreach (var side in MeshKit.Sides)
            yield return new(new(side * 1.28f, 1.25f, -0.3f), new(0.16f, 2.5f, 0.16f), White);
        for (var i = 0; i < 5; i++)
            yield return new(new((i - 2) * 0.56f, 2.6f, 0), new(0.56f, 0.2f, 1.8f), i % 2 == 0 ? Violet : Cream);
        for (var i = 0; i < 3; i++)
            yield return new(new((i - 1) * 0.75f, 1.2f, 0.3f), new(0.6f, 0.4f, 0.6f), Assorted(i));
    }

    private readonly record struct Board(Vector3 Center, Vector3 Size, Paint Paint);
}
