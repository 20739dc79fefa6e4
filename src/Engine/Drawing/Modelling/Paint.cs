namespace Vantors.Engine.Drawing.Modelling;

/// <summary>How a surface answers the light. The shaders know these by number.</summary>
public enum Finish : byte
{
    Matte,

    /// <summary>Has a highlight: lacquer, metal, plastic.</summary>
    Gloss,

    /// <summary>Shines by itself.</summary>
    Glow,

    /// <summary>Mirrors the sky but cannot be seen through: dark windows, water.</summary>
    Pane,

    /// <summary>Can be seen through, and casts no shadow.</summary>
    Glass,

    /// <summary>Takes the sky's colours and hardly any fog.</summary>
    Cloud,

    /// <summary>Matte by day, and lit from within at night: a far window.</summary>
    Homely,

    // From here on, patterns: a grid along the axes of the mesh.
    Tiles,
    Bricks,
    Planks,
    Stripes,

    /// <summary>Rows of windows for far houses, which light up at night.</summary>
    Windows,
}

/// <summary>The surface of a shape. A plain number 0xRRGGBB or a <see cref="Color"/> is a matte paint.</summary>
public readonly record struct Paint(int Rgb, Finish Finish = Finish.Matte)
{
    /// <summary>The entry of <see cref="Material.Palette"/> that replaces the colour, where the material has it.</summary>
    public int? Slot { get; init; }

    /// <summary>From -1 (deep violet shade) to 1 (white). It applies after the palette, so one slot gives a family of colours.</summary>
    public float Tone { get; init; }

    public static implicit operator Paint(int rgb) => new(rgb);

    public static implicit operator Paint(Color color) => new(Channel(color.R) << 16 | Channel(color.G) << 8 | Channel(color.B));

    public static Paint Gloss(Paint paint) => paint with { Finish = Finish.Gloss };

    public static Paint Glow(Paint paint) => paint with { Finish = Finish.Glow };

    public static Paint Pane(Paint paint) => paint with { Finish = Finish.Pane };

    public static Paint Glass(Paint paint) => paint with { Finish = Finish.Glass };

    public static Paint Cloud(Paint paint) => paint with { Finish = Finish.Cloud };

    public static Paint Homely(Paint paint) => paint with { Finish = Finish.Homely };

    public static Paint Tiles(Paint paint) => paint with { Finish = Finish.Tiles };

    public static Paint Bricks(Paint paint) => paint with { Finish = Finish.Bricks };

    public static Paint Planks(Paint paint) => paint with { Finish = Finish.Planks };

    public static Paint Stripes(Paint paint) => paint with { Finish = Finish.Stripes };

    public static Paint Windows(Paint paint) => paint with { Finish = Finish.Windows };

    /// <summary>A paint that the material's palette chooses; <paramref name="fallback"/> shows where it lacks that slot.</summary>
    public static Paint FromPalette(int slot, Paint fallback) => slot is >= 0 and < Material.PaletteSize
        ? fallback with { Slot = slot }
        : throw new ArgumentOutOfRangeException(nameof(slot), slot, $"A palette has {Material.PaletteSize} slots.");

    /// <summary>Blends the colours; all else is taken from <paramref name="a"/>.</summary>
    public static Paint Mix(Paint a, Paint b, float t) => a with { Rgb = ((Paint)Color.Lerp(Color.Hex(a.Rgb), Color.Hex(b.Rgb), t)).Rgb };

    public Paint Lighter(float amount) => this with { Tone = Math.Clamp(Tone + amount, -1, 1) };

    public Paint Darker(float amount) => Lighter(-amount);

    private static int Channel(float value) => (int)(Mathx.Clamp01(value) * 255 + 0.5f);
}
