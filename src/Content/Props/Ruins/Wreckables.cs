/*
 * Supplies the obstacles that fly off when the giant touches them, and a cone that goes down with
 * the floor. Vehicles and walls take the same path: their pieces are added frozen, a launcher is
 * made for them, and AddKick puts one plain box and a feeler on the root. The giant's touch
 * removes that box, throws the pieces and plays the crash. Shard is also the source of the rubble
 * that RuinParts throws for the traps.
 */
using Vantors.Content.Props.Models;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.Modes.DestroyBoss.Floors;
using Vantors.Game.Modes.DestroyBoss.Gameplay;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Props.Ruins;

/// <summary>What stands on the road for a giant to kick aside: cars, and walls with a gap for the hostage.</summary>
internal static class Wreckables
{
    /// <summary>
    /// Thickness, height and length of a block. The meshes, the spacing in BuildWall and the kick
    /// box all follow it, but the stripes and studs have numbers of their own that must be kept in
    /// step.
    /// </summary>
    private static readonly Vector3 Brick = new(0.9f, 0.9f, 1.7f);

    private static readonly Model Dodgem = new(1.8f, 1.1f, 2.6f, kit =>
    {
        kit.Block(default, new(1.8f, 0.4f, 2.6f), Soot, 0.19f);
        kit.Ball(new(0, 0.55f, 0.45f), new Vector3(1.55f, 1, 1.6f), Teal, 10, 0.7f);
        kit.Block(new(0, 0.3f, -0.8f), new(1.5f, 1, 0.7f), Teal, 0.25f);
        kit.Block(new(0, 0.4f, -0.35f), new(1.2f, 0.7f, 0.4f), Cream, 0.12f);
        kit.Mirrored(() => kit.Ball(new(0.45f, 0.7f, 1.15f), 0.34f, Lit, 6));
        kit.Rod(new(0, 1.2f, -0.9f), new(0, 2.6f, -0.9f), 0.05f, Chrome, 5);
        kit.Ball(new(0, 2.6f, -0.9f), 0.3f, Pink, 6);
    });

