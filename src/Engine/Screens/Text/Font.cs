using StbTrueTypeSharp;

namespace Vantors.Engine.Screens.Text;

/// <summary>The game's one typeface, read when the first text is laid out. Measures are shares of the line height.</summary>
internal sealed unsafe class Font
{
    public const float CapitalHeight = 0.59f;

    private readonly StbTrueType.stbtt_fontinfo _face;
    private readonly float _scale;
    private readonly Dictionary<char, Glyph> _glyphs = [];
    private readonly Dictionary<(int, int), float> _kerning = [];

    private Font()
    {
        using var file = typeof(Font).Assembly.GetManifestResourceStream("Rubik-ExtraBold.ttf")!;
        var bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        _face = StbTrueType.CreateFont(bytes, 0);
        _scale = StbTrueType.stbtt_ScaleForPixelHeight(_face, 1);
    }

    public static Font Shared { get; } = new();

    /// <summary>The glyph of a letter, or a question mark if the typeface lacks it.</summary>
    public Glyph GlyphOf(char letter)
    {
        if (_glyphs.TryGetValue(letter, out var glyph))
            return glyph;

        var index = StbTrueType.stbtt_FindGlyphIndex(_face, letter);
        return _glyphs[letter] = index == 0 ? GlyphOf(char.IsWhiteSpace(letter) ? ' ' : '?') : Measure(index);
    }

    public float Kerning(Glyph left, Glyph right)
    {
        var pair = (left.Index, right.Index);
        if (!_kerning.TryGetValue(pair, out var kerning))
            _kerning[pair] = kerning = StbTrueType.stbtt_GetGlyphKernAdvance(_face, left.Index, right.Index) * _scale;
        return kerning;
    }

    /// <summary>Draws a glyph's coverage at the glyphs' fine resolution into a larger picture.</summary>
    public void Rasterise(int index, Span<byte> target, int width, int height, int stride)
    {
        var scale = _scale * Glyph.FinePerLine;
        fixed (byte* start = target)
            StbTrueType.stbtt_MakeGlyphBitmap(_face, start, width, height, stride, scale, scale, index);
    }

    private Glyph Measure(int index)
    {
        int advance, bearing, left, top, right, bottom;
        var scale = _scale * Glyph.FinePerLine;
        StbTrueType.stbtt_GetGlyphHMetrics(_face, index, &advance, &bearing);
        StbTrueType.stbtt_GetGlyphBitmapBox(_face, index, scale, scale, &left, &top, &right, &bottom);
        return new Glyph(index, advance * _scale, left, -top, right - left, bottom - top);
    }
}
