/*
 * Turns a district's name, soil, trail and toys into flat lists of strokes, ordered from back to
 * front. DrawShore and DrawLand are the ways in, and both lay coats of colour over Lobes, which is
 * worked out once and then kept. Whatever looks random comes from Chance, which depends on the
 * name, so an island looks the same each time it is drawn. Y grows upwards, so a drop is
 * subtracted.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;

namespace Vantors.Content.Screens.Map;

/// <summary>The colours of an island's top, of its rim and trail, and of its cliffs.</summary>
internal sealed record Soil(int Top, int Rim, int Cliff);

/// <summary>A district's land. Its coast grows around its trail, and its toys stand wherever the trail leaves room.</summary>
internal sealed record Island(string Name, Soil Soil, Trail Trail, Toy Landmark, params Toy[] Fillers)
{
    private const float CliffHeight = 44;
    private const float TrailWidth = 46;
    /// <summary>
    /// Must stay below 1000, the step between two seeds in Chance, or islands with neighbouring
    /// seeds would share draws.
    /// </summary>
    private const int Tries = 420;

    /// <summary>
    /// The sum of the letters' codes, 1085 for "gull_point". Unlike a string's hash code, it is the
    /// same in each run of the game.
    /// </summary>
    private int Seed => Name.Sum(letter => letter);

    /// <summary>The shallows and the foam, which lie under the bridges.</summary>
    public Stroke[] DrawShore(Color sea) =>
    [
        .. Coat(Color.Lerp(sea, Color.Hex(0xA0FFF0), 0.22f), grown: 84, drop: CliffHeight),
        .. Coat(Color.Lerp(sea, Color.Hex(0xA0FFF0), 0.5f), grown: 46, drop: CliffHeight),
        .. Coat(Color.White, grown: 17, drop: CliffHeight + 2),
    ];

    public Stroke[] DrawLand()
    {
        var (top, rim, cliff) = (Color.Hex(Soil.Top), Color.Hex(Soil.Rim), Color.Hex(Soil.Cliff));
        // Later strokes cover earlier ones. The ink is laid at three heights so that the outline
        // runs unbroken down the cliff. The shaded top peeps out 8 units below the bright one and
        // is covered at the upper edge. Toys go from the highest Y to the lowest, so nearer ones
        // overlap those behind.
        return
        [
            .. Coat(Palette.Ink, 6, CliffHeight), .. Coat(Palette.Ink, 6, CliffHeight / 2), .. Coat(Palette.Ink, 6),
            .. Coat(cliff.Shaded(0.22f), 0, CliffHeight), .. Coat(cliff, 0, CliffHeight * 0.55f),
            .. Coat(rim, 0), .. Coat(top.Shaded(0.16f), -20, 3), .. Coat(top, -22, -3),
            .. Meadows(top.Lit(0.16f)), .. Path(top.Shaded(0.2f), TrailWidth + 10), .. Path(rim, TrailWidth),
            .. Toys().OrderByDescending(toy => toy.Place.Y).SelectMany(toy => toy.Toy.At(toy.Place, toy.Scale)),
        ];
    }

    private static Stroke Blot(Artwork paint, Vector2 place, Vector2 size) => new(paint, size, Matrix3x2.CreateTranslation(place));

    /// <summary>The rounded pieces of which the land is the union.</summary>
    private Area[] Lobes => field ??=
    [
        Area.Around(new Vector2(0, -10), new Vector2(640, 470)),
        Area.Around(Trail.Landmark + new Vector2(0, 40), new Vector2(420, 320)),
        .. Trail.Stops(8).Select((stop, i) => Area.Around(stop, new Vector2(220 + 110 * Chance(i, 0), 180 + 40 * Chance(i, 1)))),
        .. Enumerable.Range(0, 6).Select(i => Area.Around(
            new Vector2(Mathx.Sin(i * 60 + Seed) * 290, Mathx.Cos(i * 60 + Seed) * 200), new Vector2(240 + 80 * Chance(i, 2), 200))),
    ];

    /// <summary>
    /// Each use needs its own trait, or its draws would repeat another's: 0 to 2 shape the lobes, 3
    /// and 4 place meadows, 5 and 6 place toys, and 7 scales them.
    /// </summary>
    private float Chance(int piece, int trait) => Scatter.Of(Seed * 1000 + piece, trait);

    /// <summary>
    /// Paints the lobes in one colour so that they merge into one shape. A growth of 6 turns a lobe
    /// of 640 by 470 into 652 by 482, and a negative one shrinks it.
    /// </summary>
    private IEnumerable<Stroke> Coat(Color color, float grown, float drop = 0)
    {
        var paint = Panels.Box(color, Panels.Round);
        return Lobes.Select(lobe => Blot(paint, lobe.Center - new Vector2(0, drop), lobe.Size + new Vector2(2 * grown)));
    }

    private IEnumerable<Stroke> Meadows(Color color) => Spots(trait: 3).Where(spot => IsInland(spot, 84)).Take(12)
        .Select(spot => Blot(Panels.Box(color, Panels.Round), spot, new(110, 44)));

    private IEnumerable<Stroke> Path(Color color, float width)
    {
        var (stops, paint) = (Trail.Stops(32), Panels.Box(color, Panels.Round));
        return stops.Zip(stops.Skip(1), (from, to) => Stroke.Between(from, to, width, paint));
    }

    private List<(Toy Toy, Vector2 Place, float Scale)> Toys()
    {
        var trail = Trail.Stops(40);
        List<(Toy Toy, Vector2 Place, float Scale)> toys = [(Landmark, Trail.Landmark, 1.2f)];
        foreach (var spot in Spots(trait: 5))
        {
            // Measures in an ellipse centred 50 above the landmark's foot, where 1 is its edge. A
            // spot 100 to the right of that centre gives about 0.57 and is refused.
            var fromLandmark = (spot - Trail.Landmark - new Vector2(0, 50)) / new Vector2(175, 135);
            var isClear = fromLandmark.Length() > 1 && trail.All(stop => Vector2.Distance(stop, spot + new Vector2(0, 20)) > 70);
            // Fillers must not be empty, as its length is the divisor.
            if (isClear && IsInland(spot, 38) && toys.All(toy => Vector2.Distance(toy.Place, spot) > 70))
                toys.Add((Fillers[toys.Count % Fillers.Length], spot, 0.9f + 0.25f * Chance(toys.Count, 7)));
        }

        return toys;
    }

    private IEnumerable<Vector2> Spots(int trait) =>
        Enumerable.Range(0, Tries).Select(i => new Vector2(Chance(i, trait) - 0.5f, Chance(i, trait + 1) - 0.5f) * new Vector2(920, 680));

    /// <summary>
    /// A spot counts when a single lobe holds it with the margin to spare. In the lobe of 640 by
    /// 470 the radius is 235 and the spine reaches 85 to either side, so a spot 200 to the right of
    /// the centre is 115 from the spine, within the 197 that a margin of 38 leaves.
    /// </summary>
    private bool IsInland(Vector2 spot, float margin) => Lobes.Any(lobe =>
    {
        var radius = MathF.Min(lobe.Size.X, lobe.Size.Y) / 2;
        var spine = lobe.Size / 2 - new Vector2(radius);
        return Vector2.Max(Vector2.Abs(spot - lobe.Center) - spine, Vector2.Zero).Length() < radius - margin;
    });
}
