using Vantors.Engine.Screens.Painting;

namespace Vantors.Engine.Screens;

/// <summary>Marks the object below which a <see cref="ModelView"/> keeps its 3D things instead of widgets.</summary>
internal interface IModelStage;

/// <summary>Shows 3D objects inside a screen, with a camera and light of their own, as large as fits the rectangle.</summary>
public sealed class ModelView : Widget
{
    /// <summary>The layer of what is shown in screens; the world's camera does not see it.</summary>
    public const int Layer = 5;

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

    public float CurrentYaw => Yaw + _spun;

    /// <summary>Replaces what is shown by an instance of a template.</summary>
    public SceneObject Show(string templateKey) => Show(Asset.Require<Template>(templateKey));

    public SceneObject Show(Template template)
    {
        Clear();
        var model = template.Instantiate(Stage);
        Stage.SetLayerRecursively(Layer);
        return model;
    }

    public void Clear()
    {
        for (var i = 0; i < Stage.Children.Count; i++)
            Stage.Children[i].Destroy();
    }

    protected internal override void Paint(in Brush brush) => brush.Model(this);

    protected override void OnLateUpdate()
    {
        _spun = Mathx.Repeat(_spun + Spin * Time.UnscaledDelta, 360);

        // Parts that are put on later, such as a gun or a hat, must not show up in the world.
        Stage.SetLayerRecursively(Layer);
    }

    private sealed class StageMark : Behaviour, IModelStage;
}
