using Jitter2;
using Jitter2.Dynamics;
using Jitter2.LinearMath;
using Vantors.Engine.Collision.Queries;

namespace Vantors.Engine.Collision.Solver;

/// <summary>
/// The colliders that nothing can push. One enters the solver only when a moving body comes near it, or when it moves toward a body
/// at rest, so scenery and frozen props cost nothing however many there are.
/// </summary>
internal sealed class Obstacles(World world)
{
    /// <summary>An obstacle that moves faster was put elsewhere, and pushes nothing on its way.</summary>
    private const float FastestPush = 40;

    private const float Margin = 0.3f;
    private const float ThinnestFloor = 0.6f;

    private readonly ColliderSet _colliders = Run.State<ColliderSet>();
    private readonly LayerMatrix _layers = Run.State<LayerMatrix>();
    private readonly List<Collider> _moved = [];
    private readonly List<SolverShape> _moving = [];

    public static void WakeNeighbours(Jitter2.Dynamics.RigidBody body)
    {
        foreach (var arbiter in body.Contacts)
            ((arbiter.Body1 == body ? arbiter.Body2 : arbiter.Body1).Tag as SolverBody)?.Wake();
    }

    public void Remove(SolverShape shape)
    {
        shape.Collider.Shape = null;
        WakeNeighbours(shape.RigidBody);
        world.Remove(shape.RigidBody);
    }

    /// <summary>Brings in what a body may touch within the step.</summary>
    public void Surround(SolverBody body, float seconds)
    {
        var travel = body.Velocity * seconds * 2;
        foreach (var part in body.Body.Shapes)
        {
            var box = new Bounds(part.WorldBoundingBox.Min, part.WorldBoundingBox.Max);
            foreach (var other in Around(((SolverShape)part).Collider, box.Including(new Bounds(box.Min + travel, box.Max + travel))))
            {
                if (other.Shape is null)
                    Add(other);
            }
        }
    }

    /// <summary>Gives the obstacles that have moved the velocity that takes them to their new place within the step.</summary>
    public void FollowMoves(float seconds, bool anyBodies)
    {
        foreach (var shape in _moving)
        {
            if (shape.Collider.Shape == shape)
            {
                shape.RigidBody.Velocity = JVector.Zero;
                shape.RigidBody.AngularVelocity = JVector.Zero;
            }
        }

        _moving.Clear();
        _colliders.TakeMoved(_moved);
        foreach (var collider in _moved)
        {
            if (collider.Shape is { Owner: null } shape)
                Follow(shape, ShapeOf(collider), seconds, anyBodies);
            else if (anyBodies && collider is { Shape: null, IsTrigger: false, AttachedBody.IsKinematic: true } && IsNearBody(collider))
                Add(collider);
        }
    }

    /// <summary>A wide, thin floor grows downward, or the limbs of a body that falls from high up would get stuck in it.</summary>
    private static Solid ShapeOf(Collider collider)
    {
        var solid = collider.Proxy!.Solid;
        var lacking = ThinnestFloor / 2 - solid.Core.Y;
        if (lacking <= 0 || MathF.Min(solid.Core.X, solid.Core.Z) < 1 || (solid.Rotation * Vector3.Up).Y < 0.999f)
            return solid;

        return solid with { Center = solid.Center + Vector3.Down * lacking, Core = solid.Core + Vector3.Up * lacking };
    }

    private Span<Collider> Around(Collider collider, Bounds box) =>
        _colliders.Near(box.Grown(Margin), new QueryFilter(_layers.MaskOf(collider.Object.Layer), Triggers.Ignore));

    private bool IsNearBody(Collider collider)
    {
        foreach (var other in Around(collider, collider.Proxy!.Bounds))
        {
            if (other.Shape?.Owner is not null)
                return true;
        }

        return false;
    }

    private void Add(Collider collider)
    {
        var solid = ShapeOf(collider);
        var body = world.CreateRigidBody();
        body.Position = solid.Center;
        body.Orientation = Quaternion.Normalize(solid.Rotation);
        body.MotionType = MotionType.Static;
        body.Friction = collider.AttachedBody?.Friction ?? 0.5f;
        body.Damping = (0, 0);
        collider.Shape = new SolverShape(collider, solid with { Center = Vector3.Zero, Rotation = Quaternion.Identity }, owner: null);
        body.AddShape(collider.Shape, MassInertiaUpdateMode.Preserve);
    }

    private void Follow(SolverShape shape, in Solid target, float seconds, bool anyBodies)
    {
        var body = shape.RigidBody;
        var velocity = (target.Center - (Vector3)body.Position) / seconds;
        var isResized = Vector3.Distance(target.Core, shape.Local.Core) + MathF.Abs(target.Radius - shape.Local.Radius) > 0.01f;
        if (isResized || velocity.Length() > FastestPush || !anyBodies || (body.Contacts.Count == 0 && !IsNearBody(shape.Collider)))
        {
            Remove(shape);
            return;
        }

        var turn = target.Rotation * ((Quaternion)body.Orientation).Inverted;
        var spin = new Vector3(turn.X, turn.Y, turn.Z) * MathF.CopySign(2 / seconds, turn.W);
        if (velocity.LengthSquared() + spin.LengthSquared() < 1e-4f)
            return;

        body.MotionType = MotionType.Kinematic;
        body.Velocity = velocity;
        body.AngularVelocity = spin;
        body.SetActivationState(true);
        _moving.Add(shape);
    }
}