    private static readonly Model Rover = new(2, 1.4f, 3.2f, kit =>
    {
        kit.Block(Vector3.Up * 0.55f, new(1.5f, 0.6f, 3), White, 0.18f);
        kit.Ball(new(0, 1.2f, 0.6f), 1.3f, Window);
        kit.Block(new(0, 1.1f, -0.8f), new(1.2f, 0.45f, 1), Orange, 0.1f);
        kit.Drum(new(0, 1.55f, -0.9f), 0.05f, 0.55f, Gold, 8, 0.55f);
        foreach (var z in (float[])[-1.1f, 0, 1.1f])
        {
            kit.Mirrored(() =>
            {
                kit.Rod(new(0.62f, 0.45f, z), new(1, 0.45f, z), 0.45f, Soot, 12);
                kit.Rod(new(0.9f, 0.45f, z), new(1.05f, 0.45f, z), 0.24f, Gold, 8);
            });
        }
    });

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddProp("KickedBlueCar", root => BuildCar(root, Blue));
        catalog.AddProp("KickedYellowCar", root => BuildCar(root, Gold));
        catalog.AddProp("KickedDodgem", root => BuildVehicle(root, Dodgem));
        catalog.AddProp("KickedRover", root => BuildVehicle(root, Rover));
        // The index is that of the place in BuildWall, so the lower row comes out gold, stone,
        // gold and the upper row stone, gold.
        catalog.AddProp("KickedWall", root => BuildWall(root, i => MakeBarrier(i % 2 == 0 ? Gold : Stone, i % 2 == 0 ? Soot : Orange)));
        catalog.AddProp("KickedToyWall", root => BuildWall(root, i => MakeToyBrick(Assorted(i))));
        catalog.AddProp("SinkingCone", BuildCone);
    }

    /// <summary>A torn piece of something round: a tank, a chimney, a barrel.</summary>
    public static Model Shard(Vector3 size, Paint paint) => new(size, Mesh.Shared(("shard", size, paint), kit =>
    {
        const int Steps = 4;
        const float Thickness = 0.24f;
        // Gives a corner of an arch that fills the size: across runs from -1 to 1 and the height
        // follows 1 - across². For step 1, across is -0.5, the inner height 0.76 * 0.75 = 0.57 and
        // the half width 0.36 instead of 0.5, which makes the torn edge. At the middle the outer
        // face reaches 0.76 + 0.24 = 1, exactly the full height.
        Vector3 Corner(int step, float height, int side)
        {
            var across = step * 2f / Steps - 1;
            var torn = step % 2 == 0 ? 1 : 0.72f;
            return new Vector3(across / 2, (1 - Thickness) * (1 - across * across) + height, side * torn / 2) * size;
        }

        Vector3[] Plate(int step, float height) =>
            [Corner(step, height, -1), Corner(step + 1, height, -1), Corner(step + 1, height, 1), Corner(step, height, 1)];

        var inside = paint.Darker(0.4f);
        for (var i = 0; i < Steps; i++)
        {
            // Leans away from the arch's middle, from -0.75 in x for the first strip to +0.75 for
            // the last. It gives a direction and isn't of unit length.
            var outward = new Vector3((i + 0.5f) * 2 / Steps - 1, 1, 0);
            kit.Face(outward, paint, Plate(i, Thickness));
            kit.Face(-outward, inside, Plate(i, 0));
            foreach (var side in (int[])[-1, 1])
            {
                kit.Face(Vector3.Forward * side, Cream,
                    Corner(i, 0, side), Corner(i + 1, 0, side), Corner(i + 1, Thickness, side), Corner(i, Thickness, side));
            }
        }

        // Closes the two open ends: end - 1 is -1 at the first and 3 at the last, so the
        // directions point outward to either side.
        foreach (var end in (int[])[0, Steps])
        {
            kit.Face(Vector3.Right * (end - 1), Cream,
                Corner(end, 0, -1), Corner(end, 0, 1), Corner(end, Thickness, 1), Corner(end, Thickness, -1));
        }
    }));

    /// <summary>
    /// The key holds the paint but not the stripe, so a paint must keep to one stripe, as in
    /// Register: gold with soot, stone with orange.
    /// </summary>
    private static Model MakeBarrier(Paint paint, Paint stripe) => new(Brick, Mesh.Shared(("barrier", paint), kit =>
    {
        kit.Block(default, Brick, paint, 0.1f);
        kit.Mirrored(() =>
        {
            for (var i = 0; i < 3; i++)
            {
                // The stripes start at -0.66, -0.16 and 0.34 and lean 0.44 along z, so the last
                // ends at 0.78, within the block's half length of 0.85. Their x of 0.46 is a
                // centimetre outside the side at 0.45, which keeps the two faces from sharing a
                // plane.
                var z = i * 0.5f - 0.66f;
                kit.Face(Vector3.Right, stripe,
                    new(0.46f, 0.24f, z), new(0.46f, 0.24f, z + 0.22f), new(0.46f, 0.66f, z + 0.44f), new(0.46f, 0.66f, z + 0.22f));
            }
        });
    }));

    private static Model MakeToyBrick(Paint paint) => new(Brick, Mesh.Shared(("toy brick", paint), kit =>
    {
        kit.Block(default, Brick, paint, 0.08f);
        // Two by two studs: i % 2 picks x at -0.22 or 0.22, and the whole-number i / 2 picks z at
        // -0.4 or 0.4.
        for (var i = 0; i < 4; i++)
            kit.Drum(new(i % 2 * 0.44f - 0.22f, Brick.Y, i / 2 * 0.8f - 0.4f), 0.16f, 0.12f, paint.Lighter(0.12f), 8);
    }));

    private static void BuildCar(SceneObject root, Paint paint)
    {
        var model = new Model(new(1.8f, 1.3f, 3.9f), VehicleModels.Car(paint));
        // AddPiece puts the body at the model's centre, so the centre is taken off again to place
        // the windows as measured from the ground. As a child of the body they fly along with the
        // car.
        BuildVehicle(root, model).AddLook("Windows", VehicleModels.CarWindows).LocalPosition = new Vector3(0, 1, -0.25f) - model.Center;
    }

    /// <summary>It flies toward its own +z, and lies along x.</summary>
    private static SceneObject BuildVehicle(SceneObject root, Model model)
    {
        var car = root.AddPiece(model, Vector3.Zero, yaw: 90);
        car.Object.Add(new RigidbodyDeactivator { Target = car });
        var launch = root.AddLauncher(new(0, 1, 0.85f), speed: 13, bias: 0, car);
        // X and Z change places because the piece is turned by 90 degrees: a car 1.8 wide and 3.9
        // long blocks 3.9 along x and 1.8 along z.
        AddKick(root, new(model.Size.Z, 1, model.Size.X), PoolItemType.CarSparks, Sounds.DoorCrash, launch);
        return car.Object;
    }

    /// <summary>Half a barricade, three blocks wide, to stand on either side of the road's middle.</summary>
    private static void BuildWall(SceneObject root, Func<int, Model> blockOf)
    {
        // Counted in blocks: three below and two above, shifted by half a block to cover the
        // joints. The factor of 1.02 leaves a small gap, so neighbours are 1.734 apart for a
        // length of 1.7.
        Vector3[] places = [new(0, 0, -1), new(0, 0, 0), new(0, 0, 1), new(0, 1, -0.5f), new(0, 1, 0.5f)];
        // The query is lazy, and the blocks are added when the launcher's list is filled. Going
        // through it a second time would add a second set.
        var blocks = places.Select((place, i) => root.AddPiece(blockOf(i), place * Brick * 1.02f));
        var launch = root.AddLauncher(new(0, 1, 0.6f), speed: 10, bias: 0.3f, [.. blocks]);
        AddKick(root, Brick with { Z = Brick.Z * 3 }, PoolItemType.DebrisPices, Sounds.DestructBuildingShort, launch);
    }

    private static void BuildCone(SceneObject root)
    {
        root.AddMesh(Mesh.Shared(nameof(BuildCone), kit =>
        {
            kit.Block(default, new(0.7f, 0.1f, 0.7f), Orange);
            // A drum's top radius is the base radius of the next: 0.28 to 0.2, 0.2 to 0.12, 0.12
            // to 0.04, so the cone has no steps.
            kit.Stack(3, 0.3f, i => kit.Drum(Vector3.Up * 0.1f, 0.28f - i * 0.08f, 0.3f, i == 1 ? White : Orange, 8, 0.2f - i * 0.08f));
        }));
        // The cone has no piece, box or feeler; it just gives off dust when its floor object
        // reports the fall.
        root.Add<FloorObject>().Fallen += root.Add(new EffectSpawner { EffectType = PoolItemType.DustLow }).Spawn;
    }

    private static void AddKick(SceneObject root, Vector3 size, PoolItemType effect, string sound, Action launch)
    {
        // One box on the root stands in for the pieces, whose own boxes are off until they are
        // launched. It's disabled first in the chain below, so the pieces don't get their boxes
        // while still inside it.
        var obstacle = root.Add(new ComponentGroup { ToDisable = [root.OnLayer(Layers.Soft).AddBox(size)] });
        root.AddFeeler(Vector3.Up * 0.5f, 2.6f, obstacle.Disable + launch + root.AddCrash(effect, sound, Vector3.Up));
    }
}
