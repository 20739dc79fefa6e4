using Vantors.Game.Utilities;

namespace Vantors.Game.Modes.Boss.Minions;

/// <summary>The curve on which a minion goes for the helicopter.</summary>
public readonly struct AttackPath(Vector3 start, Vector3 startVelocity, Vector3 end, Vector3 endVelocity, float flyTime)
{
    private readonly CubicSpline _spline = new(start, start + startVelocity, end - endVelocity, end);

    public Vector3 End => end;

    public float FlyTime => flyTime;

    /// <summary>Turns a direction by some degrees about its cross product with another.</summary>
    public static Vector3 Bend(Vector3 direction, float degrees, Vector3 across) =>
        Quaternion.AngleAxis(degrees, Vector3.Cross(direction, across)) * direction;

    /// <summary>Bends the direction in which a minion arrives.</summary>
    public static Vector3 BendArrival(Vector3 direction, float vertical, float horizontal) =>
        Bend(Bend(direction, vertical, Vector3.Down), horizontal, Vector3.Right);

    public Vector3 PositionAfter(float seconds) => flyTime > 0 ? _spline.GetPosition(seconds / flyTime) : end;
}
