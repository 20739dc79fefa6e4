using Vantors.Engine.Screens.Painting;
using Vantors.Engine.Screens.Text;

namespace Vantors.Engine.Screens;

/// <summary>Where the lines of a <see cref="Label"/> lie across its rectangle.</summary>
public enum TextAlign
{
    Left,
    Center,
    Right,
}

/// <summary>
/// Text that shrinks until it fits its rectangle. It understands line breaks and the tags <c>sprite index=N</c>, <c>sprite name=N</c>
/// (both show the artwork "Icons/N"), <c>color=#RRGGBB</c> and <c>size=N</c> or <c>size=N%</c>.
/// </summary>
public sealed class Label : Graphic
{
    private readonly TextLayout _layout = new();

    public string Text { get; set; } = "";

    public TextStyle Style { get; set; } = new();

    public TextAlign Align { get; set; } = TextAlign.Center;

    /// <summary>Breaks long lines between words.</summary>
    public bool Wraps { get; set; }

    /// <summary>True when the text does not fit even at the smallest size that it may shrink to.</summary>
    public bool IsCutOff => LaidOut.Overflows;

    /// <summary>The room that the text takes, after shrinking.</summary>
    public Vector2 TextSize => LaidOut.Size;

    private TextLayout LaidOut => _layout.Of(new TextRequest(Text, Style, Size, Align, Wraps));

    /// <summary>The labels on the canvases whose text does not fit their rectangle, or sticks out of the window.</summary>
    public static List<Label> FindCutOff() =>
        [.. Canvas.Running.SelectMany(canvas => canvas.Object.GetAllInChildren<Label>())
            .Where(label => label.IsCutOff || label.LeavesWindow())];

    protected internal override void Paint(in Brush brush) => LaidOut.Paint(brush.Tinted(Color));

    private bool LeavesWindow()
    {
        if (Text.Length == 0 || Object.GetInParents<ScrollArea>() is not null)
            return false;

        var window = Area.Around(Vector2.Zero, Canvas.Extent + Vector2.One);
        var text = LaidOut.Area.Transformed(Object.LocalToWorld);
        return !window.Contains(text.Min) || !window.Contains(text.Max);
    }
}
