namespace Vantors.Engine.Animation;

/// <summary>Bends an arm or a leg so that its end reaches a point, or points at it when it is too far.</summary>
public static class TwoBoneSolver
{
    /// <summary>
    /// The rotations of two bones that hang along -y at rest and bend about their x axis: the upper one's in the space of the
    /// arguments, and the lower one's relative to it.
    /// </summary>
    /// <param name="target">The point to reach, measured from the upper joint.</param>
    /// <param name="bendToward">The direction in which the middle joint sticks out.</param>
    /// <param name="isKnee">True when the middle joint is on the bones' +z side, false when on their -z side as an elbow is.</param>
    public static (Quaternion Upper, Quaternion Lower) Solve(float upper, float lower, Vector3 target, Vector3 bendToward, bool isKnee)
    {
        var distance = Math.Clamp(target.Length(), MathF.Abs(upper - lower) + 1e-4f, upper + lower);
        var along = target.Normalized == Vector3.Zero ? Vector3.Down : target.Normalized;
        var outward = bendToward.ProjectOnPlane(along).Normalized;
        if (outward == Vector3.Zero)
            outward = along.Perpendicular();

        var side = isKnee ? 1 : -1;
        var straight = Quaternion.Look(outward * side, -along);
        var opening = AngleOpposite(lower, upper, distance);
        var bend = 180 - AngleOpposite(distance, upper, lower);
        return (straight * Quaternion.Euler(-opening * side, 0, 0), Quaternion.Euler(bend * side, 0, 0));
    }

    private static float AngleOpposite(float side, float a, float b) =>
        MathF.Acos(Math.Clamp((a * a + b * b - side * side) / (2 * a * b), -1, 1)) * Mathx.RadiansToDegrees;
}
