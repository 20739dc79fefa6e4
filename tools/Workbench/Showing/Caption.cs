using Vantors.Engine.Screens;

namespace Vantors.Workbench.Showing;

/// <summary>A line of text along the bottom of the picture, above everything else.</summary>
internal static class Caption
{
    private const float Pixels = 20;

    public static SceneObject Add(string text, float enlarged = 1) => SceneObject.Build("Caption", parent: null, root =>
    {
        var size = Pixels * enlarged / Canvas.PixelsPerUnit;
        root.Add(new Canvas { SortOrder = int.MaxValue });
        root.AddWidget("Text", new Label { Text = text, Style = new TextStyle { Size = size } }, Placement.BottomStrip(size * 1.5f));
    });
}
