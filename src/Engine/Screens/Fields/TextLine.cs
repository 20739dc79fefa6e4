/*
 * Holds, measures and paints the text being edited. Show sets text, caret and selection together
 * and works out the slide, from which Start gives the left end of the text. CaretAt and Paint both
 * measure from Start, so clicks, caret and letters agree as long as Paint and WidthOf add up the
 * same advances.
 */
using Vantors.Engine.Screens.Painting;
using Vantors.Engine.Screens.Text;

namespace Vantors.Engine.Screens.Fields;

/// <summary>The text of an <see cref="InputField"/>: plain letters without tags, which slide to keep the caret in sight.</summary>
public sealed class TextLine : Graphic
{
    private const float CaretWidth = 4;
    private const float SecondsPerBlink = 1;

    private float _shownSince;
    private float _slide;

    public float LetterSize { get; init; } = 40;

    public Color SelectionColor { get; init; } = Color.White.WithAlpha(0.4f);

    internal string Text { get; private set; } = "";

    /// <summary>How many letters lie before the caret.</summary>
    internal int Caret { get; private set; }

    internal bool IsAllSelected { get; private set; }

    internal bool IsEdited { get; set; }

    private float Start => LocalArea.Min.X - _slide;

    internal void Show(string text, int caret, bool selectsAll = false)
    {
        Text = text;
        Caret = Math.Clamp(caret, 0, text.Length);
        IsAllSelected = selectsAll && text.Length > 0;
        // Restarts the blink, so the caret is lit for the first 0.6 seconds after each keystroke
        // or move.
        _shownSince = Time.UnscaledNow;

        var (room, atCaret) = (MathF.Max(0, Size.X - CaretWidth), WidthOf(Caret));
        var furthest = IsEdited ? MathF.Max(0, WidthOf(text.Length) - room) : 0;
        // The inner clamp moves the slide just enough to show the caret; the outer one leaves no
        // needless gap after the last letter. With room 300, slide 0 and the caret at the end of
        // 350 units of text, the slide becomes 50; with the caret back at 0, it returns to 0.
        _slide = Math.Clamp(Math.Clamp(_slide, atCaret - room, atCaret), 0, furthest);
    }

    internal int CaretAt(Vector2 screenPoint)
    {
        var x = Object.InverseTransformPoint(new Vector3(Canvas.FromScreen(screenPoint), 0)).X - Start;
        // Takes the gap between letters that is nearest: with letters 20 wide, x = 29 lies 9 from
        // the gap at 20 and 11 from that at 40, so the caret is 1.
        return Enumerable.Range(0, Text.Length + 1).MinBy(letters => MathF.Abs(WidthOf(letters) - x));
    }

    protected internal override void Paint(in Brush brush)
    {
        var clipped = brush with { Clip = LocalArea.Transformed(brush.Matrix).Within(brush.Clip) };
        if (IsAllSelected)
            PaintBar(clipped, Start, WidthOf(Text.Length), SelectionColor);
        else if (IsEdited && (Time.UnscaledNow - _shownSince) % SecondsPerBlink < SecondsPerBlink * 0.6f)
            PaintBar(clipped, Start + WidthOf(Caret), CaretWidth, Color);

        var pen = new Vector2(Start, -Font.CapitalHeight * LetterSize / 2);
        foreach (var letter in Text)
        {
            var glyph = Font.Shared.GlyphOf(letter);
            // A blank paints nothing but still moves the pen, as WidthOf counts it too.
            if (!glyph.IsBlank)
                clipped.Field(glyph, glyph.AreaAt(pen, LetterSize), new Coat(Color, Color), -pen.Y, pen.Y);
            pen.X += glyph.Advance * LetterSize;
        }
    }

    private void PaintBar(in Brush brush, float left, float width, Color color) =>
        brush.Box(Area.Around(new Vector2(left + width / 2, 0), new Vector2(width, LetterSize)), new Coat(color, color), CaretWidth / 2, 0);

    private float WidthOf(int letters)
    {
        var width = 0f;
        foreach (var letter in Text.AsSpan(0, letters))
            width += Font.Shared.GlyphOf(letter).Advance;
        return width * LetterSize;
    }
}
