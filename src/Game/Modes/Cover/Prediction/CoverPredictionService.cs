using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Prediction;

/// <summary>Tells where the helicopter and the main hostage will be some seconds from now.</summary>
public sealed class CoverPredictionService
{
    private PathBase[]? _paths;

    private static CoverPatternController Chunk => CoverPatternController.Current;

    /// <summary>Past the rail's last second the helicopter stays at its end.</summary>
    public Vector3 HelicopterOverTime(float time)
    {
        var (curves, path) = (Chunk.CameraPathAnimator.Curves, Chunk.CameraPathAnimator.Dolly.Path!);
        var left = Data.Cover!.CurrentPathTime + time;
        for (var i = 0; i < curves.Count; i++)
        {
            if (left < curves[i].Time)
                return path.PositionAt(i + curves[i].ShareAfter(left));
            left -= curves[i].Time;
        }

        return path.PositionAt(path.MaxPos);
    }

    /// <summary>A hostage without waypoints is expected to go straight for the finish, from where it was when first asked for.</summary>
    public Vector3 HostageOverTime(float time)
    {
        var (hostage, agent) = (Chunk.Agent, Chunk.Agent.NavMeshAgent);
        if (hostage.Waypoints is { } waypoints)
            return waypoints.GetPositionOverTime(hostage.Object.Position, agent.SteeringTarget, agent.Speed, time);

        _paths ??= CalculateNavMeshPath(hostage.Object.Position, [Chunk.Finish.Object.Position]);
        var left = time;
        foreach (var path in _paths)
        {
            if (left < path.Duration)
                return path.GetPositionOverTime(left);
            left -= path.Duration;
        }

        return hostage.GetPositionOverTime(time);
    }

    /// <summary>One leg to each waypoint. A lift serves the leg before its path point; one that has no such leg is left out.</summary>
    internal static PathBase[] CalculateNavMeshPath(Vector3 start, IReadOnlyList<Vector3> waypoints)
    {
        var elevators = Chunk.GetElevators();
        return [.. waypoints.Select(LegTo)];

        PathBase LegTo(Vector3 end, int slot) => slot > 0 && elevators.Find(lift => lift.HostagePathPoint == slot + 1) is { } elevator
            ? new PathElevator(elevator, waypoints[slot - 1])
            : new PathNavMesh(Chunk.Agent.NavMeshAgent.Speed, slot == 0 ? start : waypoints[slot - 1], end);
    }
}
