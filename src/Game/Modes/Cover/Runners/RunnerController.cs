using Vantors.Engine.Collision;
using Vantors.Engine.Navigation;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Runners;

/// <summary>
/// A character that runs by itself, along waypoints or toward a destination. Its agent drives it for as long as there is a floor
/// under it; then its body takes over.
/// </summary>
public abstract class RunnerController : Behaviour
{
    /// <summary>How far the floor probe sinks from one metre above the feet.</summary>
    private const float FallSearchDistance = 1.1f;

    /// <summary>The probe's radius as a share of the agent's.</summary>
    private const float FallSphereRadiusMultiplier = 0.9f;

    private SceneObject? _destinationTransform;
    private Vector3? _destinationPosition;
    private bool _pathComplete;
    private bool _isInitialized;

    public required NavAgent NavMeshAgent { get; init; }

    public required RigidBody Rigidbody { get; init; }

    /// <summary>Shifts the floor probe, along the world's axes.</summary>
    public Vector3 FallSphereOffset { get; init; }

    public RunnerWaypoints? Waypoints => Object.Get<RunnerWaypoints>();

    /// <summary>It has been sent on its way.</summary>
    public bool WasMoving { get; private set; }

    public bool CanFall { get; set; } = true;

    /// <summary>The agent drives it: it has neither fallen nor stopped for good.</summary>
    public bool IsOnNavMesh { get; private set; } = true;

    protected bool HasFallen { get; private set; }

    protected Vector3 FloorNormal { get; private set; } = Vector3.Up;

    /// <summary>Runs the waypoints from the saved one on, or, without any, straight to the finish.</summary>
    public void StartMoving(SceneObject finishTransform) => StartWhenInitialized(() =>
    {
        if (Waypoints is null)
            SetDestinationTransform(finishTransform);
        else
            ContinueMoving(SavedRun.WaypointIndex);
    }).Forget(this);

    /// <summary>Joins its waypoints from where it stands.</summary>
    public void StartMoving(int waypointIndex) => StartWhenInitialized(() =>
    {
        Waypoints?.UpdateStartPath();
        ContinueMoving(waypointIndex);
    }).Forget(this);

    public void ContinueMoving(int waypointIndex)
    {
        if (Waypoints is not { } waypoints)
            return;

        waypoints.StartMoving(waypointIndex);
        NextPath(waypoints);
    }

    /// <summary>It follows the object wherever that goes.</summary>
    public void SetDestinationTransform(SceneObject? destination) => _destinationTransform = destination;

    public void SetDestinationPosition(Vector3? destination)
    {
        _destinationPosition = destination;
        _destinationTransform = null;
    }

    public void PauseMoving() => NavMeshAgent.IsStopped = true;

    public void ContinueMoving() => NavMeshAgent.IsStopped = false;

    /// <summary>Leaves the runner where it is, for good.</summary>
    public void StopRunning()
    {
        Rigidbody.IsKinematic = true;
        NavMeshAgent.Enabled = false;
        IsOnNavMesh = false;
    }

    protected sealed override void OnStart() => InitializeAsync().Forget(this);

    /// <summary>The game has started.</summary>
    protected virtual void OnInitialized() { }

    protected override void OnPhysicsStep()
    {
        ProbeFloor();
        if ((_destinationTransform is { Exists: true } followed ? followed.Position : _destinationPosition) is { } destination)
            FindPath(destination);
    }

    protected override void OnUpdate()
    {
        if (!_isInitialized || !IsOnNavMesh || _pathComplete || !NavMeshAgent.IsOnNavMesh)
            return;

        if (!NavMeshAgent.HasPath)
            OnNoPath();
        else if (NavMeshAgent.RemainingDistance < NavMeshAgent.StoppingDistance)
            OnPathComplete();
    }

    protected void ProbeFloor()
    {
        if (!CanFall || HasFallen || !_isInitialized)
            return;

        // The ray nearly always settles it, at a fraction of the sphere's cost.
        var probe = new Ray(Object.Position + Vector3.Up + FallSphereOffset, Vector3.Down);
        var radius = NavMeshAgent.Radius * FallSphereRadiusMultiplier;
        if (Physics.Raycast(probe, out var floor, FallSearchDistance + radius, LayerMaskCustom.CoverModeFloor, Triggers.Ignore)
            || Physics.SphereCast(probe, radius, out floor, FallSearchDistance, LayerMaskCustom.CoverModeFloor, Triggers.Ignore))
        {
            FloorNormal = floor.Normal;
        }
        else
        {
            Fall();
        }
    }

    protected void FindPath(Vector3 destination)
    {
        if (NavMeshAgent.Enabled && NavMeshAgent.IsOnNavMesh && NavMeshAgent.Destination != destination)
            NavMeshAgent.Destination = destination;
    }

    protected virtual void OnNoPath() { }

    protected virtual void OnPathComplete()
    {
        if (Waypoints is { } waypoints && waypoints.NextWaypoint())
        {
            NextPath(waypoints);
            return;
        }

        _pathComplete = true;
        NavMeshAgent.IsStopped = true;
        NavMeshAgent.ResetPath();
    }

    protected virtual void Fall()
    {
        var velocity = NavMeshAgent.Velocity;
        HasFallen = true;
        StopRunning();
        Rigidbody.Release();
        Rigidbody.Velocity = velocity;
    }

    private async Task InitializeAsync()
    {
        await Wait.Until(static () => Data.LevelState.GameStarted, Alive);
        _isInitialized = true;
        OnInitialized();
    }

    private async Task StartWhenInitialized(Action start)
    {
        WasMoving = true;
        await Wait.Until(() => _isInitialized, Alive);
        start();
    }

    /// <summary>A leg that has no path is run by heading for its waypoint.</summary>
    private void NextPath(RunnerWaypoints waypoints)
    {
        if (!IsValid(waypoints.GetCurrPath()))
            waypoints.TryRecalculateCurrentPath();

        var path = waypoints.GetCurrPath();
        SetDestinationTransform(IsValid(path) ? null : waypoints.CurrentWaypointTransform);
        if (IsValid(path))
            NavMeshAgent.SetPath(path!);

        static bool IsValid(NavPath? path) => path is { Status: not NavPathStatus.Invalid, Corners.Count: > 1 };
    }
}
