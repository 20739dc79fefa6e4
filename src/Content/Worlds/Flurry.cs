using Vantors.Engine.Drawing;

namespace Vantors.Content.Worlds;

/// <summary>Snow, rain, leaves or bubbles before the camera. Their box repeats through the world, so they keep their places.</summary>
internal sealed class Flurry : Behaviour, IDrawable
{
    private const int Flakes = 220;
    private const float BoxSize = 20;

    public SpriteShape Shape { get; init; } = SpriteShape.Blob;

    /// <summary>They take turns.</summary>
    public Color[] Colors { get; init; } = [Color.White];

    public float Size { get; init; } = 0.07f;

    /// <summary>Below zero they rise, as bubbles do.</summary>
    public float Sinking { get; init; } = 1;

    /// <summary>Above zero each is a streak of this length, as rain is.</summary>
    public float Length { get; init; }

    /// <summary>Above zero they are half as wide as long, and turn over so many times a second.</summary>
    public float Tumbling { get; init; }

    public void Draw(DrawList list)
    {
        var corner = list.View.Eye + list.View.Forward * (BoxSize * 0.7f) - new Vector3(BoxSize / 2);
        for (var i = 0; i < Flakes; i++)
        {
            var drift = new Vector3(MathF.Sin(Time.Now * 0.8f + i) * 0.4f, -Time.Now * Sinking * (0.9f + i % 5 * 0.15f), 0);
            var place = new Vector3(Scatter.Share(i), Scatter.Share(i + Flakes), Scatter.Share(i + 2 * Flakes)) * BoxSize + drift - corner;
            place -= Vector3.Round(place / BoxSize, MidpointRounding.ToNegativeInfinity) * BoxSize;
            var color = Colors[i % Colors.Length];
            if (Length > 0)
                list.Sprites.AddStretched(Shape, corner + place + Vector3.Up * Length, corner + place, Size, color);
            else if (Tumbling > 0)
                list.Sprites.AddOriented(Shape, corner + place, Turn(i), new(Size, Size / 2), color);
            else
                list.Sprites.AddBillboard(Shape, corner + place, Size, color);
        }
    }

    private Quaternion Turn(int flake)
    {
        var angle = (Time.Now * Tumbling * (0.7f + flake % 4 * 0.2f) + Scatter.Share(flake)) * 360;
        return Quaternion.Euler(angle, flake * 47 + angle * 0.4f, flake * 71);
    }
}
