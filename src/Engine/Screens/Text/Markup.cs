using System.Globalization;
using Vantors.Engine.Screens.Art;

namespace Vantors.Engine.Screens.Text;

/// <summary>A letter or an inline icon of a text. Its scale and measures are relative to the text's size.</summary>
internal record struct Symbol(char Letter, Glyph? Glyph, Artwork? Icon, float Scale, Color? Color, float Advance)
{
    public const float IconSize = 0.95f;

    /// <summary>The pen's place along the line.</summary>
    public float X { get; set; }

    public int Line { get; set; }
}

/// <summary>Reads a text and its tags into symbols. What only looks like a tag is shown as it stands.</summary>
internal ref struct Markup(TextStyle style, List<Symbol> symbols)
{
    /// <summary>What the outlines on both sides take from the gap between two words, or beside an icon.</summary>
    private const float OutlineRoom = 0.1f;

    private float _scale = 1;
    private Color? _color;

    public void Read(ReadOnlySpan<char> text)
    {
        for (var i = 0; i < text.Length; i++)
        {
            var tagLength = text[i] == '<' ? text[i..].IndexOf('>') : -1;
            if (tagLength > 0 && ReadTag(text.Slice(i + 1, tagLength - 1)))
                i += tagLength;
            else if (text[i] != '\r')
                AddLetter(text[i]);
        }
    }

    private readonly void AddLetter(char letter)
    {
        var glyph = Font.Shared.GlyphOf(letter);
        if (symbols.Count > 0 && symbols[^1] is { Glyph: { } before } last)
            symbols[^1] = last with { Advance = last.Advance + Font.Shared.Kerning(before, glyph) * _scale };
        var advance = glyph.Advance + style.Tracking + (letter == ' ' && style.Outline is not null ? OutlineRoom : 0);
        symbols.Add(new Symbol(letter, glyph, Icon: null, _scale, _color, advance * _scale));
    }

    private bool ReadTag(ReadOnlySpan<char> tag)
    {
        var equals = tag.IndexOf('=');
        var value = tag[(equals + 1)..].Trim('"');
        switch (equals < 0 ? tag : tag[..equals])
        {
            case "sprite index" or "sprite name":
                var icon = Asset.Require<Artwork>(string.Concat(Artwork.IconFolder, value));
                symbols.Add(new Symbol('\uFFFC', Glyph: null, icon, _scale, Color: null, (Symbol.IconSize + 2 * OutlineRoom) * _scale));
                return true;
            case "color" when value is ['#', .. { Length: 6 } digits] && int.TryParse(digits, NumberStyles.HexNumber, null, out var rgb):
                _color = Color.Hex(rgb);
                return true;
            case "size" when float.TryParse(value.TrimEnd('%'), CultureInfo.InvariantCulture, out var size) && size > 0:
                _scale = size / (value[^1] == '%' ? 100 : style.Size);
                return true;
            case "/color":
                _color = null;
                return true;
            case "/size":
                _scale = 1;
                return true;
            default:
                return tag is "b" or "/b";
        }
    }
}
