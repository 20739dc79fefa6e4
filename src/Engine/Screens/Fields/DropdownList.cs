using Vantors.Engine.Input;

namespace Vantors.Engine.Screens.Fields;

/// <summary>The open list of a drop-down. It has a canvas of its own, so nothing clips it and a click beside it only closes it.</summary>
internal sealed class DropdownList(Dropdown owner) : Behaviour
{
    /// <summary>The half row shows that there is more.</summary>
    private const float MostRows = 8.5f;

    private const float Margin = 10;
    private const float Indent = 16;
    private const float LeastWidth = 420;
    private const float ThumbRoom = 8;

    /// <summary>Letters that follow each other within this many seconds make one word.</summary>
    private const float WordPause = 1;

    private readonly List<Button> _rows = [];
    private Image _sheet = null!;
    private Image _highlight = null!;
    private ScrollArea _scroll = null!;
    private int _marked;
    private (string Letters, float Time) _word = ("", 0);
    private (Vector2 Point, float Offset) _pointer;

    private DropdownLook Look => owner.Look;

    public void OnKey(Key key)
    {
        if (key == Key.Enter)
            owner.Choose(_marked);
        else if (key is Key.Up or Key.Down)
            JumpTo(_marked + (key == Key.Up ? -1 : 1));
        else if (key is Key.Home or Key.End)
            JumpTo(key == Key.Home ? 0 : _rows.Count - 1);
    }

    /// <summary>Marks the first option that starts with what is being typed, or else the first that holds it.</summary>
    public void Seek(string letters)
    {
        _word = (Time.UnscaledNow - _word.Time < WordPause ? _word.Letters + letters : letters, Time.UnscaledNow);
        var matches = owner.Options
            .Select((option, index) => (Index: index, At: option.IndexOf(_word.Letters, StringComparison.OrdinalIgnoreCase)))
            .Where(match => match.At >= 0).OrderBy(match => match.At > 0);
        JumpTo(matches.Select(match => match.Index).FirstOrDefault(_marked));
    }

    protected override void OnCreate()
    {
        Object.Add(new Canvas { SortOrder = owner.Object.GetInParents<Canvas>()?.SortOrder ?? 0 });
        Object.Add<PointerTrigger>().Clicked += owner.Close;
        _sheet = Object.AddWidget("Sheet", new Image { Artwork = Look.Sheet, BlocksPointer = true }, PlaceByOwner());
        _scroll = _sheet.Object.AddWidget("Scroll", new ScrollArea(), Placement.Inset(Margin));
        _scroll.Content.Place(Placement.TopStrip(owner.Options.Count * Look.RowHeight));
        _highlight = _scroll.Content.Object.AddWidget("Highlight", new Image { Artwork = Look.Highlight }, PlaceOfRow(0));
        _sheet.Object.AddWidget("Thumb", new ScrollThumb(_scroll, Look.Thumb), Placement.Inset(0, Margin, Margin / 2, Margin));
        foreach (var (index, option) in owner.Options.Index())
            AddRow(index, option);
        JumpTo(owner.Shown);
    }

    protected override void OnUpdate()
    {
        if (!owner.Exists)
            return;

        _sheet.Place(PlaceByOwner());

        // A pointer that rests on the list leaves the mark to the keys.
        if (_pointer != (Controls.Pointer, _scroll.Offset) && _rows.FindIndex(static row => row.IsHovered) is >= 0 and var hovered)
            Mark(hovered);
        _pointer = (Controls.Pointer, _scroll.Offset);
    }

    private void AddRow(int index, string option)
    {
        var row = _scroll.Content.Object.AddArea("Option", PlaceOfRow(index));
        var label = new Label { Text = option, Style = owner.Caption.Style, Align = TextAlign.Left };
        row.AddWidget("Text", label, Placement.Inset(Indent, 0, Indent, 0));
        _rows.Add(row.Add(new Button { Reacts = false }));
        _rows[^1].Clicked += () => owner.Choose(index);
    }

    private Placement PlaceOfRow(int index) => Placement.TopStrip(Look.RowHeight, index * Look.RowHeight, sides: ThumbRoom);

    /// <summary>Below the drop-down if it fits there or has no more room above, and always inside the window.</summary>
    private Placement PlaceByOwner()
    {
        var (field, edge) = (owner.Object.Require<Widget>().CanvasArea, Canvas.Extent / 2 - new Vector2(Margin));
        var (below, above) = (field.Min.Y - Margin + edge.Y, edge.Y - field.Max.Y - Margin);
        var height = MathF.Min(MathF.Min(owner.Options.Count, MostRows) * Look.RowHeight + 2 * Margin, MathF.Max(below, above));
        var width = MathF.Min(MathF.Max(field.Size.X, LeastWidth), 2 * edge.X);
        var x = Math.Clamp(field.Center.X, width / 2 - edge.X, edge.X - width / 2);
        return Placement.Center(width, height, x, height <= below ? field.Min.Y - Margin - height / 2 : field.Max.Y + Margin + height / 2);
    }

    private void JumpTo(int index)
    {
        Mark(Math.Clamp(index, 0, _rows.Count - 1));
        _scroll.ScrollTo(_rows[_marked].Object);
        _pointer = (Controls.Pointer, _scroll.Offset);
    }

    private void Mark(int index)
    {
        _marked = index;
        _highlight.Place(PlaceOfRow(index));
    }
}
