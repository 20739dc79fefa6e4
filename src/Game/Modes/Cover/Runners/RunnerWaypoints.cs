using Vantors.Engine.Navigation;
using Vantors.Game.Analytics;

namespace Vantors.Game.Modes.Cover.Runners;

/// <summary>A hostage's route. Leg i leads to waypoint i; the legs are worked out ahead of the run, one in each physics step.</summary>
public sealed class RunnerWaypoints : Behaviour
{
    private const float SnapDistance = 2;

    private NavPath[] _navMeshPaths = [];
    private int _legsComputed;

    /// <summary>World positions in running order.</summary>
    public IReadOnlyList<Vector3> Waypoints
    {
        get;
        set
        {
            field = value;
            _navMeshPaths = [.. value.Select(_ => new NavPath())];
            _legsComputed = 0;
        }
    } = [];

    /// <summary>The waypoint that is being run to.</summary>
    public int CurrentWaypointIndex { get; private set; }

    /// <summary>Marks that waypoint, once the run has begun.</summary>
    public SceneObject? CurrentWaypointTransform { get; private set; }

    public void StartMoving(int waypointIndex)
    {
        if (Waypoints.Count == 0)
            return;

        CurrentWaypointTransform ??= new SceneObject("waypoint");
        HeadFor(Math.Clamp(waypointIndex, 0, Waypoints.Count - 1));
    }

    /// <summary>Lets the first leg begin where the runner stands now.</summary>
    public void UpdateStartPath() => ComputeLeg(0);

    public NavPath? GetCurrPath() => _navMeshPaths.ElementAtOrDefault(CurrentWaypointIndex);

    public void TryRecalculateCurrentPath() => ComputeLeg(CurrentWaypointIndex);

    /// <summary>Moves on to the next waypoint, and answers whether there was one.</summary>
    public bool NextWaypoint()
    {
        if (CurrentWaypointTransform is not { Exists: true })
        {
            LogAnalytics.ReportError("RunnerWaypoints::NextWaypoint() _currentWaypointObject is null", $"{CurrentWaypointIndex}");
            return false;
        }

        if (CurrentWaypointIndex >= Waypoints.Count - 1)
            return false;

        HeadFor(CurrentWaypointIndex + 1);
        return true;
    }

    /// <summary>
    /// Where a runner that steers for the corner <paramref name="target"/> will be after some time. If the route ends before that, or
    /// has no such corner, the answer is the position that was given.
    /// </summary>
    public Vector3 GetPositionOverTime(Vector3 position, Vector3 target, float speed, float time)
    {
        var (reached, distanceLeft, isAhead) = (position, speed * time, false);
        foreach (var leg in _navMeshPaths.AsSpan(CurrentWaypointIndex))
        {
            for (var i = 1; i < leg.Corners.Count; i++)
            {
                var corner = leg.Corners[i];
                isAhead |= corner == target;
                if (!isAhead)
                    continue;

                var stretch = Vector3.Distance(reached, corner);
                if (stretch >= distanceLeft)
                    return OnMesh(reached.MoveTowards(corner, distanceLeft));

                reached = corner;
                distanceLeft -= stretch;
            }
        }

        return position;
    }

    protected override void OnPhysicsStep()
    {
        if (_legsComputed < Waypoints.Count)
            ComputeLeg(_legsComputed++);
    }

    private static Vector3 OnMesh(Vector3 point) => NavMesh.SamplePosition(point, SnapDistance, out var nearest) ? nearest : point;

    private void HeadFor(int index)
    {
        CurrentWaypointIndex = index;
        CurrentWaypointTransform!.Position = Waypoints[index];
    }

    private void ComputeLeg(int index)
    {
        if (index < Waypoints.Count)
            NavMesh.CalculatePath(index == 0 ? Object.Position : Waypoints[index - 1], Waypoints[index], _navMeshPaths[index]);
    }
}
