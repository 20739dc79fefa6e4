namespace Vantors.Content.Screens.Kit;

/// <summary>The colours of the screens. There is no black and no neutral grey: shade is blue.</summary>
public static class Palette
{
    public static readonly Color Ink = Color.Hex(0x1B1F3B);
    public static readonly Color Navy = Color.Hex(0x232B5C);
    public static readonly Color Slate = Color.Hex(0x6874B8);
    public static readonly Color Mist = Color.Hex(0xD5DFFA);
    public static readonly Color Cream = Color.Hex(0xFFF4E0);
    public static readonly Color Gold = Color.Hex(0xFFC531);

    /// <summary>What gives the player something. A screen has one green button at most.</summary>
    public static readonly Color Reward = Color.Hex(0x4CD137);

    public static readonly Color Plain = Color.Hex(0x2E9BFF);
    public static readonly Color Rare = Color.Hex(0x9B5CFF);
    public static readonly Color Best = Color.Hex(0xFFAE1A);

    /// <summary>Titles, warnings and closing.</summary>
    public static readonly Color Title = Color.Hex(0xF5384A);

    extension(Color color)
    {
        public Color Lit(float amount) => Color.Lerp(color, Color.White.WithAlpha(color.A), amount);

        /// <summary>Darker and deeper, so that yellow turns to amber and not to mud.</summary>
        public Color Shaded(float amount)
        {
            var deep = Color.Lerp(color, color * color.WithAlpha(1), amount * 1.8f);
            return Color.Lerp(deep, Ink.WithAlpha(color.A), amount * 0.85f);
        }
    }
}
