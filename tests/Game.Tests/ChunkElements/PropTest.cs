using Vantors.Engine.Collision;
using Vantors.Game.ChunkElements;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting;
using Vantors.Game.Tests.Characters;

namespace Vantors.Game.Tests.ChunkElements;

/// <summary>A test that puts shipped props on a floor, in play, and shoots or blasts them.</summary>
public abstract class PropTest : CharacterTest
{
    protected PropTest() => Floor.Tag = Tags.Floor;

    protected static SceneObject Prop(string name, Vector3 position = default, bool inPlay = true)
    {
        var prop = Asset.Require<Template>("Props/" + name).Instantiate(position, Quaternion.Identity);
        var elements = prop.GetAllInChildren<IActivatedElement>(includeInactive: true);
        elements.ForEach(element => element.Init());
        if (inPlay)
            elements.ForEach(element => element.Enable());
        return prop;
    }

    /// <summary>Hits the first target in a prop, along +z.</summary>
    protected static void Shoot(SceneObject prop, int times = 1)
    {
        var target = (Behaviour)prop.GetInChildren<IHitTarget>()!;
        for (var i = 0; i < times; i++)
            ((IHitTarget)target).Shoot(80, target.Object.Require<Collider>().Bounds.Center, Vector3.Forward);
    }

    protected static Explosive Bomb(Vector3 position, float radius = 3, bool destroysWalls = true) =>
        new SceneObject("Bomb") { Position = position }
            .Add(new Explosive { ExplosionRadius = radius, ExplosionForce = 9000, DestroyWalls = destroysWalls });

    protected static void Blast(SceneObject prop, Explosive bomb) => prop.GetInChildren<IExplosionTarget>()!.Explode(bomb, 1e6f);

    protected static int Showing(PoolItemType effect) => Scene.FindAll<IPoolItem>().Count(item => item.PoolItemType == effect);

    protected static int FreeBodies(SceneObject prop) => prop.GetAllInChildren<RigidBody>().Count(body => !body.IsKinematic);
}
