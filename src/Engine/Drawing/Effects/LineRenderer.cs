namespace Vantors.Engine.Drawing.Effects;

/// <summary>Draws a straight band between two points of the world, such as a beam.</summary>
public sealed class LineRenderer : Behaviour, IDrawable
{
    public Vector3 From { get; set; }

    public Vector3 To { get; set; }

    public float Width { get; set; } = 0.1f;

    public Color Color { get; set; } = Color.White;

    /// <summary>From 0 to 1, how white its core glows.</summary>
    public float Heat { get; set; }

    public void Draw(DrawList list) => list.Sprites.AddRibbon([new(From, Width / 2, Color), new(To, Width / 2, Color)], Heat);
}
