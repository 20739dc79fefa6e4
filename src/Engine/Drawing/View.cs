using Vantors.Engine.Cameras;

namespace Vantors.Engine.Drawing;

/// <summary>Where a picture is taken from. The field of view is vertical, in degrees.</summary>
public readonly record struct View(Vector3 Eye, Quaternion Rotation, float FieldOfView, float Aspect, float Near = 0.3f, float Far = 1500)
{
    public Vector3 Right => Rotation * Vector3.Right;

    public Vector3 Up => Rotation * Vector3.Up;

    public Vector3 Forward => Rotation * Vector3.Forward;

    /// <summary>Half the width and height of the view at depth 1.</summary>
    public Vector2 HalfSize => new Vector2(Aspect, 1) * MathF.Tan(FieldOfView / 2 * Mathx.DegreesToRadians);

    /// <summary>From the left-handed world to clip space, with depth from -1 to 1. Outward triangles then appear clockwise.</summary>
    public Matrix4x4 WorldToClip => Matrix4x4.CreateLookToLeftHanded(Eye, Forward, Up) * new Matrix4x4(
        1 / HalfSize.X, 0, 0, 0,
        0, 1 / HalfSize.Y, 0, 0,
        0, 0, (Far + Near) / (Far - Near), 1,
        0, 0, -2 * Far * Near / (Far - Near), 0);

    public static View Of(Camera camera) =>
        new(camera.Object.Position, camera.Object.Rotation, camera.FieldOfView, Display.Aspect, camera.NearClip, camera.FarClip);

    /// <summary>The nearest view with this rotation that shows all of a box.</summary>
    public static View Framing(Bounds box, Quaternion rotation, float fieldOfView, float aspect)
    {
        var view = new View(box.Center, rotation, fieldOfView, aspect);
        var distance = 0.01f;
        for (var corner = 0; corner < 8; corner++)
        {
            var signs = new Vector3(corner & 1, corner >> 1 & 1, corner >> 2) * 2 - Vector3.One;
            var point = rotation.Inverted * (box.Extents * signs);
            var needed = Vector2.Abs(point.XY) / view.HalfSize;
            distance = MathF.Max(distance, MathF.Max(needed.X, needed.Y) - point.Z);
        }

        return view with { Eye = box.Center - view.Forward * distance, Near = distance / 20, Far = distance * 4 };
    }
}
