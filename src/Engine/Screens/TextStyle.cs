namespace Vantors.Engine.Screens;

/// <summary>How letters look: a gradient from top to bottom, with an outline that repeats a little lower as their shadow.</summary>
public sealed record TextStyle
{
    /// <summary>The height of a line in canvas units.</summary>
    public float Size { get; init; } = 48;

    public Color Top { get; init; } = Color.White;

    public Color Bottom { get; init; } = Color.White;

    /// <summary>None gives plain letters.</summary>
    public Color? Outline { get; init; } = Color.Hex(0x1B1F3B);

    /// <summary>How far the shadow drops, as a share of the size.</summary>
    public float Depth { get; init; } = 0.065f;

    /// <summary>Extra room between letters, as a share of the size.</summary>
    public float Tracking { get; init; } = 0.012f;

    public TextStyle Sized(float size) => this with { Size = size };
}
