using Vantors.Engine.Cameras;

namespace Vantors.Engine.Screens;

/// <summary>Shows the widgets below its object in the world, as signs, bars and marks. They are read from -z and take no pointer.</summary>
public sealed class WorldCanvas : Behaviour
{
    public float UnitsPerMetre { get; set; } = 100;

    public bool FacesCamera { get; set; } = true;

    /// <summary>Shows through walls.</summary>
    public bool AlwaysOnTop { get; set; }

    internal static List<WorldCanvas> Running => Run.State<List<WorldCanvas>>();

    /// <summary>Adds one line of text whose capitals are about 0.6 of the height, in metres.</summary>
    public static Label AddText(SceneObject parent, string text, float height, TextStyle? style = null, bool facesCamera = true)
    {
        const float LineHeight = 100;
        var sign = parent.AddChild("Sign");
        sign.Add(new WorldCanvas { UnitsPerMetre = LineHeight / height, FacesCamera = facesCamera });
        var label = new Label { Text = text, Style = (style ?? new TextStyle()) with { Size = LineHeight } };
        return sign.AddWidget("Text", label, Placement.Center(40 * LineHeight, 4 * LineHeight));
    }

    internal Matrix4x4 ToWorld(Camera camera) =>
        Matrix4x4.CreateScale(Object.WorldScale / UnitsPerMetre)
        * Matrix4x4.CreateFromQuaternion(FacesCamera ? camera.Object.Rotation : Object.Rotation)
        * Matrix4x4.CreateTranslation(Object.Position);

    protected override void OnEnable() => Running.Add(this);

    protected override void OnDisable() => Running.Remove(this);
}
