namespace Vantors.Content.Buildings;

/// <summary>The colours of the buildings that a world chooses, in the order of its architecture material's palette.</summary>
public enum PaletteSlot
{
    /// <summary>Ledges, bases and caps.</summary>
    Stone,

    /// <summary>The band under each ceiling, doors and frames.</summary>
    Trim,

    /// <summary>Columns, parapets and house fronts.</summary>
    Masonry,
    Wood,

    /// <summary>Ceilings.</summary>
    Plaster,

    // The walls that enemies stand before: all four are light, and none is red.
    WallA,
    WallB,
    WallC,
    WallD,

    /// <summary>Awnings, upholstery and carpets.</summary>
    Accent,
    Metal,
    Paving,

    /// <summary>Whatever lies under the open sky on top of a building; white where it snows.</summary>
    Roofing,
    Foliage,

    /// <summary>Lawn, sand or snow.</summary>
    Ground,
    Water,
}
