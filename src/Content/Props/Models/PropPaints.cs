namespace Vantors.Content.Props.Models;

/// <summary>The colours of the props. Strong red is kept for what should be shot.</summary>
internal static class PropPaints
{
    public static readonly Paint Ink = 0x1B1F3B;
    public static readonly Paint Cream = 0xFFF4E0;
    public static readonly Paint Soot = 0x3E3A5C;
    public static readonly Paint Rust = 0x8C5A4E;
    public static readonly Paint Wood = 0xD99A52;
    public static readonly Paint LightWood = 0xF0BC72;
    public static readonly Paint DarkWood = 0x9A5C34;
    public static readonly Paint Stone = 0xDCE0F2;
    public static readonly Paint Leaf = 0x35B556;
    public static readonly Paint YoungLeaf = 0x6FD456;
    public static readonly Paint Steel = Paint.Gloss(0x39415C);
    public static readonly Paint Chrome = Paint.Gloss(0xB9C4DC);
    public static readonly Paint White = Paint.Gloss(0xF4F6FF);
    public static readonly Paint Red = Paint.Gloss(0xF0302E);
    public static readonly Paint DarkRed = Paint.Gloss(0xA81424);
    public static readonly Paint Gold = Paint.Gloss(0xFFC531);
    public static readonly Paint Orange = Paint.Gloss(0xFF8A1E);
    public static readonly Paint Teal = Paint.Gloss(0x10A8B8);
    public static readonly Paint Blue = Paint.Gloss(0x2E86F0);
    public static readonly Paint Green = Paint.Gloss(0x2FB878);
    public static readonly Paint Violet = Paint.Gloss(0x8C6CF0);
    public static readonly Paint Pink = Paint.Gloss(0xFF8CC0);
    public static readonly Paint Window = Paint.Pane(0x1C4E9C);
    public static readonly Paint Screen = Paint.Glow(0x58D8FF);
    public static readonly Paint Lit = Paint.Glow(0xFFF0B8);
    public static readonly Paint Ember = Paint.Glow(0xFF7A1E);

    /// <summary>For rows of books, cans and the like.</summary>
    public static Paint Assorted(int index) => (index % 6) switch { 0 => Teal, 1 => Gold, 2 => Violet, 3 => Orange, 4 => Blue, _ => Pink };
}
