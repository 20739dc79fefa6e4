using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Engine.Screens.Painting;

namespace Vantors.Content.Screens.Kit;

/// <summary>The game's name in an arch of gold, its O a target, under a hovering helicopter.</summary>
public static class Logo
{
    public const float Width = 1200;
    public const float Height = 640;

    private const string Name = "VANTORS";
    private const float ArchRadius = 3000;
    private const float LetterSize = 270;

    /// <summary>The middle of each letter along the arch.</summary>
    private static readonly float[] Places = [-486, -336, -166, -8, 162, 346, 504];

    private static readonly Shape SightShape = Shape.Disc(0, 0, 0.76f) | Shape.Line(0.11f, 0, 0, 0, 0.8f).Around(4);

    private static readonly Artwork SightShadow = new(
    [
        .. from drop in new[] { 0, 0.14f, 0.28f }
           select new ShapeLayer(SightShape, Palette.Ink, Palette.Ink) { Outline = 0.2f, Offset = new(0, -drop) },
    ]);

    private static readonly Artwork Sight = new(
        new ShapeLayer(SightShape, Color.White, Palette.Mist),
        new ShapeLayer(Shape.Disc(0, 0, 0.46f), Color.Hex(0xFF7060), Color.Hex(0xD81E3C)) { Outline = 0.09f },
        new ShapeLayer(Shape.Line(0.06f, 0, 0.28f, 0, 0.62f).Around(4) | Shape.Disc(0, 0, 0.11f), Color.White, Color.White));

    private static readonly TextStyle Shadow = new() { Size = LetterSize, Top = Palette.Ink, Bottom = Palette.Ink, Depth = 0.12f };
    private static readonly TextStyle Side = Lettering.Flat(LetterSize, Color.Hex(0xC8500A));
    private static readonly TextStyle Face = Side with { Top = Color.Hex(0xFFF89A), Bottom = Color.Hex(0xFFA412) };

    /// <summary>Place it with its own <see cref="Width"/> and <see cref="Height"/>, and scale the placement to suit.</summary>
    public static SceneObject AddLogo(this SceneObject parent, Placement place, Placement? tall = null)
    {
        var logo = parent.AddArea("Logo", place, tall);
        logo.AddWidget("Helicopter", new HoveringHelicopter(), Placement.Center(460, 460, -10, 160));
        AddLetters(logo, Shadow, SightShadow, drop: 0);
        AddLetters(logo, Side, sight: null, drop: 15);
        AddLetters(logo, Face, Sight, drop: 0);
        return logo;
    }

    /// <summary>One coat of all letters, so that no letter's outline covers its neighbour.</summary>
    private static void AddLetters(SceneObject logo, TextStyle style, Artwork? sight, float drop)
    {
        foreach (var (index, letter) in Name.Index())
        {
            var degrees = Places[index] / ArchRadius * Mathx.RadiansToDegrees;
            var spot = Placement.Center(LetterSize, LetterSize, Places[index], (Mathx.Cos(degrees) - 1) * ArchRadius - 130 - drop);
            Widget widget = letter == 'O'
                ? logo.AddImage("O", sight, spot.Scaled(0.8f))
                : logo.AddText($"{letter}", $"{letter}", style, spot);
            widget.Object.LocalEulerAngles = new Vector3(0, 0, -degrees);
        }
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
            Icons.Head.Paint(hovering, Area.Around(new Vector2(0.1f, -0.03f) * unit, new Vector2(0.38f * unit)));
            hovering.Box(Area.Around(hub, new Vector2(2.1f, 0.13f) * unit), new Coat(blur, blur), Panels.Round, blur: 8);

            var blades = new Vector2(0.4f + 1.6f * MathF.Abs(Mathx.Cos(now * 700)), 0.06f) * unit;
            var steel = new Coat(Color.White, Palette.Mist, Palette.Ink, unit * 0.033f);
            hovering.Box(Area.Around(hub, blades), steel, Panels.Round);
            var tail = hovering.At(new Vector2(-0.84f, 0.26f) * unit, now * 900);
            tail.Box(Area.Around(Vector2.Zero, new Vector2(0.46f * unit)), new Coat(blur, blur), Panels.Round);
            tail.Box(Area.Around(Vector2.Zero, new Vector2(0.4f, 0.05f) * unit), steel, Panels.Round);
        }
    }
}
