namespace Vantors.Engine.Drawing;

/// <summary>What many renderers share beyond the paints of their meshes. It never changes: swap it for another.</summary>
public sealed record Material(string Name)
{
    public const int PaletteSize = 16;

    /// <summary>Shows a mesh as it was painted.</summary>
    public static readonly Material Plain = new("Plain");

    /// <summary>For people and what they hold.</summary>
    public static readonly Material Figure = new("Figure") { IsFigure = true };

    /// <summary>Multiplies every colour. With an alpha below 1 the mesh can be seen through and casts no shadow.</summary>
    public Color Tint { get; init; } = Color.White;

    /// <summary>The colours of <see cref="Modelling.Paint.FromPalette"/>, by slot. A clear colour leaves its slot alone.</summary>
    public IReadOnlyList<Color> Palette { get; init; } = [];

    /// <summary>Stands out from the scenery by an outline, extra light and a bright rim.</summary>
    public bool IsFigure { get; init; }

    public override string ToString() => Name;
}
