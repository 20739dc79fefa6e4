using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Painting;

namespace Vantors.Content.Screens.Kit;

/// <summary>Shows along its right edge which share of a scroll area's content is in view.</summary>
internal sealed class ScrollThumb(ScrollArea scroll) : Widget
{
    private const float Width = 9;

    protected override void Paint(in Brush brush)
    {
        if (scroll.MaxOffset <= 0)
            return;

        var length = Size.Y * scroll.Size.Y / scroll.Content.Size.Y;
        var middle = new Vector2((Size.X - Width) / 2, (Size.Y - length) * (0.5f - scroll.Offset / scroll.MaxOffset));
        brush.Box(Area.Around(middle, new Vector2(Width, length)), new Coat(Palette.Slate, Palette.Slate), Panels.Round);
    }
}
