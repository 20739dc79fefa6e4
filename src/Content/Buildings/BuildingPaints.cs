namespace Vantors.Content.Buildings;

/// <summary>What buildings are painted with. Strong red is missing on purpose: it means "shoot this".</summary>
public static class BuildingPaints
{
    public const int Ink = 0x1B1F3B;
    public const int Steel = 0x39415C;
    public const int Silver = 0xC4CEE4;
    public const int White = 0xFAFBFF;
    public const int Cream = 0xFFF4E0;
    public const int Gold = 0xFFC531;
    public const int Orange = 0xFF9A3C;
    public const int Pink = 0xFF8FC0;
    public const int Violet = 0x9B6CF0;
    public const int Blue = 0x3C86E8;
    public const int Navy = 0x2C4A98;
    public const int Cyan = 0x6FDCF5;
    public const int Lime = 0x9BE04A;
    public const int Walnut = 0x8A5638;
    public const int Lamplight = 0xFFF0B8;

    public static Paint Stone { get; } = Slot(PaletteSlot.Stone, 0xF4F6FA);
    public static Paint Trim { get; } = Slot(PaletteSlot.Trim, 0x10A8B8);
    public static Paint Masonry { get; } = Slot(PaletteSlot.Masonry, 0xE8A070);
    public static Paint Wood { get; } = Slot(PaletteSlot.Wood, 0xE8B878);
    public static Paint Plaster { get; } = Slot(PaletteSlot.Plaster, Cream);
    public static Paint WallA { get; } = Slot(PaletteSlot.WallA, 0x9CD8FF);
    public static Paint WallB { get; } = Slot(PaletteSlot.WallB, 0x8FE8D4);
    public static Paint WallC { get; } = Slot(PaletteSlot.WallC, 0xC8C0FF);
    public static Paint WallD { get; } = Slot(PaletteSlot.WallD, 0xFFE6A0);
    public static Paint Accent { get; } = Slot(PaletteSlot.Accent, 0xF5B83D);
    public static Paint Metal { get; } = Slot(PaletteSlot.Metal, 0x8FA6D0);
    public static Paint Paving { get; } = Slot(PaletteSlot.Paving, 0xE4DCE8);
    public static Paint Roofing { get; } = Slot(PaletteSlot.Roofing, 0xC8D4EA);
    public static Paint Foliage { get; } = Slot(PaletteSlot.Foliage, 0x4CBF4A);
    public static Paint Ground { get; } = Slot(PaletteSlot.Ground, 0x8AD65C);
    public static Paint Water { get; } = Slot(PaletteSlot.Water, 0x38C4F0);

    private static readonly int[] Assortment = [Blue, Gold, Pink, Lime, Violet, Orange, Cyan];

    /// <summary>A cheerful colour for the n-th of many books, bottles or flowers.</summary>
    public static Paint Assorted(int index) => Assortment[index % Assortment.Length];

    /// <summary>The n-th of a few colours that take turns.</summary>
    public static Paint InTurn(int index, params ReadOnlySpan<int> colors) => colors[index % colors.Length];

    private static Paint Slot(PaletteSlot slot, int standard) => Paint.FromPalette((int)slot, standard);
}
