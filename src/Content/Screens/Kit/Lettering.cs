using Vantors.Engine.Screens;

namespace Vantors.Content.Screens.Kit;

/// <summary>The text styles of the screens. Sizes below 32 are hard to read in a small window.</summary>
public static class Lettering
{
    public static TextStyle White(float size) => new() { Size = size };

    /// <summary>For amounts and whatever is won.</summary>
    public static TextStyle Gold(float size) => new() { Size = size, Top = Color.Hex(0xFFF27A), Bottom = Color.Hex(0xFFA412) };

    public static TextStyle Tinted(float size, Color color) => new() { Size = size, Top = color.Lit(0.55f), Bottom = color };

    /// <summary>White, outlined in the shade of the colour that it lies on.</summary>
    public static TextStyle On(Color ground, float size) => new() { Size = size, Outline = ground.Shaded(0.62f) };

    /// <summary>Plain dark letters for light cards.</summary>
    public static TextStyle Dark(float size) => Flat(size, Palette.Navy);

    public static TextStyle Flat(float size, Color color) =>
        new() { Size = size, Top = color, Bottom = color, Outline = null, Tracking = 0 };
}
