using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Engine.Screens.Painting;

namespace Vantors.Content.Screens.Map;

/// <summary>One piece of a drawing: artwork of a size, laid down by a matrix. It may turn about a hub, in degrees a second.</summary>
internal readonly record struct Stroke(Artwork Artwork, Vector2 Size, Matrix3x2 Pose, Vector2 Hub = default, float Spin = 0)
{
    /// <summary>A bar that reaches half its width beyond both ends.</summary>
    public static Stroke Between(Vector2 from, Vector2 to, float width, Artwork artwork) => new(
        artwork,
        new Vector2(Vector2.Distance(from, to) + width, width),
        Matrix3x2.CreateRotation(MathF.Atan2(to.Y - from.Y, to.X - from.X)) * Matrix3x2.CreateTranslation((from + to) / 2));
}

/// <summary>Shows a drawing of many strokes, which stays sharp however close the map is zoomed.</summary>
internal sealed class Diorama(Stroke[] strokes) : Graphic
{
    public static void Paint(in Brush brush, ReadOnlySpan<Stroke> strokes)
    {
        foreach (var stroke in strokes)
        {
            var turn = Mathx.Repeat(stroke.Spin * Time.UnscaledNow, 360) * Mathx.DegreesToRadians;
            var pose = stroke.Spin == 0 ? stroke.Pose : stroke.Pose * Matrix3x2.CreateRotation(turn, stroke.Hub);
            stroke.Artwork.Paint(brush with { Matrix = new Matrix4x4(pose) * brush.Matrix }, Area.Around(Vector2.Zero, stroke.Size));
        }
    }

    protected override void Paint(in Brush brush) => Paint(brush.Tinted(Color), strokes);
}
