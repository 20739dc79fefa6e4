using Vantors.Content.Props;
using Vantors.Content.Props.Models;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Boss.Debris;
using Vantors.Game.Services.Pooling;
using Vantors.Game.State;

namespace Vantors.Content.Minions;

/// <summary>The pieces that a giant throws, under "Debris/".</summary>
internal static class DebrisTemplates
{
    private const float TankReach = 4;

    private static readonly ExplosiveProps.Blast TankBlast = ExplosiveProps.Great with { Damage = 35 };

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate("Debris/Wall", root => Build(root, DebrisModels.Wall, PoolItemType.DebrisPices));
        catalog.AddTemplate("Debris/Road", root => Build(root, DebrisModels.Road, PoolItemType.DebrisPices));
        catalog.AddTemplate("Debris/Chimney", root => Build(root, DebrisModels.Chimney, PoolItemType.DebrisPices));
        catalog.AddTemplate("Debris/Girder", root => Build(root, DebrisModels.Girder, PoolItemType.CraneExplosion));
        catalog.AddTemplate("Debris/Car", root => Build(root, DebrisModels.Car, PoolItemType.CraneExplosion));
        catalog.AddTemplate("Debris/Track", root => Build(root, DebrisModels.Track, PoolItemType.DebrisPicesTrack));
        catalog.AddTemplate("Debris/Wagon", root => Build(root, DebrisModels.Wagon, PoolItemType.DebrisPicesTrain));
        catalog.AddTemplate("Debris/FuelTank", BuildTank);
    }

    private static BossDebris Build(SceneObject root, Model model, PoolItemType effect)
    {
        root.Reacting(Layers.Debris).AddChild("Look", -model.Center).AddMesh(model.Mesh, Material.Figure);
        Swell.GrowIn(root, seconds: 0.2f);
        var piece = root.Add(new BossDebris
        {
            // A trigger, so that no roof stops a piece in front of the player's eyes.
            Collider = root.Add(new BoxCollider { Size = Vector3.Max(model.Size, new(2.1f)), IsTrigger = true }),
            Rigidbody = root.Add(new RigidBody { Mass = 200, IsKinematic = true, UseGravity = false }),
            LifeTime = 4.5f,
            DestroyEffect = effect,
        });
        root.Add(new Menace(piece, default, radius: model.Size.Length() * 0.45f));

        EventBus.AddListener<BossHelicopterDownEvent>(_ => EndFlight(piece), piece.Alive);
        return piece;
    }

    /// <summary>
    /// Ends a piece that would fly on through the wreck and into the camera that follows the crash. It was thrown at the cabin's camera,
    /// which hangs beside the helicopter, but is seen to burst on the helicopter.
    /// </summary>
    private static void EndFlight(BossDebris piece)
    {
        if (piece.IsInitialized)
            piece.Object.Position = Data.SceneLinks.Rig!.HelicopterParent!.Position;
        piece.Die();
    }

    private static void BuildTank(SceneObject root) => root.Add(new BossDebrisExploder
    {
        Debris = Build(root, DebrisModels.FuelTank, PoolItemType.BarrelExplosionBigFxCoverMode),
        Explosive = root.AddChild("Blast").Add(TankBlast.ToExplosive()),
        ExplosionRadius = TankReach,
    });
}
