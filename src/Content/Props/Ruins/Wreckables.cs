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
    private static readonly Vector3 Brick = new(0.9f, 0.9f, 1.7f);

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddProp("KickedBlueCar", root => BuildCar(root, Blue));
        catalog.AddProp("KickedYellowCar", root => BuildCar(root, Gold));
        catalog.AddProp("KickedWall", BuildWall);
        catalog.AddProp("SinkingCone", BuildCone);
    }

    public static Model Block(Vector3 size, Paint paint) =>
        new(size, Mesh.Shared(("block", size, paint), kit => kit.Block(default, size, paint, 0.1f)));

    /// <summary>It flies toward its own +z, and lies along x.</summary>
    private static void BuildCar(SceneObject root, Paint paint)
    {
        var model = new Model(new(1.8f, 1.3f, 3.9f), VehicleModels.Car(paint));
        var car = root.AddPiece(model, Vector3.Zero, yaw: 90);
        car.Object.Add(new RigidbodyDeactivator { Target = car });
        car.Object.AddLook("Windows", VehicleModels.CarWindows).LocalPosition = new Vector3(0, 1, -0.25f) - model.Center;
        var launch = root.AddLauncher(new(0, 1, 0.45f), speed: 12, bias: 0, car);
        AddKick(root, new(model.Size.Z, 1, model.Size.X), PoolItemType.CarSparks, Sounds.DoorCrash, launch);
    }

    /// <summary>Half a barricade, three blocks wide, to stand on either side of the road's middle.</summary>
    private static void BuildWall(SceneObject root)
    {
        Vector3[] places = [new(0, 0, -1), new(0, 0, 0), new(0, 0, 1), new(0, 1, -0.5f), new(0, 1, 0.5f)];
        var blocks = places.Select((place, i) => root.AddPiece(Block(Brick, i % 2 == 0 ? Gold : Stone), place * Brick * 1.02f));
        var launch = root.AddLauncher(new(0, 1, 0.6f), speed: 10, bias: 0.3f, [.. blocks]);
        AddKick(root, Brick with { Z = Brick.Z * 3 }, PoolItemType.DebrisPices, Sounds.DestructBuildingShort, launch);
    }

    private static void BuildCone(SceneObject root)
    {
        root.AddMesh(Mesh.Shared(nameof(BuildCone), kit =>
        {
            kit.Block(default, new(0.7f, 0.1f, 0.7f), Orange);
            kit.Stack(3, 0.3f, i => kit.Drum(Vector3.Up * 0.1f, 0.28f - i * 0.08f, 0.3f, i == 1 ? White : Orange, 8, 0.2f - i * 0.08f));
        }));
        root.Add<FloorObject>().Fallen += root.Add(new EffectSpawner { EffectType = PoolItemType.DustLow }).Spawn;
    }

    private static void AddKick(SceneObject root, Vector3 size, PoolItemType effect, string sound, Action launch)
    {
        var obstacle = root.Add(new ComponentGroup { ToDisable = [root.OnLayer(Layers.Soft).AddBox(size)] });
        root.AddFeeler(Vector3.Up * 0.5f, 2.6f, obstacle.Disable + launch + root.AddCrash(effect, sound, Vector3.Up));
    }
}
