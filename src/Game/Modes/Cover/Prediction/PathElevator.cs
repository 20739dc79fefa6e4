using Vantors.Game.Modes.Cover.Obstacles;

namespace Vantors.Game.Modes.Cover.Prediction;

/// <summary>A leg by lift: in, up or down, and out.</summary>
public sealed class PathElevator(ObstacleLogicElevator elevator, Vector3 startPosition) : PathBase
{
    public override float Duration => elevator.EnterTime + elevator.ElevateTime + elevator.ExitTime;

    public override Vector3[] GetWaypoints() =>
    [
        startPosition,
        elevator.StartElevatorTransform.Position,
        elevator.StopElevatorTransform.Position,
        elevator.EndHostageTransform.Position,
    ];

    public override Vector3 GetPositionOverTime(float time)
    {
        var (cabin, stop) = (elevator.StartElevatorTransform.Position, elevator.StopElevatorTransform.Position);
        var (leaves, arrives) = (elevator.EnterTime, elevator.EnterTime + elevator.ElevateTime);
        if (time <= leaves)
            return Vector3.Lerp(startPosition, cabin, Mathx.InverseLerp(0, leaves, time));

        return time <= arrives
            ? Vector3.Lerp(cabin, stop, Mathx.InverseLerp(leaves, arrives, time))
            : Vector3.Lerp(stop, elevator.EndHostageTransform.Position, Mathx.InverseLerp(arrives, Duration, time));
    }
}
