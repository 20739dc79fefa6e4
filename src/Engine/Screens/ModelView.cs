using Vantors.Engine.Drawing;
using Vantors.Engine.Screens.Painting;

namespace Vantors.Engine.Screens;

/// <summary>Marks the object below which a <see cref="ModelView"/> keeps its 3D things instead of widgets.</summary>
internal interface IModelStage;

/// <summary>Shows 3D objects inside a screen, with a camera and light of their own, as large as fits the rectangle.</summary>
public sealed class ModelView : Widget
{
    /// <summary>The layer of what is shown in screens; the world's camera does not see it.</summary>
    public const int Layer = 5;

    private const float FieldOfView = 18;

    private readonly List<Renderer> _renderers = [];
    private Bounds _measured = Bounds.Empty;
    private int _measuredMeshes;
    private float _spun;

    /// <summary>The parent of what is shown. Things below it keep their natural size in metres.</summary>
    public SceneObject Stage => field ??= Object.AddChild("Stage").Add<StageMark>().Object;

    /// <summary>How far the model is turned, in degrees. At 180 its +z looks at the player, at 90 to the right.</summary>
    public float Yaw { get; set; } = 160;

    /// <summary>How far the camera looks down, in degrees.</summary>
    public float Pitch { get; set; } = 10;

    /// <summary>Degrees per second of real time.</summary>
    public float Spin { get; set; }

    /// <summary>Above 1 the model is larger than what fits, and is cut off at the rectangle.</summary>
    public float Zoom { get; set; } = 1;

    /// <summary>The part of the stage to fit, such as a figure's head. Unset, all that stands on it is fitted.</summary>
    public Bounds? Focus { get; set; }

    /// <summary>The view that fits the model into a picture of this shape, or null while there is nothing to see.</summary>
    public View? Frame(float aspect)
    {
        var scale = MathF.Abs(Stage.WorldScale.Y);
        if (scale < 1e-3f || (Focus ?? Measure()) is not { IsEmpty: false } box)
            return null;

        // What spins is fitted by the circle that it sweeps, so that its size holds still.
        var sweep = box.Extents.Flat.Length() * 0.95f;
        var (extents, yaw) = Spin == 0 ? (box.Extents, Yaw) : (new Vector3(sweep, box.Extents.Y, sweep), 0);
        var fitted = View.Framing(Bounds.Around(Vector3.Zero, extents * scale), Quaternion.Euler(Pitch, -yaw, 0), FieldOfView, aspect);
        var rotation = Quaternion.Euler(Pitch, -Yaw - _spun, 0);
        var eye = Stage.TransformPoint(box.Center) + rotation * Vector3.Back * fitted.Eye.Length();
        return fitted with { Eye = eye, Rotation = rotation, FieldOfView = FieldOfView / Zoom };
    }

    protected internal override void Paint(in Brush brush) => brush.Model(this);

    protected override void OnLateUpdate()
    {
        _spun = Mathx.Repeat(_spun + Spin * Time.UnscaledDelta, 360);

        // Parts that are put on later, such as a gun or a hat, must not show up in the world.
        Stage.SetLayerRecursively(Layer);
    }

    /// <summary>
    /// A box on the stage around the model. It only grows while the meshes stay the same, so a moving figure does not pump.
    /// </summary>
    private Bounds Measure()
    {
        _renderers.Clear();
        Stage.CollectInChildren(_renderers);
        Matrix4x4.Invert(Stage.LocalToWorld, out var toStage);
        var (bounds, meshes) = (Bounds.Empty, 0);
        foreach (var renderer in _renderers)
        {
            if (renderer is not { Enabled: true, Bounds: { IsEmpty: false } own })
                continue;

            bounds = bounds.Including(own.Transformed(toStage));
            meshes = HashCode.Combine(meshes, renderer.Mesh);
        }

        _measured = meshes == _measuredMeshes ? _measured.Including(bounds) : bounds;
        _measuredMeshes = meshes;
        return _measured;
    }

    private sealed class StageMark : Behaviour, IModelStage;
}
