namespace Vantors.Engine.Cameras;

/// <summary>
/// Turns a <see cref="VirtualCamera"/>, without rolling it, so that its target shows at a place in the picture. Places and sizes are
/// shares of the picture, from its bottom-left corner; the zones are centred on the place.
/// </summary>
public sealed class Composer
{
    public Vector2 ScreenPoint { get; set; } = new(0.5f);

    /// <summary>Within this the target may move without the camera turning.</summary>
    public Vector2 DeadZone { get; set; }

    /// <summary>The target never leaves this. Between the two zones the camera turns after it, gently.</summary>
    public Vector2 SoftZone { get; set; }

    /// <summary>The game seconds in which about two thirds of the way back to the dead zone is made.</summary>
    public float Damping { get; set; } = 0.4f;

    /// <summary>What is aimed at, from the target's origin along the world's axes.</summary>
    public Vector3 TargetOffset { get; set; }

    /// <param name="halfView">Half the width and height of the view at depth 1.</param>
    internal Quaternion Aim(Vector3 toTarget, Vector2 halfView) => Showing(toTarget, ScreenPoint, halfView);

    internal Quaternion Follow(Quaternion before, Vector3 toTarget, Vector2 halfView, float seconds)
    {
        var seen = before.Inverted * toTarget;
        if (seen.Z <= 0)
            return Aim(toTarget, halfView);

        var stray = seen.XY / (halfView * seen.Z * 2) + new Vector2(0.5f) - ScreenPoint;
        var allowed = Within(stray, DeadZone);
        var kept = Damping > 0 ? MathF.Exp(-seconds / Damping) : 0;
        return Showing(toTarget, ScreenPoint + Within(allowed + (stray - allowed) * kept, Vector2.Max(SoftZone, DeadZone)), halfView);
    }

    private static Vector2 Within(Vector2 stray, Vector2 zone) => Vector2.Clamp(stray, -zone / 2, zone / 2);

    private static Quaternion Showing(Vector3 toTarget, Vector2 point, Vector2 halfView)
    {
        var (world, seen) = (toTarget.Normalized, new Vector3((point * 2 - Vector2.One) * halfView, 1).Normalized);
        var rise = Math.Clamp(world.Y / MathF.Sqrt(1 - seen.X * seen.X), -1, 1);
        var pitch = Mathx.Atan2(seen.Y, seen.Z) - MathF.Asin(rise) * Mathx.RadiansToDegrees;
        var aside = Mathx.Atan2(seen.X, seen.Y * Mathx.Sin(pitch) + seen.Z * Mathx.Cos(pitch));
        return Quaternion.Euler(pitch, Mathx.Atan2(world.X, world.Z) - aside, 0);
    }
}
