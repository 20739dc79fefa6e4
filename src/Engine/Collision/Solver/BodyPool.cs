using Jitter2;
using Jitter2.Dynamics;

namespace Vantors.Engine.Collision.Solver;

/// <summary>Hands the solver's bodies on from those who lie still to those who fall. A new one costs a kilobyte, a figure eleven.</summary>
internal sealed class BodyPool(World world)
{
    private readonly Stack<Jitter2.Dynamics.RigidBody> _spare = [];

    /// <summary>A body without shapes. Its pose, mass and motion type are the caller's to set.</summary>
    public Jitter2.Dynamics.RigidBody Take() => _spare.TryPop(out var body) ? body : world.CreateRigidBody();

    /// <summary>Takes back a body whose joints are gone. It stays in the world, where without a shape it meets nothing.</summary>
    public void Return(Jitter2.Dynamics.RigidBody body)
    {
        while (body.Shapes.Count > 0)
            body.RemoveShape(body.Shapes[^1], MassInertiaUpdateMode.Preserve);

        body.MotionType = MotionType.Static;
        body.EnableCcd = false;
        body.Tag = null;
        _spare.Push(body);
    }
}
