using Vantors.Engine.Screens.Painting;

namespace Vantors.Engine.Screens;

/// <summary>Shows along its right edge which share of a scroll area's content is in view.</summary>
public sealed class ScrollThumb(ScrollArea scroll, Color color) : Widget
{
    private const float Width = 9;

    protected internal override void Paint(in Brush brush)
    {
        if (scroll.MaxOffset <= 0)
            return;

        var length = Size.Y * scroll.Size.Y / scroll.Content.Size.Y;
        var middle = new Vector2((Size.X - Width) / 2, (Size.Y - length) * (0.5f - scroll.Offset / scroll.MaxOffset));
        brush.Box(Area.Around(middle, new Vector2(Width, length)), new Coat(color, color), Width / 2);
    }
}
