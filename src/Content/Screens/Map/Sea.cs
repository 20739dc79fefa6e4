/*
 * Paints everything that lies around the islands, back to front: water, waves, shores, bridges,
 * and then the floating toys. Shores and toys are turned into strokes once, when the sea is made,
 * while places are read from the island objects at each paint, so the sea follows them when the
 * layout changes. Shores are matched to islands by index, so both must keep the map's order.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Engine.Screens.Painting;

namespace Vantors.Content.Screens.Map;

/// <summary>The water around a map's islands and far beyond, with its waves, boats and the bridges from each to the next.</summary>
internal sealed class Sea(Archipelago map, IReadOnlyList<SceneObject> islands) : Graphic
{
    private const float Reach = 12000;
    private const int Waves = 260;
    private const float PlankPitch = 30;

    private static readonly Artwork Crest = Panels.Box(Color.White, Panels.Round);
    private static readonly Artwork Beams = Panels.Box(Color.Hex(0x8A4C2C), 0, outline: 6);
    private static readonly Artwork Plank = new(new BoxLayer(Color.Hex(0xFFD08C), Color.Hex(0xE8A058), 5));
    private static readonly Artwork Rail = Panels.Box(Palette.Title, 0, outline: 4);

    private readonly Artwork _water = Panels.Box(map.Sea);
    private readonly Stroke[][] _shores = [.. map.Islands.Select(island => island.DrawShore(map.Sea))];
    /// <summary>
    /// Kept at the origin, so that painting can move and tilt each toy through the brush alone.
    /// </summary>
    private readonly Stroke[][] _afloat = [.. map.Afloat.Select(toy => toy.At(Vector2.Zero, 1.15f).ToArray())];

    protected override void Paint(in Brush brush)
    {
        _water.Paint(brush, Area.Around(Vector2.Zero, new Vector2(2 * Reach)));
        for (var i = 0; i < Waves; i++)
            PaintWave(brush, i);
        for (var i = 0; i < islands.Count; i++)
            Diorama.Paint(brush.At(PlaceOf(i), 0), _shores[i]);
        for (var i = 1; i < islands.Count; i++)
            PaintBridge(brush, PlaceOf(i - 1), PlaceOf(i));
        for (var i = 0; i < islands.Count; i++)
            PaintAfloat(brush, i);
    }

    private static void PaintBridge(in Brush brush, Vector2 from, Vector2 to)
    {
        var deck = brush.At((from + to) / 2 - new Vector2(0, 20), Mathx.Atan2(to.Y - from.Y, to.X - from.X));
        // The deck stops 200 short of each island's centre. Centres 1240 apart give a half of 420,
        // so a deck of 840 with 28 planks.
        var half = Vector2.Distance(from, to) / 2 - 200;
        Beams.Paint(deck, Area.Around(Vector2.Zero, new Vector2(2 * half, 76)));
        // Planks are 5 narrower than their pitch, and the beams painted before them show through
        // the gaps.
        for (var x = -half; x < half; x += PlankPitch)
            Plank.Paint(deck, Area.Around(new Vector2(x, 0), new Vector2(PlankPitch - 5, 72)));
        Rail.Paint(deck, Area.Around(new Vector2(0, 38), new Vector2(2 * half, 9)));
        Rail.Paint(deck, Area.Around(new Vector2(0, -38), new Vector2(2 * half, 9)));
    }

    private Vector2 PlaceOf(int island) => islands[island].LocalPosition.XY;

    private void PaintWave(in Brush brush, int wave)
    {
        // A life lasts about 4.5 seconds (1 / 0.22), and the scatter sets the waves out of step.
        var life = Mathx.Repeat(Time.UnscaledNow * 0.22f + Scatter.Of(wave, 2), 1);
        var place = new Vector2(Scatter.Of(wave, 0) - 0.5f, Scatter.Of(wave, 1) - 0.5f) * Size * 1.5f + new Vector2(life * 50, 0);
        // The sine is zero at both ends of a life, which hides the jump back to the start.
        var faint = brush.Tinted(Color.White.WithAlpha(0.45f * Mathx.Sin(life * 180)));
        Crest.Paint(faint, Area.Around(place, new Vector2(74, 10)));
        Crest.Paint(faint, Area.Around(place + new Vector2(36, -20), new Vector2(40, 10)));
    }

    /// <summary>Something rocks off a corner of each island, where no bridge passes.</summary>
    private void PaintAfloat(in Brush brush, int island)
    {
        // One swell takes four seconds, as the angle grows 90 degrees a second. Each island is 70
        // degrees ahead of the one before, so they don't rock together.
        var swell = Mathx.Sin(Time.UnscaledNow * 90 + island * 70);
        var place = PlaceOf(island) + new Vector2(520, -450 + 6 * swell);
        // With more islands than toys, the toys start over from the first.
        Diorama.Paint(brush.At(place, 4 * swell), _afloat[island % _afloat.Length]);
    }
}
