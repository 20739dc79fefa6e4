/*
 * Paints twinkling stars from the unscaled clock alone, keeping no state between frames.
 */
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Painting;

namespace Vantors.Content.Screens.Kit;

/// <summary>Little stars that twinkle here and there in its rectangle.</summary>
public sealed class Sparkles : Graphic
{
    private const int Count = 7;
    private const float TwinkleSeconds = 1.3f;

    protected override void Paint(in Brush brush)
    {
        for (var i = 0; i < Count; i++)
        {
            var rounds = Time.UnscaledNow / TwinkleSeconds + (float)i / Count;
            // Counts on by seven per cycle, so a slot gets fresh Scatter numbers, and a new place,
            // each time round.
            var star = (int)rounds * Count + i;
            var place = new Vector2(Scatter.Of(star, 0) - 0.5f, Scatter.Of(star, 1) - 0.5f) * Size;
            // Zero at both ends of a cycle, which hides the jump.
            var side = Mathx.Sin(rounds % 1 * 180) * (30 + 36 * Scatter.Of(star, 2));
            Icons.Sparkle.Paint(brush.Tinted(Color).At(place, rounds % 1 * 40 - 20), Area.Around(Vector2.Zero, new Vector2(side)));
        }
    }
}
