namespace Vantors.Engine.Cameras;

/// <summary>
/// Looks along its object's +z and fills the display. Screen points are pixels from the bottom-left corner, viewport points run
/// 0..1; the z of both is the depth, above 0 in front of the camera.
/// </summary>
public sealed class Camera : Behaviour
{
    public const float UsualFieldOfView = 48;
    public const float UsualNearClip = 0.3f;

    /// <summary>The camera that the world is drawn from: of those that run, the one that was enabled last.</summary>
    public static Camera? Main => Running.Count > 0 ? Running[^1] : null;

    /// <summary>The vertical field of view in degrees.</summary>
    public float FieldOfView { get; set; } = UsualFieldOfView;

    public float NearClip { get; set; } = UsualNearClip;

    public float FarClip { get; set; } = 1500;

    private static List<Camera> Running => Run.State<List<Camera>>();

    private Vector2 HalfView => HalfViewAt(FieldOfView);

    /// <summary>The vertical field of view that gives a horizontal one at an aspect.</summary>
    public static float VerticalFieldOfView(float horizontalDegrees, float aspect) =>
        2 * Mathx.Atan2(MathF.Tan(horizontalDegrees / 2 * Mathx.DegreesToRadians), aspect);

    public Vector3 WorldToViewport(Vector3 point)
    {
        var local = Object.InverseTransformDirection(point - Object.Position);
        return local.Z == 0 ? Vector3.Zero : new Vector3(local.XY / (HalfView * local.Z * 2) + new Vector2(0.5f), local.Z);
    }

    public Vector3 WorldToScreen(Vector3 point) => WorldToViewport(point) * new Vector3(Display.Size, 1);

    public Vector3 ScreenToWorld(Vector2 point, float depth) =>
        Object.Position + Object.TransformDirection(new Vector3((point / Display.Size * 2 - Vector2.One) * HalfView, 1) * depth);

    /// <summary>The ray through a screen point, starting on the near plane.</summary>
    public Ray ScreenRay(Vector2 point) => new(ScreenToWorld(point, NearClip), ScreenToWorld(point, 100) - Object.Position);

    /// <summary>Whether a point lies in front of the camera and inside the picture, edges included.</summary>
    public bool Sees(Vector3 point) => WorldToViewport(point) is { X: >= 0 and <= 1, Y: >= 0 and <= 1, Z: > 0 };

    /// <summary>Half the width and height of the view at depth 1.</summary>
    internal static Vector2 HalfViewAt(float fieldOfView) =>
        new Vector2(Display.Aspect, 1) * MathF.Tan(fieldOfView / 2 * Mathx.DegreesToRadians);

    protected override void OnEnable() => Running.Add(this);

    protected override void OnDisable() => Running.Remove(this);
}
