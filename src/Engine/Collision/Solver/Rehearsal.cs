/*
 * Stands a three-limbed ragdoll above a box, pushes it and runs 0.24 seconds of simulation within
 * one call, then destroys the ground that is the root of it all. The limbs bring a box, a sphere
 * and a capsule, joined by one cone and one hinge.
 */
namespace Vantors.Engine.Collision.Solver;

/// <summary>Drops a small jointed figure where nobody looks, so that the solver's code is compiled before it is needed.</summary>
internal static class Rehearsal
{
    private const int Steps = 12;

    public static void Play()
    {
        var ground = new SceneObject("Rehearsal") { Position = new Vector3(5000, 0, 0) };
        ground.Add(new BoxCollider { Size = new Vector3(20, 1, 20) });
        var hips = ground.AddChild("Hips", Vector3.Up * 1.5f);
        var thigh = hips.AddChild("Thigh", Vector3.Right);
        var ragdoll = hips.Add(new Ragdoll
        {
            Limbs =
            [
                new(hips, 6, () => new BoxCollider()),
                new(thigh, 4, () => new SphereCollider(), JointLimits.Cone(Vector3.Right, 40, 20)),
                new(thigh.AddChild("Shin", Vector3.Right), 3, () => new CapsuleCollider(), JointLimits.Hinge(Vector3.Up, 0, 90)),
            ],
        });

        ragdoll.Fall();
        ragdoll.Bodies[1].AddForce(Vector3.Down * 100, ForceMode.Impulse);
        // Steps the shared simulation, so bodies already in it advance too.
        for (var i = 0; i < Steps; i++)
            Run.State<Simulation>().Step(Simulation.FullStep);
        ground.DestroyNow();
    }
}
