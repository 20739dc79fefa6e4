using Vantors.Engine.Navigation.Crowds;

namespace Vantors.Engine.Navigation;

/// <summary>
/// Walks its object over the surface in game time, after the frame's updates, and turns it the way it goes. Switched off, it forgets
/// its path and leaves the object alone; switched on, or moved by another hand, it steps onto the nearest point of the surface.
/// </summary>
public sealed class NavAgent : Behaviour, INavIgnored
{
    private readonly Walker _walker;
    private Vector3? _destination;

    public NavAgent() => _walker = new Walker(this);

    public float Speed { get; set; } = 3.5f;

    public float Acceleration { get; set; } = 20;

    /// <summary>The fastest turn, in degrees a second.</summary>
    public float AngularSpeed { get; set; } = 540;

    /// <summary>The room that it keeps from other agents. Its distance from walls is the surface's.</summary>
    public float Radius { get; set; } = 0.4f;

    public float Height { get; set; } = 1.8f;

    /// <summary>It comes to rest within this distance of its path's end, and keeps the path.</summary>
    public float StoppingDistance { get; set; }

    /// <summary>Whether it slows down ahead of its path's end. One that is handed leg after leg should not.</summary>
    public bool AutoBraking { get; set; } = true;

    public AvoidanceQuality AvoidanceQuality { get; set; } = AvoidanceQuality.High;

    /// <summary>From 0 to 99. An agent never gives way to one with a higher number.</summary>
    public int AvoidancePriority { get; set; } = 50;

    /// <summary>Halts it without losing the path.</summary>
    public bool IsStopped { get; set; }

    /// <summary>Level with the ground, in metres a second.</summary>
    public Vector3 Velocity
    {
        get => _walker.Velocity.AtHeight(0);
        set => _walker.Velocity = value.XZ;
    }

    public bool IsOnNavMesh => IsRunning && _walker.Settle(World.Data);

    public bool HasPath => _walker.Route.HasPath;

    /// <summary>The path that it follows, with the corners that it has passed.</summary>
    public NavPath Path => _walker.Route.Path;

    /// <summary>The length of what is left of the path; 0 without one.</summary>
    public float RemainingDistance => _walker.Route.LengthLeft(Object.Position);

    /// <summary>The very corner of the path that it is heading for; its own position without a path.</summary>
    public Vector3 SteeringTarget => HasPath ? _walker.Route.Corner : Object.Position;

    /// <summary>The point last asked for, on the surface or not. Its path is found at once; if there is none, the old stays.</summary>
    public Vector3 Destination
    {
        get => _destination ?? Object.Position;
        set
        {
            if (!IsOnNavMesh)
                return;

            _destination = value;
            _walker.HeadFor(value);
        }
    }

    private static NavWorld World => Run.State<NavWorld>();

    /// <summary>Follows a copy of the path, from the point of it that is nearest to the agent.</summary>
    public void SetPath(NavPath path)
    {
        if (!IsOnNavMesh)
            return;

        _walker.Route.Join(path, Object.Position);
        _destination = HasPath ? path.Points[^1] : null;
    }

    public void ResetPath()
    {
        _walker.Route.Clear();
        _destination = null;
    }

    protected override void OnEnable()
    {
        World.Crowd.Walkers.Add(_walker);
        _walker.Settle(World.Data);
    }

    protected override void OnDisable()
    {
        World.Crowd.Walkers.Remove(_walker);
        _walker.Velocity = Vector2.Zero;
        ResetPath();
    }
}
