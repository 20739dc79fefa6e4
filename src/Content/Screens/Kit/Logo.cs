using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Engine.Screens.Painting;

namespace Vantors.Content.Screens.Kit;

/// <summary>The game's name in an arch of gold, its O a target, under a hovering helicopter.</summary>
public static class Logo
{
    public const float Width = 1160;
    public const float Height = 640;

    private const string Name = "VANTORS";
    private const float ArchRadius = 3000;
    private const float LetterSize = 270;

    /// <summary>The middle of each letter along the arch.</summary>
    private static readonly float[] Places = [-470, -324, -156, -2, 158, 330, 484];

    private static readonly Shape SightShape = Shape.Disc(0, 0, 0.76f) | Shape.Line(0.1f, 0, 0, 0, 0.88f).Around(4);

    private static readonly Artwork Sight = new(
        new ShapeLayer(SightShape, Palette.Ink, Palette.Ink) { Outline = 0.15f, Offset = new(0, -0.26f) },
        new ShapeLayer(SightShape, Palette.Ink, Palette.Ink) { Outline = 0.15f, Offset = new(0, -0.13f) },
        new ShapeLayer(SightShape, Color.White, Palette.Mist) { Outline = 0.15f },
        new ShapeLayer(Shape.Disc(0, 0, 0.5f), Color.Hex(0xFF7060), Color.Hex(0xD81E3C)) { Outline = 0.06f },
        new ShapeLayer(Shape.Line(0.055f, 0, 0.26f, 0, 0.6f).Around(4) | Shape.Disc(0, 0, 0.1f), Color.White, Color.White));

    /// <summary>Place it with its own <see cref="Width"/> and <see cref="Height"/>, and scale the placement to suit.</summary>
    public static SceneObject AddLogo(this SceneObject parent, Placement place, Placement? tall = null)
    {
        var logo = parent.AddArea("Logo", place, tall);
        logo.AddWidget("Helicopter", new HoveringHelicopter(), Placement.Center(440, 440, 0, 150));
        var letters = new TextStyle { Size = LetterSize, Top = Color.Hex(0xFFF89A), Bottom = Color.Hex(0xFF9A12), Depth = 0.13f };
        foreach (var (index, letter) in Name.Index().OrderBy(entry => entry.Item == 'O'))
        {
            var degrees = Places[index] / ArchRadius * Mathx.RadiansToDegrees;
            var spot = Placement.Center(LetterSize, LetterSize, Places[index], (Mathx.Cos(degrees) - 1) * ArchRadius - 130);
            Widget widget = letter == 'O'
                ? logo.AddImage("O", Sight, spot.Scaled(0.82f))
                : logo.AddText($"{letter}", $"{letter}", letters, spot);
            widget.Object.LocalEulerAngles = new Vector3(0, 0, -degrees);
        }

        return logo;
    }

    private sealed class HoveringHelicopter : Widget
    {
        protected override void Paint(in Brush brush)
        {
            var (now, unit) = (Time.UnscaledNow, Size.X / 2);
            var hovering = brush.At(new Vector2(0, Mathx.Sin(now * 150) * 10), Mathx.Sin(now * 95) * 2 - 8);
            var hub = new Vector2(0.14f, 0.66f) * unit;
            var blur = Color.White.WithAlpha(0.4f);
            Icons.HelicopterBody.Paint(hovering, LocalArea);
            hovering.Box(Area.Around(hub, new Vector2(2.1f, 0.13f) * unit), new Coat(blur, blur), Panels.Round, blur: 8);

            var blades = new Vector2(0.4f + 1.6f * MathF.Abs(Mathx.Cos(now * 700)), 0.06f) * unit;
            hovering.Box(Area.Around(hub, blades), new Coat(Color.White, Palette.Mist, Palette.Ink, unit * 0.05f), Panels.Round);
        }
    }
}
