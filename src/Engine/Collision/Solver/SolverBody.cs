using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Vantors.Engine.Collision.Solver;

/// <summary>A free <see cref="RigidBody"/> in the solver, and the traffic of poses between the two.</summary>
internal sealed class SolverBody
{
    /// <summary>Seconds of motion after which a body may fall asleep while it still twitches.</summary>
    private const float Patience = 5;

    private const float PatienceInThrong = 1;

    /// <summary>No threshold for sleep is higher.</summary>
    private const float FastestSleeper = 1;

    /// <summary>In a throng, only what covers this many metres in a step is swept. Less cannot pass the middle of a floor.</summary>
    private const float LongestBlindMove = 0.28f;

    private readonly Vector3 _localCenter;
    private readonly Vector3 _size;
    private (Vector3 Position, Quaternion Rotation) _before;
    private (Vector3 Position, Quaternion Rotation) _shown;
    private float _awakeFor;

    public SolverBody(Jitter2.Dynamics.RigidBody body, RigidBody source, List<Collider> colliders)
    {
        Source = source;
        var (position, rotation) = (source.Object.Position, source.Object.Rotation);
        _before = (position, rotation);
        _shown = (position, rotation);
        var box = Bounds.Empty;
        foreach (var collider in colliders)
            box = box.Including(collider.Measure().RelativeTo(position, rotation).Bounds);
        _localCenter = box.IsEmpty ? Vector3.Zero : box.Center;
        _size = box.IsEmpty ? Vector3.One : box.Size;
        for (var above = source.Object.Parent; above is not null; above = above.Parent)
            Depth++;

        Body = body;
        body.Tag = this;
        body.MotionType = MotionType.Dynamic;
        MoveTo(position, rotation);
        foreach (var collider in colliders)
            Attach(collider);
        Tune();
        SetMotion(source.Velocity, source.AngularVelocity);
    }

    public RigidBody Source { get; }

    public Jitter2.Dynamics.RigidBody Body { get; }

    /// <summary>How many ancestors the object has. Poses are written from the top down.</summary>
    public int Depth { get; }

    /// <summary>True from a push or a move on, although the solver wakes the body only with its next step.</summary>
    public bool IsAwake => Body.IsActive || _awakeFor == 0;

    public bool IsLimb => Source.Joints.Count > 0;

    public Vector3 CenterOfMass => Body.Position;

    public Vector3 Velocity => Body.Velocity;

    public Vector3 AngularVelocity => Body.AngularVelocity;

    /// <summary>The pose that the solver has for the object.</summary>
    public (Vector3 Position, Quaternion Rotation) Pose => (CenterOfMass - (Quaternion)Body.Orientation * _localCenter, Body.Orientation);

    public void Attach(Collider collider)
    {
        var local = collider.Measure().RelativeTo(Source.Object.Position, Source.Object.Rotation);
        collider.Shape = new SolverShape(collider, local with { Center = local.Center - _localCenter }, this);
        Body.AddShape(collider.Shape, MassInertiaUpdateMode.Preserve);
    }

    /// <summary>Takes over the source's settings. A body turns like the box around it; a limb half as readily, to calm it.</summary>
    public void Tune()
    {
        var squares = Vector3.Max(_size * _size, new Vector3(0.01f)) * Source.Mass * (IsLimb ? 2 : 1) / 12;
        var inertia = new JSymmetricMatrix { M11 = squares.Y + squares.Z, M22 = squares.X + squares.Z, M33 = squares.X + squares.Y };
        Body.MotionType = Source.IsPinned ? MotionType.Kinematic : MotionType.Dynamic;
        Body.SetMassInertia(inertia, Source.Mass);
        Body.Friction = Source.Friction;
        Body.Restitution = Source.Bounciness;
        Body.AffectedByGravity = Source.UseGravity;
        Wake();
    }

    public void SetMotion(Vector3 velocity, Vector3 angularVelocity)
    {
        // The solver's own setters measure the body anew, which a change of spin alone is not worth.
        Body.Data.AngularVelocity = angularVelocity;
        if (velocity != Velocity)
            Body.Velocity = velocity;
        Wake();
    }

    public void Wake()
    {
        _awakeFor = 0;
        Body.SetActivationState(true);
    }

    public Vector3 ClosestPoint(Vector3 point)
    {
        var (best, bestDistance) = (CenterOfMass, float.PositiveInfinity);
        foreach (var shape in Body.Shapes)
        {
            var candidate = ((SolverShape)shape).Collider.ClosestPoint(point);
            if (Vector3.DistanceSquared(candidate, point) is var distance && distance < bestDistance)
            {
                best = candidate;
                bestDistance = distance;
            }
        }

        return best;
    }

    /// <summary>A body that the solver has had before can fall asleep at full speed, and would hang in the air.</summary>
    public void KeepAwakeInFlight()
    {
        if (!Body.IsActive && Velocity.Length() > FastestSleeper)
            Wake();
    }

    /// <summary>Follows the object if the game has put it elsewhere.</summary>
    public void ReadPose()
    {
        var (position, rotation) = (Source.Object.Position, Source.Object.Rotation);
        if ((position, rotation) == _shown
            || (Vector3.DistanceSquared(position, _shown.Position) < 1e-6f && rotation.AngleTo(_shown.Rotation) < 0.1f))
        {
            return;
        }

        _before = (position, rotation);
        _shown = (position, rotation);
        MoveTo(position, rotation);
        Wake();
    }

    public void BeginStep(float seconds, bool isThrong)
    {
        _before = Pose;
        if (!IsAwake)
            return;

        if (Source.IsPinned)
        {
            Body.Velocity = JVector.Zero;
            Body.AngularVelocity = JVector.Zero;
        }

        _awakeFor += seconds;
        var isRestless = _awakeFor > (isThrong ? PatienceInThrong : Patience);
        Body.DeactivationThreshold = isRestless && IsLimb ? (4, 0.8f) : IsLimb || isRestless ? (1, 0.3f) : (0.3f, 0.1f);
        Body.DeactivationTime = TimeSpan.FromSeconds(isRestless ? 0.3 : 0.6);

        // The solver damps by the step, not by the second.
        var steps = seconds / Simulation.FullStep;
        Body.Damping = (1 - MathF.Pow(0.999f, steps), 1 - MathF.Pow(IsLimb ? 0.95f : 0.98f, steps));
        Body.EnableCcd = Velocity.Length() > (isThrong && IsLimb ? LongestBlindMove / seconds : Body.EnableCcd ? 3 : 5);
    }

    /// <summary>Puts the object a share of the way through the last step.</summary>
    public void ShowPose(float share)
    {
        if (Source.IsPinned)
            return;

        var (position, rotation) = Pose;
        var target = Source.Object;
        if ((position, rotation) != _before)
        {
            position = Vector3.Lerp(_before.Position, position, share);
            rotation = Quaternion.Lerp(_before.Rotation, rotation, share);
        }
        else if ((target.Position, target.Rotation) == _shown && Vector3.DistanceSquared(position, _shown.Position) < 1e-8f)
        {
            return;
        }

        target.SetPose(position, rotation);
        _shown = (target.Position, target.Rotation);
    }

    private void MoveTo(Vector3 position, Quaternion rotation)
    {
        Body.Position = position + rotation * _localCenter;
        Body.Orientation = Quaternion.Normalize(rotation);
    }
}
