using Vantors.Engine.Collision.Solver;

namespace Vantors.Engine.Collision;

/// <summary>How a push is meant.</summary>
public enum ForceMode
{
    /// <summary>Newtons, acting for one physics step.</summary>
    Force,

    /// <summary>Newton seconds.</summary>
    Impulse,

    /// <summary>Metres a second, whatever the mass.</summary>
    VelocityChange,
}

/// <summary>
/// Lets the simulation move its object, with the colliders at and below it. A kinematic body costs nothing and ignores pushes; it
/// can be freed and pushed in one call. Bodies that are held together by joints share the pushes that would tear them apart.
/// </summary>
public sealed class RigidBody : Behaviour
{
    private Vector3 _velocity;
    private Vector3 _angularVelocity;

    public float Mass { get; set => Tune(ref field, MathF.Max(value, 0.001f)); } = 1;

    public float Friction { get; set => Tune(ref field, value); } = 0.5f;

    /// <summary>The share of its speed that the body keeps in a bounce.</summary>
    public float Bounciness { get; set => Tune(ref field, value); }

    public bool UseGravity { get; set => Tune(ref field, value); } = true;

    /// <summary>A kinematic body is moved only by its object's pose, and pushes what is in its way. Switching this on stops it.</summary>
    public bool IsKinematic
    {
        get;
        set
        {
            if (field == value)
                return;

            field = value;
            _velocity = Vector3.Zero;
            _angularVelocity = Vector3.Zero;
            if (IsRunning)
                Run.State<Simulation>().Renew(this);
        }
    }

    /// <summary>A pinned body too is moved only by its object's pose, but it keeps its joints: the other limbs hang from it.</summary>
    public bool IsPinned { get; set => Tune(ref field, value); }

    public Vector3 Velocity
    {
        get => Simulated?.Velocity ?? _velocity;
        set => SetMotion(value, AngularVelocity);
    }

    /// <summary>In radians a second.</summary>
    public Vector3 AngularVelocity
    {
        get => Simulated?.AngularVelocity ?? _angularVelocity;
        set => SetMotion(Velocity, value);
    }

    /// <summary>True while the simulation does not move the body.</summary>
    public bool IsSleeping => Simulated is { } simulated ? !simulated.IsAwake : !IsFree;

    internal bool IsFree => IsRunning && !IsKinematic;

    internal SolverBody? Simulated { get; set; }

    /// <summary>The enabled joints that have this body at either end.</summary>
    internal List<CharacterJoint> Joints { get; } = [];

    /// <summary>Frees the body and gives it its weight.</summary>
    public void Release()
    {
        IsKinematic = false;
        UseGravity = true;
    }

    /// <summary>Holds the body where it is.</summary>
    public void Freeze()
    {
        IsKinematic = true;
        UseGravity = false;
    }

    public void AddForce(Vector3 force, ForceMode mode = ForceMode.Force)
    {
        if (Simulate() is { } body)
            Pushes.Apply(body, ToImpulse(force, mode, Time.FixedStep), body.CenterOfMass);
    }

    public void AddForceAt(Vector3 force, Vector3 point, ForceMode mode = ForceMode.Force)
    {
        if (Simulate() is { } body)
            Pushes.Apply(body, ToImpulse(force, mode, Time.FixedStep), point);
    }

    /// <summary>
    /// Pushes away from a centre, which counts as lowered by the upward modifier, fading to nothing at the radius (0 for no fading).
    /// As a force it acts for the length of a full-speed step, so a blast throws as far in slow motion.
    /// </summary>
    public void AddExplosionForce(float force, Vector3 center, float radius, float upwardModifier = 0, ForceMode mode = ForceMode.Force)
    {
        if (Simulate() is not { } body)
            return;

        var point = body.ClosestPoint(center);
        var strength = radius > 0 ? force * Mathx.Clamp01(1 - Vector3.Distance(point, center) / radius) : force;
        var away = (point - center + Vector3.Up * upwardModifier).Normalized;
        if (away == Vector3.Zero)
            away = Vector3.Up;
        Pushes.ApplyBlast(body, ToImpulse(away * strength, mode, Simulation.FullStep), point);
    }

    protected override void OnEnable() => Run.State<Simulation>().Renew(this);

    protected override void OnDisable()
    {
        _velocity = Vector3.Zero;
        _angularVelocity = Vector3.Zero;
        Run.State<Simulation>().Renew(this);
    }

    private SolverBody? Simulate()
    {
        if (IsFree)
            Run.State<Simulation>().AdmitNewcomers();
        return Simulated;
    }

    private Vector3 ToImpulse(Vector3 force, ForceMode mode, float step) => mode switch
    {
        ForceMode.Force => force * step,
        ForceMode.VelocityChange => force * Mass,
        _ => force,
    };

    private void SetMotion(Vector3 velocity, Vector3 angularVelocity)
    {
        if (Simulated is { } body)
        {
            body.SetMotion(velocity, angularVelocity);
        }
        else if (!IsKinematic)
        {
            _velocity = velocity;
            _angularVelocity = angularVelocity;
        }
    }

    private void Tune<T>(ref T setting, T value)
    {
        setting = value;
        Simulated?.Tune();
    }
}
