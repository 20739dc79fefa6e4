using Vantors.Engine.Collision;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>Where a replay's camera has the best view: how far it swings round its target, in degrees.</summary>
internal readonly record struct ReplayStand(float Swing)
{
    /// <summary>An explosive this near the target is likely to go off, and its fire must not fill the picture.</summary>
    private const float BlastReach = 2.5f;

    private const float BlastRoom = 2;

    /// <summary>Lines of sight are tried this far to both sides of the camera.</summary>
    private const float Elbow = 1.3f;

    /// <summary>So far below the point that was hit, the victim soon lies.</summary>
    private const float Fall = 0.8f;

    /// <summary>About this far beside the bullet the camera rides.</summary>
    private const float Lane = 0.6f;

    /// <summary>Whatever stands on a floor this near below a line of sight may reach into it.</summary>
    private const float FurnitureHeight = 2.6f;

    /// <summary>The way to a stand is tried every so many degrees, so that no pillar fits between two tries.</summary>
    private const float WayStep = 4;

    /// <summary>About so far has the camera come, both round to its stand and back from the target, when the shot strikes.</summary>
    private const float ShareAtImpact = 0.85f;

    /// <summary>Half the height of the band in which the near plane is tried.</summary>
    private const float Girdle = 0.5f;

    /// <summary>Half the depth of that band.</summary>
    private const float Thickness = 0.1f;

    private const int FloorSteps = 6;

    /// <summary>To ride through a pillar is as bad as this many plants in the way.</summary>
    private const int PillarOnRide = 12;

    private const int Scenery = LayerMaskCustom.HardAll | LayerMaskCustom.Soft;

    /// <summary>By preference: from the side a fall is seen best, and straight behind the bullet worst.</summary>
    private static readonly float[] Swings = [-25, 40, -10, 25, -45, 60, 0, -65, 80, -85];

    /// <summary>The factor by which the camera stays back.</summary>
    public static float ChooseRoom(Vector3 target) => Physics.CheckSphere(target, BlastReach, LayerMaskCustom.Explosive) ? BlastRoom : 1;

    /// <summary>1 to ride on the bullet's right, or -1 on its left if it passes close by something on the right.</summary>
    public static float ChooseSide(Vector3 target, Vector3 toMuzzle, Vector3 right) =>
        Blocked(target + right * Lane, toMuzzle) > Blocked(target - right * Lane, toMuzzle) ? -1 : 1;

    /// <summary>
    /// The stand with the least scenery in the way, for a camera that would else end at this offset. Null if not even that one shows the
    /// target, or if its lens would reach into a wall or a pillar.
    /// </summary>
    /// <param name="window">Half the width of the lens's near plane, and its distance.</param>
    /// <param name="ride">Where the camera comes by, in this order.</param>
    public static ReplayStand? Choose(Vector3 target, Vector3 offset, Vector2 window, Stop[] ride)
    {
        var best = Swings.Select(swing => new ReplayStand(swing))
            .MinBy(stand => stand.Hindrance(target, offset, window) + PillarOnRide * stand.CountWallsOn(ride));
        var end = best.Move(offset, 1);
        return IsSeen(target, target + end) && !CutsOpen(target, end, window) ? best : null;
    }

    /// <summary>Whether no scenery hides a point of the world from another.</summary>
    public static bool IsSeen(Vector3 point, Vector3 eye) => Blocked(point, eye - point) == 0;

    /// <summary>Whether something upright stands across the near plane, which a floor or a ceiling does not.</summary>
    public static bool CutsOpen(Vector3 target, Vector3 offset, Vector2 window)
    {
        var view = Quaternion.Look(-offset);
        var center = target + offset + view * new Vector3(0, 0, window.Y);
        return Physics.CheckBox(center, new Vector3(window.X, Girdle, Thickness), view, Scenery, Triggers.Ignore);
    }

    /// <summary>Takes an offset a share of the way to this stand.</summary>
    public Vector3 Move(Vector3 offset, float share) => Quaternion.Yaw(Swing * share) * offset;

    private static int Blocked(Vector3 from, Vector3 line) =>
        Physics.Raycast(new Ray(from, line), out _, line.Length(), Scenery, Triggers.Ignore) ? 1 : 0;

    private int CountWallsOn(Stop[] ride)
    {
        var count = 0;
        for (var i = 1; i < ride.Length; i++)
        {
            var from = PlaceAt(ride[i - 1]);
            count += Blocked(from, PlaceAt(ride[i]) - from);
        }

        return count;
    }

    private Vector3 PlaceAt(Stop stop) => stop.Watched + Move(stop.Offset, stop.Share);

    /// <summary>
    /// Counts the blocked lines of sight at the stand and on the way there, what the lens would cut open, and how far the view leads
    /// across a floor, where plants and furniture stand that no ray can find.
    /// </summary>
    private int Hindrance(Vector3 target, Vector3 offset, Vector2 window)
    {
        var end = Move(offset, 1);
        var aside = Vector3.Cross(Vector3.Up, end).Normalized * Elbow;
        var count = 24 * Blocked(target, end) + 2 * (Blocked(target, end + aside) + Blocked(target, end - aside));
        count += 4 * Blocked(target + Vector3.Down * Fall, end);
        count += CutsOpen(target, end, window) ? 24 : 0;
        count += CutsOpen(target, Move(offset, ShareAtImpact) * ShareAtImpact, window) ? 12 : 0;
        for (var swung = WayStep; swung < MathF.Abs(Swing); swung += WayStep)
            count += 8 * Blocked(target, Move(offset, swung / MathF.Abs(Swing)));
        for (var step = 1; step < FloorSteps; step++)
            count += Blocked(target + end * step / FloorSteps, Vector3.Down * FurnitureHeight);
        return count;
    }

    /// <summary>A moment of the ride: the watched point, the camera's offset from it, and its share of the way to the stand.</summary>
    internal readonly record struct Stop(Vector3 Watched, Vector3 Offset, float Share);
}
