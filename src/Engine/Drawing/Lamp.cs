namespace Vantors.Engine.Drawing;

/// <summary>A point light without shadows. Of all lamps, the few that matter most to the view shine.</summary>
public sealed class Lamp : Behaviour, IDrawable
{
    public Color Color { get; set; } = Color.White;

    /// <summary>About 0.3 for a cabin light, 5 for an explosion.</summary>
    public float Intensity { get; set; } = 1;

    /// <summary>The distance at which its light ends.</summary>
    public float Reach { get; set; } = 5;

    public void Draw(DrawList list) => list.AddLamp(Object.Position, Reach, Color, Intensity);
}
