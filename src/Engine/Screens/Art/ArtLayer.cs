using Vantors.Engine.Screens.Painting;

namespace Vantors.Engine.Screens.Art;

/// <summary>One coat of an <see cref="Artwork"/>: a gradient from top to bottom, with an outline around it if it has a width.</summary>
public abstract record ArtLayer(Color Top, Color Bottom)
{
    public float Outline { get; init; }

    public Color OutlineColor { get; init; } = Color.Hex(0x1B1F3B);

    internal abstract void Paint(in Brush brush, Area area);
}

/// <summary>A rounded box that stretches with its widget. Its measures are canvas units.</summary>
public sealed record BoxLayer(Color Top, Color Bottom, float Radius = 0) : ArtLayer(Top, Bottom)
{
    /// <summary>The margins to the widget's edges: left, top, right, bottom.</summary>
    public Vector4 Inset { get; init; }

    /// <summary>The share of the height that is covered, from the top.</summary>
    public float Cover { get; init; } = 1;

    public float Blur { get; init; }

    internal override void Paint(in Brush brush, Area area)
    {
        // A bar keeps its round end as it fills, so it is made shorter instead of being cut.
        var isBar = brush.FillDirection != FillDirection.Clockwise;
        if (isBar && brush.FillAmount < 1)
            area = Filled(area, brush.FillDirection, brush.FillAmount);

        var box = new Area(area.Min + new Vector2(Inset.X, Inset.W), area.Max - new Vector2(Inset.Z, Inset.Y));
        box = box with { Min = box.Min with { Y = box.Max.Y - box.Size.Y * Cover } };
        (isBar ? brush with { FillAmount = 1 } : brush).Box(box, new Coat(Top, Bottom, OutlineColor, Outline), Radius, Blur);
    }

    private static Area Filled(Area area, FillDirection direction, float amount)
    {
        if (direction == FillDirection.Upward)
            return area with { Max = area.Max with { Y = area.Min.Y + area.Size.Y * amount } };

        var width = area.Size.X * amount;
        var middle = area.Min.X + width / 2;
        return Area.Around(area.Center with { X = middle }, new Vector2(width, MathF.Min(area.Size.Y, MathF.Sqrt(width * area.Size.Y))));
    }
}

/// <summary>
/// A shape in the largest square that fits its widget. Its measures are those of the shape, whose square runs from -1 to 1.
/// </summary>
public sealed record ShapeLayer(Shape Shape, Color Top, Color Bottom) : ArtLayer(Top, Bottom)
{
    /// <summary>Beyond half this side, in canvas units, the outline grows slower than the shape, or large icons would look heavy.</summary>
    private const float UsualUnit = 70;

    public Vector2 Offset { get; init; }

    public float Scale { get; init; } = 1;

    internal override void Paint(in Brush brush, Area area)
    {
        var unit = MathF.Min(area.Size.X, area.Size.Y) / 2;
        var center = area.Center + Offset * unit;
        var reach = unit * Scale;
        var cell = Area.Around(center, new Vector2(2 * reach * Shape.CellReach));
        var outline = Outline * MathF.Min(unit, MathF.Sqrt(unit * UsualUnit));
        brush.Field(Shape, cell, new Coat(Top, Bottom, OutlineColor, outline), center.Y + reach * 0.8f, center.Y - reach * 0.8f);
    }
}

/// <summary>Light that fades from the middle of its widget to the rim, in a number of rays or, with none, as an even glow.</summary>
public sealed record GlowLayer(Color Color, int Rays = 0) : ArtLayer(Color, Color)
{
    internal override void Paint(in Brush brush, Area area) => brush.Glow(area, Color, Rays);
}
