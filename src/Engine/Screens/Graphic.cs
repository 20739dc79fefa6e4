using Vantors.Engine.Animation;

namespace Vantors.Engine.Screens;

/// <summary>A widget with a look that can be tinted and faded.</summary>
public abstract class Graphic : Widget, IFadeable
{
    /// <summary>Multiplies the look's own colours.</summary>
    public Color Color { get; set; } = Color.White;

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }
}
