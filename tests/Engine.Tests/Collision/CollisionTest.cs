using Vantors.Engine.Collision;

namespace Vantors.Engine.Tests.Collision;

/// <summary>Builds the boxes that the collision tests play with.</summary>
public abstract class CollisionTest : RunTest
{
    protected static BoxCollider Box(Vector3 position, Vector3? size = null, int layer = 0) =>
        new SceneObject("box") { Position = position, Layer = layer }.Add(new BoxCollider { Size = size ?? Vector3.One });

    /// <summary>A thin slab whose top is at height 0.</summary>
    protected static BoxCollider Floor() => Box(new Vector3(0, -0.1f, 0), new Vector3(400, 0.2f, 400));

    protected static RigidBody Crate(Vector3 position, bool frozen = false, int layer = 0) =>
        Box(position, layer: layer).Object.Add(new RigidBody { Mass = 10, IsKinematic = frozen });

    /// <summary>Slows the game as its slow motion does: with steps as much shorter as time is slower.</summary>
    protected static void UseStep(float step)
    {
        Time.FixedStep = step;
        Time.Scale = step / 0.02f;
    }

    protected void Play(float gameSeconds) => StepFor(gameSeconds / Time.Scale);
}
