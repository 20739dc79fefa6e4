using Vantors.Engine.Drawing;

namespace Vantors.Content.Worlds;

/// <summary>Snow, rain or bubbles in a box before the camera. The box repeats through the world, so they keep their places.</summary>
internal sealed class Flurry : Behaviour, IDrawable
{
    private const int Flakes = 220;
    private const float BoxSize = 20;

    public SpriteShape Shape { get; init; } = SpriteShape.Blob;

    public Color Color { get; init; } = Color.White;

    public float Size { get; init; } = 0.07f;

    /// <summary>Below zero they rise, as bubbles do.</summary>
    public float Sinking { get; init; } = 1;

    /// <summary>Above zero each is a streak of this length, as rain is.</summary>
    public float Length { get; init; }

    public void Draw(DrawList list)
    {
        var corner = list.View.Eye + list.View.Forward * (BoxSize * 0.7f) - new Vector3(BoxSize / 2);
        for (var i = 0; i < Flakes; i++)
        {
            var drift = new Vector3(MathF.Sin(Time.Now * 0.8f + i) * 0.4f, -Time.Now * Sinking * (0.9f + i % 5 * 0.15f), 0);
            var place = new Vector3(Scatter.Share(i), Scatter.Share(i + Flakes), Scatter.Share(i + 2 * Flakes)) * BoxSize + drift - corner;
            place -= Vector3.Round(place / BoxSize, MidpointRounding.ToNegativeInfinity) * BoxSize;
            if (Length > 0)
                list.Sprites.AddStretched(Shape, corner + place + Vector3.Up * Length, corner + place, Size, Color);
            else
                list.Sprites.AddBillboard(Shape, corner + place, Size, Color);
        }
    }
}
