/*
 * Turns a text request into placed symbols and paints them through a brush. Of parses the text
 * once, then breaks it into lines at ever smaller sizes until it fits or the floor is reached, and
 * returns the same instance. Places and widths are kept as shares of the size and multiplied by it
 * only when used, so painting relies on the request, size and lines that the last call of Of left
 * behind.
 */
using System.Runtime.InteropServices;
using Vantors.Engine.Screens.Painting;

namespace Vantors.Engine.Screens.Text;

/// <summary>All that decides how a text is laid out.</summary>
internal readonly record struct TextRequest(string Text, TextStyle Style, Vector2 Room, TextAlign Align, bool Wraps);

/// <summary>A text broken into lines at the largest size that fits, kept until something about it changes.</summary>
internal sealed class TextLayout
{
    private const float SmallestScale = 0.5f;
    private const float ShrinkStep = 0.96f;

    private readonly List<Symbol> _symbols = [];
    private readonly List<float> _lineWidths = [];
    private TextRequest _request;
    private float _size;

    public Vector2 Size { get; private set; }

    /// <summary>
    /// Half a unit of tolerance keeps rounding from forcing another shrink.
    /// </summary>
    public bool Overflows => Size.X > _request.Room.X + 0.5f || Size.Y > _request.Room.Y + 0.5f;

    public Area Area => Area.Around(new Vector2(LeftOf(Size.X) + Size.X / 2, 0), Size);

    public TextLayout Of(in TextRequest request)
    {
        if (request == _request)
            return this;

        // A text that names a missing icon throws, and must not count as laid out.
        _request = default;
        _symbols.Clear();
        new Markup(request.Style, _symbols).Read(request.Text);
        _request = request;
        // BreakLines and Overflows read the stored request, so it must be set before this loop.
        for (_size = request.Style.Size; ; _size *= ShrinkStep)
        {
            BreakLines();
            // Stops before a step would reach half the asked size: from 48, sixteen steps give
            // about 25, and the text stays there even if it still overflows.
            if (!Overflows || _size * ShrinkStep <= request.Style.Size * SmallestScale)
                return this;
        }
    }

    /// <summary>Shadows, outlines and fills are three rounds over the letters, so that no outline covers a neighbour.</summary>
    public void Paint(in Brush brush)
    {
        var style = _request.Style;
        if (style.Outline is { } line)
        {
            var coat = new Coat(line, line, line, MathF.Min(_size * 0.06f + 1.2f, _size * 0.11f));
            // A depth of 0.2 gives 3 rounds, with drops of 0.2, 0.133, 0.067 and 0 of the size. At
            // depth 0 only the undropped round runs, and the check for 0 avoids dividing by zero.
            var rounds = (int)MathF.Ceiling(style.Depth / 0.07f);
            for (var i = rounds; i >= 0; i--)
                PaintLetters(brush, coat, i == 0 ? 0 : _size * style.Depth * i / rounds, isFill: false);
        }

        PaintLetters(brush, new Coat(style.Top, style.Bottom), drop: 0, isFill: true);
        foreach (var symbol in _symbols)
        {
            var side = Symbol.IconSize * symbol.Scale * _size;
            var center = PenOf(symbol) + new Vector2(symbol.Advance, Font.CapitalHeight * symbol.Scale) * _size / 2;
            // Icons keep their own colours and take only the brush's opacity.
            symbol.Icon?.Paint(brush with { Tint = Color.White.WithAlpha(brush.Tint.A) }, Area.Around(center, new Vector2(side)));
        }
    }

    private void PaintLetters(in Brush brush, in Coat coat, float drop, bool isFill)
    {
        foreach (var symbol in _symbols)
        {
            if (symbol.Glyph is not { IsBlank: false } glyph)
                continue;

            var (pen, size) = (PenOf(symbol) - new Vector2(0, drop), symbol.Scale * _size);
            var own = isFill && symbol.Color is { } color ? new Coat(color, color) : coat;
            brush.Field(glyph, glyph.AreaAt(pen, size), own, pen.Y + Font.CapitalHeight * size, pen.Y);
        }
    }

    /// <summary>
    /// Centres the block of lines on y = 0, by the middle of the capitals: with two lines the
    /// baselines lie at 0.205 and -0.795 of the size.
    /// </summary>
    private Vector2 PenOf(in Symbol symbol) => new(
        LeftOf(_lineWidths[symbol.Line] * _size) + symbol.X * _size,
        ((_lineWidths.Count - 1) / 2f - symbol.Line - Font.CapitalHeight / 2) * _size);

    /// <summary>
    /// An alignment value of 0 gives the room's left edge, 1 gives -width / 2, and 2 makes the line
    /// end at the right edge.
    /// </summary>
    private float LeftOf(float width) => (_request.Room.X - width) * (int)_request.Align / 2 - _request.Room.X / 2;

    private void BreakLines()
    {
        var symbols = CollectionsMarshal.AsSpan(_symbols);
        var widest = 0f;
        _lineWidths.Clear();
        while (symbols.Length > 0)
        {
            var length = LengthOfFirstLine(symbols, _request.Wraps ? _request.Room.X / _size : float.MaxValue);
            var (x, width) = (0f, 0f);
            // Iterates by reference, so that places are written into the list's own symbols and
            // not into copies.
            foreach (ref var symbol in symbols[..length])
            {
                symbol.X = x;
                symbol.Line = _lineWidths.Count;
                x += symbol.Advance;
                // Whitespace counts only once something visible follows, so trailing spaces don't
                // shift an aligned line.
                width = char.IsWhiteSpace(symbol.Letter) ? width : x;
            }

            _lineWidths.Add(width);
            widest = MathF.Max(widest, width);
            symbols = symbols[length..];
        }

        Size = new Vector2(widest, _lineWidths.Count) * _size;
    }

    /// <summary>
    /// Returns at least 1 for a non-empty span, which lets BreakLines finish. A first word wider
    /// than the room is not split but runs over.
    /// </summary>
    private static int LengthOfFirstLine(ReadOnlySpan<Symbol> symbols, float room)
    {
        var (x, lastBreak) = (0f, 0);
        for (var i = 0; i < symbols.Length; i++)
        {
            x += symbols[i].Advance;
            if (symbols[i].Letter == '\n')
                return i + 1;
            if (symbols[i].Letter == ' ')
                lastBreak = i + 1;
            else if (x > room && lastBreak > 0)
                return lastBreak;
        }

        return symbols.Length;
    }
}
