namespace Vantors.Content.Props.SetPieces;

/// <summary>While its parent goes straight along z, it comes in from the side, heads where it goes, and turns what it rolls on.</summary>
internal sealed class Veering : Behaviour
{
    public const float Bend = 8;

    /// <summary>How far to the right it starts.</summary>
    public required float Aside { get; init; }

    /// <summary>Its height is the radius.</summary>
    public SceneObject? Wheel { get; init; }

    /// <summary>The place beside the straight way, and the heading in degrees, after some distance.</summary>
    public static (float X, float Yaw) At(float aside, float distance)
    {
        var rest = Mathx.Clamp01(1 - distance / Bend);
        return (aside * rest * rest, Mathx.Atan2(-2 * aside * rest, Bend));
    }

    protected override void OnCreate() => OnUpdate();

    protected override void OnUpdate()
    {
        var distance = Object.Parent!.LocalPosition.Z;
        var (x, yaw) = At(Aside, distance);
        Object.LocalPosition = Vector3.Right * x;
        Object.LocalRotation = Quaternion.Yaw(yaw);
        Wheel?.LocalRotation = Quaternion.Euler(float.RadiansToDegrees(distance / Wheel.LocalPosition.Y), 0, 0);
    }
}
