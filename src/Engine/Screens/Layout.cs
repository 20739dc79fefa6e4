namespace Vantors.Engine.Screens;

/// <summary>Places the active child widgets of its object in their order. They keep their own sizes.</summary>
public abstract class Layout : Behaviour
{
    private readonly List<Widget> _items = [];

    internal void Arrange()
    {
        _items.Clear();
        for (var i = 0; i < Object.Children.Count; i++)
        {
            if (Object.Children[i].ActiveSelf && Object.Children[i].Get<Widget>() is { } item)
                _items.Add(item);
        }

        if (Object.Get<Widget>() is { } frame)
            Arrange(frame, _items);
    }

    private protected abstract void Arrange(Widget frame, List<Widget> items);
}

/// <summary>Lines the children up from left to right, or from the top down.</summary>
public sealed class RowLayout : Layout
{
    /// <summary>The gap between neighbours. It closes, and they even overlap, when the row would not fit otherwise.</summary>
    public float Spacing { get; set; }

    public bool IsVertical { get; set; }

    /// <summary>Where the row lies when there is room to spare: 0 at the start, 1 at the end.</summary>
    public float Align { get; set; } = 0.5f;

    private protected override void Arrange(Widget frame, List<Widget> items)
    {
        var spare = IsVertical ? frame.Size.Y : frame.Size.X;
        var start = -spare / 2;
        foreach (var item in items)
            spare -= LengthOf(item);

        var gaps = items.Count - 1;
        var gap = gaps > 0 ? MathF.Min(Spacing, spare / gaps) : 0;
        var along = start + (spare - gap * gaps) * Align;
        foreach (var item in items)
        {
            item.MoveHome((IsVertical ? -Vector2.UnitY : Vector2.UnitX) * (along + LengthOf(item) / 2));
            along += LengthOf(item) + gap;
        }
    }

    private float LengthOf(Widget item) => (IsVertical ? item.Size.Y : item.Size.X) * item.Placement.Scale;
}

/// <summary>Fills rows of equal cells from the top, and makes its own widget as high as they need.</summary>
public sealed class GridLayout : Layout
{
    /// <summary>The distance from one cell's middle to the next.</summary>
    public required Vector2 Pitch { get; set; }

    public int Columns { get; set; } = 3;

    /// <summary>The room above the first row and below the last.</summary>
    public float Margin { get; set; }

    private protected override void Arrange(Widget frame, List<Widget> items)
    {
        var rows = (items.Count + Columns - 1) / Columns;
        frame.SetHeight(rows * Pitch.Y + 2 * Margin);
        for (var i = 0; i < items.Count; i++)
            items[i].MoveHome(new Vector2(i % Columns - (Columns - 1) / 2f, (rows - 1) / 2f - i / Columns) * Pitch);
    }
}
