using Vantors.Engine.Collision;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>How far a replay's camera swings round its target, in degrees, and by what factor it stands back.</summary>
internal readonly record struct ReplayStand(float Swing, float Room)
{
    /// <summary>An explosive this near the target is likely to go off, and its fire must not fill the picture.</summary>
    private const float BlastReach = 2.5f;

    private const float BlastRoom = 2.1f;

    /// <summary>Lines of sight are tried this far to both sides of the camera.</summary>
    private const float Elbow = 1.3f;

    /// <summary>Whatever stands on a floor this near below a line of sight may reach into it.</summary>
    private const float FurnitureHeight = 2.6f;

    private const int WaySteps = 6;
    private const int Scenery = LayerMaskCustom.HardAll | LayerMaskCustom.Soft;

    /// <summary>By preference: from the side a fall is seen best, and straight behind the bullet worst.</summary>
    private static readonly float[] Swings = [-25, 40, -10, 25, -45, 60, 0, -65, 80, -85];

    /// <summary>The stand with the least scenery in the way, for a camera that would else end at this offset.</summary>
    public static ReplayStand Choose(Vector3 target, Vector3 offset)
    {
        var room = Physics.CheckSphere(target, BlastReach, LayerMaskCustom.Explosive) ? BlastRoom : 1;
        return Swings.Select(swing => new ReplayStand(swing, room)).MinBy(stand => stand.Hindrance(target, offset));
    }

    /// <summary>Takes an offset a share of the way to this stand. Its height stays, which keeps the camera below the ceiling.</summary>
    public Vector3 Move(Vector3 offset, float share) =>
        (Quaternion.Yaw(Swing * share) * offset * Mathx.Lerp(1, Room, share)) with { Y = offset.Y };

    /// <summary>
    /// Counts the blocked lines of sight at the stand and on the way there, and how far the view leads across a floor, where plants
    /// and furniture stand that no ray can find.
    /// </summary>
    private int Hindrance(Vector3 target, Vector3 offset)
    {
        var end = Move(offset, 1);
        var aside = Vector3.Cross(Vector3.Up, end).Normalized * Elbow;
        var count = 8 * Blocked(end) + 2 * (Blocked(end + aside) + Blocked(end - aside));
        for (var step = 1; step < WaySteps; step++)
            count += Blocked(Move(offset, (float)step / WaySteps)) + OverFloor(target + end * step / WaySteps);
        return count;

        int Blocked(Vector3 line) => Physics.Raycast(new Ray(target, line), out _, line.Length(), Scenery, Triggers.Ignore) ? 1 : 0;

        static int OverFloor(Vector3 point) =>
            Physics.Raycast(new Ray(point, Vector3.Down), out _, FurnitureHeight, Scenery, Triggers.Ignore) ? 1 : 0;
    }
}
