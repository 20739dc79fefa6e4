using System.Globalization;

namespace Vantors.Engine.Maths;

/// <summary>A colour as it looks on screen (sRGB), each channel 0..1, with straight alpha.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    /// <summary>A colour written 0xRRGGBB.</summary>
    public static Color Hex(int rgb, float alpha = 1) => new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    /// <summary>Reads a hash and then RGB or RGBA, with one or two hexadecimal digits each. Null for any other text.</summary>
    public static Color? FromHex(string text) => text switch
    {
        ['#', .. { Length: 3 or 4 } digits] => FromHex("#" + string.Concat(digits.Select(digit => $"{digit}{digit}"))),
        ['#', .. { Length: 6 or 8 } digits]
            when int.TryParse(digits.PadRight(8, 'f'), NumberStyles.AllowHexSpecifier, null, out var rgba) =>
                Hex(rgba >>> 8, (rgba & 255) / 255f),
        _ => null,
    };

    /// <summary>Blends from a to b, with t held within 0..1.</summary>
    public static Color Lerp(Color a, Color b, float t) =>
        new(Mathx.Lerp(a.R, b.R, t), Mathx.Lerp(a.G, b.G, t), Mathx.Lerp(a.B, b.B, t), Mathx.Lerp(a.A, b.A, t));

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>Eight digits, RRGGBBAA, without a hash.</summary>
    public string ToHex() => string.Concat(new[] { R, G, B, A }.Select(channel => $"{(int)MathF.Round(Mathx.Clamp01(channel) * 255):X2}"));

    public Vector4 ToVector() => new(R, G, B, A);
}
