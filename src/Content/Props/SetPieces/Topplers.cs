/*
 * Registers props that stand at the kerb and, once shot, tip over onto the road behind the
 * hostage. BuildTower and BuildWall differ in where the SetPiece has its bullseye and shot box and
 * in the direction of the fall; Build does the rest for both. The shot starts the mover and opens
 * a thin kill zone that falls with it. When the mover arrives, SetPiece hides it, makes the road
 * deadly for a moment and throws out the wreckage.
 */
using Vantors.Content.Buildings;
using Vantors.Content.Buildings.Town;
using Vantors.Content.Buildings.Town.Districts;
using Vantors.Content.Props.Models;
using Vantors.Engine.Drawing;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Props.SetPieces;

/// <summary>Tall things that fall across the road. A model faces the way it falls, from behind the edge that it tips over.</summary>
internal static class Topplers
{
    private const float Reach = 12;
    /// <summary>
    /// The area hit is 12 long and ends at x = -1, so it reaches from -13 to -1 with its middle at
    /// -7. The gate that arms the trap is at x = 1, which keeps the hostage ahead of it.
    /// </summary>
    private const float Middle = -1 - Reach / 2;
    private const float Kerb = 4.4f;
    private const int Brick = 0xE89868;

    public static readonly Model WaterTower = new(3.4f, 7.4f, 3.4f, kit =>
    {
        // Half the depth of 3.4, which brings the front to z = 0, where the mover's axis is. The
        // legs' 3 and the tank's 4.4 add up to the height of 7.4.
        using var middle = kit.At(Vector3.Back * 1.7f);
        kit.Lattice(2.4f, 3, Red);
        using (kit.At(Vector3.Up * 3))
            WaterTank(kit);
    });

    public static readonly Model Chimney = new(2.6f, 10, 2.6f, kit =>
    {
        using var middle = kit.At(Vector3.Back * 1.3f);
        kit.Block(default, new(2.6f, 1.8f, 2.6f), Paint.Bricks(Brick), 0.08f);
        kit.Block(Vector3.Up * 1.8f, new(2.8f, 0.3f, 2.8f), Cream, 0.08f);
        // Every drum ends at the radius with which the next begins, 1.14 after the first, so the
        // taper has no steps. Six of them reach from 2.1 to 9.9, inside the steel rim.
        kit.Stack(6, 1.3f, i => kit.Drum(Vector3.Up * 2.1f, 1.2f - i * 0.06f, 1.3f, i % 2 == 0 ? Red : Cream, 12, 1.14f - i * 0.06f));
        kit.Drum(Vector3.Up * 9.6f, 1.05f, 0.4f, Steel, 12);
    });

    private static readonly Model Hoarding = new(11, 6.6f, 0.6f, kit =>
    {
        kit.Row(3, 4.6f, _ => kit.Block(Vector3.Back * 0.3f, new(0.4f, 2, 0.4f), Red));
        kit.Block(new(0, 1.6f, -0.3f), new(11, 5, 0.5f), White, 0.14f);
        // The board's front is at z = -0.05, and the sky, the strip below it and the letters
        // follow at -0.03, -0.01 and 0, so that no two layers share a plane.
        kit.Upright(new(0, 4.1f, -0.03f), 10.4f, 4.4f, 0x40B8F0);
        kit.Upright(new(0, 2.4f, -0.01f), 10.4f, 1, 0xFFE0A0);
        kit.Letter("SUNNY", new(-1.6f, 4.9f, 0), 1.5f, Cream);
        kit.Letter("DAYS", new(-1.6f, 3.5f, 0), 1.3f, Gold);
        using (kit.At(new(3.4f, 2.1f, 0), roll: -10))
        using (kit.Stretched(new(1.8f, 1.8f, 0.3f)))
            Emblems.Cornet(kit);
    });

    private static readonly Model Containers = new(12, 7.5f, 2.5f, kit => kit.Stack(3, Docks.ContainerSize.Y, layer =>
        kit.Row(layer == 2 ? 1 : 2, Docks.ContainerSize.X, i =>
        {
            // The small turns keep the stack from looking too even. Below, the colours change
            // places from layer to layer; the single one on top has its own.
            using (kit.At(Vector3.Back * 1.25f, yaw: layer * 3 - i * 4))
                Docks.Container(kit, (layer + i) % 2 == 1 ? 0x8C6CF0 : layer == 2 ? 0xFFC531 : 0x2E86F0);
        })));

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddProp("FallingWaterTower", root => BuildTower(root, WaterTower, PoolItemType.WatterTowerExplosionEffect, Wood));
        catalog.AddProp("FallingChimney", root => BuildTower(root, Chimney, PoolItemType.DebrisPices, Brick));
        catalog.AddProp("FallingBillboard", root => BuildWall(root, Hoarding, PoolItemType.PalletFx, Blue));
        catalog.AddProp("FallingContainers", root => BuildWall(root, Containers, PoolItemType.BoxFx, Gold));
    }

    public static void WaterTank(MeshKit kit)
    {
        kit.Drum(default, 2.2f, 0.2f, DarkWood, 14);
        kit.Drum(Vector3.Up * 0.2f, 1.9f, 2.9f, Paint.Stripes(Wood), 14);
        kit.Stack(2, 2.1f, _ => kit.Drum(Vector3.Up * 0.5f, 1.95f, 0.16f, Steel, 14));
        kit.Drum(Vector3.Up * 3.1f, 2.2f, 1.3f, Teal, 14, 0.05f);
        // The drop is pushed right through the tank: 3.9 is twice 1.95, which leaves its ends 0.05
        // outside the wall of 1.9, as far as the hoops.
        Vector2[] drop = [new(0, 2.4f), new(0.5f, 1.5f), new(0.3f, 1.1f), new(-0.3f, 1.1f), new(-0.5f, 1.5f)];
        kit.Around(4, _ => kit.Prism(drop, 3.9f, Screen, 0));
    }

    /// <summary>
    /// At 225 degrees a tower falls slantwise, across the road and away from the hostage. Its body
    /// lies behind the tipping edge, for the water tower around x = -3 + 1.2 and z = 4.4 + 1.2,
    /// which is why the foot is not at the mount.
    /// </summary>
    private static void BuildTower(SceneObject root, Model model, PoolItemType effect, Paint rubble) =>
        Build(new SetPiece(root, new(-0.6f, 2, Kerb - 0.4f), new(-2, 0, Kerb + 1.5f), model.Size), model, -3, 225, effect, rubble);

    private static void BuildWall(SceneObject root, Model model, PoolItemType effect, Paint rubble)
    {
        // At 180 degrees the wall falls straight across, and its depth lies between Kerb and Kerb
        // + Z, so the foot is half a depth further out. The bullseye hangs in front of the end
        // nearest the hostage.
        var piece = new SetPiece(root, new(-2.2f, 2, Kerb - 0.8f), new(Middle, 0, Kerb + model.Size.Z / 2), model.Size);
        Build(piece, model, Middle, 180, effect, rubble);
    }

    private static void Build(SetPiece piece, Model model, float x, float yaw, PoolItemType effect, Paint rubble)
    {
        var mover = piece.AddMover(new(x, 0, Kerb), yaw, speed: 0.3f, acceleration: 2.2f);
        mover.TargetRotation = Vector3.Right * 88;
        mover.Object.AddMesh(model.Mesh);
        piece.Shot += () => AudioManager.Play(Sounds.DestructBuildingShort);
        // Only a slab around the tipping edge kills during the fall, not the whole depth of the
        // model.
        piece.AddKillZone(mover.Object, model.Size with { Z = 0.6f });
        piece.AddImpact(mover, Vector3.Right * Middle, new(Reach, 2, Kerb * 2));
        // Three heaps at x = -10.4, -7 and -3.6 cover the length of the fall. Only the middle one
        // has a sound, so it is heard once.
        for (var i = -1; i <= 1; i++)
            piece.AddWreckage(mover, new(Middle + i * 3.4f, 0, i), effect, rubble, i == 0 ? Sounds.DestructBuildingMiddle : "");
    }
}
